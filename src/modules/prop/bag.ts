import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { isHorseGear } from '../../rules/gearLevels';
import { itemName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';
import { PropDataCache } from './PropDataCache';
import { PropEventType } from './PropEventType';

/** The open bag shows its tab anew. */
export const refreshPropItem = (): void =>
  announce(PropEventType.UPDATE_PROP, { type: PropDataCache.instance.currentType });

/** The current city's stocks are asked for again. */
export const refreshResoureInfo = (): void => ask('NET_COMM_SOURCEINFO');

export function gainPiece(id: number, type: number): void {
  if (isHorseGear(type)) EquipmentDictModel.horseEquipIncrease(id, type);
  else EquipmentDictModel.equipmentIncrease(id, type);
}

export const tellUsed = (type: number, count = 1): void => hint('prop_use_num_chenggong', count, itemName(type));
