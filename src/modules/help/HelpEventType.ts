import type { EventName } from '../../core/GEventDispatcher';

/** The help book and the help articles. */
export class HelpEventType {
  static readonly OPEN_HELP = 'open_help';
  /** The current page of HelpDataCache changed. */
  static readonly REFRESH_VIEW: EventName<[]> = 'refresh_view';
  static readonly REFRESH_SPRITE_VIEW: EventName<[]> = 'refresh_sprite_view';
  /** Expands or folds a group of articles. */
  static readonly MSG_OPEN_SPRITEITEM: EventName<[param: { id: string }]> = 'MSG_OPEN_SPRITEITEM';
}
