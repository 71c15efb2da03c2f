import { EarlymorningModel } from '../../../models/EarlymorningModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { RuleRecords } from '../../../rules/records';

/** Where the seven stand before the throne: their feet and their size. */
const PLACES = [[294, 300, 0.28], [546, 300, 0.28], [218, 318, 0.305], [624, 318, 0.305], [146, 335, 0.33], [704, 336, 0.33], [788, 355, 0.35]] as const;

/** An official in his place, who can be asked for advice. */
export class EarlyMorningItem extends ItemRenderer<RuleRecords['earlymorning_officers']> {
  declare man: Picture;
  declare _btn: Label;

  protected override dataChanged(): void {
    const [x, y, size] = PLACES[this.itemIndex] ?? PLACES[0];
    const tall = 451 * size;
    Object.assign(this, { x: x - 40, y: y - tall, width: 80, height: tall + 26 });
    Object.assign(this.man, { source: `court_official_${this.data.nPic}`, x: 40 - 130 * size, width: 260 * size, height: 460 * size });
    Object.assign(this._btn, { text: this.data.strName, x: 10, y: tall + 1 });
  }
}

/** Wild forces on whom war can be declared. */
export class EarlyMorningNPCItem extends ItemRenderer<RuleRecords['earlymorning_autowar']> {
  declare _btn: Button;

  protected override dataChanged(): void {
    this._btn.label = this.data.strName;
    this._btn.element.classList.toggle('declared', Number(this.data.strLevel) === EarlymorningModel.instance.autowarLevel);
  }
}
