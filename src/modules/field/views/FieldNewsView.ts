import { TimeUtils } from '../../../models/TimeUtils';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { NumberUtils } from '../../../ui/utils/NumberUtils';
import type { Phase } from '../../compete/signUp';
import { soldiersOf, type Legions } from '../score';

const BAR = { x: 33, width: 254 };

/** The score over the field: which battle, how long, and how the legions stand. */
export class FieldNewsView extends Component {
  declare lblFieldName: Label;
  declare lblTime: Label;
  declare lblArms1: Label;
  declare lblArms2: Label;
  declare lblql: Label;
  declare lblbh: Label;
  declare leftBar: Group;
  declare rightBar: Group;

  show(name: string, phase: Phase, left: number): void {
    const time = TimeUtils.getUTCTimeFormatNoDate(left * 1000);
    this.lblFieldName.text = phase === 'signUp' ? sentence('FieldIntro5') : name;
    this.lblTime.text = phase === 'signUp' ? sentence('FieldIntro8', time) : time;
  }

  /** The strength of both, once they are drawn. */
  weigh(legions: Legions | null): void {
    for (const part of [this.lblql, this.lblbh, this.lblArms1, this.lblArms2, this.leftBar, this.rightBar]) part.visible = !!legions;
    if (!legions) return;
    const [dragon, tiger] = [soldiersOf(legions, 1), soldiersOf(legions, 2)];
    this.lblArms1.text = NumberUtils.numToDotString(dragon, true);
    this.lblArms2.text = NumberUtils.numToDotString(tiger, true);
    const share = Math.round(dragon + tiger ? (BAR.width * dragon) / (dragon + tiger) : BAR.width / 2);
    this.leftBar.width = share;
    this.rightBar.x = BAR.x + share;
    this.rightBar.width = BAR.width - share;
  }
}
