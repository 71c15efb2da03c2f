import { drift } from '../clouds.ts';
import { roll } from '../contests/scroll.ts';
import { creatures } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { troops } from '../figures/troops.ts';
import { fir, range, washDefs } from '../mountains.ts';
import { drawn, fill, inked, placed, rect, shared, type Drawing } from '../paint.ts';
import { azurite, cinnabar, malachite, murex, ochre, orpiment, soot } from '../palette.ts';
import { dice, short, smooth, stroke, through, type Point, type Touch } from '../pen.ts';
import { banner, flag, tent } from '../props.ts';
import { costumes, town, turret } from '../towns.ts';

/** The eighteen stages of the campaign: small scenes of 110 by 96 that stand on its two maps, each on its own knoll. */
const knoll = (colour = '#b9b47c'): Drawing =>
  fill('M-53 3Q-48 -16 0 -19Q48 -16 53 3Q42 20 0 20Q-42 20 -53 3Z', colour, 0.5) + fill('M-46 2Q-42 -13 0 -15Q42 -13 46 2Q36 16 0 16Q-36 16 -46 2Z', colour, 0.85);
const stage = (draw: () => Drawing, ground?: string) => picture(110, 96, () => placed('translate(55 74)', knoll(ground) + draw()));

const band = (kind: number, coat: string, count = 2, size = 0.56): Drawing => {
  const soldier = shared(troops[kind].march(coat, false)[0]);
  return Array.from({ length: count }, (_, i) =>
    placed(`translate(${short((i - (count - 1) / 2) * 24)} ${i % 2 ? 10 : 6}) scale(${size})`, soldier),
  ).join('');
};
const camp = (colour: string, more = ''): Drawing => tent([-14, -10], 20, 30, colour) + tent([8, -14], 16, 24, '#dcc899') + more;

const stages: [draw: () => Drawing, ground?: string][] = [
  [() => fir(-34, 0, 26) + fir(34, 2, 22) + band(1, '#7a5a3c')],
  [() => fir(-36, 0, 24) + banner([-8, -22], 48, soot, '山') + band(4, '#7a5a3c', 1, 0.72)],
  [() => band(2, '#8a8a5a') + fir(40, 4, 20)],
  [() => banner([-8, -22], 48, ochre, '寇') + band(3, '#8a8a5a', 1, 0.7)],
  [() => tent([-22, -2], 17, 26, orpiment) + band(1, orpiment)],
  [() => tent([-20, -12], 17, 26, orpiment) + banner([4, -16], 50, orpiment, '黄') + band(5, orpiment, 1, 0.62)],
  [() => band(8, '#6d4a4a', 3, 0.52)],
  [() => camp('#8d5a3c') + flag([18, 8], 40, soot, '匪')],
  [() => band(6, '#5a6a6f') + flag([-30, 10], 38, '#5a6a6f')],
  [() => band(7, '#5a6a6f', 2, 0.56) + flag([-34, 6], 42, '#5a6a6f', '师')],
  [() => fill(stroke('-46 -6 2, -20 -16 14, 20 -8 16, 46 -14 2'), murex, 0.45) + placed('translate(-4 8) scale(.62)', creatures[2]())],
  [() => fill(stroke('-46 -6 2, -20 -16 14, 20 -8 16, 46 -14 2'), murex, 0.45) + placed('translate(0 10) scale(.66)', creatures[9]())],
  [() => placed('translate(0 -4) scale(.84)', town(2, { roof: '#b98a4a', wall: '#d0a868', court: '#e3c48a' })), '#d9b872'],
  [
    () =>
      tent([-16, -8], 21, 28, '#f0e6cf') +
      tent([10, -12], 17, 24, '#e3d2ae') +
      placed('translate(22 12) scale(.46)', shared(troops[5].march(malachite, false)[0])),
    '#c9b87a',
  ],
  [() => band(11, '#6a4a30', 2, 0.54) + flag([-34, 4], 42, azurite), '#b9a86a'],
  [() => band(18, cinnabar, 2, 0.54) + banner([-10, -26], 48, cinnabar)],
  [() => placed('translate(0 -4) scale(.84)', costumes[0](2)), '#a9a98a'],
  [
    () =>
      placed(
        'translate(0 -4) scale(.78)',
        town(
          3,
          { roof: '#8d3a52', wall: '#a8a59c', court: '#c8c4b4', plaster: '#b9b6ae' },
          (z) =>
            turret([0, 0, z], 9, 34, 20, '#b9b6ae', '#8d3a52') +
            turret([-14, 4, z], 6, 24, 14, '#b9b6ae', '#8d3a52') +
            turret([14, -4, z], 6, 24, 14, '#b9b6ae', '#8d3a52'),
        ),
      ),
    '#a9a98a',
  ],
];

const unknown = (): Drawing =>
  [[-18, -26, 0.5], [24, -30, 0.46], [-26, -4, 0.54], [26, -6, 0.52], [0, 8, 0.5]].map(([x, y, size]) => drift(x, y, size, '#fbf4e0', '#a58a58')).join('');

/** The two maps of the campaign: the road leads in bends past nine stages, whose places are told for the middle 1000 units. */
const places: readonly Point[] = [[176, 176], [424, 152], [668, 182], [866, 268], [614, 322], [364, 306], [168, 392], [398, 462], [664, 468]];
const BEND: Touch[] = [[1110, 214, 11], [1070, 318, 11], [900, 344, 11]];
const road: Touch[] = [
  [-20, 250, 3], [180, 218, 11], ...places.slice(0, 3).map(([x, y]): Touch => [x + 150, y + 16, 11]), ...BEND, ...places.slice(4, 6).map(([x, y]): Touch => [x + 150, y + 16, 11]),
  [330, 340, 11], [258, 400, 11], [330, 456, 11], ...places.slice(7).map(([x, y]): Touch => [x + 150, y + 16, 11]), [980, 470, 11], [1150, 437, 8], [1240, 424, 6], [1320, 424, 6],
];
const wide = (line: readonly Touch[], more: number): Touch[] => line.map(([x, y, w]): Touch => [x, y, w + more]);
const path =
  fill(stroke(wide(road, 4), 8), '#b8935a', 0.7) + fill(stroke(road, 8), '#f7eccb') + drawn(smooth(road.map(([x, y]) => [x, y] as const)), '#b98a4a', 1.6, { 'stroke-dasharray': '1 8' });

const RIVERS: Touch[][] = [
  [[-20, 262, 26], [180, 270, 30], [420, 236, 28], [660, 250, 30], [880, 238, 26], [1150, 190, 36], [1250, 178, 38], [1320, 178, 38]],
  [[-20, 462, 34], [60, 460, 34], [260, 396, 26], [500, 392, 28], [760, 396, 34], [1000, 414, 44], [1150, 452, 54], [1250, 466, 58], [1320, 466, 58]],
];
const ripple = (x: number, y: number): Drawing => drawn(`M${short(x)} ${short(y)}q2.500 -3 5 0t5 0t5 0t5 0`, '#d7ecec', 1.3);
const river = RIVERS.map((line) => fill(stroke(wide(line, 6), 10), '#5f9aa6', 0.75) + fill(stroke(line, 10), '#7fb2ba') + through(line, 6).filter((_, i) => i % 2).map(([x, y]) => ripple(x, y)).join('')).join('');

/** Trees stand neither in the water nor on the road, nor under a stage. */
const dry = (rivers: readonly Touch[][]): number[][] =>
  [...[...rivers, road].flatMap((line) => through(line, 10).map(([x, y]) => [x, y, 34])), ...places.map(([x, y]) => [x + 150, y - 16, 84])];

interface Land {
  silk: string;
  patches: readonly string[];
  washes: ('teal' | 'green' | 'blue' | 'rust')[];
  seed: number;
  under: Drawing;
  rivers: readonly Touch[][];
  woods: number;
}
/** Hills stand between the bends: x, y of their feet, width, height. */
const HILLS = [[380, 262, 130, 66], [650, 246, 110, 60], [960, 210, 120, 70], [60, 210, 170, 96], [1210, 330, 190, 120], [640, 430, 110, 58], [420, 404, 100, 50], [60, 470, 190, 108], [900, 566, 200, 80], [1180, 560, 220, 100], [470, 570, 170, 64]];
const chart = ({ silk, patches, washes, seed, under, rivers, woods }: Land) => () => {
  const chance = dice(seed);
  const taken = dry(rivers);
  return (
    washDefs(...washes, 'far') + rect(0, 0, 1300, 600, silk) +
    Array.from({ length: 30 }, (_, i) =>
      `<ellipse cx="${short(chance() * 1300)}" cy="${short(chance() * 600)}" rx="${short(70 + chance() * 140)}" ry="${short(16 + chance() * 28)}" fill="${patches[i % patches.length]}" opacity=".45"/>`).join('') +
    range(seed, 260, 118, 560, 62, 9, ['far'], true) + range(seed + 3, 820, 112, 620, 70, 10, ['far'], true) + range(seed + 5, 1200, 128, 260, 96, 5, washes) +
    under + path + HILLS.map(([x, y, width, height], i) => range(seed + 7 * i, x, y, width, height, 3 + Math.floor(width / 90), washes)).join('') +
    Array.from({ length: woods }, () => [60 + chance() * 1180, 130 + chance() * 410])
      .filter(([x, y]) => taken.every(([px, py, near]) => Math.hypot(px - x, py - y) > near))
      .flatMap(([x, y]) => Array.from({ length: 4 }, (_, i): Point => [x + i * 11 + chance() * 5, y + (i % 2) * 8]))
      .sort((a, b) => a[1] - b[1])
      .map(([x, y]) => fir(x, y, 15 + chance() * 7, chance() > 0.5 ? '#3b7459' : '#2c5d4a')).join('') +
    [[330, 214, 0.34], [720, 104, 0.4], [1140, 244, 0.36], [220, 344, 0.3], [830, 440, 0.34]].map(([x, y, size]) => drift(x, y, size, '#f8efd4', '#b9a06a')).join('')
  );
};
const dunes = Array.from({ length: 40 }, (_, i) => {
  const [x, y] = [(i * 337) % 1280, 130 + ((i * 181) % 440)];
  return fill(`M${x} ${y}q34 -26 62 -18q30 10 74 18Z`, '#d9ac64', 0.55) + drawn(`M${x} ${y}q34 -26 62 -18q30 10 74 18`, '#b98a4a', 1.3, { opacity: 0.6 });
}).join('');

const family: Family = {
  pushMap_map1: picture(1300, 600, chart({
    silk: '#eedfb6', patches: ['#c3cb92', '#f6ebcb'], washes: ['teal', 'green', 'blue'], seed: 41, under: river, rivers: RIVERS, woods: 150,
  })),
  pushMap_map2: picture(1300, 600, chart({ silk: '#edd49a', patches: ['#e0b872', '#f7e3b4'], washes: ['rust', 'green'], seed: 83, under: dunes, rivers: [], woods: 24 })),
  pushMap_roll: picture(46, 560, () => roll('过关斩将')),
  pushMap_unKown: picture(110, 96, () => placed('translate(55 74)', knoll('#c9b98c') + unknown())),
};

/** The famous cities of the great battles, from the smallest to the capital, with their shadows. */
const sizes: [name: string, draw: () => Drawing, scale: number][] = [
  ['smallCity', () => town(1, { roof: '#6f7d82' }), 1.25],
  ['midCity', () => town(2, { roof: '#4c7f69' }), 1.3],
  ['reserve', () => town(2, { roof: '#b08a4a', wall: '#c9ab7c' }), 1.3],
  ['bigCity', () => town(3, { roof: '#456b86' }), 1.3],
  ['superCity', () => town(4, { roof: '#a4472f', wall: '#c2a073' }), 1.35],
  ['Capital', () => town(4, { roof: '#e0a92f', wall: '#b5482a', court: '#e8d39a' }), 1.45],
];
for (const [name, draw, scale] of sizes) family[`battle_${name}`] = picture(180, 140, () => placed(`translate(90 88) scale(${scale})`, draw()));
for (const [name, width] of [
  ['small', 50],
  ['mid', 62],
  ['big', 74],
  ['super', 86],
] as const)
  family[`battle_${name}Shadow`] = picture(180, 100, () =>
    fill(`M${90 - width} 50L90 ${50 - width / 2}L${90 + width} 50L90 ${50 + width / 2}Z`, soot, 0.28),
  );

/** What a famous city has to tell: still to be taken, under way, taken, closed. */
const pennant = (colour: string) => picture(40, 52, () => placed('translate(8 50)', flag([0, 0], 42, colour, '', 1.7)));
family.battle_greenFlag = pennant(malachite);
family.battle_blueFlag_1 = pennant(azurite);
family.battle_redFlag = pennant(cinnabar);
/** A bronze lock, its bar pushed home. */
family.battle_lock = picture(
  52,
  40,
  () =>
    drawn('M7 30V10H45V30', soot, 6) +
    drawn('M7 30V10H45V30', '#d8b26a', 3) +
    inked('M10 19H42L46 32H6Z', '#b98a34', 1.8) +
    drawn('M13 23H39', '#f0d79c', 1.8) +
    inked('M4 17H11V34H4ZM41 17H48V34H41Z', '#d8b26a', 1.6) +
    fill('M23 26h6v5h-6Z', soot),
);
stages.forEach(([draw, ground], i) => (family[`pushMap_${i + 1}`] = stage(draw, ground)));

export default family;
