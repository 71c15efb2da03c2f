import { expect, it } from 'vitest';
import { meetingOf, placeOf, type Lines } from './lines';

const lines: Lines = { leftBase: 360, rightBase: 550, toTop: 120, colGap: 135, rowGap: 85, slant: 4, approach: 70, clash: [79, 8] };

it('lines lean back from each other, and whoever attacks stops before his enemy', () => {
  const post = { col: 1, row: 2 };
  expect([placeOf(lines, 1, post), placeOf(lines, 2, post)]).toEqual([{ x: 217, y: 290 }, { x: 693, y: 290 }]);
  expect(meetingOf(lines, 1, post)).toEqual({ army: { x: 625, y: 290 }, clash: { x: 704, y: 329.5 } });
  expect(meetingOf(lines, 2, post)).toEqual({ army: { x: 285, y: 290 }, clash: { x: 293, y: 329.5 } });
});
