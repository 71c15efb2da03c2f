import { bandpass, highpass, inSeries, lowpass, peak, random, RATE, smooth, type Filter } from './dsp';
import type { Instrument, Note } from './score';

/** What a player does with one breath or bow: pitch and loudness at each moment, over all notes of a line. */
interface Line {
  pitch: Float32Array;
  level: Float32Array;
  /** High at the start of a note that is attacked anew. */
  tongue: Float32Array;
}

interface Manner {
  /** Seconds to reach a note, to slide between two, and to let go. */
  attack: number;
  slide: number;
  release: number;
  vibrato: { rate: number; semitones: number; after: number };
  /** How far the loudness dips between two joined notes. */
  dip: number;
}

function play(notes: Note[], length: number, manner: Manner): Line {
  const line: Line = { pitch: new Float32Array(length), level: new Float32Array(length), tongue: new Float32Array(length) };
  const { attack, slide, release, vibrato, dip } = manner;
  notes.forEach((note, n) => {
    const before = notes[n - 1];
    const after = notes[n + 1];
    const joined = before && note.at - (before.at + before.length) < 0.04;
    const joins = after && after.at - (note.at + note.length) < 0.04;
    const end = note.length + (joins ? 0 : release);
    const from = Math.round(note.at * RATE);
    const grace = note.marks.includes('^');
    const pitchBefore = grace ? note.pitch * 2 ** (2.4 / 12) : joined ? before.pitch : note.pitch * (note.marks.includes('/') ? 2 ** (-note.step / 12) : 2 ** (-0.25 / 12));
    const slideTime = grace ? 0.09 : note.marks.includes('/') ? 0.2 : slide;
    for (let i = 0; i < end * RATE && from + i < length; i++) {
      const t = i / RATE;
      let semitones = 12 * Math.log2(pitchBefore / note.pitch) * (1 - smooth(t / slideTime));
      const depth = vibrato.semitones * (note.marks.includes('~') ? 1.7 : 1);
      semitones += depth * smooth((t - vibrato.after) / 0.5) * Math.sin(2 * Math.PI * vibrato.rate * t * (1 + 0.02 * Math.sin(t * 3)));
      if (note.marks.includes('\\')) semitones -= note.step * smooth((t - note.length + 0.25) / 0.25);
      line.pitch[from + i] = note.pitch * 2 ** (semitones / 12);
      const rise = joined ? dip + (1 - dip) * smooth(t / 0.09) : smooth(t / attack);
      // A long note swells and then leans back.
      const shape = 0.82 + 0.18 * Math.sin(Math.PI * Math.min(1, t / Math.max(0.7, note.length)) ** 0.8);
      const fall = joins ? 1 - (1 - dip) * smooth((t - note.length + 0.05) / 0.05) : 1 - smooth((t - note.length + release * 0.3) / (release * 1.3));
      line.level[from + i] = note.strength * rise * shape * fall;
      line.tongue[from + i] = joined ? 0 : Math.exp(-t / 0.03);
    }
  });
  return line;
}

/** Breath over an edge: few overtones, more of them when blown harder, and air. */
function flute(overtones: number[], air: number, manner: Manner, colour: () => Filter): Instrument {
  return (notes, track) => {
    const { pitch, level, tongue } = play(notes, track.length, manner);
    const noise = random(11);
    const breath = inSeries(bandpass(1900, 0.7), lowpass(5000));
    const filter = colour();
    let phase = 0;
    for (let i = 0; i < track.length; i++) {
      if (level[i] < 1e-5) continue;
      phase += pitch[i] / RATE;
      phase -= Math.floor(phase);
      let tone = 0;
      for (let k = 0; k < overtones.length; k++) tone += overtones[k] * level[i] ** (k * 0.35) * Math.sin(2 * Math.PI * (k + 1) * phase);
      // The air is heard in the rhythm of the tone, or it would stand beside it.
      const puff = breath(noise()) * air * (0.5 + 0.5 * Math.sin(2 * Math.PI * phase)) * (1 + 5 * tongue[i]);
      track[i] = filter((tone * 0.3 + puff) * level[i]);
    }
  };
}

export const xiao = flute(
  [1, 0.34, 0.2, 0.07, 0.03], 0.1,
  { attack: 0.11, slide: 0.05, release: 0.16, vibrato: { rate: 4.7, semitones: 0.16, after: 0.35 }, dip: 0.72 },
  () => peak(900, 1, 2),
);
export const dizi = flute(
  [1, 0.62, 0.5, 0.28, 0.24, 0.16, 0.12, 0.1, 0.08, 0.06], 0.08,
  { attack: 0.05, slide: 0.03, release: 0.09, vibrato: { rate: 5.3, semitones: 0.14, after: 0.3 }, dip: 0.6 },
  () => inSeries(peak(2600, 1.2, 3), highpass(250)),
);

/** A saw without the harsh mirror tones that a plain one has. */
function saw(phase: number, step: number): number {
  let value = 2 * phase - 1;
  if (phase < step) value -= -((1 - phase / step) ** 2);
  else if (phase > 1 - step) value -= (1 + (phase - 1) / step) ** 2;
  return value;
}

/** A bow on silk or steel before a small drum of skin. */
function bowed(manner: Manner, body: () => Filter, hiss: number): Instrument {
  return (notes, track) => {
    const { pitch, level } = play(notes, track.length, manner);
    const noise = random(23);
    const rosin = bandpass(3200, 0.8);
    const filter = body();
    const wander = lowpass(6);
    let phase = 0;
    let dark = 0;
    for (let i = 0; i < track.length; i++) {
      if (level[i] < 1e-5) {
        track[i] = filter(0);
        continue;
      }
      const step = (pitch[i] * (1 + 0.012 * wander(noise()))) / RATE;
      phase += step;
      phase -= Math.floor(phase);
      const raw = saw(phase, step) + hiss * rosin(noise());
      // More bow, more overtones.
      const open = 1 - Math.exp((-2 * Math.PI * (900 + 3800 * level[i])) / RATE);
      dark += open * (raw - dark);
      track[i] = filter(dark * level[i] * 0.3);
    }
  };
}

const bow: Manner = { attack: 0.12, slide: 0.085, release: 0.18, vibrato: { rate: 5.6, semitones: 0.24, after: 0.22 }, dip: 0.78 };
export const erhu = bowed(bow, () => inSeries(highpass(240), peak(560, 0.8, 2.5), peak(980, 1.4, 2.5), peak(1600, 1.5, -4), peak(2700, 1.5, 5), lowpass(5200)), 0.25);
export const bass = bowed(
  { ...bow, attack: 0.3, release: 0.5, vibrato: { rate: 4.8, semitones: 0.12, after: 0.5 } },
  () => inSeries(peak(120, 1, 3), peak(260, 1.5, 3), lowpass(900), lowpass(1600)), 0.08,
);

/** Low voices far away: each note is sung by several that never quite agree. */
export const choir: Instrument = (notes, track) => {
  const vowel = inSeries(lowpass(1100), peak(420, 1.6, 6), peak(800, 2, 3), lowpass(1800));
  notes.forEach((note, n) => {
    for (const [k, cents] of [-9, -3, 4, 8].entries()) {
      const drift = random(n * 9 + k + 1)();
      let phase = 0.5 + drift / 2;
      const end = note.length + 1.2;
      for (let i = 0, at = Math.round(note.at * RATE); i < end * RATE && at < track.length; i++, at++) {
        const t = i / RATE;
        const step = (note.pitch * 2 ** ((cents + 5 * Math.sin(t * (1.7 + k * 0.6) + drift * 3)) / 1200)) / RATE;
        phase += step;
        phase -= Math.floor(phase);
        track[at] += saw(phase, step) * 0.06 * note.strength * smooth(t / 1.1) * (1 - smooth((t - note.length + 0.3) / 1.5));
      }
    }
  });
  for (let i = 0; i < track.length; i++) track[i] = vowel(track[i]);
};
