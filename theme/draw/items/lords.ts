/*
 * Builds the first three tabs of the bag: a lord's own things, speed-ups with supplies, and
 * stratagems. Small helpers take ready emblems, shrink or shift them and set them on a bag, a
 * scroll, a torn sheet or next to another emblem. The tables combine these into tuples of drawing,
 * number and an optional short text. The numbers are written by hand and do not depend on the
 * order of entries. Drawings are made at load, so each helper stands above the first table that
 * calls it.
 */
import * as arms from '../emblems/arms.ts';
import * as animals from '../emblems/animals.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as riches from '../emblems/riches.ts';
import * as vessels from '../emblems/vessels.ts';
import { horse, person } from '../emblems/beings.ts';
import { farSight, mask, ship, trigramRing } from '../emblems/signs.ts';
import { drawn, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, cinnabarDark, ink, iron, malachite, malachiteLight, murex, ochre, orpiment, shell, wood, woodLight } from '../palette.ts';
import { troops } from '../figures/troops.ts';
import type { Things } from './tile.ts';

/**
 * Local to this module: gear.ts has a constant of the same name with a slightly different shade.
 */
const silver = '#cfd6d8';
/**
 * Brings the point (48, 48) of an emblem to about (48, 60), below the middle of the picture, to
 * sit on the front of a bag.
 */
const small = (emblem: Drawing): Drawing => placed('translate(23 35) scale(.52)', emblem);
/**
 * Callers pass the emblem at full size, since it is shrunk here. The colour is that of the bag and
 * not of the emblem.
 */
const bagOf = (emblem: Drawing, colour = murex): Drawing => vessels.bag(colour, small(emblem));
/**
 * The main emblem keeps its size and place; the other is shrunk to 0.54 with its point (48, 48) at
 * about (72, 72). It is painted second and so covers part of the main one where they meet.
 */
const beside = (main: Drawing, other: Drawing): Drawing => main + placed('translate(46 46) scale(.54)', other);
/**
 * The rod is a dark stroke of 7 under a light one of 3, which leaves an outline of 2 on both
 * sides. The line starts at the rod's tip (74, 6) and ends at (80, 52), above the fish, whose
 * point (48, 48) lands at about (75, 69).
 */
const rodOfPatience =
  drawn('M8 92L74 6', ink, 7) +
  drawn('M8 92L74 6', woodLight, 3) +
  drawn('M74 6Q84 30 80 52', shell, 2) +
  placed('translate(52 46) scale(.48)', nature.fish());
/**
 * Takes the first element of what the troop's strike returns. The figure's own origin is put at
 * (x, 88), near the lower edge, and the scaling works from there: at size 0.8 a point 50 units
 * above the origin appears at y 48.
 */
const engine = (kind: number, x = 46, size = 0.86): Drawing => placed(`translate(${x} 88) scale(${size})`, troops[kind].strike(cinnabar)[0]);
/** A painted board on a stand, hung before a gate. */
const board = (word: string, colour = cinnabar): Drawing =>
  placed('translate(0 4)', drawn('M48 2L20 22M48 2L76 22', ink, 4)) + papers.scroll('', colour) + papers.onPlate(word);

/** What a lord uses for himself. */
export const lords: Things = {
  月光宝盒: [beside(vessels.casket(azurite), nature.moon()), 3],
  君主名片: [papers.token('君'), 4, '名'],
  传音符: [papers.charm('传'), 2, '音'],
  小传音包: [bagOf(papers.charm('传'), azurite), 2, '小'],
  大传音包: [bagOf(papers.charm('传'), cinnabar), 3, '大'],
  招贤榜: [papers.written('贤'), 2],
  名将卡: [papers.token('将', orpiment), 4, '名'],
  武将名片: [papers.token('武', silver), 3, '名'],
  交易证: [papers.token('商', woodLight), 1, '证'],
  交易包: [bagOf(papers.token('商', woodLight), malachite), 2, '包'],
  红礼盒: [vessels.casket(cinnabar), 2],
  蓝礼盒: [vessels.casket(azurite), 3],
  金礼盒: [vessels.casket('#d29a34', shell), 5],
  神秘礼盒: [vessels.casket(murex), 4, '秘'],
  聚宝盒: [vessels.chest(), 3],
  锦囊: [vessels.bag(malachite, papers.onBag('计')), 3],
  钓鱼竿: [rodOfPatience, 1],
  金周卡: [papers.token('周'), 3, '金'],
  金月卡: [papers.token('月'), 4, '金'],
  金年卡: [papers.token('年'), 5, '金'],
  特赦令: [papers.token('赦'), 4, '特'],
  双倍经验: [beside(papers.book(azurite, '经'), riches.pearl(orpiment)), 3],
  双倍声望: [beside(arms.flag(cinnabar, '望'), riches.pearl(orpiment)), 3],
  飞鸽信使: [animals.dove(), 2],
  元宝券: [papers.paper('#f0dca0') + placed('translate(20 8) scale(.6)', riches.ingot()), 3],
  激活令: [papers.token('活', malachiteLight), 2, '激'],
  新手包: [bagOf(arms.sword(), azurite), 2],
  新人王: [bagOf(riches.hairCrown(), malachite), 3, '王'],
  大领主包: [bagOf(places.house(), cinnabar), 4],
  招兵包: [bagOf(arms.helmet(), ochre), 3],
  鉴定包: [bagOf(riches.mirror(), azurite), 3],
  召唤兽包: [bagOf(mask(), malachite), 4],
  月光包: [bagOf(nature.moon(), azurite), 3],
  神医包: [bagOf(vessels.gourd(), malachite), 3],
  将军盒: [vessels.chest(cinnabarDark), 5],
  俸禄包: [bagOf(riches.ingot(), ochre), 3],
  校尉福利包: [bagOf(arms.shield(), malachite), 2],
  将军福利包: [bagOf(arms.helmet(), azurite), 3],
  郡王福利包: [bagOf(riches.crown(), cinnabar), 5],
  将魂礼包: [bagOf(nature.flame(azurite, shell), murex), 5],
  科技草图: [papers.scroll(placed('translate(26 27) scale(.46)', places.cog()), '#d9e2dc'), 2],
  将军宝藏: [vessels.chest('#4f6a7c'), 3],
  诸侯宝藏: [vessels.chest(cinnabar), 4],
  帝王宝藏: [vessels.chest('#5f3a69', '#ffd878'), 5],
};

/**
 * The table of lords writes the same transform out for 科技草图, because this constant is not yet
 * initialised when that table is built.
 */
const plan = (inner: Drawing, paper = '#d9e2dc'): Drawing => papers.scroll(placed('translate(27 28) scale(.44)', inner), paper);
/**
 * The scale is that of plan, but the drawing sits about 3 units further left and 6 higher on the
 * torn sheet.
 */
const remnant = (inner: Drawing): Drawing => papers.torn(placed('translate(24 22) scale(.44)', inner));
/**
 * Three copies at 0.6 form a pyramid, with their points (48, 48) at about (49, 29), (27, 63) and
 * (69, 65). The upper one is painted first, so the lower two lie in front of it.
 */
const heap = (thing: Drawing): Drawing =>
  placed('translate(20 0) scale(.6)', thing) + placed('translate(-2 34) scale(.6)', thing) + placed('translate(40 36) scale(.6)', thing);
/**
 * Drawn once and shared by the plain supply bags; grain serves both 粮食包 and 资源包. The big heaps do
 * not use these: 黄金包 shows coins, but 大黄金包 piles up ingots.
 */
const goods = { grain: nature.rice(), timber: nature.logs(), iron: nature.bars(), gold: riches.coins() };

/** What makes work go faster and stores fuller. */
export const speedUps: Things = {
  建筑草图: [plan(places.house()), 2],
  建筑残卷: [remnant(places.house()), 1],
  建筑小包: [bagOf(places.house(), azurite), 2, '小'],
  科技残卷: [remnant(places.cog()), 1],
  募兵令: [papers.token('募'), 2, '兵'],
  义兵令: [papers.token('义', woodLight), 1, '兵'],
  小神丹: [vessels.elixir(malachiteLight), 1],
  小神丹包: [bagOf(vessels.elixir(malachiteLight), malachite), 2, '包'],
  凝神丹: [vessels.elixir('#7db4d2'), 2],
  元神丹: [vessels.elixir('#c198d3'), 4],
  天神丹: [vessels.elixir(orpiment), 5],
  经验球: [riches.pearl('#8fd0d8'), 4],
  华佗神丹: [beside(vessels.gourd(), vessels.elixir(cinnabar)), 5],
  精炼炉: [vessels.cauldron() + placed('translate(26 -14) scale(.46)', nature.flame()), 3],
  锻鳞炉: [vessels.cauldron() + placed('translate(26 -10) scale(.46)', nature.flame(azurite, shell)), 3],
  抄纸帘: [papers.scroll('', '#efe6cf'), 3],
  良工锯: [beside(nature.logs(), arms.hammer()), 3],
  修理锤: [arms.hammer(), 1],
  黄金锤: [arms.hammer(orpiment, cinnabarDark), 3],
  修理扳手: [arms.tongs(), 1],
  黄金扳手: [arms.tongs(orpiment), 3],
  扳手包: [bagOf(arms.tongs(), ochre), 2, '包'],
  草料包: [bagOf(nature.herb(), malachite), 1, '草'],
  仙草: [nature.lingzhi(), 3],
  粮食天书: [papers.book(malachite, '粮'), 3],
  木材天书: [papers.book(wood, '木'), 3],
  铁锭天书: [papers.book(iron, '铁'), 3],
  黄金天书: [papers.book('#c98f2c', '金'), 4],
  生产宝书: [papers.book(azurite, '生产'), 4, '宝'],
  生产天书: [papers.book(murex, '生产'), 5, '天'],
  粮食包: [bagOf(goods.grain, malachite), 2],
  木材包: [bagOf(goods.timber, wood), 2],
  铁锭包: [bagOf(goods.iron, '#56707c'), 2],
  黄金包: [bagOf(goods.gold, cinnabar), 3],
  资源包: [bagOf(goods.grain, azurite), 3],
  资源打包: [places.cart(), 2, '包'],
  大粮食包: [heap(nature.rice()), 4, '粮'],
  大木材包: [heap(nature.logs()), 4, '木'],
  大铁锭包: [heap(nature.bars()), 4, '铁'],
  大黄金包: [heap(riches.ingot()), 5, '金'],
  二十一亿黄金: [beside(vessels.chest(), riches.ingot()), 5, '金'],
  六十一亿资源: [places.cart(orpiment), 5, '资'],
};

/**
 * Three strokes at the left suggest speed, the middle one set further left than the others. The
 * emblem is painted after them, moved 10 units to the right but not shrunk, so its right side
 * needs that much room.
 */
const moving = (emblem: Drawing): Drawing => drawn('M2 30H22M-4 48H14M2 66H22', shell, 4) + placed('translate(10 0)', emblem);

/** Stratagems of war. */
export const stratagems: Things = {
  小免战: [board('免'), 1, '小'],
  免战牌: [board('免'), 3, '战'],
  分城免战: [board('免', azurite), 2, '分'],
  尚方宝剑: [arms.sword('#f0dca0', cinnabar, azurite), 5],
  分城无敌: [beside(places.gate(azurite), arms.shield()), 4],
  免除令: [papers.token('除', silver), 1],
  战神祝福: [beside(arms.swords(), nature.sun()), 3],
  战神之怒: [beside(arms.swords(), nature.flame()), 5, '怒'],
  盾神祝福: [beside(arms.shield(), nature.sun()), 3],
  盾神之怒: [beside(arms.shield(cinnabar), nature.flame()), 5, '怒'],
  随军大夫: [vessels.jar(malachite, '药'), 1],
  救护队: [vessels.medicineChest(), 2],
  救护车: [places.cart(malachiteLight), 3, '车'],
  医神扁鹊: [person('华佗'), 5, '医'],
  木牛流马: [animals.ox(wood, woodLight), 2],
  西凉快马: [moving(horse()), 4, '快'],
  云梯车: [arms.ladder(), 3],
  八卦阵: [trigramRing(), 4],
  草木皆兵: [nature.tree() + placed('translate(2 50) scale(.46)', arms.helmet()) + placed('translate(46 50) scale(.46)', arms.helmet()), 3],
  空城计: [beside(places.gate(), places.lute()), 4],
  诱敌深入: [papers.scroll(drawn('M30 68Q60 62 44 48Q32 36 64 32M54 26L66 31L58 41', cinnabar, 5)), 3],
  坚壁清野: [places.rampart(), 2],
  孔明灯: [vessels.skyLantern(), 3],
  烈火箭: [arms.arrow() + placed('translate(44 -10) scale(.5)', nature.flame()), 3],
  投石车: [engine(19, 44, 0.8), 3],
  瞒天过海: [ship(), 4],
  千里眼: [farSight(), 2],
  勇往直前: [moving(arms.flag(cinnabar, '勇')), 2, '前'],
  探马: [engine(3, 42, 0.9), 2],
  替天行道: [arms.flag(orpiment, '道'), 2],
  替天讨伐: [arms.flag(cinnabar, '伐'), 4],
  调兵遣将: [papers.tally(), 3],
  调遣包月: [bagOf(papers.tally(), cinnabar), 5],
  神兽灵丹: [vessels.elixir(cinnabar), 2],
};
