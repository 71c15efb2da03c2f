import { announce } from '../../../core/GEventDispatcher';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { itemGood } from '../../../ui/controls/goods';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { MaterialEventType } from '../MaterialEventType';
import { booksFor, hindrance, type Workshop } from '../producing';

/** The guide books that a workshop can use. */
export class ProduceSelectWnd extends PickerWnd<Workshop> {
  protected override trayOf(workshop: Workshop): Tray {
    return {
      title: sentence('Dlg_UserProp_material'),
      choices: booksFor(workshop.buildingType).map((book) => ({ good: itemGood(book), pick: () => (this.choose(book, workshop), true) })),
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
