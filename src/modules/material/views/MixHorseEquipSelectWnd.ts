import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import { PropWinType } from '../../prop/PropWinType';
import { MaterialEventType } from '../MaterialEventType';
import type { Gear } from '../mixing';
import { MixEquipSelectWnd } from './MixEquipSelectWnd';

export class MixHorseEquipSelectWnd extends MixEquipSelectWnd {
  protected override readonly info = PropWinType.HorseEquipInfo_Wnd;
  protected override readonly events = [MaterialEventType.MIXHORSEEQUIP_SELECT_MAIN, MaterialEventType.MIXHORSEEQUIP_SELECT_SUB];
  protected override get pieces(): Record<number, Gear> {
    return EquipmentDictModel.dictHorseEquip;
  }
}
