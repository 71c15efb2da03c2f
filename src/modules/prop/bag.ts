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

/** Only where he has asked for it: an answer that all his pages hear comes without an item there. */
export function tellUsed(type: number | undefined, count = 1): void {
  if (type) hint('prop_use_num_chenggong', count, itemName(type));
}
