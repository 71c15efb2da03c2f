import { rules } from '../../data/rules/index.ts';
import { cellAt } from '../../src/rules/cells.ts';
import type { Costs } from '../../src/rules/records/index.ts';
import { at, goodsAt } from '../lords/balance.ts';
import { stockOf } from '../lords/economy.ts';
import { armsMax, find, newGeneral } from '../lords/estate.ts';
import { STATS } from '../lords/gear.ts';
import { cities, type City } from '../world/cities.ts';
import { dayNumber } from '../world/clock.ts';
import { placeAt, type Place } from '../world/map.ts';
import { rivals } from '../world/rivals.ts';
import type { Side } from './battle.ts';
import { schooled } from './fighters.ts';

/** How high an enemy stands on the ladder of the wild forces, from 1; those beyond it stand at its end. */
export function rungOf(level: number): number {
  const at = rules.npc_task.findIndex(({ strLevel }) => strLevel.split('_').includes(String(level)));
  return at < 0 ? rules.npc_task.length : at + 1;
}

/** How strong an army holds a place. A lord's men are as strong as his city is large. */
export const strengthOf = ({ npc, size, army }: Place): number => (npc ? rungOf(npc) : army ? 2 + army : 2 + Math.floor(size / 60));

const soldiers = [...rules.arms].sort((a, b) => a.nSeq - b.nSeq);
/** Men of the sword, from the leaders of rebels to the names that everybody knows. The first two are passed over at the start: a new lord may have chosen one of them himself. */
const captains = rules.general_condition
  .filter(({ nLengend, nForce, nWit }) => !nLengend && nForce > Math.max(nWit, 36))
  .sort((a, b) => a.nForce + a.nCommand + a.nPower - (b.nForce + b.nCommand + b.nPower));

/** The computer's army of a strength: a few rebels at first, the heavens' own at last. */
export function wildArmy(name: string, strength: number): Side {
  const level = Math.min(Math.round(at('level', strength)), 100);
  const best = Math.min(Math.round(at('soldiers', strength)), soldiers.length) - 1;
  const gear = 1 + at('gear', strength) / 100;
  const generals = Array.from({ length: Math.min(Math.max(Math.round(at('captains', strength)), 1), 12) }, (_, pos) => {
    const general = newGeneral(0, captains[(strength + pos + 1) % captains.length].nID, pos, level, Math.min(Math.ceil(level / 6), 20));
    return schooled(Object.assign(general, {
      ...Object.fromEntries(STATS.map((stat) => [stat, general[stat] * gear])),
      nArmType: soldiers[Math.max(best - (pos % 3), 0)].nType, nArmsNum: Math.ceil((armsMax(general) * at('ranks', strength)) / 100),
    }), strength);
  });
  // A lord whom the world knows has his own face, any other army that of its first captain.
  const face = find(rivals, 'name', name)?.image ?? generals[0].nType;
  return { name, head: find(rules.general_condition, 'nID', face)!.nHeadPic, generals, unison: { level: Math.floor(strength / 4), might: 0 } };
}

/** Who defends a place that is no player's. */
export const guardsOf = (place: Place): Side => wildArmy(place.lord?.name ?? place.name, strengthOf(place));

const hoards = new Map<number, { goods: Costs; day: number }>();

/** What lies in a place, for whoever takes it: the stores of a player's city, or the hoard of another, which is full again on every new day. */
export function wealthOf(id: number): Costs {
  const city: City | undefined = cities.get(id);
  if (city) return stockOf(city.owner, id);
  const place = placeAt(...cellAt(id));
  const held = hoards.get(id);
  if (held?.day === dayNumber()) return held.goods;
  const goods = goodsAt('victory', place ? strengthOf(place) : 0);
  hoards.set(id, { goods, day: dayNumber() });
  return goods;
}
