/*
 * Shows a general or a piece of equipment on offer, with its price in the head and five attributes
 * below. fillAndCheck picks the branch by tipsType; showGeneral and showGear each look up their
 * rule and turn STATS into lines, and offer lays both out alike.
 */
import { WingEquipData } from '../../models/WingEquipData';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import type { GeneralRule, PropRule } from '../../rules/records';
import { LinesTip, type TipLine } from './LinesTip';

interface Offer {
  /** Of a general, or of a piece of equipment. */
  type: number;
  /** 1 for a general to recruit, 2 for equipment to buy. */
  tipsType: number;
  /** Ingots. */
  money: number;
}

// Part, value, and the caption and growth of a general's attribute and of what equipment adds to it.
const STATS = [
  ['txtForce', 'nForce', ['TrainingSquareUI_lblTip2', 'nForceAdd'], ['Widget_EquipInterfaceItem_wing_23', 'fForceAdd']],
  ['txtWit', 'nWit', ['TrainingSquareUI_lblTip3', 'nWitAdd'], ['Widget_EquipInterfaceItem_wing_23_1', 'fWitAdd']],
  ['txtPower', 'nPower', ['TrainingSquareUI_lblTip4', 'nPowerAdd'], ['Widget_EquipInterfaceItem_wing_23_2', 'fPowerAdd']],
  ['txtCommand', 'nCommand', ['TrainingSquareUI_lblTip5', 'nCommAdd'], ['Widget_EquipInterfaceItem_wing_23_3', 'fCommAdd']],
  ['txtQuick', 'nSpeed', ['TrainingSquareUI_lblTip6', 'nSpeedAdd'], ['Widget_EquipInterfaceItem_wing_23_4', 'fSpeedAdd']],
] as const;
/**
 * The tipsType of a general; fillAndCheck takes every other value for equipment.
 */
const RECRUIT = 1;

/** What the temple offers after a victory, and its price. */
export class BuyWingGodEvilTip extends LinesTip<Offer> {
  refresh(): void {
    const { type, tipsType, money } = this._data;
    this.fillAndCheck(type, tipsType, money);
  }

  fillAndCheck(type: number, tipsType: number, money: number): void {
    if (tipsType === RECRUIT) this.showGeneral(Ini_Rules.ruleGeneralDict[type], money);
    else this.showGear(Ini_Rules.rulePropDict[type], money);
  }

  /**
   * Without a rule fill is not called. A tip opened through show was emptied beforehand, so it
   * gains no lines here.
   */
  private showGeneral(rule: GeneralRule | undefined, money: number): void {
    if (!rule) return;
    const price = sentence('Widget_EquipInterfaceItem_wing_19', money);
    const stats = STATS.map(([part, value, [caption, growth]]) => this.stat(part, caption, rule[value], rule[growth]));
    this.offer(rule.strName, `head_${rule.nHeadPic}`, price, 'Widget_EquipInterfaceItem_wing_21', stats);
  }

  private showGear(item: PropRule | undefined, money: number): void {
    // A missing item gives NaN, which equals no kind; the next line then leaves rule undefined and
    // the method returns.
    const isWing = Number(item?.nKind) === WingEquipData.PROP_KIND_WING;
    // Two lookups: the offer's type finds the prop, whose nType finds the figures. Name and
    // picture come from the prop, the attributes from this rule.
    const rule = item && (isWing ? Ini_Rules.ruleWingConditionDic : Ini_Rules.ruleGodEquipConditionDic)[item.nType];
    if (!rule) return;
    const price = sentence('Widget_EquipInterfaceItem_wing_20', money);
    // The gap in the pattern skips the general's caption and growth, which stand third in each row
    // of STATS.
    const stats = STATS.map(([part, value, , [caption, growth]]) => this.stat(part, caption, rule[value], rule[growth]));
    this.offer(item.strName, `prop_${item.nPic}`, price, 'Widget_EquipInterfaceItem_wing_22', stats);
  }

  /**
   * The caption comes from the language pack, so its colon decides where TipRow parts caption from
   * value. The growth stands at the right edge.
   */
  private stat = (part: string, caption: string, value: number, growth: number): TipLine => ({
    part,
    text: sentence(caption) + Number(value),
    more: sentence('Widget_HorseTip_3_5') + growth,
  });

  /**
   * The price goes into the head lines, beside the picture, and the attributes into the one block
   * below.
   */
  private offer(name: string, picture: string, price: string, title: string, stats: TipLine[]): void {
    const head = { name, picture, lines: [{ part: 'labMoney', text: price, ink: 'gold' }] };
    this.fill(head, [{ part: 'txtProp', text: sentence(title), ink: 'cap', prose: true }, ...stats]);
  }
}
