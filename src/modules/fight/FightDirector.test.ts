import { expect, test, vi } from 'vitest';
import { WndUtils } from '../../core/WndUtils';
import { EventDispatcher } from '../../platform/EventDispatcher';
import { FightDataCache } from './FightDataCache';
import { FightDirector, type BattleScene } from './FightDirector';
import { FightEventType } from './FightEventType';
import { FightReportVo } from './FightReportVo';
import { FightVo } from './FightVo';
import { FightWinType } from './FightWinType';

test('where nobody stood against the attackers, only the result is shown', () => {
  const nothing = (): void => {};
  const ui = { reset: nothing, showRound: nothing, showBattleName: nothing, showPlayerName: nothing, showHead: nothing, follow: nothing };
  const part = (): EventDispatcher => Object.assign(new EventDispatcher(), ui, { initGod: nothing, showArms: vi.fn() });
  const scene = { _fightMovie: part(), _fightUILayer: part(), _fightTitleLayer: part(), _resultWnd: part() } as unknown as BattleScene;
  const open = vi.spyOn(WndUtils, 'openByEvent').mockReturnValue();
  const [taken, fought] = [new FightVo(), Object.assign(new FightVo(), { battleReport: [new FightReportVo()] })];

  FightDataCache.instance.fights = [taken, fought, taken];
  FightDirector.instance.start(scene);
  expect(scene._fightMovie.showArms).toHaveBeenCalledExactlyOnceWith(fought);
  expect(open).not.toHaveBeenCalled();
  scene._fightMovie.emit('ended');
  expect(scene._fightMovie.showArms).toHaveBeenCalledOnce();
  expect(open).toHaveBeenCalledExactlyOnceWith(FightEventType.OPEN_FIGHT, FightWinType.Fight_ResultWnd);
});
