import { announce } from '../../../core/GEventDispatcher';
import { PropDictModel } from '../../../models/PropDictModel';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { itemGood } from '../../../ui/controls/goods';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { ShopUtils } from '../../shop/ShopUtils';
import { MaterialEventType } from '../MaterialEventType';
import { booksFor, hindrance, type Workshop } from '../producing';

/** The guide books that the player holds for a workshop. Who has none reads what the first one takes. */
export class ProduceSelectWnd extends PickerWnd<Workshop> {
  protected override trayOf(workshop: Workshop): Tray {
    const books = booksFor(workshop.buildingType);
    const held = books.filter((book) => PropDictModel.bHavePorpByType(book));
    const [first] = books;
    return {
      title: sentence('Dlg_UserProp_material'),
      choices: held.map((book) => ({ good: itemGood(book), pick: () => (this.choose(book, workshop), true) })),
      ...(!held.length && first && {
        about: sentence('produce_noBook', itemName(first), Ini_Rules.rulePropDict[first]?.strIntro ?? ''), buy: () => ShopUtils.open(ConstantGlobal.SHOP_HECHENGCAILIAO, first),
      }),
    };
  }

  private choose(id: number, workshop: Workshop): void {
    const why = hindrance(id, workshop);
    if (why?.[0] === 'Widget_GuideBookCanvas_onSelect_2') return Alert.showMsg(`${Ini_Rules.rulePropDict[id]!.strIntro}\n${sentence(...why)}`);
    if (why) return hint(...why);
    Alert.confirm(sentence('Widget_GuideBookCanvas_onSelect_3'), () => {
      announce(MaterialEventType.PRODUCE_SELECT, { id });
      this.close();
    });
  }
}
