import { clamp, decibels, highpass, highShelf, inSeries, lowpass, peak, RATE } from './dsp';
import type { Piece } from './score';
import * as percussion from './percussion';
import * as strings from './strings';
import * as winds from './winds';

const instruments: Record<string, unknown> = { ...strings, ...winds, ...percussion };

export type Stereo = [left: Float32Array, right: Float32Array];

/** Plays a piece: every voice at its place in the same hall, until the last sound has died away. */
export function perform({ seconds, hall, voices }: Piece): Stereo {
  const length = Math.ceil((seconds + 5) * RATE);
  const mix: Stereo = [new Float32Array(length), new Float32Array(length)];
  const send = new Float32Array(length);
  for (const { instrument, gain, pan, notes } of voices) {
    const play = instruments[instrument];
    if (typeof play !== 'function') throw new Error(`No instrument ${instrument}`);
    const track = new Float32Array(length);
    play(notes, track);
    // Instruments are as loud as each other before the score says otherwise.
    const level = gain * decibels(-20 - loudness([track]));
    const [left, right] = [Math.cos(((pan + 1) * Math.PI) / 4) * level, Math.sin(((pan + 1) * Math.PI) / 4) * level];
    for (let i = 0; i < length; i++) {
      mix[0][i] += track[i] * left;
      mix[1][i] += track[i] * right;
      send[i] += track[i] * level;
    }
  }
  const answer = reverberate(send, 2.4);
  for (let i = 0; i < length; i++) {
    const [left, right] = [mix[0][i] + answer[0][i] * hall, mix[1][i] + answer[1][i] * hall];
    // What differs between the sides is costly in a small file, so the stage is half as wide as it could be.
    mix[0][i] = 0.75 * left + 0.25 * right;
    mix[1][i] = 0.25 * left + 0.75 * right;
  }
  return mix;
}

/** A wooden hall: sixteen paths between the walls, each losing its highs first, mixed with each other at every turn. */
export function reverberate(dry: Float32Array, ring: number): Stereo {
  const paths = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2903, 3119, 3331, 3557, 3779, 4001, 4229, 4463, 4703].map((samples, i) => ({
    line: new Float32Array(samples),
    gain: 10 ** ((-3 * samples) / RATE / ring),
    damp: lowpass(6400 - i * 150),
  }));
  const out: Stereo = [new Float32Array(dry.length), new Float32Array(dry.length)];
  const enter = inSeries(highpass(180), lowpass(6000));
  // Four allpasses blur each stroke before it reaches the walls, or a drum would rattle between them.
  const doors = [213, 331, 557, 739].map((samples) => new Float32Array(samples));
  const ends = new Float32Array(paths.length);
  for (let i = 0; i < dry.length; i++) {
    let x = enter(dry[i]);
    for (const door of doors) {
      const passed = door[i % door.length];
      door[i % door.length] = x + 0.65 * passed;
      x = passed - 0.65 * door[i % door.length];
    }
    let sum = 0;
    for (let p = 0; p < ends.length; p++) sum += ends[p] = paths[p].damp(paths[p].line[i % paths[p].line.length]) * paths[p].gain;
    for (let p = 0; p < ends.length; p++) paths[p].line[i % paths[p].line.length] = x * (p & 2 ? 0.55 : -0.55) + ends[p] - sum / 8;
    for (let p = 0; p < ends.length; p++) out[p % 2][i] += p & 4 ? -ends[p] : ends[p];
  }
  return out;
}

/** Loudness in LUFS, as broadcasters measure it: weighted as ears hear, silence left out. */
function loudness(sound: Float32Array[]): number {
  const block = Math.round(0.4 * RATE);
  const hop = block / 4;
  const length = Math.max(sound[0].length, block);
  const power = new Float64Array(Math.floor((length - block) / hop) + 1);
  for (const channel of sound) {
    const ear = inSeries(highShelf(1500, 4), highpass(38), highpass(38));
    const energy = new Float64Array(length + 1);
    for (let i = 0; i < length; i++) energy[i + 1] = energy[i] + ear(channel[i] ?? 0) ** 2;
    for (let b = 0; b < power.length; b++) power[b] += (energy[b * hop + block] - energy[b * hop]) / block;
  }
  const lufs = (blocks: Float64Array) => -0.691 + 10 * Math.log10(blocks.reduce((sum, x) => sum + x, 0) / blocks.length);
  const audible = power.filter((x) => -0.691 + 10 * Math.log10(x) > -70);
  const gate = lufs(audible) - 10;
  return lufs(audible.filter((x) => -0.691 + 10 * Math.log10(x) > gate));
}

/** Brings a sound to its loudness, holds back the peaks that stand out, and cuts the silence at its end. */
export function master(sound: Stereo, lufs: number, ceiling = -2.5, silence = 0.0006): Stereo {
  const tone = () => inSeries(highpass(32), peak(300, 0.8, -1));
  for (const channel of sound) channel.set(channel.map(tone()));
  const top = decibels(ceiling);
  // Holding back peaks costs a little loudness, so it takes a second look.
  for (let pass = 0; pass < 2; pass++) {
    const gain = decibels(lufs - loudness(sound));
    for (const channel of sound) for (let i = 0; i < channel.length; i++) channel[i] *= gain;
    limit(sound, top);
  }
  let end = sound[0].length;
  while (end > 0 && Math.abs(sound[0][end - 1]) < silence && Math.abs(sound[1][end - 1]) < silence) end--;
  const fade = Math.min(end, Math.round((silence < 0.001 ? 0.4 : 0.15) * RATE));
  return sound.map((channel) => {
    const cut = channel.slice(0, end);
    for (let i = 0; i < fade; i++) cut[end - 1 - i] *= i / fade;
    return cut;
  }) as Stereo;
}

/** Turns the sound down in time before each peak that is too high, and slowly up again. */
function limit([left, right]: Stereo, top: number): void {
  const ahead = Math.round(0.004 * RATE);
  const back = 1 - Math.exp(-1 / (0.12 * RATE));
  const need = left.map((x, i) => Math.min(1, top / Math.max(top, Math.abs(x), Math.abs(right[i]))));
  // The least gain within reach, then smoothed over the same span, so that it is there when the peak comes.
  const least = new Float32Array(need.length);
  const queue: number[] = [];
  let head = 0;
  for (let i = 0; i < need.length + ahead; i++) {
    const next = i < need.length ? need[i] : 1;
    while (queue.length > head && (need[queue[queue.length - 1]] ?? 1) >= next) queue.pop();
    queue.push(i);
    while (queue[head] < i - ahead) head++;
    if (i >= ahead) least[i - ahead] = need[queue[head]] ?? 1;
  }
  let held = least[0];
  let sum = ahead * held;
  const recent = new Float32Array(ahead).fill(held);
  for (let i = 0; i < left.length; i++) {
    held = Math.min(least[i], held + (1 - held) * back);
    sum += held - recent[i % ahead];
    recent[i % ahead] = held;
    const gain = clamp(sum / ahead);
    left[i] *= gain;
    right[i] *= gain;
  }
}

