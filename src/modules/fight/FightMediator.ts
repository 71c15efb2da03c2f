import { BaseMediator } from '../../core/BaseMediator';
import { GEvent } from '../../core/GEvent';
import { GlobalModel } from '../../core/GlobalModel';
import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import { onePerPage } from '../../core/single';
import type { UIParamEvent } from '../../core/UIParam';
import { WindowManager } from '../../core/WindowManager';
import { ask } from '../../models/ask';
import type { TouchPoint } from '../../platform/display/events';
import { getClassByName } from '../../platform/registry';
import { readReport } from './readReport';
import { FightDataCache } from './FightDataCache';
import { FightDirector, type BattleScene } from './FightDirector';
import { FightEventType } from './FightEventType';
import { FightWinType } from './FightWinType';

export class FightMediator extends BaseMediator {
  static override get instance(): FightMediator {
    return onePerPage(this);
  }

  /** Made for the first battle, and kept for all others. */
  _fightScene?: BattleScene;

  constructor() {
    super();
    this.bind(FightEventType.OPEN_FIGHT, { [FightWinType.Fight_Scene]: 'FightScene' }, 'fightResGroup', false);
  }

  protected override addEvents(): void {
    this.listen(FightEventType.PLAY_REPORT, this.playReport);
    this.listen(FightEventType.FETCH_REPORT, (id) => ask('NET_COMM_REPORTDETAIL3', { id }));
    this.listen(GEvent.MSG_CLEAR_MODULE_DATA_CACHE, () => GlobalModel.instance.hasEnterGame || this.clearCacheData());
  }

  /** Back at the login there are no battles, and another player has his own. */
  override clearCacheData(): void {
    FightDirector.instance.leave();
    Object.assign(FightDataCache.instance, new FightDataCache());
  }

  /** A report that waited; one that cannot be played makes room for the next. */
  private playReport(text: string): void {
    const fights = readReport(text);
    if (fights) FightDirector.instance.playReport(fights);
    else FightDataCache.instance.onGetNewFight();
  }

  /** The scene is no window: it has a layer of its own, above all windows, and the result lies on it. */
  protected override onOpen({ param }: UIParamEvent): void {
    if (param.winType === FightWinType.Fight_ResultWnd) return this.showResult();
    const Scene = getClassByName<BattleScene>('FightScene')!;
    // What he touches here lies outside of every window, and would close it.
    this._fightScene ??= new Scene().on('begin', (touch: TouchPoint) => touch.stopPropagation()) as BattleScene;
    LayerManager.instance.getLayer(LayerType.FIGHT_REPORT).addChild(this._fightScene);
    FightDirector.instance.start(this._fightScene);
    WindowManager.instance.updateOverlayer();
  }

  private showResult(): void {
    const result = this._fightScene!._resultWnd;
    result.visible = true;
    result.addEvents();
    result.setData(FightDataCache.instance.fights);
  }
}
