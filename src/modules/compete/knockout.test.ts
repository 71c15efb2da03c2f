import { expect, it } from 'vitest';
import { makeNodes, nodesOf, roundsBefore } from './knockout';

it('32 armies stand on both sides, and two that follow each other meet first', () => {
  const leaves = nodesOf(makeNodes(32)).filter(({ children }) => !children.length);
  expect(leaves.length).toBe(32);
  expect([0, 1, 16, 31].map((i) => [Math.round(leaves[i].x * 100) / 100, leaves[i].y])).toEqual([[129.17, 30], [55, 64], [870.83, 30], [945, 540]]);
  expect(leaves.every((leaf, i) => leaf.parent === leaves[i ^ 1].parent)).toBe(true);
});

it.each([[32, 0], [31, 0], [16, 1], [8, 2], [4, 3], [2, 4], [1, 4]])('%i entrants begin when %i rounds would be over, and fill both halves', (entrants, rounds) => {
  const leaves = nodesOf(makeNodes(entrants)).filter(({ children }) => !children.length);
  expect(roundsBefore(entrants)).toBe(rounds);
  expect([leaves[0].left, leaves[leaves.length / 2].left]).toEqual([-1, 1]);
});
