import type { Handed, WinType } from '../../../core/UIParam';
import { WndUtils } from '../../../core/WndUtils';
import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { WORKS } from '../../../ui/tips/EquipNullTip';
import { candidates, kindName, noneOf } from '../equipChoices';
import { PropDataCache } from '../PropDataCache';
import { PropEventType } from '../PropEventType';
import { PropWinType } from '../PropWinType';

interface EquipSelection {
  /** Goes on with what was chosen. */
  take(id: number): void;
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
      about: WORKS[kind] && sentence(WORKS[kind]),
    };
  }

  /** What is worn or learnt is shown and confirmed first; that window closes this one. */
  private choose(id: number): void {
    const { kind, genId, take } = this._data;
    const chosen = (): void => take(id);
    if (kind === PropDataCache.HORSE_TYPEID) this.confirm(PropWinType.Prop_HorseInfoWnd, { horseId: id, chosen });
    else if (kind === PropDataCache.SKILL_TYPEID || kind === PropDataCache.PET_TYPEID) this.confirm(PropWinType.SkillInfo_Wnd, { skillId: id, type: kind, chosen });
    else if (kind === PropDataCache.UNIQUE_TYPEID || kind === PropDataCache.UNIQUE_TYPEID + 1) this.confirm(PropWinType.UniqueInfo_Wnd, { skillId: id, chosen });
    else if (kind <= PropDataCache.SHOES_TYPEID && genId) {
      const { nType, nKind, nLv } = EquipmentDictModel.dictEquipment[id];
      this.confirm(PropWinType.GeneralEquipInfo_Wnd, { id, typeId: nType, kindId: nKind, lv: nLv, chosen });
    } else {
      take(id);
      this.close();
    }
  }

  private confirm<W extends WinType>(window: W, ...handed: Handed<W>): void {
    WndUtils.openByEvent(PropEventType.OPEN_PROP, window, ...handed);
  }
}
