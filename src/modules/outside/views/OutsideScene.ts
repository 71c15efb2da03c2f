import { TimerManager } from '../../../core/TimerManager';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { UIEffectManager } from '../../../ui/effects/UIEffectManager';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { BuildEventType } from '../../build/BuildEventType';
import { BuildWinType } from '../../build/BuildWinType';
import { CityScene } from '../../inside/views/CityScene';
import { upgradeIdle } from '../../inside/upgradeIdle';
import { NewerDataCache } from '../../newer/NewerDataCache';
import { OutsideDataCache } from '../OutsideDataCache';
import { OutsideEventType } from '../OutsideEventType';

/** The fields around the city. */
export class OutsideScene extends CityScene {
  declare _btnLv: Button;
  declare _btnCollect: Button;
  declare _btnInside: Button;
  declare _effGroup: Group;
  protected override readonly start = [634, 419] as const;

  protected override initView(): void {
    super.initView();
    this._btnLv.on('tap', () => upgradeIdle((type) => type < ConstantGlobal.BUILDING_COLLECT));
    this._btnCollect.on('tap', this.collectAll, this);
    this._btnInside.on('tap', () => WndUtils.openByEvent(BuildEventType.OPEN_BUILD, BuildWinType.Build_Scene));
    const harvest = (): void => TimerManager.instance.doOnce(1000, this.rainGold, this);
    this.listen(OutsideEventType.NET_COMM_RESOURCECOLLECT_APPOINT_REPLAY, harvest);
    this.listen(OutsideEventType.NET_COMM_RESOURCECOLLECT_ALL_REPLAY, harvest);
  }

  protected override updateWindow(): void {
    super.updateWindow();
    MusicPlayer.playBGM(MusicAsc.OUTSIDE);
    if (NewerDataCache.instance.isFirstEnterOutside()) NewerDataCache.instance.onShowOutsideDlgNewerTalk();
    this.greet(10, 'Outside_addIntro_1');
  }

  private collectAll(): void {
    const arr = OutsideDataCache.instance.getCollectAllArr();
    if (arr.length) ask('NET_COMM_RESOURCECOLLECT_ALL', { arr });
  }

  private rainGold(): void {
    UIEffectManager.instance.goldEff(this._effGroup, 2);
  }
}
