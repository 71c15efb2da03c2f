import { ConstantGlobal as C } from '../rules/ConstantGlobal';
import { UserInfoModel } from './UserInfoModel';

/** The cards for a week, a month and a year, which make their lord a gold lord. */
const GOLD_CARDS: readonly number[] = [C.PROP_JINZHOUKA, C.PROP_JINYUEKA, C.PROP_JINNIANKA];

export const hasGoldCard = (): boolean => GOLD_CARDS.some((card) => card in UserInfoModel.dictTimerProp);
