import { ask } from '../../models/ask';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { isHorseGear } from '../../rules/gearLevels';
import { itemName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';

/** The current city's stocks are asked for again. */
export const refreshResoureInfo = (): void => ask('NET_COMM_SOURCEINFO');

export function gainPiece(id: number, type: number): void {
  if (isHorseGear(type)) EquipmentDictModel.horseEquipIncrease(id, type);
  else EquipmentDictModel.equipmentIncrease(id, type);
}

export const tellUsed = (type: number, count = 1): void => hint('prop_use_num_chenggong', count, itemName(type));
