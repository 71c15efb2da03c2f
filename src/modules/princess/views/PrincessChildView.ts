import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { PrincessEventType } from '../PrincessEventType';
import { PrincessWinType } from '../PrincessWinType';
import type { PrincessSpeaker } from './PrincessSpeaker';
import type { Widget_PrincessChildTalkView } from './Widget_PrincessChildTalkView';

/** The nurse calls the children; then the one whom the player wants to see stands before him. */
export class PrincessChildView extends Component {
  declare cv: PrincessSpeaker;
  declare childTalk: Widget_PrincessChildTalkView;

  protected override childrenCreated(): void {
    this.cv.on('tap', this.onChild, this);
    listen(this, PrincessEventType.PRINCESS_WIDGETCHILD_SEE, () => {
      this.cv.visible = false;
      this.childTalk.visible = true;
      this.childTalk.update();
    });
  }

  update(): void {
    this.cv.say(304, sentence('command_2'));
    this.cv.visible = true;
    this.childTalk.visible = false;
  }

  onChild(): void {
    WndUtils.openByEvent(PrincessEventType.OPEN_PRINCESS, PrincessWinType.PrincessChild_Wnd);
  }
}
