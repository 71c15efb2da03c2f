import { add, bandpass, clamp, highpass, highShelf, inSeries, peak, random, RATE, smooth, type Filter, type Random } from './dsp';
import type { Instrument, Note } from './score';

interface Pluck {
  /** Seconds until a string of 220 Hz has died away. */
  ring: number;
  /** How much of the high overtones each period loses, 0 to 1. */
  dullness: number;
  /** Where the string is plucked, as a share of its length. */
  place: number;
  /** Highest frequency that a strong pluck puts in. */
  bite: number;
  /** The noise of nail or plectrum on the string. */
  nail: number;
  body: () => Filter;
}

const pluckedStrings: Record<'zheng' | 'pipa' | 'qin' | 'ruan', Pluck> = {
  zheng: { ring: 7.5, dullness: 0.16, place: 0.1, bite: 6000, nail: 0.05, body: () => inSeries(peak(190, 1.2, 4), peak(430, 1.5, 3), peak(1200, 1, 3), highShelf(2200, 4)) },
  pipa: { ring: 2.6, dullness: 0.2, place: 0.06, bite: 7500, nail: 0.12, body: () => inSeries(peak(320, 1.6, 5), peak(620, 2, 4), peak(1900, 1, 4), highShelf(2600, 3)) },
  qin: { ring: 9, dullness: 0.3, place: 0.17, bite: 1800, nail: 0.05, body: () => inSeries(peak(140, 1.2, 5), peak(280, 1.5, 4), peak(700, 1.4, 2)) },
  ruan: { ring: 3.6, dullness: 0.3, place: 0.2, bite: 2000, nail: 0.04, body: () => inSeries(peak(170, 1.3, 5), peak(360, 1.5, 3)) },
};

/** A loop of one period that loses a little each time round: the string. `bend` gives its pitch as it moves. */
function string(out: Float32Array, pluck: Float32Array, pitch: number, ring: number, dullness: number, bend?: (t: number) => number): void {
  const size = 1 << Math.ceil(Math.log2(RATE / pitch + 64));
  const line = new Float32Array(size);
  const w = (2 * Math.PI * pitch) / RATE;
  // What the loss filter does to the pitch and the loudness of the string is made good here.
  const filterDelay = Math.atan2(dullness * Math.sin(w), 1 - dullness * Math.cos(w)) / w;
  const filterGain = (1 - dullness) / Math.sqrt(1 - 2 * dullness * Math.cos(w) + dullness * dullness);
  const gain = Math.min(0.99995, 10 ** (-3 / (pitch * ring)) / filterGain);
  const loss = gain * (1 - dullness);
  let [last, before, passed] = [0, 0, 0];
  let [whole, allpass] = [0, 0];
  for (let i = 0; i < out.length; i++) {
    if (i === 0 || (bend && i % 32 === 0)) {
      const delay = RATE / (pitch * (bend ? bend(i / RATE) : 1)) - filterDelay;
      // A period is no whole number of samples; an allpass makes up the rest without taking anything from the sound.
      whole = Math.floor(delay - 0.5);
      allpass = (1 - (delay - whole)) / (1 + (delay - whole));
    }
    const value = line[(i - whole + size) % size];
    passed = allpass * (value - passed) + before;
    before = value;
    last = loss * passed + dullness * last;
    line[i % size] = last + (i < pluck.length ? pluck[i] : 0);
    out[i] += last;
  }
}

/** The way a player's left hand bends a note. */
function hand({ marks, step, length }: Note): ((t: number) => number) | undefined {
  if (!/[/\\~]/.test(marks)) return undefined;
  return (t) => {
    let semitones = 0;
    if (marks.includes('/')) semitones -= step * (1 - smooth((t - 0.06) / 0.2));
    if (marks.includes('\\')) semitones -= step * smooth((t - length * 0.6) / 0.22);
    if (marks.includes('~')) semitones += 0.28 * smooth((t - 0.18) / 0.3) * Math.sin(2 * Math.PI * 5.2 * t) * Math.exp(-t / 1.6);
    return 2 ** (semitones / 12);
  };
}

/** One period of a string let go from the corner into which a finger has pulled it. A softer pluck has a rounder corner. */
function letGo(kind: Pluck, pitch: number, strength: number, overtone: boolean, noise: Random): Float32Array {
  const out = new Float32Array(Math.round(RATE / pitch));
  const bite = kind.bite * (0.3 + strength);
  for (let k = 1; k * pitch < 12000; k++) {
    const level = overtone ? 1 / k ** 3 : Math.sin(Math.PI * k * kind.place) / k / (1 + ((k * pitch) / bite) ** 2);
    const phase = 1.6 * noise();
    for (let i = 0; i < out.length; i++) out[i] += level * Math.cos((2 * Math.PI * k * i) / out.length + phase);
  }
  const power = Math.sqrt(out.reduce((sum, x) => sum + x * x, 0) / out.length);
  return out.map((x) => (x * 0.2 * strength) / power);
}

function pluckNote(kind: Pluck, note: Note, seed: number, strength = note.strength): Float32Array {
  const noise = random(seed);
  const { pitch } = note;
  const ring = clamp(kind.ring * (220 / pitch) ** 0.5, 0.5, 10);
  // High overtones die as fast on a short string as on a long one, though they go round more often.
  const dullness = clamp(kind.dullness * (220 / pitch) ** 0.85, 0.015, 0.5);
  const pluck = letGo(kind, pitch, strength, note.marks.includes('o'), noise);
  const out = new Float32Array(Math.round(Math.min(ring * 0.9, note.length + ring * 0.5 + 0.3) * RATE));
  // A string swings in two directions that differ a little in pitch and in how long they last: it lives.
  string(out, pluck, pitch * 1.0002, ring, dullness, hand(note));
  string(out, pluck, pitch * 0.9997, ring * 0.45, dullness * 1.1, hand(note));
  const nail = bandpass(2600, 1.2);
  for (let i = 0; i < 0.015 * RATE; i++) out[i] += nail(noise()) * kind.nail * strength * Math.exp(-i / (0.003 * RATE));
  // The finger needs a moment to let go.
  for (let i = 0; i < 0.0015 * RATE; i++) out[i] *= i / (0.0015 * RATE);
  const fade = Math.min(out.length, 0.15 * RATE);
  for (let i = 0; i < fade; i++) out[out.length - 1 - i] *= i / fade;
  return out;
}

/** Plucked instruments: "*" rolls a note on with the fingers, "&" sweeps over the strings below up to it. */
function plucked(kind: Pluck): Instrument {
  return (notes, track) => {
    notes.forEach((note, n) => {
      const seed = n * 7 + 3;
      if (note.marks.includes('*')) {
        const gap = 0.082;
        const count = Math.max(2, Math.round(note.length / gap));
        for (let i = 0; i < count; i++) {
          const swell = 0.5 + 0.35 * Math.sin((Math.PI * (i + 0.5)) / count);
          add(track, pluckNote(kind, { ...note, length: gap }, seed + (i % 5), note.strength * swell), note.at + (i * note.length) / count);
        }
        return;
      }
      if (note.marks.includes('&')) {
        note.below.forEach((pitch, i, all) => {
          const before = (all.length - i) * 0.055;
          add(track, pluckNote(kind, { ...note, marks: '', pitch, length: 0.2 }, seed + i, note.strength * (0.3 + 0.07 * i)), note.at - before);
        });
      }
      add(track, pluckNote(kind, note, seed), note.at);
    });
    const body = kind.body();
    const deep = highpass(55);
    for (let i = 0; i < track.length; i++) track[i] = deep(body(track[i]));
  };
}

export const zheng = plucked(pluckedStrings.zheng);
export const pipa = plucked(pluckedStrings.pipa);
export const qin = plucked(pluckedStrings.qin);
export const ruan = plucked(pluckedStrings.ruan);
