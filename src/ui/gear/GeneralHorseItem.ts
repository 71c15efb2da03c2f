import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { HorseArrModel } from '../../models/HorseArrModel';
import { GeneralDataCache } from '../../modules/general/GeneralDataCache';
import { GeneralEventType } from '../../modules/general/GeneralEventType';
import { GeneralWinType } from '../../modules/general/GeneralWinType';
import { PropDataCache } from '../../modules/prop/PropDataCache';
import { PropEventType } from '../../modules/prop/PropEventType';
import { PropWinType } from '../../modules/prop/PropWinType';
import { sentence } from '../../rules/LangPack2';
import { hint } from '../alerts/hints';
import { horseGood, type Good } from '../controls/goods';
import { GearSlot } from './GearSlot';

/** A general's place for a horse. Adjutants go on foot. */
export class GeneralHorseItem extends GearSlot {
  constructor() {
    super();
    this.kind = sentence('Widget_EqiupHorseItem');
  }

  protected override get lacks(): number {
    return PropDataCache.HORSE_TYPEID;
  }

  protected goodOf(horseId: number): Good | undefined {
    const horse = HorseArrModel.getHorseById(horseId);
    return horse ? horseGood(horse) : undefined;
  }

  protected refusal(): string | undefined {
    return this.isAway ? 'Widget_EqiupHorseItem_2' : this.isAdjutant ? 'Widget_EqiupHorseItem_7' : undefined;
  }

  protected showInfo(): void {
    WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.GeneralHorseInfo_Wnd, { horseId: this.equipId });
  }

  protected choose(): void {
    if (!HorseArrModel.arrHorses.some(({ nGenId }) => nGenId === -1)) return hint('Widget_EquipInterface_showHorse');
    const genId = GeneralDataCache.instance.currentGenId;
    const data = { kind: PropDataCache.HORSE_TYPEID, genId, take: (horseId: number) => ask('NET_COMM_HORSE_TIEUP', { genId, pos: 0, horseId }) };
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, data);
  }
}
