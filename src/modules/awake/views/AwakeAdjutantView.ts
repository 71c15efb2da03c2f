/*
 * Shows the adjutant places that awakening opens for a general. Each slot uses its position as the
 * adjutant's kind: `placeOf` finds who serves there, `showInfo` opens the window about him, and
 * `choose` opens the adjutant window for that general and kind. Taps pass through `onTap` first,
 * which may turn them away with a hint.
 */
import { WndUtils } from '../../../core/WndUtils';
import type { Adjutant } from '../../../models/Adjutant';
import { AdjutantDictModel } from '../../../models/AdjutantDictModel';
import { AwakeUtils } from '../../../models/AwakeUtils';
import type { GeneralData } from '../../../models/GeneralData';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { hint } from '../../../ui/alerts/hints';
import type { Good } from '../../../ui/controls/goods';
import { AdjutantEventType } from '../../adjutant/AdjutantEventType';
import { AdjutantWinType } from '../../adjutant/AdjutantWinType';
import { AwakeEventType } from '../AwakeEventType';
import { AwakeWinType } from '../AwakeWinType';
import { adjutantPlace, type Place } from '../places';
import { AwakeSlot } from './AwakeSlot';
import { AwakeSlotsView } from './AwakeSlotsView';

class AwakeAdjutantItem extends AwakeSlot<Adjutant> {
  protected readonly vessel = 'awake_adjutant';

  protected placeOf(general: GeneralData): Place<Adjutant> {
    return adjutantPlace(general, this.pos);
  }

  protected goodOf({ type, name }: Adjutant): Good {
    return { picture: `head_${Ini_Rules.ruleGeneralDict[type]?.nHeadPic}`, name };
  }

  protected showInfo(adjutant: Adjutant): void {
    WndUtils.openByEvent(AwakeEventType.OPEN_AWAKE, AwakeWinType.Awake_AdjutantWnd, { adjutant, gen: this.general, kind: this.pos });
  }

  protected choose(): void {
    WndUtils.openByEvent(AdjutantEventType.OPEN_ADJUTANT, AdjutantWinType.Adjutant_wnd, { genId: this.general.nId, adjutant: this.pos });
  }

  /** Who serves somebody himself has nobody, whatever is open. */
  protected override onTap(): void {
    // The check is on an empty place only, so an adjutant who is already there can still be looked
    // at.
    if (!this.place.thing && AdjutantDictModel.getAdjutantByType(this.general.nType)) hint('Widget_AdjutantItem_6');
    else super.onTap();
  }
}

/** Five more adjutants. Whenever they change, the window about one of them closes. */
export class AwakeAdjutantView extends AwakeSlotsView {
  /**
   * Five consecutive kinds, the same numbers that `adjutantPlace` and the opened window expect.
   */
  protected readonly slots = Array.from({ length: 5 }, (_, i) => new AwakeAdjutantItem(AwakeUtils.ADJUTANTACTIVEPOS1 + i));

  override display(general: GeneralData): void {
    super.display(general);
    // That window holds the adjutant it was opened with, so after a dismissal it would go on
    // showing somebody who no longer serves.
    WndUtils.closeByEvent(AwakeEventType.OPEN_AWAKE, AwakeWinType.Awake_AdjutantWnd);
  }
}
