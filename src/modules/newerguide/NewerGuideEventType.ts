import type { EventName } from '../../core/GEventDispatcher';

/** The tutorial of guides and steps. */
export class NewerGuideEventType {
  static readonly OPEN_NEWER_GUIDE_WIN = 'open_newer_guide_win';
  static readonly MSG_UPDATE_STATE: EventName<[]> = 'NEWER_MSG_UPDATE_STATE';
  static readonly MSG_FINISH_ALL_GUIDE: EventName<[]> = 'NEWER_MSG_FINISH_ALL_GUIDE';
  static readonly MSG_ON_INIT: EventName<[]> = 'NEWER_MSG_ON_INIT';
  static readonly MSG_CHECK_EXCUTE_GUIDE_STEP: EventName<[]> = 'NEWER_MSG_CHECK_EXCUTE_GUIDE_STEP';
  /** With the target, a second target or null, guide, step, a kind of NewerGuideType, its parameters and whether it may finish the step. */
  static readonly ACT_REGISTER_STEP: EventName = 'NEWER_ACT_REGISTER_STEP';
  static readonly ACT_REMOVE_STEP: EventName<[guideId: number, stepId: number]> = 'NEWER_ACT_REMOVE_STEP';
  static readonly ACT_SHOW_MASK: EventName<[]> = 'NEWER_ACT_SHOW_MASK';
  static readonly ACT_CLOSE_MASK: EventName<[]> = 'NEWER_ACT_CLOSE_MASK';
}
