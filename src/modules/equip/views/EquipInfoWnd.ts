import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { isMet, type Cost } from '../../../models/costs';
import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { HorseArrModel } from '../../../models/HorseArrModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import { hint, tell } from '../../../ui/alerts/hints';
import type { Fact } from '../../../ui/controls/Fact';
import { gearGood } from '../../../ui/controls/goods';
import type { Inlay } from '../../../ui/controls/Inlay';
import type { Slot } from '../../../ui/controls/Slot';
import type { GearMirror } from '../../../ui/gear/GearMirror';
import { gearBonus, gearKind } from '../../../ui/gear/kinds';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { GeneralEventType } from '../../general/GeneralEventType';
import { HorseEventType } from '../../horse/HorseEventType';
import { PropDataCache } from '../../prop/PropDataCache';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { ShopUtils } from '../../shop/ShopUtils';
import { lacking, payerOf, upgradeCosts, type Piece } from '../upgrades';

interface Opened {
  /** 1 weapon to 5 shoes; of horses, 1 horseshoe to 5 stirrup. */
  kindId: number;
  equipId: number;
  forHorse: boolean;
}

/** A piece that a general or his horse wears, before the mirror that shows all of them. */
export class EquipInfoWnd extends NormalWnd<Opened> {
  declare mirror: GearMirror;
  declare img: Slot;
  declare labName: Label;
  declare lblTxt: Label;
  declare lblType: Label;
  declare lblAdd: Fact;
  declare lblLv: Label;
  declare lblBinding: Label;
  declare lblDurable: Label;
  declare lblRefine: Label;
  declare lblUpgrade: Label;
  declare lblCondiction: Label;
  declare lblGold: Label;
  declare lblExp: Label;
  declare lblProp: Label;
  declare stones: Inlay;
  declare btnLvUp: Button;
  declare btnInlay: Button;
  declare btnRepair: Button;
  declare btnTieoff: Button;

  protected override initView(): void {
    super.initView();
    this.btnLvUp.on('tap', this.upgrade, this);
    this.btnInlay.on('tap', this.inlay, this);
    this.btnRepair.on('tap', this.repair, this);
    this.btnTieoff.on('tap', this.takeOff, this);
    for (const event of [...HorseEventType.CHANGES, GeneralEventType.REFRESH_GENERAL_EQUIP]) this.listen(event, () => this.refreshView());
    whenStocksChange(this, this.refreshView);
  }

  protected override updateWindow(): void {
    this.refreshView();
  }

  private get piece(): Piece | undefined {
    const { forHorse, equipId } = this._data;
    return forHorse ? EquipmentDictModel.dictHorseEquip[equipId] : EquipmentDictModel.dictEquipment[equipId];
  }

  /** Goods that another reply has taken away leave the window as it was. */
  refreshView(): void {
    const { piece } = this;
    if (!piece) return;
    const { kindId, forHorse, equipId } = this._data;
    const rules = forHorse ? Ini_Rules.ruleHorseEquipDict : Ini_Rules.ruleEquipmentDict;
    const item = Ini_Rules.rulePropDict[piece.nType];
    const good = gearGood(piece);
    this.img.good = { ...good, holes: undefined };
    this.labName.text = `${item?.strName}(${piece.nLv}${sentence('Quenlor_comm_level')})`;
    this.labName.style = good.broken ? 'defaultsy_33' : 'defaultsy_8';
    this.lblTxt.text = sentence('Widget_EquipTip_display_6', item?.strIntro ?? '');
    this.lblType.text = sentence('Widget_EquipTip_display', gearKind(kindId, forHorse));
    this.lblAdd.text = sentence('Widget_EquipTip_display_1', gearBonus(kindId, Math.floor(piece.properties())));
    this.lblLv.text = sentence('Widget_EquipTip_display_2', rules[piece.nType]?.nLevel ?? 1);
    this.lblBinding.text = sentence('Widget_EquipTip_display_3', sentence(Math.trunc(Number(rules[piece.nType]?.nBind)) === 1 ? 'Widget_EquipTip_init_4' : 'Widget_EquipTip_init_5'));
    this.lblDurable.text = sentence('Widget_EquipTip_display_5', piece.nEnduring, piece.nDurMax);
    this.lblRefine.text = sentence('Widget_EquipTip_display_7', piece.nCombine);
    this.stones.setHole(piece.nKind, piece.nHoleNum, piece.nStoreArr);
    this.showUpgrade(piece);

    const payer = payerOf(piece);
    if ('nTieHorse' in piece) this.mirror.showHorse(HorseArrModel.getHorseById(piece.nTieHorse), payer, equipId);
    else this.mirror.showGeneral(GeneralArrModel.getGeneralById(piece.nTieGen), equipId, piece.nPos > 0);
  }

  private showUpgrade(piece: Piece): void {
    const costs = upgradeCosts(piece);
    const rises = typeof costs === 'object';
    this.btnLvUp.included = rises;
    this.lblUpgrade.text = rises ? `${sentence('Equip_upgradeEffect')}${piece.typeName}+${piece.upgradePropties()}` : costs === 'top' ? sentence('Equip_upgrade_topLevel') : '';
    this.lblCondiction.text = rises ? sentence('Widget_SkillTip_5') : '';
    const show = (label: Label, cost: Cost | undefined, text: (cost: Cost) => string): void => {
      label.text = cost?.needed ? text(cost) : '';
      label.style = cost && !isMet(cost) ? 'defaultsy_17' : 'defaultsy_28';
    };
    const { gold, exp, item } = rises ? costs : {};
    show(this.lblGold, gold, ({ name, needed }) => name + needed);
    show(this.lblExp, exp, ({ name, needed }) => name + needed);
    show(this.lblProp, item, ({ name, needed }) => `${sentence('Widget_ShopBuy_lblTip2')}：${name}×${needed}`);
    this.lblExp.x = gold?.needed ? 172 : 16;
  }

  private upgrade(): void {
    const { piece } = this;
    const costs = piece && upgradeCosts(piece);
    if (!costs) return;
    if (costs === 'top') return hint('Equip_upgrade_topLevel');
    const { forHorse, equipId } = this._data;
    const { gold, exp, item } = costs;
    const lack = lacking(costs);
    if (lack === 'item') return ShopUtils.show(sentence('Widget_MixActivatorItem', item.name), ConstantGlobal.SHOP_ZUOQIZHUANGBEI, item.item);
    if (lack) return (forHorse ? hint : tell)(lack === 'exp' ? 'Equip_upgrade_explack' : 'Equip_upgrade_goldlack');
    const question = sentence('Equip_upgrade_msg', piece.nLv + 1, piece.typeName, piece.upgradePropties(), gold.needed, exp.needed, item.name, item.needed);
    const request = forHorse ? 'NET_COMM_HORSEEQUIP_UPGRADE' : 'NET_COMM_EQUIPMENT_UPGRADE';
    Alert.confirm(question, () => ask(request, { equipId }));
  }

  private inlay(): void {
    const { kindId, equipId, forHorse } = this._data;
    const commands = forHorse
      ? {
          commandHoleEvent: 'NET_COMM_HORSE_EQUIP_HOLE',
          commandTakeonEvent: 'NET_COMM_HORSE_EQUIP_TAKE_STONE',
          commandTakeoffEvent: 'NET_COMM_HORSE_EQUIP_TAKEOFF_STONE',
        } as const
      : {
          commandHoleEvent: 'NET_COMM_EQUIP_HOLE',
          commandTakeonEvent: 'NET_COMM_EQUIP_TAKE_STONE',
          commandTakeoffEvent: 'NET_COMM_EQUIP_TAKEOFF_STONE',
        } as const;
    const equipKind = kindId + (forHorse ? PropDataCache.HORSE_EQUIP_TYPEID : 0);
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipInlay_Wnd, { ...commands, equipId, equipKind, isHorse: forHorse });
  }

  private repair(): void {
    const { piece } = this;
    if (!piece) return;
    if (piece.nEnduring >= piece.nDurMax && piece.nDurMax > 0) return hint('Widget_EquipInterfaceItem_toRepair_1');
    const command = this._data.forHorse ? 'NET_COMM_HORSEEQUIP_REPAIR' : 'NET_COMM_EQUIPMENTREPAIR';
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, { command, hostId: piece.nId, time: 0 });
  }

  /** What is bound to a general comes off only with a token. */
  private takeOff(): void {
    const { piece } = this;
    const { equipId, forHorse } = this._data;
    this.close();
    if (!piece) return;
    if (forHorse) return ask('NET_COMM_HORSEEQUIP_TIEOFF', { id: equipId });
    const send = (): void => ask('NET_COMM_EQUIPMENTTIEOFF', { equipId });
    if (Math.trunc(Number(Ini_Rules.ruleEquipmentDict[piece.nType]?.nBind)) !== 1) return send();
    const name = itemName(piece.nType);
    const offer = sentence('Widget_EquipInterfaceItem_btn_4', name);
    if (!ShopUtils.has(ConstantGlobal.PROP_XIEJIALING, 1, offer, ConstantGlobal.SHOP_ZUOQIZHUANGBEI)) return;
    Alert.confirm(sentence('Widget_EquipInterfaceItem_btn_5', name, name), send);
  }
}
