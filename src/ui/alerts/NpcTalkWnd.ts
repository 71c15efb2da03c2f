import { NormalWnd } from '../../core/NormalWnd';
import { WndOpenUtils } from '../../core/WndOpenUtils';
import type { Button } from '../../platform/controls/Button';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from './Alert';

type Callback = (answer: number, extraParam: unknown) => void;

export interface TalkOptions {
  extraParam?: unknown;
  yesLabel?: string;
  noLabel?: string;
  title?: string;
  /** 0, false and an empty text leave out the button for no. */
  needCancel?: unknown;
  /** The number of the portrait. */
  genId?: number;
}

interface Talk {
  message: string;
  callback?: Callback | null;
  owner: unknown;
  extraParam: unknown;
  yesLabel: string;
  noLabel: string;
  title: string;
  needCancel: boolean;
  genId: number;
}

const COUNSELLOR = 8;

/** Somebody speaks to the player, who may answer yes or no. */
export class NpcTalkWnd extends NormalWnd<Talk> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  private static _instance?: NpcTalkWnd;

  declare imgGen: Picture;
  declare _txtMsg: Label;
  declare _btnYes: Button;
  declare _btnNo: Button;

  /** `callback` gets `Alert.YES` or `Alert.NO`. An empty label takes its button away, an empty title stays empty. */
  static show(
    message: string, genId = COUNSELLOR, callback?: Callback | null, owner?: unknown, extraParam: unknown = null,
    yesLabel = LangPack2.sentence('tipOk'), noLabel = LangPack2.sentence('tipCancel'), title = LangPack2.sentence('tipTitle'), needCancel = true,
  ): void {
    this._instance ??= new NpcTalkWnd();
    const talk: Talk = { message, callback, owner, extraParam, yesLabel, noLabel, title, needCancel, genId };
    WndOpenUtils.showWindow(this._instance, talk, { touchClose: false });
  }

  static showNew(message: string, callback?: Callback | null, owner?: unknown, options: TalkOptions = {}): void {
    const { genId, extraParam, yesLabel, noLabel, title, needCancel = true } = options;
    this.show(message, genId || undefined, callback, owner, extraParam, yesLabel || undefined, noLabel || undefined, title || undefined, !!needCancel);
  }

  /** Tells something that needs no answer. */
  static showMsg(message: string, owner?: unknown, { yesLabel, title, genId }: TalkOptions = {}): void {
    this.showNew(message, null, owner, { yesLabel, title, genId, needCancel: false });
  }

  protected override initView(): void {
    super.initView();
    this._btnYes.on('tap', () => this.answer(Alert.YES));
    this._btnNo.on('tap', () => this.answer(Alert.NO));
  }

  protected override updateWindow({ message, genId, title, yesLabel, noLabel, needCancel }: Talk): void {
    this.imgGen.source = `pic_mid_${genId}_jpg`;
    this._title!.text = title;
    this._txtMsg.text = message;
    this._txtMsg.textAlign = this._txtMsg.numLines > 1 ? 'left' : 'center';
    this._btnYes.label = yesLabel;
    this._btnYes.included = !!yesLabel;
    this._btnNo.label = noLabel;
    this._btnNo.included = needCancel;
  }

  /** The answer may bring the next talk, so this one has gone by then. */
  private answer(answer: number): void {
    const { callback, owner, extraParam } = this._data;
    this.close();
    callback?.call(owner, answer, extraParam);
  }
}
