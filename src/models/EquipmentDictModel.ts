import { onePerLogin } from '../core/single';
import { Ini_Rules } from '../rules/Ini_Rules';
import { EquipmentData } from './EquipmentData';
import { HorseEquipData } from './HorseEquipData';
import { readNumbers } from './numbers';
import { refreshPropItem } from './refreshPropItem';

/** Every piece of equipment that the player owns, worn or not, by its id. */
export const EquipmentDictModel = onePerLogin(class {
  dictEquipment: Record<number, EquipmentData> = {};
  dictHorseEquip: Record<number, HorseEquipData> = {};

  /** The second piece of a kind that an awakened general wears. */
  secondPiece(general: number, kind: number): EquipmentData | undefined {
    return Object.values(this.dictEquipment).find(({ nTieGen, nPos, nKind }) => nTieGen === general && nPos > 0 && nKind === kind);
  }

  /** A new piece for generals, as its rule describes it. */
  equipmentIncrease(id: number, type: number, level = 1): void {
    const rule = readNumbers(`rule of equipment ${type}`, Ini_Rules.ruleEquipmentDict[type], 'nWear', 'fForces', 'fWit', 'fPower', 'fCommand', 'fSpeed');
    if (!rule) return;
    const [wear, force, wit, power, command, quick] = rule;
    this.dictEquipment[id] = new EquipmentData(id, type, wear, wear, -1, level, force, wit, power, command, quick, 0, 0);
    refreshPropItem();
  }

  /** A new piece for horses. */
  horseEquipIncrease(id: number, type: number, level = 1): void {
    const rule = readNumbers(`rule of horse equipment ${type}`, Ini_Rules.ruleHorseEquipDict[type], 'nWear', 'fAttr');
    if (!rule) return;
    const [wear, add] = rule;
    this.dictHorseEquip[id] = new HorseEquipData(id, type, level, wear, wear, -1, add, 0, 0);
    refreshPropItem();
  }

  clear(): void {
    this.dictEquipment = {};
    this.dictHorseEquip = {};
  }
});
