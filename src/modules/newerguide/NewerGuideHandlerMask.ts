import { GEventDispatcher } from '../../core/GEventDispatcher';
import { NewerGuideEventType } from './NewerGuideEventType';
import { NewerGuideHandlerDefault } from './NewerGuideHandlerDefault';

/** Darkens the whole stage until the step is done. */
export class NewerGuideHandlerMask extends NewerGuideHandlerDefault {
  private masked = false;

  override execute(): void {
    super.execute();
    this.masked = true;
    GEventDispatcher.instance.dispatchEvent(NewerGuideEventType.ACT_SHOW_MASK);
  }

  override dispose(): void {
    if (this.masked) GEventDispatcher.instance.dispatchEvent(NewerGuideEventType.ACT_CLOSE_MASK);
    this.masked = false;
    super.dispose();
  }
}
