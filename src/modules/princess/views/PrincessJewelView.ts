import { WndUtils } from '../../../core/WndUtils';
import { sentence } from '../../../rules/LangPack2';
import { PrincessEventType } from '../PrincessEventType';
import { PrincessWinType } from '../PrincessWinType';
import { PrincessSpeaker } from './PrincessSpeaker';

/** The lady of the jewels. */
export class PrincessJewelView extends PrincessSpeaker {
  protected override childrenCreated(): void {
    this.on('tap', this.onJewel, this);
  }

  update(): void {
    this.say(107 + Math.floor(2 * Math.random()), sentence('command_2'));
  }

  onJewel(): void {
    WndUtils.openByEvent(PrincessEventType.OPEN_PRINCESS, PrincessWinType.PrincessJewel_Wnd, { widget_type: 1 });
  }
}
