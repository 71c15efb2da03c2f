import { rules } from '../../data/rules/index.ts';
import type { FiveStats } from '../../src/models/FiveStats.ts';
import { addStats, mapStats, noStats, oneStat } from '../../src/models/FiveStats.ts';
import { INSPIRATIONS, inspirationShare } from '../../src/modules/worldmap/inspiration.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Costs } from '../../src/rules/records/index.ts';
import { cardOf } from '../lords/cards.ts';
import { find, generalOf, isRunning, type General } from '../lords/estate.ts';
import { allianceOf, allied } from '../lords/unions.ts';
import { uniqueGift } from '../lords/uniques.ts';
import { knowledge, levelOf, usageOf } from '../lords/works.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { isOf } from './troops.ts';

/** What raises an army in this battle, besides all that its lord has anyway. */
export interface Spirit {
  inspiration?: number;
  schemes?: readonly number[];
  /** Whether it storms a town, or holds one. */
  town?: 'storm' | 'hold';
}

const [FORCE, WIT, POWER, COMMAND] = [1, 2, 3, 4];

/** The tiger wakes already; the dragon still sleeps. */
export const beastsOf = perPlayer(() => new Map([[1, 2], [2, 0]]), () => new Map());

/** How far a lord has raised the attack of five armies together. */
export const unisonOf = perPlayer(() => ({ level: 0 }));

/** What a speech raises, by its kind: half as much of each where it raises all. The higher the ground on which it is held, the more it costs and the more it does. */
const INSPIRED: Readonly<Record<number, FiveStats>> = {
  [C.INSPIRE_ALL]: [0.5, 0, 0.5, 0.5, 0], [C.INSPIRE_ATK]: oneStat(FORCE, 1), [C.INSPIRE_DEF]: oneStat(COMMAND, 1), [C.INSPIRE_POW]: oneStat(POWER, 1),
};

/** Items whose rules say by how much they raise an attribute: what an army takes along, and what runs for a while. */
const SCHEMES = [[C.PROP_KONGMINGDENG, WIT], [C.PROP_LIEHUOJIAN, FORCE]] as const;
const BLESSINGS = [[C.PROP_ZHANSHENZHUFU, FORCE], [C.PROP_ZHANSHENZHINU, FORCE], [C.PROP_DUNSHENZHUFU, COMMAND], [C.PROP_DUNSHENZHINU, COMMAND]] as const;
/** Those that count at the walls of a town only, with the sciences and buildings for it. */
const [SIEGE, DEFENCE] = [10, 13];

/** The percent in a text such as 全军攻击力+3%. */
const percentIn = (text = ''): number => Number(/(\d+)%/.exec(text)?.[1] ?? 0);
const promise = (item: number): number => Number(find(rules.prop, 'nType', item)!.nOutput);

/** What a lord knows of a general's soldiers. Nobody has to learn of militia first, but their own science makes them stronger too. */
const [MILITIA, MILITIA_SCIENCE] = [1, 14];
const drillOf = (player: Player, { nArmType }: General): number =>
  knowledge(player, nArmType === MILITIA ? MILITIA_SCIENCE : (find(rules.arms, 'nType', nArmType)?.nScience._ ?? 0));

/** The sciences of whole kinds of soldiers: the spearmen's wall, the riders' charge, the archers' volley. */
const FORMATIONS = [
  { science: 21, raises: COMMAND, kind: '步兵' }, { science: 22, raises: FORCE, kind: '骑兵' }, { science: 23, raises: FORCE, kind: '弓兵' },
] as const;

/** By how many percent each attribute of a general's army is higher in a battle. */
export function moraleOf(player: Player, general: General, { inspiration = 0, schemes = [], town }: Spirit): FiveStats {
  const { nCity, nArmType } = general;
  const drill = drillOf(player, general);
  const card = cardOf(player);
  const blessed = (item: number): number => (isRunning(player, item) ? promise(item) : 0);
  const walls = {
    storm: oneStat(FORCE, knowledge(player, SIEGE) + blessed(C.PROP_YUNTICHE) + (schemes.includes(C.PROP_TOUSHICHE) ? promise(C.PROP_TOUSHICHE) : 0)),
    hold: addStats(oneStat(COMMAND, knowledge(player, DEFENCE) + usageOf(player, nCity, C.BUILDING_DEF)), oneStat(FORCE, blessed(C.PROP_YOUDISHENRU))),
  };
  return [
    mapStats(INSPIRED[inspiration] ?? noStats(), (each) => each * usageOf(player, nCity, C.BUILDING_INSPIRE)),
    town ? walls[town] : noStats(),
    ...SCHEMES.map(([item, stat]) => oneStat(stat, schemes.includes(item) ? promise(item) : 0)),
    ...BLESSINGS.map(([item, stat]) => oneStat(stat, blessed(item))),
    // The tiger raises stamina, the dragon attack.
    ...[POWER, FORCE].map((stat, i) => oneStat(stat, percentIn(rules.god_beast_condition.find(({ nKind, nLevel }) => nKind === i + 1 && nLevel === beastsOf(player).get(i + 1))?.strDesc))),
    oneStat(FORCE, 100 * (card?.fAttack ?? 0)), oneStat(COMMAND, 100 * (card?.fDefend ?? 0)),
    oneStat(FORCE, percentIn(find(rules.battlealliance_task, 'nID', 1400 + (allianceOf(player)?.stages ?? 0))?.strAdd)),
    oneStat(FORCE, allied(player, 'attack')), oneStat(COMMAND, allied(player, 'defence')),
    oneStat(FORCE, usageOf(player, nCity, C.BUILDING_ATK)), oneStat(POWER, levelOf(player, nCity, C.BUILDING_UNION)),
    oneStat(FORCE, drill + uniqueGift(player, general.nId)), oneStat(COMMAND, drill),
    ...FORMATIONS.map(({ science, raises, kind }) => oneStat(raises, isOf(kind, nArmType) ? knowledge(player, science) : 0)),
  ].reduce(addStats);
}

/** What the holy places of his city add to a general's attributes: a point with every level. */
export const blessingOf = (player: Player, { nCity }: General): FiveStats =>
  [0, ...[C.BUILDING_ZHIHUIQUAN, C.BUILDING_NVWAXIANG].map((type) => levelOf(player, nCity, type)), 0, levelOf(player, nCity, C.BUILDING_FEILONGTA)] as FiveStats;

/** Why nobody in a city can be inspired in this way, 0 if they can: there is none such, or they have no drill ground to hear it on. */
export function dispirited(player: Player, city: number, kind: number): number {
  if (!kind) return 0;
  return !INSPIRATIONS[kind] ? -86 : usageOf(player, city, C.BUILDING_INSPIRE) ? 0 : -85;
}

/** What it takes to inspire those who go. */
export function inspirationPrice(player: Player, city: number, generals: readonly number[], kind: number): Partial<Costs> {
  const inspiration = INSPIRATIONS[kind];
  if (!inspiration) return {};
  const share = (id: number): number => {
    const general = generalOf(player, id);
    return general ? Math.floor(inspirationShare(kind, usageOf(player, city, C.BUILDING_INSPIRE), find(rules.arms, 'nType', general.nArmType)?.nLevel ?? 0, general)) : 0;
  };
  return { [inspiration.stock]: generals.reduce((sum, id) => sum + share(id), 0) };
}
