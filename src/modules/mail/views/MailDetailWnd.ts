import { StringUtils } from '../../../core/utils/StringUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Run } from '../../../platform/markup';
import { cellText } from '../../../rules/cells';
import { sentence } from '../../../rules/LangPack2';
import { TextSheet } from '../../../ui/controls/TextSheet';
import { MailEventType } from '../MailEventType';
import { MailWinType } from '../MailWinType';

interface OpenedLetter {
  id: number;
  title: string;
  src: string;
  time: string;
}

const SYSTEM = -1;

const CAPTION = 0xfff2cc;

/** What a player wrote, as he wrote it; the warning that stands before it is not his, and paler. */
function writtenBy(text: string): Run[] {
  const warning = sentence('Widget_LetterWrite_onSend2');
  return text.startsWith(warning) ? [{ text: warning, color: CAPTION }, { text: text.slice(warning.length) }] : [{ text }];
}

/** A letter on its unfolded sheet. */
export class MailDetailWnd extends TextSheet<OpenedLetter> {
  declare lblTime: Label;
  declare lblSrc: Label;
  declare lblTar: Label;
  declare lblTitle: Label;
  declare lblPos: Label;
  declare lblSeal: Label;
  declare btnReply: Button;
  private _mailId = 0;

  protected override initView(): void {
    super.initView();
    this.btnReply.on('tap', () => WndUtils.openByEvent(MailEventType.OPEN_MAIL, MailWinType.MailWrite_Wnd, { forUnion: false, tar: this._data.src }));
    this.listen(MailEventType.UPDATE_MAIL_DETAIL, ({ nId, nCity, strContent }) => {
      if (nId !== this._mailId) return;
      this.showSender(nCity);
      if (nCity === SYSTEM) this.taContent.textFlow = StringUtils.getTextFlow(strContent);
      else this.taContent.textFlow = writtenBy(strContent);
      this._scroller.scrollV = 0;
    });
  }

  protected override updateWindow({ id, title, src, time }: OpenedLetter): void {
    this._mailId = id;
    this.lblTitle.text = title;
    this.lblSrc.text = src;
    this.lblTime.text = time;
    this.lblTar.text = UserInfoModel.strNickName;
    this.lblSeal.text = src[0];
    this.taContent.text = '';
    this.showSender(SYSTEM);
    ask('NET_COMM_LETTERDETAIL', { id });
  }

  /** The system has no city, and reads no answers. */
  private showSender(city: number): void {
    this.lblPos.text = city === SYSTEM ? sentence('Widget_LetterDetail_fillContent') : cellText(city);
    this.btnReply.included = city !== SYSTEM;
  }
}
