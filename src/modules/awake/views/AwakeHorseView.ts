import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { GeneralData } from '../../../models/GeneralData';
import type { HorseData } from '../../../models/HorseData';
import { horseGood, type Good } from '../../../ui/controls/goods';
import { HorseDataCache } from '../../horse/HorseDataCache';
import { HorseEventType } from '../../horse/HorseEventType';
import { HorseWinType } from '../../horse/HorseWinType';
import { PropDataCache } from '../../prop/PropDataCache';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { horsePlace, type Place } from '../places';
import { AwakeSlot } from './AwakeSlot';
import { AwakeSlotsView } from './AwakeSlotsView';

class AwakeHorseItem extends AwakeSlot<HorseData> {
  protected readonly vessel = 'awake_place_horse';

  protected placeOf(general: GeneralData): Place<HorseData> {
    return horsePlace(general, this.pos);
  }

  protected goodOf(horse: HorseData): Good {
    return horseGood(horse);
  }

  protected showInfo({ nId }: HorseData): void {
    HorseDataCache.instance.addCurrentHorse(this.general.nId, nId, this.pos);
    WndUtils.openByEvent(HorseEventType.OPEN_HORSE, HorseWinType.Horse_Wnd);
  }

  protected choose(): void {
    const { nId: genId } = this.general;
    const data = { kind: PropDataCache.HORSE_TYPEID, genId, take: (horseId: number) => ask('NET_COMM_HORSE_TIEUP', { genId, pos: this.pos, horseId }) };
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, data);
  }
}

/** Five more horses. */
export class AwakeHorseView extends AwakeSlotsView {
  protected readonly slots = [1, 2, 3, 4, 5].map((pos) => new AwakeHorseItem(pos));
}
