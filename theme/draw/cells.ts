import { fir, peak, washDefs, type Peak, type Wash } from './mountains.ts';
import { disc, drawn, fill, inked, placed, type Drawing } from './paint.ts';
import { cinnabar, ink, ochreDark, shell, soot, tone, woodDark } from './palette.ts';
import { dice, mix, short, smooth, stroke, type Point } from './pen.ts';

/** What stands in the cells of the world map: pictures of 128 by 128, the ground a diamond in their lower half. */

/** A spot inside the diamond, from -1 to 1 both ways. */
export const inside = (u: number, v: number): Point => [64 + (u - v) * 32, 96 + (u + v) * 16];

export const tuft = ([x, y]: Point, size: number, colour = '#8b8a4e'): Drawing =>
  fill(
    stroke(
      [
        [x, y, 0.4],
        [x - 1.5 * size, y - 3 * size, 1.3],
        [x - 4 * size, y - 5 * size, 0.3],
      ],
      2,
    ) +
      stroke(
        [
          [x + 1, y, 0.4],
          [x + 1.2, y - 4 * size, 1.4],
          [x + 2 * size, y - 7 * size, 0.3],
        ],
        2,
      ) +
      stroke(
        [
          [x + 2, y, 0.4],
          [x + 3.5 * size, y - 2.5 * size, 1.2],
          [x + 6 * size, y - 4 * size, 0.3],
        ],
        2,
      ),
    colour,
    0.85,
  );

export const stone = ([x, y]: Point, size: number, colour = '#a99f86'): Drawing =>
  placed(
    `translate(${short(x)} ${short(y)}) scale(${size})`,
    inked('M-8 0Q-8 -6 -3 -8Q3 -10 7 -4Q9 0 6 1Q0 3 -8 0Z', colour, 0.9 / size) + fill('M1 1.5Q5 -2 3 -8Q9 -4 7 0Q4 2 1 1.5Z', soot, 0.25),
  );

/** A soft stain of colour on the silk. */
export const stain = (colour: string, seed: number, size = 1, opacity = 0.4): Drawing => fill(blot(seed, 44 * size, 17 * size), colour, opacity);

/** A round shape with a lively edge round the middle of the cell. */
const blot = (seed: number, rx: number, ry: number, x = 64, y = 96): string => {
  const chance = dice(seed * 131);
  return smooth(
    Array.from({ length: 9 }, (_, i): Point => {
      const angle = (i / 9) * 2 * Math.PI;
      const r = mix(0.82, 1.14, chance());
      return [x + Math.cos(angle) * rx * r, y + Math.sin(angle) * ry * r];
    }),
    true,
  );
};

export const scatter = (seed: number, count: number, draw: (spot: Point, size: number, i: number) => Drawing, spread = 0.72): Drawing => {
  const chance = dice(seed * 57);
  return Array.from({ length: count }, () => [inside((chance() * 2 - 1) * spread, (chance() * 2 - 1) * spread), mix(0.75, 1.25, chance())] as const)
    .sort((a, b) => a[0][1] - b[0][1])
    .map(([spot, size], i) => draw(spot, size, i))
    .join('');
};

export const grass = (seed: number, count: number): Drawing => scatter(seed, count, (spot, size) => tuft(spot, size));

export const flowers = (seed: number, count: number, colour: string): Drawing =>
  scatter(
    seed,
    count,
    ([x, y]) =>
      drawn(`M${short(x)} ${short(y)}v4`, '#7f8a4e', 1) +
      [
        [-1.5, 0],
        [1.5, 0],
        [0, -1.6],
      ]
        .map(([dx, dy]) => disc(x + dx, y + dy, 1.2, colour))
        .join(''),
  );

/** Fields from edge to edge with paths between them; a place without a colour stays free. */
export const farmland = (colours: readonly (string | '')[]): Drawing =>
  colours
    .map((colour, i) => {
      if (!colour) return '';
      const [u, v] = [-0.96 + (i % 2) * 0.98, -0.96 + Math.floor(i / 2) * 0.655];
      const corner = (du: number, dv: number): string =>
        inside(u + du, v + dv)
          .map(short)
          .join(' ');
      const rows = [0.12, 0.23, 0.34, 0.45].map((d) => `M${corner(0.05, d)}L${corner(0.87, d)}`).join('');
      return (
        `<path d="M${corner(0, 0)}L${corner(0.92, 0)}L${corner(0.92, 0.58)}L${corner(0, 0.58)}Z" fill="${colour}" stroke="#8b7a45" stroke-width=".8"/>` +
        drawn(rows, tone(colour, -0.2), 1)
      );
    })
    .join('');

export const cottage = (x: number, y: number): Drawing =>
  placed(
    `translate(${x} ${y})`,
    inked('M-8 0L0 4L8 0V-6L0 -2L-8 -6Z', shell, 0.9) +
      inked('M-11 -5L-4 -14L10 -9L11 -5L0 0Z', '#b08a4a', 0.9) +
      drawn('M-4 -14L0 0', ink, 1) +
      fill('M-5 1V-3L-2 -1.5V2.5Z', soot),
  );

/** A few waves in the middle of a cell; the water itself is painted under all its cells as one piece. */
export const ripples = (seed: number): Drawing =>
  drawn([[50, 92], [66, 99], [58, 86]].slice(seed % 2).map(([x, y], i) => `M${x + ((seed * 7 + i * 5) % 9) - 4} ${y + ((seed * 3 + i) % 5)}q${5 + i} -2.5 ${11 + i * 2} 0`).join(''), '#eef6f1', 1.2, { opacity: 0.7 });

export const lotus = ([x, y]: Point, size: number): Drawing =>
  `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(6 * size)}" ry="${short(2.8 * size)}" fill="#4f8d63" stroke="${ink}" stroke-width=".7"/>` +
  fill(`M${short(x)} ${short(y - 1)}q-5 -2 -4 -5q3 1 4 -1.5q1 2.5 4 1.5q1 3 -4 5Z`, '#eba692');

export const reeds = ([x, y]: Point): Drawing =>
  drawn(`M${short(x)} ${short(y)}q-1 -8 -4 -13M${short(x + 3)} ${short(y)}q0 -10 1 -17M${short(x + 6)} ${short(y)}q1 -7 5 -12`, '#5b7a48', 1.4) +
  drawn(`M${short(x - 3.4)} ${short(y - 11)}l-1 -4M${short(x + 4)} ${short(y - 14)}v-5`, woodDark, 2.4);

type Rock = [x: number, y: number, width: number, height: number, wash: Wash];
export const peaks = (seed: number, rocks: Rock[]): Drawing =>
  washDefs(...new Set(rocks.map((rock) => rock[4]))) +
  rocks
    .map(([x, y, width, height, wash], i): Peak => ({ x, y, width, height, wash, seed: seed * 9 + i, plain: height < 30 }))
    .sort((a, b) => a.y - b.y)
    .map(peak)
    .join('');

export const firs = (spots: [x: number, y: number, height: number][], colour?: string): Drawing =>
  spots.map(([x, y, height]) => fir(x, y, height, colour)).join('');

export const fall = (x: number, y: number, height: number): Drawing =>
  fill(
    stroke([
      [x, y - height, 2],
      [x + 1, y - height * 0.6, 4],
      [x - 1, y - height * 0.25, 4],
      [x + 2, y, 8],
    ]),
    '#eef6f2',
  ) + drawn(`M${x} ${y - height + 3}Q${x + 2} ${y - height * 0.5} ${x - 1} ${y - 3}`, '#8fc0c8', 0.9);

export const pagoda = (x: number, y: number, scale: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${scale})`,
    [0, 1, 2]
      .map(
        (i) =>
          inked(`M${i - 5} ${-i * 9}H${5 - i}V${-i * 9 - 7}H${i - 5}Z`, shell, 0.9) +
          inked(
            `M${i - 10} ${-i * 9 - 5}Q${i - 6} ${-i * 9 - 7} ${i - 4} ${-i * 9 - 11}H${4 - i}Q${6 - i} ${-i * 9 - 7} ${10 - i} ${-i * 9 - 5}Z`,
            cinnabar,
            0.9,
          ),
      )
      .join('') + drawn('M0 -29V-37', ink, 1.6),
  );

export const mist = (x: number, y: number, width: number): Drawing =>
  fill(
    stroke([
      [x, y, 0.5],
      [x + width * 0.3, y - 2, 4.5],
      [x + width * 0.7, y + 1, 3.5],
      [x + width, y - 1, 0.5],
    ]) +
      stroke([
        [x + 8, y + 6, 0.5],
        [x + width * 0.6, y + 5, 3],
        [x + width + 8, y + 6, 0.5],
      ]),
    '#f6ebcb',
    0.82,
  );

/** A round-headed tree, as one sees woods from above. */
const crown = ([x, y]: Point, size: number, colour: string): Drawing =>
  placed(
    `translate(${short(x)} ${short(y)}) scale(${short(size)})`,
    drawn('M0 0V-8', woodDark, 2.6) +
      inked('M-9 -6Q-13 -12 -7 -16Q-6 -24 2 -23Q10 -22 9 -15Q13 -10 8 -6Q0 -2 -9 -6Z', colour, 1) +
      fill('M-5 -15Q-2 -21 4 -19Q2 -13 -5 -15Z', tone(colour, 0.28)),
  );
export const greens = ['#4a8468', '#6ba56a', '#3b7459'];
export const mixed = (seed: number, count: number, colours = greens, spread = 0.72): Drawing =>
  scatter(seed, count, (spot, size, i) => crown(spot, size * 0.95, colours[i % colours.length]), spread);
export const pines = (seed: number, count: number, height = 24): Drawing =>
  scatter(seed, count, ([x, y], size, i) => fir(x, y, height * size, i % 2 ? '#2c5d4a' : '#3b7459'));
export const bamboo = (seed: number, count = 11): Drawing =>
  scatter(seed, count, ([x, y], size) => {
    const leaves = [
      [1, 16],
      [2, 22],
      [3, 28],
    ].flatMap(([dx, rise], i) =>
      [-1, 1].map((side) =>
        stroke(
          [
            [x + dx, y - rise * size, 0.4],
            [x + dx + side * 4, y - rise * size + 0.5, 3],
            [x + dx + side * 9, y - rise * size + 4 + i, 0.3],
          ],
          2,
        ),
      ),
    );
    return (
      drawn(`M${short(x)} ${short(y)}q0 ${short(-14 * size)} 3 ${short(-30 * size)}`, '#8aa74c', 1.7) +
      fill(leaves.join(''), '#4c7c48') +
      fill(leaves.slice(4).join(''), '#6f9c5a')
    );
  });

export const dune = (seed: number, count: number): Drawing => {
  const chance = dice(seed * 17);
  return Array.from({ length: count }, (_, i) => {
    const x = 38 + chance() * 52;
    const y = 82 + (i / count) * 34;
    const w = 24 + chance() * 12;
    return (
      fill(
        `M${short(x - w)} ${short(y)}Q${short(x - w * 0.3)} ${short(y - 13)} ${short(x)} ${short(y - 14)}Q${short(x + w * 0.2)} ${short(y - 6)} ${short(x + w)} ${short(y)}Z`,
        '#e5c988',
      ) +
      fill(
        `M${short(x)} ${short(y - 14)}Q${short(x + w * 0.2)} ${short(y - 6)} ${short(x + w)} ${short(y)}H${short(x + w * 0.1)}Q${short(x - 6)} ${short(y - 6)} ${short(x)} ${short(y - 14)}Z`,
        '#c69b56',
      ) +
      drawn(
        `M${short(x - w)} ${short(y)}Q${short(x - w * 0.3)} ${short(y - 13)} ${short(x)} ${short(y - 14)}Q${short(x + w * 0.2)} ${short(y - 6)} ${short(x + w)} ${short(y)}`,
        ochreDark,
        1,
      )
    );
  }).join('');
};
export const drift = drawn('M34 95q12 -5 24 0M66 104q12 -5 24 0M60 84q9 -4 18 0', '#a9c6cf', 1.2);
export const frosted = ([x, y]: Point, size: number): Drawing =>
  fir(x, y, 24 * size, '#47786f') +
  fill(
    `M${short(x)} ${short(y - 24 * size)}l${short(4 * size)} ${short(11 * size)}q${short(-4 * size)} ${short(-3 * size)} ${short(-8 * size)} 0Z`,
    '#f7f6ee',
  );
export const icicle = (x: number, y: number, height: number, lean: number): Drawing =>
  inked(`M${x - height * 0.2} ${y}L${x + lean} ${y - height}L${x + height * 0.22} ${y}Z`, '#a9d3de', 1) +
  fill(`M${x + lean} ${y - height}L${x + height * 0.22} ${y}H${x}Z`, '#6fa9bb');
