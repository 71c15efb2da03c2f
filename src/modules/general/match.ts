import { GEventDispatcher } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { hint, tell } from '../../ui/alerts/hints';
import { HorseEventType } from '../horse/HorseEventType';
import { HorseWinType } from '../horse/HorseWinType';
import { GeneralEventType } from './GeneralEventType';

/** The force match and the gathering of heroes, with the rice that the way takes at most. */
export const [MATCH_ATK, MATCH_WIT] = [6, 7];
const [RICE_ATK, RICE_WIT] = [360, 480];

/** Sends a general to a match; without one the player chooses him first. `onGone` is told when he goes. */
export function joinMatch(type: number, genId: number, onGone: () => void): void {
  const { nCampaignTeam, nRice } = UserInfoModel.objCity;
  if (nCampaignTeam < 1) return tell('Dlg_Campaign_onCampaign_1');
  if (nRice < (type === MATCH_ATK ? RICE_ATK : RICE_WIT)) return hint('Dlg_Campaign_onCampaign_13');
  if (genId <= 0) return WndUtils.openByEvent(HorseEventType.OPEN_HORSE, HorseWinType.MathGenSelect_Wnd, { type });
  GEventDispatcher.instance.dispatchEvent(GeneralEventType.NET_COMM_JIONMATCH_REQUEST, { genId, type });
  onGone();
}
