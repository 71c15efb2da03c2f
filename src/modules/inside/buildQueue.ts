import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { teamsFor } from '../../rules/limits';
import { hint } from '../../ui/alerts/hints';
import { ShopUtils } from '../shop/ShopUtils';

const CARDS = [ConstantGlobal.PROP_JINYUEKA, ConstantGlobal.PROP_JINZHOUKA, ConstantGlobal.PROP_JINNIANKA];
const inUse = (item: number): boolean => !!UserInfoModel.dictTimerProp[item];

/** How many constructions the prefecture alone allows at once. */
const baseLimit = (): number => teamsFor(UserInfoModel.objCity.nSatrapLv, false);

/** How many constructions may run at once. A gold card counts by its rule for an upgrade, and as one for a new building. */
export function queueLimit(work: 'new' | 'upgrade'): number {
  const card = CARDS.find(inUse);
  const byCard = card === undefined ? 0 : work === 'new' ? 1 : Math.trunc(Ini_Rules.ruleVipDict[card]?.nQueue ?? 0);
  return teamsFor(UserInfoModel.objCity.nSatrapLv, inUse(ConstantGlobal.PROP_JIANZHUDUI)) + byCard;
}

/** Whether one more may begin; if not, the player is told what would allow it. */
export function mayBuild(work: 'new' | 'upgrade'): boolean {
  if (UserInfoModel.dictTimerCommand.length < queueLimit(work)) return true;
  if (inUse(ConstantGlobal.PROP_JIANZHUDUI) && CARDS.some(inUse)) hint('quenlor_onRequestToBuild');
  else ShopUtils.show(sentence('quenlor_onRequestToBuild_2', UserInfoModel.objCity.nSatrapLv, baseLimit()), ConstantGlobal.SHOP_CHENGCHIJIANSHE, ConstantGlobal.PROP_JIANZHUDUI);
  return false;
}
