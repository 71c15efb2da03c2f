import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import type { Button } from '../../../platform/controls/Button';
import type { TownView4 } from './TownView4';

/** The temple of gods and demons. */
export class TempleScene extends Scene {
  declare view: TownView4;
  declare btnClose: Button;

  protected override initView(): void {
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
  }

  protected override updateWindow(): void {
    this.view.turnTo(0);
  }
}
