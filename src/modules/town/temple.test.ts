import { expect, test } from 'vitest';
import { templePage } from './temple';

const ids = (page: number, passed: number) => templePage(page, passed).figures.map(({ id }) => id);
const marked = (page: number, passed: number) => templePage(page, passed).figures.filter((figure) => figure.marked).map(({ id }) => id);

test.each([
  // page, beaten, the first and last who stand there, who is marked, whether the way down is open
  [0, 0, 21, 21, [], false], [0, 9, 21, 30, [], false], [0, 10, 21, 30, [30], true], [1, 10, 31, 31, [31], false], [1, 20, 31, 40, [], false],
])('page %i of the temple after %i victories', (page, passed, first, last, marks, hasNext) => {
  expect([ids(page, passed)[0], ids(page, passed).at(-1), marked(page, passed), templePage(page, passed).hasNext]).toEqual([first, last, marks, hasNext]);
});
