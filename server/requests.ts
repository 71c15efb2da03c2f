import { treasures } from '../data/treasures.ts';
import { propUses, STRONGER, TEN_AT_ONCE } from '../src/modules/prop/propUses.ts';
import type { RequestName } from '../src/net/messages.ts';
import { NetCmd } from '../src/net/NetCmd.ts';
import { ConstantGlobal as C } from '../src/rules/ConstantGlobal.ts';
import { LONGEST_NAME } from './world/accounts.ts';
import { isOwn } from './world/cities.ts';
import type { Player } from './world/player.ts';

const usedBy = (...uses: number[]): number[] => [...propUses].flatMap(([item, use]) => (uses.includes(use) ? item : []));

const FLAGS = [C.PROP_FEIXINGQI, C.PROP_FEIXINGBAO];
const TRAPS = [C.PROP_JIGUAN, C.PROP_SHUANGCHONGJIGUAN];

/** The items that each request takes. Where any of a kind will do, `takeFor` sees to it. */
const meant: { readonly [N in RequestName]?: readonly number[] } = {
  ...Object.fromEntries(Object.entries(NetCmd).map(([name, command]) => [name, usedBy(command)]).filter(([, items]) => items.length)),
  NET_COMM_PROPUSE_DELAYTYPE: usedBy(NetCmd.NET_COMM_PROPUSE_DELAYTYPE, NetCmd.NET_COMM_PROPUSE_RESSPEEDUP, STRONGER),
  NET_COMM_PROPUSE_BOXTYPE: usedBy(NetCmd.NET_COMM_PROPUSE_BOXTYPE, TEN_AT_ONCE),
  NET_COMM_TREASURE_ADD: treasures.map(({ type }) => type),
  NET_COMM_PROPUSE_USERNPCCAMPAIGN: [C.PROP_YONGWANGZHIQIAN],
  NET_COMM_CITYMOVE: FLAGS,
  NET_COMM_MIRACLE_CITY_MOVE: FLAGS,
  NET_COMM_TREASURE_LOCKON: TRAPS,
  NET_COMM_USER_PROP_LOCK_ON: TRAPS,
  NET_COMM_GENERAL_SOUL_LOCK_ON: TRAPS,
  NET_COMM_GENERAL_EXPBALL: [C.PROP_JINGYANSHENDAN],
  NET_COMM_HORSE_DRINKWATER: [C.PROP_NUQIDAN],
};
/** Under which names they say the item, the plainest last. */
const ITEM = ['lock', 'locker', 'nPropId', 'propType', 'prop', 'type'];

/** So many places has who is given something, those that practice opens among them. */
const places: { readonly [N in RequestName]?: number } = {
  NET_COMM_EQUIPMENTTIEUP: 2, NET_COMM_HORSE_TIEUP: 6, NET_COMM_SKILL_TIEUP: 7, NET_COMM_PET_TIEUP: 6, NET_COMM_ATTR_STONE_TAKEON: C.ATTRSTONE_TAKEON_NUM,
};

/** No text is longer. */
const LONGEST_TEXT = 4000;
/** Of these there is never less than nothing. */
const AMOUNT = /(num|count|money|price|rice|wood|iron|gold)$/i;

function isPossible(name: string, value: unknown): boolean {
  if (typeof value === 'string') return value.length <= (/name$/i.test(name) ? LONGEST_NAME : LONGEST_TEXT);
  return typeof value !== 'number' || (Number.isInteger(value) && (value >= 0 || !AMOUNT.test(name)));
}

/** Whether somebody can mean a request: he speaks of a city of his own, of places, amounts and texts that there can be, and of an item that serves. */
export function isSound(command: string, player: Player, request: Readonly<Record<string, unknown>>): boolean {
  const [items, item] = [meant[command as RequestName], ITEM.find((name) => name in request)];
  if (items && item && !items.includes(Number(request[item]))) return false;
  if ('city' in request && !isOwn(player, Number(request.city))) return false;
  const room = places[command as RequestName];
  if (room && !(Number(request.pos) >= 0 && Number(request.pos) < room)) return false;
  return Object.entries(request).every(([name, value]) => isPossible(name, value));
}
