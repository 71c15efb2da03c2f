import { disc, drawn, fill, mirrored, placed, type Drawing } from '../paint.ts';
import {
  azuriteDark,
  azuriteLight,
  cinnabar,
  goldLight,
  ink,
  iron,
  malachite,
  malachiteLight,
  ochreDark,
  orpiment,
  shell,
  tone,
  wood,
  woodLight,
} from '../palette.ts';
import { stroke } from '../pen.ts';
import { ball, bold, dim, each, oval, ring } from './bold.ts';

export const sun = (): Drawing =>
  [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => placed(`rotate(${turn} 48 48)`, bold('M40 19L48 0L56 19Z', orpiment, 2.2))).join('') +
  ball(48, 48, 27, cinnabar) +
  drawn('M30 54Q38 44 48 51Q58 58 66 47M34 63Q42 57 50 62Q57 66 63 60', orpiment, 4);

export const bolt = (colour = orpiment): Drawing =>
  bold('M58 2L16 54H43L34 95L82 38H55Z', colour) + fill('M58 3L54.500 38H81L36 92L48 54L44 53Z', tone(colour, -0.25), 0.8);

/** The northern dipper. */
export const dipper = (): Drawing =>
  ball(48, 48, 44, azuriteDark) +
  drawn('M15 36L32 29L47 38L60 47L57 66L78 70L82 49L60 47', goldLight, 2.6) +
  each('15 36, 32 29, 47 38, 60 47, 57 66, 78 70, 82 49', (x, y) => ball(x, y, 6.4, goldLight, 2));

export const flame = (colour = cinnabar, heart = orpiment): Drawing =>
  bold('M28 88Q8 66 24 44Q28 51 34 51Q23 26 50 3Q48 26 64 39Q69 33 67 25Q90 47 78 74Q72 88 59 91H38Z', colour) +
  fill('M38 88Q27 72 44 53Q46 63 53 63Q64 78 56 88Z', heart);

export const logs = (bark = wood): Drawing =>
  each(
    '20 66, 46 66, 33 42',
    (x, y) =>
      bold(`M${x - 4} ${y - 13}L${x + 37} ${y - 28}L${x + 43} ${y - 6}L${x + 3} ${y + 12}Z`, bark) +
      ball(x, y, 13, tone(bark, 0.4)) +
      ring(x, y, 6, tone(bark, -0.3), 2.4),
  );

export const rice = (grain = orpiment): Drawing =>
  bold(stroke('46 96 5, 45 66 5, 50 34 4, 66 6 1.5'), malachite, 2) +
  bold(stroke('45 78 1, 30 66 9, 12 64 1'), malachiteLight, 2) +
  each('33 56 -38, 58 58 42, 35 38 -34, 62 42 46, 43 20 -20, 68 26 50', (x, y, turn) =>
    placed(`rotate(${turn} ${x} ${y})`, oval(x, y, 8, 13, grain, 2.2) + drawn(`M${x} ${y - 8}V${y + 7}`, tone(grain, -0.4), 1.8)),
  );

/** Bars of metal in a heap. */
export const bars = (metal = iron): Drawing => {
  const bar = (x: number, y: number): Drawing =>
    bold(`M${x} ${y}L${x + 10} ${y - 12}H${x + 46}L${x + 36} ${y}Z`, tone(metal, 0.4), 2.2) +
    bold(`M${x} ${y}H${x + 36}L${x + 38} ${y + 16}H${x - 2}Z`, metal, 2.2) +
    bold(`M${x + 36} ${y}L${x + 46} ${y - 12}L${x + 49} ${y + 2}L${x + 38} ${y + 16}Z`, tone(metal, -0.35), 2.2);
  return bar(6, 66) + bar(46, 66) + bar(24, 36);
};

export const ore = (colour = iron): Drawing =>
  bold('M8 74L18 40L40 20L66 16L88 42L90 72L62 88L28 88Z', colour) +
  fill('M66 17L87 42L89 71L62 87L58 54Z', tone(colour, -0.3)) +
  fill('M18 41L40 21L64 18L46 46Z', tone(colour, 0.35)) +
  drawn('M46 46L58 54L62 87M46 46L18 41M46 46L30 87M58 54L87 42', ink, 1.8);

export const herb = (leaf = malachite, fruit = cinnabar): Drawing =>
  bold(stroke('48 58 1, 30 40 14, 12 12 1'), leaf, 2.2) +
  bold(stroke('50 58 1, 66 40 14, 84 14 1'), leaf, 2.2) +
  bold(stroke('48 58 1, 48 32 14, 48 4 1'), tone(leaf, 0.2), 2.2) +
  ball(40, 60, 7, fruit, 2) +
  ball(56, 60, 7, fruit, 2) +
  ball(48, 52, 7, fruit, 2) +
  bold(stroke('48 62 8, 46 74 11, 38 94 1') + stroke('50 66 7, 58 78 8, 66 94 1'), woodLight, 2.2);

export const peach = (): Drawing =>
  bold(stroke('50 76 1, 74 88 13, 94 78 1') + stroke('46 76 1, 24 90 13, 4 80 1'), malachite, 2.2) +
  bold('M48 10Q88 22 84 54Q78 80 48 82Q18 80 12 54Q8 22 48 10Z', '#ea9a78') +
  fill('M49 12Q87 23 83 54Q77 78 52 81Q66 50 49 12Z', cinnabar, 0.55) +
  drawn('M48 12Q58 44 48 70', ink, 2.4);

export const flower = (petal = cinnabar): Drawing =>
  [0, 72, 144, 216, 288]
    .map((turn) =>
      placed(`rotate(${turn} 48 46)`, bold('M48 46Q24 30 36 8Q48 0 60 8Q72 30 48 46Z', petal, 2.2) + drawn('M48 36V20', tone(petal, -0.3), 2)),
    )
    .join('') +
  ball(48, 46, 9, orpiment, 2) +
  disc(48, 46, 3, ochreDark);

export const lotus = (petal = '#e8a0a0'): Drawing =>
  bold(stroke('48 92 4, 48 74 5'), malachite, 2) +
  bold('M48 78Q10 82 2 46Q24 42 48 78ZM48 78Q86 82 94 46Q72 42 48 78Z', petal) +
  bold('M48 78Q16 58 24 22Q46 34 48 78ZM48 78Q80 58 72 22Q50 34 48 78Z', tone(petal, 0.2)) +
  bold('M48 78Q28 44 48 8Q68 44 48 78Z', tone(petal, 0.4));

export const cloud = (colour = shell, line = azuriteLight): Drawing =>
  bold('M12 68Q-2 52 16 44Q14 22 36 26Q48 6 64 24Q86 20 84 42Q98 52 84 68Z', colour) +
  drawn('M28 46Q28 36 38 38Q44 44 36 48M56 40Q56 30 66 32Q72 38 64 42M24 58H46M56 56H74', line, 3.4);

export const drop = (colour = azuriteLight): Drawing =>
  bold('M48 4Q80 42 78 62Q74 92 48 92Q22 92 18 62Q16 42 48 4Z', colour) +
  dim('M50 8Q79 42 77 62Q73 88 54 90.500Q72 60 50 8Z', 0.2) +
  fill(stroke('30 58 1, 28 68 7, 38 80 1'), shell);

export const snow = (colour = '#a5d3de'): Drawing =>
  [0, 60, 120].map((turn) => placed(`rotate(${turn} 48 48)`, drawn('M48 6V90M36 14L48 26L60 14M36 82L48 70L60 82', ink, 11))).join('') +
  [0, 60, 120].map((turn) => placed(`rotate(${turn} 48 48)`, drawn('M48 6V90M36 14L48 26L60 14M36 82L48 70L60 82', colour, 5.6))).join('');

export const wind = (colour = '#9fd0c4'): Drawing =>
  bold(
    stroke('4 40 2, 34 36 9, 62 30 11, 72 18 9, 60 10 6, 52 18 2') +
      stroke('8 58 2, 46 56 10, 80 50 12, 90 66 10, 78 78 7, 68 70 2') +
      stroke('14 76 2, 36 72 8, 52 78 8, 46 90 5, 38 86 1'),
    colour,
    2.2,
  );

export const moon = (): Drawing =>
  ball(48, 48, 40, '#f6e3a4') +
  fill('M62 12A40 40 0 0 1 62 84A60 60 0 0 0 62 12Z', ochreDark, 0.16) +
  fill('M30 56Q28 44 38 42L34 26L42 28L44 40L50 24L56 30L52 44Q62 52 58 66H34Q30 62 30 56Z', '#d9b45c');

export const stormCloud = (): Drawing => placed('translate(0 -8)', cloud('#8d93a8', '#4b5f7a')) + placed('translate(24 42) scale(.52)', bolt());
export const tree = (leaf = malachite): Drawing =>
  bold('M42 92L44 58H53L56 92Z', wood) +
  bold('M24 66Q2 58 14 40Q10 18 32 20Q44 -2 62 14Q86 12 84 36Q98 54 74 66Q60 74 48 66Q36 74 24 66Z', leaf) +
  dim('M64 15Q85 14 83 36Q96 54 74 65Q62 72 52 67Q76 46 64 15Z', 0.2) +
  drawn('M26 42q6 -6 12 0M44 28q6 -6 12 0M46 52q6 -6 12 0', tone(leaf, 0.4), 2.8);

export const fish = (scales = cinnabar): Drawing =>
  bold('M64 46L92 24Q86 48 92 72Z', scales) +
  bold('M4 50Q22 18 54 26Q70 32 76 48Q70 66 54 72Q22 80 4 50Z', scales) +
  bold('M34 26Q42 8 60 16L56 28Z', tone(scales, 0.25), 2.2) +
  dim('M8 54Q30 70 74 50Q68 65 54 71Q24 78 8 54Z') +
  drawn('M30 32Q40 48 30 66M42 38q6 6 0 12M54 38q6 6 0 12M48 52q6 6 0 10', ink, 2.2) +
  ball(20, 44, 4.4, shell, 1.4) +
  disc(19, 44, 2, ink);

/** The mushroom of the immortals. */
export const lingzhi = (cap = '#a8402a'): Drawing =>
  bold(stroke('50 94 12, 46 72 10, 50 50 9'), '#e0cfa2') +
  bold('M6 44Q14 10 50 10Q86 12 90 46Q70 60 48 54Q24 58 6 44Z', cap) +
  drawn('M20 36Q34 22 50 22Q70 22 78 38M32 40Q48 32 66 42', tone(cap, 0.4), 3.4) +
  dim('M64 14Q88 22 89 46Q76 54 62 55Q76 36 64 14Z', 0.2);

export const coral = (colour = cinnabar): Drawing =>
  bold(
    stroke('48 92 13, 48 62 11, 46 34 9, 48 8 5') +
      stroke('48 70 10, 28 54 9, 20 32 8, 24 16 5') +
      stroke('48 58 10, 68 46 9, 74 28 8, 70 12 5') +
      stroke('24 42 7, 12 34 6, 8 24 4') +
      stroke('72 40 7, 84 34 6, 88 24 4'),
    colour,
    2.4,
  ) + drawn('M46 84V24M30 52Q24 44 24 34M66 46Q70 40 70 32', tone(colour, 0.45), 2.6);

export const crystals = (colour = '#a5d3de'): Drawing =>
  [
    ['M14 88L8 52L22 34L34 54L34 88Z', -0.1],
    ['M62 88L64 50L78 30L90 50L82 88Z', -0.1],
    ['M28 92L24 32L46 2L66 30L66 92Z', 0],
  ]
    .map(([path, by]) => bold(path as string, tone(colour, by as number)))
    .join('') +
  fill('M46 5L65 31L65 91H48V36Z', tone(colour, -0.3)) +
  drawn('M24 32L48 38L66 30M48 38V91M46 3L48 38', ink, 1.8) +
  fill('M27 38L32 39V82H29Z', shell, 0.7);

export const tortoiseshell = (): Drawing =>
  bold('M48 4L80 18L92 52L70 88H26L4 52L16 18Z', '#b0722c') +
  fill('M48 5L79 19L90 52L69 87H52L60 50Z', ink, 0.2) +
  drawn('M34 32H62L72 54L60 72H36L24 54ZM34 32L18 20M62 32L78 20M72 54L90 52M60 72L68 86M36 72L28 86M24 54L6 52', ink, 2.4) +
  each('48 52, 26 38, 70 38, 48 18, 20 66, 76 66', (x, y) => disc(x, y, 5, '#5a3312'));

export const tusk = (): Drawing =>
  bold(stroke('12 84 24, 40 82 21, 66 64 16, 82 36 10, 84 6 1'), '#f3e6c8') +
  fill(stroke('14 92 3, 42 90 6, 70 70 6, 86 38 4, 85 8 .5'), ochreDark, 0.3) +
  oval(12, 84, 6, 12, '#cdb98d') +
  drawn('M32 72L36 92M40 70L45 90', cinnabar, 4);

/** A star that shines brighter than the others. */
export const spark = (x: number, y: number, size: number, colour = '#fff6dc'): Drawing =>
  placed(`translate(${x} ${y}) scale(${size / 20})`, bold('M0 -20L5 -5L20 0L5 5L0 20L-5 5L-20 0L-5 -5Z', colour, 2) + disc(0, 0, 4, orpiment));

export const ginseng = (root = '#f0cf98'): Drawing =>
  bold(stroke('48 30 1, 30 18 12, 12 20 1') + stroke('48 30 1, 66 18 12, 84 20 1') + stroke('48 30 1, 48 14 12, 48 -2 1'), malachite, 2.2) +
  bold(
    'M34 40Q34 24 48 24Q62 24 62 40Q62 48 58 52Q74 56 84 46L88 54Q78 68 62 66L64 78L76 92H66L52 80H44L30 92H20L32 78L34 66Q18 68 8 54L12 46Q22 56 38 52Q34 48 34 40Z',
    root,
  ) +
  mirrored(disc(42, 39, 2.6, ink)) +
  drawn('M44 45Q48 48 52 45', ink, 2.2) +
  drawn('M40 60H50M46 68H56', '#b58a4a', 2);
