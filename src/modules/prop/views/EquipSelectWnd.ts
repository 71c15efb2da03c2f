import { announce, type EventName } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { EquipEventType } from '../../equip/EquipEventType';
import { candidates, kindName, noneOf } from '../equipChoices';
import { PropDataCache } from '../PropDataCache';
import { PropEventType } from '../PropEventType';
import { PropWinType } from '../PropWinType';

export interface EquipSelection {
  /** Announced with `commandParam`, which then tells what was chosen. */
  commandEvent: EventName;
  commandParam: Record<string, any>;
  /** One of the kinds of `PropDataCache`. */
  kind: number;
  /** The general who is to have it, or whose horse; 0 for nobody. */
  genId: number;
}

/** The player chooses something to put on, of all that nobody wears. */
export class EquipSelectWnd extends PickerWnd<EquipSelection> {
  protected override updateWindow(): void {
    super.updateWindow();
    const none = noneOf(this._data.kind);
    if (none && !this._list.dataProvider!.length) hint(none);
  }

  protected override trayOf({ kind, genId }: EquipSelection): Tray {
    return {
      title: sentence('Widget_EquipInterfaceItem_init_4') + kindName(kind),
      choices: candidates(kind, genId).map(({ id, good, take = (chosen) => chosen() }) => ({ good, pick: () => (take(() => this.choose(id)), true) })),
    };
  }

  /** What is worn or learnt is shown and confirmed first; that window closes this one. */
  private choose(id: number): void {
    PropDataCache.instance.selectEquipId = id;
    const { kind, commandEvent: event, commandParam, genId } = this._data;
    if (kind === PropDataCache.HORSE_TYPEID) this.confirm(PropWinType.Prop_HorseInfoWnd, { horseId: id, event, param: { ...commandParam, horseId: id } });
    else if (kind === PropDataCache.SKILL_TYPEID || kind === PropDataCache.PET_TYPEID) {
      this.confirm(PropWinType.SkillInfo_Wnd, { skillId: id, type: kind, event, param: { ...commandParam, propType: id } });
    } else if (event === EquipEventType.NET_COMM_EQUIPMENTTIEUP_REQUEST) {
      const { nType, nKind, nLv } = EquipmentDictModel.dictEquipment[id];
      this.confirm(PropWinType.GeneralEquipInfo_Wnd, { id, typeId: nType, kindId: nKind, lv: nLv, event, genId, pos: commandParam.pos ?? 0 });
    } else if (kind === PropDataCache.UNIQUE_TYPEID || kind === PropDataCache.UNIQUE_TYPEID + 1) {
      this.confirm(PropWinType.UniqueInfo_Wnd, { skillId: id, event, param: { ...commandParam, equipId: id } });
    } else {
      announce(event, { ...commandParam, equipId: id });
      this.close();
    }
  }

  private confirm(window: number, data: object): void {
    WndUtils.openByEvent(PropEventType.OPEN_PROP, window, data);
  }
}
