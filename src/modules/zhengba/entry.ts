import type { ForceCityVo } from './ForceCityVo';

/** So many alliances may fight for a city in a day. */
const MOST = 5;

type Entry = 'lobby' | 'market' | 'reward' | 'Force_room_13' | 'Force_room_14' | 'BattleModule';

/** Where a touch on a city leads: to the rooms of those who want it, or to what it gives its masters; else the text that says why nowhere. */
export function entryTo(city: Pick<ForceCityVo, 'nState' | 'strUnion' | 'bShopBuy' | 'nWar'> | undefined, { strUnionName, nUnionId }: { strUnionName: string; nUnionId: number }): Entry {
  if (!city) return 'lobby';
  if (city.nState > 0) return city.strUnion !== strUnionName ? 'Force_room_13' : city.bShopBuy ? 'reward' : 'market';
  if (city.nWar >= MOST) return 'BattleModule';
  return nUnionId > 0 ? 'lobby' : 'Force_room_14';
}
