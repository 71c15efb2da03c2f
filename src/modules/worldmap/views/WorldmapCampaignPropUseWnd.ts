import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { WorldmapStragetyProp } from './WorldmapStragetyProp';

/** The schemes of a campaign alone. */
export class WorldmapCampaignPropUseWnd extends NormalWnd {
  declare _prop: WorldmapStragetyProp;
  declare btnClose: Button;

  protected override initView(): void {
    super.initView();
    this.btnClose.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    this._prop.schemes = [];
  }
}
