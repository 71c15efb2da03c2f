import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { EquipEventType } from '../../modules/equip/EquipEventType';
import { EquipWinType } from '../../modules/equip/EquipWinType';
import { HorseDataCache } from '../../modules/horse/HorseDataCache';
import { PropDataCache } from '../../modules/prop/PropDataCache';
import { PropEventType } from '../../modules/prop/PropEventType';
import { PropWinType } from '../../modules/prop/PropWinType';
import { hint } from '../alerts/hints';
import { gearGood, type Good } from '../controls/goods';
import { GearSlot } from './GearSlot';
import { gearKind } from './kinds';

/** A horse's place for one kind of equipment. */
export class HorseEquipItem extends GearSlot {
  override refreshItem(kind: number, genState = 0, isAdjutant = false): void {
    super.refreshItem(kind, genState, isAdjutant);
    this.kind = gearKind(kind, true);
  }

  /** Below a horse's places stand those of generals. */
  protected override get lacks(): number {
    return this.kindId + PropDataCache.HORSE_EQUIP_TYPEID;
  }

  protected goodOf(equipId: number): Good | undefined {
    const piece = EquipmentDictModel.dictHorseEquip[equipId];
    return piece && gearGood(piece);
  }

  protected refusal(): string | undefined {
    return this.isAway ? 'Widget_HorseEquipInterItem_4' : undefined;
  }

  protected showInfo(): void {
    const { nType, nLv } = EquipmentDictModel.dictHorseEquip[this.equipId];
    const data = { kindId: this.kindId, equipId: this.equipId, equipTypeId: nType, forHorse: true, lv: nLv };
    WndUtils.openByEvent(EquipEventType.OPEN_EQUIP, EquipWinType.EquipmentInfo_Wnd, data);
  }

  protected choose(): void {
    const kind = this.kindId;
    if (!Object.values(EquipmentDictModel.dictHorseEquip).some(({ nKind, nTieHorse }) => nKind === kind && nTieHorse === -1)) return hint('Widget_EquipInterface_showEquip');
    const { currentHorseId: horseId, currentGenId: genId } = HorseDataCache.instance;
    const data = { kind: kind + PropDataCache.HORSE_EQUIP_TYPEID, genId, take: (equipId: number) => ask('NET_COMM_HORSEEQUIP_TIEUP', { horseId, equipId }) };
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, data);
  }
}
