import { GEvent } from '../../../core/GEvent';
import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { StageManager } from '../../../core/StageManager';
import { WindowManager } from '../../../core/WindowManager';
import { ChineseInput } from '../../../platform/ChineseInput';
import { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { TextInput } from '../../../platform/controls/TextInput';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { TouchPoint } from '../../../platform/display/events';
import { sentence } from '../../../rules/LangPack2';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import type { KeyItem, KeyKind } from '../KeyBoardDefine';
import { KeyboardDataCache } from '../KeyboardDataCache';
import { KeyboardEventType } from '../KeyboardEventType';
import { englishSymbols, Keys, type Board } from './Keys';
import { VirtualKeyBoardItem } from './VirtualKeyBoardItem';

const chineseSymbols = [
  '，', '。', '？', '！', '：', '、', '@', '……', '“”', '；', '‘’', '～', '.', '-', '（）', '《》', '〈〉', '〔〕', '*', '&', '［］', '【】', '——', '·', '｀', '#', '￥',
  '%', 'ˇ', '•', ' + ', '=', '｛｝', 'ˉ', '¨', '．', '｜',
];
const CANDIDATES = 8;
/** Between the field and the keyboard. */
const GAP = 8;

interface Target {
  /** The field that the keys are meant for. */
  key: number;
  field?: VirtualTextInput;
}

/** The keyboard that a phone's web page gets for a field: letters, digits, symbols, and Chinese by its sound. */
export class VirtualKeyBoardWnd extends NormalWnd<Target> implements Board {
  protected static override readonly css: string = 'd t c';

  declare letter1: Group;
  declare letter2: Group;
  declare letter3: Group;
  declare num1: Group;
  declare chinese: Group;
  declare symbol1: Group;
  declare symbol2: Group;
  declare symbol3: Group;
  declare symbol4: Group;
  declare _bgRect: DisplayObject;
  declare _txChineseInput: Label;
  declare board: Group;
  declare lblEcho: Label;
  declare btnMode: VirtualKeyBoardItem;
  declare btnSymbol: VirtualKeyBoardItem;
  declare btnNormal: VirtualKeyBoardItem;
  declare btnLanguage: VirtualKeyBoardItem;
  declare btnSpace: VirtualKeyBoardItem;
  declare btnDelete2: VirtualKeyBoardItem;
  declare btnPre: VirtualKeyBoardItem;
  declare btnNext: VirtualKeyBoardItem;

  private readonly input = new ChineseInput();
  private keys!: Keys;
  private inputkey = 0;
  private isChinese = false;
  /** Letters and chosen characters that have not been sent yet. */
  private _txPinyin = '';
  private candidates: string[] = [];
  private page = 0;
  private readonly choices = Array.from({ length: CANDIDATES }, () => new VirtualKeyBoardItem());

  protected override initView(): void {
    super.initView();
    this._isFullScreen = true;
    this.keys = new Keys(this, VirtualKeyBoardItem);
    this.choices.forEach((key, i) => {
      key.element.dataset.part = `btnChinese${i + 1}`;
      this.chinese.addChildAt(key, i + 1);
    });
    const texts: [part: string, kind: KeyKind, key: string][] = [
      ['btnOk', 'ok', 'tipOk'], ['btnDelete', 'delete', 'command_12'], ['btnDelete2', 'delete', 'command_12'],
      ['btnPre', 'pre', 'keyboard_8'], ['btnNext', 'next', 'keyboard_9'], ['btnSystem', 'systemkeyboard', 'keyboard_6'],
      ['btnChineseSymbol', 'chinesesymbol', 'keyboard_10'], ['btnEnglishSymbol', 'englishsymbol', 'keyboard_11'],
    ];
    for (const [part, kind, key] of texts) this.keyOf(part).display(kind, sentence(key));
    this.keyOf('btnSpace').display('space', ' ');
    this._bgRect.on('tap', this.onBeside, this);
    this.listen(VirtualKeyBoardItem.TOUCH_KEYBOARD_ITEM, this.onKey);
    // It goes with the window of its field, and gives way to one that opens over it.
    this.listen(GEvent.MSG_WINDOWS_SHOW_OR_CLOSE, () => {
      if (!WindowManager.instance.isTopWindow(this) || !(this._data.field?.stage ?? true)) this.close();
    });
  }

  /** Ends the typing. Was another field or a button meant, the touch goes on to it, and finds all that was typed. */
  private onBeside({ stageX, stageY }: TouchPoint): void {
    const meant = this.stage!.beneath(this, stageX, stageY);
    const goesOn = (meant instanceof TextInput || meant instanceof Button) && meant.enabled;
    if (goesOn) this.sendComposition();
    // The next keys go on where its own field ends, if that has more to keep than an offer or a single digit.
    const { field } = this._data;
    if (goesOn && meant === field) return void (!field.isOffered && field.text.length > 1 && (field.element.selectionStart = field.text.length));
    this.close();
    if (!goesOn) return;
    if (meant instanceof TextInput) meant.setFocus();
    meant.dispatch(new TouchPoint('tap', stageX, stageY, 0));
  }

  private keyOf(part: string): VirtualKeyBoardItem {
    return this.partNamed<VirtualKeyBoardItem>(part);
  }

  /** Every showing begins in English, in lower case. */
  protected override updateWindow({ key, field }: Target): void {
    this.inputkey = key;
    this.keys.setCase(false);
    this.keys.setSymbols('symbol', englishSymbols);
    this.speak(false);
    this.showDigits(!!field?.isNumeric);
    this.makeRoom(field);
    this.echo();
  }

  /** Windows and scenes move up as far as the field needs it, unless it wants them to stay. This window then takes its place again. */
  private makeRoom(field?: TextInput): void {
    const cache = KeyboardDataCache.instance;
    const top = StageManager.instance.stageHeight - this.board.height;
    announce(KeyboardEventType.MSG_KEYBOARD_HIDE);
    if (field && cache.followKeyBoardDistance) cache.followKeyBoardDistance = Math.max(0, Math.ceil(field.getBounds().bottom) + GAP - top);
    announce(KeyboardEventType.MSG_KEYBOARD_SHOW);
    const seen = field?.getBounds();
    this.lblEcho.included = !!seen && (seen.bottom > top || seen.top < 0);
  }

  /** What the field holds, where it cannot be seen. */
  private echo(): void {
    const { field } = this._data;
    if (field) this.lblEcho.text = field.displayAsPassword ? '•'.repeat(field.text.length) : field.text;
  }

  /** The phone was turned: everything stands anew, and moves up anew. */
  private onTurn(): void {
    this.makeRoom(this._data.field);
    this.appear();
  }

  protected override addEvents(): void {
    super.addEvents();
    StageManager.instance.stage.on('resize', this.onTurn, this);
  }

  protected override removeEvents(): void {
    super.removeEvents();
    StageManager.instance.stage.off('resize', this.onTurn, this);
    announce(KeyboardEventType.MSG_KEYBOARD_HIDE);
  }

  private onKey(item: KeyItem): void {
    this.handle(item);
    this.echo();
  }

  private handle({ type, label }: KeyItem): void {
    const item = { type, label, key: this.inputkey };
    const send = (event: typeof KeyboardEventType.MSG_KEYBOARD_ADD_ITEM): void => announce(event, item);
    switch (type) {
      case 'smallmode':
      case 'bigmode':
        return this.keys.setCase(type === 'smallmode');
      case 'english':
      case 'chinese':
        return this.speak(type === 'english');
      case 'symbolmode':
      case 'normalmode':
        return this.showSymbols(type === 'symbolmode');
      case 'chinesesymbol':
      case 'englishsymbol':
        return this.keys.setSymbols('symbol', type === 'chinesesymbol' ? chineseSymbols : englishSymbols);
      case 'letter':
        if (!this.isChinese) return send(KeyboardEventType.MSG_KEYBOARD_ADD_ITEM);
        return this.compose(this._txPinyin + label);
      case 'hanzi':
        return this.choose(label);
      case 'pre':
      case 'next':
        return this.turn(type === 'pre' ? -1 : 1);
      case 'delete':
        if (!this._txPinyin) return send(KeyboardEventType.MSG_KEYBOARD_DELETE_ITEM);
        return this.compose(this._txPinyin.slice(0, -1));
      case 'ok':
        this.sendComposition();
        send(KeyboardEventType.MSG_KEYBOARD_OK);
        return this.close();
      case 'systemkeyboard':
        return announce(KeyboardEventType.MSG_KEYBOARD_SYSTEM);
      default:
        return send(KeyboardEventType.MSG_KEYBOARD_ADD_ITEM);
    }
  }

  private showSymbols(on: boolean): void {
    this.keys.showSymbols(on);
    this.btnLanguage.included = !on;
    this.btnDelete2.included = on;
    this.num1.included = !on && !this.isChinese;
    this.chinese.included = !on && this.isChinese;
  }

  /** Nothing but the digits, in one row with what ends the typing: so the window is seen meanwhile. */
  private showDigits(alone: boolean): void {
    this.board.element.classList.toggle('digits', alone);
    this.btnSpace.included = !alone;
    if (!alone) return;
    for (const part of [this.letter1, this.letter2, this.letter3, this.btnSymbol, this.btnLanguage]) part.included = false;
    this.btnDelete2.included = true;
  }

  private speak(chinese: boolean): void {
    this.isChinese = chinese;
    this.btnLanguage.display(chinese ? 'chinese' : 'english', chinese ? sentence('keyboard_7') : 'English');
    this.compose('');
    this.showSymbols(false);
  }

  // --- Chinese

  private compose(text: string): void {
    this._txPinyin = text;
    this._txChineseInput.text = text;
    this._txChineseInput.included = !!text;
    this.lookUp();
  }

  /** Looks for the longest beginning of the letters that has characters. Without any, the keys stay as they are. */
  private lookUp(): void {
    const letters = this._txPinyin.replace(/[\u4e00-\u9fa5]/g, '');
    if (!letters) return this.offer('');
    for (let length = letters.length; length > 0; length--) {
      const latin = letters.slice(0, length);
      const found = this.input.lookUp(latin);
      if (!found) continue;
      this.input.record(found, latin);
      return this.offer(found);
    }
  }

  private offer(candidates: string): void {
    this.candidates = [...candidates];
    this.page = 0;
    this.turn(0);
  }

  private turn(step: number): void {
    const pages = Math.ceil(this.candidates.length / CANDIDATES);
    const page = this.page + step;
    if (step && (page < 0 || page >= pages)) return;
    this.page = page;
    this.choices.forEach((key, i) => key.display('hanzi', this.candidates[page * CANDIDATES + i] ?? ''));
    this.btnPre.alpha = page > 0 ? 1 : 0.4;
    this.btnNext.alpha = page < pages - 1 ? 1 : 0.4;
  }

  private choose(character: string): void {
    const latin = this.input.latinOf(character);
    if (!latin || !this._txPinyin.includes(latin)) return;
    this._txPinyin = this._txPinyin.replace(latin, character);
    if (/[a-z]/i.test(this._txPinyin)) this.compose(this._txPinyin);
    else this.sendComposition();
  }

  private sendComposition(): void {
    const label = this._txPinyin;
    if (!label) return;
    this.compose('');
    announce(KeyboardEventType.MSG_KEYBOARD_ADD_ITEM, { type: 'hanzi', label, key: this.inputkey });
  }
}
