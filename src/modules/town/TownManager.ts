import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { makers } from './makers';

export interface StoneChoice {
  order: number;
  node: number;
}

export interface MakeChoice extends StoneChoice {
  /** How many of it one make takes, as the slot says. */
  times: number;
  /** 0 for a material of the bag, 1 for a product. */
  type: number;
  subKind: number;
  kindId: number;
}

/** From this kind on, stones are for what horses wear. */
const LAST_EQUIP_STONE = 230;

/** What the bag holds for the workshops of the town. */
export class TownManager {
  static getHasStoneCanMix(): boolean {
    return this.getStores().length > 0;
  }

  static getStores(): StoneChoice[] {
    return held().filter((type) => [C.SubKind_EquipStore, C.SubKind_HorseEquipStore].includes(subKindOf(type))).map(choice);
  }

  static getHasSubStoneCanMix(kind: number, mainType: number): boolean {
    return this.getStoresByKind(kind, mainType).length > 0;
  }

  /** The stones that go with a main stone: others of its kind, and itself when there are two. */
  static getStoresByKind(kind: number, mainType: number): StoneChoice[] {
    const subKind = kind <= LAST_EQUIP_STONE ? C.SubKind_EquipStore : C.SubKind_HorseEquipStore;
    return held()
      .filter((type) => subKindOf(type) === subKind && Number(Ini_Rules.rulePropDict[type]!.nPropKind) === kind && (type !== mainType || PropDictModel.bHavePorpByType(type, 2)))
      .map(choice);
  }

  static getCanMix(kindId: number, subKind: number, type = 0): boolean {
    return this.getMakeArr(kindId, subKind, type).length > 0;
  }

  /** What a group of a maker can be given from the bag, or everything that it can make. */
  static getMakeArr(kindId: number, subKind: number, type = 0, times = 0): MakeChoice[] {
    const group = makers[subKind]?.[type ? 'mainPropArr1' : 'mainPropArr']?.[kindId - 1] ?? [];
    const known = type ? Object.keys(Ini_Rules.rulePropDict).map(Number) : held();
    return known.filter((item) => group.includes(item) && subKindOf(item) === subKind).map((item) => ({ ...choice(item), times, type, subKind, kindId }));
  }
}

const held = (): number[] => Object.keys(PropDictModel.dictProp).map(Number);
const subKindOf = (type: number): number => Number(Ini_Rules.rulePropDict[type]?.nSubKind);
const choice = (node: number): StoneChoice => ({ order: Number(Ini_Rules.rulePropDict[node]!.nOrder2), node });
