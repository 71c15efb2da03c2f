import { expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import { OrderDefine } from '../../src/modules/order/OrderDefine';
import { stockOf } from '../lords/economy';
import { bag, generalsOf, take } from '../lords/estate';
import { purseOf } from '../lords/purse';
import answers, { arena } from '../modules/compete';
import orders from '../modules/order';
import rank from '../modules/rank';
import '../modules/worldcompete';
import { passTime, until } from '../world/clock';
import type { Player } from '../world/player';
import { reportsOf } from './reports';

type Told = [command: string, reply: any];
const lord = (id: number, nickname: string): Player & { told: Told[] } => {
  const told: Told[] = [];
  return { id, nickname, cityname: nickname, firstGeneral: 239, picture: 1, told, push: (command: string, reply: unknown) => void told.push([command, reply]) } as never;
};
const of = ({ told }: { told: Told[] }, command: string): any[] => told.flatMap(([name, reply]) => (name === `NET_COMM_COMPETE_${command}` ? [reply] : []));
const out = (player: Player): number => generalsOf(player).filter(({ nState }) => nState === 2).length;
const army = (player: Player): number[] => generalsOf(player).filter(({ nCity, nPos, nArmsNum, nState }) => nCity === generalsOf(player)[0].nCity && nPos >= 0 && nArmsNum && !nState).slice(0, 5).map(({ nId }) => nId);

test('32 armies fight down to a champion, everybody hears it, and all are home afterwards; the next contest begins clean', () => {
  const [one, other] = [lord(1, '刘备'), lord(2, '曹操')];
  const join = (player: Player) => answers.NET_COMM_COMPETE_JOIN(player, { city: generalsOf(player)[0].nCity, gens: army(player), inspire: 0, secondCityId: 0 }) as { nResult: number; arrCompete?: unknown[] };
  passTime(until(20) - 60);
  expect(join(one).nResult).toBe(-9);
  // Who has reserved a place takes part without looking.
  orders.NET_COMM_ORDER_USER_JOIN(other, { city: generalsOf(other)[0].nCity, kind: 2, level: 0, gens: army(other), inspire: 0, secondCityId: 0 });
  passTime(120);
  expect([join(one).nResult, join(one).nResult, out(one), out(other)]).toEqual([1, -4, 5, 5]);
  const weak = lord(9, '阿斗');
  for (const general of generalsOf(weak)) general.nArmsNum = Math.min(general.nArmsNum, 1);
  expect(join(weak).nResult).toBe(1);
  passTime(540);
  expect(reportsOf(weak)[0].text).toContain('未能进入32强');
  // He can call his men home at once, and has paid for nothing.
  const gold = stockOf(weak, generalsOf(weak)[0].nCity).nGold;
  expect([orders.NET_COMM_ORDER_USER_RECALL(weak, { city: 0, kind: 2, level: 0 }).nResult, out(weak), stockOf(weak, generalsOf(weak)[0].nCity).nGold - gold > 40000]).toEqual([1, 0, true]);
  for (const player of [one, other]) expect(of(player, 'TEAM').map(({ info }) => info.filter(Boolean).length)).toEqual([32]);
  expect(join(lord(3, '孙权')).nResult).toBe(-10);
  // However late he looks, he sees with how many men he came, and so whether he needs others.
  const came = () => answers.NET_COMM_COMPETE_SEE(other).arrCompete?.find(({ strName }) => strName === other.nickname)?.nArms;
  const men = came();
  passTime(370);
  expect([men! > 0, came()]).toEqual([true, men]);
  expect(of(one, 'SETOVER').map(({ info }) => info.length)).toEqual([16, 8, 4, 2, 1]);
  const champion = of(one, 'SETOVER')[4].info[0].strName;
  const gifts = new Map(bag(one));
  const points = purseOf(one).points;
  passTime(45);
  const [{ arr }] = of(one, 'RANKING');
  expect([purseOf(one).points - points, rank.NET_COMM_COMPETE_RANK()]).toEqual([arr.find(({ strName }: { strName: string }) => strName === one.nickname).nMark, { arr }]);
  expect(arr.map(({ nRank }: { nRank: number }) => nRank)).toEqual([1, 2, 4, 4, ...Array(4).fill(8), ...Array(8).fill(16), ...Array(16).fill(32)]);
  expect([arr[0].strName, out(one), out(other), arena.present]).toEqual([champion, 0, 0, undefined]);
  expect([...bag(one).values()].reduce((sum, n) => sum + n, 0) - [...gifts.values()].reduce((sum, n) => sum + n, 0)).toBe(1);

  passTime(until(20.5) + 5);
  take(one, 43, bag(one).get(43));
  expect(answers.NET_COMM_COMPETE_SEE(one)).toEqual({ nResult: 0 });
  expect(answers.NET_COMM_COMPETE_SEE(other)).toMatchObject({ nResult: 1 });
  one.told.length = other.told.length = 0;
  passTime(600);
  expect([of(one, 'TEAM').length, of(other, 'TEAM').length]).toEqual([0, 1]);
  answers.NET_COMM_COMPETE_SEELEAVE(other);
  expect(arena.present).toBeUndefined();
});

test('whoever leaves in the middle is beaten, and his generals are free', () => {
  const player = lord(4, '赵云');
  passTime(until(21));
  answers.NET_COMM_COMPETE_JOIN(player, { city: generalsOf(player)[0].nCity, gens: army(player), inspire: 0, secondCityId: 0 });
  const witness = lord(5, '马超');
  answers.NET_COMM_COMPETE_SEE(witness);
  passTime(615);
  expect(answers.NET_COMM_COMPETE_LEAVE(player)).toEqual({ result: 1 });
  expect([of(witness, 'OTHER_LEAVE'), out(player)]).toEqual([['赵云'], 0]);
  expect(reportsOf(player)[0]).toMatchObject({ subject: '新比武大会：中途退出', text: expect.stringContaining('未归') });
  passTime(410);
  expect(of(witness, 'RANKING')[0].arr.some(({ strName }: { strName: string }) => strName === '赵云')).toBe(false);
});

test('a reserved place is no way around the rules: whoever may not enter gets none, and who enters pays', () => {
  const player = lord(7, '马岱');
  const city = generalsOf(player)[0].nCity;
  const reserve = (kind: number) => orders.NET_COMM_ORDER_USER_JOIN(player, { city, kind, level: 0, gens: army(player), inspire: 0, secondCityId: 0 }).nResult;
  const gold = (): number => stockOf(player, city).nGold;
  const talismans = bag(player).get(43);
  passTime(until(rules.cross_server_battlerace_name[0].nBegin) - 5);
  expect([reserve(OrderDefine.orderkind.ZHANSHEN_KIND), out(player), bag(player).get(43)]).toEqual([-12, 0, talismans]);

  passTime(until(20) - 5);
  expect(reserve(OrderDefine.orderkind.BIWU_KIND)).toBe(1);
  const before = gold();
  passTime(10);
  expect([out(player), before - gold() > 40000]).toEqual([5, true]);
  // He calls them back from there, too, and has his gold again, but not from the fights.
  const recall = () => orders.NET_COMM_ORDER_USER_RECALL(player, { city, kind: OrderDefine.orderkind.BIWU_KIND, level: 0 });
  expect([recall().arrGen.length, out(player), gold() >= before, recall().nResult]).toEqual([5, 0, true, -1]);
  // Another page on which he looks on hears it, too.
  expect(of(player, 'LEAVE')).toEqual([{ result: 1 }]);
  answers.NET_COMM_COMPETE_JOIN(player, { city, gens: army(player), inspire: 0, secondCityId: 0 });
  passTime(600);
  expect([recall().nResult, out(player)]).toEqual([-1, 5]);
  arena.leave(player);
});

test('a machine that was busy makes up for it: no round is skipped', () => {
  const player = lord(6, '黄忠');
  passTime(until(20));
  answers.NET_COMM_COMPETE_JOIN(player, { city: generalsOf(player)[0].nCity, gens: army(player), inspire: 0, secondCityId: 0 });
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 1100_000 });
  passTime(1);
  expect([of(player, 'TEAM').length, of(player, 'SETOVER').length, of(player, 'RANKING').length]).toEqual([1, 5, 1]);
  vi.useRealTimers();
});
