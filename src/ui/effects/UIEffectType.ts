import type { EventName } from '../../core/GEventDispatcher';

/** The animations that windows show over themselves. */
export class UIEffectType {
  /** Asks for gold over the scene that is open. */
  static readonly INIT_GOLDEFF: EventName<[]> = 'INIT_GOLDEFF';
  /** Gold that comes in. */
  static readonly type1 = 1;
}
