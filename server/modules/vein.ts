/*
 * Serves a general's vein chart, which holds two numbers: war, the highest point won in battle,
 * and vein, the point opened so far. A won fight raises war, and an upgrade then raises vein one
 * step at a time, up to war at most. The giver turns the opened vein into a gift of strength.
 * Apart from the charts, statues and a piece of gear can be melted into bronze men.
 */
import { rules } from '../../data/rules/index.ts';
import { FightBattleType } from '../../src/modules/fight/FightBattleType.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { drop, pieceOf } from '../lords/equipment.ts';
import { find, generalOf, give, isRunning, readyIn, take } from '../lords/estate.ts';
import { statOf } from '../lords/gear.ts';
import { isLocked } from '../lords/lock.ts';
import { giftOf, givers } from '../lords/strength.ts';
import { chartsOf } from '../lords/veins.ts';
import { inspirationPrice } from '../war/morale.ts';
import { ordersOf } from '../war/orders.ts';
import { sortie } from '../war/sorties.ts';
import { wildArmy } from '../war/wild.ts';

/** The bronze man that each statue becomes, and the kind of gear that it takes. */
const STATUES: Readonly<Record<number, readonly [man: number, kind: number]>> = { 129: [125, 1], 130: [126, 2], 131: [127, 3], 132: [128, 4], 190: [189, 5] };

// Gives the values of the one rule at the opened point, not a sum over the points below it. Where
// no rule matches, the list is empty.
givers.add((player, { nId }) => {
  const point = find(rules.channel, 'nSeq', chartsOf(player).get(nId)?.vein ?? 0);
  return point ? [giftOf({ nForces: point.fForces, nWit: point.fWit, nPower: point.fPower, nCommand: point.fCommand, nSpeed: point.fSpeed })] : [];
});

export default {
  NET_COMM_VEIN_INFO: (player, { city }) => ({
    arr: [...chartsOf(player)].filter(([id]) => generalOf(player, id)?.nCity === city).map(([gen, chart]) => ({ gen, ...chart })),
  }),
  NET_COMM_VEIN_UPGRADE: (player, { city, id, vein: point }) => {
    const chart = chartsOf(player).get(id);
    const rule = find(rules.channel, 'nSeq', point);
    // With vein 3 and war 5 just point 4 passes. The price is taken last, so a refused request
    // costs nothing.
    const ready = chart && rule && point === chart.vein + 1 && point <= chart.war && take(player, rule.nProp._, rule.nProp.$.num);
    if (ready) chart.vein = point;
    return { nCityId: city, nGen: id, nVein: point, nResult: ready ? 1 : -1 };
  },
  /** The better the piece, the more men it makes; of a poor one nothing may be left. */
  NET_COMM_VEIN_PROPACTIVE: (player, { id, prop, password }) => {
    if (isLocked(player, 'bEquipmentDrop', password)) return { nEquip: id, nResult: -100 };
    const piece = pieceOf(player, id);
    const [man, kind] = STATUES[prop] ?? [];
    if (!piece || !man || find(rules.equip, 'nType', piece.nType)?.nKind !== kind || piece.nTieGen !== -1) return { nEquip: id, nResult: -1 };
    const value = piece[statOf(kind)];
    // Value 30 needs 7 statues, value 3 still needs 1.
    const statues = Math.max(Math.floor(value / 4), 1);
    // Statues go first: if there are too few, the piece must stay.
    if (!take(player, prop, statues)) return { nEquip: id, nResult: -1 };
    drop(player, id);
    // The chance of nothing is 10 in value + 10. Value 30 fails one time in four and otherwise
    // yields 2 men; statues and piece are gone either way.
    const men = Math.random() * (value + 10) < 10 ? 0 : 1 + Math.floor(value / 20);
    if (men) give(player, man, men);
    return { nEquip: id, nProp: prop, nPropNum: statues, nActive: man, nActiveNum: men, nResult: 1 };
  },
  NET_COMM_VEIN_WAR: (player, { city, gens, id, vein: point, inspire }) => {
    const reply = { nCityId: city, arrGen: gens, nGenTar: id, nVein: point };
    const generals = readyIn(player, city, gens);
    // This blank chart is stored only after a win.
    const chart = chartsOf(player).get(id) ?? { vein: 0, war: 0 };
    const orders = ordersOf(player);
    if (isRunning(player, C.PROP_MIANZHANPAI)) return { ...reply, nResult: -2 };
    if (orders.left <= 0) return { ...reply, nResult: -15 };
    if (!generalOf(player, id) || point > chart.war + 1 || !generals) return { ...reply, nResult: -1 };
    if (inspire && !spend(player, inspirationPrice(player, city, gens, inspire), city)) return { ...reply, nResult: -84 };
    orders.left--;
    // The enemy grows by one every three points: point 7 meets strength 3. The order is spent
    // whatever the outcome.
    const { winner } = sortie(player, generals, wildArmy('心魔', 1 + Math.floor(point / 3)), FightBattleType.TYPE_VIEN + point, inspire);
    // Fighting an earlier point again must not lower war.
    if (winner === 1) chartsOf(player).set(id, { ...chart, war: Math.max(chart.war, point) });
    return { ...reply, nResult: winner === 1 ? 1 : 2 };
  },
} satisfies Answers;
