import { NormalWnd } from '../../../core/NormalWnd';
import { everySecond } from '../../../core/everySecond';
import { ask } from '../../../models/ask';
import { isMet, itemCost, stockCost, type Cost } from '../../../models/costs';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { HorseArrModel } from '../../../models/HorseArrModel';
import { PropDictModel } from '../../../models/PropDictModel';
import { TimeUtils } from '../../../models/TimeUtils';
import { WingEquipData } from '../../../models/WingEquipData';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import { hint, tell } from '../../../ui/alerts/hints';
import type { Slot } from '../../../ui/controls/Slot';
import type { GearMirror } from '../../../ui/gear/GearMirror';
import { gearBonus } from '../../../ui/gear/kinds';
import { wingGood } from '../../../ui/gear/wings';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { PropDataCache } from '../../prop/PropDataCache';
import { ShopUtils } from '../../shop/ShopUtils';
import { speedUp } from '../../wingequip/speedUp';
import { HorseEventType } from '../HorseEventType';

const STATS = ['Force', 'Wit', 'Power', 'Command', 'Speed'] as const;
const PARTS = ['Force', 'Wit', 'Power', 'Command', 'Quick'] as const;

/** The sword of a god or the wings on a horse: at its level and at the next, and what leads there. */
export class HorseGhostEquipInfoWnd extends NormalWnd<{ equipId: number; kindId: number }> {
  declare mirror: GearMirror;
  declare img: Slot;
  declare labName: Label;
  declare lblType: Label;
  declare lblBinding: Label;
  declare lblTxt: Label;
  declare lblNextLv: Label;
  declare next: Group;
  declare lblCondiction: Label;
  declare lblUpgrade: Label;
  declare lblWood: Label;
  declare lblProp: Label;
  declare labResTime: Label;
  declare labTrainTime: Label;
  declare _btnUpgrade: Button;
  declare _btnAccelerate: Button;
  declare _btnTieoff: Button;

  protected override initView(): void {
    super.initView();
    this._btnUpgrade.on('tap', () => this.isHome('Widget_HorseEquipInterItem_10') && this.upgrade());
    this._btnAccelerate.on('tap', () => this.isHome('Widget_HorseEquipInterItem_10') && this.piece && speedUp(this.piece));
    this._btnTieoff.on('tap', () => this.isHome('Widget_HorseEquipInterItem_5') && this.takeOff());
    this.listen(HorseEventType.REFRESH_HORSE_VIEW, this.refreshView);
    whenStocksChange(this, this.refreshView);
  }

  protected override updateWindow(): void {
    this.refreshView();
  }

  private get piece(): WingEquipData | undefined {
    return WingEquipData.getWingEquipDataByID(this._data.equipId);
  }

  /** Who is on a campaign has his horse's gear with him. */
  private isHome(refusal: string): boolean {
    const rider = GeneralArrModel.getGeneralById(HorseArrModel.getHorseById(this.piece?.nTieHorse ?? -1)?.nGenId ?? -1);
    if (rider?.nState !== ConstantGlobal.GEN_STATE_CAMPAIGN) return true;
    hint(refusal);
    return false;
  }

  refreshView(): void {
    const { piece } = this;
    const item = piece && Ini_Rules.rulePropDict[piece.nType];
    if (!piece || !item) return;
    const kind = this._data.kindId % 10 === 6 ? PropDataCache.SWORD_TYPEID : PropDataCache.WING_TYPEID;
    const rises = piece.nLevel < Number(piece.outputConditionWingEquipData()?.nTopLV ?? 0);
    this.mirror.showAdorned(HorseArrModel.getHorseById(piece.nTieHorse), `${kind === PropDataCache.WING_TYPEID ? 'wings' : 'blade'}_${item.nPic}`);
    this.img.good = wingGood(piece.nId);
    this.labName.text = sentence('Widget_HorseTip_4', item.strName, piece.nLevel);
    this.lblType.text = sentence('Widget_EquipTip_display', sentence(`Widget_HorseEquipInterItem_${kind}`));
    this.lblBinding.text = sentence('Widget_EquipTip_display_3', sentence('Widget_EquipTip_init_4'));
    this.lblTxt.text = sentence('Widget_EquipTip_display_6', item.strIntro);
    PARTS.forEach((part, i) => {
      this.partNamed<Label>(`lbl${part}`).text = gearBonus(i + 1, Math.trunc(piece[`nCurrent${STATS[i]}`]));
      this.partNamed<Label>(`lblNext${part}`).text = gearBonus(i + 1, Math.trunc(piece[`nUpgrade${STATS[i]}`]));
    });
    this.lblNextLv.visible = this.next.visible = rises;
    this.showUpgrade(piece, rises);
  }

  private showUpgrade(piece: WingEquipData, rises: boolean): void {
    const isCarried = piece.nTieHorse !== -1;
    const cost = isCarried && rises ? piece.outputMaterialsForUpgrade() : undefined;
    const isRising = !!cost && piece.nDelay > 0;
    this.lblUpgrade.visible = isCarried && !rises;
    this.lblCondiction.visible = !!cost;
    const show = (label: Label, text: string, needed: Cost | undefined): void => {
      label.text = needed?.needed ? text : '';
      label.style = !needed || isMet(needed) ? 'defaultsy_28' : 'defaultsy_17';
    };
    show(this.lblWood, sentence('Widget_ArmyCondiction_lblTip3') + cost?.nWood, cost && stockCost('nWood', cost.nWood));
    show(this.lblProp, `${sentence('Widget_ShopBuy_lblTip2')}：${cost?.nPropName}×${cost?.nPropNum}`, cost && itemCost(cost.nProp, cost.nPropNum));
    this.labResTime.text = cost && !isRising ? sentence('Widget_LetterDetail_lblTip1') + TimeUtils.getLen(cost.nTime) : '';
    this._btnUpgrade.included = !!cost && !isRising;
    this._btnAccelerate.included = isRising;
    this._btnTieoff.included = isCarried;
    everySecond(this, this.showTime);
  }

  /** The game counts the seconds, and asks for the completion. */
  private showTime(): boolean {
    const left = this.piece?.nDelay ?? 0;
    this.labTrainTime.text = left > 0 ? sentence('CommandingRoomUI_lblTip') + TimeUtils.getLen(left) : '';
    return left > 0;
  }

  private upgrade(): void {
    const { piece } = this;
    const cost = piece?.outputMaterialsForUpgrade();
    if (!piece || !cost) return;
    if (cost.nProp && !PropDictModel.bHavePorpByType(cost.nProp, cost.nPropNum)) {
      return Alert.confirm(sentence('Widget_MixActivatorItem', cost.nPropName), () => ShopUtils.open(ConstantGlobal.SHOP_JUNZHUBAOWU, cost.nProp));
    }
    if (!isMet(stockCost('nWood', cost.nWood))) return tell('Equip_upgrade_woodlack');
    const gains = STATS.map((stat) => Math.trunc(piece[`nUpgrade${stat}`] - piece[`nCurrent${stat}`]).toFixed(1));
    const item = cost.nProp ? sentence('Special_Equip_upgrade_msg2', cost.nPropName, cost.nPropNum) : '';
    const question = sentence('Special_Equip_upgrade_msg1', piece.nLevel + 1, ...gains, cost.nWood, TimeUtils.getLen(cost.nTime) + item);
    Alert.confirm(question, () => ask('NET_COMM_WING_GOD_EQUIP_UPGRADE', { id: piece.nId }));
  }

  private takeOff(): void {
    const { piece } = this;
    if (!piece) return;
    const name = itemName(piece.nType);
    if (!ShopUtils.has(ConstantGlobal.PROP_XIEJIALING, 1, sentence('Widget_EquipInterfaceItem_btn_4', name), ConstantGlobal.SHOP_ZUOQIZHUANGBEI)) return;
    Alert.confirm(sentence('Widget_EquipInterfaceItem_btn_5', name, name), () => {
      this.close();
      ask('NET_COMM_HORSE_TAKEOFF_WING_EQUIP', { horseId: piece.nTieHorse, equipId: piece.nId });
    });
  }
}
