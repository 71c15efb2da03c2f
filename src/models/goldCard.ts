import { GOLD_CARDS } from '../rules/effects';
import { UserInfoModel } from './UserInfoModel';

export const hasGoldCard = (): boolean => GOLD_CARDS.some((card) => card in UserInfoModel.dictTimerProp);
