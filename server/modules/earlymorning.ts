import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { at, goodsAt, mightOf } from '../lords/balance.ts';
import { earn } from '../lords/economy.ts';
import { find, give, left } from '../lords/estate.ts';
import { purseOf } from '../lords/purse.ts';
import { offer } from '../lords/tavern.ts';
import { campsNear } from '../war/autoFight.ts';
import { attack, mannedIn } from '../war/marches.ts';
import { ordersOf } from '../war/orders.ts';
import { rungOf, wildArmy } from '../war/wild.ts';
import { anyOf, below } from '../world/chance.ts';
import { citiesOf, isOwn, removals } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { perPlayer, type Given, type Player } from '../world/player.ts';

const MOST = 8;
const PAUSE = 1800;

type Memorial = Given<'NET_COMM_MORNING_EVENT_REPORT'>;
const goods = ['nWood', 'nRice', 'nIron', 'nGold'] as const;
const GEMS = [C.PROP_ZHAOXIANBANG, C.PROP_JIANZHUCAOTU, C.LIANDAN_XSD, C.PROP_CHUANYINFU];

/** Four in ten bring goods, three an item, the others a general or a good word. */
function memorial(player: Player): Memorial {
  const kind = anyOf([3, 4, 5, 6, 20, 21, 22, 19, 24, 10]);
  if (kind < 11) return { nEvent: kind, [goods[(kind - 3) % 4]]: Math.round(at('memorial', mightOf(player)) * (0.5 + below(4) / 2)) };
  if (kind === 19) return { nEvent: kind, nGen: anyOf(rules.general_task).nGen };
  return { nEvent: kind, nProp: kind === 24 ? 0 : anyOf(GEMS) };
}

const courtOf = perPlayer(() => ({ waiting: 3, next: now() + PAUSE, heard: undefined as Memorial | undefined, war: { city: 0, level: 0, running: false, due: 0 } }));

/** The war that a lord has declared goes on from where its city stands now, or from his main city where he has given it up. */
function warOf(player: Player) {
  const { war } = courtOf(player);
  if (war.level && !isOwn(player, war.city)) war.city = citiesOf(player)[0].id;
  return war;
}
removals.add((player, from, to) => {
  const { war } = courtOf(player);
  if (war.city === from) war.city = to;
});

/** The memorials that have come by now. */
function gather(player: Player) {
  const court = courtOf(player);
  for (; court.next <= now() && court.waiting < MOST; court.next += PAUSE) court.waiting++;
  if (court.waiting === MOST) court.next = now() + PAUSE;
  return court;
}

export default {
  NET_COMM_MORNING_EVENT_INFO: (player) => {
    const { waiting, next } = gather(player);
    const war = warOf(player);
    return { nNum: waiting, nDelay: left(next), nWarCity: war.city, nWarNpc: war.level };
  },
  /** Whoever was cut off before his reward hears the same once more. */
  NET_COMM_MORNING_EVENT_REPORT: (player, { city }) => {
    const court = gather(player);
    if (!court.heard && !court.waiting) return { nResult: -1 };
    if (!court.heard) {
      court.waiting--;
      court.heard = memorial(player);
    }
    return { nResult: 1, ...court.heard, nCity: city };
  },
  NET_COMM_MORNING_EVENT_AWARD: (player, { city }) => {
    const court = courtOf(player);
    const { heard } = court;
    if (!heard) return { nResult: -1 };
    court.heard = undefined;
    const { nGold = 0, nRice = 0, nWood = 0, nIron = 0, nProp = 0, nGen = 0 } = heard;
    earn(player, { nGold, nRice, nWood, nIron }, city);
    if (nProp) give(player, nProp);
    if (nGen) offer(player, nGen);
    return { nResult: 1, nCity: city, nGold, nRice, nWood, nIron, nProp, nGen };
  },

  NET_COMM_EARLYMORNING_EVENT_WAR_SETUP: (player, { city, level }) => {
    const orders = ordersOf(player);
    if (level && orders.left <= 0) return { nResult: -15 };
    if (level) orders.left--;
    Object.assign(courtOf(player).war, { city, level, due: 0 });
    return { nResult: 1 };
  },
  /** A wild army marches against the city, unless nobody is there to meet it; how it went is told when it has fought. */
  NET_COMM_EARLYMORNING_EVENT_WAR_START: (player) => {
    const war = warOf(player);
    const { city, level } = war;
    const pause = find(rules.earlymorning_autowar, 'strLevel', String(level))?.nOnline;
    // One may come early: a page that is loaded anew does not know when the last one came.
    if (war.running || !pause || now() < war.due - pause) return { nResult: -1 };
    const wait = mannedIn(player, city);
    if (wait === Infinity) return { nResult: -1 };
    Object.assign(war, { running: true, due: Math.max(war.due, now()) + pause });
    const strength = rungOf(level);
    attack(player, C.CAMPAIGN_TYPE_NPC, wildArmy(rules.npc_task[strength - 1].strName, strength), campsNear(city)[0], city, wait + 20).done = (winner) => {
      war.running = false;
      const isLost = winner === 1;
      const spoils = goodsAt('victory', isLost ? 0 : strength);
      const fame = Math.round(at('repute', strength) / 10);
      const repute = isLost ? -Math.min(fame, purseOf(player).repute) : fame;
      earn(player, { ...spoils, repute }, city);
      player.push('NET_COMM_EARLYMORNING_EVENT_WAR_FINISH', { nResult: isLost ? -1 : 1, ...spoils, nRepute: repute, nWarNum: 1 });
    };
    return { nResult: 1, nCity: city, nLevel: level };
  },
  /** Nobody attacks while the lord is away. */
  NET_COMM_EARLYMORNING_EVENT_WAR_FINISH: () => ({ nResult: 1 }),
} satisfies Answers;
