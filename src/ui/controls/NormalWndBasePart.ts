import type { WindowFrame } from '../../core/NormalWnd';
import { Button } from '../../platform/controls/Button';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { BrushLabel } from './BrushLabel';

/** The frame of the common windows: the title on the spine, the close button at the upper right. */
export class NormalWndBasePart extends DisplayObject implements WindowFrame {
  protected static override readonly css: string = 'd edges';

  readonly _title = new BrushLabel();
  readonly btnClose = new Button();

  constructor() {
    super();
    const spine = this.addChild(new DisplayObject());
    spine.look = 'spine';
    spine.addChild(this._title);
    this.btnClose.look = 'close';
    this.btnClose.hint = '关闭';
    this.addChild(this.btnClose);
  }

  get wndBg(): DisplayObject {
    return this;
  }

  set title(text: string) {
    this._title.text = text;
  }
}
