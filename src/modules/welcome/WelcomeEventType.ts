/** The window that greets the player. */
export class WelcomeEventType {
  static readonly OPEN_WELCOME = 'open_welcome';
}
