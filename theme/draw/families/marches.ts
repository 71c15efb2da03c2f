import { picture, type Family, type Picture } from '../family.ts';
import { figure } from '../figures/figure.ts';
import { motions } from '../figures/motions.ts';
import { gaits, mount } from '../figures/mount.ts';
import { troops, type Troop } from '../figures/troops.ts';
import { weapons } from '../figures/weapons.ts';
import { disc, drawn, fill, inked, placed, shared, type Drawing } from '../paint.ts';
import { cinnabar, gold, ink, orpiment, shell, soot, wood, woodLight } from '../palette.ts';

/** Those who march on the map: four moments on the road, their shadow under them. */
type Marching = (behind: boolean) => Drawing[];

const SHADOW = fill('M8 59a40 7 0 1 0 80 0a40 7 0 1 0 -80 0Z', soot, 0.22);

/** Several alike, each in another step, the rear ones first. */
const column = (moments: Drawing[], places: [x: number, y: number][], scale: number): Drawing[] =>
  moments.map(
    (_, i) => SHADOW + places.map(([x, y], k) => placed(`translate(${x} ${y}) scale(${scale})`, shared(moments[(i + k) % moments.length]))).join(''),
  );

const columns: Record<Troop['view'], (moments: Drawing[]) => Drawing[]> = {
  foot: (moments) =>
    column(
      moments,
      [[30, 54], [64, 55], [47, 60]],
      0.46,
    ),
  horse: (moments) =>
    column(
      moments,
      [[36, 54], [56, 61]],
      0.44,
    ),
  beast: (moments) => column(moments, [[46, 60]], 0.46),
  engine: (moments) => column(moments, [[48, 60]], 0.46),
};

const family: Family = {};

/**
 * The five directions: 1 down the map, 2 up, 3 to the right, 4 up and right, 5 down and right. Up the map one sees the
 * backs; the body rises or sinks a little with the road.
 */
function march(name: string, moments: Marching): void {
  const sheet = (behind: boolean, slope: number): Picture =>
    picture(96, 68, () => moments(behind).map((moment) => (slope ? placed(`rotate(${slope} 48 58)`, moment) : moment)));
  const level = sheet(false, 0);
  const down = sheet(false, 6);
  const up = sheet(true, -6);
  [down, up, level, up, down].forEach((picture, i) => (family[`${name}_${i + 1}`] = picture));
}

for (const [kind, troop] of Object.entries(troops)) march(`map_ctrl_army${kind}`, (behind) => columns[troop.view](troop.march(cinnabar, behind)));

march('map_ctrl_spy', (behind) =>
  column(
    motions.walk.map((pose) => figure({ coat: '#3d3a44', hat: 'scarf', trim: soot, cape: soot }, { ...pose, lean: 14 }, '', { behind })),
    [[46, 60]],
    0.5,
  ),
);

march('map_ctrl_gen', (behind) =>
  column(
    gaits.gallop.map((gait) => {
      const rider = figure(
        { coat: cinnabar, armour: gold, hat: 'crested', cape: cinnabar },
        { hip: [0, -2], hand: [14, -10], aim: -70 },
        weapons.flag,
        { behind, riding: true },
      );
      return mount({ coat: '#e9e2d2', mane: '#5a4636' }, gait, rider);
    }),
    [[46, 61]],
    0.5,
  ),
);

/** An ox cart's load of sacks, its drover beside it. */
const cart = (turn: number): Drawing =>
  inked('M-40 -34Q-34 -60 -14 -58Q0 -66 12 -56Q30 -56 32 -34Z', shell, 1.3) +
  drawn('M-22 -58Q-26 -46 -24 -35M2 -61Q0 -48 2 -35M18 -56Q20 -44 18 -35', woodLight, 1.4) +
  inked('M-46 -34L36 -34L32 -20L-42 -20Z', wood, 1.3) +
  drawn('M34 -26L66 -24', ink, 4.5) +
  drawn('M34 -26L66 -24', woodLight, 2.2) +
  disc(-6, -15, 15, woodLight, 2) +
  placed(`rotate(${turn} -6 -15)`, drawn('M-6 -28V-2M-19 -15H7M-15 -24L3 -6M3 -24L-15 -6', wood, 2)) +
  disc(-6, -15, 4, orpiment, 1.2);

march('map_ctrl_trans', (behind) =>
  motions.walk.map(
    (pose, i) =>
      SHADOW +
      placed('translate(40 60) scale(.5)', cart(i * 22)) +
      placed(
        'translate(76 60) scale(.44)',
        figure({ coat: '#8a6a3c', hat: 'straw' }, { ...pose, lean: 8, hand: [-8, -32], other: [-6, -30] }, '', { behind }),
      ),
  ),
);

export default family;
