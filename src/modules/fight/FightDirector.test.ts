import { expect, test, vi } from 'vitest';
import { LayerManager } from '../../core/LayerManager';
import { session } from '../../core/session';
import { StageManager } from '../../core/StageManager';
import { WndUtils } from '../../core/WndUtils';
import { EventDispatcher } from '../../platform/EventDispatcher';
import { hand } from '../../platform/hand';
import { resources } from '../../platform/resources';
import { pretendPage, TestStage } from '../../platform/testing/page';
import { FightDataCache } from './FightDataCache';
import { FightDirector, type BattleScene } from './FightDirector';
import { FightEventType } from './FightEventType';
import { FightReportVo } from './FightReportVo';
import { FightVo } from './FightVo';
import { FightWinType } from './FightWinType';

const scripts = vi.hoisted(() => ({ load: vi.fn(async (): Promise<unknown> => undefined) }));
vi.mock('../../core/views', () => ({ loadViews: scripts.load }));

test('a battle whose scene does not come makes room for the next one', async () => {
  pretendPage();
  StageManager.instance.init(Object.assign(new TestStage(), { stageWidth: 1000, stageHeight: 600 }) as never);
  LayerManager.instance.init();
  vi.spyOn(resources, 'load').mockResolvedValue(undefined);
  const missScript = vi.fn();
  session.current = { missScript } as never;
  const open = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();
  const next = vi.spyOn(FightDataCache.instance, 'onGetNewFight').mockImplementation(() => expect(FightDataCache.instance.isBusy()).toBe(false));
  const prepare = async (): Promise<void> => {
    FightDirector.instance.playReport([]);
    await new Promise((done) => setTimeout(done, 10));
  };
  scripts.load.mockRejectedValue(new Error('no way'));
  await prepare();
  await prepare();
  expect([missScript.mock.calls, next.mock.calls.length, open.mock.calls]).toEqual([[[false], [true]], 2, []]);
  scripts.load.mockResolvedValue(undefined);
  await prepare();
  expect(open.mock.calls).toEqual([[FightEventType.OPEN_FIGHT, FightWinType.Fight_Scene]]);
  vi.restoreAllMocks();
});

test('where nobody stood against the attackers, only the result is shown', () => {
  const nothing = (): void => {};
  const ui = { reset: nothing, showRound: nothing, showBattleName: nothing, showPlayerName: nothing, showHead: nothing, follow: nothing };
  const part = (): EventDispatcher => Object.assign(new EventDispatcher(), ui, { initGod: nothing, showArms: vi.fn() });
  const scene = { _fightMovie: part(), _fightUILayer: part(), _fightTitleLayer: part(), _resultWnd: part() } as unknown as BattleScene;
  const open = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();
  const [taken, fought] = [new FightVo(), Object.assign(new FightVo(), { battleReport: [new FightReportVo()] })];

  FightDataCache.instance.fights = [taken, fought, taken];
  FightDirector.instance.start(scene);
  // He has been playing until now.
  expect(hand.isLate()).toBe(true);
  expect(scene._fightMovie.showArms).toHaveBeenCalledExactlyOnceWith(fought);
  expect(open).not.toHaveBeenCalled();
  scene._fightMovie.emit('ended');
  expect(scene._fightMovie.showArms).toHaveBeenCalledOnce();
  expect(open).toHaveBeenCalledExactlyOnceWith(FightEventType.OPEN_FIGHT, FightWinType.Fight_ResultWnd);
});
