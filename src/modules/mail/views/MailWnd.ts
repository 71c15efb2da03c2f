import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Group, ViewStack } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List, TabBar } from '../../../platform/controls/List';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { offerTurns } from '../../../ui/utils/Pages';
import { MailDataCache } from '../MailDataCache';
import { MailEventType } from '../MailEventType';
import { MailWinType } from '../MailWinType';

interface Tab {
  /** The list that shows it. */
  list: 0 | 1 | 2 | 3;
  query(page: number): void;
  /** Deletes entries; enemies stay. */
  remove?(ids: number[], page: number): void;
}

const deleteLetters = (mailType: number) => (mailIds: number[], page: number): void =>
  ask('NET_COMM_LETTERDELETE', { page, mailType, mailIds });

const tabs: readonly Tab[] = [
  { list: 0, query: (page) => ask('NET_COMM_LETTER_UNREAD', { page }), remove: deleteLetters(3) },
  { list: 0, query: (page) => ask('NET_COMM_LETTERINFO', { page, type: 1 }), remove: deleteLetters(1) },
  { list: 0, query: (page) => ask('NET_COMM_LETTERINFO', { page, type: 2 }), remove: deleteLetters(2) },
  {
    list: 1, query: (page) => ask('NET_COMM_FRIEND_FRIENDINFO', { page }),
    remove: (ids) => ask('NET_COMM_FRIEND_FRIENDDELETE', { ids }),
  },
  { list: 2, query: () => ask('NET_COMM_FRIEND_ENEMYINFO') },
  {
    list: 3, query: (page) => ask('NET_COMM_FRIEND_BLACKLISTINFO', { page }),
    remove: (ids) => ask('NET_COMM_FRIEND_BLACKLISTDELETE', { ids }),
  },
];

type Listed = { nId: number } | { nListId: number };
const idOf = (entry: Listed): number => ('nId' in entry ? entry.nId : entry.nListId);

/** Letters, and the people to whom they go: each on a tab, a page at a time. */
export class MailWnd extends NormalWnd {
  declare barType: TabBar;
  declare lists: ViewStack;
  declare _listMail: List;
  declare _listFriend: List;
  declare _listEnemy: List;
  declare _listBlack: List;
  declare txtFriend: VirtualTextInput;
  declare btnAddFried: Button;
  declare txtBlack: VirtualTextInput;
  declare btnAddBlack: Button;
  declare _groupOp: Group;
  declare lblPage: Label;
  declare btnPageUp: Button;
  declare btnPageDown: Button;
  declare btnSelectAll: Button;
  declare btnDelete: Button;
  declare btnWriteMail: Button;
  private currentType = 0;
  private currentArr: readonly Listed[] = [];
  private selectAllFlag = false;
  private _currentPage = 0;
  private _pageNum = 0;

  protected override initView(): void {
    super.initView();
    this.barType.on('itemTap', (e) => this.showTab(e.data!.index));
    this.btnPageUp.on('tap', () => this._currentPage > 1 && tabs[this.currentType].query(this._currentPage - 1));
    this.btnPageDown.on('tap', () => this._currentPage < this._pageNum && tabs[this.currentType].query(this._currentPage + 1));
    this.btnSelectAll.on('tap', this.onSelectAll, this);
    this.btnDelete.on('tap', () => {
      const ids = MailDataCache.instance.getSelectListId();
      if (ids.length) tabs[this.currentType].remove?.(ids, this._currentPage);
    });
    this.btnWriteMail.on('tap', () => WndUtils.openByEvent(MailEventType.OPEN_MAIL, MailWinType.MailWrite_Wnd, { forUnion: false, tar: '' }));
    this.adds(this.btnAddFried, this.txtFriend, 'NET_COMM_FRIEND_FRIENDADD');
    this.adds(this.btnAddBlack, this.txtBlack, 'NET_COMM_FRIEND_BLACKLISTADD');

    // A reply may come when the player has gone on to another tab; unread letters come without a type.
    this.listen(MailEventType.REFRESH_MAIL_LIST, (reply) => this.fill('type' in reply ? reply.type : 0, this._listMail, reply));
    // What the player has chosen stays chosen.
    this.listen(MailEventType.NET_COMM_NOTIFY_LETTER_REPLAY, () => {
      if (!this.lists.selectedIndex && !MailDataCache.instance.getSelectListId().length) tabs[this.currentType].query(Math.max(this._currentPage, 1));
    });
    this.listen(MailEventType.REFRESH_FRIEND_LIST, (reply) => this.fill(3, this._listFriend, reply));
    this.listen(MailEventType.REFRESH_ENEMY_LIST, ({ arr }) => this.fill(4, this._listEnemy, { arr, pageId: 0, pageNum: 0 }));
    this.listen(MailEventType.REFRESH_BLACK_LIST, (reply) => this.fill(5, this._listBlack, reply));
  }

  protected override updateWindow(): void {
    this.barType.selectedIndex = 0;
    this.showTab(0);
  }

  private showTab(index: number): void {
    this.currentType = index;
    this.currentArr = [];
    this.selectAllFlag = false;
    MailDataCache.instance.clearSelectListId();
    this.lists.selectedIndex = tabs[index].list;
    this._groupOp.visible = !!tabs[index].remove;
    tabs[index].query(1);
  }

  private fill(tab: number, list: List, { arr, pageId, pageNum }: { arr: readonly Listed[]; pageId: number; pageNum: number }): void {
    if (tab !== this.currentType) return;
    const entries = list === this._listMail ? arr.slice(0, ConstantGlobal.LETTER_PAGENUM) : [...arr];
    // The same page comes again when somebody takes a new name: then what is chosen there stays chosen.
    const ticked = MailDataCache.instance;
    for (const id of ticked.getSelectListId()) if (!entries.some((entry) => idOf(entry) === id)) ticked.removeSelectListId(id);
    this.currentArr = list.dataProvider = entries;
    this._pageNum = pageNum || 0;
    this._currentPage = (this._pageNum && pageId) || 0;
    this.lblPage.text = `${this._currentPage}/${this._pageNum}`;
    offerTurns(this.btnPageUp, this.btnPageDown, this._currentPage, this._pageNum);
  }

  private onSelectAll(): void {
    if (!this.currentArr.length) return;
    this.selectAllFlag = !this.selectAllFlag;
    MailDataCache.instance.clearSelectListId();
    if (this.selectAllFlag) for (const entry of this.currentArr) MailDataCache.instance.addSelectListId(idOf(entry));
    [this._listMail, this._listFriend, this._listEnemy, this._listBlack][tabs[this.currentType].list].dataProvider = [...this.currentArr];
  }

  /** Puts a lord on a list by his name. */
  private adds(button: Button, field: VirtualTextInput, request: 'NET_COMM_FRIEND_FRIENDADD' | 'NET_COMM_FRIEND_BLACKLISTADD'): void {
    const add = (): void => {
      const { name } = field;
      if (!name) return hint('letter_friends_4');
      ask(request, { name });
      field.text = '';
    };
    button.on('tap', add);
    field.on('enter', add);
  }
}
