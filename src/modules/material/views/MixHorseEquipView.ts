import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import { MaterialEventType as M } from '../MaterialEventType';
import { MaterialWinType } from '../MaterialWinType';
import type { Gear } from '../mixing';
import { MixEquipView } from './MixEquipView';

/** The same for what horses wear. */
export class MixHorseEquipView extends MixEquipView {
  protected override readonly picker = MaterialWinType.MixHorseEquipSelect_Wnd;
  protected override readonly events = [M.MIXHORSEEQUIP_SELECT_MAIN, M.MIXHORSEEQUIP_SELECT_SUB, M.NET_COMM_ARTIFICE_EQUIP_REPLAY] as const;
  protected override readonly request = 'NET_COMM_ARTIFICE_EQUIP';

  protected override get pieces(): Record<number, Gear> {
    return EquipmentDictModel.dictHorseEquip;
  }
}
