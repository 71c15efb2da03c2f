/*
 * Runs the map of seats that lords storm, hold, harvest and shield with truces. Requests name a
 * seat by its level; it is looked up first, then the conditions are checked, then the price is
 * taken, and only then does anything change. Seats and the dragon are shared by all players, while
 * attacks, bought attacks and offered souls are counted per player and day in dayOf. An attack
 * goes the longest way: it is fought, the generals come out of it, the challenge is recorded, the
 * seat changes hands if it was won, and a report is filed.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { TRUCES } from '../../src/rules/limits.ts';
import type { Answers } from '../answers.ts';
import { earn, spend } from '../lords/economy.ts';
import { find, isRunning, readyIn, take } from '../lords/estate.ts';
import { gainHorse } from '../lords/horses.ts';
import { bookSouls, freeSouls, spendSouls } from '../lords/souls.ts';
import { comeOut } from '../war/aftermath.ts';
import type { Fighter } from '../war/battle.ts';
import { sideOf } from '../war/fighters.ts';
import { flagsOf } from '../war/lands.ts';
import { inspirationPrice } from '../war/morale.ts';
import { ordersOf } from '../war/orders.ts';
import { annalsOf, flagOver, garrisonOf, hand, harvest, map, mayTake, peaceIn, recordChallenge, seats, seatsOf, souls, stir, storm, type Seat } from '../war/realm.ts';
import { fileReport, headline } from '../war/reports.ts';
import { now } from '../world/clock.ts';
import { perDay, type Player } from '../world/player.ts';

const seatOf = (level: number): Seat | undefined => seats.find(({ rule }) => rule.nLevel === level);
/**
 * Gives undefined for a seat of somebody else, so the handlers use it as lookup and proof of
 * ownership in one.
 */
const heldBy = (player: Player, level: number): Seat | undefined => seatsOf(player).find(({ rule }) => rule.nLevel === level);

/** What a lord has done today. */
const dayOf = perDay(() => ({ attacks: 0, bought: 0, offered: 0 }));

/** When a city's truce ends for a lord: not before tomorrow where he has to leave its holder alone. */
const truceFor = (player: Player, seat: Seat): number => Math.max(seat.truce, peaceIn(player, seat) && now() + 86400);

/**
 * The limit for one player on one day, in souls.
 */
const MOST_OFFERED = 100;
/** Each soul may move the dragon. There is one. */
const FAVOUR = 1 / 400;
/**
 * One for all players, and not renewed with the day. Once gone is true, offerings still earn
 * points but can no longer win the horse.
 */
const dragon = { gone: false };

/** Buys some cities peace, an item for each. */
function protect(player: Player, cities: readonly Seat[], item: number): boolean {
  // The item is taken last, so an empty list or an item that grants no truce costs nothing.
  if (!cities.length || !TRUCES.includes(item) || !take(player, item, cities.length)) return false;
  // A new truce is added to one still running: with 2 hours left, an item of 8 hours gives 10 from
  // now. An nTime that truncates to 0 counts as 8 hours.
  for (const seat of cities) seat.truce = Math.max(seat.truce, now()) + 3600 * (Math.trunc(find(rules.prop, 'nType', item)!.nTime) || 8);
  return true;
}

export default {
  NET_COMM_DOMIN_MAP: (player) => {
    stir();
    return map.show(player, 'NET_COMM_DOMIN_MAP', () => ({
      mapInfoArr: seats.map((seat) => {
        const { rule, lord, from, image, taken, soul, harvested, kind } = seat;
        const { nPic, nColor, strName } = flagOver(seat) ?? { nPic: -1, nColor: -1, strName: '' };
        return {
          nLevel: rule.nLevel, nStatus: Number(!!lord), strName: lord?.nickname, nCityId: from, nImage: image, nOccupyTime: taken, nGenSoulType: soul, nResTime: harvested,
          nPic, nColor, strFlagName: strName, nNoWarEndTime: truceFor(player, seat), nKind: kind,
        };
      }),
      nAttackNum: dayOf(player).attacks, nAttackAddNum: dayOf(player).bought, ...flagsOf(player),
    }));
  },

  NET_COMM_DOMIN_ATTACK: (player, { city, level, image, gens, inspire: inspiration }) => {
    const [seat, day, orders] = [seatOf(level), dayOf(player), ordersOf(player)];
    const generals = readyIn(player, city, gens);
    if (isRunning(player, C.PROP_MIANZHANPAI)) return { nResult: -2 };
    // Bought attacks raise the day's limit: with two bought, he may attack DOMIN_ATT_TIMES + 2
    // times.
    if (!seat || seat.lord === player || orders.left <= 0 || day.attacks >= C.DOMIN_ATT_TIMES + day.bought) return { nResult: -1 };
    if (!generals) return { nResult: -1 };
    // A city from which he already holds a seat cannot send out another attack.
    if (seatsOf(player).some(({ from }) => from === city)) return { nResult: -80 };
    const allowed = mayTake(player, seat);
    if (allowed < 0) return { nResult: allowed };
    // The last condition, because it takes the price. Whoever is refused before or here loses
    // neither an order nor one of his attacks; from here on both are used up, won or lost.
    if (!spend(player, inspirationPrice(player, city, gens, inspiration), city)) return { nResult: -84 };
    day.attacks++;
    orders.left--;
    const { won, left, battles, told } = storm(sideOf(player, generals, { inspiration }), seat);
    const gone = comeOut(player, generals, left, battles);
    // Recorded before the seat is handed over, so the entry is made while the handover is still to
    // come.
    recordChallenge(seat, player.nickname, won, told, true);
    if (won) hand(seat, player, city, image);
    const report = { ...told(player.nickname), source: city, target: city };
    fileReport(player, report, player.page);
    headline(player, report.id, gone);
    return { nResult: 1, bOcuppy: Number(won) };
  },
  NET_COMM_DOMINATE_WORLD_ARM_INFO: (_player, { level }) => {
    const seat = seatOf(level);
    if (!seat) return undefined;
    // Only the last army of the garrison is counted, and there must be at least one.
    const army = garrisonOf(seat).at(-1)!.generals;
    const sum = (of: (general: Fighter) => number): number => army.reduce((total, general) => total + of(general), 0);
    return { nLevel: level, nGenAttr: Math.round(sum(({ nForce, nCommand, nQuick }) => nForce + nCommand + nQuick)), nArmNum: sum(({ nArmsNum }) => nArmsNum) };
  },
  /** Each attack more than five a day costs two beads more than the last. */
  NET_COMM_DOMINATE_WORLD_WAR_ADD: (player) => {
    const day = dayOf(player);
    // The first extra attack costs 2, the second 4, the fifth 10. The same constant limits
    // purchases, so a day allows at most twice DOMIN_ATT_TIMES attacks.
    const nPnum = 2 * (day.bought + 1);
    if (day.bought >= C.DOMIN_ATT_TIMES) return { nResult: -164 };
    if (!take(player, C.PROP_SJLZ, nPnum)) return { nResult: -1 };
    day.bought++;
    return { nResult: 1, nProp: C.PROP_SJLZ, nPnum };
  },
  NET_COMM_DOMINATE_WORLD_DISERT_CITY: (player, { level }) => {
    const seat = heldBy(player, level);
    if (seat) hand(seat, undefined);
    return { nResult: seat ? 1 : -1, nLevel: level };
  },
  NET_COMM_DOMIN_HISTORY: (player) => ({ arr: annalsOf(player).challenges.slice(0, 20) }),
  NET_COMM_DOMIN_CHANGE_IMAGE: (player, { image }) => {
    for (const seat of seatsOf(player)) seat.image = image;
    return { nImage: image };
  },

  NET_COMM_DOMINATE_WORLD_RES_GET: (player, { city, level }) => {
    const seat = heldBy(player, level);
    const goods = seat && harvest(seat, city);
    return { nResult: goods ? 1 : -1, nCity: city, nLevel: level, ...goods };
  },
  // Taking the entries out with splice empties the list, so each is reported once.
  NET_COMM_DOMINATE_WORLD_RES_INFO: (player) => ({ arr: annalsOf(player).salvaged.splice(0) }),
  NET_COMM_DOMINATE_WORLD_SOUL_INFO: (player) => {
    // The number is read once per seat and serves both the booking and the reply, so the two
    // agree. Seats with none are left out.
    const come = seatsOf(player).map((seat) => ({ seat, nSoulNum: souls(seat) })).filter(({ nSoulNum }) => nSoulNum);
    for (const { seat, nSoulNum } of come) bookSouls(player, seat.soul, nSoulNum);
    return { arr: come.map(({ seat, nSoulNum }) => ({ nLevel: seat.rule.nLevel, arr2: [{ nGenSoulType: seat.soul, nSoulNum }] })) };
  },

  NET_COMM_DOMINATE_WORLD_FLAG: (player, { pic: nPic, txtColor: nColor, content }) => {
    // Spreading splits by code point, so a rare character stored as a surrogate pair stays whole.
    // Empty content ends as '' and is refused below, before the item is taken.
    const strName = [...content][0] ?? '';
    if (nPic < 0 || nPic > 6 || nColor < 0 || nColor > 4 || !strName || !take(player, C.PROP_CHUANYINFU)) return undefined;
    return Object.assign(flagsOf(player), { nPic, nColor, strName });
  },
  NET_COMM_DOMINATE_WORLD_NO_WAR: (player, { level, prop }) => {
    const seat = heldBy(player, level);
    // nResult is evaluated first, so nEndTime already holds the prolonged truce.
    return { nResult: seat && protect(player, [seat], prop) ? 1 : -1, nLevel: level, nProp: prop, nEndTime: seat?.truce };
  },
  NET_COMM_DOMINATE_WORLD_ALL_NO_WAR: (player, { prop }) => {
    const own = seatsOf(player);
    if (!protect(player, own, prop)) return { nResult: -1 };
    return { nResult: 1, arr: own.map(({ rule, truce }) => ({ nLevel: rule.nLevel, nEndTime: truce })), nProp: prop, nPropNum: own.length };
  },
  NET_COMM_DOMIN_MAP_UPGRADE: (player, { nLevel: level, nPayType: pay }) => {
    const seat = heldBy(player, level);
    // From kind 0 to 1 costs 15, from 1 to 2 costs 30; 2 is the highest. Payment type 1 takes
    // ingots, every other value gifts.
    const price = seat?.kind === 0 ? 15 : 30;
    if (!seat || seat.kind >= 2 || !spend(player, pay === 1 ? { ingots: price } : { gifts: price })) return { nResult: -1, nLevel: level };
    return { nResult: 1, nLevel: level, nPayType: pay, nKind: ++seat.kind };
  },

  NET_COMM_DOMIN_DRAGON_INFO: (player) => ({ nStock: Number(dragon.gone), nContribute: dayOf(player).offered }),
  NET_COMM_DOMIN_DRAGON_CONTRIBUTE: (player, { nNum: num }) => {
    const day = dayOf(player);
    // With 95 offered today, 5 more are accepted and 6 are refused as a whole.
    if (num <= 0 || day.offered + num > MOST_OFFERED || freeSouls(player) < num) return { nResult: -1 };
    spendSouls(player, num);
    day.offered += num;
    earn(player, { points: num });
    // One draw stands for num separate ones, as the chance that at least one soul succeeds: 0.25
    // percent for 1 soul, about 22 percent for 100.
    const isWon = !dragon.gone && Math.random() < 1 - (1 - FAVOUR) ** num;
    dragon.gone ||= isWon;
    const prize = isWon ? { nHorseid: gainHorse(player, C.GODHORSE_HUANGJINGLONG), nHorsetype: C.GODHORSE_HUANGJINGLONG } : {};
    return { nResult: 1, nScore: num, nContribute: day.offered, nStock: Number(dragon.gone), ...prize };
  },
} satisfies Answers;
