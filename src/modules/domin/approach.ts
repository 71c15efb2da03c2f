import type { Handed, WinType } from '../../core/UIParam';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { hint, tell } from '../../ui/alerts/hints';
import { ShopUtils } from '../shop/ShopUtils';
import { isHeld, isMine, shelter, traitOf, truce, type DominCityInfo } from './cities';
import { DominDataCache } from './DominDataCache';
import { DominEventType as E } from './DominEventType';
import { DominWinType as W } from './DominWinType';

const open = <T extends WinType>(window: T, ...handed: Handed<T>): void => WndUtils.openByEvent(E.OPEN_DOMIN, window, ...handed);

/** What a touch on a city leads to. */
export function approach(city: DominCityInfo): void {
  const cache = DominDataCache.instance;
  if (isMine(city)) return open(W.Domin_MyCityWnd, city);
  if (UserInfoModel.objCity.nNpcCampaignTeam <= 0) return hint('quenlor_data_60_8');
  if (!(Number(cache._nRestAttackNum) > 0)) return buyAttack('DominModule_17', sentence('DominModule_20'));
  cache._duingCity = city;
  // An army holds one city: for another it has to leave it.
  const held = cache.myDominCity.find(({ nCityId }) => nCityId === UserInfoModel.objCity.nId);
  const obstacle = held && obstacleTo(city, cache.myDominCity.filter((own) => own !== held));
  if (obstacle) return hint(obstacle);
  if (held) return open(W.Domin_GiveUpWnd, { goal: city.nLevel, level: held.nLevel });
  if (isHeld(city)) return ask('NET_COMM_DOMINATE_WORLD_ARM_INFO', { level: city.nLevel });
  open(W.Domin_NpcAlertWnd, { city });
}

/** Why he may not attack a city, whose others he keeps: for that one he would leave his own in vain. */
function obstacleTo(city: DominCityInfo, others: readonly DominCityInfo[]): string | undefined {
  if (C.PROP_MIANZHANPAI in UserInfoModel.dictTimerProp) return 'quenlor_data_60_2';
  if (truce(city) >= 0) return 'DominModule_21';
  if (isHeld(city) && shelter(city) > 0) return 'DominModule_8';
  return others.some(({ nLevel }) => traitOf(nLevel) === traitOf(city.nLevel)) ? 'quenlor_data_inspire_1' : undefined;
}

const attacksBought = (): number => DominDataCache.instance._nAddAttackNum ?? C.DOMIN_ATT_TIMES;
const attackPrice = (): number => 2 * (attacksBought() + 1);
export const attackQuestion = (): string => sentence('DominModule_16', attackPrice());

/** Offers one more attack for today, each dearer than the last; `none` is told when there are no more. */
export function buyAttack(none: string, occasion = ''): void {
  if (attacksBought() >= C.DOMIN_ATT_TIMES) return tell(none);
  const price = attackPrice();
  Alert.confirm(occasion + attackQuestion(), () => {
    if (!PropDictModel.bHavePorpByType(C.PROP_SJLZ, price)) return ShopUtils.open(C.SHOP_JUNZHUBAOWU, C.PROP_SJLZ);
    ask('NET_COMM_DOMINATE_WORLD_WAR_ADD');
  });
}
