import type { CommandName } from '../src/net/messages.ts';
import { NetCmd } from '../src/net/NetCmd.ts';
import { bag, generalsOf } from './lords/estate.ts';
import { purseOf } from './lords/purse.ts';
import { marchesOf } from './war/marches.ts';
import type { Player } from './world/player.ts';

// Whoever has the game open on two devices sees on one what he does on the other.

const numbers = (...names: CommandName[]): number[] => names.map((name) => NetCmd[name]);

/** Each page asks for the end of a work when its time has come; the first brings it for all. */
export const ENDS = numbers(
  'NET_COMM_UPGRADCOMPLETE', 'NET_COMM_SCIENCEUPCOMPLETE', 'NET_COMM_CAMPENLISTCOMPLETE', 'NET_COMM_GENERALUPCOMPLETE', 'NET_COMM_HORSE_UPCOMPLETE',
  'NET_COMM_EQUIPMENTFORGECOMPLETE', 'NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH',
);

/** What all pages are told once it is done: works, marches that turn or are there at once, contests that he leaves, and what becomes of his cities, his alliance and his generals. */
export const SHARED = new Set([...ENDS, ...numbers(
  'NET_COMM_NEWBUILDING', 'NET_COMM_UPGRADEBUILDING', 'NET_COMM_BUILTSPEEDUP', 'NET_COMM_BUILTCANCEL', 'NET_COMM_SCIENCEUPGRADE', 'NET_COMM_SCIENCESPEEDUP', 'NET_COMM_SCIENCECANCEL',
  'NET_COMM_CAMPENLISTRWQUEST', 'NET_COMM_CAMPSPEEDUP', 'NET_COMM_CAMPCANCEL', 'NET_COMM_GENERALUPGRADE', 'NET_COMM_GENERALSPEEDUP', 'NET_COMM_GENERALCANCEL',
  'NET_COMM_HORSE_UPGRADE', 'NET_COMM_HORSE_SPEEDUP', 'NET_COMM_EQUIPMENTFORGEBEGIN', 'NET_COMM_EQUIPMENTFORGESPEEDUP_IRON', 'NET_COMM_EQUIPMENTFORGECANCEL',
  'NET_COMM_WING_GOD_EQUIP_UPGRADE', 'NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC',
  'NET_COMM_EVENTWITHDRAW', 'NET_COMM_WAR_ARRIVENOW', 'NET_COMM_PROPUSE_WITHDRAW', 'NET_COMM_FIELD_LEAVE', 'NET_COMM_COMPETE_LEAVE', 'NET_COMM_WORLD_COMPETE_LEAVE',
  'NET_COMM_CITYMOVE', 'NET_COMM_CITYRENAME', 'NET_COMM_CITYDESTROY', 'NET_COMM_PROPUSE_SETMAINCITY', 'NET_COMM_PLAYERRENAME', 'NET_COMM_CHANGEUSERHEAD',
  'NET_COMM_UNIONCREATNEW', 'NET_COMM_UNIONINVITEACCEPT', 'NET_COMM_UNIONINTROCHANGE', 'NET_COMM_UNIONLEADERCHANGE', 'NET_COMM_UNIONRESIGN', 'NET_COMM_UNIONEXIT', 'NET_COMM_UNIONDISBAND',
  'NET_COMM_GENERALRENAME', 'NET_COMM_GENERALDISMANTLE',
)]);

/** The lists that the other pages get when his armies have moved, or his bag or purse has changed; of each city, too. */
export const LISTS = numbers('NET_COMM_GENERALINFO', 'NET_COMM_HORSEINFO', 'NET_COMM_EVENTINFO', 'NET_COMM_PROPHOLDING', 'NET_COMM_MONEYINFO');
export const CITY_LISTS = numbers('NET_COMM_ARMYINFO', 'NET_COMM_SOURCEINFO');

/** Differs whenever they do. */
export function estateOf(player: Player): string {
  const generals = generalsOf(player).flatMap(({ nId, nCity, nPos, nState, nArmsNum }) => [nId, nCity, nPos, nState, nArmsNum]);
  const { ingots, gifts } = purseOf(player);
  return [generals, [...marchesOf(player).keys()], [...bag(player)], ingots, gifts].join(';');
}
