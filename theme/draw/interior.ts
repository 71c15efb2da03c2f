import { clipTo, disc, drawn, fill, flipped, gradient, inked, placed, rect, shared, type Drawing } from './paint.ts';
import { azurite, cinnabar, cinnabarDark, gold, ink, malachite, ochre, orpiment, shell, soot, tone, wood, woodDark } from './palette.ts';
import { short, stroke } from './pen.ts';

/** Rooms seen from the front, 1300 by 600, good to the middle 1000: the wall ends on y 250, before it lies the floor. */
export const FLOOR = 250;

interface Room {
  wall: string;
  floor: string;
  post?: string;
  /** Places of the pillars on the left half; the right half mirrors them. */
  pillars?: number[];
  /** Hangs on the wall or stands before it. */
  back?: Drawing;
  /** Between the pillars. */
  panels?: 'lattice' | 'paper' | 'open' | 'plain';
  /** What one sees where the wall is open. */
  view?: Drawing;
  /** Painted beams under the roof. */
  beam?: [string, string];
}

const pillar = (colour: string): Drawing =>
  inked('M-17 50H17V262H-17Z', colour, 2) +
  fill('M4 50H17V262H4Z', soot, 0.24) +
  fill('M-12 50H-7V262H-12Z', '#fff', 0.14) +
  inked('M-24 258H24L28 274H-28Z', '#b9a985', 1.8) +
  inked('M-17 66H17V84H-17Z', gold, 1.4) +
  drawn('M-17 75L-8 68L0 75L8 68L17 75', cinnabarDark, 1.8);

const lattice = (width: number): Drawing => {
  const rows = Array.from({ length: 6 }, (_, i) => `M8 ${104 + i * 18}H${width - 8}`).join('');
  const columns = Array.from({ length: Math.floor((width - 16) / 18) }, (_, i) => `M${17 + i * 18} 92V200`).join('');
  return (
    inked(`M4 88H${width - 4}V204H4Z`, '#e9d6a6', 1.8) +
    drawn(rows + columns, woodDark, 2) +
    inked(`M4 206H${width - 4}V250H4Z`, tone(wood, -0.2), 1.8) +
    drawn(`M14 214H${width - 14}V242H14Z`, gold, 1.4)
  );
};

const beams = ([ground, accent]: [string, string]): Drawing => {
  const piece =
    inked('M0 0H130V50H0Z', ground, 1.6) +
    inked('M20 8H110L122 25L110 42H20L8 25Z', accent, 1.4) +
    drawn('M26 13H104L112 25L104 37H26L18 25Z', gold, 1.6) +
    fill(stroke('44 25 1, 54 17 4, 62 25 4, 70 33 4, 82 25 4, 88 20 1'), gold) +
    disc(65, 25, 4, cinnabar, 1);
  return (
    shared(piece) +
    Array.from({ length: 9 }, (_, i) => `<use href="#${/id="([^"]+)"/.exec(shared(piece))![1]}" x="${(i + 1) * 130}"/>`).join('') +
    drawn('M0 52H1300', ink, 3) +
    drawn('M0 56H1300', gold, 3)
  );
};

export function room({
  wall,
  floor,
  post = cinnabar,
  pillars = [60, 330],
  back = '',
  panels = 'lattice',
  view = '',
  beam = [azurite, malachite],
}: Room): Drawing {
  const boards = gradient([
    [0, tone(floor, -0.22)],
    [1, floor],
  ]);
  const rays = Array.from({ length: 23 }, (_, i) => `M${short(650 + (i - 11) * 74)} ${FLOOR}L${short(650 + (i - 11) * 178)} 600`).join('');
  const cross = [262, 282, 312, 354, 410, 484, 580].map((y) => `M0 ${y}H1300`).join('');
  const spans = [...pillars, 1300 - pillars[pillars.length - 1]]
    .map((x, i, all) => [x, all[i + 1] ?? 1300 - pillars[pillars.length - 2]])
    .slice(0, pillars.length);
  const side = spans
    .slice(0, -1)
    .map(([x, next]) =>
      placed(
        `translate(${x + 17} 0)`,
        panels === 'lattice' ? lattice(next - x - 34) : panels === 'paper' ? lattice(next - x - 34).replaceAll('#e9d6a6', '#f6efdc') : '',
      ),
    )
    .join('');
  const half = side + pillars.map((x) => placed(`translate(${x} 0)`, shared(pillar(post)))).join('');
  return (
    boards.defs +
    rect(0, 0, 1300, FLOOR, wall) +
    (panels === 'open' ? view : '') +
    rect(0, FLOOR, 1300, 350, boards.colour) +
    drawn(rays + cross, tone(floor, -0.34), 1.4, { opacity: 0.55 }) +
    fill('M0 250H1300V268Q650 280 0 268Z', soot, 0.22) +
    (panels === 'plain' || panels === 'open' ? '' : '') +
    half +
    flipped(half, 650) +
    back +
    beams(beam)
  );
}

/** A carpet that runs from the middle of the wall towards the viewer. */
export const carpet = (colour: string, edge = orpiment): Drawing =>
  inked('M540 262H760L930 600H370Z', colour, 1.6) +
  drawn('M556 262L396 600M744 262L904 600', edge, 5) +
  drawn('M570 262L418 600M730 262L882 600', tone(colour, -0.35), 1.6);

/** A folding screen of painted panels. */
export const screen = (x: number, y: number, width: number, height: number, ground: string, painting: Drawing): Drawing =>
  placed(
    `translate(${x} ${y})`,
    inked(`M-8 -8H${width + 8}V${height + 8}H-8Z`, woodDark, 2) +
      inked(`M0 0H${width}V${height}H0Z`, ground, 1.6) +
      clipTo([`M0 0H${width}V${height}H0Z`], painting) +
      drawn([1, 2, 3].map((i) => `M${(width / 4) * i} 0V${height}`).join(''), woodDark, 3.4) +
      drawn(`M-8 ${height + 8}v10M${width + 8} ${height + 8}v10`, ink, 6),
  );

export const table = (x: number, y: number, width: number, top: Drawing = '', colour = wood): Drawing =>
  placed(
    `translate(${x} ${y})`,
    inked(`M${-width / 2 + 6} 0V46M${width / 2 - 6} 0V46`, 'none', 8) +
      inked(`M${-width / 2 + 4} 6H${width / 2 - 4}V26H${-width / 2 + 4}Z`, tone(colour, -0.25), 1.6) +
      drawn(`M${-width / 2 + 14} 20Q0 8 ${width / 2 - 14} 20`, gold, 1.4) +
      inked(`M${-width / 2 - 8} 6L${-width / 2 + 8} -14H${width / 2 - 8}L${width / 2 + 8} 6Z`, colour, 1.8) +
      top,
  );

export const candle = (x: number, y: number): Drawing =>
  placed(
    `translate(${x} ${y})`,
    drawn('M0 0V-74M-12 0H12', ink, 6) +
      drawn('M0 0V-74M-12 0H12', gold, 3) +
      inked('M-12 -74H12L8 -68H-8Z', gold, 1.2) +
      inked('M-3.5 -75V-92H3.5V-75Z', shell, 1) +
      fill('M0 -92Q-5 -98 0 -108Q5 -98 0 -92Z', orpiment) +
      disc(0, -98, 15, '#f8e2a0').replace('/>', ' opacity=".25"/>'),
  );

export const vase = (x: number, y: number, colour: string, flowers: Drawing): Drawing =>
  placed(
    `translate(${x} ${y})`,
    flowers +
      inked('M-9 0Q-24 -18 -12 -36Q-8 -42 -9 -50H9Q8 -42 12 -36Q24 -18 9 0Z', colour, 1.6) +
      drawn('M-17 -20Q0 -12 17 -20M-9 -46H9', shell, 1.6),
  );

export const sprig =
  fill(stroke('0 -48 4, -8 -78 3, -4 -104 1') + stroke('-6 -70 2, -24 -86 1') + stroke('-6 -84 2, 12 -100 1'), woodDark) +
  [
    [-4, -104],
    [-24, -86],
    [12, -100],
    [-10, -92],
    [-2, -76],
    [4, -92],
  ]
    .map(([x, y]) => disc(x, y, 4.5, '#eab3a2', 1) + disc(x, y, 1.5, cinnabar))
    .join('');

export const lamp = (x: number, y: number, size = 1): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${size})`,
    drawn('M0 -40V0', ink, 1.6) +
      inked('M-22 6Q-30 26 -22 46H22Q30 26 22 6Z', cinnabar, 1.6) +
      drawn('M-8 6Q-12 26 -8 46M8 6Q12 26 8 46', cinnabarDark, 1.4) +
      inked('M-14 0H14V7H-14ZM-14 45H14V52H-14Z', orpiment, 1.3) +
      drawn('M-6 53V72M0 53V76M6 53V72', ochre, 1.8),
  );
