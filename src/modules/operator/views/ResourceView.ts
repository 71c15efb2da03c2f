import { announce } from '../../../core/GEventDispatcher';
import { GlobalObject } from '../../../core/GlobalObject';
import { listen } from '../../../core/listen';
import { StageManager } from '../../../core/StageManager';
import { TimerManager } from '../../../core/TimerManager';
import { WndUtils } from '../../../core/WndUtils';
import { CityArrModel } from '../../../models/CityArrModel';
import { hint } from '../../../ui/alerts/hints';
import { hasGoldCard } from '../../../models/goldCard';
import { whenArmiesChange } from '../../../ui/utils/whenArmiesChange';
import { BrowseEventType } from '../../browse/BrowseEventType';
import { BrowseWinType } from '../../browse/BrowseWinType';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button, CheckBox } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List, TabBar } from '../../../platform/controls/List';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import type { ComboBox } from '../../../ui/controls/ComboBox';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import { NumberUtils } from '../../../ui/utils/NumberUtils';
import { CityEventType } from '../../city/CityEventType';
import { InsideEventType } from '../../inside/InsideEventType';
import { LockerEventType } from '../../locker/LockerEventType';
import { LockerWinType } from '../../locker/LockerWinType';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { ShopEventType } from '../../shop/ShopEventType';
import { UnionEventType } from '../../union/UnionEventType';
import { UserInfoEventType } from '../../userinfo/UserInfoEventType';
import { UserInfoUtils } from '../../userinfo/UserInfoUtils';
import { UserInfoWinType } from '../../userinfo/UserInfoWinType';
import { WorldmapEventType } from '../../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../../worldmap/WorldmapWinType';
import type { Notice } from '../NoticeManager';
import { OperatorDataCache } from '../OperatorDataCache';
import { OperatorEventType } from '../OperatorEventType';
import { armyRows, bonusRows, generalRows } from '../resourceRows';
import type { ResourceRow } from './ResourceItem';

/** What is stored, what comes in, and the kind of delay that an item speeds it up by. */
const GOODS = [
  ['Gold', 'nGold', 'nGoldOutput', undefined, 26],
  ['Rice', 'nRice', 'nRiceOutput', 'nMaxRice', 14],
  ['Wood', 'nWood', 'nWoodOutput', 'nMaxWood', 15],
  ['Iron', 'nIron', 'nIronOutput', 'nMaxIron', 16],
] as const;

/** From here on a number has no room in the panel, and is told in hundreds of millions. */
const LONG = 1e8;

/** The lists, by their tabs. Before them a phone has one more, for the stocks: it has no room for both. */
const TABS: readonly { cells: string; heads: readonly string[]; rows: () => ResourceRow[] }[] = [
  { cells: '78fr 33fr 35fr 100fr', heads: ['MainControl_lblTip23', 'command_4', 'command_6', 'MainControl_lblTip26'], rows: generalRows },
  { cells: '108fr 70fr 70fr', heads: ['army_1', 'command_5', 'army_2'], rows: armyRows },
  { cells: '70fr 178fr', heads: [], rows: bonusRows },
];

/** The lord and his city, beside the city's scene. */
export class ResourceView extends Component {
  declare headimg: HeadImage;
  declare _btnLord: Button;
  declare _txtPlayer: Label;
  declare _txtTitle: Label;
  declare _txtExchange: Label;
  declare _txtRank: Label;
  declare _txtUnion: Label;
  declare _txtUnionTitle: Label;
  declare _txtPopulation: Label;
  declare _txtRest: Label;
  declare _txtFaith: Label;
  declare _txtTax: Label;
  declare _txtNotice: Label;
  declare lblTimer: Label;
  declare _comboCity: ComboBox<{ type: number; label: string }>;
  declare _panel: Group;
  declare _tabs: TabBar;
  declare _rows: Group;
  declare _listRes: List<ResourceRow>;
  declare _checkTip: CheckBox;
  declare _btnLoyalty: Button;
  declare btnReturn: Button;
  declare _btnGather: Button;
  declare _btnLocker: Button;
  declare _btnMusic: Button;
  declare _btnSetting: Button;

  constructor() {
    super();
    listen(this, ShopEventType.REFRESH_MONEY, this.refreshUserInfo);
    listen(this, UnionEventType.REFRESH_UNION_VIEW, this.refreshUserInfo);
    for (const event of [UserInfoEventType.NET_COMM_BASEINFO_REPLAY, UserInfoEventType.NET_COMM_CITYINFO_REPLAY, UserInfoEventType.UPDATE_NICKNAME, UserInfoEventType.NET_COMM_CHANGEUSERHEAD_REPLAY, UserInfoEventType.NET_COMM_CITYRENAME_REPLAY]) {
      listen(this, event, this.refreshUserInfo);
    }
    listen(this, UserInfoEventType.REFRESH_USER_CITY_SCENE, this.refreshCityList);
    listen(this, UserInfoEventType.UPDATE_LOCKER_STATE, this.refreshLockerState);
    listen(this, UserInfoEventType.SWITCH_USER_CITY, ({ id }) => this.switchCity(id));
    listen(this, InsideEventType.NET_COMM_SOURCEINFO_REPLAY, this.refreshSource);
    listen(this, OperatorEventType.OPERATOR_SHOW_NOTICE, this.refreshNotice);
    whenArmiesChange(this, this.refreshList);
    this.on('added', () => TimerManager.instance.doLoop(1000, this.tick, this));
    this.on('removed', () => TimerManager.instance.clearAllTimer(this));
  }

  protected override childrenCreated(): void {
    for (const [name, , , , hostId] of GOODS) {
      this.partNamed<Button>(`_btn${name}Up`).on('tap', () => this.speedUp(hostId));
    }
    this._btnLord.on('tap', () => WndUtils.openByEvent(UserInfoEventType.OPEN_USERINFO, UserInfoWinType.UserInfo_Wnd));
    this._tabs.on('itemTap', () => {
      this._listRes.selectedIndex = 0;
      this.refreshList();
    });
    this._comboCity.on('change', () => {
      const { type } = this._comboCity.selectedItem!;
      if (type !== UserInfoModel.objCity.nId) this.switchCity(type);
      // Who is in a battle stays where he is.
      this.refreshCityList();
    });
    this._checkTip.selected = OperatorDataCache.instance.checkTipSelected;
    this._checkTip.on('change', () => {
      OperatorDataCache.instance.checkTipSelected = this._checkTip.selected;
      announce(OperatorEventType.OPERATOR_REFRESH_LV);
    });
    this._btnLoyalty.on('tap', () => {
      const { nId: cityId, strName: cityName, nPopulation: cityPop, nRice: cityRice } = UserInfoModel.objCity;
      WndUtils.openByEvent(UserInfoEventType.OPEN_USERINFO, UserInfoWinType.CityDonation_Wnd, { cityId, cityName, cityPop, cityRice });
    });
    this.btnReturn.on('tap', () => WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE));
    this._btnGather.on('tap', this.onGather, this);
    this._btnLocker.on('tap', this.openLocker, this);
    for (const button of [this._btnMusic, this._btnSetting]) {
      button.on('tap', () => WndUtils.openByEvent(UserInfoEventType.OPEN_USERINFO, UserInfoWinType.UserSetting_Wnd));
    }
    this._txtNotice.visible = false;
    this._tabs.selectedIndex = StageManager.instance.stage.near ? 0 : 1;
    this.refreshUserInfo();
    this.refreshLockerState();
    this.refreshSource();
  }

  /** Gold lords alone see all their cities at once. */
  private onGather(): void {
    if (hasGoldCard()) WndUtils.openByEvent(BrowseEventType.OPEN_BROWSE, BrowseWinType.Browse_Wnd);
    else hint('gather_vip_required');
  }

  private tick(): void {
    if (this.visible) this.lblTimer.text = GlobalObject.currentTimeString;
  }

  private refreshUserInfo(): void {
    const { strNickName, strUnionName, nMark, nRanking, nPic, nUnionLv } = UserInfoModel;
    this._txtPlayer.text = strNickName;
    this._txtUnion.text = strUnionName || sentence('command_36');
    this.show('_txtExchange', nMark);
    this._txtRank.text = nRanking;
    this.headimg.source = `head_${nPic}`;
    this._txtTitle.text = Ini_Rules.ruleLevelXml.title[UserInfoUtils.getUserLv(nMark)]?.strTitle ?? '';
    this._txtUnionTitle.text = nUnionLv >= 1 && nUnionLv <= 4 ? sentence(`union_lv_${nUnionLv}`) : sentence('command_36');
    this.refreshCityList();
  }

  private refreshCityList(): void {
    this._comboCity.dataProvider = CityArrModel.arrCitys.map(({ id, label }) => ({ type: id, label }));
    this._comboCity.selectedIndex = Math.max(0, CityArrModel.arrCitys.findIndex(({ id }) => id === UserInfoModel.objCity.nId));
  }

  private refreshSource(): void {
    const city = UserInfoModel.objCity;
    for (const [name, stock, output, cap] of GOODS) {
      this.show(`_txt${name}`, city[stock], cap && city[stock] > city[cap] ? 'bad' : '');
      const income = Math.floor(city[output]);
      this.show(`_txt${name}Output`, income, income > 0 ? 'good' : 'bad', income > 0 ? '+' : '');
    }
    this._txtPopulation.text = city.nPopulation;
    this.show('_txtRest', city.nPopulatSpare, city.nPopulatSpare > 0 ? '' : 'bad');
    this._txtFaith.text = city.nLoyal;
    this._txtTax.text = `${city.nTaxRate}%`;
    this.refreshList();
  }

  private show(part: string, value: number, style = '', sign = ''): void {
    const label = this.partNamed<Label>(part);
    const whole = Math.floor(value);
    label.text = `${sign}${whole < LONG ? whole : NumberUtils.numToDotString(whole, true)}`;
    label.style = style;
  }

  private refreshList(): void {
    this._panel.element.classList.toggle('listing', this._tabs.selectedIndex > 0);
    const { cells, heads, rows } = TABS[Math.max(0, this._tabs.selectedIndex - 1)];
    this._rows.cells = cells;
    [0, 1, 2, 3].forEach((i) => {
      const head = this.partNamed<Label>(`_head${i}`);
      head.included = i < heads.length;
      head.text = heads[i] ? sentence(heads[i]) : '';
    });
    const { selectedIndex } = this._listRes;
    this._listRes.dataProvider = rows();
    this._listRes.selectedIndex = Math.max(0, selectedIndex);
  }

  private refreshLockerState(): void {
    this._btnLocker.element.classList.toggle('on', UserInfoModel.bSetted || UserInfoModel.bProtected);
  }

  private refreshNotice(notice?: Notice): void {
    this._txtNotice.visible = !!notice;
    if (notice) this._txtNotice.text = notice.item;
  }

  private switchCity(id: number): void {
    announce(CityEventType.MSG_SWITCH_CITY, { id });
  }

  private speedUp(hostId: number): void {
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, { command: 'NET_COMM_PROPUSE_DELAYTYPE', hostId, time: 0 });
  }

  private openLocker(): void {
    if (UserInfoModel.bTempOff) Alert.showMsg(sentence('Locker_Main'));
    else WndUtils.openByEvent(LockerEventType.OPEN_LOCKER, UserInfoModel.bSetted ? LockerWinType.LockerLoginPassword_Wnd : LockerWinType.LockerSetPassword_Wnd);
  }
}
