import { WndUtils } from '../../../core/WndUtils';
import type { Adjutant } from '../../../models/Adjutant';
import { ask } from '../../../models/ask';
import type { GeneralData } from '../../../models/GeneralData';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { openingCost } from '../../../rules/adjutants';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { AdjutantDataCache } from '../../adjutant/AdjutantDataCache';
import { AdjutantEventType } from '../../adjutant/AdjutantEventType';
import { AdjutantWinType } from '../../adjutant/AdjutantWinType';
import { ShopUtils } from '../../shop/ShopUtils';
import { dismissAdjutant } from '../actions';
import { GeneralDataCache } from '../GeneralDataCache';

/** A general's place for an adjutant: locked, free, or taken. */
export class GeneralAdjutantItem extends Component {
  declare _lblType: Label;
  declare _lblName: Label;
  declare _imgGeneral: Picture;
  declare _imgNone: Picture;
  declare _imgLock: Picture;
  declare _btnTieOn: Button;
  declare _btnTieOff: Button;
  declare _btnActivity: Button;
  private kind = 0;
  private general!: GeneralData;
  private adjutant?: Adjutant;

  constructor() {
    super();
    this.touchEnabled = true;
  }

  protected override childrenCreated(): void {
    this._btnActivity.on('tap', this.activate, this);
    this._btnTieOn.on('tap', this.appoint, this);
    this._btnTieOff.on('tap', () => dismissAdjutant(this.general, this.kind));
    this.on('tap', (e) => e.target === this && this.tell());
  }

  refreshItem(kind: number, general: GeneralData): void {
    Object.assign(this, { kind, general });
    this._lblType.text = AdjutantDataCache.getTypeName(kind);
    this.removeShow();
  }

  addShow(adjutant: Adjutant): void {
    this.fill(adjutant);
  }

  removeShow(): void {
    this.fill();
  }

  private fill(adjutant?: Adjutant): void {
    this.adjutant = adjutant;
    this._imgGeneral.source = adjutant ? `general_whole_${Ini_Rules.ruleGeneralDict[adjutant.type]?.nGenPic}` : '';
    this._lblName.text = adjutant?.name ?? '';
    this._lblName.visible = this._btnTieOff.visible = !!adjutant;
    this._imgNone.visible = !adjutant;
    this._btnTieOn.visible = !adjutant && this.isOpen;
    this._btnActivity.visible = this._imgLock.visible = !adjutant && !this.isOpen;
  }

  private get bit(): number {
    return AdjutantDataCache.instance.attrType(this.kind);
  }

  private get isOpen(): boolean {
    return (this.general.nAdjutant & this.bit) > 0;
  }

  private get isAway(): boolean {
    return this.general.nState === C.GEN_STATE_CAMPAIGN;
  }

  private tell(): void {
    const { adjutant, kind } = this;
    if (adjutant) WndUtils.openByEvent(AdjutantEventType.OPEN_ADJUTANT, AdjutantWinType.AdjutantInfo_Wnd, { kind, adjutantData: adjutant });
    else hint(this.isOpen ? 'Widget_AdjutantItem_12_1' : 'Widget_AdjutantItem_12', AdjutantDataCache.getTypeName(kind));
  }

  private activate(): void {
    const { nId: tieGen, nAdjutantFlag, adjutantOpenNum } = this.general;
    if (this.isAway) return hint('Widget_AdjutantItem_1');
    if (nAdjutantFlag === 1) return hint('Widget_AdjutantItem_2');
    const cost = openingCost(adjutantOpenNum, this.kind);
    const box = itemName(C.PROP_YGBH);
    if (!ShopUtils.has(C.PROP_YGBH, cost, sentence('Widget_AdjutantItem_3_1', cost, box), C.SHOP_JINENGBAOWU)) return;
    const order = { tieGen, adjutantType: this.bit };
    Alert.confirm(sentence('Widget_AdjutantItem_3', cost, box), () => ask('NET_COMM_ADJUTANT_OPEN', order));
  }

  private appoint(): void {
    if (this.general.nPos < 0) return hint('generalvice9');
    if (this.isAway) return hint('Widget_AdjutantItem_5');
    if (this.general.nAdjutantFlag === 1) return hint('Widget_AdjutantItem_6');
    GeneralDataCache.instance.currentAdjutantType = this.kind;
    WndUtils.openByEvent(AdjutantEventType.OPEN_ADJUTANT, AdjutantWinType.Adjutant_wnd);
  }
}
