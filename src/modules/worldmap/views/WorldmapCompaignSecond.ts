import { CityArrModel, type CityEntry } from '../../../models/CityArrModel';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { hasGoldCard } from '../../../models/goldCard';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { hint } from '../../../ui/alerts/hints';
import { WorldmapMediator } from '../WorldmapMediator';

const WITH_SECOND: readonly number[] = [C.CAMPAIGN_TYPE_ROB, C.CAMPAIGN_TYPE_MATCH_ATK, C.CAMPAIGN_TYPE_MATCH_WIT];

/** Another city of the player's, and who can go from there. */
export class WorldmapCompaignSecondItem extends ItemRenderer<CityEntry> {
  declare cityName: Label;
  declare genName: Label;

  protected override dataChanged(): void {
    this.cityName.text = this.data.name;
    this.genName.text = GeneralArrModel.getCanCampaignGenByCityId(this.data.id).map(({ strName }) => strName).join('、');
  }
}

/** The city whose generals march along as a second army. Whoever holds a gold card may name one. */
export class WorldmapCompaignSecond extends Component {
  declare _list: List<CityEntry>;

  protected override childrenCreated(): void {
    this._list.selectable = false;
    this._list.on('itemTap', (e) => this.choose(e.data!.index));
    this.on('added', this.forget, this).on('removed', this.forget, this);
  }

  /** To be called at each opening of the window. */
  openWorldMap(): void {
    this._list.dataProvider = CityArrModel.upOthersCity(UserInfoModel.objCity.nId);
    this.forget();
  }

  upSecondStatus(type: number): void {
    this.visible = WITH_SECOND.includes(type);
  }

  private choose(index: number): void {
    if (!hasGoldCard()) {
      hint('Dlg_Campaign_onCampaign_24');
      return this.forget();
    }
    this._list.selectedIndex = index;
    WorldmapMediator.secondCityId = this._list.selectedItem!.id;
  }

  private forget(): void {
    this._list.selectedIndex = -1;
    WorldmapMediator.secondCityId = 0;
  }
}
