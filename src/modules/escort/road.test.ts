import { expect, test } from 'vitest';
import { EscortData } from './EscortData';
import { laneOf, roadX } from './road';

const cart = (endTime: number, posY: number): EscortData => Object.assign(new EscortData(), { endTime, posY });

test.each([[6000, 100], [4500, 300], [3000, 500], [0, 900], [-300, 940]])('with %i seconds left a cart is at %i', (left, x) => expect(roadX(10_000 + left, 10_000)).toBe(x));

test('a cart keeps away from those near it; on an empty road it drives anywhere', () => {
  const own = cart(5000, -1);
  const road = [cart(5100, 200), cart(4900, 300), cart(9000, 470), cart(5000, -1), own];
  expect([laneOf(own, road, 0.5), laneOf(own, [own], 0), laneOf(own, [own], 0.999)]).toEqual([440, 190, 440]);
});
