import { announce } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { itemGood } from '../../../ui/controls/goods';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { MaterialEventType } from '../../material/MaterialEventType';
import { MaterialWinType } from '../../material/MaterialWinType';
import { offerMaterial } from '../../material/offerMaterial';
import { PET_MAKER, SECRET_MAKER, SKILL_MAKER } from '../makers';
import { recipeOf } from '../recipes';
import { TownEventType } from '../TownEventType';
import { TownManager } from '../TownManager';

interface Wanted {
  /** The group of the maker, and the maker himself. */
  kind: number;
  subKind: number;
  /** 0 for a material of the bag, 1 for something that can be made. */
  type: number;
}

const TITLES: Readonly<Record<number, string>> = { [SKILL_MAKER]: 'DlgSkillMake_10', [PET_MAKER]: 'DlgPetMake_9', [SECRET_MAKER]: 'Widget_TradeEquipOrder' };
/** The least of the demon beasts comes last, whatever its place in the shop. */
const LEAST = 7519;
/** Of what can be made he has few while there are less than these. */
const STOCK = 3;

/** What a workshop of the town can take, or what it can make. */
export class MakeSelectWnd extends PickerWnd<Wanted> {
  protected override trayOf({ kind, subKind, type }: Wanted): Tray {
    const way = subKind === SECRET_MAKER ? 1 : -1;
    const isLast = (node: number): number => Number(!type && node === LEAST);
    const items = TownManager.getMakeArr(kind, subKind, type).sort((a, b) => isLast(a.node) - isLast(b.node) || way * (a.order - b.order));
    return {
      title: sentence(TITLES[subKind]),
      choices: items.map(({ node }) => {
        const good = itemGood(node);
        const needed = type ? STOCK : (recipeOf(subKind, node)?.needed ?? 1);
        const lacking = Number(good.count) < needed;
        return {
          good: { ...good, lacking, count: lacking && !type ? `${good.count}/${needed}` : good.count },
          pick: () => (lacking && !type ? offerMaterial(node, needed) : this.choose(node, needed), true),
        };
      }),
    };
  }

  private choose(id: number, meterialNum: number): void {
    const { kind: kindId, subKind, type: makeid } = this._data;
    if (subKind !== SECRET_MAKER) {
      const data = { event: TownEventType.MSG_MAKE_SELECT, param: { id, makeid, meterialNum, kindId } };
      return WndUtils.openByEvent(MaterialEventType.OPEN_MATERIAL, MaterialWinType.PropVipUse_Wnd, data);
    }
    Alert.confirm(sentence('Widget_MaterialItem_onClick_1', itemGood(id).name), () => announce(TownEventType.MSG_MAKE_SELECT, { id, makeid, kindId, num: 1 }));
  }
}
