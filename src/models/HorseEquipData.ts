import { Ini_Rules } from '../rules/Ini_Rules';
import { GearData } from './GearData';

/** A piece of equipment for horses. */
export class HorseEquipData extends GearData {
  constructor(
    public nId: number,
    /** Key of the piece's rules. */
    public nType: number,
    public nLv: number,
    /** Durability; a piece at 0 gives nothing until it is repaired. */
    public nEnduring: number,
    public nDurMax: number,
    /** The horse that carries it, -1 for none. */
    public nTieHorse: number,
    /** What it gives to the attribute of its kind, its stones included. */
    public nAdd: number,
    /** How often it was refined. */
    public nCombine: number,
    public nHoleNum: number,
    stones: readonly number[] = [],
  ) {
    super(Ini_Rules.ruleHorseEquipDict[nType], `rule of horse equipment ${nType}`, stones);
  }

  properties(): number {
    return this.nAdd;
  }

  protected raise(by: number): void {
    if (this.nKind >= 1 && this.nKind <= 5) this.nAdd += by;
  }

  protected get nextRule() {
    return Ini_Rules.ruleHorseEquipmentUpgradeDict[this.nLv + 1];
  }
}
