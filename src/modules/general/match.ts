import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { Data_ArmyEvents } from '../../models/Data_ArmyEvents';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint, tell } from '../../ui/alerts/hints';
import { HorseEventType } from '../horse/HorseEventType';
import { HorseWinType } from '../horse/HorseWinType';

/** The force match, the gathering of heroes and the horse race, with the rice that the way takes at most. */
export const { MATCH_ATK, MATCH_WIT, MATCH_HORSE } = ConstantGlobal;
const [RICE_ATK, RICE_WIT, RICE_FIRST_MATCH] = [360, 480, 1200];
const rice: Readonly<Record<number, number>> = { [MATCH_ATK]: RICE_ATK, [MATCH_WIT]: RICE_WIT, [MATCH_HORSE]: RICE_FIRST_MATCH };

/** The text of a match as its rules, and what each rank wins: "武状元奖励：50W黄金和金礼盒". */
export function readMatch(text: string): { rules: string; prizes: { rank: string; prize: string }[] } {
  const prizes = [...text.matchAll(/(\S+)奖励：(\S+)/g)];
  return { rules: text.slice(0, prizes[0]?.index).trim(), prizes: prizes.map(([, rank, prize]) => ({ rank, prize })) };
}

/** Sends a general to a match; without one the player chooses him first. `onGone` is told when he goes. */
export function joinMatch(type: number, genId: number, onGone: () => void): void {
  const { nCampaignTeam, nRice } = UserInfoModel.objCity;
  if (nCampaignTeam < 1) return tell('Dlg_Campaign_onCampaign_1');
  if (nRice < rice[type]) return hint('Dlg_Campaign_onCampaign_13');
  if (genId <= 0) return WndUtils.openByEvent(HorseEventType.OPEN_HORSE, HorseWinType.MathGenSelect_Wnd, { type });
  if (type === MATCH_HORSE) ask('NET_COMM_HORSE_MATCH', { genId });
  else ask('NET_COMM_JIONMATCH', { genId, type });
  onGone();
}

/** He was let in, and is on his way with a team and his rice. */
export function setOut(type: number, way: Reply<'NET_COMM_HORSE_MATCH'>): void {
  const { nDBid, nGenId, nCostRice } = way;
  const city = UserInfoModel.objCity;
  ask('NET_COMM_WAR_TASK_ARMTYPE', { arr: [nDBid] });
  city.sourceReduce(nCostRice, 0, 0, 0);
  if (Data_ArmyEvents.instance.addEvent({ id: nDBid, type, way, generals: [nGenId] })) city.nCampaignTeam--;
  Data_CommandingRoom.instance.genCampaign(nGenId);
  Data_HorseRoom.instance.horseCampaign([nGenId]);
}
