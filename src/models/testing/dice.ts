/** A dice that falls the same way for the same seed. SEED=… repeats a story. */
export class Dice {
  readonly seed = Number(process.env.SEED) || 1 + Math.floor(Math.random() * 1e6);
  private state = this.seed;

  roll = (n: number): number => {
    this.state = (this.state * 48271) % 2147483647;
    return this.state % n;
  };

  pick = <T>(list: readonly T[]): T => list[this.roll(list.length)];
}
