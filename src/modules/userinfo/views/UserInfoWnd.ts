/*
 * Shows the player's own record beside the list of his cities, and lets him rename himself, change
 * his portrait, and enter or abandon a city. The window takes its texts from UserInfoModel and
 * CityArrModel: updateWindow paints what is at hand and sends requests, and the listeners set in
 * initView repaint single parts as notices arrive. A city row acts on its own; it announces a
 * switch or asks the server to destroy the city, and does not touch the window's labels or list.
 */
import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import { CityArrModel } from '../../../models/CityArrModel';
import type { CityInfo } from '../../../models/CityInfo';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List, type TabBar } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { tell } from '../../../ui/alerts/hints';
import { groundOf, keeps, portraitOf, protectedDays, stateText } from '../lordFacts';
import { UserInfoEventType } from '../UserInfoEventType';
import { UserInfoUtils } from '../UserInfoUtils';
import { UserInfoWinType } from '../UserInfoWinType';

/** A city of his own, on its piece of the map. */
export class UserCityItem extends ItemRenderer<CityInfo> {
  declare land: Picture;
  declare city: Picture;
  declare _colName: Label;
  declare _colPos: Label;
  declare _colTerra: Label;
  declare _btnSwitch: Button;
  declare _btnDestroy: Button;

  /**
   * The handlers read this.data at the moment of the tap, so binding them once serves whichever
   * city the row shows by then.
   */
  protected override childrenCreated(): void {
    this._btnSwitch.on('tap', this.enterCity, this);
    this._btnDestroy.on('tap', this.abandon, this);
  }

  protected override dataChanged(): void {
    const { nId, strName, nXPos, nYPos } = this.data;
    const ground = groundOf(this.data);
    this.land.source = ground.picture;
    // The main city has a picture of its own; the others share three by id, so id 7 gives
    // map_city2 and id 9 gives map_city1.
    this.city.source = CityArrModel.isMainCity(nId) ? 'map_maincity' : `map_city${1 + (nId % 3)}`;
    this._colName.text = strName;
    this._colPos.text = `(${nXPos},${nYPos})`;
    this._colTerra.text = ground.name;
  }

  private enterCity(): void {
    const id = this.data.nId;
    // The city he is already in needs no switch, so the window just closes; for another one only
    // the notice goes out.
    if (id === UserInfoModel.objCity.nId) WndUtils.closeByEvent(UserInfoEventType.OPEN_USERINFO, UserInfoWinType.UserInfo_Wnd);
    else announce(UserInfoEventType.SWITCH_USER_CITY, { id });
  }

  private abandon(): void {
    // Id and name are taken before the question is put, so the answer still concerns this city if
    // the row is given other data meanwhile.
    const { nId: destroyId, strName: title } = this.data;
    // The third value is the city where the general nTownGen stands, undefined when no such
    // general is found. Whatever keeps returns is told to the player, and then neither question
    // nor request follows.
    const refusal = keeps(destroyId, UserInfoModel.objCity.nId, GeneralArrModel.getGeneralById(UserInfoModel.nTownGen)?.nCity);
    if (refusal) return tell(refusal);
    Alert.confirm(sentence('Widget_CityDestroy_lblTip2'), () => ask('NET_COMM_CITYDESTROY', { destroyId }), { title });
  }
}

/** The lord at his desk: what he is, and his cities. */
export class UserInfoWnd extends NormalWnd {
  declare _switch: TabBar;
  declare _userGroup: Group;
  declare _cityGroup: Group;
  declare _list: List<CityInfo>;
  declare _imgHead: Picture;
  declare btnChange: Button;
  declare changeHead: Button;
  declare lblName: Label;
  declare lblUnion: Label;
  declare lblLv: Label;
  declare lblRanking: Label;
  declare lblMark: Label;
  declare lblCityNum: Label;
  declare lblPopTotal: Label;
  declare lblGenTotal: Label;
  declare lblState: Label;
  declare lblLastMarkMonth: Label;
  declare lblLastMarkDay: Label;
  declare lblCreatTime: Label;

  protected override initView(): void {
    super.initView();
    this._switch.on('change', this.showTab, this);
    this.btnChange.on('tap', this.rename, this);
    this.changeHead.on('tap', () => WndUtils.openByEvent(UserInfoEventType.OPEN_USERINFO, UserInfoWinType.ChangeHead_Wnd));
    this.listen(UserInfoEventType.UPDATE_TOTAL_DATA, ({ pop, gen }) => this.showTotals(pop, gen));
    // monthRepute is rounded before showGrowth subtracts it: 950.4 counts as 950.
    this.listen(UserInfoEventType.UPDATE_LAST_MARK, ({ monthRepute, score }) => this.showGrowth(Math.round(monthRepute), score));
    this.listen(UserInfoEventType.UPDATE_NICKNAME, () => (this.lblName.text = UserInfoModel.strNickName));
    this.listen(UserInfoEventType.NET_COMM_CHANGEUSERHEAD_REPLAY, this.showHead);
    this.listen(UserInfoEventType.NET_COMM_CITYINFO_REPLAY, this.showCities);
    this.listen(UserInfoEventType.NET_COMM_BASEINFO_REPLAY, this.showStanding);
  }

  protected override updateWindow(): void {
    ask('NET_COMM_TOTALINFO');
    this.showTab();
    this.showCities();
    // Zeros stand in for the totals until UPDATE_TOTAL_DATA brings the numbers.
    this.showTotals(0, 0);
    this.showGrowth(0, 0);
    this.showHead();
    this.showStanding();
    const { strNickName, strUnionName, strCreatTime, nState, infoRedName } = UserInfoModel;
    this.lblName.text = strNickName;
    this.lblUnion.text = strUnionName || sentence('command_36');
    this.lblCreatTime.text = strCreatTime;
    // The days of protection go in as a function, so they are reckoned only if stateText calls it.
    // When it returns null or undefined, the label keeps the text it had.
    this.lblState.text = stateText(nState, infoRedName.bRedName, () => protectedDays(strCreatTime, WorldTimer.getTime())) ?? this.lblState.text;
  }

  /**
   * Runs on opening and again at every base info notice, so level, ranking and repute change
   * together. The growth is asked for anew each time, since it is measured against nMark.
   */
  private showStanding(): void {
    const { nMark, nRanking } = UserInfoModel;
    const title = Ini_Rules.ruleLevelXml.title[UserInfoUtils.getUserLv(nMark)];
    this.lblLv.text = `${title.strTitle}     ${title.strRank}`;
    this.lblRanking.text = nRanking;
    this.lblMark.text = nMark;
    ask('NET_COMM_LASTMARK');
  }

  private showTab(): void {
    // Only index 1 shows the cities; any other index, even none chosen, shows the lord himself.
    const cities = this._switch.selectedIndex === 1;
    this._userGroup.visible = !cities;
    this._cityGroup.visible = cities;
  }

  private showCities(): void {
    // The entries of arrCitys wrap the records that the rows need. map builds a new array each
    // time, so the list never holds the model's own.
    const cities = CityArrModel.arrCitys.map(({ data }) => data);
    this._list.dataProvider = cities;
    this.lblCityNum.text = cities.length;
  }

  private showHead(): void {
    this._imgHead.source = portraitOf(UserInfoModel.nPic);
  }

  private showTotals(people: number, generals: number): void {
    this.lblPopTotal.text = people;
    this.lblGenTotal.text = generals;
  }

  /** What has grown since the repute was last counted. */
  private showGrowth(counted: number, score: number): void {
    // With nMark at 1200 and 950 counted, 250 is shown; with 0 counted, as on opening, the whole
    // of nMark.
    this.lblLastMarkMonth.text = UserInfoModel.nMark - counted;
    this.lblLastMarkDay.text = score;
  }

  private rename(): void {
    // Nothing is sent from here: the window that opens receives the message's name and a param
    // whose name is still empty.
    WndUtils.openByEvent(UserInfoEventType.OPEN_USERINFO, UserInfoWinType.Rename_Wnd, {
      kind: ConstantGlobal.PROP_JUNZHUMINGPIAN, name: UserInfoModel.strNickName, event: 'NET_COMM_PLAYERRENAME', param: { name: '' },
    });
  }
}
