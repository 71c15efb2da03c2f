import type { EventName } from '../../core/GEventDispatcher';
import type { DisplayObject } from '../../platform/display/DisplayObject';

/** How a step points at its targets. Widths and heights of -1 are those of the target. */
export interface PointerOptions {
  offsetX?: number;
  offsetY?: number;
  /** In degrees. */
  rotation?: number;
  /** The pointers move with the targets, and the stage stays bright. */
  addToParent?: boolean;
  /** Whether nothing but the targets can be touched. */
  forceGuide?: boolean;
  holeWidth?: number;
  holeHeight?: number;
  holeX?: number;
  holeY?: number;
}

/** The tutorial of guides and steps. */
export class NewerGuideEventType {
  static readonly OPEN_NEWER_GUIDE_WIN = 'open_newer_guide_win';
  static readonly MSG_UPDATE_STATE: EventName<[]> = 'NEWER_MSG_UPDATE_STATE';
  static readonly MSG_FINISH_ALL_GUIDE: EventName<[]> = 'NEWER_MSG_FINISH_ALL_GUIDE';
  static readonly MSG_ON_INIT: EventName<[]> = 'NEWER_MSG_ON_INIT';
  static readonly MSG_CHECK_EXCUTE_GUIDE_STEP: EventName<[]> = 'NEWER_MSG_CHECK_EXCUTE_GUIDE_STEP';
  /** `type` is one of NewerGuideType. */
  static readonly ACT_REGISTER_STEP: EventName<[
    target: DisplayObject, target2: DisplayObject | null, guideId: number, stepId: number, type: string, params?: PointerOptions | null, canFinish?: boolean,
  ]> = 'NEWER_ACT_REGISTER_STEP';
  static readonly ACT_REMOVE_STEP: EventName<[guideId: number, stepId: number]> = 'NEWER_ACT_REMOVE_STEP';
  static readonly ACT_SHOW_MASK: EventName<[]> = 'NEWER_ACT_SHOW_MASK';
  static readonly ACT_CLOSE_MASK: EventName<[]> = 'NEWER_ACT_CLOSE_MASK';
  /** The connection is lost: the guide that runs ends at once. */
  static readonly ACT_STOP_GUIDE: EventName<[]> = 'NEWER_ACT_STOP_GUIDE';
}
