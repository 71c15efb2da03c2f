import { announce } from '../../core/GEventDispatcher';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { NewerGuideDataCache } from './NewerGuideDataCache';
import { NewerGuideEventType, type PointerOptions } from './NewerGuideEventType';

/** A step as a view registers it. */
export interface GuideStep {
  target: DisplayObject;
  target2?: DisplayObject | null;
  guideId: number;
  stepId: number;
  params?: PointerOptions | null;
  /** Whether doing the step finishes it. */
  canFinish: boolean;
}

/** Carries out one step: from its turn until it is done, or until its target leaves the stage. The kinds of steps build on it. */
export class NewerGuideHandlerDefault {
  isExecuting = false;

  constructor(readonly step: GuideStep) {
    step.target.on('removed', this.removeGuide, this);
  }

  execute(): void {
    this.isExecuting = true;
  }

  dispose(): void {
    this.step.target.off('removed', this.removeGuide, this);
  }

  onGuideFinish(): void {
    const { guideId, stepId, canFinish } = this.step;
    if (!canFinish) return;
    this.isExecuting = false;
    NewerGuideDataCache.instance.finishGuideStep(guideId, stepId);
  }

  private removeGuide(): void {
    announce(NewerGuideEventType.ACT_REMOVE_STEP, this.step.guideId, this.step.stepId);
  }
}
