import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Reply } from '../../../net/messages';
import type { Button, CheckBox } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { upright } from '../../../platform/markup';
import { cellText } from '../../../rules/cells';
import { sentence } from '../../../rules/LangPack2';
import { MailDataCache } from '../MailDataCache';
import { MailEventType } from '../MailEventType';
import { MailWinType } from '../MailWinType';

type Entry<N> = Reply<N> extends { arr: (infer E)[] } ? E : never;
type LetterEntry = Entry<'NET_COMM_LETTER_UNREAD'> & { nStatus?: number };
type FriendEntry = Entry<'NET_COMM_FRIEND_FRIENDINFO'>;
type BlackEntry = Entry<'NET_COMM_FRIEND_BLACKLISTINFO'>;

/** An entry that can be ticked. */
abstract class TickedItem<T> extends ItemRenderer<T> {
  declare btnBox: CheckBox;
  protected abstract get itemId(): number;

  protected override childrenCreated(): void {
    this.btnBox.on('change', () => {
      if (this.btnBox.selected) MailDataCache.instance.addSelectListId(this.itemId);
      else MailDataCache.instance.removeSelectListId(this.itemId);
      this.showTick();
    });
  }

  protected override dataChanged(): void {
    this.btnBox.selected = MailDataCache.instance.checkSelectListId(this.itemId);
    this.showTick();
  }

  private showTick(): void {
    this.element.classList.toggle('chosen', this.btnBox.selected);
  }
}

/** A letter: sealed until it is read. */
export class MailItem extends TickedItem<LetterEntry> {
  declare cover: Picture;
  declare colName: Label;
  declare colTime: Label;
  declare lblSrc: Label;
  declare lblSeal: Label;
  declare btnOperate: Button;

  protected get itemId(): number {
    return this.data.nId;
  }

  protected override childrenCreated(): void {
    super.childrenCreated();
    for (const part of [this.cover, this.btnOperate]) part.on('tap', this.open, this);
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const { strTitle, strSrcName, nTime, nStatus } = this.data;
    this.colName.textFlow = upright(strTitle);
    this.btnBox.hint = strTitle;
    this.colTime.text = TimeUtils.getTimeFormatShortBySecond(nTime);
    this.lblSrc.text = strSrcName;
    this.showRead(nStatus === 1);
  }

  private showRead(read: boolean): void {
    const { strSrcName } = this.data;
    const official = strSrcName === sentence('Widget_LetterDetail_fillContent');
    this.cover.source = read ? 'mail_read' : official ? 'mail_official' : 'mail_letter';
    this.lblSeal.text = read ? '' : [...strSrcName][0];
    this.element.classList.toggle('read', read);
  }

  private open(): void {
    const { nId: id, strTitle: title, strSrcName: src } = this.data;
    this.data.nStatus = 1;
    this.showRead(true);
    WndUtils.openByEvent(MailEventType.OPEN_MAIL, MailWinType.MailDetail_Wnd, { id, title, src, time: this.colTime.text });
  }
}

/** Somebody on a list: his visiting card. */
abstract class PersonItem<T extends BlackEntry> extends TickedItem<T> {
  declare colName: Label;
  declare colMark: Label;

  protected get itemId(): number {
    return this.data.nListId;
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.colName.text = this.btnBox.hint = this.data.strName;
    this.colMark.text = this.data.nMark;
  }
}

export class FriendItem extends PersonItem<FriendEntry> {
  declare colRemarks: Label;
  declare btnRemark: Button;
  declare btnBlack: Button;

  protected override childrenCreated(): void {
    super.childrenCreated();
    this.btnRemark.on('tap', () => WndUtils.openByEvent(MailEventType.OPEN_MAIL, MailWinType.FriendRemark_Wnd, { id: this.data.nListId }));
    this.btnBlack.on('tap', () => ask('NET_COMM_FRIEND_BLACKLISTADD', { name: this.data.strName }));
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.colRemarks.text = this.data.strRemarks;
  }
}

export class BlackItem extends PersonItem<BlackEntry> {}

export class EnemyItem extends ItemRenderer<Entry<'NET_COMM_FRIEND_ENEMYINFO'>> {
  declare colName: Label;
  declare colPosition: Label;

  protected override dataChanged(): void {
    this.colName.text = this.data.strName;
    this.colPosition.text = cellText(this.data.pos);
  }
}
