import { expect, test, vi } from 'vitest';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { stockOf } from '../lords/economy';
import { bestFor, gain } from '../lords/equipment';
import { bag, generalsOf } from '../lords/estate';
import { gainHorsePiece } from '../lords/harness';
import { horsesOf, steedOf } from '../lords/horses';
import rank from '../modules/rank';
import { newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { passTime, until } from '../world/clock';
import type { Player } from '../world/player';
import { arrive } from './marches';
import { join } from './matches';
import { reportsOf, type Report } from './reports';

// Nothing grows while a test reckons.
vi.useFakeTimers({ toFake: ['Date'] });

/** One whom nobody beats for what he and his horse wear, and what he can win. */
function champion(): { player: Player; city: number; id: number; told: () => Report[]; boxes: () => number } {
  const player = newLord();
  const [{ id: city }] = citiesOf(player);
  const rider = generalsOf(player).find(({ nId, nCity }) => nCity === city && horsesOf(player).some(({ nGenId }) => nGenId === nId))!;
  Object.assign(gain(player, bestFor(1, 1)), { nTieGen: rider.nId, nForce: 1e6, nWit: 1e6 });
  Object.assign(gainHorsePiece(player, 1800), { nTieGen: steedOf(player, rider.nId)!.nId, nForce: 1e6 });
  return { player, city, id: rider.nId, told: () => reportsOf(player).filter(({ kind, subject }) => kind === 8 && subject.includes('第1名')), boxes: () => bag(player).get(C.PROP_JINLIHE)! };
}

test.each([
  { type: C.CAMPAIGN_TYPE_MATCH_ATK, hour: 4, rice: 100 }, { type: C.CAMPAIGN_TYPE_MATCH_WIT, hour: 5, rice: 80 }, { type: C.CAMPAIGN_TYPE_HORSEFINAL, hour: 0, rice: 0 },
])('a match is decided at its hour ($hour), once for everybody who has come by then, looking or not', ({ type, hour, rice }) => {
  passTime(until(hour) + 3600);
  const { player, city, id, told, boxes } = champion();
  const stock = stockOf(player, city).nRice;
  const { nDBid, nDelay, nCostRice } = join(player, city, id, type) as { nDBid: number; nDelay: number; nCostRice: number };
  expect([nCostRice, stock - stockOf(player, city).nRice]).toEqual([rice, rice]);
  const before = boxes();
  passTime(nDelay);
  arrive(player, nDBid, 0);
  passTime(nDelay);
  arrive(player, nDBid, 1);
  passTime(until(hour) - 60);
  expect([told(), join(player, city, id, type).nResult]).toEqual([[], -8]);
  passTime(61);
  expect([told().length, boxes() - before]).toEqual([1, 1]);
  expect(rank.NET_COMM_HORSERANKINGLIST(player).arr[0].strUser === player.nickname).toBe(type === C.CAMPAIGN_TYPE_HORSEFINAL);

  // This time he closes the page as soon as his man has left, and sells his horses meanwhile.
  expect(join(player, city, id, type).nResult).toBe(1);
  horsesOf(player).length = 0;
  passTime(until(hour) + 1);
  expect([told().length, boxes() - before, generalsOf(player).find(({ nId }) => nId === id)!.nState]).toEqual([2, 2, 0]);
});
