/** The player's red name, which marks those who plunder too much, and the seconds that it lasts. */
export class RedNameData {
  bRedName = false;
  nDelay = 0;

  startRenName(seconds: number): void {
    this.nDelay = Math.max(seconds, 1);
    this.bRedName = true;
  }

  endRedName(): void {
    this.nDelay = 0;
    this.bRedName = false;
  }

  /** Gives 0 once, in the second in which the time runs out, so that its end is asked for once. */
  ReduceTime(): number {
    return this.nDelay > 0 ? --this.nDelay : 1;
  }
}
