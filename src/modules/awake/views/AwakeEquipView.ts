import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { EquipmentData } from '../../../models/EquipmentData';
import type { GeneralData } from '../../../models/GeneralData';
import { gearGood, type Good } from '../../../ui/controls/goods';
import { EquipEventType } from '../../equip/EquipEventType';
import { EquipWinType } from '../../equip/EquipWinType';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { equipmentPlace, type Place } from '../places';
import { AwakeSlot } from './AwakeSlot';
import { AwakeSlotsView } from './AwakeSlotsView';

class AwakeEquipItem extends AwakeSlot<EquipmentData> {
  protected readonly vessel = `awake_place_${this.pos}`;

  protected placeOf(general: GeneralData): Place<EquipmentData> {
    return equipmentPlace(general, this.pos);
  }

  protected goodOf(piece: EquipmentData): Good {
    return gearGood(piece);
  }

  protected showInfo({ nId: equipId, nKind: kindId }: EquipmentData): void {
    WndUtils.openByEvent(EquipEventType.OPEN_EQUIP, EquipWinType.EquipmentInfo_Wnd, { kindId, equipId, forHorse: false });
  }

  protected choose(): void {
    const { nId: genId } = this.general;
    const data = { kind: this.pos, genId, take: (equipId: number) => ask('NET_COMM_EQUIPMENTTIEUP', { genId, pos: 1, equipId }) };
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, data);
  }
}

/** A second piece of each kind of equipment. */
export class AwakeEquipView extends AwakeSlotsView {
  protected readonly slots = [1, 2, 3, 4, 5].map((kind) => new AwakeEquipItem(kind));
}
