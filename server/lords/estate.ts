import { rules } from '../../data/rules/index.ts';
import type { Reply } from '../../src/net/messages.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { PROTECTIONS } from '../../src/rules/effects.ts';
import { levelPrice } from '../../src/rules/levelPrice.ts';
import { citiesOf, removals } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { SCIENCE_SKETCH } from './spoils.ts';

let lastId = 1000;
/** An id that nothing else has, for whatever a player can own. */
export const nextId = (): number => ++lastId;

export const find = <T extends object, K extends keyof T>(list: readonly T[], key: K, value: T[K]): T | undefined => list.find((entry) => entry[key] === value);

/** Seconds left until a moment, 0 for what runs no more. */
export const left = (end: number): number => Math.max(end - now(), 0);

/** The same for work whose end the client asks for once they have passed: what ended while its lord was away has one left. */
export const dueIn = (end: number): number => end && Math.max(left(end), 1);

/** Whether a work that lasts until then may end: the client's countdown can be a second early. */
export const isOver = (end: number): boolean => end > 0 && left(end) <= 1;

/** Until when a work lasts that items shorten, each by the most that its rule promises; one kind halves what is left. */
export function hurry(end: number, item: number, count: number): number {
  if (item === C.PROP_ZHENGBINGLING) return now() + Math.floor(left(end) / 2 ** count);
  const hours = Number(find(rules.prop, 'nType', item)?.nOutput.split('-')[1]) || 1;
  return Math.max(end - 3600 * hours * count, now());
}

// --- the bag

export const nameOf = (type: number): string => find(rules.prop, 'nType', type)?.strName ?? '';

/** An item that recruits soldiers faster; the client has no name for it. */
const VOLUNTEERS = 28;
/** What a young lord's friends gave him on his way: a pack for newcomers, and what it takes to call across the world, to build, study, recruit and train faster, and to invite guests. */
const FIRST_ITEMS: readonly (readonly [item: number, num: number])[] = [
  [C.PROP_XINSHOUBAO, 1], [C.PROP_CHUANYINFU, 20], [C.PROP_JIANZHUCAOTU, 5], [SCIENCE_SKETCH, 5], [VOLUNTEERS, 5], [C.LIANDAN_XSD, 10],
  [C.PROP_ZHAOXIANBANG, 3], [C.PROP_JIANZHUDUI, 1], [C.PROP_XIAOMIANZHAN, 1], [C.PROP_HONGLIHE, 2], [C.PROP_NUQIDAN, 2],
];

/** Twenty of the first items of every kind. Equipment and unique skills are no plain items, treasures stand in their pavilion, and packs that are sold are open. */
const bagOf = perPlayer(() => {
  const bag = new Map<number, number>();
  const seen = new Map<string, number>();
  for (const { nType, nKind, nSubKind, nHide, nBag, nCanBuy } of rules.prop) {
    const kind = `${nKind}/${nSubKind}`;
    const number = seen.get(kind) ?? 0;
    const isPiece = nSubKind === 1 || nKind === 12 || nKind === 13 || rules.unique_skill_condition.some(({ nPtype }) => nPtype === nType);
    const isOffer = nSubKind === 36;
    if (isPiece || isOffer || nHide || (nBag && nCanBuy) || number >= (nSubKind ? 4 : 40)) continue;
    seen.set(kind, number + 1);
    bag.set(nType, nSubKind ? 3 : 20);
  }
  return bag;
}, () => new Map(FIRST_ITEMS));

export const bag = (player: Player): Map<number, number> => bagOf(player);

/** The traps that guard items of the bag. With the last of a kind its trap is gone. */
export const locksOf = perPlayer(() => new Map<number, number>());

export function give(player: Player, type: number, num = 1): void {
  bagOf(player).set(type, (bagOf(player).get(type) ?? 0) + num);
}

/** Takes items out of the bag, all of them or none. */
export function take(player: Player, type: number, num = 1): boolean {
  const held = bagOf(player).get(type) ?? 0;
  if (num < 0 || held < num) return false;
  if (held === num) for (const things of [bagOf(player), locksOf(player)]) things.delete(type);
  else bagOf(player).set(type, held - num);
  return true;
}

/** Takes items for one kind of work, such as building; those for another stay where they are. */
export const takeFor = (player: Player, kind: number, type: number, num = 1): boolean =>
  num > 0 && find(rules.prop, 'nType', type)?.nPropKind === kind && take(player, type, num);

/** When each running effect ends, by the item under which it runs; and until when a gift bag is on offer. */
export const effectsOf = perPlayer(() => new Map([[14, now() + 9 * 3600], [12, now() + 5 * 3600], [361, now() + 3 * 3600]]), () => new Map());

export const isRunning = (player: Player, type: number, moment = now()): boolean => (effectsOf(player).get(type) ?? 0) > moment;

/** The state into which a lord's protection puts him. */
export const protectionOf = (player: Player): number => Object.entries(PROTECTIONS).find(([item]) => isRunning(player, Number(item)))?.[1] ?? C.USER_STATE_NOR;

// --- the generals

type Sent = Reply<'NET_COMM_GENERALINFO'>['arrayGeneral'][number];

/** A general as he is told to the client, with what only the server keeps. */
export interface General extends Omit<Sent, 'nDelay' | 'nIsUpgrade' | 'nAddNum' | 'nAssistArm'> {
  /** When his training ends, 0 while he does not train. */
  trained: number;
  /** The soldiers that he led last. */
  lastArm: number;
}

const ruleOf = (type: number) => find(rules.general_condition, 'nID', type)!;

/** So many soldiers can he lead. */
export function armsMax({ nLevel, nTitleLevel, nAwakenLevel }: Pick<General, 'nLevel' | 'nTitleLevel' | 'nAwakenLevel'>): number {
  const awakened = rules.general_awaken_condition.slice(0, nAwakenLevel).reduce((sum, { nArmNum }) => sum + nArmNum, 0);
  return find(rules.general_exp_condition, 'nLevel', nLevel)!.nArmnum + find(rules.general_title_condition, 'nLevel', nTitleLevel)!.nArmnum + awakened;
}

export function newGeneral(city: number, type: number, pos: number, level = 1, title = 1): General {
  const rule = ruleOf(type);
  const grown = (first: number, growth: number): number => first + (level - 1) * growth;
  return {
    nCity: city, nId: nextId(), nType: type, nPos: pos, strName: rule.strName, nLevel: level, nTitleLevel: title,
    nPower: grown(rule.nPower, rule.nPowerAdd), nForce: grown(rule.nForce, rule.nForceAdd), nWit: grown(rule.nWit, rule.nWitAdd),
    nCommand: grown(rule.nCommand, rule.nCommAdd), nQuick: grown(rule.nSpeed, rule.nSpeedAdd),
    nExp: Math.floor(find(rules.general_exp_condition, 'nLevel', level)!.nExperience / 2), nArmType: 0, nArmsNum: 0, lastArm: 1, nState: 0, trained: 0,
    nSkillHole: 0, nPetHole: 0, nAdjutant: 4, nStar: 0, nAwakenLevel: 0, nAwakenNum: 0, nHasAdjutant: 0, nAdjArr: [],
  };
}

/** Who serves in which city, where, with which level, title and soldiers: the formation, then the rest house. */
const SERVICE: readonly (readonly [city: 0 | 1, type: number, pos: number, level: number, title: number, arm: number])[] = [
  [0, 34, 1, 42, 12, 5], [0, 3, 2, 38, 10, 4], [0, 18, 4, 35, 9, 9], [0, 8, 5, 40, 11, 8], [0, 46, 6, 24, 6, 3], [0, 20, 8, 33, 8, 8], [0, 52, 9, 21, 5, 1],
  [0, 27, -1, 18, 4, 2], [0, 76, -2, 12, 2, 0],
  [1, 31, 0, 28, 7, 4], [1, 65, 1, 16, 3, 3], [1, 10, 4, 14, 3, 8], [1, 73, -1, 9, 1, 1],
];

const firstOf = ({ firstGeneral }: Player): number => (find(rules.general_condition, 'nID', firstGeneral) ? firstGeneral : 11);
const armed = (general: General, arm: number): General => Object.assign(general, { nArmType: arm, lastArm: arm, nArmsNum: Math.floor(armsMax(general) * 0.8) });

/** The player's generals: the one he began with, and a dozen more. */
export const generalsOf = perPlayer((player): General[] => {
  const [main, second] = citiesOf(player);
  const generals = [newGeneral(main.id, firstOf(player), 0, 30, 8), ...SERVICE.map(([city, type, pos, level, title]) => newGeneral(city ? second.id : main.id, type, pos, level, title))];
  generals.forEach((general, i) => {
    const arm = i ? SERVICE[i - 1][5] : 2;
    if (arm) armed(general, arm);
    if (general.nLevel >= 30) Object.assign(general, { nStar: 2, nSkillHole: 1, nPetHole: 1 });
  });

  // One trains, and one advises the general in the middle of the first row.
  const [, leader, , , , pupil] = generals;
  pupil.trained = now() + 8 * 3600;
  const adviser = generals[9];
  Object.assign(leader, { nAdjutant: 7, nHasAdjutant: 1, nAdjArr: [adviser.nId], nAwakenLevel: 1, nAwakenNum: 1 });
  adviser.nState = 3;
  return generals;
}, (player) => [armed(newGeneral(citiesOf(player)[0].id, firstOf(player), 0, 5), 1)]);

removals.add((player, from, to) => {
  for (const general of generalsOf(player)) if (general.nCity === from) general.nCity = to;
});

export const generalOf = (player: Player, id: number): General | undefined => find(generalsOf(player), 'nId', id);

/** Whether a general can stand there in a city: in its formation, or in the rest house below 0. */
export const isVacant = (player: Player, city: number, pos: number): boolean =>
  pos < C.CITY_GEN_ACTIVE_NUM && !generalsOf(player).some(({ nCity, nPos }) => nCity === city && nPos === pos);

/** The generals whom a lord sends out of a city, if all of them are there, free, and named once. */
export function atHome(player: Player, city: number, ids: readonly number[]): General[] | undefined {
  const generals = [...new Set(ids)].flatMap((id) => generalOf(player, id) ?? []);
  return ids.length && generals.length === ids.length && generals.every(({ nCity, nState }) => nCity === city && !nState) ? generals : undefined;
}

/** The same, if each of them leads soldiers. */
export function readyIn(player: Player, city: number, ids: readonly number[]): General[] | undefined {
  const generals = atHome(player, city, ids);
  return generals?.every(({ nArmsNum }) => nArmsNum > 0) ? generals : undefined;
}

/** The experience that the next level takes of him. */
export function goalOf({ nType, nLevel }: General): number {
  const next = find(rules.general_exp_condition, 'nLevel', nLevel + 1);
  return next ? levelPrice(ruleOf(nType), next).exp : 0;
}

/** His experience. While he trains it grows by half a point a second, until the next level is reached; what goes beyond that stays his. */
export const expOf = (general: General): number => (general.trained ? Math.max(goalOf(general) - left(general.trained) / 2, general.nExp) : general.nExp);

/** So long does he train for his next level. */
export const trainingOf = (general: General): number => Math.max(2 * (goalOf(general) - general.nExp), 0);

/** While he trains, what he learns elsewhere saves him time, and what he pays with costs him some. */
export function gainExp(general: General, exp: number): void {
  general.nExp = expOf(general) + exp;
  if (general.trained) general.trained = now() + Math.max(left(general.trained) - 2 * exp, 0);
}

/** The same in a battle. His lord's client reckons what it saves him by what it was told last, so what the training itself has brought is not told yet. */
export function gainInBattle(general: General, exp: number): void {
  const told = general.nExp;
  gainExp(general, exp);
  if (general.nExp < goalOf(general)) general.nExp = told + exp;
}

/** The unique skills that he was born with: for attack, and to kill. */
export const uniqueIds = ({ nId }: General): [attack: number, kill: number] => [100000 + 2 * nId, 100001 + 2 * nId];
