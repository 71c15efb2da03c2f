import { NormalWnd } from '../../core/NormalWnd';
import { onePerPage } from '../../core/single';
import { WndOpenUtils } from '../../core/WndOpenUtils';
import type { Button } from '../../platform/controls/Button';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { sentence } from '../../rules/LangPack2';
import { Alert } from './Alert';

/** A label or title that is not given has its usual text. An empty one leaves out the button, or the title. */
export interface TalkOptions {
  /** The number of the portrait. */
  genId?: number;
  yesLabel?: string;
  noLabel?: string;
  title?: string;
  /** Whether the player may also say no. */
  needCancel?: boolean;
}

interface Talk {
  message: string;
  callback?: (answer: number) => void;
  options: TalkOptions;
}

const COUNSELLOR = 8;
const [LINES, LINE_HEIGHT] = [5, 27];

/** Somebody speaks to the player, who may answer. */
export class NpcTalkWnd extends NormalWnd<Talk> {
  protected static override readonly css: string = 'd t c window corners sheet silk';

  declare imgGen: Picture;
  declare _txtMsg: Label;
  declare _btnYes: Button;
  declare _btnNo: Button;

  /** `callback` gets `Alert.YES` or `Alert.NO`, and nothing when the player just closes the window. */
  static show(message: string, callback?: (answer: number) => void, options: TalkOptions = {}): void {
    const one = onePerPage(NpcTalkWnd);
    if (one.parent) one.close();
    // Where nothing can be answered, a touch beside it is enough.
    const touchClose = options.yesLabel === '' && options.needCancel === false;
    WndOpenUtils.showWindow(one, { message, callback, options } satisfies Talk, { touchClose });
  }

  /** Tells something that needs no answer, with the confirm button alone. */
  static showMsg(message: string, options: TalkOptions = {}): void {
    this.show(message, undefined, { ...options, needCancel: false });
  }

  protected override initView(): void {
    super.initView();
    this._btnYes.on('tap', () => this.answer(Alert.YES));
    this._btnNo.on('tap', () => this.answer(Alert.NO));
  }

  protected override updateWindow({ message, options }: Talk): void {
    const { genId = COUNSELLOR, needCancel = true } = options;
    const { title = sentence('tipTitle'), yesLabel = sentence('tipOk'), noLabel = sentence('tipCancel') } = options;
    this.imgGen.source = `pic_mid_${genId}_jpg`;
    this._title!.text = title;
    this._txtMsg.text = message;
    const extra = Math.max(0, this._txtMsg.numLines - LINES) * LINE_HEIGHT;
    this._txtMsg.textAlign = this._txtMsg.numLines > 1 ? 'left' : 'center';
    this._txtMsg.height = 136 + extra;
    this.height = 280 + extra;
    this._btnYes.label = yesLabel;
    this._btnYes.included = !!yesLabel;
    this._btnNo.label = noLabel;
    this._btnNo.included = needCancel;
  }

  /** The answer may bring the next talk, so this one has gone by then. */
  private answer(answer: number): void {
    const { callback } = this._data;
    this.close();
    callback?.(answer);
  }
}
