import { WndUtils } from '../../../core/WndUtils';
import type { Button } from '../../../platform/controls/Button';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { CityScene } from '../../inside/views/CityScene';
import { upgradeIdle } from '../../inside/upgradeIdle';
import { NewerDataCache } from '../../newer/NewerDataCache';
import { OutsideEventType } from '../../outside/OutsideEventType';
import { OutsideWinType } from '../../outside/OutsideWinType';

/** The inner city. */
export class BuildScene extends CityScene {
  declare _btnLv: Button;
  declare _btnOutside: Button;
  protected override readonly start = [569, 392] as const;

  protected override initView(): void {
    super.initView();
    this._btnLv.on('tap', () => upgradeIdle((type) => type > ConstantGlobal.BUILDING_COLLECT));
    this._btnOutside.on('tap', () => WndUtils.openByEvent(OutsideEventType.OPEN_OUTSIDE, OutsideWinType.Outside_Scene));
  }

  protected override updateWindow(): void {
    super.updateWindow();
    MusicPlayer.playBGM(MusicAsc.INSIDE);
    if (NewerDataCache.instance.isFirstEnterInside()) NewerDataCache.instance.onShowInsideDlgNewerTalk();
    this.greet(7, 'Inside_addIntro_1');
  }
}
