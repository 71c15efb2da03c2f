import { expect, test } from 'vitest';
import { WordFilter } from './WordFilter';

const words = new WordFilter('\ufeff<\r\nG.M\r\n\r\nx?\n(\n刘备\n');

test.each([
  ['张飞', false],
  ['a<b', true],
  ['aG-Mb', true],
  ['GM', false],
  ['g.m', false],
  ['(', true],
])('%s is refused: %s', (name, refused) => {
  expect(words.matches(name)).toBe(refused);
  expect(words.matches(name)).toBe(refused);
});

test('masks every word, wherever it stands', () => {
  expect(words.mask('刘备与刘备<GGM')).toBe('***与*********');
});
