import { hammer } from '../emblems/arms.ts';
import { rice } from '../emblems/nature.ts';
import { picture, type Family } from '../family.ts';
import { figure } from '../figures/figure.ts';
import { bridge, corner, cow, gate, grove, hamlet, landPicture, open, paddies, paving, planted, plot, road, scene, stains, stone, tile, tufts, water } from '../grounds.ts';
import { flat, path, rampart, type Ground, type Spot } from '../iso.ts';
import { drawn, fill, inked, placed, type Drawing } from '../paint.ts';
import { cinnabar, ink, orpiment, shell, silkDark, soot, tone, wood } from '../palette.ts';
import { blossom, standing, willow } from '../props.ts';

/** The inner city: its walls, and the lands between the two roads. */
const WALLS: Ground = [-438, -238, 238, 368];
const MOAT = 26;

/** Lands that nobody can build on. */
const garden = (): Drawing =>
  standing(
    [-375, 275],
    tile([-46, -46, 46, 46], '#b4bb82') +
      inked('M-52 2Q-50 -16 -16 -18Q6 -26 34 -14Q62 -6 48 10Q24 24 -8 18Q-44 20 -52 2Z', '#74aebb', 1) +
      drawn('M-34 0q8 -4 16 0M2 -8q8 -4 16 0M10 8q8 -4 16 0', '#dcecec', 1.4) +
      willow([-34, -14], 1) + blossom([20, -30], 1.1) + willow([34, 12], 0.9) + blossom([-4, 38], 0.9),
  );

/** Who sells something sits at the roadside under a paper umbrella, with baskets before him. */
const seller = (spot: Spot, colour: string, coat: string, ware: string): Drawing =>
  standing(
    spot,
    `<ellipse cx="2" cy="1" rx="17" ry="7" fill="${soot}" opacity=".2"/>` +
      placed('translate(-3 1) scale(.4)', figure({ coat, hat: 'scarf', hatColour: wood, robe: true, trim: silkDark }, { hand: [14, -34], other: [12, -38] })) +
      [6, 13].map((x) => inked(`M${x - 4} -4H${x + 4}L${x + 3} 3H${x - 3}Z`, '#b98550', 0.8) + fill(`M${x - 4} -4Q${x} -9 ${x + 4} -4Z`, ware)).join('') +
      drawn('M1 0V-38', ink, 2.2) + drawn('M1 0V-38', wood, 1) +
      inked('M-19 -32Q-12 -45 1 -47Q14 -45 21 -32Q16 -35 11 -32Q6 -35 1 -32Q-4 -35 -9 -32Q-14 -35 -19 -32Z', colour, 1.1) + drawn('M1 -47Q-7 -42 -9 -33M1 -47V-33M1 -47Q9 -42 11 -33', tone(colour, -0.35), 0.9) + fill('M9 -44Q17 -41 20 -33Q16 -34 13 -33Q12 -39 9 -44Z', soot, 0.18),
  );
/** A stone lamp for the night. */
const lamp = (spot: Spot): Drawing => standing(spot, inked('M-3 0L-2 -15H2L3 0Z', '#b9a982', 0.9) + inked('M-5 -15H5V-22H-5Z', '#e9c56a', 0.9) + inked('M-8 -21Q0 -23 0 -28Q0 -23 8 -21L5 -20H-5Z', '#8d8063', 0.9));

const innerGround = (): Drawing => {
  const [x0, y0, x1, y1] = WALLS;
  const stands: [number, string, string, string][] = [[-350, cinnabar, '#3f6f92', '#8fae5a'], [-225, orpiment, '#7a5086', '#c9482c'], [-100, '#4c8d9a', '#8a6a3c', '#e0b04a'], [125, cinnabar, '#3f8265', '#e9dcb8'], [275, orpiment, '#456b86', '#8fae5a']];
  const verge = (along: 'x' | 'y', from: number, to: number): Drawing => {
    let side = '';
    for (let t = from, i = 0; t <= to; t += 25, i++) {
      if (Math.abs(t) < 40) continue;
      const spot: Spot = along === 'x' ? [t, 21] : [21, t];
      const stand = stands.find(([at]) => at === t);
      side += stand ? seller(spot, stand[1], stand[2], stand[3]) : i % 4 === 2 ? lamp(spot) : i % 2 ? '' : planted(spot, i, 0.62);
    }
    return side;
  };
  return (
    open(711, 446) +
    stains(5, 46, [-500, -700, 800, 500]) +
    paddies([-440, -620, -60, -420], 3) + paddies([60, -640, 240, -460], 8) + paddies([420, -520, 740, -130], 4) + paddies([420, 130, 620, 380], 6) + paddies([-420, 470, -80, 640], 9) +
    grove(3, [-640, -420, -510, -60], 22) + hamlet([-560, -190]) + grove(8, [250, -640, 640, -540], 24) + grove(15, [560, -110, 640, -40], 7) + hamlet([200, -420]) +
    grove(21, [60, -460, 130, -420], 6) + hamlet([500, -90]) + grove(27, [330, 240, 400, 460], 14) + grove(33, [-560, 60, -500, 320], 12) + hamlet([-130, 500]) +
    road('x', -900, x0 - 8, 14) + road('x', x1, 900, 14) + road('y', -900, y0, 14) + road('y', y1, 700, 14) +
    // The moat, and the land within it.
    water([x0 - 30 - MOAT, y0 - 30 - MOAT, x1 + 30 + MOAT, y0 - 30]) + water([x0 - 30 - MOAT, y1 + 30, x1 + 30 + MOAT, y1 + 30 + MOAT]) +
    water([x0 - 30 - MOAT, y0 - 30, x0 - 30, y1 + 30]) + water([x1 + 30, y0 - 30, x1 + 30 + MOAT, y1 + 30]) +
    bridge([x0 - 34 - MOAT, -15, x0 - 26, 15], 'x') + bridge([x1 + 26, -15, x1 + 34 + MOAT, 15], 'x') +
    bridge([-15, y0 - 34 - MOAT, 15, y0 - 26], 'y') + bridge([-15, y1 + 26, 15, y1 + 34 + MOAT], 'y') +
    tile([x0 - 28, y0 - 28, x1 + 28, y1 + 28], '#b8b681') +
    tile(WALLS, '#dfcd9d') +
    stains(11, 24, [x0 + 60, y0 + 60, x1 - 60, y1 - 60], ['#d3bd85', '#e9d9ac']) +
    road('x', x0, x1, 16) + road('y', y0, y1, 16) +
    tile([-24, -24, 24, 24], '#a98c58') + tile([-22, -22, 22, 22], paving) + drawn(flat([-15, -15, 15, 15]) + flat([-8, -8, 8, 8]), '#d0b884', 1.4) +
    verge('x', -400, 200) + verge('y', -200, 340) +
    garden() +
    // The walls at the back, from their corner outwards.
    rampart([x0 - 10, y0 - 10, x1, y0], 24, stone) +
    rampart([x0 - 10, y0, x0, y1], 24, stone) +
    gate([-30, y0 - 18, 30, y0 + 24], 'y') +
    gate([x0 - 18, -30, x0 + 16, 30], 'x') +
    corner(x0 - 5, y0 - 5)
  );
};

/** The walls in front, which hide who walks behind them. */
const innerFront = (): Drawing => {
  const [x0, y0, x1, y1] = WALLS;
  return (
    corner(x1 + 5, y0 - 5, 26) + rampart([x1, y0 + 16, x1 + 10, -30], 18, stone) + gate([212, -30, 252, 30], 'x', 26) + rampart([x1, 30, x1 + 10, y1], 18, stone) +
    corner(x0 - 5, y1 + 5, 26) + rampart([x0 + 16, y1, -30, y1 + 10], 18, stone) + gate([-30, 346, 30, 386], 'y', 26) + rampart([30, y1, x1, y1 + 10], 18, stone) +
    corner(x1 + 5, y1 + 5, 26)
  );
};

const well = (x: number, y: number): Drawing =>
  placed(
    `translate(${x} ${y})`,
    inked('M-13 -8V1Q0 9 13 1V-8Z', '#a99f86', 1.1) + `<ellipse cx="0" cy="-8" rx="13" ry="5.500" fill="#3d6d7c" stroke="${ink}" stroke-width="1.200"/>` +
      drawn('M-11 -6V-28M11 -6V-28M-13 -26H13', ink, 3.4) + drawn('M-11 -6V-28M11 -6V-28M-13 -26H13', wood, 1.7) + drawn('M2 -26V-15', ink, 1) + inked('M-1 -16H5L4 -10H0Z', wood, 0.9) + inked('M-17 -26L0 -37L17 -26L0 -30Z', '#a4472f', 1.1),
  );
const child = (x: number, y: number, coat: string, hand: [number, number]): Drawing => placed(`translate(${x} ${y}) scale(.3)`, figure({ coat, hat: 'bun', hatColour: cinnabar, trim: orpiment }, { hand, other: [-8, -40] }));
const beds = (colours: string[]): Drawing =>
  colours.map((colour, i) => {
    const [x0, x1] = [-30, 24];
    const y = -22 + i * 15;
    return fill(flat([x0, y, x1, y + 10]), '#a08a55') + drawn(path([[x0 + 3, y + 5], [x1 - 3, y + 5]]), colour, 5, { 'stroke-dasharray': '1 8' });
  }).join('');
/** Free land is not empty: each waits for its building in another way. The last three are plain, and the most. */
const corners: (() => Drawing)[] = [
  () => planted([-30, -14], 1, 0.9) + tufts([24, 16], [-6, 26]) + cow(16, 0, '#a8683c') + cow(-30, 12, '#d9c9a4'),
  () => blossom([-28, -30], 0.9) + tufts([-50, 4], [34, 12]) + well(8, 2),
  () => beds(['#5f8a4a', '#8fae5a', '#c9582c', '#5f8a4a']) + planted([30, -34], 0, 0.8) + tufts([-52, 2]),
  () => tufts([-46, 0], [40, 10], [10, -26]) + planted([-34, 20], 3, 0.8) + child(0, 8, '#c9482c', [22, -66]) + child(-22, 2, '#3f6f92', [18, -44]) + drawn('M7 -13Q26 -30 44 -44', shell, 0.9),
  () => planted([-30, -14], 1, 0.9) + tufts([20, 14], [-6, 26], [44, -4]),
  () => planted([26, -32], 0, 0.8) + planted([-38, 8], 3, 0.6) + tufts([-40, -4], [0, 28]),
  () => blossom([-28, -30], 0.9) + tufts([-46, 0], [-22, 20], [40, 10], [10, -26]) + inked('M48 -4Q48 -10 54 -11Q60 -10 60 -4Q54 -1 48 -4Z', '#a99f86', 0.9),
];

export default {
  inside_ground: scene(711, 446, innerGround),
  inside_front: scene(711, 446, innerFront),
  ...Object.fromEntries(corners.map((draw, i) => [`inside_plot${i + 1}`, landPicture(() => plot('#bcc48c', '#7f8a52', draw()))])),
  city_btnLv: picture(96, 96, hammer),
  city_btnCollect: picture(96, 96, rice),
} satisfies Family;
