import type { Point } from '../../../platform/display/DisplayObject';
import { shoresOf, type Shore } from '../shores';

/** How far the shore lies from the middle of a cell to that of its neighbour; it wanders a little, always the same at the same place. */
const REACH = 0.6;
const WANDER = 0.3;

const luckOf = ({ inside, outside }: Shore): number => {
  const value = Math.imul(inside.x * 73 + outside.x * 19, 0x27d4eb2d) ^ Math.imul(inside.y * 31 + outside.y * 57, 0x165667b1);
  return ((Math.imul(value ^ (value >>> 15), 0x85ebca6b) >>> 8) & 0xffff) / 0xffff;
};

/** A shore drawn as one soft line; `place` says where the middle of a cell is painted. */
function trace(line: readonly Shore[], place: (cell: Point) => Point): Point[] {
  return line.map((shore) => {
    const [from, to] = [place(shore.inside), place(shore.outside)];
    const reach = REACH + (luckOf(shore) - 0.5) * WANDER;
    return { x: from.x + (to.x - from.x) * reach, y: from.y + (to.y - from.y) * reach };
  });
}

const between = (a: Point, b: Point): [number, number] => [(a.x + b.x) / 2, (a.y + b.y) / 2];

/** Short strokes that follow the shore within the water. */
function currents(line: readonly Shore[], points: readonly Point[], path: Path2D): void {
  const count = points.length;
  line.forEach((shore, i) => {
    if (luckOf(shore) > 0.55) return;
    const [a, b, c] = [points[(i + count - 1) % count], points[i], points[(i + 1) % count]];
    const [dx, dy] = [c.x - a.x, c.y - a.y];
    const length = Math.hypot(dx, dy) || 1;
    // The water lies to the left of its shore.
    const off = 9 + luckOf(shore) * 14;
    const [ox, oy] = [(dy / length) * off, (-dx / length) * off * 0.7];
    const [fromX, fromY] = between(a, b);
    const [toX, toY] = between(b, c);
    path.moveTo(fromX + ox, fromY + oy);
    path.quadraticCurveTo(b.x + ox, b.y + oy, toX + ox, toY + oy);
  });
}

type Paint = (context: CanvasRenderingContext2D, shape: Path2D, streaks: Path2D) => void;

const outline = (context: CanvasRenderingContext2D, shape: Path2D, width: number, colour: string): void => {
  context.lineWidth = width;
  context.strokeStyle = colour;
  context.stroke(shape);
};
const inner = (context: CanvasRenderingContext2D, shape: Path2D, paint: () => void): void => {
  context.save();
  context.clip(shape, 'evenodd');
  paint();
  context.restore();
};

/** Rivers and lakes: sandy banks, an ink line, shallows, and deep water only where there is room. */
const water = (deep: string, middle: string, shallow: string, bank: string, ink: string): Paint => (context, shape, streaks) => {
  outline(context, shape, 17, bank);
  outline(context, shape, 4.5, ink);
  context.fillStyle = deep;
  context.fill(shape, 'evenodd');
  inner(context, shape, () => {
    outline(context, shape, 64, middle);
    outline(context, shape, 13, shallow);
    context.globalAlpha = 0.85;
    outline(context, streaks, 1.5, '#eef6f1');
    context.globalAlpha = 1;
  });
};

/** Ground of one colour that ends softly. */
const wash = (colour: string, edge: string): Paint => (context, shape) => {
  outline(context, shape, 12, edge);
  context.fillStyle = colour;
  context.fill(shape, 'evenodd');
};

/** The kind of ground under which the roads lie. */
export const WATER = 2;
/** What covers many cells as one piece, by the kinds of ground, from the lowest up. */
export const covers: readonly (readonly [kinds: readonly number[], paint: Paint])[] = [
  [[5], wash('#e2c384', '#e2c38466')],
  [[6, 7, 8, 9, 10], wash('#f0eee2', '#f0eee288')],
  [[4], wash('#b5c184', '#b5c18466')],
  [[3], wash('#c9c68f', '#c9c68f55')],
  [[WATER], water('#5f9fb0', '#74aebb', '#8fc1c8', '#d3bd8799', '#3d7281')],
  [[7], water('#a9d3de', '#b4d8e0', '#cfe6ea', '#dfe5dc', '#7fa9b5')],
];

const LONGEST_ROAD = 5;

/** From each town a trodden path leads to the two nearest ones; rivers are painted over it. */
export function paintRoads(context: CanvasRenderingContext2D, towns: readonly Point[], place: (cell: Point) => Point): void {
  const far = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);
  const roads = new Path2D();
  const known = new Set<string>();
  for (const town of towns) {
    const near = towns.filter((other) => other !== town && far(town, other) <= LONGEST_ROAD).sort((a, b) => far(town, a) - far(town, b));
    for (const other of near.slice(0, 2)) {
      const [inside, outside] = [town, other].sort((a, b) => a.x - b.x || a.y - b.y);
      const name = [inside.x, inside.y, outside.x, outside.y].join();
      if (known.has(name)) continue;
      known.add(name);
      const [from, to] = [place(inside), place(outside)];
      const bend = (luckOf({ inside, outside }) - 0.5) * 0.4;
      roads.moveTo(from.x, from.y);
      roads.quadraticCurveTo((from.x + to.x) / 2 + (to.y - from.y) * bend, (from.y + to.y) / 2 - (to.x - from.x) * bend * 0.5, to.x, to.y);
    }
  }
  context.save();
  context.lineCap = 'round';
  context.setLineDash([0.1, 9]);
  context.lineWidth = 3.6;
  context.strokeStyle = '#9a7d4699';
  context.stroke(roads);
  context.restore();
}

/** Paints one of them where its cells lie. */
export function paintCover(context: CanvasRenderingContext2D, cells: ReadonlySet<number>, place: (cell: Point) => Point, paint: Paint): void {
  if (!cells.size) return;
  const [shape, streaks] = [new Path2D(), new Path2D()];
  for (const line of shoresOf(cells)) {
    const points = trace(line, place);
    shape.moveTo(...between(points.at(-1)!, points[0]));
    points.forEach((point, i) => shape.quadraticCurveTo(point.x, point.y, ...between(point, points[(i + 1) % points.length])));
    shape.closePath();
    currents(line, points, streaks);
  }
  context.lineJoin = context.lineCap = 'round';
  paint(context, shape, streaks);
}
