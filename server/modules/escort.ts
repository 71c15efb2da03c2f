/*
 * Runs the transport road that all players share: carts of players and of computer lords travel,
 * are robbed and arrive. The first visit to the list starts the clock through greet, and from then
 * on live moves things along every second. A player's cart stays in carts after its arrival until
 * he collects the load, while one of a computer lord vanishes on arriving. Robberies by players
 * and by computer lords both go through rob, which shrinks the load, records the robber and
 * spreads the news. Whoever has opened the list is a watcher and gets notices until he leaves it.
 */
import { rules } from '../../data/rules/index.ts';
import { FightBattleType } from '../../src/modules/fight/FightBattleType.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { at, mightOf } from '../lords/balance.ts';
import { did } from '../lords/deeds.ts';
import { earn, GOODS } from '../lords/economy.ts';
import { atHome, find, generalsOf, give, isRunning, nextId, readyIn, take } from '../lords/estate.ts';
import { addSoul } from '../lords/souls.ts';
import { SPOILS } from '../lords/spoils.ts';
import { computerLord, lordOf, officeOf } from '../lords/unions.ts';
import { FOR_NOTHING, type Fighter } from '../war/battle.ts';
import { areAllies } from '../war/refusals.ts';
import { sortie } from '../war/sorties.ts';
import { wildArmy } from '../war/wild.ts';
import { anyOf, below } from '../world/chance.ts';
import { citiesOf } from '../world/cities.ts';
import { now, onSecond } from '../world/clock.ts';
import { follow, perDay, type Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';

/**
 * A journey takes 5940 seconds.
 */
const RUN = 99 * 60;
/**
 * With fewer carts than this under way, live sends another one each second; from here up to
 * CROWDED only one every 40 seconds, and none beyond. Players' carts count as well.
 */
const ON_THE_ROAD = 8;
const CROWDED = 12;

/**
 * One transport. What is left in amount and prop after the robberies is what the owner collects; 0
 * in prop or soul means there is none.
 */
interface Cart {
  id: number;
  owner: string;
  /** Nobody for a lord of the computer's. */
  player?: Player;
  /**
   * The moment of arrival, on the same clock as now().
   */
  end: number;
  pic: number;
  strength: number;
  /** The load. */
  kind: number;
  amount: number;
  prop: number;
  score: number;
  soul: number;
  /**
   * by is set only when a player did it, and keeps him from robbing the same cart twice.
   */
  robberies: { nNickName: string; nRobResNum: number; nRobProp: number; by?: Player }[];
}

/** What a lord did today on the road. */
const dayOf = perDay(() => ({ sent: 0, addedRuns: 0, robbed: 0, addedRobberies: 0 }));
/** Who has been here before. */
const greeted = new WeakSet<Player>();

let carts: Cart[] = [];
// A function and not the array itself, because carts is replaced by a new array whenever some are
// filtered out.
follow('owner', () => carts);
follow('nNickName', () => carts.flatMap(({ robberies }) => robberies));
/**
 * Newest first, and never more than twelve.
 */
const news: string[] = [];
const watchers = new Set<Player>();

const powerOf = (generals: readonly Pick<Fighter, 'nForce' | 'nCommand' | 'nQuick'>[]): number =>
  Math.round(generals.reduce((sum, { nForce, nCommand, nQuick }) => sum + nForce + nCommand + nQuick, 0));

/** How strong the guards of a cart are, by the power that everybody reads; whoever leads it stays at home with his men. */
const guardsOf = (power: number): number => Math.min(2 + Math.round(power / 500), 30);

/**
 * Half of the carts carry a soul and six in ten a treasure. The amount follows the might of a
 * player, but for a computer lord the number of guards. The score grows with strength: 1500 gives
 * 20 + 15 = 35.
 */
function load(owner: string, strength: number, end: number, pic: number, player?: Player): Cart {
  const soul = Math.random() < 0.5 ? anyOf(rules.general_condition.filter(({ nLengend }) => !nLengend)).nID : 0;
  return {
    id: nextId(), owner, player, end, pic, strength, kind: 1 + below(4), amount: Math.round(at('cart', player ? mightOf(player) : guardsOf(strength))), prop: Math.random() < 0.6 ? anyOf(SPOILS) : 0,
    score: 20 + Math.round(strength / 100), soul, robberies: [],
  };
}

/** A lord of the computer's sends a cart; the first ones are under way already. */
function sendRival(end = now() + RUN): Cart {
  // Lords who already have a cart in the list are left out, so none of them has two.
  const { name, strength } = anyOf(rivals.filter((lord) => !carts.some(({ owner }) => owner === lord.name)));
  const cart = load(name, Math.round(strength / 2), end, anyOf(rules.general_condition).nWarPic);
  carts.push(cart);
  return cart;
}

function tell(message: string): void {
  news.unshift(message);
  // The smaller of the two, since setting a greater length would leave holes in the list.
  news.length = Math.min(news.length, 12);
  for (const player of watchers) player.push('NET_COMM_TRANSPORT_GOOD_EVENT_NOTIFY', { strMsg: message });
}

/** A lord of the computer's who lies in wait for a cart. Friends leave each other's alone. */
const robberOf = ({ owner }: Cart): string => anyOf(rivals.filter(({ name }) => name !== owner && !areAllies(name, owner))).name;

function announce(cart: Cart): void {
  const { id, owner, end, pic, strength, player } = cart;
  const notice = { nTransportID: id, strNickName: owner, nEndTime: end, nPic: pic, nTotalAttr: strength };
  // The owner is passed over; he learns of his cart from the reply to his own request.
  for (const watcher of watchers) if (watcher !== player) watcher.push('NET_COMM_TRANSPORT_GOOD_NOTIFY', notice);
}

/** On the road offices are counted from the second one on. */
const levelOf = ({ owner, player }: Cart): number => officeOf(player ? lordOf(player) : computerLord(owner)!) - 1;

/** What a robber earns with it. */
const pointsFor = ({ strength }: Cart): number => 10 + Math.round(strength / 400);

/** A quarter of the load goes, and perhaps the treasure. */
function rob(cart: Cart, robber: string, by?: Player): { num: number; prop: number } {
  // A quarter of what is still there, rounded down: a load of 1000 loses 250, then 187, then 140,
  // and 423 remain.
  const num = Math.floor(cart.amount / 4);
  // The treasure goes in three robberies of ten. Once it is gone, prop is 0 and later robbers find
  // none.
  const prop = cart.prop && Math.random() < 0.3 ? cart.prop : 0;
  cart.amount -= num;
  if (prop) cart.prop = 0;
  cart.robberies.push({ nNickName: robber, nRobResNum: num, nRobProp: prop, by });
  cart.player?.push('NET_COMM_TRANSPORT_GOOD_ROBED_NOTIFY', { nTransportID: cart.id, strNickName: robber, nResType: cart.kind, nResNum: num, nProp: prop });
  tell(`${robber}打劫了${cart.owner}的运输队，获得${pointsFor(cart)}积分`);
  return { num, prop };
}

/**
 * A cart can be robbed while it is on its way and has not yet been robbed the greatest number of
 * times.
 */
const isOpen = ({ end, robberies }: Cart, moment: number): boolean => end > moment && robberies.length < C.ESCORT_BE_ROB_MAX_TIMES;

/** Life on the road: carts arrive and set out, and now and then somebody lies in wait. */
function live(moment: number): void {
  for (const cart of carts) {
    // Equality, not "at or before": a player's cart stays in the list after arriving, and would
    // otherwise be reported again every second.
    if (cart.end !== moment) continue;
    tell(`${cart.owner}的运输队已经到达目的地`);
    cart.player?.push('NET_COMM_TRANSPORT_GOOD_FINISH_NOTIFY', cart.id);
  }
  // Comes after the loop above, which still needs the carts of computer lords that arrive at this
  // very moment.
  carts = carts.filter(({ player, end }) => player || end > moment);
  // A chance of 1.5 in 100 each full minute, so about one and a half robberies on a whole journey.
  // This goes on when nobody is watching.
  for (const cart of carts) if (cart.player && moment % 60 === 0 && isOpen(cart, moment) && Math.random() < 0.015) rob(cart, robberOf(cart));
  // Without watchers the computer lords neither set out nor rob each other; arrivals and the risk
  // to players' carts were dealt with above.
  if (!watchers.size) return;
  // Those that have arrived and wait for their lord are in nobody's way.
  const { length: crowd } = carts.filter(({ end }) => end > moment);
  if (crowd < ON_THE_ROAD || (crowd < CROWDED && moment % 40 === 0)) announce(sendRival());
  if (moment % 12) return;
  // Only carts of computer lords are chosen here. With a crowd of 8, a robbery needs at least 5
  // open ones and then succeeds half the time; otherwise just a failed attempt is told.
  const open = carts.filter((cart) => !cart.player && isOpen(cart, moment));
  const victim = anyOf(open);
  if (!victim) return;
  const robber = robberOf(victim);
  // They leave some to the players.
  if (open.length > crowd / 2 && Math.random() < 0.5) rob(victim, robber);
  else tell(`${robber}打劫${victim.owner}的运输队，未能取胜`);
}
/**
 * Keeps greet from registering live a second time, which would make everything on the road happen
 * twice a second.
 */
let lives = false;

/**
 * Finds a cart that has arrived too, so a player can't send the next one before he has collected.
 */
const ownCart = (player: Player): Cart | undefined => carts.find((cart) => cart.player === player);
/**
 * Leaves out by, which holds a whole player and does not belong in a reply.
 */
const robberyList = ({ robberies }: Cart) => robberies.map(({ nNickName, nRobResNum, nRobProp }) => ({ nNickName, nRobResNum, nRobProp }));

/** Who comes for the first time finds a cart of his that is about to arrive, if he has anybody to lead it. */
function greet(player: Player): void {
  if (!lives) {
    lives = true;
    onSecond(live);
    for (const lord of rivals.slice(2, 4)) tell(`${lord.name}的运输队已经到达目的地`);
    // The arrivals are spread out: the first cart has 3 to 10 hundredths of a journey left, from
    // about three minutes, and the last 82 to 89 hundredths, at most some 88 minutes.
    for (let i = 0; i < ON_THE_ROAD; i++) sendRival(now() + Math.round(RUN * (0.03 + (0.9 * (i + Math.random() * 0.6)) / ON_THE_ROAD)));
  }
  const generals = generalsOf(player).slice(0, 6);
  // A player without generals is not marked as greeted, so he gets his cart on a later visit, when
  // he has some.
  if (greeted.has(player) || !generals.length) return;
  greeted.add(player);
  const cart = load(player.nickname, powerOf(generals), now() + 40, find(rules.general_condition, 'nID', generals[0].nType)!.nWarPic, player);
  // This robbery is only an entry in the list: the amount stays whole, but it takes up one of the
  // times the cart can be robbed.
  cart.robberies.push({ nNickName: robberOf(cart), nRobResNum: Math.floor(cart.amount / 4), nRobProp: 0 });
  carts.push(cart);
  announce(cart);
}

function buy(player: Player, key: 'addedRuns' | 'addedRobberies') {
  const state = dayOf(player);
  // Each purchase of the day costs one more than the last: 1, then 2, up to 10 for the tenth, 55
  // in all. The two keys count separately.
  const price = state[key] + 1;
  if (state[key] >= 10) return { nResult: -164 };
  // The counter goes up only after the price is paid.
  if (!take(player, C.PROP_SJLZ, price)) return { nResult: -1 };
  state[key]++;
  return { nResult: 1, nProp: C.PROP_SJLZ, nPnum: price };
}

export default {
  NET_COMM_TRANSPORT_GOOD_LIST_INFO: (player) => {
    // Before carts is read, so that the cart greet may add is already in this reply.
    greet(player);
    watchers.add(player);
    const { sent, addedRuns, robbed, addedRobberies } = dayOf(player);
    return {
      nTransportGoodNum: sent, nTransportGoodAddNum: addedRuns, nTransportGoodRobNum: robbed, nTransportGoodAddRobNum: addedRobberies,
      arr1: carts.map((cart) => ({
        nTransportID: cart.id, strNickName: cart.owner, nIsSelf: Number(cart.player === player), nEndTime: cart.end, nPic: cart.pic, nRobedNum: cart.robberies.length,
        nRobedByUser: Number(cart.robberies.some(({ by }) => by === player)), nTotalAttr: cart.strength, nIsNpc: 0,
      })),
      arr2: news.map((strMsg) => ({ strMsg })),
    };
  },
  // The void drops the boolean that delete returns, so there is no reply.
  NET_COMM_TRANSPORT_GOOD_LEAVE: (player) => void watchers.delete(player),
  NET_COMM_TRANSPORT_GOOD: (player, { city, myPic: pic, ids }) => {
    const [state, generals] = [dayOf(player), atHome(player, city, ids)];
    // Five runs a day, ten while the card is running, and those bought today on top.
    const most = (isRunning(player, C.PROP_JINYUEKA) ? 10 : 5) + state.addedRuns;
    if (ownCart(player)) return { nResult: -160, nCity: city };
    if (state.sent >= most) return { nResult: -161, nCity: city };
    if (!generals) return { nResult: -1, nCity: city };
    // Counted before the score is set, so the first run of the day adds 10 points, the second 20.
    state.sent++;
    did(player, 'transport');
    const cart = load(player.nickname, powerOf(generals), now() + RUN, pic, player);
    cart.score += 10 * state.sent;
    carts.push(cart);
    announce(cart);
    tell(`${player.nickname}的运输队出发了`);
    return { nResult: 1, nCity: city, nPic: pic, arr: ids, nTransportID: cart.id, nEndTime: cart.end, nTotalAttr: cart.strength };
  },
  NET_COMM_TRANSPORT_GOOD_SELF_INFO: (player) => {
    const cart = ownCart(player);
    return cart && {
      nTransportID: cart.id, nLevel: levelOf(cart), nResType: cart.kind, nResNum: cart.amount, nProp: cart.prop, nTotalAttr: cart.strength,
      nScore: cart.score, nSoul: cart.soul, arr: robberyList(cart),
    };
  },
  NET_COMM_TRANSPORT_GOOD_OTHER_INFO: (_player, { escortId }) => {
    // Reckoned as rob does it, so the caller sees what a robbery would bring at this moment.
    const cart = find(carts, 'id', escortId);
    return cart && {
      nTransportID: escortId, nNickName: cart.owner, nLevel: levelOf(cart), nResType: cart.kind, nRobResNum: Math.floor(cart.amount / 4), nTotalAttr: cart.strength,
      nRobedNum: cart.robberies.length,
    };
  },
  NET_COMM_TRANSPORT_GOOD_ROB: (player, { escortId, city, ids }) => {
    const reply = { nTransportID: escortId, nCity: city, arr: ids };
    const [state, cart] = [dayOf(player), find(carts, 'id', escortId)];
    const generals = readyIn(player, city, ids);
    if (cart && cart.player !== player && areAllies(player.nickname, cart.owner)) return { ...reply, nResult: -20 };
    // Bought robberies raise the daily limit.
    if (state.robbed >= C.ESCORT_ROB_TIMES + state.addedRobberies) return { ...reply, nResult: -163 };
    if (cart?.robberies.some(({ by }) => by === player)) return { ...reply, nResult: -162 };
    // What remains gets the general refusal: no such cart, his own, one that has arrived or was
    // robbed too often, or generals who are not ready.
    if (!cart || cart.player === player || cart.end <= now() || cart.robberies.length >= C.ESCORT_BE_ROB_MAX_TIMES || !generals) return { ...reply, nResult: -1 };
    // The attempt counts whether it is won or lost. A lost one leaves no entry on the cart, so he
    // may try the same one again.
    state.robbed++;
    const guards = wildArmy(cart.owner, guardsOf(cart.strength));
    if (cart.player) Object.assign(guards, { head: cart.player.picture, ...FOR_NOTHING });
    if (sortie(player, generals, guards, FightBattleType.TYPE_ESCORTROB).winner !== 1) return { ...reply, nResult: 0 };
    const { num, prop } = rob(cart, player.nickname, player);
    const score = pointsFor(cart);
    // kind starts at 1 and GOODS at 0, hence the minus one.
    earn(player, { [GOODS[cart.kind - 1]]: num, points: score }, city);
    if (prop) give(player, prop);
    return { ...reply, nResult: 1, nResType: cart.kind, nResNum: num, nProp: prop, nScore: score };
  },
  NET_COMM_TRANSPORT_GOOD_ADD: (player) => buy(player, 'addedRuns'),
  NET_COMM_TRANSPORT_GOOD_ROB_ADD: (player) => buy(player, 'addedRobberies'),
  NET_COMM_TRANSPORT_GOOD_ENCOURAGE: (player, { escortId }) => {
    const cart = ownCart(player);
    // Having no cart ends here too, as does asking before the cart has arrived.
    if (cart?.id !== escortId || cart.end > now()) return { nResult: -1, nTransportID: escortId };
    // Taken off the road before the load is paid out, so that a repeated request finds nothing to
    // collect.
    carts = carts.filter((other) => other !== cart);
    earn(player, { [GOODS[cart.kind - 1]]: cart.amount, points: cart.score });
    if (cart.prop) give(player, cart.prop);
    if (cart.soul) addSoul(player, cart.soul);
    return {
      nResult: 1, nTransportID: escortId, nCity: citiesOf(player)[0].id, nResType: cart.kind, nResNum: cart.amount, nProp: cart.prop, nScore: cart.score, nSoul: cart.soul,
      arr: cart.robberies.map(({ nNickName, nRobResNum, nRobProp }) => ({ nNickName, nRobResNum, nProp: nRobProp })),
    };
  },
} satisfies Answers;
