import { TimeUtils } from '../../../models/TimeUtils';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { arena } from '../arena';
import type { Contest } from '../contest';
import { ContestDataCache as C } from '../ContestDataCache';

/** What the countdown counts to, in each round and before. */
const COUNTDOWNS: Readonly<Record<number, string>> = {
  [C.SIXTEENTH]: 'compete_16qiang', [C.EIGHTH]: 'compete_8qiang', [C.FOURTH]: 'compete_4qiang', [C.SECOND]: 'compete_2qiang', [C.FIRST]: 'compete_1qiang',
  [C.OPEND]: 'FieldIntro8', [C.UNOPENDED]: 'FieldIntro7', [C.ENTER_LATER]: 'FieldIntro7',
};

/** The board over the gates: what is fought, and how long yet. */
export class CompeteNews extends Component {
  declare lblFieldName: Label;
  declare lblTime: Label;
  protected readonly contest: Contest = arena;
  private countdown = 'FieldIntro8';

  /** One of the states of a contest, or a round of it. */
  set viewState(state: number) {
    this.countdown = COUNTDOWNS[state] ?? this.countdown;
    this.lblFieldName.text = sentence(state === C.OPEND ? this.contest.words.signUp : this.contest.words.name);
    this.element.classList.toggle('open', state === C.OPEND);
  }

  setTime(seconds: number): void {
    this.lblTime.text = sentence(this.countdown, TimeUtils.getLen(seconds));
  }
}
