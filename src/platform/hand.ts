/** The player's hand, while what he has touched is being answered. */
export const hand = {
  acting: false,
  /** He touches the same place again so soon that his finger must have slipped. */
  slips: false,
  done: new Set<unknown>(),

  touch(slips: boolean, answer: () => void): void {
    this.slips = slips;
    if (!slips) this.done.clear();
    this.acting = true;
    answer();
    this.acting = false;
  },

  /** Whether this may be done: a slip does nothing that the touch before has done. */
  does(deed: unknown): boolean {
    if (!this.acting) return true;
    if (this.slips && this.done.has(deed)) return false;
    this.done.add(deed);
    return true;
  },
};
