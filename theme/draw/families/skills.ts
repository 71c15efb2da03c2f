import { creatures } from '../creatures.ts';
import { fan } from '../emblems/places.ts';
import { flower, lotus } from '../emblems/nature.ts';
import { flute } from '../emblems/music.ts';
import { bowlOf } from '../emblems/signs.ts';
import { drum, sword } from '../emblems/arms.ts';
import { cup, gourd, jar, jue } from '../emblems/vessels.ts';
import { jade } from '../emblems/riches.ts';
import { picture, type Family, type Picture } from '../family.ts';
import { dragonHead, greatDragon, greatTiger } from '../greatbeasts.ts';
import { disc, drawn, fill, inked, placed, shared, type Drawing } from '../paint.ts';
import { azuriteDark, cinnabar, cinnabarDark, ink, iron, malachite, malachiteLight, murex, orpiment, shell } from '../palette.ts';
import { stroke } from '../pen.ts';
import * as bless from '../war/blessings.ts';
import * as strike from '../war/strikes.ts';
import { at, emblem, heats, many, polar } from '../war/strikes.ts';

/** A sheet whose frames are drawn round their middle. Six frames pass in a second: the first one must already tell the name. */
const sheet = (width: number, height: number, count: number, draw: (frame: number) => Drawing): Picture =>
  picture(width, height, () => {
    const frames = Array.from({ length: count }, (_, i) => at(width / 2, height / 2, draw(i)));
    return count > 1 ? frames : frames[0];
  });
/** The far-reaching beasts are mirrored by the battle: they are drawn to the left. */
const left = (drawing: Drawing): Drawing => placed('scale(-1 1)', drawing);

const frostTiger = (frame: number): Drawing => {
  const [edge, body, heart] = heats.frost;
  return (
    many(6, (i) => inked(stroke([[-20, -38 + i * 16, 16], [-66, -44 + i * 17 + (frame % 2) * 5, 10], [-112 + (i % 2) * 20, -36 + i * 16, 0.4]]), i % 2 ? body : edge, 2)) +
    at(-98, -78 + [0, -5, -2, 3][frame % 4], shared(greatTiger('#d8eef2', azuriteDark)), 0.62, [0, -3, -1, 2][frame % 4]) +
    at(74, 48, strike.crystals(heats.frost, 1), 0.34) + at(-70, 56, strike.crystals(heats.frost, 1), 0.26) + drawn('M-4 0', heart)
  );
};
const flyingDragon = (frame: number): Drawing =>
  many(5, (i) => inked(stroke([[-30, -46 + i * 24, 15], [-84, -40 + i * 23 + (frame % 2) * 6, 9], [-128 + (i % 2) * 22, -48 + i * 24, 0.4]]), heats.fire[i % 2 ? 1 : 0], 2)) +
  at(-100, -84 + [0, -6, -2, 4][frame % 4], shared(greatDragon({ colour: malachite, belly: '#e9dca6', mane: orpiment, horn: shell })), 0.6, [0, 3, 1, -2][frame % 4]);
/** 升龙: the cut itself is the dragon, from the ground up. */
const risingDragon = (frame: number): Drawing => {
  const spine = '-92 66 1, -50 72 20, 4 58 34, 42 22 38, 48 -14 34';
  return (
    inked(stroke('-98 44 .5, -48 46 22, 0 26 24, 20 -10 12, 14 -50 .5', 5), heats.fire[1], 3) +
    inked(stroke(spine, 5), malachite, 3) + fill(stroke('-84 72 1, -44 80 6, 12 68 11, 54 28 12, 62 -8 10', 5), '#e9dca6') +
    [[-34, 62, 9], [-8, 54, 11], [14, 40, 12], [30, 20, 12], [38, -2, 11]].map(([x, y, r]) => drawn(`M${x - r} ${y}q${r * 0.6} ${r * 0.7} ${r} 0`, '#245443', 2.6)).join('') +
    at(44, -22, dragonHead({ colour: malachite, belly: '#e9dca6', mane: orpiment, horn: shell }), frame ? 0.92 : 0.84, -46) + strike.chips(8, 96, [heats.fire[2], heats.fire[1]], 4 + frame, 5)
  );
};
const healing = (frame: number): Drawing => {
  const [edge, body, heart] = heats.jade;
  return (
    `<ellipse cy="46" rx="86" ry="26" fill="none" stroke="${ink}" stroke-width="9"/><ellipse cy="46" rx="86" ry="26" fill="none" stroke="${body}" stroke-width="5"/>` +
    [[-66, 26], [-40, -14], [-14, 22], [14, -26], [40, 12], [66, -8], [-62, -40], [64, 38]].map(([x, y], i) => at(x, y - frame * 9, inked('M0 20Q-15 4 0 -22Q15 4 0 20Z', i % 3 ? body : heart, 2.4) + drawn('M0 14V-12', edge, 2))).join('') +
    emblem(lotus('#f3d9c4'), frame === 0 ? 92 : 104, 0, 4 - frame * 2)
  );
};
const thunder = (frame: number): Drawing =>
  [[-78, 24, 92], [78, 26, 94], [-40, 46, 112], [40, 50, 116], [0, 64, 132]].map(([x, y, h], i) => (frame > 1 && (i + frame) % 3 === 0 ? '' : at(x, y, placed('scale(1 .6)', strike.burst(25, heats.thunder, i + frame, 9))) + strike.bolt(x, y, h, 46, heats.thunder, (i + frame) % 2 > 0))).join('') +
  [[-78, -70], [-40, -74], [0, -76], [40, -74], [78, -70]].map(([x, y], i) => emblem(drum(), frame === 0 ? 44 : 40, x, y + ((i + frame) % 2) * 4)).join('');
const greatBolt = (frame: number): Drawing =>
  at(0, 50, placed('scale(1 .46)', strike.burst(frame ? 100 : 84, heats.thunder, 3 + frame, 15))) +
  (frame === 1 || frame === 2 ? strike.bolt(-66, 44, 104, 40, heats.thunder) + strike.bolt(66, 44, 104, 40, heats.thunder, true) : '') +
  strike.bolt(frame % 2 ? 26 : -26, 58, 142, frame === 3 ? 66 : 104, ['#2b3f8f', '#8fb4ee', '#ffffff'], frame % 2 > 0) +
  [[-66, -76, 16], [66, -76, 16], [-40, -82, 21], [40, -82, 21], [0, -80, 26]].map(([x, y, r]) => disc(x, y, r, '#59617c', 2.8) + drawn(`M${x - r * 0.4} ${y}a${r * 0.4} ${r * 0.4} 0 1 1 ${r * 0.6} ${r * 0.3}`, shell, 2.6)).join('');
const immortals = (frame: number): Drawing => {
  const signs = [gourd(), fan(), flute(), sword(), lotus(), drum(), flower(), jade()];
  return (
    signs.map((sign, i) => { const [x, y] = polar(72, (i / 8) * Math.PI * 2 + frame * 0.2 - 1.57, 0.84); return disc(x, y, 22, i % 2 ? orpiment : malachiteLight, 2.6) + emblem(sign, 34, x, y); }).join('') +
    emblem(jar('#a8402a', '仙', orpiment), 66, 0, 0, [0, -12, 0, 12, 0, -12][frame])
  );
};
const quiver = (frame: number): Drawing =>
  frame === 0
    ? inked(stroke([[-84, 0, 0.4], [-40, 0, 15], [10, 0, 9]]), heats.fire[1], 2) + at(66, 0, strike.arrow(110), 1)
    : at(58, 0, strike.burst([0, 27, 20, 12][frame], heats.fire, frame, 9)) + at(58, 0, strike.arrow(104), 1, [0, 5, -4, 2][frame]);

const fall = (frame: number): Drawing => strike.chasm(heats.fire, frame) + strike.avalanche(frame);
/** Every sheet: its size, its frames, its drawing. */
export default {
  // Blades that fly
  fight_xiaoyue: sheet(200, 170, 4, (i) => strike.crescent(heats.moon, i, 'none', 62)),
  fight_liehuo: sheet(220, 180, 4, (i) => strike.crescent(heats.fire, i)),
  fight_benlei: sheet(220, 180, 4, (i) => strike.crescent(heats.thunder, i, 'bolts')),
  fight_xuanfeng: sheet(200, 180, 3, (i) => strike.whirlwind(heats.wind, i)),
  fight_shenlong: sheet(260, 240, 2, (i) => at(-16, 17, risingDragon(i), 0.86)),
  fight_icesword: sheet(270, 170, 3, (i) => at(13, 0, strike.swords(heats.frost, i))),
  fight_practicesword: sheet(270, 170, 3, (i) => at(13, 0, strike.swords(heats.gold, i))),
  // Spears and arrows
  fight_wushuang: sheet(254, 240, 2, (i) => strike.thrusts(i, heats.fire)),
  fight_wanjian: sheet(270, 234, 2, (i) => strike.volley(i)),
  fight_secondarrow: sheet(180, 70, 4, quiver),
  // What flies when an army shoots
  fight_arrows: sheet(150, 76, 1, () => [[-8, -24, 0.62], [26, -10, 0.7], [-26, 2, 0.66], [48, 12, 0.72], [2, 24, 0.64]].map(([x, y, size]) => at(x, y, strike.arrow(58), size)).join('')),
  fight_stones: sheet(90, 66, 1, () => [[-24, 10, 12, 4], [20, -8, 17, 2], [12, 22, 9, 7]].map(([x, y, r, seed]) => at(x, y, strike.rock(r, seed))).join('')),
  // Heaven and earth
  fight_tianben: sheet(226, 226, 4, fall),
  fight_wulei: sheet(220, 200, 4, thunder),
  fight_leiting: sheet(224, 220, 4, greatBolt),
  fight_firecircle: sheet(220, 180, 3, (i) => strike.fireRing(heats.fire, i)),
  fight_bossfire_2: sheet(220, 130, 4, (i) => strike.fireball(heats.fire, i)),
  fight_ice: sheet(222, 210, 3, (i) => strike.crystals(heats.frost, i)),
  fight_ice_2: sheet(200, 130, 1, () => at(0, 10, strike.crystals(heats.frost, 0, true), 0.72)),
  // Curses
  fight_huanshu: sheet(200, 180, 4, (i) => bless.illusion(heats.spell, i)),
  fight_yaoshu: sheet(206, 200, 3, (i) => bless.demon(murex, heats.venom, i, [-58, 58, -34, 34, 0].map((x, k) => strike.flame(x, 60, 52, 88 + k * 12 + ((i + k) % 2) * 12, heats.venom, x * 0.3)).join(''))),
  fight_xiuluo: sheet(230, 210, 2, (i) => bless.demon(cinnabarDark, heats.fire, i, at(0, 4, strike.burst(84, ['#3a1712', cinnabar, cinnabar], 6 + i, 15)), true)),
  // Formations
  fight_bagua: sheet(226, 226, 6, (i) => bless.octagram(heats.gold, i)),
  fight_qixing: sheet(210, 190, 3, (i) => bless.stars(bless.seven, true, heats.gold, i)),
  fight_beidou: sheet(230, 150, 6, (i) => bless.stars(bless.dipper, false, heats.moon, i)),
  fight_changshe: sheet(250, 134, 6, (i) => bless.snake(heats.jade, i)),
  fight_yuanyang: sheet(210, 160, 6, (i) => bless.ducks(heats.gold, i)),
  fight_tuji: sheet(240, 170, 3, (i) => bless.wedge(heats.fire, i)),
  fight_chongfeng: sheet(294, 174, 3, (i) => bless.wedge(heats.fire, i, true)),
  fight_tieban: sheet(210, 170, 2, bless.plates),
  // Shields
  fight_tiebi: sheet(220, 150, 2, bless.wall),
  fight_tiedun: sheet(150, 150, 3, (i) => bless.arrive(i, bless.shield(iron, '#a07a3c', 1))),
  fight_jutiedun: sheet(180, 200, 3, (i) => bless.arrive(i, bless.shield(iron, '#a07a3c', 1.1, true))),
  fight_jingang: sheet(230, 190, 4, (i) => bless.bell(heats.gold, i)),
  // Beasts
  fight_shouhu: sheet(246, 214, 3, (i) => bless.spirit(creatures[19](), heats.dawn, i)),
  fight_xuanwu: sheet(246, 214, 3, (i) => bless.spirit(bless.tortoise(), heats.water, i, 1.62)),
  fight_zhuque: sheet(246, 222, 3, (i) => bless.spirit(creatures[14](), heats.fire, i, 1.66)),
  fight_baihu: sheet(246, 214, 2, (i) => bless.spirit(creatures[1](), heats.frost, i)),
  fight_qinglong: sheet(246, 230, 3, (i) => bless.spirit(creatures[4](), heats.jade, i, 1.66)),
  fight_tigerskill: sheet(254, 198, 4, (i) => left(frostTiger(i))),
  fight_dragonskill: sheet(264, 236, 4, (i) => left(flyingDragon(i))),
  fight_wanma: sheet(264, 248, 2, (i) => bless.charge(heats.fire, i)),
  // Food, wine, healing
  fight_baozi: sheet(200, 200, 3, (i) => bless.gift([[bowlOf('#f3e6c8'), 0, 2, 122]], heats.gold, i)),
  fight_niurou: sheet(200, 200, 3, (i) => bless.gift([[bowlOf('#a5482e'), 0, 2, 122]], heats.fire, i)),
  fight_meijiu: sheet(200, 200, 3, (i) => bless.gift([[jue(), 0, 0, 112]], heats.jade, i)),
  fight_jiushen: sheet(200, 200, 3, (i) => bless.gift([[jar(), 0, -2, 126]], heats.gold, i)),
  fight_dajiu: sheet(200, 200, 3, (i) => bless.gift([[jar('#8a5a33', '大'), -44, -12, 92, -10], [jar('#8a5a33', '神'), 44, -12, 92, 10], [jar(), 0, 14, 108]], heats.fire, i)),
  fight_jiuxian: sheet(200, 200, 3, (i) => bless.gift([[gourd(), -8, -6, 134, -24], [cup(), 46, 42, 56]], heats.moon, i)),
  fight_baxian: sheet(200, 180, 6, immortals),
  fight_huifu: sheet(200, 170, 3, healing),
  // Marks and calls
  fight_beida: sheet(130, 130, 3, (i) => strike.burst([46, 60, 52][i], heats.fire, 2 + i, 11)),
  fight_shanbi: sheet(130, 70, 1, () => bless.dodge(62, heats.moon)),
  fight_heji: sheet(270, 114, 1, () => bless.cry('合击', 78, heats.fire)),
  fight_juntuanheji: sheet(364, 114, 1, () => bless.cry('军团合击', 64, heats.fire)),
  fight_practicetitle: sheet(364, 114, 1, () => bless.cry('修炼合击', 64, heats.gold)),
  fight_tiger: sheet(267, 228, 1, () => left(at(-122, -104, greatTiger('#eef3ee', azuriteDark), 0.76))),
  fight_dragontitle: sheet(270, 114, 1, () => bless.cry('神龙', 78, heats.jade)),
  fight_tigertitle: sheet(270, 114, 1, () => bless.cry('神虎', 78, heats.moon)),
} satisfies Family;
