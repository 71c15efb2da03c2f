import { expect, it } from 'vitest';
import equip from '../modules/equip';
import trade from '../modules/trade';
import { citiesOf } from '../world/cities';
import { passTime } from '../world/clock';
import type { Player } from '../world/player';
import { stockOf } from './economy';
import { gain } from './equipment';
import { bag } from './estate';
import { lettersOf } from './letters';
import { purseOf } from './purse';

it('finds takers for what is worth its price, and none for what is not', () => {
  const pushed: string[] = [];
  const player: Player = { id: 71, account: '', nickname: '刘备', cityname: '徐州', picture: 0, sex: 0, province: 0, firstGeneral: 11, created: 0, logins: 9, push: (command) => void pushed.push(command) };
  const [{ id: city }] = citiesOf(player);
  const [cheap, dear] = [gain(player, 1110), gain(player, 1110)].map(({ nId }) => nId);
  const offer = (id: number, money: number) => trade.NET_COMM_TRADE_EQUIP_ORDER(player, { city, equip: id, type: 0, money, password: '' });
  const own = () => trade.NET_COMM_TRADE_EQUIP_CHECKORDER(player).arr.map(({ nId }) => nId);
  expect([offer(cheap, 0), offer(cheap, 4), offer(dear, 900)].map(({ nResult }) => nResult)).toEqual([-2, 1, 1]);
  bag(player).set(93, 1);
  trade.NET_COMM_TRADE_RESOURCE_ORDER(player, { city, type: 4, num: 3_000_000, price: 3, password: '' });
  const [ingots, gold] = [purseOf(player).ingots, stockOf(player, city).nGold];

  passTime(20);
  expect(own()).toEqual([cheap, dear]);
  passTime(600);
  expect(own()).toEqual([dear]);
  expect([purseOf(player).ingots - ingots, Math.round((stockOf(player, city).nGold - gold) / 1e6)]).toEqual([4, 3]);
  expect(pushed).toContain('NET_COMM_MONEYINFO');
  expect(lettersOf(player).slice(0, 2).map(({ from }) => from)).toEqual(['商会', '商会']);

  passTime(72 * 3600);
  expect(own()).toEqual([]);
  expect(equip.NET_COMM_EQUIPMENTHOLDINGLIST(player).arr.map(({ nId }) => nId)).toContain(dear);
});
