/**
 * Holds the number under which the mediator binds the welcome window.
 */
export class WelcomeWinType {
  static readonly Welcome_Wnd = 1;
}
