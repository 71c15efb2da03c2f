/** Two ways to do the same. Each run may give back what cleans up after it, which is not measured. */
export interface Bench {
  name: string;
  ours: () => void | (() => void);
  /** None where nobody would make it by hand. */
  byHand?: () => void | (() => void);
  /** How many times the time by hand ours may take, or how many milliseconds. */
  limit?: number;
}

export interface Row {
  name: string;
  ours: number;
  byHand?: number;
  limit?: number;
}

/** Runs both in turn, so that the machine's moods hit both, and takes the middle of each. */
export async function compare({ name, ours, byHand, limit }: Bench, rounds = 41): Promise<Row> {
  const times: [number[], number[]] = [[], []];
  for (let i = 0; i < rounds; i++) {
    for (const [way, run] of [ours, byHand].entries()) {
      const from = performance.now();
      const clean = run?.();
      times[way].push(performance.now() - from);
      clean?.();
    }
    await new Promise(requestAnimationFrame);
  }
  const middle = (list: number[]): number => list.sort((a, b) => a - b)[list.length >> 1];
  return { name, ours: middle(times[0]), byHand: byHand && middle(times[1]), limit };
}

/** Something that moves. Both ways start it and give back what ends it. */
export interface Motion {
  name: string;
  ours: () => () => void;
  /** None where nobody would make it by hand. */
  byHand?: () => () => void;
  /** The frames that a second needs; 58 where it does not say. */
  limit?: number;
  /** Seconds until it is in full swing. */
  warmUp?: number;
}

/** Counts the frames of a second: those that scripts manage, or, where the browser moves things by itself, those that it draws. */
export async function watch({ name, ours, byHand, warmUp = 0.5, limit = 58 }: Motion, seconds = 3): Promise<Row> {
  const rate = async (start: () => () => void): Promise<number> => {
    const end = start();
    await new Promise((done) => setTimeout(done, warmUp * 1000));
    let managed = 0;
    let request = requestAnimationFrame(function next() {
      managed++;
      request = requestAnimationFrame(next);
    });
    const drawn = await window.countFrames(seconds);
    cancelAnimationFrame(request);
    end();
    return Math.max(managed, drawn) / seconds;
  };
  return { name: `${name} (frames a second, slowed 4 times)`, ours: await rate(ours), byHand: byHand && (await rate(byHand)), limit };
}

declare global {
  interface Window {
    /** Given by the browser's keeper, who alone can see it. */
    countFrames(seconds: number): Promise<number>;
  }
}
