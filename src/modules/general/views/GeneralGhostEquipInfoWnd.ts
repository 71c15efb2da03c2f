import { NormalWnd } from '../../../core/NormalWnd';
import { everySecond } from '../../../core/everySecond';
import { ask } from '../../../models/ask';
import { isMet, itemCost, stockCost } from '../../../models/costs';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { TimeUtils } from '../../../models/TimeUtils';
import { WingEquipData } from '../../../models/WingEquipData';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import type { Slot } from '../../../ui/controls/Slot';
import type { GearMirror } from '../../../ui/gear/GearMirror';
import { chooseWing } from '../../../ui/gear/GeneralGhostEquipItem';
import { wingGood } from '../../../ui/gear/wings';
import { wingLines } from '../../../ui/tips/WingTip';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ShopUtils } from '../../shop/ShopUtils';
import { speedUp } from '../../wingequip/speedUp';
import { WingEquipEventType } from '../../wingequip/WingEquipEventType';
import { GeneralEventType } from '../GeneralEventType';

/** The wing that a general wears, spread behind him. */
export class GeneralGhostEquipInfoWnd extends NormalWnd<{ equipId: number }> {
  declare mirror: GearMirror;
  declare img: Slot;
  declare labName: Label;
  declare labBindGen: Label;
  declare lblTxt: Label;
  declare lblUpgrade: Label;
  declare lblCondiction: Label;
  declare lblWood: Label;
  declare lblProp: Label;
  declare labResTime: Label;
  declare labTrainTime: Label;
  declare btnLvUp: Button;
  declare btnSpeedUp: Button;
  declare btnReplace: Button;
  private equipId = 0;

  protected override initView(): void {
    super.initView();
    this.btnLvUp.on('tap', this.upgrade, this);
    this.btnSpeedUp.on('tap', () => this.wing && speedUp(this.wing));
    this.btnReplace.on('tap', () => chooseWing('NET_COMM_GENERAL_REPLACE_WING'));
    this.listen(GeneralEventType.REFRESH_GENERAL_VIEW, this.refreshView);
    whenStocksChange(this, this.refreshView);
    this.listen(WingEquipEventType.GENERAL_WING_REFRESH, (param) => {
      this.equipId = param?.equipId ?? this.equipId;
      this.refreshView();
    });
  }

  protected override updateWindow({ equipId }: { equipId: number }): void {
    this.equipId = equipId;
    this.refreshView();
  }

  private get wing(): WingEquipData | undefined {
    return WingEquipData.getWingEquipDataByID(this.equipId);
  }

  refreshView(): void {
    const { wing } = this;
    const rule = wing && Ini_Rules.ruleWingConditionDic[wing.nType];
    const item = wing && Ini_Rules.rulePropDict[wing.nType];
    if (!rule || !item) return;
    const wearer = GeneralArrModel.getGeneralById(wing.nTieGen);
    this.mirror.showAdorned(wearer, `wings_${item.nPic}`);
    this.img.good = wingGood(wing.nId);
    this.labName.text = sentence('Widget_HorseTip_4', item.strName, wing.nLevel);
    this.labBindGen.text = sentence('Widget_EquipInterfaceItem_wing_5') + (wearer?.strName ?? sentence('command_36'));
    this.lblTxt.text = sentence('Widget_HorseTip_5', item.strIntro);
    for (const { part, text, growth } of wingLines(wing, rule)) {
      this.partNamed<Label>(part).text = text;
      this.partNamed<Label>(`${part}Add`).text = sentence('Widget_HorseTip_3_5') + growth;
    }
    this.showUpgrade(wing, !!wearer, wing.nLevel >= rule.nTopLV);
  }

  private showUpgrade(wing: WingEquipData, isWorn: boolean, isTop: boolean): void {
    const cost = isWorn && !isTop ? wing.outputMaterialsForUpgrade() : undefined;
    const isRising = !!cost && wing.nDelay > 0;
    this.lblUpgrade.visible = isWorn && isTop;
    for (const part of [this.lblCondiction, this.lblWood, this.lblProp]) part.visible = !!cost;
    this.labResTime.visible = this.btnLvUp.included = !!cost && !isRising;
    this.labTrainTime.visible = this.btnSpeedUp.included = isRising;
    this.btnReplace.included = isWorn;
    everySecond(this, this.showTime);
    if (!cost) return;
    this.lblWood.text = sentence('Widget_ArmyCondiction_lblTip3') + cost.nWood;
    this.lblWood.style = isMet(stockCost('nWood', cost.nWood)) ? 'defaultsy_28' : 'defaultsy_17';
    this.lblProp.text = sentence('Widget_Unique_9') + cost.nPropNum;
    this.lblProp.style = isMet(itemCost(ConstantGlobal.PROP_SJLZ, cost.nPropNum)) ? 'defaultsy_28' : 'defaultsy_17';
    this.labResTime.text = sentence('Widget_ArmyCondiction_lblTip8') + TimeUtils.getLen(cost.nTime);
  }

  /** The game counts the seconds, and asks for the completion. */
  private showTime(): boolean {
    const left = this.wing?.nDelay ?? 0;
    if (left > 0) this.labTrainTime.text = sentence('CommandingRoomUI_lblTip') + TimeUtils.getLen(left);
    return left > 0;
  }

  private upgrade(): void {
    const { wing } = this;
    const cost = wing?.outputMaterialsForUpgrade();
    if (!wing || !cost) return;
    if (!isMet(stockCost('nWood', cost.nWood))) return hint('Equip_upgrade_woodlack');
    if (!ShopUtils.has(ConstantGlobal.PROP_SJLZ, cost.nPropNum, sentence('Prop_SJLZ_lack'), ConstantGlobal.SHOP_JUNZHUBAOWU)) return;
    const question = sentence('Equip_upgrade_msgForWingEquip', wing.nLevel + 1, cost.nWood, cost.nPropNum, TimeUtils.getLen(cost.nTime));
    Alert.confirm(question, () => ask('NET_COMM_WING_GOD_EQUIP_UPGRADE', { id: wing.nId }));
  }
}
