import fish from '../../../data/rules/fish.ts';
import { drift } from '../clouds.ts';
import { fishes } from '../emblems/fishes.ts';
import { picture, type Family } from '../family.ts';
import { plum } from '../household/chamber.ts';
import { lotus } from '../household/garden.ts';
import { fir, range, washDefs } from '../mountains.ts';
import { disc, drawn, fill, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { cinnabar, cinnabarDark, gold, ink, malachite, ochreDark, orpiment, shell, soot, wood, woodDark, woodLight } from '../palette.ts';
import { dice, short, stroke } from '../pen.ts';
import { tuft } from '../scenery.ts';

const SHORE = 232;

/** A pavilion on piles in the water. */
const pavilion = (): Drawing =>
  inked('M-62 4H62V12H-62ZM-48 12H-40V34H-48ZM40 12H48V34H40Z', woodLight, 1.5) + fill('M-62 34Q0 44 62 34L44 52H-44Z', '#4f8f88', 0.4) +
  [-46, -16, 16, 46].map((x) => inked(`M${x - 3} 4V-44H${x + 3}V4Z`, cinnabar, 1.4)).join('') + drawn('M-46 -8H-16M16 -8H46M-46 -14H-16M16 -14H46', cinnabarDark, 2) +
  inked('M-78 -36Q-58 -44 -42 -66H42Q58 -44 78 -36Q0 -50 -78 -36Z', malachite, 1.8) + drawn('M-30 -64L-42 -44M-10 -65L-15 -47M10 -65L15 -47M30 -64L42 -44', '#1f4a3b', 1.5) +
  inked('M-48 -72H48V-64H-48Z', soot, 1.3) + disc(0, -78, 6, gold, 1.4);

/** The pond of the garden in spring, as he sees it who fishes from its jetty. */
function pond(): Drawing {
  const air = gradient([[0, '#f3b9a4'], [0.55, '#fbdcc0'], [1, '#fdf1d8']]);
  const water = gradient([[0, '#dbe6cc'], [0.3, '#9fcabc'], [1, '#4f9390']]);
  const chance = dice(34);
  const ripples = Array.from({ length: 60 }, () => {
    const depth = chance();
    return `M${short(chance() * 900)} ${short(SHORE + 12 + depth * 210)}h${short(14 + depth * 50)}`;
  });
  const tree = plum(
    ['920 60 22, 850 66 17, 780 46 12, 700 62 7, 640 52 1', '850 66 11, 810 104 8, 752 120 4, 716 146 1', '780 46 7, 744 16 4, 700 6 1'],
    Array.from({ length: 34 }, (_, i): [number, number, number] => {
      const [x, y] = [[640, 52], [700, 62], [716, 146], [752, 120], [700, 6], [744, 18], [810, 104], [870, 50]][i % 8];
      return [x + (chance() - 0.5) * 46, y + (chance() - 0.5) * 36, 7 + chance() * 6];
    }),
    '#4a2a24', '#f7b8b4',
  );
  return (
    washDefs('far', 'green', 'teal') + air.defs + water.defs + rect(0, 0, 900, SHORE + 4, air.colour) +
    drift(330, 84, 0.7, '#fff4e2', '#d99a82') + drift(590, 110, 0.5, '#fff4e2', '#d99a82') +
    range(16, 130, SHORE, 460, 130, 7, ['far', 'green'], true) + range(27, 720, SHORE, 560, 110, 7, ['green', 'far'], true) +
    [[340, 26], [362, 30], [386, 24], [820, 28], [846, 32]].map(([x, height]) => fir(x, SHORE + 2, height, '#5a8f72')).join('') +
    rect(0, SHORE, 900, 240, water.colour) + drawn(ripples.join(''), '#fff', 1.8, { opacity: 0.5 }) +
    placed(`translate(520 ${SHORE + 6})`, pavilion()) +
    inked('M-8 296Q90 276 190 292Q296 308 318 356Q336 410 330 480H-8Z', '#a9b56a', 1.8) + fill('M318 356Q336 410 330 480H300Q312 400 262 330Q304 326 318 356Z', '#7d8a48', 0.7) +
    [[30, 306], [84, 296], [262, 326], [300, 372], [284, 352]].map(([x, y]) => tuft(x, y, 1, '#5f7a3c')).join('') +
    [[360, 268, 0.6], [650, 262, 0.6], [690, 276, 0.8], [842, 330, 1.3], [790, 372, 1.6], [872, 392, 1.8], [420, 366, 1.3]].map(([x, y, size]) => lotus(x, y, size)).join('') +
    tree
  );
}

/** The jetty, with what an angler needs. */
function jetty(): Drawing {
  const boards = gradient([[0, '#b98a56'], [1, '#8a5f38']]);
  const basket =
    inked('M-30 0Q-36 -30 -26 -44H26Q36 -30 30 0Z', orpiment, 1.8) + drawn('M-32 -14H32M-32 -28H32M-18 -44V0M0 -44V0M18 -44V0', ochreDark, 1.8) + inked('M-28 -50H28V-42H-28Z', woodLight, 1.6) +
    drawn('M-24 -50Q0 -74 24 -50', woodDark, 3.4);
  const pail = inked('M-24 0L-30 -42H30L24 0Z', wood, 1.8) + inked('M-30 -42a30 7 0 1 0 60 0a30 7 0 1 0 -60 0Z', '#7fb8ae', 1.8) + drawn('M-28 -26H28M-26 -10H26', gold, 3);
  return (
    boards.defs + rect(0, 20, 900, 58, boards.colour) + drawn('M0 20H900', ink, 3) + drawn(Array.from({ length: 16 }, (_, i) => `M${i * 60 + 20} 20L${i * 64 - 12} 78`).join(''), '#5a3a20', 2) +
    fill(stroke('30 34 .4, 140 36 2, 260 33 .4') + stroke('400 50 .4, 540 52 2, 690 49 .4'), shell, 0.35) +
    inked('M-4 76H904V136H-4Z', '#2d1a14', 2.4) + drawn('M0 79H900', gold, 1.6) +
    placed('translate(336 66)', basket) + placed('translate(846 64)', pail)
  );
}

export default {
  ...Object.fromEntries(fish.map(({ nId, nName }) => [`fish_${nId}`, picture(96, 96, fishes[nName])])),
  inside_pond: picture(900, 470, pond),
  inside_pond_counter: picture(900, 132, jetty),
  fishing_rod: picture(420, 240, () =>
    drawn('M398 22Q404 110 402 184', '#fff8e4', 1.6) + inked(stroke('4 214 9, 120 146 7, 280 62 4, 398 22 1.4'), '#c9a35c', 1.4) + drawn('M52 180l7 11M118 142l6 10M190 102l5 8M262 66l3 7', ochreDark, 2.6),
  ),
  fishing_float: picture(60, 48, () =>
    drawn('M6 32a24 8 0 1 0 48 0a24 8 0 1 0 -48 0M16 32a14 4.500 0 1 0 28 0a14 4.500 0 1 0 -28 0', '#fff', 1.8, { opacity: 0.8 }) + inked('M24 32Q22 16 30 8Q38 16 36 32Q30 36 24 32Z', shell, 1.5) + inked('M25 20Q25 14 30 8Q35 14 35 20Z', cinnabar, 1.3),
  ),
} satisfies Family;
