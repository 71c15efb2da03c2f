import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { fitsSocket, gearGain, gearPrice, holePrice, HOLES, LASTING } from '../../src/rules/gearLevels.ts';
import { mixChance, mixGain, mixGold, mixStones } from '../../src/rules/mixing.ts';
import type { EquipUpgradeRule } from '../../src/rules/records/index.ts';
import type { Player } from '../world/player.ts';
import { owns, spend } from './economy.ts';
import { expOf, find, gainExp, type General, take, takeFor } from './estate.ts';

export const STATS = ['nForce', 'nWit', 'nPower', 'nCommand', 'nQuick'] as const;
export type Stat = (typeof STATS)[number];
/** What a general's piece of a kind raises. */
export const statOf = (kind: number): Stat => STATS[kind - 1];

export interface Gear extends Partial<Record<Stat, number>> {
  nLv: number;
  nEnduring: number;
  nDurMax: number;
  nCombine: number;
  nHoleNum: number;
  nStoreArr: number[];
}

/** Raises a piece by a level, at the expense of who wears it. */
export function raise(player: Player, city: number, gear: Gear, kind: number, stat: Stat, steps: readonly EquipUpgradeRule[], payer: General | undefined): boolean {
  const step = find(steps, 'nLevel', gear.nLv + 1);
  if (!step || !payer) return false;
  const value = gear[stat] ?? 0;
  const { gold, exp, items } = gearPrice(kind, value, step);
  const price = { nGold: gold, nProp: { _: step.nPropType, $: { num: items } } };
  if (expOf(payer) < exp || !spend(player, price, city)) return false;
  gainExp(payer, -exp);
  gear[stat] = value + gearGain(value);
  gear.nDurMax += LASTING;
  gear.nLv++;
  return true;
}

/** A plain tool leaves a piece a little weaker than it was, until it can do no more: −3. A golden one makes it as good as new. */
export function repair(player: Player, gear: Gear, tool: number, { kind, golden, wear }: { kind: number; golden: number; wear: number }): number {
  const isGolden = tool === golden;
  if (!isGolden && gear.nDurMax <= 1) return -3;
  if (!takeFor(player, kind, tool)) return -1;
  gear.nEnduring = gear.nDurMax = isGolden ? wear + LASTING * (gear.nLv - 1) : gear.nDurMax - 1;
  return 1;
}

/** Repairs all that is worn out and can still bear it, for a plain tool each. */
export function repairAll(player: Player, pieces: readonly (Gear & { nId: number })[], tool: number) {
  const worn = pieces.filter(({ nEnduring, nDurMax }) => nEnduring === 0 && nDurMax > 1);
  if (!worn.length || !take(player, tool, worn.length)) return { nResult: -1 };
  for (const piece of worn) piece.nEnduring = --piece.nDurMax;
  return { arr: worn.map(({ nId, nEnduring }) => ({ equip: nId, endur: nEnduring })), nResult: 1 };
}

/** A battle takes something from each of these pieces that is still sound. Gives what is left of them. */
export const wearOut = <T extends Gear & { nId: number }>(pieces: readonly T[]): { nEquipId: number; nEnduring: number }[] =>
  pieces.filter(({ nEnduring }) => nEnduring > 0).map((piece) => ({ nEquipId: piece.nId, nEnduring: --piece.nEnduring }));

/** Drills a hole. */
export function drill(player: Player, gear: Gear, punch: number): boolean {
  if (gear.nHoleNum >= HOLES || !take(player, punch, holePrice(gear.nHoleNum))) return false;
  gear.nHoleNum++;
  return true;
}

const bonusOf = (stone: number): number => Number(find(rules.prop, 'nType', stone)?.nOutput) || 0;

/** Sets a stone into the next hole: 1, or why not. */
export function inlay(player: Player, gear: Gear, kind: number, stone: number, forHorse = false): number {
  const stat = forHorse ? 'nForce' : statOf(kind);
  if (gear.nStoreArr.length >= gear.nHoleNum) return -90;
  if (!fitsSocket(find(rules.prop, 'nType', stone), kind, forHorse) || !take(player, stone)) return -91;
  gear.nStoreArr.push(stone);
  gear[stat] = (gear[stat] ?? 0) + bonusOf(stone);
  return 1;
}

/** Takes a stone out, which breaks. */
export function breakOut(player: Player, gear: Gear, stat: Stat, stone: number, hammer: number): number {
  const at = gear.nStoreArr.indexOf(stone);
  if (at < 0) return -1;
  if (!take(player, hammer)) return -10000;
  gear.nStoreArr.splice(at, 1);
  gear[stat] = (gear[stat] ?? 0) - bonusOf(stone);
  return 1;
}

const STONES: readonly number[] = [C.PROP_LIANHUASHI, C.PROP_LIANHUAMOSHI, C.PROP_LIANHUASHENSHI];

/** The outcomes for which the melted piece is gone. */
export const MELTED: readonly number[] = [1, -4, -5];

/** Melts a piece into another: 1, −5 where that gains twice as much, −4 where it only costs; else why it was not done. */
export function mix(player: Player, city: number, [main, sub]: [Gear, Gear], stat: Stat, stone: number, furnace: number, { base, wear }: { base: number; wear: number }): number {
  const [has, adds] = [main[stat] ?? 0, sub[stat] ?? 0];
  const gain = mixGain(has, adds);
  const nProp = { _: stone, $: { num: mixStones(STATS.reduce((sum, each) => sum + (main[each] ?? 0) + (sub[each] ?? 0), 0)) } };
  if (!furnace || gain <= 0 || !STONES.includes(stone)) return -1;
  if (!owns(player, { nProp })) return -3;
  if (!spend(player, { nProp, nGold: mixGold(has, adds, base) }, city)) return -1;
  main.nDurMax -= wear;
  main.nEnduring = Math.min(main.nEnduring, main.nDurMax);
  main.nCombine++;
  if (100 * Math.random() >= mixChance(furnace, bonusOf(stone))) return -4;
  const lucky = Math.random() < 0.1;
  main[stat] = has + gain * (lucky ? 2 : 1);
  return lucky ? -5 : 1;
}
