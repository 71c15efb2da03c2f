import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { HorseArrModel } from '../../models/HorseArrModel';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { HorseDataCache } from '../../modules/horse/HorseDataCache';
import { HorseEventType } from '../../modules/horse/HorseEventType';
import { HorseWinType } from '../../modules/horse/HorseWinType';
import { PropDataCache } from '../../modules/prop/PropDataCache';
import { PropEventType } from '../../modules/prop/PropEventType';
import { PropWinType } from '../../modules/prop/PropWinType';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { hint } from '../alerts/hints';
import type { Good } from '../controls/goods';
import { GearSlot } from './GearSlot';
import { wingGood } from './wings';

/** The wing is for a horse whose sword has come so far. */
const TAKE_ON_WING_NEED_GOD_EQUIP_LV = 10;

/** A horse's place for the sword of a god, or for wings. */
export class HorseGhostEquipItem extends GearSlot {
  override refreshItem(kind: number, genState = 0, isAdjutant = false): void {
    super.refreshItem(kind, genState, isAdjutant);
    this.kind = sentence(`Widget_HorseEquipInterItem_${kind}`);
  }

  /** Below a horse's places stand those of generals. */
  protected override get lacks(): number {
    return this.kindId + PropDataCache.HORSE_EQUIP_TYPEID;
  }

  protected goodOf(equipId: number): Good | undefined {
    return wingGood(equipId);
  }

  protected refusal(): string | undefined {
    return this.isAway && !this.equipId ? 'Widget_HorseEquipInterItem_4' : undefined;
  }

  protected showInfo(): void {
    WndUtils.openByEvent(HorseEventType.OPEN_HORSE, HorseWinType.HorseGhostEquipInfo_Wnd, { equipId: this.equipId, kindId: this.kindId });
  }

  protected choose(): void {
    const { currentHorseId: horseId, currentGenId: genId } = HorseDataCache.instance;
    const sword = WingEquipDictModel.dictHorseWing[HorseArrModel.getHorseById(horseId)?.nEquipSword ?? -1];
    if (this.kindId === ConstantGlobal.EQUIP_SPECIAL_WING && !(sword?.nLevel >= TAKE_ON_WING_NEED_GOD_EQUIP_LV)) return hint('Widget_EquipTip_init_special_swordLevelForWing');
    const data = { kind: this.kindId + PropDataCache.HORSE_EQUIP_TYPEID, genId, take: (equipId: number) => ask('NET_COMM_HORSE_TAKEON_WING_EQUIP', { horseId, equipId }) };
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, data);
  }
}
