import { expect, test } from 'vitest';
import type { EventData } from '../../models/EventData';
import { serveRules } from '../../models/testing/rules';
import { pretendPage } from '../../platform/testing/page';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { hasteCost } from '../../rules/marching';

pretendPage();
const { packFor } = await import('./views/marchItems');
const { canWithdraw, movedWith } = await import('./views/WorldmapEventDetailWnd');
const { sideOf } = await import('./views/WorldmapEventWnd');

test.each([[3600, 0, 63], [59, 1, 7], [0, 0, 4], [7260, 1, 127]])('%i seconds, status %i: arriving at once takes %i talismans', (nRestTime, nStatus, cost) =>
  expect(hasteCost(nRestTime, nStatus > 0)).toBe(cost));
test('who lacks many talismans is offered the large pack', () => expect([99, 100].map(packFor)).toEqual([C.PROP_XIAOCHUANYINBAO, C.PROP_DACHUANYINBAO]));

test.each([
  ['a spy', 0, C.CAMPAIGN_TYPE_SPY, 0, 0, 'own', true],
  ['one who is on his way home', 0, C.CAMPAIGN_TYPE_SPY, 1, 0, 'own', false],
  ['one who has arrived', 0, C.CAMPAIGN_TYPE_ROB, 0, 2, 'own', false],
  ['a garrison that leaves', 0, C.CAMPAIGN_TYPE_GARRISON, 0, 1, 'own', true],
  ['an ally', 1, C.CAMPAIGN_TYPE_GARRISON, 0, 0, 'ally', false],
  ['an enemy', 1, C.CAMPAIGN_TYPE_NPC, 0, 0, 'enemy', false],
  ['a cart', 0, C.CAMPAIGN_TYPE_TRADE, 0, 0, undefined, true],
])('%s', (_name, nSide, nType, nStatus, nCountState, side, recall) => {
  expect([sideOf({ nSide, nType }), canWithdraw({ nSide, nStatus, nCountState })]).toEqual([side, recall]);
});

test('the soldiers who move with a march are named until they have been delivered', () => {
  serveRules({ arms: [{ nType: 3, strName: '轻骑兵' }] });
  const move = { nSide: 0, nCountState: 0, nSoldierType: 3, nSoldierTrans: 500 };
  const marches = [{ ...move, nStatus: 0 }, { ...move, nStatus: 0, nSoldierTrans: 0 }, { ...move, nStatus: 1 }, undefined] as (EventData | undefined)[];
  expect(marches.map(movedWith)).toEqual([['轻骑兵', 500], ['轻骑兵', 0], [undefined, 0], [undefined, 0]]);
});
