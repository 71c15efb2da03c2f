import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { EquipEventType } from '../../modules/equip/EquipEventType';
import { EquipWinType } from '../../modules/equip/EquipWinType';
import { GeneralDataCache } from '../../modules/general/GeneralDataCache';
import { PropEventType } from '../../modules/prop/PropEventType';
import { PropWinType } from '../../modules/prop/PropWinType';
import { hint } from '../alerts/hints';
import { gearGood, type Good } from '../controls/goods';
import { GearSlot } from './GearSlot';
import { gearKind } from './kinds';

/** A general's place for one kind of equipment. */
export class GeneralEquipItem extends GearSlot {
  /** Whose place it is, where that is not the general whom the windows show; and which: 1 is for a second piece. */
  wearer?: number;
  pos = 0;

  override refreshItem(kind: number, genState = 0, isAdjutant = false): void {
    super.refreshItem(kind, genState, isAdjutant);
    this.kind = gearKind(kind);
  }

  protected goodOf(equipId: number): Good | undefined {
    const piece = EquipmentDictModel.dictEquipment[equipId];
    return piece && gearGood(piece);
  }

  protected refusal(): string | undefined {
    return this.isAway ? 'Widget_EquipInterfaceItem_onClick' : undefined;
  }

  protected showInfo(): void {
    const { nType, nLv } = EquipmentDictModel.dictEquipment[this.equipId];
    const data = { kindId: this.kindId, equipId: this.equipId, equipTypeId: nType, forHorse: false, lv: nLv };
    WndUtils.openByEvent(EquipEventType.OPEN_EQUIP, EquipWinType.EquipmentInfo_Wnd, data);
  }

  protected choose(): void {
    const { kindId: kind, pos, wearer: genId = GeneralDataCache.instance.currentGenId } = this;
    if (!Object.values(EquipmentDictModel.dictEquipment).some(({ nKind, nTieGen }) => nKind === kind && nTieGen === -1)) return hint('Widget_EquipInterface_showEquip');
    const data = { kind, genId, take: (equipId: number) => ask('NET_COMM_EQUIPMENTTIEUP', { genId, pos, equipId }) };
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, data);
  }
}
