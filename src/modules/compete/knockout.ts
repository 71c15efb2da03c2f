import { CompeteNode } from './CompeteNode';

/** The tree of a knockout of 32, on a field of 1000 × 570. */
const [SIDE, TOP, BOTTOM, COLUMNS, DEEPEST] = [55, 30, 540, 6, 5];
export const gapX = (1000 - 2 * SIDE) / (2 * COLUMNS);
export const gapY = (BOTTOM - TOP) / 30;

/** How many rounds are over before the first of so many entrants: none before that of 32. */
export const roundsBefore = (entrants: number): number => DEEPEST - Math.ceil(Math.log2(Math.max(entrants, 2)));

/** Gives a node the two that lead to it, they theirs, and so on. The outermost pairs stand in two columns, so that 32 find room. */
function grow<A>(parent: CompeteNode<A>, depth: number): void {
  if (parent.lv >= depth) return;
  const lv = parent.lv + 1;
  parent.children = [-1, 1].map((side) => {
    const left = parent.lv ? parent.left : side;
    const top = parent.lv ? side : 0;
    const columns = lv === DEEPEST && top > 0 ? 2 : 1;
    const child = new CompeteNode<A>(parent.x + left * columns * gapX, parent.y + top * gapY * 2 ** (DEEPEST - lv));
    Object.assign(child, { parent, lv, left, top });
    grow(child, depth);
    return child;
  });
}

/** The place of the champion, with all that lead to it. */
export function makeNodes<A>(entrants: number): CompeteNode<A> {
  const centre = new CompeteNode<A>(500, (TOP + BOTTOM) / 2);
  grow(centre, DEEPEST - roundsBefore(entrants));
  return centre;
}

/** All nodes but the centre, from the upper left to the lower right, each before those that lead to it. */
export const nodesOf = <A>({ children }: CompeteNode<A>): CompeteNode<A>[] => children.flatMap((child) => [child, ...nodesOf(child)]);
