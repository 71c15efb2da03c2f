import { AlertManager } from '../../core/AlertManager';
import { AlertNoticeType } from '../../core/AlertNoticeType';
import { LayerType } from '../../core/LayerType';
import { NormalWnd } from '../../core/NormalWnd';
import { onePerPage } from '../../core/single';
import { WndOpenUtils } from '../../core/WndOpenUtils';
import type { Button, CheckBox } from '../../platform/controls/Button';
import type { Label } from '../../platform/controls/Label';
import { GlobalConfig } from '../../rules/GlobalConfig';
import { sentence } from '../../rules/LangPack2';

export interface AlertOptions {
  yesLabel?: string;
  noLabel?: string;
  title?: string;
  /** Whether the player may also say no. */
  needCancel?: boolean;
  /** One of `AlertNoticeType`: a question that the player can ask not to be asked again. */
  noticeType?: number;
  xOffset?: number;
  yOffset?: number;
  /** It cannot be left open: who closes the box says no. */
  closeIsNo?: boolean;
  /** It waits for no other question, and not for the end of a battle. */
  urgent?: boolean;
}

interface Question {
  message: string;
  callback?: (result: number) => void;
  options: AlertOptions;
}

/** How the setting "alertMode" treats questions that carry a notice type. */
export enum AlertNoticeMode {
  /** Always asked. */
  MUST_SHOW = 0,
  /** The player may tick "do not ask again". */
  ALLOW_NO_SHOW = 1,
}

const LINES = 5;
const LINE_HEIGHT = 27;

/** The box in which the client asks the player something, or tells him. Questions that come meanwhile wait their turn. */
export class Alert extends NormalWnd<Question> {
  protected static override readonly css: string = 'd t c window corners sheet silk';

  static readonly YES = 1;
  static readonly NO = 0;
  /** Asked even while questions about spending are switched off. */
  static readonly IGORE_ARR: readonly number[] = [
    AlertNoticeType.BATCH_DEL, AlertNoticeType.SINGLE_DEL, AlertNoticeType.NO_TYPE, AlertNoticeType.PRINCESS_RECRUIT,
    AlertNoticeType.KINGCITY_FLY_ONE, AlertNoticeType.KINGCITY_FLY_TEN, AlertNoticeType.KINGCITY_PET_ONE, AlertNoticeType.KINGCITY_PET_TEN,
    AlertNoticeType.KINGCITY_SKY_ONE, AlertNoticeType.KINGCITY_SKY_TEN, AlertNoticeType.KINGCITY_EQUIP_ONE, AlertNoticeType.KINGCITY_EQUIP_TEN,
    AlertNoticeType.KINGCITY_HORSE_ONE, AlertNoticeType.KINGCITY_HORSE_TEN,
  ];

  private static waiting: Question[] = [];

  declare _txtMsg: Label;
  declare _btnYes: Button;
  declare _btnNo: Button;
  declare _checkBox: CheckBox;
  private readonly alertNoticeMode = Number(GlobalConfig.instance.getIniInfo('alertMode'));

  /** Asks; `callback` gets `Alert.YES` or `Alert.NO`, and nothing when the player just closes the box. */
  static show(message: string, callback?: (result: number) => void, options: AlertOptions = {}): void {
    const { noticeType = AlertNoticeType.NO_TYPE } = options;
    const silent = !AlertManager.instance.isMoneyNotify && !this.isIgore(noticeType);
    if (silent || (noticeType !== AlertNoticeType.NO_TYPE && AlertManager.instance.isNotAlertType(noticeType))) {
      callback?.(this.YES);
      return;
    }
    this.waiting[options.urgent ? 'unshift' : 'push']({ message, callback, options });
    if (options.urgent || !onePerPage(Alert).parent) this.showNext();
  }

  /** Asks, and does it when the player says yes. */
  static confirm(message: string, deed: () => void, options?: AlertOptions): void {
    this.show(message, (answer) => answer === this.YES && deed(), options);
  }

  /** Tells the player something, with the confirm button alone. */
  static showMsg(message: string, options: AlertOptions = {}): void {
    this.show(message, undefined, { ...options, needCancel: false });
  }

  static isIgore(noticeType: number): boolean {
    return this.IGORE_ARR.includes(noticeType);
  }

  /** Forgets what has not been asked yet: the player is back at the login. */
  static dropWaiting(): void {
    this.waiting = [];
  }

  private static showNext(): void {
    const question = this.waiting.shift();
    if (!question) return;
    const { xOffset, yOffset } = question.options;
    WndOpenUtils.showWindow(onePerPage(Alert), question, { xOffset, yOffset, touchClose: false });
  }

  override get layer(): string {
    return this._data.options.urgent ? LayerType.TOP : super.layer;
  }

  protected override initView(): void {
    super.initView();
    this._btnYes.on('tap', () => this.answer(Alert.YES));
    this._btnNo.on('tap', () => this.answer(Alert.NO));
  }

  protected override updateWindow({ message, options }: Question): void {
    const { needCancel = true, noticeType = AlertNoticeType.NO_TYPE } = options;
    this._title!.text = options.title || sentence('tipTitle');
    this._btnYes.label = options.yesLabel || sentence('tipOk');
    this._btnNo.label = options.noLabel || sentence('tipCancel');
    this._btnNo.included = needCancel;
    this._btnClose!.visible = needCancel;
    this._txtMsg.text = message;
    const lines = this._txtMsg.numLines;
    const extra = Math.max(0, lines - LINES) * LINE_HEIGHT;
    this._txtMsg.textAlign = lines > 1 ? 'left' : 'center';
    this._txtMsg.height = 140 + extra;
    this.height = 280 + extra;
    this._checkBox.selected = false;
    this._checkBox.visible = noticeType !== AlertNoticeType.NO_TYPE && this.alertNoticeMode === AlertNoticeMode.ALLOW_NO_SHOW;
  }

  /** What can only be confirmed is confirmed. */
  override stepBack(): boolean {
    if (this._data.options.needCancel !== false) return super.stepBack();
    this.answer(Alert.YES);
    return true;
  }

  protected override onCloseBtnClickHandle(): void {
    if (this._data.options.closeIsNo) this.answer(Alert.NO);
    else super.onCloseBtnClickHandle();
  }

  private answer(result: number): void {
    const { callback, options } = this._data;
    if (result === Alert.YES && this._checkBox.visible && this._checkBox.selected) AlertManager.instance.checkNeedToCache(options.noticeType!);
    this.close(() => callback?.(result));
  }

  /** The next question comes when the box has gone and the answer has been dealt with, which may ask one itself. */
  override close(answered?: () => void): void {
    super.close();
    try {
      answered?.();
    } finally {
      if (!this.parent) Alert.showNext();
    }
  }
}
