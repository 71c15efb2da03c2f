import { add, bandpass, highpass, inSeries, lowpass, random, RATE, type Filter } from './dsp';
import type { Instrument } from './score';

/** One way in which a struck thing swings: its pitch as a multiple, its loudness, and the seconds until it is gone. */
type Mode = [ratio: number, level: number, ring: number];

export interface Struck {
  modes: Mode[];
  /** The stroke itself: a burst of noise. */
  stroke: { level: number; seconds: number; filter: () => Filter };
  /** A skin starts higher and a gong bends: the share by which the pitch is off at first, and how long. */
  bend?: { by: number; seconds: number };
  /** Seconds in which the higher modes of a gong wake up. */
  bloom?: number;
}

export function strike(kind: Struck, pitch: number, strength: number, seed: number, damp = Infinity): Float32Array {
  const longest = Math.max(...kind.modes.map((mode) => mode[2]));
  const out = new Float32Array(Math.round(Math.min(longest * 1.1, damp + 0.1) * RATE));
  const noise = random(seed);
  kind.modes.forEach(([ratio, level, ring], m) => {
    const frequency = pitch * ratio * (1 + 0.002 * noise());
    if (frequency > 14000) return;
    // A soft stroke wakes the high modes less.
    const height = level * strength * strength ** (Math.log2(Math.max(1, ratio)) * 0.5);
    // A wheel that turns and shrinks; where the pitch bends, it gets its speed anew every 32 samples.
    const shrink = Math.exp(-6.9 / ring / RATE);
    let [x, y, c, d] = [height, 0, 0, 0];
    let wake = 0;
    const rise = 1 / ((kind.bloom && m ? kind.bloom * Math.min(1, ratio / 6) : 0.0003) * RATE);
    const length = Math.min(out.length, Math.round(ring * 1.3 * RATE));
    for (let i = 0; i < length; i++) {
      if (i === 0 || (kind.bend && i % 32 === 0 && i < kind.bend.seconds * 8 * RATE)) {
        const w = (2 * Math.PI * frequency * (1 + (kind.bend ? kind.bend.by * Math.exp(-i / RATE / kind.bend.seconds) : 0))) / RATE;
        [c, d] = [Math.cos(w) * shrink, Math.sin(w) * shrink];
      }
      const turned = x * c - y * d;
      y = x * d + y * c;
      x = turned;
      wake += (1 - wake) * Math.min(1, rise);
      out[i] += wake * y;
    }
  });
  const filter = kind.stroke.filter();
  for (let i = 0; i < Math.min(out.length, kind.stroke.seconds * 7 * RATE); i++) {
    out[i] += filter(noise()) * kind.stroke.level * strength * Math.exp(-i / (kind.stroke.seconds * RATE));
  }
  const fade = Math.min(out.length, Math.round((damp < longest ? 0.1 : 0.02) * RATE));
  for (let i = 0; i < fade; i++) out[out.length - 1 - i] *= i / fade;
  return out;
}

const skin = (ring: number, strokeLevel: number, stick: number): Struck => ({
  modes: [[1, 1, ring], [1.59, 0.55, ring * 0.6], [2.14, 0.4, ring * 0.45], [2.3, 0.25, ring * 0.4], [2.92, 0.22, ring * 0.3], [3.6, 0.14, ring * 0.25], [4.15, 0.1, ring * 0.2]],
  stroke: { level: strokeLevel, seconds: 0.012, filter: () => inSeries(lowpass(stick), highpass(120)) },
  bend: { by: 0.22, seconds: 0.035 },
});

export const kinds = {
  /** The great war drum, and its smaller brothers. */
  drum: skin(1.1, 0.7, 1300),
  tom: skin(0.45, 0.6, 2600),
  /** The rim and the wooden fish. */
  wood: {
    modes: [[1, 1, 0.12], [2.42, 0.5, 0.07], [3.9, 0.2, 0.04]],
    stroke: { level: 0.25, seconds: 0.003, filter: () => bandpass(2500, 1) },
  } as Struck,
  /** Bronze bells of a set: an oval mouth, so they fall silent before the next is struck. */
  bell: {
    modes: [[0.5, 0.12, 2.4], [1, 1, 2.6], [1.19, 0.28, 1.7], [1.5, 0.12, 1.5], [2.01, 0.42, 1.3], [2.68, 0.2, 0.9], [3.35, 0.14, 0.6], [4.1, 0.1, 0.45], [5.6, 0.06, 0.25]],
    stroke: { level: 0.08, seconds: 0.004, filter: () => bandpass(1800, 0.8) },
  } as Struck,
  /** Hanging stones. */
  stone: {
    modes: [[1, 1, 1.5], [2.58, 0.35, 0.7], [4.3, 0.16, 0.35], [6.1, 0.08, 0.2]],
    stroke: { level: 0.1, seconds: 0.002, filter: () => bandpass(4200, 0.9) },
  } as Struck,
  gong: {
    modes: [[1, 1, 5.5], [1.41, 0.35, 4.4], [2.03, 0.6, 4], [2.49, 0.3, 3.4], [2.98, 0.42, 3], [3.61, 0.3, 2.5], [4.37, 0.28, 2.2], [5.23, 0.24, 1.9], [6.4, 0.2, 1.6], [7.73, 0.16, 1.3], [9.2, 0.12, 1.1], [11.1, 0.08, 0.9]],
    stroke: { level: 0.15, seconds: 0.02, filter: () => lowpass(600) },
    bloom: 0.12,
  } as Struck,
  /** The small gong of the stage, whose note rises. */
  luo: {
    modes: [[1, 1, 1], [1.52, 0.3, 0.7], [2.3, 0.4, 0.6], [3.15, 0.3, 0.5], [4.4, 0.2, 0.35], [5.9, 0.12, 0.25]],
    stroke: { level: 0.2, seconds: 0.006, filter: () => bandpass(2600, 0.7) },
    bend: { by: -0.09, seconds: 0.13 },
  } as Struck,
  /** A pair of small cymbals. */
  cymbal: {
    modes: [2.1, 2.87, 3.31, 4.07, 4.93, 5.6, 6.43, 7.51, 8.2, 9.37, 10.6, 12.1].map((ratio, i): Mode => [ratio, 0.16 - i * 0.008, 0.9 - i * 0.045]),
    stroke: { level: 0.5, seconds: 0.07, filter: () => inSeries(highpass(3500), lowpass(9000)) },
  } as Struck,
};

const percussion = (kind: Struck, level: number): Instrument => (notes, track) =>
  notes.forEach((note, n) => {
    if (note.marks.includes('*')) {
      // A roll that grows.
      const count = Math.round(note.length / 0.075);
      for (let i = 0; i < count; i++) add(track, strike(kind, note.pitch, note.strength * (0.25 + (0.6 * i) / count), n + i), note.at + (i * note.length) / count, level);
    } else {
      add(track, strike(kind, note.pitch, note.strength, n + 1), note.at, level);
    }
  });

export const drum = percussion(kinds.drum, 0.5);
export const tom = percussion(kinds.tom, 0.4);
export const wood = percussion(kinds.wood, 0.25);
export const bell = percussion(kinds.bell, 0.2);
export const stone = percussion(kinds.stone, 0.2);
export const gong = percussion(kinds.gong, 0.18);
export const luo = percussion(kinds.luo, 0.15);
export const cymbal = percussion(kinds.cymbal, 0.22);
