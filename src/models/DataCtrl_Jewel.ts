import { onePerLogin } from '../core/single';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { sentence } from '../rules/LangPack2';
import { JewelModel, type StoneKind } from './JewelModel';

const NAMES: Record<number, string> = {
  [ConstantGlobal.SubKind_AttrStone1]: 'gen_3',
  [ConstantGlobal.SubKind_AttrStone2]: 'gen_4',
  [ConstantGlobal.SubKind_AttrStone3]: 'gen_5',
  [ConstantGlobal.SubKind_AttrStone4]: 'gen_6',
  [ConstantGlobal.SubKind_AttrStone5]: 'command_48',
};

/** The attribute stones that the player has set, each as soon as it is set: `JewelModel` keeps them. */
export class DataCtrl_Jewel {
  static get instance(): DataCtrl_Jewel {
    return onePerLogin(this);
  }

  onStoneInfoReturn(list: readonly StoneKind[]): void {
    JewelModel.instance.takeStones(list);
  }

  onStoneTakeOnReturn({ nKind, nPos, nStoneType }: { nKind: number; nPos: number; nStoneType: number }): void {
    const model = JewelModel.instance;
    model.place(nKind, { ...model.stoneKindToDicDict[nKind], [nPos]: nStoneType });
  }

  onStonetakeOffReturn({ nKind, nPos }: { nKind: number; nPos: number }): void {
    this.onStoneTakeOnReturn({ nKind, nPos, nStoneType: -1 });
  }

  /** The share of its base value by which an attribute rises. */
  getAllAdd(kind: number, cityId: number): number {
    return JewelModel.instance.getAddByKind(kind, cityId);
  }

  /** The first free place for a stone of a kind, -1 when all are taken. */
  getCurrentPos(kind: number): number {
    const places = JewelModel.instance.stoneKindToDicDict[kind] ?? {};
    for (let pos = 0; pos < ConstantGlobal.ATTRSTONE_TAKEON_NUM; pos++) if ((places[pos] ?? -1) === -1) return pos;
    return -1;
  }

  /** The name of the attribute that a kind raises. */
  getProperty(kind: number): string {
    return sentence(NAMES[kind] ?? NAMES[ConstantGlobal.SubKind_AttrStone1]);
  }

  clear(): void {
    JewelModel.instance.clear();
  }
}
