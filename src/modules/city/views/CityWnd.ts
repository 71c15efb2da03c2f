import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { CityArrModel, type CityEntry } from '../../../models/CityArrModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { CityEventType } from '../CityEventType';
import { CityWinType } from '../CityWinType';

/** The player's cities; a touch takes him to one. */
export class CityWnd extends NormalWnd {
  declare citys: List<CityEntry>;

  protected override updateWindow(): void {
    this.citys.dataProvider = CityArrModel.arrCitys;
    this.citys.selectedIndex = CityArrModel.arrCitys.findIndex(({ id }) => id === UserInfoModel.objCity.nId);
  }
}

const ICONS = ['map_city2', 'map_maincity', 'map_kingcity2'];

export class CityListItem extends ItemRenderer<CityEntry> {
  declare icon: Picture;
  declare lblName: Label;
  declare lblPos: Label;

  protected override childrenCreated(): void {
    this.on('tap', () => {
      if (this.data.id === UserInfoModel.objCity.nId) WndUtils.closeByEvent(CityEventType.OPEN_CITY, CityWinType.City_Wnd);
      else announce(CityEventType.MSG_SWITCH_CITY, { id: this.data.id });
    });
  }

  protected override dataChanged(): void {
    const { name, pos, data } = this.data;
    this.lblName.text = name;
    this.lblPos.text = pos.trim();
    this.icon.source = ICONS[Math.min(data.nKind, 2)];
  }
}
