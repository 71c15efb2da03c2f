import { decibels, random } from './dsp';

/**
 * Scores are written as players of these instruments read them, in numbers:
 *
 *     key D4 · tempo 60 · beats 4 · hall 25      the note called 1, beats a minute and a bar, how much the hall answers
 *     voice lead xiao -3 20                      a name, its instrument, decibels, place from -100 (left) to 100
 *     bar wave 1,5, 13 5 3                       a bar that lines can use by its name
 *     [A]                                        a section; each voice has a line, or several that follow each other
 *     lead: 5 6 12' - | 3'~ - 0 (1 5) | %
 *     play A lead                                the order of the sections, with all voices or those named
 *
 * A word is a beat and its notes share it: "12" are two halves, "5-61" a long one and two short. 0 is a rest, "-" holds
 * on, "%" repeats the bar before. "'" is an octave up, "," one down; notes in brackets sound together. After a note:
 * "!" strong, "_" soft, "/" slid up to, "\" let down, "~" trembling, "*" rolled, "&" swept up to, "o" as an overtone, "^" from a short
 * note above it.
 */
export interface Note {
  /** Seconds. */
  at: number;
  length: number;
  pitch: number;
  /** 0 to 1. */
  strength: number;
  marks: string;
  /** Semitones down to the next note of the five-tone scale, and the strings below this one. */
  step: number;
  below: number[];
}

/** Plays the notes into an empty track. */
export type Instrument = (notes: Note[], track: Float32Array) => void;

interface Voice {
  instrument: string;
  gain: number;
  pan: number;
  notes: Note[];
}

export interface Piece {
  seconds: number;
  hall: number;
  voices: Voice[];
}

interface Sign {
  /** Beats, from the start of its section. */
  at: number;
  length: number;
  degrees: { semitones: number; marks: string }[];
}

const major = [0, 2, 4, 5, 7, 9, 11];
const fiveTones = [0, 2, 4, 7, 9];

export function readScore(text: string): Piece {
  const settings: Record<string, string> = { key: 'D4', tempo: '60', beats: '4', hall: '25', sway: '2.5' };
  const voices = new Map<string, Voice>();
  const figures = new Map<string, string>();
  const sections = new Map<string, Map<string, string>>();
  const form: { section: string; gain: number; voices: string[] }[] = [];
  let section = '';
  for (const line of text.split('\n').map((l) => l.replace(/#.*/, '').trim()).filter(Boolean)) {
    const [word, ...rest] = line.split(/\s+/);
    if (/^\[.+\]$/.test(line)) sections.set((section = line.slice(1, -1)), new Map());
    else if (word.endsWith(':')) {
      const lines = sections.get(section)!;
      const name = word.slice(0, -1);
      lines.set(name, (lines.has(name) ? lines.get(name) + ' | ' : '') + rest.join(' '));
    } else if (word === 'bar') figures.set(rest[0], rest.slice(1).join(' '));
    else if (word === 'voice') voices.set(rest[0], { instrument: rest[1], gain: decibels(Number(rest[2])), pan: Number(rest[3]) / 100, notes: [] });
    else if (word === 'play') {
      const level = Number(rest[1]);
      form.push({ section: rest[0], gain: decibels(level || 0), voices: rest.slice(isNaN(level) ? 1 : 2) });
    } else for (const [, name, value] of line.matchAll(/(\w+)\s+(\S+)(?:\s+·\s*)?/g)) settings[name] = value;
  }

  const beats = Number(settings.beats);
  const parsed = new Map([...sections].map(([name, lines]) => {
    const parts = new Map([...lines].map(([voice, line]) => [voice, readLine(line, beats, figures, `${name} ${voice}`)]));
    const bars = Math.max(...[...parts.values()].map((part) => part.bars));
    for (const [voice, part] of parts) if (part.bars !== bars) throw new Error(`${name} ${voice}: ${part.bars} bars, others ${bars}`);
    return [name, { beats: bars * beats, parts }];
  }));
  const total = form.reduce((sum, { section }) => sum + parsed.get(section)!.beats, 0);
  const timeOf = clock(total, beats, Number(settings.tempo), Number(settings.sway) / 100);
  const one = pitchOf(settings.key);
  const chance = random(total);
  let start = 0;
  for (const { section, gain, voices: playing } of form) {
    const { beats: length, parts } = parsed.get(section)!;
    for (const name of playing) if (!parts.has(name)) throw new Error(`${section} has no ${name}`);
    for (const [name, part] of parts) {
      if (playing.length && !playing.includes(name)) continue;
      const voice = voices.get(name);
      if (!voice) throw new Error(`No voice ${name}`);
      for (const sign of part.signs) {
        const beat = start + sign.at;
        const late = chance() * 0.007;
        const at = timeOf(beat) + late;
        const stress = (sign.at % beats === 0 ? 0.06 : sign.at % 1 ? -0.06 : 0) + 0.06 * Math.sin((Math.PI * (sign.at % (beats * 4))) / (beats * 4));
        sign.degrees.forEach(({ semitones, marks }, i) => voice.notes.push({
          at: at + i * 0.018,
          length: timeOf(beat + sign.length) + late - at,
          pitch: one * 2 ** (semitones / 12),
          strength: Math.min(1, (0.66 + stress + 0.05 * chance() + (marks.includes('!') ? 0.2 : 0) - (marks.includes('_') ? 0.22 : 0)) * gain),
          marks,
          step: semitones - stringsBelow(semitones, 1)[0],
          below: stringsBelow(semitones, 5).map((s) => one * 2 ** (s / 12)),
        }));
      }
    }
    start += length;
  }
  return { seconds: timeOf(total), hall: Number(settings.hall) / 100, voices: [...voices.values()] };
}

function readLine(line: string, beats: number, figures: Map<string, string>, where: string): { bars: number; signs: Sign[] } {
  const signs: Sign[] = [];
  const bars = line.split('|').map((bar) => bar.trim()).filter(Boolean);
  bars.forEach((bar, b) => {
    bars[b] = bar = bar === '%' ? bars[b - 1] : (figures.get(bar) ?? bar);
    const words = bar.match(/(\([^)]*\)|\S)+/g)!;
    if (words.length !== beats) throw new Error(`${where}, bar ${b + 1}: ${words.length} beats in "${bar}"`);
    words.forEach((word, w) => {
      const items = word.match(/\([^)]*\)[^\d(-]*|\d[^\d(-]*|-/g) ?? [];
      if (items.join('') !== word) throw new Error(`${where}, bar ${b + 1}: cannot read "${word}"`);
      items.forEach((item, i) => {
        const length = 1 / items.length;
        const at = b * beats + w + i * length;
        if (item === '-') {
          const last = signs.at(-1);
          if (last) last.length = at + length - last.at;
        } else signs.push({ at, length, degrees: readNotes(item) });
      });
    });
  });
  return { bars: bars.length, signs: signs.filter((sign) => sign.degrees.length) };
}

function readNotes(item: string): Sign['degrees'] {
  const [, chord, shared] = /^\(([^)]*)\)(.*)$/.exec(item) ?? [, item, ''];
  return [...chord!.matchAll(/([1-7])([^\d\s]*)/g)].map(([, degree, marks]) => ({
    semitones: major[Number(degree) - 1] + 12 * (marks.split("'").length - marks.split(',').length),
    marks: marks.replace(/[',]/g, '') + shared,
  }));
}

function stringsBelow(semitones: number, count: number): number[] {
  const below: number[] = [];
  for (let s = semitones - 1; below.length < count; s--) if (fiveTones.includes(((s % 12) + 12) % 12)) below.unshift(s);
  return below;
}

function pitchOf(name: string): number {
  const [, letter, sharp, octave] = /^([A-G])(#?)(\d)$/.exec(name)!;
  return 440 * 2 ** (('C D EF G A B'.indexOf(letter) + (sharp ? 1 : 0) - 9) / 12 + Number(octave) - 4);
}

/** Seconds at each beat. Players lean forward within a phrase and back at its end, and take their time at the last bar. */
function clock(total: number, beats: number, tempo: number, sway: number): (beat: number) => number {
  const grid = 16;
  const times = [0.3];
  for (let i = 0; i < (total + beats) * grid; i++) {
    const beat = i / grid;
    const phrase = beats * 4;
    const ending = Math.max(0, (beat - total + beats) / beats);
    const speed = tempo * (1 + sway * Math.sin((2 * Math.PI * (beat % phrase)) / phrase)) * (1 - Math.min(0.25, sway * 8) * Math.min(1, ending));
    times.push(times[i] + 60 / speed / grid);
  }
  return (beat) => {
    const at = beat * grid;
    const i = Math.min(times.length - 2, Math.floor(at));
    return times[i] + (times[i + 1] - times[i]) * (at - i);
  };
}
