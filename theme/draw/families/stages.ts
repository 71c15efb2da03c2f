import { creatures } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { troops } from '../figures/troops.ts';
import { fir, range, washDefs } from '../mountains.ts';
import { drawn, fill, inked, placed, rect, shared, type Drawing } from '../paint.ts';
import { azurite, cinnabar, malachite, murex, ochre, orpiment, soot } from '../palette.ts';
import { dice, short, stroke, through, type Point, type Touch } from '../pen.ts';
import { banner, flag, tent } from '../props.ts';
import { costumes, town, turret } from '../towns.ts';

/** The eighteen stages of the campaign: small scenes of 110 by 96 that stand on its two maps, each on its own knoll. */
const knoll = (colour = '#b7b277'): Drawing =>
  inked('M-50 2Q-46 -16 0 -18Q46 -16 50 2Q40 18 0 18Q-40 18 -50 2Z', colour, 1.4) + fill('M10 -17Q46 -16 50 2Q40 18 4 18Q36 6 10 -17Z', soot, 0.16);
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
  fill('M-46 0Q-52 -22 -34 -30Q-30 -52 -8 -48Q10 -60 26 -44Q46 -42 44 -22Q54 -8 42 2Q10 12 -46 0Z', '#8f9a98', 0.95) +
  drawn('M-30 -14Q-36 -26 -24 -28Q-14 -28 -18 -18M2 -22Q-4 -38 12 -38Q24 -36 20 -26M20 -6Q18 -16 28 -16Q36 -14 32 -6', '#d9dfda', 2.6);

/** The two maps of the campaign: a road leads past nine stages, whose places are told for the middle 1000 units. */
const places: Point[] = [
  [150, 470],
  [270, 330],
  [180, 190],
  [390, 150],
  [500, 300],
  [470, 470],
  [690, 500],
  [790, 340],
  [860, 170],
];
const road = fill(
  stroke([[30, 570, 2], [110, 540, 13], ...places.map(([x, y]): Touch => [x + 150, y + 20, 13]), [1180, 100, 12], [1270, 60, 2]], 10),
  '#f0e2b8',
  0.9,
);

const RIVER: Touch[] = [
  [-20, 260, 30],
  [240, 280, 38],
  [440, 420, 34],
  [640, 400, 40],
  [880, 250, 36],
  [1080, 300, 44],
  [1320, 250, 50],
];
/** Trees stand neither in the water nor on the places of the stages. */
const dry = [...through(RIVER, 10).map(([x, y]) => [x, y, 46]), ...places.map(([x, y]) => [x + 150, y + 10, 95])];

const chart = (ground: string, patches: string[], washes: ('teal' | 'green' | 'blue' | 'rust')[], seed: number, more: Drawing) => () => {
  const chance = dice(seed);
  return (
    washDefs(...washes) +
    rect(0, 0, 1300, 600, ground) +
    Array.from(
      { length: 16 },
      (_, i) =>
        `<ellipse cx="${short(chance() * 1300)}" cy="${short(chance() * 600)}" rx="${short(90 + chance() * 160)}" ry="${short(30 + chance() * 50)}" fill="${patches[i % patches.length]}" opacity=".4"/>`,
    ).join('') +
    more +
    range(seed, 130, 150, 300, 120, 5, washes) +
    range(seed + 7, 760, 130, 260, 100, 5, washes) +
    range(seed + 14, 1180, 420, 260, 130, 5, washes) +
    range(seed + 21, 780, 420, 170, 70, 4, washes) +
    range(seed + 28, 110, 390, 180, 90, 4, washes) +
    Array.from({ length: 34 }, (): [number, number] => [60 + chance() * 1180, 60 + chance() * 520])
      .filter(([x, y]) => dry.every(([px, py, near]) => Math.hypot(px - x, py - y) > near))
      .sort((a, b) => a[1] - b[1])
      .map(([x, y]) => fir(x, y, 18 + chance() * 9, chance() > 0.5 ? '#3b7459' : '#2c5d4a'))
      .join('')
  );
};
const river = fill(stroke(RIVER, 10), '#78afb9');
const dunes = Array.from({ length: 12 }, (_, i) => {
  const [x, y] = [(i * 337) % 1250, 80 + ((i * 181) % 500)];
  return drawn(`M${x} ${y}q34 -24 60 -20q20 10 66 20`, '#b98a4a', 1.6, { opacity: 0.7 });
}).join('');

const family: Family = {
  pushMap_map1: picture(1300, 600, chart('#dfcd9b', ['#cfd09a', '#ecdcb0', '#c3c98f'], ['teal', 'green', 'blue'], 41, river + road)),
  pushMap_map2: picture(1300, 600, chart('#e0c48a', ['#e8d3a0', '#d3ae6a', '#cdb67c'], ['rust', 'green'], 83, dunes + road)),
  pushMap_unKown: picture(110, 96, () => placed('translate(55 74)', knoll('#a9a98a') + unknown())),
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
family.battle_secondMap = picture(1300, 600, chart('#dfcd9b', ['#cfd09a', '#ecdcb0', '#c9cc93'], ['teal', 'green', 'blue'], 127, river));

stages.forEach(([draw, ground], i) => (family[`pushMap_${i + 1}`] = stage(draw, ground)));

export default family;
