import { announce } from '../../../core/GEventDispatcher';
import { sentence } from '../../../rules/LangPack2';
import { itemGood } from '../../../ui/controls/goods';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { TownEventType } from '../TownEventType';
import { TownManager } from '../TownManager';

/** The stones of the bag: all of them, or those of a kind that go with a main stone. */
export class MixStoneSelectWnd extends PickerWnd<{ kindId?: number; mainType: number }> {
  protected override trayOf({ kindId, mainType }: { kindId?: number; mainType: number }): Tray {
    const isMain = kindId === undefined;
    const chosen = isMain ? TownEventType.MSG_MIXSTONE_MAIN_SELECT : TownEventType.MSG_MIXSTONE_SUB_SELECT;
    const stones = isMain ? TownManager.getStores() : TownManager.getStoresByKind(kindId, mainType);
    return {
      title: sentence(isMain ? 'Widget_StoneSelect2' : 'Widget_StoneSelect1'),
      choices: stones.sort((a, b) => b.order - a.order).map(({ node }) => ({ good: itemGood(node), pick: () => announce(chosen, { stoneType: node }) })),
    };
  }
}
