import { TimeUtils } from '../../../models/TimeUtils';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import type { Phase } from '../../compete/signUp';
import { FreeFightModel } from '../FreeFightModel';

/** The clock over the tournament's field. It tells when the tournament has come a step further. */
export class FreeFightTimeView extends Component {
  declare lblTime: Label;
  phase: Phase = 'before';

  /** Gives the phase that has ended, if one has. */
  tick(): Phase | undefined {
    const { phase, left } = FreeFightModel.instance.follow();
    const time = TimeUtils.getUTCTimeFormatNoDate(left * 1000);
    this.lblTime.text = phase === 'signUp' ? sentence('FieldIntro8', time) : phase === 'fight' ? time : '';
    if (phase === this.phase) return undefined;
    const before = this.phase;
    this.phase = phase;
    return before;
  }
}
