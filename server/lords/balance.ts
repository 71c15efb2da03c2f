import type { Costs } from '../../src/rules/records/index.ts';
import type { Player } from '../world/player.ts';
import { generalsOf } from './estate.ts';

/** What the game asks and gives at three ages of a lord. Between them it grows evenly, from nothing. Whoever wants it harder or richer changes it here. */
const table = {
  //         first evening     a month    grown up
  /** The strength of a wild army that is his match: half the level of his best general. */
  strength:  [           5,         20,         40],

  // Such an army
  captains:  [           3,          6,         11],
  level:     [          10,         40,         80],
  /** The best of its soldiers, counted as lords learn to recruit them. */
  soldiers:  [           4,         11,         21],
  /** How many each captain has, in percent of those whom he can lead. */
  ranks:     [          28,         53,         72],
  /** What gear, horses and sciences add to their attributes, in percent. */
  gear:      [           0,         15,         20],

  // What he wins, in rice; of anything else it is a little less
  /** In a place that he takes, and from armies that he beats at his own gates. */
  victory:   [      20_000,    600_000,  8_000_000],
  /** From each of the armies on a field of the campaign, and on one where allies fight along. */
  skirmish:  [         750,     40_000,    300_000],
  alliance:  [       1_700,     60_000,    500_000],

  // What comes to him
  /** From each of his lands every two hours. */
  tribute:   [       3_000,     10_000,     50_000],
  /** With a cart that arrives. */
  cart:      [       5_000,    100_000,    600_000],
  /** From the greatest of the tournament's lords, in gold. The last gives a twelfth. */
  homage:    [       4_000,    120_000,    600_000],
  /** With a memorial to the court, from half to twice as much. */
  memorial:  [       5_000,    100_000,    500_000],
  /** For the largest fish. */
  fish:      [       8_000,    100_000,    500_000],
  /** Repute for a victory over other lords, and a tenth of it for driving wild armies off. */
  repute:    [         100,      3_000,     50_000],
} as const;
type Row = keyof typeof table;

/** What the table says of a strength. */
export function at(row: Row, strength: number): number {
  const [strengths, values] = [[0, ...table.strength], [0, ...table[row]]];
  const next = strength <= strengths[1] ? 1 : strength <= strengths[2] ? 2 : 3;
  const share = (strength - strengths[next - 1]) / (strengths[next] - strengths[next - 1]);
  return values[next - 1] + share * (values[next] - values[next - 1]);
}

/** The strength of a wild army that is a lord's match. */
export const mightOf = (player: Player): number => Math.max(1, ...generalsOf(player).map(({ nLevel }) => nLevel)) / 2;

/** What a row says of a strength, for each of the goods. */
export function goodsAt(row: Row, strength: number): Costs {
  const [nRice, nWood, nIron, nGold] = [1, 0.8, 0.6, 0.5].map((share) => Math.round(share * at(row, strength)));
  return { nRice, nWood, nIron, nGold };
}
