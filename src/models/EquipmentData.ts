import { Ini_Rules } from '../rules/Ini_Rules';
import type { FiveStats } from './FiveStats';
import { GearData } from './GearData';

const STATS = ['nForce', 'nWit', 'nPower', 'nCommand', 'nQuick'] as const;

/** A piece of equipment for generals. */
export class EquipmentData extends GearData {
  constructor(
    public nId: number,
    /** Key of the piece's rules. */
    public nType: number,
    /** Durability; a piece at 0 gives nothing until it is repaired. */
    public nEnduring: number,
    public nDurMax: number,
    /** The general who wears it, -1 for none. */
    public nTieGen: number,
    public nLv: number,
    public nForce: number,
    public nWit: number,
    public nPower: number,
    public nCommand: number,
    public nQuick: number,
    /** How often it was mixed or refined. */
    public nCombine: number,
    public nHoleNum: number,
    stones: readonly number[] = [],
    /** 0 in the ordinary place of its kind, above 0 in the one that awakening opens, -1 once taken off. */
    public nPos = 0,
  ) {
    super(Ini_Rules.ruleEquipmentDict[nType], `rule of equipment ${nType}`, stones);
  }

  get stats(): FiveStats {
    return [this.nForce, this.nWit, this.nPower, this.nCommand, this.nQuick];
  }

  properties(): number {
    return this.stats[this.nKind - 1] ?? 0;
  }

  protected raise(by: number): void {
    const stat = STATS[this.nKind - 1];
    if (stat) this[stat] += by;
  }

  protected get nextRule() {
    return Ini_Rules.ruleEquipmentUpgradeDict[this.nLv + 1];
  }
}
