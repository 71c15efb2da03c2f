import type { RoadPoint } from '../../src/rules/records/index.ts';

/**
 * The way of the farmers from the gate to the fields. The lands count in lengths of a field, to the lower right (x) and to
 * the lower left (y) of the middle; the road runs along x, and between the fields paths run along y.
 */
type Spot = readonly [x: number, y: number];

/** In the order of their ids. Farmers live on the 26th. */
const lands: Spot[] = [
  [-3.5, -0.75], [-3.5, 0.75], [-2.5, -0.75], [-1.5, -0.75], [-1.5, 0.75], [-2.5, -1.75], [-2.5, 1.75], [-0.5, -0.75], [-0.5, 0.75], [-1.5, -1.75], [-1.5, 1.75],
  [0.5, -0.75], [0.5, 0.75], [-0.5, -1.75], [-0.5, 1.75], [1.5, -0.75], [1.5, 0.75], [0.5, -1.75], [0.5, 1.75], [-0.5, 2.75], [2.5, -0.75], [2.5, 0.75], [1.5, -1.75],
  [1.5, 1.75], [0.5, -2.75], [-2.5, 0.75], [0.5, 2.75], [3.5, -0.75], [3.5, 0.75], [2.5, -1.75], [2.5, 1.75],
];
const HOUSE = 25;
/** The foremost field beyond the road: whoever walks on the road hides it. */
const BEYOND = 27;
/** Where in a field its farmer works. */
const FRONT = 0.42;

const onView = ([x, y]: Spot): { x: number; y: number } => ({ x: 878 + 100 * (x - y), y: 452.5 + 50 * (x + y) });
/** The view moves the points of the way by (45, 80); a figure's middle is 18 above its feet. */
const onWay = (spot: Spot): { x: number; y: number } => ({ x: onView(spot).x - 45, y: onView(spot).y - 98 });
const land = (i: number) => ({ imgX: onView(lands[i]).x - 100, imgY: onView(lands[i]).y - 150 });
const field = (i: number): string => `field${i + 1}`;
const path = (x: number, y: number): string => `path${x}_${Math.sign(y) * Math.ceil(Math.abs(y))}`;

const road: RoadPoint[] = [-4, -3, -2, -1, 0, 1, 2, 3].map((x) => ({ name: `road${x}`, ...onWay([x, 0]), parent: x > -4 ? `road${x - 1}` : 'gate', underLeaf: field(BEYOND) }));

/** Who goes along a path hides the field on its left, else he goes behind that on its right. */
function between(x: number, row: number): Partial<RoadPoint> {
  const at = (column: number): number => lands.findIndex(([a, b]) => a === column && b === row);
  const [left, right] = [at(x - 0.5), at(x + 0.5)];
  return left >= 0 ? { underLeaf: field(left) } : { aboveLeaf: field(right) };
}

const paths: RoadPoint[] = [];
for (const [column, row] of lands) {
  const x = column - 0.5;
  for (let y = Math.sign(row) * 0.75; Math.abs(y) <= Math.abs(row); y += Math.sign(row)) {
    if (paths.some(({ name }) => name === path(x, y))) continue;
    const first = Math.abs(y) < 1;
    const side = y > 0 ? between(x, y) : first ? { underLeaf: field(BEYOND) } : between(x, y + 1);
    paths.push({ name: path(x, y), ...onWay([x, y + FRONT]), parent: first ? `road${x}` : path(x, y - Math.sign(y)), ...side });
  }
}

const fields: RoadPoint[] = lands.map(([x, y], i) => ({
  name: field(i), ...onWay([x - 0.05, y + FRONT]), ...land(i), ...(i === HOUSE ? {} : { parent: path(x - 0.5, y), underLeaf: field(i) }),
}));

export default [{ name: 'gate', ...onWay([-4.3, 0]) }, ...road, ...paths, ...fields].map((point) => ({ $: point }));
