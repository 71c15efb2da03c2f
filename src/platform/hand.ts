/** The player's hand, while what he has touched is being answered. */
export const hand = {
  acting: false,
  /** How often he has touched something. */
  touches: 0,
  /** His last touch has had something done that a slip of the finger must not do again. */
  did: false,

  touch(answer: () => void): void {
    this.did = false;
    this.touches++;
    this.acting = true;
    answer();
    this.acting = false;
  },
};
