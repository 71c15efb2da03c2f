import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { TextArea } from '../../../platform/controls/TextInput';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint, tell } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { ChatDataCache } from '../../chat/ChatDataCache';
import { MailDataCache, type Letter } from '../MailDataCache';
import { MailEventType } from '../MailEventType';

interface NewLetter {
  /** To all members of the alliance. */
  forUnion?: boolean;
  tar?: string;
}

/** A letter to a lord, or to all of the player's alliance. */
export class MailWriteWnd extends NormalWnd<NewLetter> {
  protected static override readonly css: string = 'd t c window unfolded';
  declare lblReceiver: Label;
  declare txtTar: VirtualTextInput;
  declare txtTitle: VirtualTextInput;
  declare taContent: TextArea;
  declare lblTip4: Label;
  declare btnSend: Button;
  private _forUnion = false;
  /** For whom it was opened: so its letter is found again until it went out. */
  private door = '';

  protected override initView(): void {
    super.initView();
    this.btnSend.on('tap', this.send, this);
    this.listen(MailEventType.LETTER_SENT, (letter) => String(letter) === String(this.letter) && this.updateWindow(this.data));
  }

  protected override destroy(): void {
    const { unsent } = MailDataCache.instance;
    if (!this.txtTitle.text && !this.taContent.text) unsent.delete(this.door);
    else if (this.btnSend.enabled) unsent.set(this.door, this.letter);
  }

  private get letter(): Letter {
    return [this.txtTar.text, this.txtTitle.text, this.taContent.text];
  }

  protected override updateWindow({ forUnion = false, tar = '' }: NewLetter): void {
    this._forUnion = forUnion;
    this.door = `${forUnion} ${tar}`;
    this.lblReceiver.text = sentence(forUnion ? 'Widget_LetterWrite_display' : 'Widget_LetterDetail_lblTip3');
    this.txtTar.visible = this.lblTip4.visible = !forUnion;
    const mayWrite = UserInfoModel.nMark >= ChatDataCache.LEAST_REPUTE;
    const blank: Letter = [tar, '', mayWrite ? '' : sentence('Widget_LetterWrite_lblTip_1')];
    [this.txtTar.text, this.txtTitle.text, this.taContent.text] = (mayWrite && MailDataCache.instance.unsent.get(this.door)) || blank;
    this.txtTar.text ||= tar;
    for (const part of [this.taContent, this.txtTar, this.txtTitle, this.btnSend]) part.enabled = mayWrite;
    const field = forUnion || tar ? this.txtTitle : this.txtTar;
    field.askFor(field.text);
  }

  private send(): void {
    // Whom he answers he reaches by the very name that stands there.
    const recvname = this.txtTar.text === this.data!.tar ? this.txtTar.text : this.txtTar.name;
    if (!this._forUnion && !recvname) return hint('Widget_LetterWrite_onSend');
    if (!PropDictModel.bHavePorpByType(ConstantGlobal.PROP_CHUANYINFU)) return tell('quenlor_onUnionLetterSend');
    // Under this name the answer finds the letter.
    this.txtTar.text = recvname;
    MailDataCache.instance.unsent.set(this.door, this.letter);
    const content = sentence('Widget_LetterWrite_onSend2') + this.taContent.text;
    const title = this.txtTitle.text;
    if (this._forUnion) {
      ask('NET_COMM_UNIONLETTERSEND', { title: sentence('Widget_LetterWrite_onSend3') + title, content });
    } else ask('NET_COMM_LETTERSEND', { recvname, title, content });
    this.close();
  }
}
