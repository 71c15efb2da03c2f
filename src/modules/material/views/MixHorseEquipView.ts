import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import { NetCmd } from '../../../net/NetCmd';
import { MaterialEventType as M } from '../MaterialEventType';
import { MaterialWinType } from '../MaterialWinType';
import type { Gear } from '../mixing';
import { MixEquipView } from './MixEquipView';

/** The same for what horses wear. */
export class MixHorseEquipView extends MixEquipView {
  protected override readonly picker = MaterialWinType.MixHorseEquipSelect_Wnd;
  protected override readonly events = [M.MIXHORSEEQUIP_SELECT_MAIN, M.MIXHORSEEQUIP_SELECT_SUB, M.NET_COMM_ARTIFICE_EQUIP_REPLAY] as const;
  protected override readonly command = NetCmd.NET_COMM_ARTIFICE_EQUIP;
  protected override readonly request = M.NET_COMM_ARTIFICE_EQUIP_REQUEST;

  protected override get pieces(): Record<number, Gear> {
    return EquipmentDictModel.dictHorseEquip;
  }
}
