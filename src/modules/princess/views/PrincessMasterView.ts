import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { announce } from '../../../core/GEventDispatcher';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { PrincessEventType } from '../PrincessEventType';
import { PrincessWinType } from '../PrincessWinType';
import type { PrincessSpeaker } from './PrincessSpeaker';
import type { Widget_PrincessSeeView } from './Widget_PrincessSeeView';

/** The keeper of the house knows where every princess is; then the one whom the player wants to see stands before him. */
export class PrincessMasterView extends Component {
  declare cv: PrincessSpeaker;
  declare seeView: Widget_PrincessSeeView;

  protected override childrenCreated(): void {
    this.cv.on('tap', this.onMaster, this);
    listen(this, PrincessEventType.PRINCESS_WIDGETMASTER_SEE, () => this.onsee());
  }

  update(): void {
    this.cv.say(303, sentence('command_2'));
    this.cv.visible = true;
    this.seeView.visible = false;
  }

  onMaster(): void {
    WndUtils.openByEvent(PrincessEventType.OPEN_PRINCESS, PrincessWinType.PrincessMaster_Wnd);
  }

  onsee(): void {
    this.cv.visible = false;
    this.seeView.visible = true;
    this.seeView.update();
    announce(PrincessEventType.MSG_PRINCESS_SHOW_CHANGE_PALACE);
  }
}
