import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import type { Button, ToggleButton } from '../../../platform/controls/Button';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { WorldmapDataCache } from '../WorldmapDataCache';
import { WorldmapEventType } from '../WorldmapEventType';

/** Chooses what raises the spirit of an army. Whoever opened it hears of the choice, and pays: the window below it, or who gave `chosen`. */
export class WorldmapInspireWnd extends NormalWnd<{ chosen(kind: number): void } | undefined> {
  declare _imgAll: ToggleButton;
  declare _imgPow: ToggleButton;
  declare _imgDef: ToggleButton;
  declare _imgAtk: ToggleButton;
  declare btnBuy: Button;
  declare btnClose: Button;
  private kinds = new Map<ToggleButton, number>();

  protected override initView(): void {
    super.initView();
    this.kinds = new Map([[this._imgAll, C.INSPIRE_ALL], [this._imgPow, C.INSPIRE_POW], [this._imgDef, C.INSPIRE_DEF], [this._imgAtk, C.INSPIRE_ATK]]);
    for (const [image, kind] of this.kinds) image.on('tap', () => this.choose(kind));
    this.btnBuy.on('tap', () => {
      if (this.data) this.data.chosen(WorldmapDataCache.instance.inspireType);
      else announce(WorldmapEventType.MSG_REFRESH_INSPIRE);
      this.close();
    });
    this.btnClose.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    this.choose(0);
  }

  private choose(kind: number): void {
    WorldmapDataCache.instance.inspireType = kind;
    for (const [image, own] of this.kinds) image.selected = own === kind;
  }
}
