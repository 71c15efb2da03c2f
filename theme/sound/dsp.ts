/** Samples a second while composing. */
export const RATE = 48000;

export type Random = () => number;

/** The same numbers between -1 and 1 for the same seed, so that a piece comes out the same each time. */
export function random(seed: number): Random {
  let state = (seed * 2654435761) >>> 0 || 1;
  return () => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    state >>>= 0;
    return state / 2147483648 - 1;
  };
}

export type Filter = (x: number) => number;

export function lowpass(frequency: number): Filter {
  const a = 1 - Math.exp((-2 * Math.PI * Math.min(frequency, RATE * 0.45)) / RATE);
  let y = 0;
  return (x) => (y += a * (x - y));
}

export function highpass(frequency: number): Filter {
  const low = lowpass(frequency);
  return (x) => x - low(x);
}

function biquad(b0: number, b1: number, b2: number, a0: number, a1: number, a2: number): Filter {
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return (x) => {
    const y = (b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2) / a0;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    return y;
  };
}

/** A resonance that lets its own frequency through at full height. */
export function bandpass(frequency: number, q: number): Filter {
  const w = (2 * Math.PI * frequency) / RATE;
  const alpha = Math.sin(w) / (2 * q);
  return biquad(alpha, 0, -alpha, 1 + alpha, -2 * Math.cos(w), 1 - alpha);
}

/** Raises (or lowers) the neighbourhood of a frequency. */
export function peak(frequency: number, q: number, decibels: number): Filter {
  const w = (2 * Math.PI * frequency) / RATE;
  const alpha = Math.sin(w) / (2 * q);
  const a = 10 ** (decibels / 40);
  return biquad(1 + alpha * a, -2 * Math.cos(w), 1 - alpha * a, 1 + alpha / a, -2 * Math.cos(w), 1 - alpha / a);
}

/** Raises (or lowers) everything above a frequency. */
export function highShelf(frequency: number, decibels: number): Filter {
  const a = 10 ** (decibels / 40);
  const w = (2 * Math.PI * frequency) / RATE;
  const c = Math.cos(w);
  const s = Math.sin(w) * Math.SQRT1_2 * 2 * Math.sqrt(a);
  return biquad(
    a * (a + 1 + (a - 1) * c + s), -2 * a * (a - 1 + (a + 1) * c), a * (a + 1 + (a - 1) * c - s),
    a + 1 - (a - 1) * c + s, 2 * (a - 1 - (a + 1) * c), a + 1 - (a - 1) * c - s,
  );
}

export const inSeries = (...filters: Filter[]): Filter => (x) => filters.reduce((value, filter) => filter(value), x);

/** Adds a sound to a track, from a moment in seconds on. */
export function add(track: Float32Array, sound: Float32Array, at: number, gain = 1): void {
  const from = Math.round(at * RATE);
  const end = Math.min(sound.length, track.length - from);
  for (let i = Math.max(0, -from); i < end; i++) track[from + i] += sound[i] * gain;
}

export const decibels = (value: number): number => 10 ** (value / 20);
export const clamp = (value: number, low = 0, high = 1): number => Math.min(high, Math.max(low, value));
/** A soft step from 0 to 1. */
export const smooth = (t: number): number => {
  const x = clamp(t);
  return x * x * (3 - 2 * x);
};
