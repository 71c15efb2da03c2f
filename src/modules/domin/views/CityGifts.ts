import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { towerFactor } from '../../../rules/limits';
import { itemGood } from '../../../ui/controls/goods';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { ruleOf, soulOf, yieldOf, type DominCityInfo } from '../cities';

/** What a city brings its lord: goods by the hour, and the souls of a general. */
export class CityGifts extends Component {
  declare goods: PictureFrame;
  declare lblGoods: Label;
  declare soul: PictureFrame;
  declare lblSoul: Label;

  show(city: DominCityInfo): void {
    const { nLevel, nKind, nGenSoulType } = city;
    const { amount, resource } = yieldOf(nLevel, nKind);
    this.goods.good = itemGood(Number(ruleOf(nLevel)?.nResKind), '');
    this.lblGoods.text = `${resource}\n${amount}${sentence('npcAlert_lbl_2')}`;
    this.soul.source = `head_${Ini_Rules.ruleGeneralDict[nGenSoulType]?.nHeadPic}`;
    this.lblSoul.text = `${soulOf(city)}\n${sentence('CutPage_tip_31')}${nKind > 0 ? `X${towerFactor(nKind)}` : ''}`;
  }
}
