/*
 * Makes single sound effects, each returned as a new array of samples at RATE. One kind is
 * computed sample by sample through `shape`, from noise or a running phase; the other is struck
 * with `strike` and given its own modes or those in `kinds`. `together` then lays such sounds over
 * each other by time and peak, and `several` does so for a counted group. Filters, phases and
 * noise generators are created anew in each call and carry state from sample to sample, so a
 * sample function must run once per sample, in order.
 */
import { add, bandpass, clamp, highpass, inSeries, lowpass, peak, random, RATE, smooth } from './dsp';
import { kinds, strike, type Struck } from './percussion';

/** A sound with its moment in seconds and the height of its highest peak. */
type Part = [sound: Float32Array, at?: number, strength?: number];

/**
 * Each part is first divided by its own highest peak, so `strength` is the peak it has in the sum,
 * however loud it came in. Where parts overlap the sum can rise higher. At least one part is
 * needed, since the length is the latest end among them.
 */
export function together(...parts: Part[]): Float32Array {
  const out = new Float32Array(Math.max(...parts.map(([sound, at = 0]) => sound.length + Math.ceil(at * RATE))));
  // The search for the peak starts at 1e-9, so a silent part doesn't divide by zero.
  for (const [sound, at = 0, strength = 1] of parts) add(out, sound, at, strength / sound.reduce((top, x) => Math.max(top, Math.abs(x)), 1e-9));
  return out;
}

export const several = (count: number, make: (i: number) => Part): Float32Array => together(...Array.from({ length: count }, (_, i) => make(i)));

/** Fills a sound sample by sample, by the time in seconds. */
export function shape(seconds: number, sample: (t: number) => number): Float32Array {
  return Float32Array.from({ length: Math.round(seconds * RATE) }, (_, i) => sample(i / RATE));
}

/** A value that goes through the given points in equal steps, on the scale of the ear. */
export const path = (...points: number[]) => (share: number): number => {
  // With path(500, 4200, 1500), a share of 0.25 gives `at` 0.5, halfway along the first step: 500
  // * 8.4 ** 0.5, about 1449. Points must not be zero, as they are divided by each other.
  const at = clamp(share) * (points.length - 1);
  // At a share of 1 this stays on the last pair, whose exponent is then 1 and gives the last point
  // itself.
  const i = Math.min(points.length - 2, Math.floor(at));
  return points[i] * (points[i + 1] / points[i]) ** (at - i);
};

/** Rises to its height at `top` (a share of the time) and falls to nothing. */
const hill = (share: number, top: number): number => (share < top ? smooth(share / top) : smooth((1 - share) / (1 - top)) ** 1.5);

/** Air that is cut: noise whose colour follows a path. */
export function air(seconds: number, colour: (share: number) => number, top = 0.4, width = 0.5, seed = 1): Float32Array {
  const noise = random(seed);
  let [low, band] = [0, 0];
  return shape(seconds, (t) => {
    // The filter below runs away if its frequency comes too near to RATE, so the colour is capped
    // at a seventh of it.
    const f = 2 * Math.sin((Math.PI * Math.min(colour(t / seconds), RATE / 7)) / RATE);
    // `low` moves before `band`, which uses the new value; the two carry the filter from one
    // sample to the next.
    low += f * band;
    band += f * (noise() - low - width * band);
    // A smaller `width` resonates more sharply and louder; multiplying by it evens that out.
    return 0.4 * band * width * hill(t / seconds, top);
  });
}

const blade: Struck = {
  modes: [[1, 0.4, 0.8], [1.53, 0.4, 1.1], [2.76, 0.5, 1.3], [3.9, 0.35, 1], [5.4, 0.35, 0.8], [7.1, 0.2, 0.5], [8.93, 0.15, 0.35]],
  stroke: { level: 0.35, seconds: 0.012, filter: () => highpass(1800) },
};
const iron: Struck = {
  modes: [[1, 1, 0.5], [1.83, 0.6, 0.4], [2.71, 0.5, 0.35], [3.6, 0.4, 0.3], [5.2, 0.25, 0.2]],
  stroke: { level: 0.6, seconds: 0.01, filter: () => bandpass(1500, 0.5) },
};

/**
 * The strength given to `strike` also shapes the colour, as weaker strokes have fewer highs. The
 * factor at the end only sets the level when the sound is used alone: `together` divides it out.
 */
export const clang = (pitch: number, seed = 1): Float32Array => strike(blade, pitch, 0.8, seed).map((x) => x * 0.35);
export const shield = (pitch: number, seed = 1): Float32Array => strike(iron, pitch, 0.9, seed).map((x) => x * 0.4);
export const drumStroke = (pitch: number, seed = 1): Float32Array => strike(kinds.drum, pitch, 0.95, seed).map((x) => x * 0.5);
export const knock = (pitch: number, seed = 1): Float32Array => strike(kinds.wood, pitch, 0.9, seed).map((x) => x * 0.5);
/**
 * `seconds` damps the gong: 2 gives 2.1 seconds of sound, the last 0.1 fading out. Beyond its
 * longest mode it makes no difference.
 */
export const gongStroke = (pitch: number, seconds: number): Float32Array => strike(kinds.gong, pitch, 0.9, 5, seconds).map((x) => x * 0.3);
export const chime = (pitch: number, seed = 1): Float32Array => strike(kinds.stone, pitch, 0.8, seed).map((x) => x * 0.35);
export const bellStroke = (pitch: number, seed = 1): Float32Array => strike(kinds.bell, pitch, 0.85, seed).map((x) => x * 0.4);

/** A sword stroke: the swing, then steel. */
export const slash = (pitch: number, seed = 1): Float32Array =>
  together([air(0.2, path(500, 4200, 1500), 0.6, 0.5, seed), 0, 0.3], [clang(pitch, seed), 0.13]);

/** An arrow leaves the string and flies off. */
export const arrow = (seed: number): Float32Array => {
  const noise = random(seed);
  const pitch = 150 + 40 * noise();
  let phase = 0;
  const twang = shape(0.3, (t) => {
    // Phase is summed up in whole turns, so the pitch can drop from 1.3 times its value without a
    // click.
    phase += (pitch * (1 + 0.3 * Math.exp(-t / 0.02))) / RATE;
    // The inner sine runs at three times the pitch and fades, so the twang starts bright and ends
    // nearly pure.
    return Math.sin(2 * Math.PI * phase + 2.5 * Math.exp(-t / 0.05) * Math.sin(6 * Math.PI * phase)) * Math.exp(-t / 0.05) * Math.min(1, t / 0.001);
  });
  return together([twang, 0, 0.8], [air(0.42, path(3800 + 600 * noise(), 2600, 1300), 0.15, 0.22, seed), 0.015, 0.6]);
};

export function thunder(seconds: number, seed = 1): Float32Array {
  const noise = random(seed);
  const rumble = inSeries(lowpass(220), lowpass(500), highpass(45));
  const crack = inSeries(highpass(500), lowpass(5000));
  const roll = lowpass(9);
  return shape(seconds, (t) => {
    const x = noise();
    const rolling = 0.7 + 14 * Math.abs(roll(noise()));
    // The rumble falls to about 0.07 by the end, whatever the length. The crack comes twice, at
    // once and half as strong around 0.12 seconds. The last factors open within 2 milliseconds and
    // close over the last 0.4 seconds.
    return (rumble(x) * 6 * rolling * Math.exp((-2.6 * t) / seconds) + crack(x) * 1.1 * (Math.exp(-t / 0.05) + 0.5 * Math.exp(-Math.abs(t - 0.12) / 0.03))) * Math.min(1, t / 0.002) * smooth((seconds - t) / 0.4);
  });
}

export function fire(seconds: number, seed = 1): Float32Array {
  const noise = random(seed);
  const roar = inSeries(lowpass(900), highpass(90));
  const flicker = lowpass(14);
  const spark = inSeries(highpass(1800), lowpass(7000));
  let heat = 0;
  return shape(seconds, (t) => {
    // A rare draw lights a spark, which loses half its heat in about 277 samples. The spark filter
    // runs on regardless, so only its level jumps.
    if (noise() > 0.9994) heat = 1;
    heat *= 0.9975;
    const x = noise();
    return (roar(x) * (0.8 + 16 * Math.abs(flicker(noise()))) + spark(x) * heat * 1.2) * hill(t / seconds, 0.18);
  });
}

interface Throat {
  /** Hertz, and where the mouth resounds. */
  pitch: (share: number) => number;
  /**
   * The order counts: the first resonance is the loudest, and three of them get levels 1, 0.625
   * and about 0.45.
   */
  mouth: number[];
  /** 0 is a clear voice, 1 a rattle. */
  rough: number;
  breath: number;
  top?: number;
}

/** A living throat: a beast's, a bird's or a man's. */
export function voice(seconds: number, { pitch, mouth, rough, breath, top = 0.25 }: Throat, seed = 1): Float32Array {
  const noise = random(seed);
  const wander = lowpass(28);
  const resonances = mouth.map((frequency, i) => ({ filter: bandpass(frequency, 3.5 + i), level: 1 / (1 + i * 0.6) }));
  const hiss = highpass(300);
  let phase = 0;
  let rattle = 0;
  return shape(seconds, (t) => {
    const share = t / seconds;
    const frequency = pitch(share) * (1 + rough * 3 * wander(noise()));
    phase = (phase + frequency / RATE) % 1;
    // The rattle has its own slower cycle, 46 Hz for a voice at 200 Hz.
    rattle = (rattle + (24 + frequency * 0.11) / RATE) % 1;
    // A sawtooth from -1 to 1, weakened during half of each rattle: at `rough` 0.3 to 0.775 of its
    // height.
    const folds = (2 * phase - 1) * (1 - rough * 0.75 * (rattle < 0.5 ? 1 : 0)) + breath * hiss(noise());
    return resonances.reduce((sum, r) => sum + r.filter(folds) * r.level, 0) * 0.7 * hill(share, top);
  });
}

/** Many men shout as one, nearly. */
export const crowd = (seconds: number, count: number, high: number): Float32Array => {
  const chance = random(count);
  const hush = air(0.22, path(3200, 4200), 0.3, 0.6, 7);
  return together([hush, 0, 0.25], [several(count, (i) => {
    const base = high * (1 + 0.28 * chance());
    // Each man gets his own seed, length, pitch, mouth and delay, so that the voices don't merge
    // into one.
    return [voice(seconds * (1 + 0.12 * chance()), { pitch: path(base * 0.85, base * 1.15, base * 0.8), mouth: [720 + 60 * chance(), 1180 + 90 * chance(), 2600], rough: 0.3, breath: 0.25, top: 0.2 }, i + 3), 0.05 + 0.045 * (1 + chance())];
  }), 0.06]);
};

/** Hooves that come near. */
export const gallop = (seconds: number, riders: number): Float32Array => {
  const chance = random(riders);
  const ground = inSeries(lowpass(1400), peak(170, 1, 6));
  const steps = several(riders, () => {
    const start = Math.abs(chance()) * 0.3;
    const round = 0.36 + 0.03 * chance();
    // Whole rounds of three beats, with 0.3 seconds kept free at the end: 3 seconds, a start at
    // 0.1 and rounds of 0.36 give 7 rounds, 21 knocks.
    const count = Math.floor((seconds - start - 0.3) / round) * 3;
    // Knock 4 is the second beat of the second round, at 0.36 + 0.09 seconds. Strength grows from
    // 0.3 towards 1, which brings the horse nearer.
    return [several(count, (i) => [knock(300 + 70 * chance(), i + 1), Math.floor(i / 3) * round + [0, 0.09, 0.19][i % 3], (0.3 + (0.7 * i) / count) / Math.sqrt(riders)]), start];
  });
  return steps.map((x) => ground(x) * 1.6);
};
