/*
 * Draws a general's soldiers as one to three pictures, according to how full his ranks are, with
 * their kind and number as a label.
 */
import type { GeneralData } from '../../../models/GeneralData';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { PostedGeneral } from '../../../ui/formation/PostedGeneral';

/** A general beside his soldiers; a lone flag stands where he leads none. */
export class ArmyPositionItem extends PostedGeneral {
  protected static override readonly css: string = 'd t c posted drawn-up';
  declare soldier1: Picture;
  declare soldier2: Picture;
  declare soldier3: Picture;
  declare lblArm: Label;

  protected describe({ nArmType, nArmsNum, nArmsMax }: GeneralData): void {
    const type = nArmsNum > 0 ? nArmType : 0;
    this.lblArm.text = type ? `${Ini_Rules.ruleArmyDict[type]?.strName}${nArmsNum}` : '';
    // Rounded up, so a single man still shows: 300 of 450 give 2 pictures, 301 give 3. The lower
    // bound of 1 avoids dividing by zero.
    const files = type ? Math.ceil((3 * nArmsNum) / Math.max(nArmsMax, 1)) : 1;
    [this.soldier1, this.soldier2, this.soldier3].forEach((soldier, i) => (soldier.source = i < files ? `army_${type}_1` : ''));
  }
}
