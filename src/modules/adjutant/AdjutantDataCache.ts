import { onePerLogin } from '../../core/single';
import { sentence } from '../../rules/LangPack2';

/** The choice in the adjutants' window, and a resignation on its way. A slot type counts from 1; the server names it by a bit. */
export class AdjutantDataCache {
  static get instance(): AdjutantDataCache {
    return onePerLogin(this);
  }

  static readonly attrForce = 1;
  static readonly attrWit = 2;
  static readonly attrPower = 4;
  static readonly attrCommand = 8;
  static readonly attrQuick = 16;

  /** The city whose candidates are shown. */
  selectAdjutantCity = -1;
  selectAdjutantGen = -1;

  /** The adjutant who resigns, 0 for none; the bit of his slot, and his main general. */
  tieoffGenId = 0;
  tieoffType = 0;
  tieoffMainId = 0;

  /** The office of a slot; the slots that awakening opens have none. */
  static getTypeName(slotType: number): string {
    const keys = ['', '_1', '_1_1', '_1_2', '_1_3', '_1_4'];
    return keys[slotType] ? sentence(`Widget_AdjutantInterface${keys[slotType]}`) : '';
  }

  attrType(slotType: number): number {
    return 1 << (slotType - 1);
  }

  clearTieOff(): void {
    this.tieoffGenId = this.tieoffType = this.tieoffMainId = 0;
  }
}
