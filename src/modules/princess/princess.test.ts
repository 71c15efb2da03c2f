/*
 * Tests the household by feeding server replies to the real proxy and reading the models, the
 * announced dates and the requests that follow. The models are shared by the tests, so beforeEach
 * puts them back to one known state. Delays run at once, which lets a chain of titles be followed
 * without waiting. The helpers for trays, places, greetings, texts and petals are tested directly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../../data/rules';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PrincessModel } from '../../models/PrincessModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { updatePos } from '../../models/hall/roster';
import { generalRecord } from '../../models/testing/generals';
import { serveRules } from '../../models/testing/rules';
import { asked, reply, sent } from '../../net/testing/server';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { Tween } from '../../platform/tween';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { wordsAfter } from './evenings';
import { greetings } from './greetings';
import { jewelsFor } from './jewels';
import { fall } from './petals';
import { PrincessEventType, type PrincessDate } from './PrincessEventType';
import { PrincessProxy } from './PrincessProxy';
import { inPlaces } from './shows';

const { princess, princess_title, princess_skill, princess_msg, princess_jewelry, princess_child, princess_evaluate, prop, general_condition, general_exp_condition, general_title_condition } = rules;
serveRules({ princess, princess_title, princess_skill, princess_msg, princess_jewelry, princess_child, princess_evaluate, prop, general_condition, general_exp_condition, general_title_condition });
// Registers the proxy's handlers; without it the replies below would change nothing.
void PrincessProxy.instance;
/**
 * Runs the delayed act immediately but keeps the arguments, so a test can still read how many
 * seconds were asked for.
 */
const later = vi.spyOn(Tween, 'call').mockImplementation((_, act) => void act() as never);

const [XISHI, GIRL, BEAUTY] = [2416, 2405, 2420];
const house = PrincessModel.instance;
const her = () => house.princessInfoDic[XISHI];
const dates: PrincessDate[] = [];
// Collects the announced dates, since gain and costs are worked out by the proxy and are not in
// the server's reply.
GEventDispatcher.instance.addEventListener(PrincessEventType.MSG_PRINCESS_SHOW_LUCK, (date) => dates.push(date), dates);

beforeEach(() => {
  GeneralArrModel.clear();
  // One general, so that there is somebody whom the titles can strengthen.
  updatePos([generalRecord(9, { nType: 34, nCity: 3, nLevel: 42 })]);
  Object.assign(UserInfoModel, { nMoney: 200, nPresent: 300 });
  Object.assign(UserInfoModel.objCity, { nId: 3, nNpcCampaignTeam: 2 });
  PropDictModel.dictProp = { [C.PROP_YGBH]: 2, [C.PROP_JINLIHE]: 1, [C.PROP_LANLIHE]: 1 };
  // The starting point for the numbers below: four shows so far and one free, two jewels of type
  // 402, and one princess with title 2, affection 100 and no date yet. The prices come to 49, 50
  // and 51.
  reply('NET_COMM_PRINCESS_INFO', {
    nShowNum: 4, nJewelryOpen: 401, nShowFreeNum: 1, arrJewel: [{ nPropType: 402, nPropNum: 2 }, { nPropType: 403, nPropNum: 0 }],
    arrPrincess: [{ nType: XISHI, nEvaluate: 5, nTitle: 2, nFeel: 100, nLuckNum: 0, nStatus: 0, nChildType: 0, nCreateTime: 0 }],
    arrJewelryPrice: [401, 402, 403].map((nPropType) => ({ nPropType, nPropPrice: nPropType - 352 })),
  });
  // Emptied in place, because the listener goes on pushing into this same array.
  dates.length = 0;
  // Reading the requests also clears them, so what the setup caused does not show up in a test.
  asked();
  sent();
});

test('a show costs a free one, then a moonlight box; only a beauty stays', () => {
  const show = (...types: number[]): void => reply('NET_COMM_PRINCESS_SHOW', { nResult: 1, arrPrincess: types.map((nType) => ({ nType, nEvaluate: 6 })), nPropType: 402 });
  show(GIRL, BEAUTY);
  // The free show is gone and both boxes are left; the jewel that came with it makes 3 of 2.
  expect([house.nShowFreeNum, house.nIsUseFreeNum, PropDictModel.bHavePorpNumByType(C.PROP_YGBH), house.getJewelNumByType(402)]).toEqual([0, true, 2, 3]);
  show(GIRL);
  // Now a box is paid. Both shows count, 4 to 6, and the girl has joined neither time.
  expect([house.showNum, PropDictModel.bHavePorpNumByType(C.PROP_YGBH), house.princessInfoArr.map(({ type }) => type)]).toEqual([6, 1, [XISHI, BEAUTY]]);
});

test('the first date takes the plainest box with its orders, a later one an ingot and an order', () => {
  const date = (nFeel: number, nStatus = 0): void => reply('NET_COMM_PRINCESS_LUCK', { nResult: 1, nType: XISHI, nFeel, nStatus });
  date(170);
  // 170 after 100 is a gain of 70; the box used brings 2 orders with it, which empties the city's
  // 2.
  expect(dates[0]).toMatchObject({ addFeel: 70, propName: '蓝礼盒', costCampaign: 2 });
  expect([UserInfoModel.nMoney, UserInfoModel.objCity.nNpcCampaignTeam, PropDictModel.dictProp]).toEqual([200, 0, { [C.PROP_YGBH]: 2, [C.PROP_JINLIHE]: 1 }]);
  date(190, 1);
  // The second date costs one ingot, 200 to 199. The orders were already at 0 and stay there.
  expect([UserInfoModel.nMoney, UserInfoModel.objCity.nNpcCampaignTeam, her().luck, her().state, her().feel]).toEqual([199, 0, 2, 1, 190]);
  // A refused date and one with a princess who is not in the household: neither may cost money or
  // be announced.
  reply('NET_COMM_PRINCESS_LUCK', { nResult: -1, nType: XISHI, nFeel: 0 });
  reply('NET_COMM_PRINCESS_LUCK', { nResult: 1, nType: BEAUTY, nFeel: 9 });
  expect([UserInfoModel.nMoney, dates.length]).toEqual([199, 2]);
});

test('she climbs title by title, and every general gains with each', () => {
  const wit = (): number => GeneralArrModel.getGeneralById(9)!.nWit;
  const before = wit();
  reply('NET_COMM_PRINCESS_LUCK', { nResult: 1, nType: XISHI, nFeel: 1000, nStatus: 0 });
  // The date alone asks for the next title, after 2 seconds.
  expect([later.mock.calls.at(-1)![0], asked()]).toEqual([2, [['NET_COMM_PRINCESS_UPGRADE', { nType: XISHI }]]]);
  reply('NET_COMM_PRINCESS_UPGRADE', { nResult: 1, nType: XISHI, nTitle: 3, nFeel: 1000 });
  // The granted title asks for another after 1 second, and the general has gained 8 wit.
  expect([later.mock.calls.at(-1)![0], asked(), wit() - before]).toEqual([1, [['NET_COMM_PRINCESS_UPGRADE', { nType: XISHI }]], 8]);
  reply('NET_COMM_PRINCESS_UPGRADE', { nResult: 1, nType: XISHI, nTitle: 4, nFeel: 1000 });
  // At title 4 an affection of 1000 is not enough for more, so the chain ends; the wit gained is
  // now 18 in total.
  expect([asked(), wit() - before]).toEqual([[], 18]);
});

test('jewels are paid as they were asked for, open one another, and please her', () => {
  const buy = (type: number, num: number, payType: number): void => void Server.instance.send(NetCmd.NET_COMM_PRINCESS_JEWEL_BUY, [1, type, num, payType]);
  // Two purchases are sent before a reply comes, so each reply has to be matched with its own
  // request to find the right way of paying.
  buy(402, 3, 2);
  buy(402, 1, 1);
  reply('NET_COMM_PRINCESS_JEWEL_BUY', { nResult: 1, nPropType: 402, nPropNum: 5 });
  // From 2 to 5 jewels at 50 each takes 150 from nPresent, 300 to 150. Type 402 was the highest
  // one open, so 403 opens.
  expect([UserInfoModel.nMoney, UserInfoModel.nPresent, house.nJewelOpen]).toEqual([200, 150, 403]);
  reply('NET_COMM_PRINCESS_JEWEL_BUY', { nResult: 1, nPropType: 402, nPropNum: 6 });
  // No request is left for this reply: the number rises to 9, but nothing is paid beyond the 50
  // ingots for the sixth jewel.
  reply('NET_COMM_PRINCESS_JEWEL_BUY', { nResult: 1, nPropType: 402, nPropNum: 9 });
  expect([UserInfoModel.nMoney, house.getJewelNumByType(402)]).toEqual([150, 9]);

  reply('NET_COMM_PRINCESS_JEWEL_GIVE', { nResult: 1, nType: XISHI, nFeel: 125, nPropType: 402, nPropNum: 0 });
  expect([her().feel, house.getJewelNumByType(402)]).toEqual([125, 0]);
});

test('what lies on the tray, who stands where, who may greet', () => {
  // The shop stops before 403, which is not open yet.
  expect(jewelsFor(house, 0).map(({ type }) => type)).toEqual([401, 402]);
  // Type 403 is left out because the player holds none of it.
  expect(jewelsFor(house, XISHI)).toEqual([{ type: 402, num: 2, price: 50, princess: XISHI }]);
  // B is the one who belongs in the middle, and a dash marks an empty place: "Bac" becomes "aBc",
  // and B alone becomes "-B-".
  const places = (girls: string): string => inPlaces([...girls], (girl) => girl === 'B').map((girl) => girl ?? '-').join('');
  expect(['aBc', 'Bac', 'aB', 'B', 'abc'].map(places)).toEqual(['aBc', 'aBc', 'aB-', '-B-', 'abc']);

  const figures = (): number[] => greetings(house).map(({ figure }) => figure);
  // No child yet, so the keeper of the children is silent; the princess adds one word of her own.
  expect(figures()).toEqual([2401, 2402, 2403, XISHI]);
  house.clear();
  // With no princess in the household, a single keeper is left to greet.
  expect(figures()).toEqual([2401]);
});

test('after a date she speaks, a child is told of, and the first one is summed up with its costs', () => {
  const date = (nStatus: number): PrincessDate => ({ nResult: 1, nType: XISHI, nFeel: 0, nStatus, addFeel: 30, propName: '红礼盒', costCampaign: 1 });
  // Her own words come first and are cut off here; what remains is the news of the child and the
  // summary of a first date.
  expect(wordsAfter(0, date(1), 1).slice(1)).toEqual(['恭喜陛下，西施有喜了！', '与西施初次约会成功，好感度+30，送出红礼盒，花费1个讨伐令。']);
  // With two dates the summary leaves out gain and costs, and without the expecting status there
  // is no news of a child.
  expect(wordsAfter(19, date(0), 2)).toEqual(['与陛下同看日出，妾身此生无憾。', '与西施约会成功，她对陛下更加倾心了。']);
});

test('a petal falls as if it were moved frame by frame', () => {
  let [y, added, frames] = [0, 0.01, 0];
  // Moves the petal step by step at 60 frames a second, adding to its speed after each step, until
  // it has fallen 750.
  for (; y < 750; frames++) {
    y += (0.04 + added) * (1000 / 60);
    added += 0.0009;
  }
  // The formula treats the growth as continuous while the loop goes in steps, so a difference of
  // up to 40 ms, a little over two frames, is allowed.
  expect(Math.abs(fall(750, 0.04, 0.01, 0.0009).duration - (frames * 1000) / 60)).toBeLessThan(40);
});
