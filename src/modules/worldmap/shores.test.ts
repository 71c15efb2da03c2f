import { expect, test } from 'vitest';
import { cellKey, shoresOf } from './shores';

const lengths = (...rows: string[]): number[] => {
  const cells = rows.flatMap((row, y) => [...row].flatMap((mark, x) => (mark === '~' ? [cellKey(x, y)] : [])));
  return shoresOf(new Set(cells)).map((line) => line.length).sort((a, b) => a - b);
};

test.each([
  ['a pond', ['~'], [4]],
  ['a river along the cells', ['~~~'], [8]],
  ['a river over their corners is one ribbon', ['~..', '.~.', '..~'], [12]],
  ['so is one that turns', ['~~.', '..~', '~~.'], [16]],
  ['a lake with an island has two shores', ['~~~', '~.~', '~~~'], [4, 12]],
  ['two lakes', ['~.~'], [4, 4]],
] as const)('%s', (_, map, expected) => {
  expect(lengths(...map)).toEqual(expected);
});
