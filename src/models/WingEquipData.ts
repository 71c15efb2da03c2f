import { EventDispatcher } from '../platform/EventDispatcher';
import { exact } from '../rules/exact';
import { Ini_Rules } from '../rules/Ini_Rules';
import type { PropRule, WingRule } from '../rules/records';
import { parsePropObj } from './parsePropObj';
import { WingEquipDictModel } from './WingEquipDictModel';

/** A wing of a general or the god equipment of a horse. */
export class WingEquipData extends EventDispatcher {
  // Kinds of the item rules, and of the rules that tell what the piece gives.
  static readonly PROP_KIND_WING = 12;
  static readonly PROP_KIND_GOD_EQUIP = 13;
  static readonly CONDITION_KIND_WING = 1;
  static readonly CONDITION_KIND_GOD_EQUIP = 2;

  static getWingEquipDataByID(id: number): WingEquipData | undefined {
    return WingEquipDictModel.dictHorseWing[id] ?? WingEquipDictModel.dictWing[id];
  }

  readonly RESTTIME_CHANGED = 'RestTimeChanged';
  readonly PROPERTY_TYPE_FORCE = 'propertyTypeForce';
  readonly PROPERTY_TYPE_WIT = 'propertyTypeWit';
  readonly PROPERTY_TYPE_POWER = 'propertyTypePower';
  readonly PROPERTY_TYPE_COMMAND = 'propertyTypeCommand';
  readonly PROPERTY_TYPE_SPEED = 'propertyTypeSpeed';

  // What the piece gives by its rule, and at the previous, the present and the next level.
  nBaseForce = 0;
  nBaseWit = 0;
  nBasePower = 0;
  nBaseCommand = 0;
  nBaseSpeed = 0;
  nBeforeForce = 0;
  nBeforeWit = 0;
  nBeforePower = 0;
  nBeforeCommand = 0;
  nBeforeSpeed = 0;
  nCurrentForce = 0;
  nCurrentWit = 0;
  nCurrentPower = 0;
  nCurrentCommand = 0;
  nCurrentSpeed = 0;
  nUpgradeForce = 0;
  nUpgradeWit = 0;
  nUpgradePower = 0;
  nUpgradeCommand = 0;
  nUpgradeSpeed = 0;

  constructor(
    public nId: number,
    public nType: number,
    public nLevel: number,
    /** The general and the horse that it is tied to, -1 for none. */
    public nTieGen: number,
    public nTieHorse: number,
    /** 1 while an upgrade runs. */
    public nStatus: number,
    /** Seconds left of the upgrade. */
    public nDelay: number,
  ) {
    super();
    this.updateProperties();
  }

  /** To be called after a change of type or level. */
  updateProperties(): void {
    const rule = this.outputConditionWingEquipData();
    if (!rule) return;
    const at = (base: number, growth: number, levels: number): number => Number(base) + Math.max(levels, 0) * Number(growth);
    for (const [name, base, growth] of [
      ['Force', rule.nForce, rule.fForceAdd],
      ['Wit', rule.nWit, rule.fWitAdd],
      ['Power', rule.nPower, rule.fPowerAdd],
      ['Command', rule.nCommand, rule.fCommAdd],
      ['Speed', rule.nSpeed, rule.fSpeedAdd],
    ] as const) {
      this[`nBase${name}`] = at(base, growth, 0);
      this[`nBefore${name}`] = at(base, growth, this.nLevel - 2);
      this[`nCurrent${name}`] = at(base, growth, this.nLevel - 1);
      this[`nUpgrade${name}`] = at(base, growth, this.nLevel);
    }
  }

  reset(): void {
    for (const [name, value] of Object.entries(this)) if (typeof value === 'number') Object.assign(this, { [name]: 0 });
    this.nType = -1;
  }

  reduceDalayTime(): number {
    if (this.nDelay > 0) this.nDelay--;
    return this.nDelay;
  }

  outputPropWingEquipData(): PropRule | undefined {
    return Ini_Rules.rulePropDict[this.nType];
  }

  checkPropWingEquipKind(kind: number): boolean {
    return Number(this.outputPropWingEquipData()?.nKind) === kind;
  }

  outputConditionWingEquipData(): WingRule | undefined {
    if (this.checkPropWingEquipKind(WingEquipData.PROP_KIND_GOD_EQUIP)) return Ini_Rules.ruleGodEquipConditionDic[this.nType];
    if (this.checkPropWingEquipKind(WingEquipData.PROP_KIND_WING)) return Ini_Rules.ruleWingConditionDic[this.nType];
  }

  /** God equipment is for horses alone, a wing can be on either. */
  get isOfHorse(): boolean {
    return this.nTieHorse > 0 || this.checkPropWingEquipKind(WingEquipData.PROP_KIND_GOD_EQUIP);
  }

  /** What the next level costs, by the factor of the piece, of which horses pay the whole part; nothing at the last level. */
  outputMaterialsForUpgrade() {
    const cost = Ini_Rules.ruleWingGodProduceDic[this.nLevel + 1];
    const rule = this.outputConditionWingEquipData();
    if (!cost || !rule) return;
    const factor = this.isOfHorse ? Math.trunc(rule.fUpgrade) : Number(rule.fUpgrade);
    const times = (n: number): number => Math.trunc(exact(n * factor));
    const item = parsePropObj(cost.nProp);
    return {
      nGold: times(cost.nGold),
      nRice: times(cost.nRice),
      nWood: times(cost.nWood),
      nIron: times(cost.nIron),
      nTime: times(cost.nTime),
      nProp: item?.type ?? 0,
      nPropNum: times(item?.num ?? 0),
      nPropName: (item && Ini_Rules.rulePropDict[item.type]?.strName) ?? '',
    };
  }
}
