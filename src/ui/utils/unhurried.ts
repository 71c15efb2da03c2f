import { getTimer } from '../../platform/frames';

const SLIP = 800;

/** For what costs something: a second tap right after the first is a slip of the finger. */
export function unhurried(act: () => void): () => void {
  let last = -SLIP;
  return () => {
    if (getTimer() - last < SLIP) return;
    last = getTimer();
    act();
  };
}
