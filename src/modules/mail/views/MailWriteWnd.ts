import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { Server } from '../../../net/Server';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { TextArea } from '../../../platform/controls/TextInput';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint, tell } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';

interface NewLetter {
  /** To all members of the alliance. */
  forUnion?: boolean;
  tar?: string;
}

/** Whose letters carry weight. */
const LEAST_REPUTE = 50000;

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
  /** What he was writing when the line broke, and to whom. */
  private unsent?: NewLetter & { texts: readonly string[] };

  protected override initView(): void {
    super.initView();
    this.btnSend.on('tap', this.send, this);
  }

  protected override destroy(): void {
    if (!Server.instance.connected) this.unsent = { ...this.data, texts: this.fields.map(({ text }) => text) };
  }

  private get fields(): { text: string }[] {
    return [this.txtTar, this.txtTitle, this.taContent];
  }

  protected override updateWindow({ forUnion = false, tar = '' }: NewLetter): void {
    this._forUnion = forUnion;
    this.lblReceiver.text = sentence(forUnion ? 'Widget_LetterWrite_display' : 'Widget_LetterDetail_lblTip3');
    this.txtTar.visible = this.lblTip4.visible = !forUnion;
    this.txtTar.text = tar;
    this.txtTitle.text = '';
    const mayWrite = UserInfoModel.nMark >= LEAST_REPUTE;
    this.taContent.text = mayWrite ? '' : sentence('Widget_LetterWrite_lblTip_1');
    for (const part of [this.taContent, this.txtTar, this.txtTitle, this.btnSend]) part.enabled = mayWrite;
    const { unsent } = this;
    this.unsent = undefined;
    if (mayWrite && unsent && !!unsent.forUnion === forUnion && (unsent.tar ?? '') === tar) this.fields.forEach((field, i) => (field.text = unsent.texts[i]));
  }

  private send(): void {
    const recvname = this.txtTar.text;
    if (!this._forUnion && !recvname) return hint('Widget_LetterWrite_onSend');
    if (!PropDictModel.bHavePorpByType(ConstantGlobal.PROP_CHUANYINFU)) return tell('quenlor_onUnionLetterSend');
    const content = sentence('Widget_LetterWrite_onSend2') + this.taContent.text;
    const title = this.txtTitle.text;
    if (this._forUnion) {
      ask('NET_COMM_UNIONLETTERSEND', { title: sentence('Widget_LetterWrite_onSend3') + title, content });
    } else ask('NET_COMM_LETTERSEND', { recvname, title, content });
    this.close();
  }
}
