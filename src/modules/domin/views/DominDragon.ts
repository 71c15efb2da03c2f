import { WndUtils } from '../../../core/WndUtils';
import type { Group } from '../../../platform/controls/Group';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { DominEventType } from '../DominEventType';
import { DominWinType } from '../DominWinType';

/** The golden dragon on his mountain in the middle of the realm. His pearl twinkles until he is first touched. */
export class DominDragon extends Component {
  declare imgDragon: Picture;
  declare starCon: Group;

  protected override childrenCreated(): void {
    this.imgDragon.touchEnabled = true;
    this.imgDragon.on('tap', this.onTouch, this);
  }

  private onTouch(): void {
    this.starCon.visible = false;
    WndUtils.openByEvent(DominEventType.OPEN_DOMIN, DominWinType.Domin_DragonWnd);
  }
}
