import { beforeEach, expect, test, vi } from 'vitest';
import { stockOf } from '../lords/economy';
import { find, generalsOf } from '../lords/estate';
import { purseOf } from '../lords/purse';
import { found, join, lordOf } from '../lords/unions';
import domin from '../modules/domin';
import login from '../modules/login';
import { Buyer } from '../testing/buyer';
import { grow, newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { now, passTime } from '../world/clock';
import type { Player } from '../world/player';
import { reportsOf } from './reports';
import { annalsOf, challenge, hand, map, mayTake, seats, seatsOf, stir, warlords } from './realm';

let lord: Player;
let home: number;
const level = (name: string): number => seats.find(({ rule }) => rule.strName === name)!.rule.nLevel;
const attack = (name: string, city = home): number => {
  const ids = generalsOf(lord).filter(({ nCity, nPos, nState, nArmsNum }) => nCity === city && nPos >= 0 && !nState && nArmsNum > 0).map(({ nId }) => nId);
  return domin.NET_COMM_DOMIN_ATTACK(lord, { city, level: level(name), image: 7, gens: ids, inspire: 0 }).nResult!;
};

beforeEach(() => {
  lord = newLord();
  home = citiesOf(lord)[0].id;
});

test('a city that heals brings more of its lord\'s soldiers back', () => {
  const buyer = new Buyer(0);
  const before = buyer.lose().healed;
  const seat = seats.find(({ rule }) => rule.nAddRelive)!;
  hand(seat, buyer.lord);
  expect(buyer.lose().healed - before).toBeCloseTo(seat.rule.nAddRelive);
  hand(seat, undefined);
});

test('a city that is taken brings goods by the hour, once, and its last ones when it is lost', () => {
  expect([attack('交趾'), attack('会稽')]).toEqual([1, -80]);
  const [seat] = seatsOf(lord);
  const collect = () => domin.NET_COMM_DOMINATE_WORLD_RES_GET(lord, { city: home, level: seat.rule.nLevel });
  expect(collect().nResult).toBe(-1);
  passTime(2 * 3600);
  const before = stockOf(lord, home).nGold;
  const amount = 2 * 10_000 * seat.rule.nResNum;
  expect([collect(), collect()]).toMatchObject([{ nResult: 1, nGold: amount }, { nResult: -1 }]);
  expect(stockOf(lord, home).nGold - before).toBeCloseTo(amount, -2);

  passTime(3600);
  for (const general of generalsOf(lord)) general.nArmsNum = 0;
  const rival = warlords.find((warlord) => seatsOf(warlord).length < 3)!;
  while (seat.lord === lord) challenge(seat, rival);
  const { challenges: [last], salvaged } = annalsOf(lord);
  expect([last, salvaged]).toMatchObject([{ strName: rival.nickname, nResult: 1 }, [{ nLevel: seat.rule.nLevel, nGold: amount / 2 }]]);
});

test('a lord who loses a city to another player reads of it, and is no longer as strong', async () => {
  const holder = lord;
  const heard: string[] = [];
  holder.push = (command) => void heard.push(command);
  map.show(holder, 'NET_COMM_DOMIN_MAP', () => ({}));
  expect(attack('桂阳')).toBe(1);
  passTime(3600);
  for (const general of generalsOf(holder)) general.nArmsNum = 1;
  heard.length = 0;
  lord = newLord();
  home = citiesOf(lord)[0].id;
  expect(attack('桂阳')).toBe(1);
  expect(annalsOf(holder).challenges).toMatchObject([{ nLevel: level('桂阳'), strName: lord.nickname, nResult: 1 }]);
  expect(heard).toContain('NET_COMM_NOTIFY_WARREPORT');
  // Who has not seen it come loses no repute.
  expect(JSON.parse(reportsOf(holder)[0].battle.replaceAll('\'', '"')).at(-1)[3][4]).toBe(0);
  expect(reportsOf(holder)[0]).toMatchObject({ subject: `${lord.nickname}攻打天下城桂阳：攻方获胜`, target: citiesOf(holder)[0].id });
  await vi.waitFor(() => expect(heard).toContain('NET_COMM_DOMIN_MAP'));
  hand(seatsOf(lord)[0], undefined);
});

test('a lord takes no city whose last victor is still fresh, none whose gifts he has, and three in all', () => {
  const free = seats.filter((seat) => !seat.lord);
  const [fresh, first] = free;
  const twin = free.find((seat) => seat !== first && seat.rule.nType % 6 === first.rule.nType % 6)!;
  const others = free.filter(({ rule }) => rule.nType % 6 !== first.rule.nType % 6).slice(-3);
  hand(fresh, warlords[0]);
  hand(first, lord);
  expect([fresh, twin, others[0]].map((seat) => mayTake(lord, seat))).toEqual([-79, -93, 1]);
  for (const seat of others.slice(1)) hand(seat, lord);
  expect(mayTake(lord, others[0])).toBe(-78);
  for (const seat of [fresh, ...seatsOf(lord)]) hand(seat, undefined);
});

test('nobody but time wins peace: fresh cities are sheltered, later the lords of the computer come', () => {
  expect(attack('柴桑')).toBe(1);
  const [seat] = seatsOf(lord);
  vi.spyOn(Math, 'random').mockReturnValue(0.1);
  passTime(600);
  stir();
  expect([seat.lord, annalsOf(lord).challenges]).toEqual([lord, []]);
  passTime(4 * 3600);
  // The login tells the points for it, and does not play the battles of a night.
  const pushed = vi.spyOn(lord, 'push');
  const { nFieldMark } = login.NET_COMM_USERINFO(lord);
  stir();
  expect(annalsOf(lord).challenges.length).toBeGreaterThan(0);
  expect([nFieldMark, pushed.mock.calls]).toEqual([purseOf(lord).points, []]);
  expect(warlords.every((warlord) => seatsOf(warlord).length <= 3)).toBe(true);
  vi.restoreAllMocks();
});

test('a truce holds as long as it was bought for, though nobody looks until it is over; and the realm never comes to rest', () => {
  const seat = seats.find((each) => !each.lord)!;
  hand(seat, lord, home);
  stir();
  passTime(100);
  seat.truce = now() + 6 * 3600;
  vi.spyOn(Math, 'random').mockReturnValue(0.1);
  passTime(6 * 3600);
  stir();
  expect([seat.lord, annalsOf(lord).challenges]).toEqual([lord, []]);
  vi.restoreAllMocks();
  for (let day = 0; day < 4; day++) {
    const before = seats.map((each) => each.lord);
    passTime(24 * 3600);
    stir();
    expect(seats.map((each) => each.lord)).not.toEqual(before);
  }
});

test.each<[who: string, meet: (holder: Player) => void, refusal: number]>([
  ['an ally', (holder) => join(found(holder, holder.nickname), lordOf(lord)), -20],
  ['who has come long before', (holder) => [grow(holder, 'evening'), lord].forEach((player, i) => Object.assign(player, { created: now() - 30 * 86400 * i })), -5],
])('%s and the holder of a city leave each other alone, and the map says so before anybody gives up another for it', (_, meet, refusal) => {
  const seat = seats.find(({ rule }) => rule.strName === '零陵')!;
  const holder = newLord();
  meet(holder);
  hand(seat, holder, citiesOf(holder)[0].id);
  const { nNoWarEndTime = 0 } = find(domin.NET_COMM_DOMIN_MAP(lord).mapInfoArr!, 'nLevel', seat.rule.nLevel)!;
  expect([attack('零陵'), nNoWarEndTime > now(), seat.lord]).toEqual([refusal, true, holder]);
  hand(seat, undefined);
});
