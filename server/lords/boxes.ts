import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { isHorseGear } from '../../src/rules/gearLevels.ts';
import { anyOf, below } from '../world/chance.ts';
import { now } from '../world/clock.ts';
import type { Player } from '../world/player.ts';
import { gain } from './equipment.ts';
import { effectsOf, find, give, isRunning, take } from './estate.ts';
import { gainHorsePiece } from './harness.ts';

/** What came out of a box: so many of an item, or a piece of equipment with its id. */
export interface Found {
  type: number;
  num: number;
  id?: number;
}

const typesOf = <T extends { nType: number }>(rows: readonly T[], fits: (row: T) => boolean): number[] => rows.filter(fits).map(({ nType }) => nType);
const gear = (kind: number, least = 10, most = 50): number[] => typesOf(rules.equip, ({ nKind, nLevel }) => nKind === kind && nLevel >= least && nLevel <= most);
const harness = (least: number, most: number): number[] => typesOf(rules.horse_equip, ({ nLevel }) => nLevel >= least && nLevel <= most);
const goods = (least: number, most: number, kinds = [1, 2, 3]): number[] => typesOf(rules.prop, ({ nKind, nSubKind, nPrice, nHide }) => !nHide && nSubKind === 0 && kinds.includes(nKind) && nPrice >= least && nPrice <= most);
const books = (least: number, most: number): number[] => typesOf(rules.prop, ({ nKind, nSubKind, nPrice }) => nKind === 6 && nSubKind === 3 && nPrice >= least && nPrice <= most);
/** What is still to be identified: a stone for each mirror, and the lowest of the secret gear. */
const unknown = [C.PROP_WEIZHIBAOSHI, C.PROP_WEIZHIZUANSHI, ...[1, 2, 3, 4, 5].flatMap((kind) => [1000 * kind + 901, 1000 * kind + 999])];
const beasts = typesOf(rules.prop, ({ nSubKind, nOutput }) => nSubKind === 16 && Number(nOutput) <= 31);

/** In these lies one thing of a kind. */
const boxes: Readonly<Record<number, readonly number[]>> = {
  [C.PROP_EQUIPBOX_ATK]: gear(1), [C.PROP_EQUIPBOX_WIT]: gear(2), [C.PROP_EQUIPBOX_POW]: gear(3), [C.PROP_EQUIPBOX_DEF]: gear(4), [C.PROP_EQUIPBOX_QCK]: gear(5),
  [C.PROP_GUSHUXIANG]: gear(2, 40, 70), [C.PROP_JUBAOHE]: [1, 2, 3, 4, 5].flatMap((kind) => [...gear(kind, 20, 30), ...goods(30, 60, [kind])]),
  [C.PROP_ZUOQIXIAZI]: harness(1, 20), [C.PROP_ZUOQIBAOXIA]: harness(20, 45),
  [C.PROP_JINNANG]: goods(10, 60, [3]), [C.PROP_LIANYAOHU]: beasts, [C.PROP_ZHAOHUANFU]: beasts,
  [C.PROP_JINENGJUANZHOU]: books(10, 24), [C.PROP_SHENMIJUANZHOU]: books(24, 50), [C.PROP_SHENQIJUANZHOU]: books(50, 100),
  [C.PROP_HONGLIHE]: [...goods(4, 20), ...unknown], [C.PROP_LANLIHE]: goods(20, 50), [C.PROP_JINLIHE]: goods(50, 100), [C.PROP_SHENMILIHE]: goods(4, 200),
};

/** All that lies in a pack by its rule: items and how many, as 34_2|22_3. What a treasure raises is written alike. */
export function packOf(type: number): Found[] {
  const { nKind = 0, nOutput = '' } = find(rules.prop, 'nType', type) ?? {};
  const held = nKind === C.PROPTYPE_XSZB ? [] : nOutput.split('|').filter((entry) => entry.includes('_'));
  return held.map((entry) => entry.split('_').map(Number)).map(([item, num]) => ({ type: item, num }));
}

/** Opens so many boxes or packs, all of them or none. No box lies in itself. */
export function open(player: Player, type: number, times = 1): Found[] | undefined {
  const lot = boxes[type]?.filter((content) => content !== type);
  if ((!lot && !packOf(type).length) || times < 1 || !take(player, type, times)) return undefined;
  return Array.from({ length: times }, () => (lot ? [{ type: anyOf(lot), num: 1 }] : packOf(type))).flat().map((found) => receive(player, found));
}

const offers = rules.prop.filter(({ nSubKind }) => nSubKind === C.SubKind_GiftBagProp);
/** One in so many victories over the wild forces captures a gift bag. */
const RARE = 20;

/** Perhaps there is one among what they leave: for a while he can buy it. */
export function searchCamp(player: Player): void {
  const others = offers.filter(({ nType }) => !isRunning(player, nType));
  if (!others.length || below(RARE)) return;
  const { nType, nTime } = anyOf(others);
  effectsOf(player).set(nType, now() + 3600 * nTime);
  player.push('NET_COMM_ADD_GOLDTICKET', { nPropType: nType, nNum: 1 });
}

function receive(player: Player, { type, num }: Found): Found {
  if (isHorseGear(type) && find(rules.horse_equip, 'nType', type)) return { type, num, id: gainHorsePiece(player, type).nId };
  if (find(rules.equip, 'nType', type)) return { type, num, id: gain(player, type).nId };
  give(player, type, num);
  return { type, num };
}
