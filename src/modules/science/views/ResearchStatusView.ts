import { everySecond } from '../../../core/everySecond';
import { ScinceDictModel } from '../../../models/ScinceDictModel';
import type { ScienceData } from '../../../models/ScienceData';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { callOff, hasten, placeOf } from '../research';

/** What is being researched, in whichever city. The one that is touched can be hastened or called off. */
export class ResearchStatusView extends Component {
  declare _list: List<ScienceData>;

  protected override childrenCreated(): void {
    this._list.on('change', () => {
      for (const item of this._list.children as ResearchStatusItem[]) item.display(item.data.nType, item.selected);
    });
  }

  update(list: ScienceData[]): void {
    this.create();
    this.visible = list.length > 0;
    this._list.dataProvider = list;
  }
}

/** When a research ends. */
export class ResearchStatusItem extends ItemRenderer<ScienceData> {
  declare lblName: Label;
  declare lblCity: Label;
  declare lblEndTime: Label;
  declare lblRestTime: Label;
  declare btnUp: Button;
  declare btnDown: Button;

  protected override childrenCreated(): void {
    this.btnUp.on('tap', () => hasten(this.data));
    this.btnDown.on('tap', () => callOff(this.data));
  }

  protected override dataChanged(): void {
    const { nType } = this.data;
    this.lblName.text = Ini_Rules.ruleScienceDict[nType]?.strName ?? '';
    this.display(nType, false);
    everySecond(this, this.showRest);
  }

  /** Its buttons stand in the place of its city. */
  display(type: number, withButtons: boolean): void {
    this.btnUp.included = this.btnDown.included = withButtons;
    this.lblCity.included = !withButtons;
    this.lblCity.text = placeOf(ScinceDictModel.dictSciences[type]);
  }

  private showRest(): boolean {
    // The server may find that it takes longer than was thought.
    this.lblEndTime.text = sentence('Widget_EnlistStatus_lblEndTime') + this.data.strEndTime;
    this.lblRestTime.text = sentence('Dlg_Campaign_lblSource_5') + TimeUtils.getLen(this.data.nRestTime);
    return this.data.nState === 1;
  }
}
