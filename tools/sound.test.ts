/*
 * Checks that the shipped sound files exist and are larger than 1000 bytes, that each score parses
 * and runs past 20 seconds, and that notation becomes the right notes.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { expect, test } from 'vitest';
import { readScore } from '../theme/sound/score.ts';
import { gatherSounds } from './sound.ts';

test('every sound of the list is there, and every score can be played', () => {
  for (const { file } of gatherSounds()) expect(statSync(file).size, file).toBeGreaterThan(1000);
  for (const score of readdirSync('theme/sound/scores')) expect(readScore(readFileSync(`theme/sound/scores/${score}`, 'utf8')).seconds, score).toBeGreaterThan(20);
});

test('numbers become notes', () => {
  const { voices } = readScore("key A4 · tempo 60 · beats 2 · sway 0\nvoice a zheng 0 0\n[X]\na: 1'-5, - | (1 3)* 06~ | %\nplay X");
  // The first note sounds 0.3 seconds in, so that is taken off.
  const at = (n: number) => Math.round((voices[0].notes[n].at - 0.3) * 10) / 10;
  // At tempo 60 a beat is one second. 1'-5, splits it in thirds: 1' holds two (0.7), 5, the last
  // plus the next beat (1.3). The % repeats the bar.
  expect(voices[0].notes.map((note, n) => [at(n), Math.round(note.length * 10) / 10, Math.round(note.pitch), note.marks])).toEqual([
    [0, 0.7, 880, ''], [0.7, 1.3, 330, ''],
    [2, 1, 440, '*'], [2, 1, 554, '*'], [3.5, 0.5, 740, '~'],
    [4, 1, 440, '*'], [4, 1, 554, '*'], [5.5, 0.5, 740, '~'],
  ]);
  expect(() => readScore('voice a zheng 0 0\n[X]\na: 1 2 3\nplay X')).toThrow('X a, bar 1: 3 beats');
});
