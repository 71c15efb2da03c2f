/** A skill, or a pet, that a general carries. Its cool-down runs on the server's clock. */
export class SkillData {
  constructor(
    public nId: number,
    public nTieGen: number,
    public nType: number,
    public nLv: number,
    /** Seconds of the cool-down left at the moment `nLastMark`, in milliseconds; both are 0 when none runs. */
    public nDelay: number,
    public nLastMark: number,
    public nPos = -1,
  ) {}

  updateTime(now: number): void {
    this.nDelay -= (now - this.nLastMark) / 1000;
    if (this.nDelay < 0) this.skillUncold();
    else this.nLastMark = now;
  }

  /** The whole seconds until it can be used again. */
  restAt(now: number): number {
    return Math.max(0, this.nDelay - Math.floor((now - this.nLastMark) / 1000));
  }

  skillUsed(delay: number, mark: number): void {
    this.nDelay = delay;
    this.nLastMark = mark;
  }

  skillUncold(): void {
    this.nDelay = this.nLastMark = 0;
  }
}
