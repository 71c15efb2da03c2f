import { NormalWnd } from '../../../core/NormalWnd';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import type { InsideFrame } from '../../../ui/controls/InsideFrame';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import type { NeedsView } from './NeedsView';

/** What a new building takes. */
export class BuildingConditionWnd extends NormalWnd<{ landId: number; type: number }> {
  declare lblDesc: Label;
  declare building: Picture;
  declare needs: NeedsView;
  declare timeText: Label;

  protected override initView(): void {
    super.initView();
    whenStocksChange(this, () => this.updateWindow(this._data));
  }

  protected override updateWindow({ type }: { type: number }): void {
    const rule = Ini_Rules.ruleBuilding[type];
    this._title!.text = rule?.strName ?? '';
    this.lblDesc.text = rule?.strIntro ?? '';
    this.building.source = `building_${type}_1`;
    const frame = this._basePart as InsideFrame;
    frame.building = type;
    frame.person = rule?.nGenPic ?? 0;
    frame.level = 0;
    this.needs.show(type, 0);
    this.timeText.text = this.needs.time;
  }
}
