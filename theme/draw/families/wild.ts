import { denned, roaming } from '../../../data/beasts.ts';
import { creatures } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { troops } from '../figures/troops.ts';
import { block, flat, tower } from '../iso.ts';
import { peak, washDefs } from '../mountains.ts';
import { drawn, fill, flipped, inked, placed, shared, type Drawing } from '../paint.ts';
import { azurite, cinnabar, malachite, murex, orpiment, shell, soot } from '../palette.ts';
import { short, stroke } from '../pen.ts';
import { banner, fire, flag, standing, tent } from '../props.ts';
import { reach, town, type Size, type Town } from '../towns.ts';

/** The forces of the wild as they stand on their cells, by level: names stand below them, from y 100 on. */
const cell = (draw: () => Drawing, x = 64, y = 78) => picture(128, 128, () => placed(`translate(${x} ${y})`, draw()));
const shadow = (width: number, y = 0): Drawing =>
  fill(`M${-width} ${y}Q0 ${short(y - width * 0.24)} ${width} ${y}Q0 ${short(y + width * 0.24)} ${-width} ${y}Z`, soot, 0.22);

/** Soldiers of a kind in rows, their leader's banner behind them. */
const host = (kind: number, count: number, coat: string, size = 0.5, word = ''): Drawing => {
  const soldier = shared(troops[kind].march(coat, false)[0]);
  const wide = troops[kind].view === 'foot' ? 20 : troops[kind].view === 'horse' ? 32 : 40;
  const columns = Math.ceil(Math.sqrt(count));
  const places = Array.from({ length: count }, (_, i) => [(i % columns) - (columns - 1) / 2, Math.floor(i / columns)] as const);
  return (
    shadow(46, 8) +
    (word ? banner([-22, -4], 58, coat, word) : '') +
    places
      .map(([column, row]) => placed(`translate(${short(column * wide + row * 9 - 6)} ${short(row * 13 + 2 - column * 2)}) scale(${size})`, soldier))
      .join('')
  );
};

const camp = (colours: [string, string, string], coat: string, word: string): Drawing =>
  shadow(50, 4) +
  tent([-15, -13], 21, 31, colours[0]) +
  tent([11, -14], 17, 25, colours[1]) +
  tent([-13, 11], 17, 24, colours[2]) +
  banner([7, 7], 46, coat, word);

const wildTown = (size: Size, looks: Partial<Town> = {}, word = ''): Drawing =>
  town(size, { roof: '#b0873c', ...looks }) + (word ? flag([reach[size] - 3, -reach[size] + 3, 6], 32, '#b0873c', word, 1) : '');

const stars = (count: number): Drawing =>
  Array.from({ length: count }, (_, i) =>
    placed(
      `translate(${(i - (count - 1) / 2) * 15} -62)`,
      inked('M0 -7L2 -2.2L7 -2L3 1.2L4.5 6L0 3L-4.5 6L-3 1.2L-7 -2L-2 -2.2Z', orpiment, 0.9),
    ),
  ).join('');
const haze = (colour: string): Drawing => fill(stroke('-50 4 1, -20 -2 12, 18 6 12, 50 -2 1'), colour, 0.45);
const clouds =
  drawn('M-46 14Q-40 6 -30 11Q-24 3 -12 9Q-4 2 6 10Q16 3 24 10Q36 5 44 13', '#fbf3dc', 7) +
  drawn('M-46 18Q-40 10 -30 15Q-24 7 -12 13Q-4 6 6 14Q16 7 24 14Q36 9 44 17', '#d9c69a', 1.2);

const heaven: Town = { roof: '#e0b34a', wall: '#efe6cf', court: '#fbf5e2', plaster: '#fffaf0', post: '#c58a3c' };

const demonTower = (): Drawing =>
  shadow(40, 6) +
  block([-17, -17, 17, 17], 0, 5, '#6f6472') +
  tower([11, 9, 7, 5.5], 5, 9, 12, { roof: { colour: '#5f4470', eaves: 5, line: 0.6, tiles: 5 }, wall: '#a99ab0', post: '#2a1a33', base: 0 }) +
  standing([-20, 16], inked('M-5 0L-4 -16H4L5 0Z', shell, 0.9) + drawn('M-1.5 -13V-3M1.5 -13V-3', cinnabar, 1.1)) +
  standing([18, 14], inked('M-5 0L-4 -16H4L5 0Z', shell, 0.9) + drawn('M-1.5 -13V-3M1.5 -13V-3', cinnabar, 1.1)) +
  haze(murex);

const beast = (number: number, left = false): Drawing => {
  const drawing = shadow(46, 16) + placed('translate(0 18) scale(.86)', creatures[number]());
  return left ? flipped(drawing, 0) : drawing;
};

const levels: Record<number, () => Drawing> = {
  3: () => camp(['#e3b14c', '#d9a441', '#efcb7a'], orpiment, '黄'),
  4: () => wildTown(0),
  5: () => host(1, 4, malachite, 0.5, '师'),
  6: () => wildTown(1),
  7: () => host(2, 5, azurite, 0.48, '军'),
  8: () => wildTown(2),
  9: () =>
    shadow(36, 6) +
    block([-16, -16, 16, 16], 0, 5, '#b9a27a') +
    tower([11, 9, 7.5, 6], 5, 9, 13, { roof: { colour: '#b0873c', eaves: 5, line: 0.6, tiles: 5 }, base: 0 }),
  10: () => host(4, 6, cinnabar, 0.46, '团'),
  11: () => host(10, 5, malachite, 0.48, '箭'),
  12: () => wildTown(2, {}, '郡'),
  13: () => host(11, 3, soot, 0.5, '虎'),
  14: () => wildTown(3, {}, '州'),
  15: () => shadow(44, 16) + placed('translate(0 18) scale(.86)', creatures[9]()) + standing([20, -20], fire(0.4)),
  16: () => wildTown(4),
  17: () => wildTown(4, { roof: '#b5482a', wall: '#c9a56c' }, '王'),
  18: () => wildTown(4, { roof: '#e0a92f', wall: '#b5482a', court: '#f0dc9a' }, '皇'),
  19: () => host(12, 1, '#a86a45', 0.74, '象'),
  20: () => host(12, 3, cinnabar, 0.52, '象'),
  21: () =>
    camp(['#c58a5a', '#dcc899', '#b5754a'], '#8d4a2e', '孟') +
    placed('translate(26 16)', shared(placed('scale(.5)', troops[12].march(cinnabar, false)[0]))),
  22: () => host(13, 2, soot, 0.6, '陷'),
  23: () => host(14, 3, cinnabar, 0.52, '火'),
  24: demonTower,
  25: () => haze(murex) + camp(['#5f4470', '#75467f', '#4b3a58'], murex, '吉'),
  26: () => haze('#8a9a3c') + camp(['#6d6a2e', '#8d8a3c', '#55552a'], '#6d6a2e', '角'),
  27: () => haze(cinnabar) + camp(['#4a2a26', '#7a2f22', '#3a2320'], '#7a2f22', '飞'),
  28: () => host(19, 1, azurite, 0.78),
  29: () => host(19, 3, azurite, 0.54, '投'),
  30: () => host(20, 3, cinnabar, 0.54, '狮'),
  31: () =>
    washDefs('teal', 'green') +
    peak({ x: -16, y: 24, width: 62, height: 84, wash: 'teal', seed: 5 }) +
    peak({ x: 26, y: 26, width: 58, height: 56, wash: 'green', seed: 9 }) +
    placed('translate(4 22) scale(.56)', creatures[19]()),
  40: () => host(30, 3, cinnabar, 0.54, '巨'),
  41: () => host(6, 4, '#c58a3c', 0.48) + stars(1),
  42: () => host(7, 3, '#c58a3c', 0.48) + stars(2),
  43: () => host(18, 3, '#c58a3c', 0.48) + stars(3),
  44: () => host(6, 5, '#e9d9a8', 0.46, '天') + clouds,
  45: () => town(3, heaven) + placed('translate(0 4)', clouds),
  46: () =>
    town(2, heaven, (z) =>
      tower([8, 6.5, 5, 4], z, 7, 12, {
        roof: { colour: '#e0b34a', eaves: 4, line: 0.5, tiles: 4.5 },
        wall: '#fffaf0',
        post: '#c58a3c',
        base: 0,
        blind: true,
      }),
    ) + clouds,
};

/** These are drawn looking to the left, as the marches expect. */
const leftward = [56, 61, 73];

const family: Family = {};
for (const [level, draw] of Object.entries(levels)) family[`map_NPC${level}`] = cell(draw);
denned.forEach((number, i) => (family[`map_NPC${32 + i}`] = cell(() => beast(number, true))));
roaming.forEach((number, i) => (family[`map_NPC${47 + i}`] = cell(() => beast(number, leftward.includes(47 + i)))));

/** A lord's soldiers who till the land they hold. */
const garrison = (soldiers: Drawing): Drawing => {
  const field = [0, 1, 2, 3]
    .map((i) =>
      inked(flat([-24, -24 + i * 12, 24, -15 + i * 12]), i % 2 ? '#c9b56a' : '#b3ad63', 0.7),
    )
    .join('');
  return placed('translate(0 8)', field) + tent([-16, -8], 15, 22, '#dcc899') + soldiers;
};
for (const [kind, troop] of Object.entries(troops)) {
  const soldier = (): Drawing => shared(troop.march(cinnabar, false)[0]);
  const places = {
    foot: [
      [-2, 16],
      [20, 14],
      [10, 22],
    ],
    horse: [[8, 20]],
    beast: [[8, 22]],
    engine: [[8, 22]],
  }[troop.view];
  family[`map_army${kind}`] = cell(() => garrison(places.map(([x, y]) => placed(`translate(${x} ${y}) scale(.5)`, soldier())).join('')));
}
[...denned, ...roaming].forEach(
  (number, i) => (family[`map_army${i < 8 ? 22 + i : 26 + i}`] = cell(() => garrison(placed('translate(10 22) scale(.62)', creatures[number]())))),
);

export default family;
