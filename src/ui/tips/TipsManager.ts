import { BaseTips } from '../../core/BaseTips';
import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import { StageManager } from '../../core/StageManager';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import type { TouchPoint } from '../../platform/display/events';
import { onPhone } from '../../platform/host';
import { TextTips } from './simpleTips';

/** A panel, or its class, of which there is one instance. */
export type TipClass<D = any> = BaseTips<D> | (new () => BaseTips<D>);

/** Shows one tip at a time beside the pointer. It goes with the pointer, with the next touch, and with what it explains. */
export class TipsManager {
  private static _client?: DisplayObject;
  private static _tipsInst?: BaseTips;
  private static _currentMouseX = 0;
  private static _currentMouseY = 0;
  private static _offsetX = 0;
  private static _offsetY = 0;

  static get theTips(): BaseTips | undefined {
    return this._tipsInst;
  }

  static get theClient(): DisplayObject | undefined {
    return this._client;
  }

  /** The point is one of the client's own. Without data the tip on the screen only goes. */
  static showTips<D>(client: DisplayObject, data: D | null | undefined, tipsClass: TipClass<D> | undefined, x: number, y: number, offsetX = 10, offsetY = 10): void {
    this.hideTips();
    if (data == null || !client.stage) return;
    const tips = tipsClass instanceof BaseTips ? tipsClass : ((tipsClass ?? TextTips) as unknown as typeof BaseTips).instance;
    if (!(tips instanceof BaseTips)) return;
    [this._client, this._tipsInst, this._currentMouseX, this._currentMouseY, this._offsetX, this._offsetY] = [client, tips, x, y, offsetX, offsetY];
    client.on('out', this.hideTips, this).on('removed', this.hideTips, this);
    StageManager.instance.stage.on('begin', this.onTouchBegin, this);
    LayerManager.instance.getLayer(LayerType.POPUP).addChild(tips);
    tips.show(data);
    this.moveTips();
  }

  /** Gives the tip on the screen other data. */
  static updateTips(data: unknown): void {
    if (!this._tipsInst) return;
    this._tipsInst.show(data);
    this.moveTips();
  }

  /** Puts the tip beside its point, within the game view. */
  static moveTips(): void {
    const { _client: client, _tipsInst: tips } = this;
    if (!client || !tips) return;
    const { stage, stageWidth, stageHeight } = StageManager.instance;
    // On a phone it stands as near as the windows.
    const scale = (tips.scaleX = tips.scaleY = stage.near?.[0] ?? 1);
    const width = tips.width * scale;
    const height = tips.height * scale;
    const right = onPhone() ? stageWidth : (stageWidth + StageManager.STAGE_MAX_WIDTH) / 2;
    const point = client.localToGlobal(this._currentMouseX, this._currentMouseY);
    const x = point.x + this._offsetX;
    const y = point.y + this._offsetY;
    tips.x = Math.round(x + width > right ? Math.max(0, x - width - this._offsetX) : x);
    tips.y = Math.round(y + height > stageHeight ? Math.max(0, stageHeight - height) : y);
  }

  static hideTips(): void {
    const tips = this._tipsInst;
    this.clear();
    tips?.hide();
  }

  static onTouchBegin(touch: TouchPoint): void {
    if (!this._tipsInst?.contains(touch.target)) this.hideTips();
  }

  /** Forgets the tip, wherever it is. */
  static clear(): void {
    this._client?.off('out', this.hideTips, this).off('removed', this.hideTips, this);
    if (this._tipsInst) StageManager.instance.stage.off('begin', this.onTouchBegin, this);
    this._client = this._tipsInst = undefined;
  }
}
