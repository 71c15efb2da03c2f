import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { towerFactor } from '../../../rules/limits';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { bonusOf, heldFor, soulOf, yieldOf, type DominCityInfo } from '../cities';
import { DominEventType } from '../DominEventType';
import { raisePrice } from '../DominProxy';
import { chooseTruce } from '../truces';
import type { CityGifts } from './CityGifts';
import type { CityVista } from './CityVista';

const SKY_TOWER = 2;
/** The markets of the world's cities are the third kind. */
const MARKET = 3;

/** One of the player's cities: what it brings, and what can be made of it. */
export class DominMyCityWnd extends NormalWnd<DominCityInfo> {
  declare vista: CityVista;
  declare gifts: CityGifts;
  declare _label1: Label;
  declare _label2: Label;
  declare _label3: Label;
  declare _label4: Label;
  declare _label7: Label;
  declare _btnShop: Button;
  declare _btnNoWar: Button;
  declare _btnUpGrade: Button;
  private kind = 0;

  protected override initView(): void {
    super.initView();
    this._btnShop.on('tap', () => ask('NET_COMM_NPCSHOP_ITEM', { type: MARKET, level: this.data.nLevel }));
    this._btnNoWar.on('tap', () => chooseTruce(this.data.nLevel));
    this._btnUpGrade.on('tap', this.onUpGrade, this);
    this.listen(DominEventType.NET_COMM_DOMIN_MAP_UPGRADE_REPLAY, ({ nLevel, nKind }) => nLevel === this.data.nLevel && this.refreshGrade(nKind));
  }

  protected override updateWindow(city: DominCityInfo): void {
    const { nLevel, nKind } = city;
    const { amount, resource } = yieldOf(nLevel, nKind);
    this._label1.markup = sentence('Domin_NoWar_7', bonusOf(nLevel, nKind));
    this._label2.markup = sentence('Domin_NoWar_2', amount, resource);
    this._label3.markup = sentence('Domin_NoWar_3', soulOf(city)) + (nKind > 0 ? `<font color='#00ff00'>X${towerFactor(nKind)}</font>` : '');
    this._label4.markup = sentence('Domin_NoWar_4', heldFor(city));
    this.gifts.show(city);
    this.refreshGrade(nKind);
  }

  private refreshGrade(kind: number): void {
    this.kind = kind;
    this.vista.show(this.data.nLevel, kind);
    this._btnUpGrade.included = this._label7.visible = kind < SKY_TOWER;
    this._label7.text = sentence(kind === 1 ? 'goddragon_10' : 'goddragon_9');
  }

  /** It is paid with ingots, or with gift money. */
  private onUpGrade(): void {
    const price = raisePrice(this.kind);
    const { nMoney, nPresent } = UserInfoModel;
    if (this.kind >= SKY_TOWER) return hint('Widget_BuiltCondition_lblTip4');
    if (Math.max(nMoney, nPresent) < price) return hint('godhorse_3');
    const pay = (answer: number): void => {
      const isIngots = answer === Alert.YES;
      if ((isIngots ? UserInfoModel.nMoney : UserInfoModel.nPresent) < price) return hint(isIngots ? 'godhorse_3' : 'godhorse_3_1');
      ask('NET_COMM_DOMIN_MAP_UPGRADE', { nLevel: this.data.nLevel, nPayType: isIngots ? 1 : 2 });
    };
    Alert.show(sentence(this.kind === 1 ? 'goddragon_12' : 'goddragon_11'), pay, { yesLabel: sentence('goddragon_16'), noLabel: sentence('goddragon_17') });
  }
}
