import { announce, type EventName } from '../../../core/GEventDispatcher';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { itemGood } from '../../../ui/controls/goods';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { PropDataCache } from '../PropDataCache';
import { stonesFor } from '../sockets';

interface StoneSelection {
  /** Announced with `commandParam` and the chosen `stone`. */
  commandEvent: EventName;
  /** 1 to 5 for the gems of that kind of gear, 21 to 25 for diamonds. */
  kind: number;
  commandParam?: object;
}

/** The stones in the bag that fit a kind of gear. */
export class StoneSelectWnd extends PickerWnd<StoneSelection> {
  protected override trayOf({ kind }: StoneSelection): Tray {
    return {
      title: sentence(kind <= 5 ? 'Widget_StoneSelect1' : 'Widget_StoneSelect2'),
      choices: stonesFor(kind).map((type) => {
        const good = itemGood(type);
        return { good, pick: () => (Alert.confirm(sentence('Widget_InlayCanvas_Selected', good.name), () => this.choose(type)), true) };
      }),
    };
  }

  private choose(stone: number): void {
    const { commandEvent, commandParam } = this._data;
    PropDataCache.instance.selectStoneType = stone;
    this.close();
    announce(commandEvent, { ...commandParam, stone });
  }
}
