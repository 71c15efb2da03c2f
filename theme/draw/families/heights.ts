import { creatures } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { peak, pine, range, washDefs, type Wash } from '../mountains.ts';
import { disc, drawn, faded, fill, flipped, gradient, inked, placed, rect, shared, type Drawing } from '../paint.ts';
import { cinnabar, cinnabarDark, gold, ink, ochre, orpiment, shell, soot, tone, woodDark } from '../palette.ts';
import { dice, short, stroke } from '../pen.ts';
import { drum } from '../props.ts';

/** Places above the clouds and grounds for contests, 1300 by 600, quiet in the middle where windows lie. */
const scene = (draw: () => Drawing) => picture(1300, 600, draw);
const both = (drawing: Drawing): Drawing => drawing + flipped(drawing, 650);

const puff = shared(
  `<path d="M-120 40Q-150 26 -128 2Q-126 -26 -92 -20Q-74 -52 -38 -36Q-12 -62 22 -38Q60 -56 76 -24Q112 -30 118 -2Q146 20 120 40Z" fill="#f7eed6" stroke="#cfae74" stroke-width="1.8"/>` +
    fill(
      stroke('-84 4 1, -96 -12 4, -80 -20 4, -70 -8 4, -82 -2 1') +
        stroke('-16 2 1, -30 -22 5, -8 -34 5, 8 -20 5, -6 -8 1') +
        stroke('64 6 1, 54 -10 4, 70 -18 4, 80 -8 4, 70 0 1'),
      ochre,
      0.5,
    ),
);
const again = `<use href="#${/id="([^"]+)"/.exec(puff)![1]}"`;
/** A sea of clouds along the foot of the picture; the first cloud is drawn, the others repeat it. */
const clouds = (seed: number, y: number, rows: number): Drawing => {
  const chance = dice(seed);
  const places = Array.from({ length: rows * 8 }, (_, i) => [
    (i % 8) * 175 + chance() * 90 - 20,
    y + Math.floor(i / 8) * 46 + chance() * 18,
    0.8 + chance() * 0.5 + Math.floor(i / 8) * 0.12,
  ]);
  return (
    `<defs>${puff}</defs>` +
    places.map(([x, cy, size]) => `${again} transform="translate(${short(x)} ${short(cy)}) scale(${short(size)})"/>`).join('')
  );
};

const sky = (stops: [number, string][]): Drawing => {
  const air = gradient(stops);
  return air.defs + rect(0, 0, 1300, 600, air.colour);
};

const pavilion = (x: number, y: number, size: number, roof: string): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${size})`,
    inked('M-34 0V-34H34V0Z', shell, 1.8) +
      drawn('M-34 0V-34M-12 0V-34M12 0V-34M34 0V-34', cinnabar, 5) +
      inked('M-58 -30Q-36 -38 -28 -58H28Q36 -38 58 -30Q0 -42 -58 -30Z', roof, 1.8) +
      inked('M-20 -58V-76H20V-58Z', shell, 1.6) +
      inked('M-40 -72Q-22 -80 -14 -98H14Q22 -80 40 -72Q0 -84 -40 -72Z', roof, 1.8) +
      drawn('M0 -98V-110', ink, 4) +
      disc(0, -112, 4, orpiment, 1.2) +
      inked('M-46 0H46L52 12H-52Z', '#b9a985', 1.6),
  );

const heaven = (stops: [number, string][], washes: Wash[], seed: number, more: Drawing): Drawing =>
  sky(stops) +
  washDefs(...washes) +
  more +
  range(seed, 160, 470, 380, 250, 5, washes) +
  range(seed + 9, 1140, 470, 400, 270, 5, washes) +
  clouds(seed, 470, 3);

/** A round stone stage with the eight signs of change. */
const ring = (colour: string, line: string): Drawing =>
  [
    [380, 104, -0.2],
    [320, 86, 0],
    [170, 44, 0.14],
  ]
    .map(([rx, ry, light]) => `<ellipse cx="650" cy="430" rx="${rx}" ry="${ry}" fill="${tone(colour, light)}" stroke="${ink}" stroke-width="2"/>`)
    .join('') +
  Array.from({ length: 8 }, (_, i) => {
    const angle = (i / 8) * 2 * Math.PI;
    const bars = [0, 1, 2].map((k) => ((i >> k) & 1 ? `M-22 ${k * 9 - 9}H22` : `M-22 ${k * 9 - 9}H-5M5 ${k * 9 - 9}H22`)).join('');
    return placed(`translate(${short(650 + Math.cos(angle) * 246)} ${short(430 + Math.sin(angle) * 65)}) scale(1 .5)`, drawn(bars, line, 5));
  }).join('');

/** Seats in rising rows, full of people. */
const stands = (seed: number): Drawing => {
  const chance = dice(seed);
  const colours = [cinnabar, '#2d6a8e', '#3f8265', orpiment, '#75467f', shell];
  return [0, 1, 2, 3]
    .map(
      (row) =>
        inked(`M0 ${150 + row * 36}H1300V${190 + row * 36}H0Z`, row % 2 ? '#a98c62' : '#b99a6c', 1.4) +
        Array.from({ length: 46 }, (_, i) => {
          const x = 14 + i * 28 + (row % 2) * 14;
          const y = 150 + row * 36;
          return (
            fill(`M${x - 10} ${y + 10}Q${x - 9} ${y - 6} ${x} ${y - 7}Q${x + 9} ${y - 6} ${x + 10} ${y + 10}Z`, colours[Math.floor(chance() * 6)]) +
            disc(x, y - 12, 6, '#e3b98c', 1) +
            fill(`M${x - 6} ${y - 13}Q${x} ${y - 24} ${x + 6} ${y - 13}Z`, soot)
          );
        }).join(''),
    )
    .join('');
};
const flags = both(
  [60, 190, 320]
    .map((x, i) =>
      placed(
        `translate(${x} 150)`,
        drawn('M0 0V-112', ink, 6) +
          drawn('M0 0V-112', woodDark, 3) +
          inked('M3 -110Q30 -98 56 -106L46 -86L56 -66Q28 -58 3 -70Z', [cinnabar, orpiment, '#2d6a8e'][i], 1.6),
      ),
    )
    .join(''),
);
const arena = (banner: Drawing): Drawing => {
  const sand = gradient([
    [0, '#c9a768'],
    [1, '#e0c48a'],
  ]);
  return (
    sky([
      [0, '#d9b873'],
      [0.3, '#f0e2b8'],
      [1, '#f0e2b8'],
    ]) +
    flags +
    stands(5) +
    sand.defs +
    rect(0, 294, 1300, 306, sand.colour) +
    inked('M0 288H1300V304H0Z', '#8a5a33', 1.8) +
    banner
  );
};

/** The human body as physicians paint it, seated, its centre lit. */
const body = (light: boolean): Drawing => {
  const line = light ? orpiment : '#6f8fb5';
  return (
    faded(
      0.9,
      `<g stroke="${line}" stroke-width="3" stroke-linejoin="round">` +
        fill(
          'M650 78Q698 78 700 130Q700 170 672 190L674 214Q760 226 782 290L800 420Q910 430 926 478Q900 516 780 512Q700 524 650 500Q600 524 520 512Q400 516 374 478Q390 430 500 420L518 290Q540 226 626 214L628 190Q600 170 600 130Q602 78 650 78Z',
          light ? '#4b3a5e' : '#263650',
        ) +
        '</g>',
    ) +
    drawn(
      'M650 78V500M626 214Q560 300 560 400M674 214Q740 300 740 400M518 290L560 400L650 470L740 400L782 290M500 420Q560 470 650 470Q740 470 800 420',
      line,
      1.8,
      { opacity: 0.5, 'stroke-dasharray': '5 7' },
    ) +
    [
      [650, 130],
      [650, 250],
      [650, 400],
    ]
      .map(([x, y]) => disc(x, y, light ? 17 : 11, light ? '#f8e2a0' : '#8fb3d6', 1.5))
      .join('')
  );
};
const chart = (light: boolean) => () => {
  const chance = dice(31);
  return (
    sky(
      light
        ? [
            [0, '#4a2f5a'],
            [1, '#8a4a4a'],
          ]
        : [
            [0, '#131c30'],
            [1, '#2a3550'],
          ],
    ) +
    [290, 230, 170]
      .map((r) => `<circle cx="650" cy="300" r="${r}" fill="none" stroke="${light ? gold : '#4d6488'}" stroke-width="2" opacity=".6"/>`)
      .join('') +
    Array.from({ length: 28 }, (_, i) =>
      drawn(`M650 ${300 - 290}v14`, light ? gold : '#4d6488', 2, { transform: `rotate(${short((i / 28) * 360)} 650 300)` }),
    ).join('') +
    Array.from({ length: 60 }, () => disc(chance() * 1300, chance() * 600, 1 + chance() * 1.4, light ? '#f8e2a0' : '#b9cce6')).join('') +
    body(light)
  );
};

const beasts = (left: number, right: number): Drawing =>
  placed('translate(180 460) scale(2.3)', creatures[left]()) + placed('translate(1120 460) scale(-2.3 2.3)', creatures[right]());

export default {
  /** Where generals seek perfection. */
  practice_bg: scene(
    () =>
      heaven(
        [
          [0, '#a9c6c4'],
          [0.5, '#e9dfb8'],
          [1, '#f3e6c0'],
        ],
        ['teal', 'green', 'blue'],
        15,
        disc(650, 170, 74, '#f7e3b0') + pavilion(1010, 300, 1, '#3f8265') + peak({ x: 1010, y: 480, width: 190, height: 186, wash: 'teal', seed: 4 }),
      ) + pine(120, 330, 110, 4),
  ),
  godBeast_bg: scene(
    () =>
      heaven(
        [
          [0, '#3b2c52'],
          [0.6, '#a6586a'],
          [1, '#e8a860'],
        ],
        ['dusk', 'blue'],
        25,
        disc(650, 210, 110, '#f0b25a'),
      ) + beasts(4, 14),
  ),
  godpet_bg: scene(
    () =>
      heaven(
        [
          [0, '#2f5a7a'],
          [0.6, '#9cc3bd'],
          [1, '#f0e2b8'],
        ],
        ['blue', 'teal'],
        35,
        disc(650, 190, 90, '#f7eed6'),
      ) + beasts(10, 1),
  ),
  godpet_bg2: scene(
    () =>
      heaven(
        [
          [0, '#6f4a7a'],
          [0.6, '#d99a8a'],
          [1, '#f3dcae'],
        ],
        ['blue', 'rust'],
        45,
        disc(650, 190, 90, '#f7e3b0'),
      ) + beasts(32, 35),
  ),
  /** Five armies strike as one. */
  heji_bg: scene(
    () =>
      sky([
        [0, '#5a1c14'],
        [0.6, '#a83a22'],
        [1, '#6b2417'],
      ]) +
      Array.from({ length: 16 }, (_, i) => placed(`rotate(${i * 22.5} 650 430)`, fill('M650 430L610 -500H690Z', orpiment, 0.12))).join('') +
      ring('#9a6a48', orpiment),
  ),
  /** The market of divine skills: a scroll unrolls between the clouds. */
  godskill_bg: scene(() =>
    heaven(
      [
        [0, '#1f4a5a'],
        [0.6, '#5f9f98'],
        [1, '#e9dfb8'],
      ],
      ['teal', 'green'],
      55,
      inked('M330 90H970V430H330Z', '#f3e7cb', 2.4) +
        drawn('M352 108H948V412H352Z', gold, 3) +
        inked('M312 76H332V444H312ZM968 76H988V444H968Z', cinnabarDark, 2.2),
    ),
  ),
  vein_veinBg: scene(chart(false)),
  vein_veinLightBg: scene(chart(true)),
  /** The contest of the beasts: its board of honour, and its ground. */
  freeFight_freeFightBg: scene(() => arena(both(placed('translate(150 560) scale(2.6)', creatures[19]())))),
  freeFight_freeFightBg2: scene(() =>
    arena(
      placed('translate(0 24)', ring('#cdae72', cinnabarDark)) +
        both(
          [
            [110, 360],
            [70, 470],
          ]
            .map(([x, y]) => placed(`translate(${x} ${y}) scale(1.5)`, drum([0, 0])))
            .join(''),
        ),
    ),
  ),
  /** A page of the book of the princesses. */
  princess_bg3: scene(
    () =>
      rect(0, 0, 1300, 600, '#5b2430') +
      both(
        inked('M650 30Q400 4 170 34V566Q400 540 650 570Z', '#f3e7cb', 2.4) +
          drawn('M640 52Q410 28 190 54V546Q410 522 640 546', cinnabarDark, 2) +
          placed(
            'translate(240 540) scale(1.1)',
            drawn('M0 0Q14 -60 -6 -110M2 -50Q24 -66 30 -92M-1 -70Q-20 -84 -24 -104', woodDark, 4) +
              [
                [-6, -112],
                [30, -94],
                [-24, -106],
                [8, -72],
                [-4, -90],
              ]
                .map(([x, y]) => disc(x, y, 8, '#eab3a2', 1.2) + disc(x, y, 2.6, cinnabar))
                .join(''),
          ),
      ) +
      fill('M634 30Q650 24 666 30V570Q650 562 634 570Z', soot, 0.22),
  ),
} satisfies Family;
