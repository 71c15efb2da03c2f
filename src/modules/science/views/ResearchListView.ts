import { everySecond } from '../../../core/everySecond';
import { ask } from '../../../models/ask';
import type { ScienceData } from '../../../models/ScienceData';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Scroller } from '../../../platform/controls/Scroller';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { callOff, hasten, isResearching, placeOf, researchNeeds, researchTime } from '../research';

export class ResearchListView extends Component {
  declare _scroller: Scroller;
  declare _list: List<ScienceData>;

  protected override childrenCreated(): void {
    this._list.selectable = false;
  }

  update(list: ScienceData[]): void {
    this.create();
    this._list.dataProvider = list;
  }
}

/** A science is a bundle of bamboo slips: unrolled it tells what the next level takes. */
export class ResearchListItem extends ItemRenderer<ScienceData> {
  declare _imgScience: PictureFrame;
  declare _txtName: Label;
  declare _txtIntro: Label;
  declare _txt1: Label;
  declare _txt2: Label;
  declare _txt3: Label;
  declare _txt4: Label;
  declare lblRestTime: Label;
  declare lblGold: Label;
  declare lblBuild: Label;
  declare lblScience: Label;
  declare lblNeedTime: Label;
  declare exceptGroup: Group;
  declare _btnDown: Button;
  declare _btnSpeed: Button;
  declare _btnCancel: Button;
  declare _btnResearch: Button;
  private type = -1;
  private isOpen = false;

  protected override childrenCreated(): void {
    whenStocksChange(this, this.display);
    this._btnDown.on('tap', () => this.unroll(!this.isOpen));
    this._btnResearch.on('tap', () => ask('NET_COMM_SCIENCEUPGRADE', { nType: this.data.nType }));
    this._btnCancel.on('tap', () => callOff(this.data));
    this._btnSpeed.on('tap', () => hasten(this.data));
  }

  protected override dataChanged(): void {
    const { nType, nLevel } = this.data;
    const rule = Ini_Rules.ruleScienceDict[nType];
    const city = placeOf(this.data);
    // An answer of the server leaves a bundle as the reader has unrolled it.
    this.unroll(this.isOpen && this.type === nType);
    this.type = nType;
    this._txtName.text = sentence('command_34', rule?.strName ?? '', nLevel) + (city && `（${city}）`);
    this._txtIntro.text = rule?.strIntro ?? '';
    this._imgScience.source = `science_${nType}`;
    this.display();
    everySecond(this, this.showRest);
  }

  private display(): void {
    const needs = researchNeeds(this.data);
    this._btnResearch.enabled = !!needs?.every(({ met }) => met) && !isResearching();
    for (const [name, caption, label] of [['gold', this._txt2, this.lblGold], ['building', this._txt3, this.lblBuild], ['science', this._txt4, this.lblScience]] as const) {
      const need = needs?.find((entry) => entry.name === name);
      caption.included = label.included = !!need;
      label.text = need?.text ?? '';
      label.style = !need || need.met ? 'defaultsy_10' : 'defaultsy_33';
    }
    this.lblNeedTime.text = needs ? researchTime(this.data) : '';
  }

  private showRest(): boolean {
    const runs = this.data.nState === 1 && this.data.nRestTime > 0;
    this.element.classList.toggle('studied', runs);
    this._btnResearch.included = !runs;
    this._btnSpeed.included = this._btnCancel.included = runs;
    this._txt1.text = runs ? sentence('Dlg_Campaign_lblSource_5') : '';
    this.lblRestTime.text = runs ? TimeUtils.getLen(this.data.nRestTime) : '';
    return this.data.nState === 1;
  }

  private unroll(open: boolean): void {
    this.isOpen = this.exceptGroup.visible = open;
    this.element.classList.toggle('open-bundle', open);
    this._btnDown.element.ariaExpanded = String(open);
  }
}
