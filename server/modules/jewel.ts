/*
 * Keeps the attribute stones a player has placed and lets generals grow stronger by them. Stones
 * lie by kind and position in nested maps; setting and removing move them between these and the
 * player's goods, and merging works on the goods alone. The function added to givers works the
 * bonus out from the maps each time it is called, so none is stored.
 */
import { rules } from '../../data/rules/index.ts';
import type { FiveStats } from '../../src/models/FiveStats.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { setBonus } from '../../src/rules/gifts.ts';
import type { Answers } from '../answers.ts';
import { find, generalsOf, give, take } from '../lords/estate.ts';
import { givers } from '../lords/strength.ts';
import { perPlayer } from '../world/player.ts';

/**
 * The order matters: the kinds raise nForce, nWit, nPower, nCommand and nQuick in turn, matched by
 * index in the giver below.
 */
const KINDS = [31, 32, 33, 34, 35];

/** The stones in the four places of each kind: two for force and one for wit, to begin with. */
const stonesOf = perPlayer(() => new Map<number, Map<number, number>>(KINDS.map((kind) => [kind, new Map(kind === 31 ? [[0, 302], [1, 301]] : kind === 32 ? [[0, 311]] : [])])), () => new Map(KINDS.map((kind) => [kind, new Map()])));
const ruleOf = (type: number) => find(rules.prop, 'nType', type);

/** Stones raise what the generals of a city have of themselves, from twelve placed ones on. */
givers.add((player, { nCity, nForce, nWit, nPower, nCommand, nQuick }) => {
  if (generalsOf(player).filter((general) => general.nCity === nCity && general.nPos >= 0).length < C.CITY_GEN_ACTIVE_NUM) return [];
  const percents = KINDS.map((kind) => {
    const stones = [...stonesOf(player).get(kind)!.values()].map((type) => ruleOf(type)!);
    const each = stones.reduce((sum, { nOutput }) => sum + Math.trunc(Number(nOutput)), 0);
    // A kind with too few stones still counts each of them, but gets no set bonus.
    return each + (stones.length < C.ATTRSTONE_TAKEON_NUM ? 0 : setBonus(stones.map(({ nTime }) => Number(nTime))));
  });
  // Each value gives its share: 200 force at 15 percent add 30.
  return [[nForce, nWit, nPower, nCommand, nQuick].map((value, i) => (value * percents[i]) / 100) as FiveStats];
});

export default {
  NET_COMM_ATTR_STONE_INFO: (player) => ({
    arr: [...stonesOf(player)].map(([nKind, stones]) => ({ nKind, arr2: [...stones].map(([nPos, nStoneType]) => ({ nStoneType, nPos })) })),
  }),
  NET_COMM_ATTR_STONE_MERGE: (player, { type, num }) => {
    const next = ruleOf(type + 1);
    // Three stones make one of the next type, so num 2 takes 6. The kinds are compared because the
    // number after a kind's best stone may belong to another kind.
    if (num < 1 || !next || !KINDS.includes(next.nSubKind) || next.nSubKind !== ruleOf(type)?.nSubKind || !take(player, type, 3 * num)) return { nResult: -1, nStoneType: type };
    give(player, type + 1, num);
    return { nResult: 1, nStoneType: type, nNum: num, nNewStoneType: type + 1 };
  },
  NET_COMM_ATTR_STONE_TAKEON: (player, { kind, type, pos }) => {
    const stones = stonesOf(player).get(kind);
    // take stands last, so a filled place or a stone of the wrong kind costs nothing.
    const fits = stones && !stones.has(pos) && ruleOf(type)?.nSubKind === kind && take(player, type);
    if (fits) stones.set(pos, type);
    return { nResult: fits ? 1 : -1, nKind: kind, nPos: pos, nStoneType: type };
  },
  NET_COMM_ATTR_STONE_TAKEOFF: (player, { kind, pos }) => {
    const type = stonesOf(player).get(kind)?.get(pos);
    if (!type) return { nResult: -1, nKind: kind, nPos: pos };
    stonesOf(player).get(kind)!.delete(pos);
    give(player, type);
    return { nResult: 1, nKind: kind, nPos: pos, nStoneType: type };
  },
} satisfies Answers;
