import { announce, type EventName } from '../../../core/GEventDispatcher';
import type { WinType } from '../../../core/UIParam';
import { WndUtils } from '../../../core/WndUtils';
import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import { sentence } from '../../../rules/LangPack2';
import { gearGood } from '../../../ui/controls/goods';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import type { GearChosenWnd } from '../../prop/views/GearChosenWnd';
import { MaterialEventType } from '../MaterialEventType';
import { mixable, type Gear } from '../mixing';

interface Wanted {
  /** The kind of equipment, 0 for any. */
  id: number;
  /** The piece into which it goes. */
  except: number;
  /** 1 for the piece that is to gain, 2 for the one that is melted. */
  img: number;
}

/** What can be laid on the anvil or into the fire. It is shown closely before. */
export class MixEquipSelectWnd extends PickerWnd<Wanted> {
  protected readonly info: WinType<GearChosenWnd> = PropWinType.GeneralEquipInfo_Wnd;
  protected readonly events: readonly EventName<[param: { id: number }]>[] = [MaterialEventType.MIXEQUIP_SELECT_MAIN, MaterialEventType.MIXEQUIP_SELECT_SUB];
  protected get pieces(): Record<number, Gear> {
    return EquipmentDictModel.dictEquipment;
  }

  protected override trayOf({ id: kind, except, img }: Wanted): Tray {
    return {
      title: sentence('Widget_TradeEquipOrder'),
      choices: mixable(Object.values(this.pieces), kind, except).map((piece) => ({
        good: gearGood(piece),
        pick: () => {
          const { nId: id, nType: typeId, nKind: kindId, nLv: lv } = piece;
          WndUtils.openByEvent(PropEventType.OPEN_PROP, this.info, { id, typeId, kindId, lv, chosen: () => announce(this.events[img - 1], { id }) });
          return true;
        },
      })),
    };
  }
}
