/** The names of the layers on the stage. */
export class LayerType {
  /** The HUD's background. */
  static readonly BACKGROUND = 'background';
  static readonly SCENE = 'scene';
  /** The HUD. */
  static readonly OPERATOR = 'operator';
  static readonly CHAT = 'chat';
  static readonly LOADING = 'loading';
  static readonly WINDOW = 'window';
  /** Battles that are played back. */
  static readonly FIGHT_REPORT = 'fight_report';
  /** Tips. */
  static readonly POPUP = 'popup';
  static readonly EFFECT = 'effect';
  /** What may interrupt everything: waiting, reconnection. */
  static readonly TOP = 'top';
  static readonly GUIDE = 'guide';
  static readonly TOUCH_EFF = 'touch_eff';
}
