/*
 * Says a guide's text as a step of its own. The mask is raised for a pause, then lowered as the
 * talk window opens with the guide's data. The window gets onGuideFinish as its callback, and
 * through it the data cache moves on, provided the step has canFinish.
 */
import { announce } from '../../core/GEventDispatcher';
import { TimerManager } from '../../core/TimerManager';
import { WndUtils } from '../../core/WndUtils';
import { NewerGuideDataCache } from './NewerGuideDataCache';
import { NewerGuideEventType } from './NewerGuideEventType';
import { NewerGuideHandlerDefault } from './NewerGuideHandlerDefault';
import { NewerGuideWinType } from './NewerGuideWinType';

const PAUSE = 500;

/** Lets the guide say its text; the step is done when the player has closed the window. */
export class NewerGuideHandlerTalk extends NewerGuideHandlerDefault {
  override execute(): void {
    super.execute();
    announce(NewerGuideEventType.ACT_SHOW_MASK);
    TimerManager.instance.doOnce(PAUSE, this.talk, this);
  }

  private talk(): void {
    announce(NewerGuideEventType.ACT_CLOSE_MASK);
    const base = NewerGuideDataCache.instance.getGuideVOById(this.step.guideId)?.baseVO;
    WndUtils.openByEvent(NewerGuideEventType.OPEN_NEWER_GUIDE_WIN, NewerGuideWinType.TALK_WIN, { base, callBack: this.onGuideFinish, thisObj: this });
  }
}
