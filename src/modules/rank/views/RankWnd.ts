import type { EventName } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { RequestWith } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Group, ViewStack } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List, TabBar } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { offerTurns } from '../../../ui/utils/Pages';
import { RankEventType } from '../RankEventType';

interface Tab {
  /** A board in pages: how to ask for a page, and for the page on which a name stands. */
  page?: RequestWith<{ page: number }>;
  query?: RequestWith<{ name: string; page: number }>;
  /** A board that comes whole. */
  whole?: RequestWith<object>;
}

/** Who stands for the best of each board, and where. */
const halls: readonly [land: string, hero: string][] = [
  ['lord_room', 'general_whole_2'], ['league_bay', 'general_whole_13'], ['general_scape', 'general_whole_11'], ['general_scape', 'steed_7'], ['realm_prospect', 'general_whole_6'], ['god_shrine', 'general_whole_14'],
];

/** In the order of the tabs. */
const tabs: readonly Tab[] = [
  { page: 'NET_COMM_RANKINGINFO', query: 'NET_COMM_RANKINGQUERY' },
  { page: 'NET_COMM_UNIONRANKINGLIST', query: 'NET_COMM_UNIONRANKINGQUERYBYNAME' },
  { page: 'NET_COMM_GENERALRANKINGLIST', query: 'NET_COMM_GENERALRANKINGQUERYBYNAME' },
  { whole: 'NET_COMM_HORSERANKINGLIST' },
  { whole: 'NET_COMM_FIELD_RANKINGLIST' },
  { whole: 'NET_COMM_COMPETE_RANK' },
];

/** Where a name stands on a page; a part of it finds, too. */
function placeOf(name: string, entries: readonly { strName: string }[]): number {
  const exact = entries.findIndex(({ strName }) => strName === name);
  return exact < 0 ? entries.findIndex(({ strName }) => strName.includes(name)) : exact;
}

/** The leaderboards, each on a tab with a list of its own. Three boards of the game have a list but no tab. */
export class RankWnd extends NormalWnd {
  declare land: Picture;
  declare hero: Picture;
  declare barType: TabBar;
  declare boards: ViewStack;
  declare _groupOp: Group;
  declare lblPage: Label;
  declare btnPageUp: Button;
  declare btnPageDown: Button;
  declare txtName: VirtualTextInput;
  declare btnName: Button;
  declare _listUser: List;
  declare _listUnion: List;
  declare _listGeneral: List;
  declare _listArm: List;
  declare _listState: List;
  declare _listHorse: List;
  declare _listForce: List;
  declare _listFieldToday: List;
  declare _listCompete: List;
  private currentType = 0;
  private _currentPage = 0;
  private _pageNum = 0;
  /** What the open board was asked for and has not answered yet: names, and nothing for a page. */
  private asked: string[] = [];

  protected override initView(): void {
    super.initView();
    this.barType.on('itemTap', (e) => this.showTab(e.data!.index));
    this.btnPageUp.on('tap', () => this._currentPage > 1 && this.queryPageData(this._currentPage - 1));
    this.btnPageDown.on('tap', () => this._currentPage < this._pageNum && this.queryPageData(this._currentPage + 1));
    this.btnName.on('tap', this.queryName, this);
    this.txtName.on('enter', this.queryName, this);

    this.showPages(RankEventType.REFRESH_USER_LIST, this._listUser);
    this.showPages(RankEventType.REFRESH_UNION_LIST, this._listUnion);
    this.showPages(RankEventType.REFRESH_GENERAL_LIST, this._listGeneral);
    this.showPages(RankEventType.REFRESH_ARM_LIST, this._listArm);
    this.showWhole(RankEventType.REFRESH_STATE_LIST, this._listState);
    this.showWhole(RankEventType.REFRESH_HORSE_LIST, this._listHorse);
    this.showWhole(RankEventType.REFRESH_FORCE_LIST, this._listForce);
    this.showWhole(RankEventType.REFRESH_COMPETE_LIST, this._listCompete);
    this.showWhole(RankEventType.REFRESH_FIELD_LIST, this._listFieldToday, (entry: { nType: number }) => entry.nType === 1);
  }

  protected override updateWindow(): void {
    this.barType.selectedIndex = 0;
    this.showTab(0);
  }

  private showTab(index: number): void {
    this.asked = [];
    this.currentType = index;
    this.boards.selectedIndex = index;
    [this.land.source, this.hero.source] = halls[index];
    const { whole } = tabs[index];
    this.boards.bottom = whole ? 10 : 60;
    if (whole) ask(whole);
    else this.queryPageData(1);
  }

  private queryPageData(page: number): void {
    const board = tabs[this.currentType].page;
    if (!board) return;
    this.asked.push('');
    ask(board, { page });
  }

  private queryName(): void {
    const { query } = tabs[this.currentType];
    if (!query) return;
    const { name } = this.txtName;
    this.asked.push(name);
    ask(query, { name, page: 1 });
  }

  private showPages(event: EventName<[reply: { arr: readonly { strName: string }[]; pageId: number; pageNum: number }]>, list: List): void {
    this.listen(event, ({ arr, pageId, pageNum }) => {
      const name = this.asked.shift();
      const found = name ? placeOf(name, arr) : -1;
      if (name && found < 0) hint('rank_unknown', name);
      list.dataProvider = arr;
      this._groupOp.visible = true;
      this._pageNum = pageNum || 0;
      this._currentPage = (this._pageNum && pageId) || 0;
      this.lblPage.text = `${this._currentPage}/${this._pageNum}`;
      offerTurns(this.btnPageUp, this.btnPageDown, this._currentPage, this._pageNum);
      list.selectedIndex = found;
      list.getElementAt(found)?.element.scrollIntoView({ block: 'nearest' });
    });
  }

  private showWhole<T>(event: EventName<[reply: { arr: readonly T[] }]>, list: List<T>, shown: (entry: T) => boolean = () => true): void {
    this.listen(event, ({ arr }) => {
      list.dataProvider = arr.filter(shown);
      this._groupOp.visible = false;
    });
  }
}
