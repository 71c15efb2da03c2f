import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import type { BuildingLandData } from '../../../models/BuildingLandData';
import { CityArrModel } from '../../../models/CityArrModel';
import { PropDictModel } from '../../../models/PropDictModel';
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
import { hint } from '../../../ui/alerts/hints';
import { InsideEventType } from '../../inside/InsideEventType';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { ShopUtils } from '../../shop/ShopUtils';
import { isOutside, produceOf, type Produce } from '../cityFacts';
import { UserInfoEventType } from '../UserInfoEventType';
import { UserInfoWinType } from '../UserInfoWinType';

export class CitySourceItem extends ItemRenderer<Produce> {
  declare _colName: Label;
  declare _colRice: Label;
  declare _colWood: Label;
  declare _colIron: Label;

  protected override dataChanged(): void {
    const [caption, ...goods] = this.data;
    this._colName.text = sentence(caption);
    [this._colRice, this._colWood, this._colIron].forEach((label, i) => (label.text = goods[i]));
  }
}

export class CityBuildingItem extends ItemRenderer<BuildingLandData> {
  declare _colName: Label;
  declare _colStatus: Label;
  declare _colLv: Label;

  protected override dataChanged(): void {
    const { nBuildingType, nState, nLevel } = this.data;
    this._colName.text = Ini_Rules.ruleBuilding[nBuildingType]?.strName ?? '';
    this._colStatus.text = sentence(nState ? 'Dlg_CityInfo_display1' : 'command_7');
    this._colLv.text = nLevel;
  }
}

/** The current city: what it yields, and what stands in it. */
export class CityInfoWnd extends NormalWnd {
  declare barType: TabBar;
  declare _citySourceView: Group;
  declare _cityBuildingView: Group;
  declare _listSource: List<Produce>;
  declare _listInside: List<BuildingLandData>;
  declare _listOutside: List<BuildingLandData>;
  declare imgCity: Picture;
  declare lblCity: Label;
  declare lblPopTotal: Label;
  declare lblPopSpare: Label;
  declare lblLoyal: Label;
  declare btnRename: Button;
  declare btnSetMain: Button;
  declare btnContribute: Button;
  declare btnBuild: Button;

  protected override initView(): void {
    super.initView();
    this.imgCity.source = 'war_city_own';
    this.barType.on('change', this.showTab, this);
    this.btnRename.on('tap', this.rename, this);
    this.btnSetMain.on('tap', this.setMain, this);
    this.btnContribute.on('tap', this.giveAlms, this);
    this.btnBuild.on('tap', this.hireBuilders, this);
    this.listen(UserInfoEventType.NET_COMM_RESADDINFO_REPLAY, (reply) => {
      if (reply.cityId === UserInfoModel.objCity.nId) this._listSource.dataProvider = produceOf(reply);
    });
    this.listen(InsideEventType.NET_COMM_SOURCEINFO_REPLAY, this.fill);
    this.listen(UserInfoEventType.NET_COMM_CITYRENAME_REPLAY, this.showPeople);
  }

  protected override updateWindow(): void {
    ask('NET_COMM_RESADDINFO');
    this.fill();
  }

  private fill(): void {
    this.showTab();
    this.showPeople();
  }

  private showPeople(): void {
    const { strName, nPopulation, nPopulatSpare, nLoyal } = UserInfoModel.objCity;
    this.lblCity.text = strName;
    this.lblCity.element.classList.toggle('long', strName.length > 4);
    this.lblPopTotal.text = nPopulation;
    this.lblPopSpare.text = nPopulatSpare;
    this.lblLoyal.text = nLoyal;
  }

  private showTab(): void {
    const { selectedIndex } = this.barType;
    this._citySourceView.visible = selectedIndex !== 1;
    this._cityBuildingView.visible = selectedIndex === 1;
    const { arrBuildings } = BuildingArrModel.getInstance();
    this._listOutside.dataProvider = arrBuildings.filter(isOutside);
    this._listInside.dataProvider = arrBuildings.filter((building) => !isOutside(building));
  }

  private rename(): void {
    WndUtils.openByEvent(UserInfoEventType.OPEN_USERINFO, UserInfoWinType.Rename_Wnd, {
      kind: ConstantGlobal.PROP_CHENGCHIMINGPIAN, name: UserInfoModel.objCity.strName, event: 'NET_COMM_CITYRENAME', param: { name: '' },
    });
  }

  private setMain(): void {
    const { nId, nMapLocate } = UserInfoModel.objCity;
    if (CityArrModel.isMainCity(nId)) return hint('Dlg_CityInfo_onSetMainCity_2');
    if (nMapLocate !== ConstantGlobal.MAPINDEX_CHINA) return hint('Dlg_CityInfo_onSetMainCity_3');
    Alert.confirm(sentence('Dlg_CityInfo_onSetMainCity'), () => {
      const item = ConstantGlobal.PROP_ZHUCHENGLING;
      if (PropDictModel.bHavePorpByType(item)) ask('NET_COMM_PROPUSE_SETMAINCITY');
      else ShopUtils.show(sentence('Dlg_PropConsume_onPropClick_2'), ConstantGlobal.SHOP_CHENGCHIJIANSHE, item);
    });
  }

  private giveAlms(): void {
    const { nId: cityId, strName: cityName, nPopulation: cityPop, nRice: cityRice } = UserInfoModel.objCity;
    WndUtils.openByEvent(UserInfoEventType.OPEN_USERINFO, UserInfoWinType.CityDonation_Wnd, { cityId, cityName, cityPop, cityRice });
  }

  /** Items that let more be built at once. */
  private hireBuilders(): void {
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, {
      command: 'NET_COMM_PROPUSE_DELAYTYPE', hostId: ConstantGlobal.SCIENCETYPE_BUILTTEAM, time: 0,
    });
  }
}
