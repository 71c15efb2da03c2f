import { block, flat, hall, path, plane, rampart, type Ground, type Hall, type Spot } from './iso.ts';
import { drawn, fill, type Drawing } from './paint.ts';
import { soot, tone } from './palette.ts';
import { flag, tree } from './props.ts';

/** What stands on nine cells of the world map reaches from -EDGE to EDGE. */
export const EDGE = 90;

export const looks = (colour: string, more: Partial<Hall> = {}): Hall => ({ roof: { colour, eaves: 6, line: 0.9 }, ...more });
export const shade = fill(
  plane([
    [-EDGE - 4, -EDGE],
    [EDGE + 4, -EDGE - 4],
    [EDGE + 6, EDGE + 6],
    [-EDGE, EDGE + 6],
  ]),
  soot,
  0.18,
);

export interface Palace {
  roof: string;
  /** Of the houses of the people. */
  houses: string;
  wall: string;
  court: string;
  post?: string;
  /** Storeys of the great hall. */
  storeys: number;
  flag: string;
}

const avenue = (colour: string): Drawing =>
  fill(flat([-9, -20, 9, EDGE - 6]), colour) +
  fill(flat([-34, -26, 34, 26]), colour) +
  drawn(
    [-24, -12, 0, 12, 24]
      .map(
        (x) =>
          path([
            [x, -26],
            [x, 26],
          ]) +
          path([
            [-34, x],
            [34, x],
          ]),
      )
      .join(''),
    tone(colour, -0.14),
    0.9,
  );

/** Walls with gates and corner towers, the palace at the back, streets of houses on both sides, the square in the middle. */
export function royal({ roof, houses, wall, court, post, storeys, flag: colour }: Palace): Drawing {
  const tall = looks(roof, { post });
  const town = looks(houses, { roof: { colour: houses, eaves: 4, line: 0.7, curl: 2 } });
  const corner = (x: number, y: number): Drawing =>
    block([x - 9, y - 9, x + 9, y + 9], 0, 20, wall) +
    hall([x - 7, y - 7, x + 7, y + 7], 20, 7, 10, looks(roof, { base: 0, blind: true, roof: { colour: roof, eaves: 5, line: 0.8 } }));
  const homes = (spots: Spot[]): Drawing => spots.map(([x, y]) => hall([x - 9, y - 7, x + 9, y + 7], 4, 7, 8, town)).join('');
  const main: Ground = [-70, -70, -18, -22];
  const storey = (i: number): Ground => [main[0] + i * 9, main[1] + i * 8, main[2] - i * 9, main[3] - i * 8];
  const palace = Array.from({ length: storeys }, (_, i) => {
    const last = i === storeys - 1;
    return hall(storey(i), 14 + i * 21, i ? 12 : 16, last ? 20 : 8, {
      ...tall,
      base: i ? 0 : 5,
      blind: i > 0,
      roof: { colour: roof, eaves: 8, hip: last ? 0.3 : 0.42, line: 0.95 },
    });
  }).join('');
  return (
    shade +
    rampart([-EDGE, -EDGE, EDGE, -EDGE + 7], 14, wall) +
    rampart([-EDGE, -EDGE, -EDGE + 7, EDGE], 14, wall) +
    fill(flat([-EDGE + 7, -EDGE + 7, EDGE, EDGE]), court) +
    avenue(tone(court, 0.4)) +
    corner(-EDGE + 8, -EDGE + 8) +
    block([-78, -78, -10, -14], 0, 7, tone(wall, 0.25)) +
    block([-75, -75, -14, -18], 7, 14, tone(wall, 0.4)) +
    palace +
    homes([
      [12, -74],
      [38, -74],
      [64, -72],
      [24, -50],
      [52, -50],
      [66, -24],
      [66, 0],
      [44, -34],
    ]) +
    homes([
      [-74, 12],
      [-74, 38],
      [-72, 64],
      [-50, 24],
      [-50, 52],
      [-24, 66],
      [-34, 44],
    ]) +
    corner(EDGE - 8, -EDGE + 8) +
    corner(-EDGE + 8, EDGE - 8) +
    tree([-20, 12]) +
    tree([14, -24]) +
    homes([
      [36, 60],
      [62, 38],
      [62, 64],
    ]) +
    tree([34, 40], 0.9) +
    rampart([EDGE - 7, -EDGE + 16, EDGE, EDGE], 12, wall) +
    rampart([-EDGE + 16, EDGE - 7, EDGE, EDGE], 12, wall) +
    fill(
      plane([
        [-6, EDGE, 0],
        [6, EDGE, 0],
        [6, EDGE, 7],
        [3, EDGE, 10],
        [-3, EDGE, 10],
        [-6, EDGE, 7],
      ]),
      soot,
    ) +
    hall([-15, EDGE - 12, 15, EDGE], 12, 8, 12, looks(roof, { base: 0, blind: true, roof: { colour: roof, eaves: 5, line: 0.85 } })) +
    corner(EDGE - 8, EDGE - 8) +
    flag([-24, EDGE, 12], 34, colour, '', 1.1) +
    flag([26, EDGE, 12], 34, colour, '', 1.1) +
    flag([-EDGE + 8, -EDGE + 8, 38], 24, colour, '', 1.1)
  );
}
