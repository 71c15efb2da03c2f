/*
 * Raises the shared mask when the step's turn comes and lowers it when the step is disposed of.
 */
import { announce } from '../../core/GEventDispatcher';
import { NewerGuideEventType } from './NewerGuideEventType';
import { NewerGuideHandlerDefault } from './NewerGuideHandlerDefault';

/** Darkens the whole stage until the step is done. */
export class NewerGuideHandlerMask extends NewerGuideHandlerDefault {
  private masked = false;

  override execute(): void {
    super.execute();
    this.masked = true;
    announce(NewerGuideEventType.ACT_SHOW_MASK);
  }

  override dispose(): void {
    // A step removed before its turn has not raised the mask, and must not lower the count that
    // others hold.
    if (this.masked) announce(NewerGuideEventType.ACT_CLOSE_MASK);
    this.masked = false;
    super.dispose();
  }
}
