import { clipTo, disc, drawn, fill, gradient, inked, placed, rect, type Drawing } from './paint.ts';
import { cinnabar, cinnabarDark, gold, ink, ochre, orpiment, soot, tone, wood, woodDark } from './palette.ts';
import { short, stroke } from './pen.ts';

/**
 * The inside of a building, as its window shows it: 900 by 470. The keeper stands about x 166, his face at y 220; what is
 * right of x 340 lies in the dusk, where the papers hang. The counter covers all below y 392.
 */
export interface Interior {
  wall: string;
  /** The one bright thing: what is seen through the opening behind the keeper's head, 196 wide, from y 40 to 330. */
  light: Drawing;
  /** The shape of that opening: a round window, a gate, or nothing between posts. */
  opening?: 'moon' | 'gate' | 'wide';
  /** Colour of the light. */
  glow?: string;
  /** What stands and hangs at both sides, before the wall. */
  things?: Drawing;
  beam?: [ground: string, accent: string];
  post?: string;
}

const WIDTH = 900;
const MIDDLE = 166;

const radial = (id: string, colour: string, from: number, to = 0): Drawing =>
  `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${from}"/><stop offset="1" stop-color="${colour}" stop-opacity="${to}"/></radialGradient>`;

const openings: Record<NonNullable<Interior['opening']>, { path: string; frame: Drawing }> = {
  moon: {
    path: `M${MIDDLE - 118} 176a118 118 0 1 0 236 0a118 118 0 1 0 -236 0Z`,
    frame:
      drawn(`M${MIDDLE - 122} 176a122 122 0 1 0 244 0a122 122 0 1 0 -244 0Z`, ink, 15) +
      drawn(`M${MIDDLE - 122} 176a122 122 0 1 0 244 0a122 122 0 1 0 -244 0Z`, woodDark, 11) +
      drawn(`M${MIDDLE - 119} 176a119 119 0 1 0 238 0a119 119 0 1 0 -238 0Z`, gold, 1.6),
  },
  gate: {
    path: `M${MIDDLE - 122} 400V116Q${MIDDLE - 122} 54 ${MIDDLE} 54T${MIDDLE + 122} 116V400Z`,
    frame:
      drawn(`M${MIDDLE - 122} 400V116Q${MIDDLE - 122} 54 ${MIDDLE} 54T${MIDDLE + 122} 116V400`, ink, 14) +
      drawn(`M${MIDDLE - 122} 400V116Q${MIDDLE - 122} 54 ${MIDDLE} 54T${MIDDLE + 122} 116V400`, woodDark, 10),
  },
  wide: { path: 'M22 30H322V400H22Z', frame: '' },
};

const post = (x: number, colour: string): Drawing =>
  inked(`M${x - 15} 20H${x + 15}V400H${x - 15}Z`, colour, 1.8) +
  fill(`M${x + 2} 20H${x + 15}V400H${x + 2}Z`, soot, 0.3) +
  fill(`M${x - 10} 20H${x - 6}V400H${x - 10}Z`, '#fff', 0.14) +
  inked(`M${x - 15} 44H${x + 15}V62H${x - 15}Z`, gold, 1.2) +
  drawn(`M${x - 15} 53l7.5 -5l7.5 5l7.5 -5l7.5 5`, cinnabarDark, 1.5);

/** Painted beams under the roof. */
const beams = ([ground, accent]: [string, string]): Drawing => {
  const piece = (x: number): Drawing =>
    placed(
      `translate(${x} 0)`,
      inked('M0 0H112V30H0Z', ground, 1.4) +
        inked('M14 5H98L107 15L98 25H14L5 15Z', accent, 1.1) +
        fill(stroke('38 15 .8, 46 10 3, 53 15 3, 60 20 3, 70 15 3, 75 12 .8'), gold) +
        disc(56, 15, 3, cinnabar, 0.8),
    );
  return Array.from({ length: 9 }, (_, i) => piece(i * 112 - 58)).join('') + drawn(`M0 31H${WIDTH}`, ink, 2.4) + drawn(`M0 33.500H${WIDTH}`, gold, 2);
};

/** The wall behind the papers: lattice over boards, in sets between posts. */
const panels = (wall: string): Drawing =>
  [352, 490, 628, 766, 904]
    .map((x, i) => {
      const grid = Array.from({ length: 7 }, (_, k) => `M${x + 22 + k * 16} 200V330`).join('') + Array.from({ length: 8 }, (_, k) => `M${x + 12} ${210 + k * 16}H${x + 128}`).join('');
      return (
        (i < 4 ? inked(`M${x + 10} 196H${x + 128}V334H${x + 10}Z`, tone(wall, 0.34), 1.8) + drawn(grid, tone(wall, -0.45), 2) + inked(`M${x + 10} 342H${x + 128}V388H${x + 10}Z`, tone(wall, -0.12), 1.6) + drawn(`M${x + 18} 349H${x + 120}V381H${x + 18}Z`, gold, 1, { opacity: 0.6 }) : '') +
        inked(`M${x - 9} 30H${x + 9}V400H${x - 9}Z`, tone(wall, 0.1), 1.8) + fill(`M${x + 1} 30H${x + 9}V400H${x + 1}Z`, soot, 0.3)
      );
    })
    .join('');

export function interior({ wall, light, opening = 'gate', glow = '#ffdf9a', things = '', beam = ['#1f4a3b', '#2d6a8e'], post: pillar }: Interior): Drawing {
  const { path, frame } = openings[opening];
  const dusk = gradient([[0, '#140c09', 0], [0.3, '#140c09', 0], [0.43, '#140c09', 0.72], [1, '#140c09', 0.84]], [1, 0]);
  const height = gradient([[0, '#140c09', 0.6], [0.5, '#140c09', 0.45], [0.8, '#140c09', 0]]);
  const foot = gradient([[0, '#140c09', 0], [0.62, '#140c09', 0], [1, '#140c09', 0.62]]);
  const planks = Array.from({ length: 26 }, (_, i) => `M${i * 36 + 10} 30V400`).join('');
  return (
    dusk.defs + foot.defs + height.defs + radial('glow', glow, 0.5) + radial('lamp', '#ffb45a', 0.62) +
    rect(0, 0, WIDTH, 470, wall) +
    drawn(planks, tone(wall, -0.3), 1.4, { opacity: 0.7 }) +
    clipTo([path], light) +
    frame +
    `<ellipse cx="${MIDDLE}" cy="190" rx="230" ry="230" fill="url(#glow)"/>` +
    (pillar ? post(8, pillar) + post(330, pillar) : '') +
    things +
    panels(wall) +
    beams(beam) +
    rect(0, 0, WIDTH, 470, foot.colour) +
    rect(0, 0, WIDTH, 470, dusk.colour) +
    rect(400, 0, WIDTH - 400, 470, height.colour) +
    // What the lamp on the counter reaches.
    `<ellipse cx="610" cy="350" rx="330" ry="150" fill="url(#lamp)"/>`
  );
}

/** A board on the wall with things on it, each in a box of 96 units with its foot near 86. */
export const shelf = (x: number, y: number, width: number, things: readonly Drawing[], size = 0.5): Drawing => {
  const step = width / things.length;
  return (
    fill(`M${x} ${y + 8}h${width}v10h${-width}Z`, '#000', 0.3) +
    things.map((thing, i) => placed(`translate(${short(x + step * (i + 0.5) - 48 * size)} ${short(y - 88 * size)}) scale(${size})`, thing)).join('') +
    inked(`M${x - 4} ${y}h${width + 8}v8h${-width - 8}Z`, wood, 1.5) +
    fill(`M${x - 4} ${y + 5}h${width + 8}v3h${-width - 8}Z`, soot, 0.3)
  );
};

/** Something that hangs from the beam on a cord. */
export const hung = (x: number, y: number, thing: Drawing, size = 0.6): Drawing =>
  drawn(`M${x} 30V${y + 8}`, ink, 2) + placed(`translate(${short(x - 48 * size)} ${y}) scale(${size})`, thing);

/** Stands on the floor or the counter, its foot at (x, y). */
export const stood = (x: number, y: number, thing: Drawing, size = 1): Drawing => placed(`translate(${short(x - 48 * size)} ${short(y - 88 * size)}) scale(${size})`, thing);

/** A jar of wine as taverns stack them: a red cloth over its mouth, its name on a diamond of paper. */
export const wineJar = (x: number, y: number, size = 1, clay = ochre, word: Drawing = ''): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${size})`,
    inked('M-13 0Q-29 -16 -21 -34Q-17 -44 -11 -46H11Q17 -44 21 -34Q29 -16 13 0Z', clay, 1.6 / size) +
      fill('M5 -46H11Q17 -44 21 -34Q29 -16 13 0H4Q18 -20 5 -46Z', soot, 0.28) +
      fill(stroke('-17 -30 .5, -20 -20 2.6, -15 -8 .5'), tone(clay, 0.45)) +
      inked('M-16 -45Q-13 -58 0 -58Q13 -58 16 -45L10 -47L6 -43L0 -47L-6 -43L-10 -47Z', cinnabar, 1.4 / size) +
      drawn('M-12 -48H12', orpiment, 2) +
      inked('M0 -37L12 -24L0 -11L-12 -24Z', '#e7dabb', 1.2 / size) +
      word,
  );

/** Clouds carved into the front, where nothing is written. */
const carving = (() => {
  const curl = (x: number, side: number): Drawing =>
    placed(
      `translate(${x} 107) scale(1 ${side})`,
      fill(stroke('-30 0 1, -16 6 3, 0 0 3.4, 9 -9 3, 3 -15 2.4, -4 -10 1.8, 0 -6 .6') + stroke('0 0 1, 14 7 2.6, 26 2 1'), '#7a3420') +
        fill(stroke('8 4 .8, 18 11 2.2, 25 7 2, 21 2 .6'), '#8a6230'),
    );
  return Array.from({ length: 6 }, (_, i) => curl(48 + i * 48, i % 2 ? -1 : 1)).join('');
})();

/**
 * The counter before every keeper, 900 by 132: its top, on which things stand, and its front with a framed field at the
 * left for what is said, 8 to 332.
 */
export function counter(things: Drawing = ''): Drawing {
  const top = gradient([[0, '#6b3020'], [1, '#4a1f14']]);
  const front = gradient([[0, '#2d1a14'], [1, '#170e0b']]);
  const shine = [[16, 11, 170], [250, 15, 110], [560, 10, 150], [760, 13, 110]]
    .map(([x, y, w]) => stroke([[x, y, 0.4], [x + w * 0.4, y + 1, 2.2], [x + w, y, 0.4]]))
    .join('');
  return (
    top.defs + front.defs +
    fill(`M0 0H${WIDTH}V78H0Z`, top.colour) +
    fill(shine, '#c9744e', 0.5) +
    fill(`M0 0H${WIDTH}V4H0Z`, '#000', 0.35) +
    drawn(`M0 0H${WIDTH}`, ink, 3) +
    fill(`M0 72H${WIDTH}V82H0Z`, '#8a3a24') +
    fill(`M0 80H${WIDTH}V132H0Z`, front.colour) +
    drawn(`M0 72H${WIDTH}`, '#d8845c', 1.2) +
    drawn(`M0 82H${WIDTH}`, ink, 2.4) +
    carving +
    things
  );
}

/** Something on the counter, its foot at (x, y), with its shadow. */
export const laid = (x: number, y: number, thing: Drawing, size = 0.6): Drawing =>
  `<ellipse cx="${x + 8 * size}" cy="${y - 2}" rx="${short(40 * size)}" ry="${short(9 * size)}" fill="#000" opacity=".4"/>` + stood(x, y, thing, size);

/** A cloth or paper spread flat before the keeper, and what is on it in a field of 200 by 40. */
export const spread = (x: number, y: number, colour: string, on: Drawing): Drawing =>
  placed(`translate(${x} ${y})`, fill('M-2 44H206L190 4H18Z', '#000', 0.35) + placed('matrix(1 0 -.3 1 14 0)', inked('M0 0H200V40H0Z', colour, 1.5) + on));
