import { announce, type EventName } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { RequestWith } from '../../../net/messages';
import { Button } from '../../../platform/controls/Button';
import { Group } from '../../../platform/controls/Group';
import { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List, type TabBar } from '../../../platform/controls/List';
import type { Scroller } from '../../../platform/controls/Scroller';
import { sentence } from '../../../rules/LangPack2';
import { UserInfoEventType } from '../../userinfo/UserInfoEventType';
import { UserInfoWinType } from '../../userinfo/UserInfoWinType';
import { BrowseEventType as E } from '../BrowseEventType';
import { armyRows, buildingRows, generalRows, horseRows, queueRows, resourceRows, scienceRows, talentRows, type Row } from '../rows';

interface Tab {
  /** What stands over the cells behind the city and its place. */
  heads: string;
  cells: string;
  /** More room for the city, where more stands behind its name. */
  city?: number;
  /** Without one the player knows it himself. */
  asks?: RequestWith<object>;
}

/** In the order of the tabs. */
const tabs: readonly Tab[] = [
  { heads: 'source_1 source_2 source_3 source_4 command_35', cells: '112 112 112 112 52', asks: 'NET_COMM_BROWSE_RESOURCE' },
  { heads: 'CutPage_tip_9 Widget_SkillHouse_10 MainControl_lblTip10', cells: '160 160 160' },
  { heads: 'army_1 command_5 MainControl_lblTip10', cells: '160 160 160', asks: 'NET_COMM_BROWSE_ARMQUEUE' },
  { heads: 'CutPage_tip_27 Widget_SkillHouse_10 MainControl_lblTip10', cells: '160 160 160', city: 152, asks: 'NET_COMM_BROWSE_BUILDING' },
  { heads: 'CutPage_tip_10 command_4 Widget_SkillHouse_10 MainControl_lblTip26', cells: '130 70 90 190', asks: 'NET_COMM_BROWSE_GENERAL' },
  { heads: 'Widget_HorseMarket_1 MainControl_lblTip23 command_4 Widget_SkillHouse_10 MainControl_lblTip10 HorseRoomUI_6', cells: '104 106 38 42 142 142', asks: 'NET_COMM_BROWSE_HORSE' },
  { heads: 'army_1 command_5 army_2', cells: '160 160 160', asks: 'NET_COMM_BROWSE_ARMY' },
  { heads: 'MainControl_lblTip23 Widget_EqiupSkillItem command_4 Widget_SkillTip Widget_SkillTip_2 command_8+gen_7', cells: '106 106 42 66 146 84', asks: 'NET_COMM_BROWSE_SKILL' },
  { heads: 'MainControl_lblTip23 CutPage_tip_26 command_4 Widget_SkillTip Widget_SkillTip_2 command_8+gen_7', cells: '106 106 42 66 146 84', asks: 'NET_COMM_BROWSE_PET' },
];

/** Captions that end in a colon stand without it over a column. */
const captionOf = (keys: string): string => keys.split('+').map((key) => sentence(key).replace(/：.*$/, '')).join('');

export class BrowseItem extends ItemRenderer<Row> {
  protected override dataChanged(): void {
    const { cityId, name, pos, cells, needy } = this.data;
    this.removeChildren();
    [name, pos, ...cells].forEach((cell, i) => {
      const label = this.addChild(new Label());
      const { text, color } = typeof cell === 'object' ? cell : { text: cell, color: undefined };
      label.text = text;
      label.bold = !i;
      if (color !== undefined) label.textColor = color;
    });
    const doors = this.addChild(new Group());
    doors.layout = 'row';
    doors.gap = 6;
    if (cityId < 0) return;
    const enter = this.door(doors, 'Dlg_Map_btnEnter', () => announce(UserInfoEventType.SWITCH_USER_CITY, { id: cityId }));
    enter.enabled = cityId !== UserInfoModel.objCity.nId;
    if (needy) this.door(doors, 'Dlg_CityInfo_btnContribute', () => WndUtils.openByEvent(UserInfoEventType.OPEN_USERINFO, UserInfoWinType.CityDonation_Wnd, { cityId, cityName: name, ...needy }));
  }

  private door(doors: Group, label: string, open: () => void): Button {
    const button = doors.addChild(new Button());
    button.look = 'small';
    button.label = sentence(label);
    return button.on('tap', open);
  }
}

/** All cities of the lord side by side, one kind of thing at a time. */
export class BrowseWnd extends NormalWnd {
  declare barType: TabBar;
  declare _table: Group;
  declare _heads: Group;
  declare _scroller: Scroller;
  declare _list: List<Row>;
  declare _idle: Group;
  /** The last lines of each tab: they stay until new ones come. */
  private readonly rows: Row[][] = [];

  protected override initView(): void {
    super.initView();
    this.barType.on('itemTap', this.showTab, this).on('change', this.toTop, this);
    this.hear(0, E.REFRESH_BROWSE_RESOURCE_LIST, resourceRows);
    this.hear(2, E.REFRESH_BROWSE_ARMQUEUE_LIST, queueRows);
    this.hear(3, E.REFRESH_BROWSE_BUILDING_LIST, buildingRows);
    this.hear(4, E.REFRESH_BROWSE_GENERAL_LIST, generalRows);
    this.hear(5, E.REFRESH_BROWSE_HORSE_LIST, horseRows);
    this.hear(6, E.REFRESH_BROWSE_ARMY_LIST, armyRows);
    this.hear(7, E.REFRESH_BROWSE_SKILL_LIST, (reply) => talentRows('skill', reply));
    this.hear(8, E.REFRESH_BROWSE_PET_LIST, (reply) => talentRows('pet', reply));
  }

  protected override updateWindow(): void {
    this.barType.selectedIndex = 0;
    this.showTab();
    this.toTop();
  }

  private hear<R>(tab: number, event: EventName<[reply: R]>, rowsOf: (reply: R) => Row[]): void {
    this.listen(event, (reply) => this.keep(tab, rowsOf(reply as R)));
  }

  private keep(tab: number, rows: Row[]): void {
    this.rows[tab] = rows;
    if (tab === this.barType.selectedIndex) this.showRows();
  }

  private showTab(): void {
    const tab = this.barType.selectedIndex;
    const { heads, cells, city = 120, asks } = tabs[tab];
    this._table.cells = `${city} 92 ${cells} 1fr`;
    this._heads.removeChildren();
    for (const keys of ['gather_cityName', 'Widget_RankingState_2', ...heads.split(' ')]) this._heads.addChild(new Label()).text = captionOf(keys);
    this._heads.addChild(new Label());
    if (!asks) return this.keep(tab, scienceRows());
    this.showRows();
    ask(asks);
  }

  private showRows(): void {
    const rows = this.rows[this.barType.selectedIndex];
    this._list.dataProvider = rows;
    this._idle.visible = rows?.length === 0;
  }

  private toTop(): void {
    this._scroller.scrollV = 0;
  }
}
