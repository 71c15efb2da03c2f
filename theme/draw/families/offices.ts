import * as arms from '../emblems/arms.ts';
import * as beings from '../emblems/beings.ts';
import * as music from '../emblems/music.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as riches from '../emblems/riches.ts';
import * as vessels from '../emblems/vessels.ts';
import { creatures } from '../creatures.ts';
import { picture, type Family } from '../family.ts';
import { counter, hung, interior, laid, spread, stood, type Interior } from '../interiors.ts';
import { fir, range } from '../mountains.ts';
import { disc, drawn, fill, flipped, inked, placed, type Drawing } from '../paint.ts';
import { azurite, azuriteDark, cinnabar, cinnabarDark, gold, ink, malachite, malachiteDark, murex, ochre, ochreDark, orpiment, shell, tone, wood, woodDark, woodLight } from '../palette.ts';
import { blossom, tent, willow } from '../props.ts';
import { banner, blaze, map, meadow, row, sky, slips, stock, view } from './interiors.ts';

/** The rooms of the buildings that have no window of their own, by the number of their type. */

/** A folding screen behind the seat of somebody of rank: hills before a red sun. */
const screen = (ground: string, sun = '#c9402a'): Drawing =>
  view(tone(ground, 0.1), tone(ground, 0.55), 31, ['teal', 'blue', 'green'], disc(166, 150, 92, sun)) + range(8, 170, 396, 420, 140, 6, ['teal', 'blue', 'green']) +
  drawn('M90 24V400M242 24V400', woodDark, 5) + drawn('M22 40H322', gold, 3);
/** What is worshipped stands in a niche of light, incense before it. */
const shrine = (idol: Drawing, colour: string): Drawing => sky(tone(colour, -0.45), tone(colour, 0.3)) + disc(166, 176, 116, tone(colour, 0.45)) + disc(166, 176, 92, '#fdeeba') + placed('translate(58 70) scale(2.25)', idol);
const lamps = (colour?: string): Drawing => hung(60, 40, vessels.lantern(colour), 0.8) + hung(272, 40, vessels.lantern(colour), 0.8);
const field = (colours: string[]): Drawing => colours.map((colour, i) => fill(`M0 ${276 + i * 28}Q170 ${262 + i * 28} 340 ${276 + i * 28}V${306 + i * 28}H0Z`, colour) + drawn(Array.from({ length: 22 }, (_, k) => `M${k * 16 + (i % 2) * 8} ${296 + i * 28}v-12`).join(''), tone(colour, -0.3), 3)).join('');
const wheel = (x: number, y: number, size: number): Drawing => placed(`translate(${x} ${y}) scale(${size})`, disc(0, 0, 30, woodDark, 2) + disc(0, 0, 24, '#d9c48d', 1.4) + drawn('M0 -26V26M-26 0H26M-18 -18L18 18M18 -18L-18 18', woodDark, 4) + disc(0, 0, 7, wood, 2));

const rooms: Record<string, () => Interior> = {
  0: () => ({ wall: '#6a5a34', opening: 'wide', glow: '#fff0c0', beam: [ochreDark, malachiteDark], light: view('#9cc6c0', '#f5e7b8', 33, ['far', 'green'], field(['#c9b457', '#b9b75a', '#a3ad58', '#c9b457', '#8fa04f'])), things: stood(30, 392, nature.rice(), 1) + stood(306, 392, vessels.bag(), 0.9) }),
  1: () => ({ wall: '#4a4a2c', opening: 'wide', glow: '#f0f4c0', beam: [malachiteDark, ochreDark], light: view('#9cc6b8', '#f0ecc0', 91, ['green', 'teal'], meadow('#8fa25c') + [30, 66, 104, 150, 200, 244, 286, 318].map((x, i) => fir(x, 306 + (i % 3) * 16, 150)).join('')), things: stood(36, 392, nature.logs(), 1) + stood(304, 392, arms.axe(), 1) }),
  2: () => ({ wall: '#3a3632', opening: 'gate', glow: '#ffb45a', beam: ['#4a4038', cinnabarDark], light: sky('#1d1a1c', '#5a4436') + [[90, 250, 1.3], [170, 280, 1.7], [250, 250, 1.4]].map(([x, y, s]) => stood(x, y, nature.ore(), s)).join('') + hung(166, 60, vessels.lantern(), 1), things: stock(nature.ore(), arms.hammer(), nature.bars(), arms.rope()) }),
  3: () => ({ wall: '#5d4526', opening: 'wide', beam: [ochreDark, azuriteDark], light: view('#9cc6c0', '#f5e7b8', 37, ['far', 'green'], meadow('#c9b46c') + stood(92, 352, places.cart(), 1.5) + stood(244, 340, vessels.granary(), 1.2)), things: lamps(orpiment) }),
  16: () => ({ wall: '#6a2418', opening: 'wide', glow: '#ffe09a', beam: [azurite, malachite], post: cinnabar, light: screen('#d9a95a'), things: lamps() + stood(22, 396, vessels.ramVessel(), 0.8) + stood(312, 396, vessels.ramVessel(), 0.8) }),
  17: () => ({ wall: '#7a5a3a', opening: 'gate', glow: '#fff0c0', beam: [ochreDark, malachiteDark], light: view('#9cc6c8', '#f8ecc8', 12, ['far', 'green'], meadow('#a9bd74') + placed('translate(70 300) scale(3.4)', willow([0, 0])) + placed('translate(262 300) scale(3.4)', blossom([0, 0]))), things: stock(vessels.pot(), vessels.bowl(), nature.rice(), vessels.jar(ochre, '酒'), vessels.bag(), vessels.vase(azurite)) }),
  24: () => ({
    wall: '#4f463a', opening: 'wide', beam: ['#4a4038', cinnabarDark],
    light: view('#c98a5a', '#f6e4b4', 61, ['blue', 'teal', 'far'], fill('M0 270H340V400H0Z', '#a8916a') + Array.from({ length: 7 }, (_, i) => inked(`M${i * 56 - 12} 276V236H${i * 56 + 22}V276Z`, '#b9a27a', 2)).join('') + drawn('M0 276H340M0 316H340M0 356H340', '#7d694a', 2) + banner(60, 250, 170, '守')),
    things: stood(36, 394, arms.shield(), 1) + stood(302, 394, arms.drum(), 1),
  }),
  25: () => ({ wall: '#4a2a20', opening: 'wide', glow: '#ffd58a', beam: [cinnabarDark, azuriteDark], post: cinnabarDark, light: screen('#c9854a', '#a8321e'), things: banner(24, 300, 220, '将') + placed('translate(-34 0)', banner(330, 300, 220, '令')) }),
  26: () => ({ wall: '#5a4a34', opening: 'moon', beam: [ochreDark, azuriteDark], light: sky('#d9b86a', '#f6e8bc') + wheel(166, 176, 3.4), things: stock(places.cog(), arms.drill(), papers.slips(), arms.hammer(), nature.logs(), places.spool()) }),
  27: () => ({ wall: '#4c2f4e', opening: 'gate', beam: [murex, azurite], post: murex, light: view('#a8c8d8', '#f8ecc8', 44, ['far', 'teal'], meadow('#c9b98a') + [azurite, cinnabar, orpiment, malachite].map((c, i) => drawn(`M${70 + i * 62} 310V150`, ink, 5) + inked(`M${72 + i * 62} 152h40l-10 15l10 15h-40Z`, c, 1.8)).join('')), things: stock(vessels.giftBox(), vessels.vase(azurite), riches.jade(), papers.scroll(), vessels.casket(), riches.pearl()) }),
  29: () => ({ wall: '#33404a', opening: 'wide', beam: [azuriteDark, cinnabarDark], post: azuriteDark, light: sky('#e4d2a0', '#f2e6c2') + placed('translate(24 40) scale(2.96)', papers.silkMap()), things: banner(16, 300, 210, '督') + stood(310, 394, vessels.squareCauldron(), 0.9) }),
  30: () => ({ wall: '#3f5a48', opening: 'moon', beam: [malachiteDark, ochreDark], light: view('#b8d8c8', '#f6ecc8', 21, ['far', 'green'], meadow('#9fb86e')) + placed('translate(236 330) scale(3)', willow([0, 0])), things: stock(nature.herb(), nature.ginseng(), vessels.gourd(), vessels.medicineChest(), nature.lingzhi(), vessels.bowl()) }),
  31: () => ({ wall: '#5a4026', opening: 'moon', beam: [ochreDark, malachiteDark], light: shrine(nature.logs(), '#b58f4a'), things: lamps(orpiment) + stood(30, 394, arms.axe(), 0.9) + stood(306, 394, arms.drill(), 0.9) }),
  32: () => ({ wall: '#3d4f2c', opening: 'moon', beam: [malachiteDark, ochreDark], light: shrine(nature.rice(), '#8fae5a'), things: lamps(malachite) + stood(30, 394, nature.herb(), 0.9) + stood(306, 394, vessels.bag(), 0.9) }),
  33: () => ({ wall: '#3a3a40', opening: 'moon', glow: '#ffb45a', beam: [azuriteDark, cinnabarDark], light: shrine(nature.bars(), '#b8562f'), things: lamps() + stood(30, 394, arms.hammer(), 0.9) + stood(306, 394, nature.ore(), 0.9) }),
  35: () => ({ wall: '#3a2420', opening: 'gate', glow: '#ff9a5a', beam: [cinnabarDark, azuriteDark], light: blaze('#ffe0a0', '#b8342a') + placed('translate(62 92) scale(2.2)', arms.helmet(orpiment)), things: stock(arms.sword(), arms.halberd(), arms.shield(), arms.sabre(), arms.armour(), arms.bow()) }),
  36: () => ({ wall: '#5d4526', opening: 'wide', beam: [azuriteDark, ochreDark], light: view('#9cc6c8', '#f4e8bc', 99, ['far', 'green'], meadow('#c2ae70') + drawn('M40 400Q140 330 176 300T170 268', '#efe0b0', 20) + stood(96, 372, places.cart(), 1.7)), things: stood(306, 394, vessels.chest(), 1) + hung(272, 40, vessels.lantern(azurite), 0.8) }),
  51: () => ({ wall: '#4f3522', opening: 'wide', glow: '#ffd58a', beam: ['#5a3a22', azuriteDark], light: view('#d98a52', '#f4e2b0', 14, ['teal', 'far'], meadow('#c9ad72') + [[60, 320, 1.5], [280, 326, 1.6]].map(([x, y, s]) => placed(`translate(${x} ${y}) scale(${s})`, tent([0, 0], 22, 34, '#d9c595'))).join('') + stood(170, 372, beings.soldiers(), 1.5)), things: banner(20, 290, 200, '调') + stood(312, 392, arms.horn(), 0.9) }),
  52: () => ({ wall: '#2f4a52', opening: 'moon', glow: '#cfeff0', beam: [azuriteDark, malachiteDark], light: view('#8fc0c8', '#eef6e6', 52, ['teal', 'blue', 'green'], fill('M146 110Q166 100 186 110L200 300H132Z', '#eef6f2') + drawn('M156 116L150 290M176 116L184 290', '#8fc0c8', 3) + fill('M40 290Q166 262 300 290V400H40Z', '#74aebb')), things: stood(34, 394, nature.lotus(), 0.9) + stood(304, 394, papers.slips(), 0.9) }),
  53: () => ({ wall: '#26383a', opening: 'moon', glow: '#bfe8e0', beam: [azuriteDark, malachiteDark], light: sky('#2d5f78', '#d9e8d0') + placed('translate(176 296) scale(2.2)', creatures[4]()), things: lamps(azurite) + stood(306, 394, places.fan(), 0.9) }),
  54: () => ({ wall: '#5a3a44', opening: 'moon', glow: '#ffe0d0', beam: [murex, cinnabarDark], light: shrine(beings.lady(), '#c98a9a'), things: lamps() + stood(34, 394, nature.lotus(), 0.9) + stood(304, 394, vessels.incense(), 0.9) }),
  58: () => ({ wall: '#5a2418', opening: 'wide', glow: '#ffd08a', beam: [cinnabarDark, ochreDark], post: cinnabar, light: view('#d9744a', '#f8e0a8', 15, ['dusk', 'far'], meadow('#b98a52')) + placed('translate(36 86) scale(2.7)', arms.drum()), things: stood(34, 394, music.gongs(), 0.9) + stood(304, 394, arms.horn(), 0.9) }),
  59: () => ({ wall: '#3a3454', opening: 'moon', glow: '#ffe8a0', beam: [murex, azuriteDark], light: sky('#2a2a58', '#e9b86a') + disc(166, 150, 90, '#fbe9b8') + placed('translate(176 292) scale(2.1)', creatures[2]()), things: lamps(orpiment) }),
  60: () => ({ wall: '#3a2030', opening: 'gate', glow: '#ff9a5a', beam: [cinnabarDark, murex], light: blaze('#fff0b0', '#a83a5a') + placed('translate(58 140) scale(2.3)', vessels.cauldron()), things: stock(vessels.elixir(cinnabar), vessels.gourd(), nature.lingzhi(), vessels.elixir(malachite), nature.ginseng(), vessels.elixir(azurite)) }),
  /** All altars of the beasts. */
  altar: () => ({ wall: '#2c2440', opening: 'gate', glow: '#ffd08a', beam: [murex, cinnabarDark], light: sky('#1c1a3c', '#c9784a') + disc(166, 130, 74, '#fbe3a8') + fill('M60 400L90 296H242L272 400Z', '#8a7a66') + drawn('M90 296H242M78 336H254M68 372H264', ink, 2.4) + stood(166, 306, vessels.cauldron(), 1.5), things: lamps() + stood(30, 394, vessels.bronzeDrum(), 0.9) + flipped(stood(30, 394, vessels.bronzeDrum(), 0.9), 168) }),
  /** Where one chooses what to build: the land staked out, with a line from post to post. */
  site: () => ({
    wall: '#6a5a3c', opening: 'wide', glow: '#fff0c0', beam: [malachiteDark, ochreDark],
    light: view('#8dbfc4', '#f6ecc8', 5, ['far', 'green', 'teal'], meadow('#b4bf7c') + inked('M-10 352L166 296L350 352L166 420Z', '#d9c692', 1.6) + [[14, 344], [166, 296], [320, 344], [90, 320], [244, 320]].map(([x, y]) => inked(`M${x - 4} ${y}V${y - 44}h8V${y}Z`, woodLight, 1.4) + fill(`M${x - 4} ${y - 44}h8v9h-8Z`, cinnabar)).join('') + drawn('M14 318L90 296L166 272L244 296L320 318', shell, 2)),
    things: '',
  }),
};

const plan = spread(70, 18, '#e7dabb', drawn('M20 8H90V32H20ZM40 8V32M66 8V32M110 20L150 8L190 20L150 34Z', azurite, 2) + drawn('M110 20H190M150 8V34', cinnabar, 1.4));
const counters: Record<string, () => Drawing> = {
  0: () => row(nature.rice(), vessels.bag(), vessels.bowl()),
  1: () => row(nature.logs(), arms.axe(), arms.rope()),
  2: () => row(nature.ore(), arms.hammer(), nature.bars()),
  3: () => slips + laid(46, 62, vessels.bag(), 0.6) + laid(302, 62, papers.inkStone(), 0.56),
  16: () => slips + laid(44, 62, riches.seal(), 0.62) + laid(302, 62, papers.token('令'), 0.6),
  17: () => row(vessels.bowl(), vessels.ewer(), nature.peach()),
  24: () => row(arms.bow(), arms.arrow(), arms.shield()),
  25: () => map + laid(46, 62, papers.token('将'), 0.6) + laid(300, 62, papers.tally(), 0.62),
  26: () => plan + laid(44, 62, arms.hammer(), 0.6) + laid(302, 62, places.spool(), 0.56),
  27: () => row(vessels.giftBox(), papers.letter(), riches.jade(), vessels.cup()),
  29: () => map + laid(46, 62, riches.seal(), 0.6) + laid(300, 62, papers.tally(), 0.62),
  30: () => row(nature.herb(), vessels.bowl(), vessels.gourd(), nature.ginseng()),
  31: () => row(vessels.incense(), arms.axe(), nature.logs()),
  32: () => row(vessels.incense(), nature.rice(), nature.peach()),
  33: () => row(vessels.incense(), arms.hammer(), nature.bars()),
  35: () => row(arms.sword(), vessels.incense(), arms.shield()),
  36: () => map + laid(46, 62, arms.rope(), 0.6) + laid(300, 62, vessels.chest(), 0.6),
  51: () => map + laid(46, 62, papers.token('调'), 0.6) + laid(300, 62, arms.horn(), 0.62),
  52: () => slips + laid(44, 62, vessels.ewer(), 0.6) + laid(302, 62, papers.inkStone(), 0.56),
  53: () => row(places.fan(), vessels.incense(), riches.pendant()),
  54: () => row(nature.lotus(), vessels.incense(), nature.peach()),
  58: () => row(music.gongs(), arms.horn(), vessels.cup()),
  59: () => row(riches.pearl(), vessels.incense(), riches.jade()),
  60: () => row(vessels.elixir(cinnabar), vessels.gourd(), nature.lingzhi(), vessels.elixir(azurite)),
  altar: () => row(vessels.jue(), vessels.incense(), vessels.cup()),
  site: () => plan + laid(44, 62, places.spool(), 0.62) + laid(302, 62, arms.hammer(), 0.6),
};

const family: Family = {};
for (const [type, room] of Object.entries(rooms)) family[`inside_${type}`] = picture(900, 470, () => interior(room()));
for (const [type, things] of Object.entries(counters)) family[`inside_${type}_counter`] = picture(900, 132, () => counter(things()));
export default family;
