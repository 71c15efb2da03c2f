import { onePerLogin } from '../core/single';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { sentence } from '../rules/LangPack2';
import { GeneralArrModel } from './GeneralArrModel';
import { JewelModel, type StoneKind } from './JewelModel';

const NAMES: Record<number, string> = {
  [ConstantGlobal.SubKind_AttrStone1]: 'gen_3',
  [ConstantGlobal.SubKind_AttrStone2]: 'gen_4',
  [ConstantGlobal.SubKind_AttrStone3]: 'gen_5',
  [ConstantGlobal.SubKind_AttrStone4]: 'gen_6',
  [ConstantGlobal.SubKind_AttrStone5]: 'command_48',
};

/** The attribute stones that the player has set: four places for each kind, and what each kind adds in percent. */
export class DataCtrl_Jewel {
  static get instance(): DataCtrl_Jewel {
    return onePerLogin(this);
  }

  /** By kind, the stone type at each place; -1 where one was taken off. */
  private stones: Record<number, Record<number, number>> = {};
  private allAddDict: Record<number, number> = {};

  onStoneInfoReturn(list: readonly StoneKind[]): void {
    this.stones = {};
    for (const { nKind, arr2 } of list) {
      this.stones[nKind] = Object.fromEntries(arr2.map(({ nPos, nStoneType }) => [nPos, nStoneType]));
      this.resetAllAdd(nKind);
    }
  }

  onStoneTakeOnReturn(reply: { nKind: number; nPos: number; nStoneType: number }): void {
    (this.stones[reply.nKind] ??= {})[reply.nPos] = reply.nStoneType;
    this.resetAllAdd(reply.nKind);
  }

  onStonetakeOffReturn({ nKind, nPos }: { nKind: number; nPos: number }): void {
    this.onStoneTakeOnReturn({ nKind, nPos, nStoneType: -1 });
  }

  private resetAllAdd(kind: number): void {
    const types = Object.values(this.stones[kind]).filter((type) => type !== -1);
    this.allAddDict[kind] = JewelModel.instance.addition(types);
  }

  /** The share of its base value by which an attribute rises; a city has it from twelve placed generals on. */
  getAllAdd(kind: number, cityId: number): number {
    return GeneralArrModel.getMainGenNum(cityId) < ConstantGlobal.CITY_GEN_ACTIVE_NUM ? 0 : (this.allAddDict[kind] ?? 0) / 100;
  }

  /** The first free place for a stone of a kind, -1 when all are taken. */
  getCurrentPos(kind: number): number {
    const places = this.stones[kind] ?? {};
    for (let pos = 0; pos < ConstantGlobal.ATTRSTONE_TAKEON_NUM; pos++) if ((places[pos] ?? -1) === -1) return pos;
    return -1;
  }

  /** The name of the attribute that a kind raises. */
  getProperty(kind: number): string {
    return sentence(NAMES[kind] ?? NAMES[ConstantGlobal.SubKind_AttrStone1]);
  }

  clear(): void {
    JewelModel.instance.clear();
    this.stones = {};
    this.allAddDict = {};
  }
}
