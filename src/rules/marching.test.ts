import { expect, test } from 'vitest';
import { ConstantGlobal as C } from './ConstantGlobal';
import { marchGold, marchRice, marchTime, type Marcher, type Roads } from './marching';

const roads: Roads = { infantry: 4, cavalry: 15, horses: 6, post: 50, pace: 0, newcomer: false, relays: false };
const rider: Marcher = { arm: { nType: 3, nSpeedUp: 60, nConsume: 2 }, soldiers: 1000, mount: 4 };
const walker: Marcher = { arm: { nType: 1, nSpeedUp: 0, nConsume: 1 }, soldiers: 500, mount: 0 };
const engine: Marcher = { arm: { nType: 61, nSpeedUp: 90, nConsume: 12 }, soldiers: 10, mount: 0 };

test.each([
  ['a war goes at the pace of the slowest', C.CAMPAIGN_TYPE_ROB, [rider, walker], roads, 40, 57],
  ['who stays where he goes eats half', C.CAMPAIGN_TYPE_DISPATCH, [rider, walker], roads, 40, 29],
  ['farmers take nobody\'s pace', C.CAMPAIGN_TYPE_TUNTIAN, [rider, walker], roads, 42, 59],
  ['a scout rides without his soldiers', C.CAMPAIGN_TYPE_SPY, [rider], roads, 40, 0],
  ['a transport goes with them', C.CAMPAIGN_TYPE_TRANSPORT, [rider], roads, 84 / 2.85, 0],
  ['to an ally the post house helps', C.CAMPAIGN_TYPE_GARRISON, [walker], roads, 84 / 2.6, 0],
  ['engines are helped by no road', C.CAMPAIGN_TYPE_ROB, [engine], roads, 84 / 2.06, 3],
  ['a newcomer is fast', C.CAMPAIGN_TYPE_SOLDIER, [], { ...roads, newcomer: true }, 78 / 5, 0],
  ['so is who has used an item', C.CAMPAIGN_TYPE_SOLDIER, [], { ...roads, pace: 2 }, 21, 0],
  ['with relays who moves is there at once', C.CAMPAIGN_TYPE_DISPATCH, [rider], { ...roads, relays: true }, 1, 1],
  ['they help nobody else', C.CAMPAIGN_TYPE_TRANSPORT, [rider], { ...roads, relays: true }, 84 / 2.85, 0],
])('%s', (_name, type, marchers, on, seconds, rice) => {
  const time = marchTime(type, 12, marchers, on);
  expect([time, marchRice(type, time, marchers)]).toEqual([expect.closeTo(seconds, 9), rice]);
});

test('soldiers who move eat too; a transport pays by way and load', () => {
  expect(marchRice(C.CAMPAIGN_TYPE_SOLDIER, 36, [walker], 300)).toBe(16);
  const none = { gold: 0, rice: 0, wood: 0, iron: 0 };
  expect([{ ...none, gold: 1000 }, { ...none, rice: 10000, iron: 5 }].map((goods) => marchGold(C.CAMPAIGN_TYPE_TRANSPORT, 50, goods))).toEqual([30, 31]);
  expect([C.CAMPAIGN_TYPE_CREATCITY, C.CAMPAIGN_TYPE_ROB].map((type) => marchGold(type, 50, none))).toEqual([10000, 0]);
});
