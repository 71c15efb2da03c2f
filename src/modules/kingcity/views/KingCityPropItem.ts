import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { awardOf, giftOf, type Award } from '../awards';

/** Something that was won. An empty cell takes no room. */
export class KingCityPropItem extends Component {
  declare imgProp: PictureFrame;
  declare lblName: Label;
  declare lblProperty: Label;

  setData(awardType: number, kind?: number, isSoul?: boolean): void {
    this.show(awardOf(awardType, kind, isSoul));
  }

  setGift(itemId: number, count: number): void {
    this.show(giftOf(itemId, count));
  }

  private show(award: Award | undefined): void {
    this.included = !!award;
    if (!award) return;
    this.imgProp.good = award;
    this.lblName.text = award.name;
    this.lblProperty.text = award.property;
  }
}
