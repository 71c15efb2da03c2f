import type { NewerGuideBaseVO } from './NewerGuideBaseVO';

/** How far the player is with a guide. */
export class NewerGuideVO {
  currStep = 0;
  isFinish = false;

  constructor(readonly baseVO: NewerGuideBaseVO) {}
}
