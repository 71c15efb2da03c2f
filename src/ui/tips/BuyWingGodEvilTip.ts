import { WingEquipData } from '../../models/WingEquipData';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { LinesTip, text } from './LinesTip';

interface Offer {
  /** Of a general, or of a piece of equipment. */
  type: number;
  /** 1 for a general to recruit, 2 for equipment to buy. */
  tipsType: number;
  /** Ingots. */
  money: number;
}

// Part, value, and the captions of a general's attribute and of what equipment adds to it.
const STATS = [
  ['txtForce', 'nForce', 'TrainingSquareUI_lblTip2', 'Widget_EquipInterfaceItem_wing_23'],
  ['txtWit', 'nWit', 'TrainingSquareUI_lblTip3', 'Widget_EquipInterfaceItem_wing_23_1'],
  ['txtPower', 'nPower', 'TrainingSquareUI_lblTip4', 'Widget_EquipInterfaceItem_wing_23_2'],
  ['txtCommand', 'nCommand', 'TrainingSquareUI_lblTip5', 'Widget_EquipInterfaceItem_wing_23_3'],
  ['txtQuick', 'nSpeed', 'TrainingSquareUI_lblTip6', 'Widget_EquipInterfaceItem_wing_23_4'],
] as const;

/** What the temple offers after a victory, and its price. */
export class BuyWingGodEvilTip extends LinesTip<Offer> {
  refresh(): void {
    const { type, tipsType, money } = this._data;
    this.fillAndCheck(type, tipsType, money);
  }

  fillAndCheck(type: number, tipsType: number, money: number): void {
    if (!type) return;
    const general = tipsType === 1 ? Ini_Rules.ruleGeneralDict[type] : undefined;
    const item = Ini_Rules.rulePropDict[type];
    const wing = Number(item?.nKind) === WingEquipData.PROP_KIND_WING ? Ini_Rules.ruleWingConditionDic[type] : Ini_Rules.ruleGodEquipConditionDic[type];
    const stats = general ?? wing!;
    const growth = general
      ? [general.nForceAdd, general.nWitAdd, general.nPowerAdd, general.nCommAdd, general.nSpeedAdd]
      : [wing!.fForceAdd, wing!.fWitAdd, wing!.fPowerAdd, wing!.fCommAdd, wing!.fSpeedAdd];
    this.fill(
      {
        name: (general ?? item!).strName,
        picture: general ? `head_${general.nHeadPic}` : `prop_${item!.nPic}`,
        lines: [{ part: 'labMoney', text: text(general ? 'Widget_EquipInterfaceItem_wing_19' : 'Widget_EquipInterfaceItem_wing_20', money), ink: 'gold' }],
      },
      [
        { part: 'txtProp', text: text(general ? 'Widget_EquipInterfaceItem_wing_21' : 'Widget_EquipInterfaceItem_wing_22'), ink: 'cap', prose: true },
        ...STATS.map(([part, field, ofGeneral, ofEquipment], i) => ({
          part,
          text: text(general ? ofGeneral : ofEquipment) + Number(stats[field]),
          more: text('Widget_HorseTip_3_5') + growth[i],
        })),
      ],
    );
  }
}
