import { NormalWnd } from '../../core/NormalWnd';
import { onePerPage } from '../../core/single';
import { WndOpenUtils } from '../../core/WndOpenUtils';
import { PropEventType } from '../../modules/prop/PropEventType';
import type { Button } from '../../platform/controls/Button';
import type { Label } from '../../platform/controls/Label';
import type { List } from '../../platform/controls/List';
import type { Picture } from '../../platform/controls/Picture';
import type { Scroller } from '../../platform/controls/Scroller';
import type { ItemTap } from '../../platform/display/events';
import type { DispatchedEvent } from '../../platform/EventDispatcher';
import { sentence } from '../../rules/LangPack2';
import type { Good } from '../controls/goods';

/** A thing on the tray. */
export interface Choice {
  good: Good;
  /** What happens when the player takes it. The tray goes, unless this answers true. */
  pick(): unknown;
}

export interface Tray {
  title: string;
  choices: readonly Choice[];
  /** Where more of them can be bought; the tray goes before. */
  buy?(): void;
  cancelLabel?: string;
  /** What the things are good for, said at the foot. */
  about?: string;
}

const CELL = [108, 116] as const;
/** What stands around the cells of a window: spine, rim, rail and the groove of the scroll bar. */
const FRAME = [194, 80] as const;
const FOOT = 48;

/** Things are brought on a lacquer tray, and the player takes one. A window with a name of its own extends it and says what is on the tray. */
export class PickerWnd<D = Tray> extends NormalWnd<D> {
  protected static override readonly css: string = 'd t c window corners lac bring';

  declare _scroller: Scroller;
  declare _list: List<Choice>;
  declare _imgEmpty: Picture;
  declare lblAbout: Label;
  declare _btnBuy: Button;
  declare _btnCancel: Button;
  private tray!: Tray;

  static offer(tray: Tray): void {
    WndOpenUtils.showWindow(onePerPage(PickerWnd), tray);
  }

  protected trayOf(data: D): Tray {
    return data as Tray;
  }

  protected override initView(): void {
    super.initView();
    this._list.selectable = false;
    this._list.on('itemTap', (e: DispatchedEvent<ItemTap<Choice>>) => e.data!.item.pick() !== true && this.close());
    this._btnCancel.on('tap', () => this.close());
    this._btnBuy.on('tap', () => {
      this.close();
      this.tray.buy?.();
    });
    // What is bought or used meanwhile changes the counts.
    this.listen(PropEventType.UPDATE_PROP, () => this.lay());
  }

  protected override updateWindow(): void {
    this._scroller.scrollV = 0;
    this.lay();
    // Three to six stand side by side, two or three lines are seen.
    const { about, choices: { length } } = this.tray;
    const across = Math.min(6, Math.max(3, length > 15 ? 6 : Math.ceil(length / 3)));
    const lines = Math.min(3, Math.max(2, Math.ceil(length / across)));
    this.width = FRAME[0] + across * CELL[0];
    this.height = FRAME[1] + lines * CELL[1] + (about ? FOOT : 0);
  }

  private lay(): void {
    const { title, choices, buy, cancelLabel, about = '' } = (this.tray = this.trayOf(this._data));
    this._title!.text = title;
    this._list.dataProvider = choices;
    this.lblAbout.text = about;
    this._scroller.bottom = about ? FOOT : 0;
    this._imgEmpty.visible = !choices.length;
    this._btnBuy.included = !!buy;
    this._btnCancel.label = cancelLabel ?? sentence('tipCancel');
  }
}
