import * as vessels from '../emblems/vessels.ts';
import * as arms from '../emblems/arms.ts';
import * as beings from '../emblems/beings.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as riches from '../emblems/riches.ts';
import { picture, type Family } from '../family.ts';
import { counter, hung, interior, laid, shelf, spread, stood, wineJar, type Interior } from '../interiors.ts';
import { character } from '../lettering.ts';
import { fir, range, washDefs, type Wash } from '../mountains.ts';
import { figure } from '../figures/figure.ts';
import { weapons } from '../figures/weapons.ts';
import { disc, drawn, fill, flipped, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { dice, stroke } from '../pen.ts';
import { azurite, azuriteDark, cinnabar, cinnabarDark, gold, ink, malachite, malachiteDark, murex, ochre, ochreDark, orpiment, shell, silkDark, soot, tone, wood, woodDark, woodLight } from '../palette.ts';
import { blossom, tent, willow } from '../props.ts';
import { discTile, type Ground } from '../tile.ts';
import { bamboo as bambooPoles } from '../works.ts';

export const sky = (above: string, below: string): Drawing => {
  const air = gradient([[0, above], [1, below]]);
  return air.defs + rect(0, 0, 340, 400, air.colour);
};
/** A long banner on its pole. */
export const banner = (x: number, y: number, height: number, word: string): Drawing =>
  placed(`translate(${x} ${y})`, drawn(`M0 0V${-height}M-4 ${6 - height}H34`, ink, 5) + drawn(`M0 0V${-height}M-4 ${6 - height}H34`, woodLight, 2.4) +
    inked(`M3 ${9 - height}h28v70l-14 -9l-14 9Z`, cinnabar, 1.6) + character(word, 4, 16 - height, 26, shell));

/** The canvas of a tent, gathered to the side with a cord. */
const canvas = '#a8794a';
const drape =
  inked('M-20 28H132Q118 70 78 104Q44 134 36 196Q34 214 30 226H-20Z', canvas, 2) +
  fill('M60 28H132Q118 70 78 104Q44 134 36 196Q40 120 74 84Q100 60 104 28Z', soot, 0.24) +
  fill(stroke('88 30 .5, 62 82 3, 26 128 3.4, 20 200 1') + stroke('54 30 .5, 34 80 2.6, 8 130 2.6, 4 206 1') + stroke('18 30 .5, 4 80 2.2, -10 130 1'), tone(canvas, -0.42)) +
  inked('M-20 222H34Q48 300 40 400H-20Z', canvas, 2) + fill(stroke('22 232 .6, 30 310 3, 24 398 2') + stroke('6 232 .6, 10 310 2.6, 6 398 2'), tone(canvas, -0.42)) +
  inked('M-20 214H36Q40 222 36 232H-20Z', cinnabar, 1.6) + drawn('M30 232l6 34M24 232l2 38', orpiment, 3);

export const bamboo = (x: number, y: number, height: number, lean: number): Drawing =>
  placed(
    `translate(${x} ${y}) rotate(${lean})`,
    inked(`M-4 0V${-height}H4V0Z`, '#6f9c5c', 1.2) + drawn(Array.from({ length: Math.floor(height / 34) }, (_, i) => `M-4 ${-i * 34 - 20}H4`).join(''), '#2f5a34', 2) +
      [0.45, 0.62, 0.78, 0.94].map((t, i) => placed(`translate(0 ${-height * t}) rotate(${i % 2 ? 20 : 160})`, fill('M0 0Q18 -8 40 2Q18 6 0 0ZM4 0Q20 6 34 20Q14 14 4 0Z', '#3f7a4c'))).join(''),
  );

/** A board full of rolled bamboo slips, their ends to the reader, with tags of silk. */
const rolls = (x: number, y: number, seed: number): Drawing => {
  const chance = dice(seed * 13 + 5);
  const roll = (cx: number, cy: number): Drawing => {
    const colour = ['#c9a35c', '#b98a4a', '#a8793f', '#d8b877'][Math.floor(chance() * 4)];
    return disc(cx, cy, 10, colour, 1.5) + disc(cx, cy, 5.6, tone(colour, -0.3)) + disc(cx, cy, 2.4, soot) +
      (chance() > 0.55 ? inked(`M${cx - 3} ${cy + 7}h6v14l-3 -3l-3 3Z`, [cinnabar, azurite, orpiment][Math.floor(chance() * 3)], 1) : '');
  };
  return (
    rect(x, y - 62, 100, 62, '#17110d') +
    [0, 1, 2, 3].map((i) => roll(x + 17 + i * 22, y - 11)).join('') + [0, 1, 2].map((i) => roll(x + 28 + i * 22, y - 30)).join('') +
    (chance() > 0.4 ? roll(x + 39, y - 49) + roll(x + 61, y - 49) : '') +
    inked(`M${x - 4} ${y}h108v9h-108Z`, wood, 1.5)
  );
};

/** A shop of the street from the front. */
const shop = (x: number, y: number, size: number, roof: string): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${size})`,
    inked('M-44 0V-44H44V0Z', '#e6d3a4', 1.4) + inked('M-34 0V-32H-8V0ZM8 0V-32H34V0Z', '#3a2116', 1.2) +
      inked('M-60 -40Q-44 -48 -36 -70H36Q44 -48 60 -40Q0 -46 -60 -40Z', roof, 1.6) +
      drawn('M-24 -68L-34 -45M-8 -69L-11 -46M8 -69L11 -46M24 -68L34 -45', tone(roof, -0.35), 1.4) + inked('M-40 -74H40V-67H-40Z', soot, 1.2),
  );

/** Striped cloth over a stall, scalloped at its edge. */
const awning = (): Drawing =>
  Array.from({ length: 10 }, (_, i) => inked(`M${i * 36 - 10} 30H${i * 36 + 26}L${i * 36 + 28} 84q-19 22 -40 0Z`, i % 2 ? shell : cinnabar, 1.6)).join('') +
  fill('M-10 30H360V44H-10Z', soot, 0.25);

/** Boards at both sides with wares on them, two to a board, from the top down. */
export const stock = (...wares: Drawing[]): Drawing =>
  [150, 238, 326].map((y, row) => [-14, 270].map((x, side) => shelf(x, y, 88, [0, 1].map((i) => wares[(row * 4 + side * 2 + i) % wares.length]), 0.46)).join('')).join('');

/** The mouth of a furnace. */
export const blaze = (heart = '#ffe08a', flames = '#d9481f'): Drawing => {
  const tongue = (x: number, height: number, colour: string): Drawing =>
    fill(`M${x - 34} 410Q${x - 44} ${400 - height * 0.5} ${x - 6} ${400 - height}Q${x - 2} ${400 - height * 0.62} ${x + 14} ${400 - height * 0.74}Q${x + 42} ${400 - height * 0.3} ${x + 32} 410Z`, colour);
  return (
    sky('#4a140a', flames) + disc(166, 190, 118, tone(flames, 0.25)) + disc(166, 196, 82, heart) +
    [[56, 200], [104, 270], [150, 220], [206, 286], [262, 216], [300, 170]].map(([x, h]) => tongue(x, h, flames)).join('') +
    [[80, 130], [136, 160], [190, 150], [240, 170], [286, 110]].map(([x, h]) => tongue(x, h, '#f2a03a')).join('')
  );
};

/** Hills under the sky of an hour, and what stands before them. */
export const view = (above: string, below: string, seed: number, washes: Wash[], before: Drawing = ''): Drawing =>
  sky(above, below) + washDefs(...washes) + range(seed, 170, 300, 420, 140, 6, washes) + before;

export const meadow = (colour: string): Drawing => fill('M0 268Q170 252 340 268V400H0Z', colour) + fill(stroke('0 272 1, 120 262 3, 340 272 1'), tone(colour, -0.3));

export const scrollOf = (word: string): Drawing =>
  inked('M76 44H256V320H76Z', '#e9dcb8', 2) + drawn('M88 56H244V308H88Z', cinnabar, 1.6) + inked('M66 36H266V48H66ZM66 316H266V328H66Z', woodDark, 2) + character(word, 92, 66, 148, '#7a2413');

const jarWord = character('酒', -8, -32, 16, cinnabarDark);

const rooms: Record<number, () => Interior> = {
  /** The tavern at dusk: jars to the roof, lanterns, the moon in the window. */
  18: () => ({
    wall: '#5a2a1c', opening: 'moon', glow: '#ff9a4a', beam: [cinnabarDark, malachiteDark],
    light:
      sky('#16284c', '#d9744a') + washDefs('dusk', 'far') + disc(166, 140, 102, '#f0b866') + disc(166, 140, 92, '#fdeaba') + range(9, 170, 300, 330, 90, 6, ['dusk']) +
      drawn('M166 58V294M48 176H284', woodDark, 4) + drawn('M106 58V294M226 58V294M48 116H284M48 236H284', woodDark, 2.2),
    things:
      [150, 238, 326].map((y) => shelf(-30, y, 92, []) + shelf(276, y, 92, [])).join('') +
      [[6, 150], [44, 150], [4, 238], [44, 238], [10, 326], [48, 326], [292, 150], [330, 150], [290, 238], [328, 238], [294, 326], [332, 326]]
        .map(([x, y], i) => wineJar(x, y, 0.82, [ochre, '#8a5a33', '#6f7f6a', '#a8623c'][i % 4], jarWord)).join('') +
      hung(66, 40, vessels.lantern(), 0.8) + hung(268, 40, vessels.lantern(), 0.8),
  }),
  /** The commander's tent, open to the camp at sunrise. */
  22: () => ({
    wall: '#4f3522', opening: 'wide', glow: '#ffd58a', beam: ['#5a3a22', cinnabarDark],
    light:
      sky('#d98a52', '#f4e2b0') + washDefs('teal', 'far', 'blue') + disc(166, 158, 104, '#cf4327') + range(12, 170, 280, 420, 120, 7, ['teal', 'far', 'blue']) +
      fill('M0 262Q170 250 340 264V400H0Z', '#c9ad72') + fill(stroke('0 264 1, 120 256 3, 340 266 1'), '#8a7042') +
      Array.from({ length: 17 }, (_, i) => inked(`M${i * 21 - 4} 274V250l4 -6l4 6V274Z`, woodLight, 1)).join('') + drawn('M0 262H340', woodDark, 2.4) +
      [[64, 318, 1.5, '#d9c595'], [268, 318, 1.5, '#c96a4a'], [20, 340, 1.9, '#c96a4a'], [316, 342, 1.9, '#d9c595']]
        .map(([x, y, s, cloth]) => placed(`translate(${x} ${y}) scale(${s})`, tent([0, 0], 22, 34, cloth as string))).join('') +
      banner(60, 262, 160, '军') + placed('translate(-34 0)', banner(272, 262, 160, '令')),
    things:
      drape + flipped(drape, 166) +
      placed('translate(22 300) rotate(-96) scale(2.3)', weapons.spear) + placed('translate(50 310) rotate(-87) scale(2.3)', weapons.halberd) +
      stood(322, 392, arms.drum(), 0.95),
  }),
  /** The library: scrolls to the roof, a round window on bamboo and hills. */
  28: () => ({
    wall: '#2c3d33', opening: 'moon', glow: '#f3e7b0', beam: ['#1f4a3b', azuriteDark],
    light:
      sky('#a9cbbd', '#f6ecc8') + washDefs('far', 'green', 'teal') + range(21, 170, 310, 420, 150, 6, ['far', 'green', 'teal']) +
      [[58, 300, 250, -6], [84, 300, 236, 3], [270, 300, 250, 5], [246, 300, 220, -4]].map(([x, y, h, lean]) => bamboo(x, y, h, lean)).join(''),
    things:
      [96, 168, 240, 312].map((y, row) => rolls(-40, y, row) + rolls(270, y, row + 5)).join('') +
      inked('M58 36H70V392H58ZM262 36H274V392H262Z', woodDark, 1.6),
  }),
  /** The market street under its awnings. */
  19: () => ({
    wall: '#6a4a2c', opening: 'wide', glow: '#fff0c0', beam: [malachiteDark, ochreDark],
    light:
      sky('#8dbfc4', '#f6ecc8') + washDefs('far') + range(5, 170, 210, 420, 90, 6, ['far']) +
      [[52, 262, 1.15, cinnabar], [282, 262, 1.15, azurite], [166, 232, 0.8, malachite]].map(([x, y, size, roof]) => shop(x as number, y as number, size as number, roof as string)).join('') +
      fill('M0 262Q170 250 340 262V400H0Z', '#d9c48d'),
    things:
      awning() + shelf(-12, 372, 88, [vessels.pot(), nature.rice()], 0.7) + shelf(262, 372, 92, [riches.coins(), vessels.vase(azurite)], 0.7) +
      hung(44, 96, vessels.lantern(), 0.7) + hung(290, 96, vessels.lantern(orpiment), 0.7),
  }),
  20: () => ({
    wall: '#6b3f1c', opening: 'moon', beam: [ochreDark, cinnabarDark],
    light: sky('#e9b94e', '#f8e6a8') + inked('M126 136H206V216H126Z', '#6b3f1c', 7) + drawn('M166 66V106M166 246V286M56 176H96M236 176H276', ochreDark, 7),
    things: stock(riches.coins(), vessels.chest(), vessels.casket(), vessels.bag(), riches.ingot(), vessels.giftBox()),
  }),
  21: () => ({
    wall: '#5d4526', opening: 'gate', beam: [ochreDark, malachiteDark],
    light: view('#9cc6c0', '#f5e7b8', 33, ['far', 'green'], meadow('#c9b46c') + stood(86, 330, vessels.granary(), 1.1) + stood(250, 330, vessels.granary(), 1.1)),
    things: stock(vessels.pot(), nature.rice(), nature.logs(), vessels.chest(), nature.bars(), vessels.jar(ochre, '米')),
  }),
  23: () => ({
    wall: '#4a3a2a', opening: 'gate', beam: [azuriteDark, ochreDark],
    light: view('#8fb4d0', '#f4e4ba', 41, ['blue', 'teal', 'far'], meadow('#b9ab6a') + banner(88, 290, 190, '驿') + drawn('M166 400Q120 340 190 300T170 264', '#efe0b0', 16)),
    things: stock(papers.letter(), arms.saddle(), arms.boot(), papers.scroll(), arms.horn(), arms.whip()) + hung(66, 40, vessels.lantern(azurite), 0.7) + hung(268, 40, vessels.lantern(azurite), 0.7),
  }),
  34: () => ({
    wall: '#a83a22', opening: 'wide', glow: '#fff0c0', beam: [azurite, malachite], post: cinnabar,
    light: view('#a8d0c8', '#f8ecc8', 52, ['far', 'green'], meadow('#a9bd74') + fill('M30 318Q166 292 310 318Q320 400 166 400T30 318Z', '#7db4c0') +
      placed('translate(64 306) scale(4)', willow([0, 0])) + placed('translate(274 306) scale(4.4)', blossom([0, 0]))),
    things: hung(70, 36, vessels.lantern(), 0.8) + hung(264, 36, vessels.lantern(), 0.8) + stood(46, 396, nature.lotus(), 0.9),
  }),
  37: () => ({ wall: '#4a2e22', opening: 'gate', glow: '#ff8a3a', beam: ['#4a2e22', cinnabarDark], light: blaze(), things: stock(nature.bars(), nature.ore(), arms.hammer(), arms.tongs()) }),
  38: () => ({
    wall: '#5a2c20', opening: 'gate', glow: '#ffb45a', beam: [cinnabarDark, ochreDark], light: blaze('#ffd98a', '#c2521f'),
    things: stock(arms.sword(), arms.axe(), arms.sabre(), arms.bow(), arms.halberd(), arms.arrow()),
  }),
  39: () => ({ wall: '#26383a', opening: 'gate', glow: '#8fe0d0', beam: [azuriteDark, malachiteDark], light: blaze('#e6fff0', '#2f8a86'), things: stock(nature.tortoiseshell(), arms.hammer(), nature.ore('#7fb7a6'), arms.drill()) }),
  40: () => ({
    wall: '#2e3c4a', opening: 'gate', beam: [azuriteDark, ochreDark], light: view('#d9a86a', '#f6e4b4', 61, ['teal', 'far'], meadow('#b59d62')),
    things: stock(arms.armour(), arms.helmet(), arms.shield(), arms.boot(), arms.shield(cinnabar), arms.helmet(orpiment)),
  }),
  41: () => ({
    wall: '#5a5a3a', opening: 'wide', glow: '#fff4d0', beam: [malachiteDark, ochreDark],
    light: view('#a9cfc8', '#f4ecc8', 71, ['far', 'green'], meadow('#a9b36e') + fill('M30 300Q170 280 322 306V340Q170 320 30 336Z', '#7db4c0')) +
      drawn('M20 92H330', woodDark, 6) + [40, 92, 232, 284].map((x) => inked(`M${x} 92h44v96q-22 8 -44 0Z`, shell, 1.6)).join(''),
    things: stood(40, 392, papers.paper(), 0.9) + stood(300, 392, vessels.bowl(ochre, '#efe4c8'), 0.9),
  }),
  42: () => ({
    wall: '#2a3448', opening: 'moon', beam: [azuriteDark, cinnabarDark], light: view('#d7b36a', '#f6e6b8', 81, ['blue', 'teal', 'far']),
    things: stock(papers.book(), papers.book(cinnabarDark, '孙子'), papers.slips(), papers.book(malachiteDark, '吴子'), papers.scroll(), papers.book(ochreDark, '六韬')),
  }),
  43: () => ({
    wall: '#6a4626', opening: 'wide', glow: '#fff0c0', beam: [ochreDark, malachiteDark],
    light: view('#9cc6b8', '#f0ecc0', 91, ['green', 'teal'], meadow('#8fa25c') + [40, 76, 116, 216, 256, 296].map((x, i) => fir(x, 300 + (i % 3) * 14, 130)).join('')),
    things: stock(nature.logs(), arms.axe(), nature.logs(ochreDark), arms.hammer()),
  }),
  44: () => ({
    wall: '#4c2f4e', opening: 'moon', beam: [murex, ochreDark], light: view('#c9a0b8', '#f8e4c0', 95, ['far', 'dusk']),
    things: stock(vessels.gourd(), riches.jade(), places.fan(), riches.mirror(), arms.boot(), riches.pendant()),
  }),
  45: () => ({
    wall: '#33404a', opening: 'moon', beam: [azuriteDark, ochreDark], light: sky('#b58f4a', '#f0d79c') + placed('translate(16 26) scale(3.12)', places.cog('#a8803c')),
    things: stock(nature.ore(), nature.bars(), arms.drill(), nature.crystals(), places.waterClock(), arms.hammer()),
  }),
  46: () => ({
    wall: '#5a2430', opening: 'moon', beam: [cinnabarDark, murex], light: sky('#f0c65a', '#fbeebc') + drawn(Array.from({ length: 24 }, (_, i) => `M166 176L${166 + Math.round(Math.cos(i / 12 * Math.PI) * 130)} ${176 + Math.round(Math.sin(i / 12 * Math.PI) * 130)}`).join(''), '#e0a83a', 5),
    things: stock(riches.gem(cinnabar), nature.coral(), riches.pearl(), vessels.vase(azurite), riches.crown(), riches.jade()),
  }),
  47: () => ({
    wall: '#2c3d33', opening: 'moon', beam: [malachiteDark, ochreDark], light: view('#16284c', '#8fb4c0', 97, ['blue', 'teal']) + disc(200, 110, 34, '#fbe9b8'),
    things: [96, 168, 240, 312].map((y, row) => rolls(-40, y, row + 11) + rolls(270, y, row + 17)).join('') + hung(70, 40, vessels.lantern(orpiment), 0.7) + hung(262, 40, vessels.lantern(orpiment), 0.7),
  }),
  48: () => ({
    wall: '#6d4a2c', opening: 'gate', beam: ['#6d4a2c', ochreDark], light: view('#9cc6c8', '#f4e8bc', 99, ['far', 'green'], meadow('#a9b86c')),
    things: placed('translate(-32 176) scale(1.5)', beings.horse({ coat: '#8d4a26' })) + flipped(placed('translate(-32 176) scale(1.5)', beings.whiteHorse()), 166) +
      [8, 324].map((x) => inked(`M${x - 60} 316H${x + 60}V332H${x - 60}Z`, wood, 1.8)).join('') + hung(30, 40, arms.horseshoe(), 0.6) + hung(302, 40, arms.saddle(), 0.7),
  }),
  49: () => ({ wall: '#3a2030', opening: 'moon', glow: '#ff9a5a', beam: [cinnabarDark, murex], light: blaze('#fff0b0', '#b8342a'), things: stock(vessels.elixir(cinnabar), vessels.cauldron(), vessels.elixir(malachite), arms.sword()) }),
  50: () => ({
    wall: '#4a2a20', opening: 'wide', beam: [cinnabarDark, azuriteDark], light: rect(0, 0, 340, 400, '#7a4a2c') + scrollOf('武'),
    things: placed('translate(22 300) rotate(-93) scale(2.5)', weapons.halberd) + placed('translate(54 306) rotate(-88) scale(2.5)', weapons.spear) + placed('translate(286 306) rotate(-92) scale(2.5)', weapons.glaive) + placed('translate(316 300) rotate(-87) scale(2.5)', weapons.spear),
  }),
  55: () => ({ wall: '#20303e', opening: 'moon', glow: '#9fd0ff', beam: [azuriteDark, ochreDark], light: blaze('#f0fbff', '#2f6f9c'), things: stock(arms.horseshoe(), arms.saddle(), arms.stirrup(), arms.whip()) }),
};

/** What lies on the counter before the keeper, at the left. */
export const row = (...things: Drawing[]): Drawing => things.map((thing, i) => laid(48 + i * (256 / Math.max(1, things.length - 1)), 62, thing, 0.58)).join('');
export const slips = spread(70, 18, '#d8b877', drawn(Array.from({ length: 16 }, (_, i) => `M${i * 12.5 + 6} 0V40`).join(''), ochreDark, 1.2) + drawn('M0 11H200M0 29H200', cinnabar, 2) + drawn(Array.from({ length: 9 }, (_, i) => `M${i * 12.5 + 12} 14V${22 + (i % 3) * 2}`).join(''), ink, 2));
export const map = spread(74, 18, '#e7dabb', drawn('M8 30Q40 12 70 26T130 18T192 12', azurite, 3) + drawn('M22 10L60 14M60 14l-7 -4M60 14l-6 5', cinnabar, 2.4) + drawn('M176 30L132 28M132 28l7 -4M132 28l7 5', ink, 2.2) + fill('M92 30l9 -14l9 14ZM104 32l7 -11l7 11Z', malachite));
const counters: Record<number, () => Drawing> = {
  18: () => wineJar(44, 62, 1.05, ochre, jarWord) + laid(98, 64, vessels.cup(), 0.46) + laid(142, 66, vessels.cup(), 0.46),
  19: () => laid(246, 64, vessels.bag(), 0.62) + laid(300, 62, riches.coins(), 0.6),
  20: () => row(vessels.chest(), riches.coins(), riches.ingot(), papers.scroll()),
  21: () => row(vessels.pot(), nature.rice(), nature.bars(), nature.logs()),
  22: () => map + laid(46, 62, papers.token('令'), 0.6) + laid(300, 62, papers.tally(), 0.62),
  23: () => map + laid(46, 62, papers.letter(), 0.6) + laid(300, 62, arms.horn(), 0.62),
  28: () => slips + laid(44, 62, vessels.incense(), 0.6) + laid(302, 62, papers.inkStone(), 0.56),
  34: () => row(vessels.ewer(), nature.peach(), vessels.vase(azurite), nature.flower()),
  37: () => row(nature.ore(), arms.hammer(), nature.bars()),
  38: () => row(arms.hammer(), arms.sword(), arms.axe(), arms.tongs()),
  39: () => row(nature.tortoiseshell(), arms.hammer(), nature.crystals()),
  40: () => row(arms.helmet(), arms.armour(), arms.shield()),
  41: () => row(papers.paper(), vessels.bowl(), papers.brush()),
  42: () => slips + laid(44, 62, papers.book(), 0.6) + laid(302, 62, papers.inkStone(), 0.56),
  43: () => row(nature.logs(), arms.axe(), arms.rope()),
  44: () => row(vessels.gourd(), riches.pendant(), places.fan(), riches.jade()),
  45: () => row(nature.ore(), places.cog(), nature.crystals()),
  46: () => row(riches.gem(cinnabar), vessels.casket(), riches.gem(azurite), riches.pearl()),
  47: () => slips + laid(44, 62, vessels.incense(), 0.6) + laid(302, 62, papers.book(malachiteDark, '指南'), 0.56),
  48: () => row(arms.saddle(), arms.horseshoe(), arms.whip(), arms.stirrup()),
  49: () => row(vessels.elixir(cinnabar), arms.sword(), vessels.incense()),
  50: () => row(papers.book(cinnabarDark, '秘技'), arms.bow(), vessels.incense()),
  55: () => row(arms.horseshoe(), vessels.elixir(azurite), arms.saddle()),
};

/** A lamp of bronze on a tall foot. */
const lamp = (): Drawing =>
  `<radialGradient id="flame"><stop stop-color="#ffe9a8" stop-opacity=".9"/><stop offset="1" stop-color="#ffb45a" stop-opacity="0"/></radialGradient><circle cx="32" cy="30" r="30" fill="url(#flame)"/><ellipse cx="38" cy="113" rx="24" ry="5" fill="#000" opacity=".4"/>` +
  inked('M12 114Q14 104 27 102L29 56H35L37 102Q50 104 52 114Z', '#98824a', 1.8) + inked('M24 74H40V80H24ZM25 92H39V97H25Z', gold, 1.3) + fill('M33 57H35L37 102Q50 104 52 114H38Q40 80 33 57Z', soot, 0.26) +
  inked('M6 46H58Q54 59 32 59T6 46Z', '#b59a56', 1.8) + fill('M36 47H57Q52 58 36 58Z', soot, 0.24) +
  inked('M32 46Q21 36 32 12Q43 36 32 46Z', '#e8702e', 1.4) + fill('M32 45Q26 38 32 24Q38 38 32 45Z', '#ffe7a0');

/** A beam on a post, two dishes: goods against gold. */
const scales = (): Drawing => {
  const dish = (x: number, y: number, load: Drawing): Drawing =>
    drawn(`M${x} ${y - 44}L${x - 26} ${y}M${x} ${y - 44}L${x + 26} ${y}`, ink, 1.6) + load + inked(`M${x - 32} ${y}H${x + 32}Q${x + 22} ${y + 16} ${x} ${y + 16}T${x - 32} ${y}Z`, orpiment, 1.6) + fill(`M${x + 6} ${y + 1}H${x + 31}Q${x + 20} ${y + 15} ${x + 2} ${y + 15}Z`, soot, 0.25);
  return (
    `<ellipse cx="92" cy="138" rx="46" ry="7" fill="#000" opacity=".4"/>` +
    inked('M62 136Q62 122 78 120H94Q110 122 110 136Z', woodDark, 1.8) + drawn('M86 122V26', ink, 8) + drawn('M86 122V26', gold, 4.6) +
    drawn('M34 40L138 26', ink, 8) + drawn('M34 40L138 26', gold, 4.6) + disc(86, 33, 7, cinnabar, 1.6) + disc(86, 18, 5, gold, 1.4) +
    dish(34, 84, placed('translate(6 38) scale(.56)', riches.ingot())) + dish(138, 70, placed('translate(112 18) scale(.56)', vessels.bag(silkDark, '')))
  );
};

/** Goods in a shallow basket of lacquer. */
const ware = (ground: Ground, thing: Drawing): Drawing => discTile(ground) + placed('translate(11 6) scale(.78)', thing);

/** The yard of the camp at sunrise, 300 by 400: the ranks stand from y 196 down. */
const yard = (): Drawing =>
  sky('#d98a52', '#f6e6b8') + washDefs('teal', 'far', 'blue') + disc(206, 84, 46, '#cf4327') + range(31, 150, 176, 420, 110, 7, ['teal', 'far', 'blue']) +
  placed('translate(40 176) scale(1)', tent([0, 0], 22, 34, '#d9c595')) + placed('translate(104 172) scale(.8)', tent([0, 0], 22, 34, '#c96a4a')) + placed('translate(262 176) scale(1)', tent([0, 0], 22, 34, '#c96a4a')) +
  Array.from({ length: 15 }, (_, i) => inked(`M${i * 21 - 4} 184V164l4 -6l4 6V184Z`, woodLight, 1)).join('') + drawn('M0 173H300', woodDark, 2.2) +
  (() => { const earth = gradient([[0, '#d6bd82'], [1, '#8f7445']]); return earth.defs + fill('M0 182Q150 176 300 182V400H0Z', earth.colour); })() +
  fill(stroke('-4 212 .6, 90 206 3, 210 212 .6') + stroke('120 250 .6, 220 244 3, 310 250 .6') + stroke('-10 300 .6, 80 294 4, 180 300 .6') + stroke('150 352 .6, 240 346 4, 320 352 .6'), '#7a5f36', 0.4) +
  banner(14, 196, 150, '军') + placed('translate(-34 0)', banner(290, 196, 150, '令'));

/** Men at work on the model of a building: it lies over the picture of the building. */
const scaffold = (): Drawing =>
  bambooPoles() +
  placed('translate(60 106) scale(.42)', figure({ coat: azurite, trim: wood, hat: 'kerchief', hatColour: shell }, { hand: [12, -52], aim: -60 }, weapons.hoe)) +
  flipped(placed('translate(56 148) scale(.42)', figure({ coat: ochre, trim: wood, hat: 'straw' }, { hand: [12, -52], aim: -50 }, weapons.hoe)), 100);

const family: Family = {
  inside_scaffold: picture(200, 200, scaffold),
  inside_yard: picture(300, 400, yard),
  inside_scales: picture(172, 146, scales),
  ware_rice: picture(96, 96, () => ware('malachite', nature.rice())),
  ware_wood: picture(96, 96, () => ware('azurite', nature.logs())),
  ware_iron: picture(96, 96, () => ware('murex', nature.bars())),
  ware_gold: picture(96, 96, () => ware('cinnabar', riches.coins())),
  inside_clock: picture(96, 96, () => places.waterClock()),
  /** A stick of incense that burns down: the time one has. */
  inside_incense: picture(96, 96, () => vessels.incense()),
  inside_notice: picture(96, 96, () => papers.written('贤')),
  inside_card: picture(96, 96, () => papers.token('将')),
  inside_lamp: picture(64, 120, lamp),
  inside_counter: picture(900, 132, counter),
};
for (const [type, room] of Object.entries(rooms)) family[`inside_${type}`] = picture(900, 470, () => interior(room()));
for (const [type, things] of Object.entries(counters)) family[`inside_${type}_counter`] = picture(900, 132, () => counter(things()));
export default family;
