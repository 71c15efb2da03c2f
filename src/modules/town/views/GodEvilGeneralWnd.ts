import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { Data_CommandingRoom } from '../../../models/Data_CommandingRoom';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { WingEquipData } from '../../../models/WingEquipData';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { godLevel } from '../../../rules/limits';
import { generalName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import { BuyWingGodEvilTip } from '../../../ui/tips/BuyWingGodEvilTip';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import { muster } from '../../worldmap/muster';
import { GodEvilManager, levelCode } from '../GodEvilManager';
import { spoilsOf } from '../temple';
import { TownEventType } from '../TownEventType';

const GOD = 1;

/** One attribute: how much of it there is, and what each level adds. */
export class Trait extends Component {
  declare trait: Label;
  declare value: Label;
  declare growth: Label;

  show(name: string, value: number | string, growth: number | string): void {
    this.trait.text = name;
    this.value.text = Number(value);
    this.growth.text = Number(growth);
  }
}

/** A god or demon of the temple, and what he wears: to be fought, then won over. */
export class GodEvilGeneralWnd extends NormalWnd<{ level: number }> {
  declare ground: Picture;
  declare figure: Picture;
  declare imgEquip: Picture;
  declare relic: Picture;
  declare lblName: Label;
  declare imgGen: HeadImage;
  declare lblGenName: Label;
  declare lblEquipName: Label;
  declare propIntro: Label;
  declare general: Component;
  declare equip: Component;
  declare btnChallege: Button;
  declare btnChallegeQuick: Button;
  declare btnConscribe: Button;
  declare btnBuy: Button;
  /** They tell the prices also while their buttons are off. */
  declare recruiting: Group;
  declare buying: Group;

  protected override initView(): void {
    super.initView();
    this.btnChallege.on('tap', () => muster('NET_COMM_GOD_EVIL_NPC_WAR', { level: levelCode(this._data.level) }));
    this.btnChallegeQuick.on('tap', this.fightWithAll, this);
    this.btnConscribe.on('tap', this.recruit, this);
    this.btnBuy.on('tap', this.buy, this);
    for (let i = 0; i < 5; i++) for (const row of [this.general, this.equip]) row.addChild(new Trait()).create();
    for (const event of [TownEventType.NET_COMM_GOD_EVIL_NPC_WAR_REPLAY, TownEventType.NET_COMM_GOD_EVIL_BUY_GENERAL_REPLAY, TownEventType.NET_COMM_GOD_EVIL_BUY_EQUIP_REPLAY]) {
      this.listen(event, () => this.fill());
    }
  }

  protected override updateWindow({ level }: { level: number }): void {
    GodEvilManager.instance.curGodEvilLv = level;
    this.fill();
  }

  private get rule() {
    return Ini_Rules.ruleGodEvilNpcDic[this._data.level]!;
  }

  /** The rule of what he wears, and whether it is a sword. */
  private get gear() {
    const type = Number(this.rule.nEquip);
    const item = Ini_Rules.rulePropDict[type]!;
    const isSword = Number(item.nKind) === WingEquipData.PROP_KIND_GOD_EQUIP;
    return { item, isSword, rule: (isSword ? Ini_Rules.ruleGodEquipConditionDic : Ini_Rules.ruleWingConditionDic)[type]! };
  }

  private fill(): void {
    const general = Ini_Rules.ruleGeneralDict[Number(this.rule.nGen)]!;
    const { item, isSword, rule } = this.gear;
    const isGod = Number(general.nLengend) === GOD;
    this.ground.source = isGod ? 'god_shrine' : 'evil_shrine';
    this.figure.source = `temple_${isGod ? 'god' : 'demon'}${general.nHeadPic}`;
    this.imgEquip.source = this.relic.source = `${isSword ? 'blade' : 'wings'}_${item.nPic}`;
    this.imgEquip.element.classList.toggle('drawn-sword', isSword);
    const level = godLevel(this._data.level);
    this.lblName.text = general.strName;
    this.lblGenName.text = `${general.strName} ${sentence('command_34_1', level)}`;
    this.imgGen.source = `head_${general.nHeadPic}`;
    this.lblEquipName.text = item.strName;
    this.propIntro.text = item.strIntro;

    const show = (row: Component, names: string[], values: (number | string)[], growths: (number | string)[]): void =>
      (row.children as Trait[]).forEach((trait, i) => trait.show(names[i], values[i], growths[i]));
    const { nForce, nWit, nPower, nCommand, nSpeed, nForceAdd, nWitAdd, nPowerAdd, nCommAdd, nSpeedAdd } = general;
    const growths = [nForceAdd, nWitAdd, nPowerAdd, nCommAdd, nSpeedAdd];
    // He is met as he fights; what he is to whoever recruits him stands on that button.
    show(this.general, [2, 3, 4, 5, 6].map((i) => sentence(`TrainingSquareUI_lblTip${i}`)), [nForce, nWit, nPower, nCommand, nSpeed].map((first, i) => Number(first) + (level - 1) * Number(growths[i])), growths);
    show(this.equip, [1, 2, 3, 4, 5].map((i) => `${sentence(`Widget_EquipTip_init_special_${i}`)}:`),
      [rule.nForce, rule.nWit, rule.nPower, rule.nCommand, rule.nSpeed], [rule.fForceAdd, rule.fWitAdd, rule.fPowerAdd, rule.fCommAdd, rule.fSpeedAdd]);

    this.btnChallege.label = sentence(isGod ? 'Widget_EquipInterfaceItem_wing_12' : 'Widget_EquipInterfaceItem_wing_13');
    this.btnConscribe.label = sentence(isGod ? 'Widget_EquipInterfaceItem_wing_14' : 'Widget_EquipInterfaceItem_wing_15');
    this.btnBuy.label = sentence(isSword ? 'Widget_EquipInterfaceItem_wing_17' : 'Widget_EquipInterfaceItem_wing_16');
    TipsUtils.registerTips(this.recruiting, { type: Number(this.rule.nGen), tipsType: 1, money: Number(this.rule.nGenMoney) }, BuyWingGodEvilTip);
    TipsUtils.registerTips(this.buying, { type: item.nType, tipsType: 2, money: Number(rule.nMoney) }, BuyWingGodEvilTip);
    const spoils = spoilsOf(this._data.level);
    for (const [button, isOpen] of [[this.btnConscribe, spoils.general], [this.btnBuy, spoils.equip]] as const) {
      button.enabled = isOpen;
      button.element.classList.toggle('calling', isOpen);
    }
  }

  private fightWithAll(): void {
    const gens = GeneralArrModel.getCanCampaignGen();
    if (!gens.length) return hint('FieldModule7');
    ask('NET_COMM_GOD_EVIL_NPC_WAR', { level: levelCode(this._data.level), gens, inspire: 0 });
  }

  /** Who serves the player already needs no room: he leaves his soul. */
  private recruit(): void {
    const { nGen, nGenMoney } = this.rule;
    const serves = GeneralArrModel.arrGenerals.some(({ nType }) => nType === Number(nGen));
    if (GeneralArrModel.getCurrentCityGens().length >= ConstantGlobal.CITY_GEN_NUM && !serves) return hint('Widget_WineBar_onEmploy');
    const pos = Data_CommandingRoom.instance.getEmptyPos();
    const remark = sentence(serves ? 'godevil_soul' : 'godevil_young', generalName(Number(nGen)));
    this.purchase(Number(nGenMoney), () => ask('NET_COMM_GOD_EVIL_BUY_GENERAL', { level: levelCode(this._data.level), pos }), remark);
  }

  private buy(): void {
    const price = Number(this.gear.rule.nMoney);
    if (price > UserInfoModel.nMoney) return hint('quenlor_data_201_2');
    this.purchase(price, () => ask('NET_COMM_GOD_EVIL_BUY_EQUIP', { level: levelCode(this._data.level) }));
  }

  private purchase(price: number, pay: () => void, remark = ''): void {
    Alert.confirm(remark + sentence('Widget_EquipInterfaceItem_wing_25', price), () => {
      if (price > UserInfoModel.nMoney) hint('quenlor_data_201_2');
      else pay();
    });
  }
}
