/** What modules ask of the session, which leads into the game, keeps its clocks, and brings a lost connection back. */
export interface GameSession {
  /** The account login that runs was not asked for by the player: it brings a lost connection back. */
  readonly isInReconnecting: boolean;
  /** The account is logged in. The loading view covers the screen until the game can be shown. */
  startEntering(): void;
  /** The game server has told who plays and what time it is there, in milliseconds: clocks and game loop start. */
  startGame(serverTime: number): void;
  /** Everything that the first screen shows is there: the loading views go, and the game counts as entered. */
  finishEntering(): void;
  /** The player cannot come in. The loading views go, the connection is closed, and he is told to log in again. */
  failEntering(): void;
  /** The account login of a reconnection is answered. What follows a failure, the session offers to the player. */
  endReconnecting(success: boolean): void;
  /** The script of a window has not come, once or `again` and again. The player is told what he can do. */
  missScript(again: boolean): void;
}

/** The start-up hands the session in; without it (in tests) nothing is asked of it. */
export const session: { current?: GameSession } = {};
