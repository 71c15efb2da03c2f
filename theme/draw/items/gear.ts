/*
 * Builds the tables for a general's gear, horse gear, wings and swords, each from item name to a
 * tuple of drawing, number and sometimes a numeral. Order carries meaning: row, graded and
 * horseRow hand an entry's index to rising, and wings and swords also find their colours by that
 * index. The smaller tables are then spread into the exported ones. Everything runs at load, so
 * constants and helpers have to stand above the tables that use them.
 */
import { horseEquipment } from '../../../data/equipment.ts';
import { swords, wings } from '../../../data/wings.ts';
import * as arms from '../emblems/arms.ts';
import * as beings from '../emblems/beings.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as riches from '../emblems/riches.ts';
import * as vessels from '../emblems/vessels.ts';
import { ball, sign } from '../emblems/bold.ts';
import { drawn, placed, type Drawing } from '../paint.ts';
import {
  azurite,
  azuriteDark,
  cinnabar,
  cinnabarDark,
  gold,
  iron,
  ironLight,
  malachite,
  malachiteDark,
  malachiteLight,
  murex,
  ochre,
  ochreDark,
  orpiment,
  shell,
  silk,
  soot,
  wood,
  woodDark,
  woodLight,
} from '../palette.ts';
import { rising, type Things } from './tile.ts';

const bronze = '#b08a4a';
const silver = '#d3dadd';
const dark = '#474b5c';
const snow = '#e9f0f1';
const flameRed = '#d9532e';
const thunder = '#7a68b8';

/**
 * The order in which a record is written is its ranking, because Object.entries keeps insertion
 * order for keys that are not whole numbers. Of the twenty weapons 木棍 gets rising(0, 20) and 轩辕剑
 * rising(19, 20). A piece put in between shifts the index of those after it and raises the count
 * for the whole record.
 */
const row = (pieces: Record<string, Drawing>): Things =>
  Object.fromEntries(Object.entries(pieces).map(([name, emblem], i, all) => [name, [emblem, rising(i, all.length)] as const]));
/** A small sign of the power that is in a thing, at its lower right. */
const charged = (main: Drawing, power: Drawing): Drawing => main + placed('translate(56 50) scale(.46)', power);
/**
 * Shrinks an emblem for the chest of an armour: its point (48, 48) lands at about (48, 45).
 */
const badge = (face: Drawing): Drawing => placed('translate(31 28) scale(.36)', face);

/**
 * Ordered from the lowest index to the highest, so a new weapon belongs at its rank and not simply
 * at the end. On the last one the sun is added over the finished sword, with its point (48, 48) at
 * about (78, 72).
 */
const weapons = row({
  木棍: arms.club(),
  短刀: arms.sabre(ironLight, iron, wood),
  开山斧: arms.axe(),
  青铜剑: arms.sword('#9aa86a', bronze, wood),
  长柄刀: arms.glaive(),
  铁戟: arms.halberd(iron),
  环首刀: arms.sabre(ironLight, bronze, soot),
  精钢枪: arms.spear(silver, cinnabarDark),
  流星锤: arms.flail(),
  双铁戟: arms.pair(arms.halberd(iron)),
  丈八蛇矛: arms.snakeSpear(silver, soot),
  雌雄双股剑: arms.pair(arms.sword(silver, orpiment, azurite)),
  古锭刀: arms.sabre('#b9a27a', orpiment, cinnabarDark),
  青釭剑: arms.sword('#8fc0c8', silver, azurite),
  倚天剑: arms.sword(silver, orpiment, murex),
  虎头湛金枪: arms.spear(orpiment, cinnabarDark),
  龙胆枪: arms.spear('#e9f3f5', azurite),
  方天画戟: arms.halberd(silver, cinnabarDark, true),
  青龙偃月刀: arms.glaive('#a5d3c0', malachiteDark),
  轩辕剑: charged(arms.sword('#ffe7a3', cinnabar, orpiment), nature.sun()),
});

/**
 * The third number of a spot is a flag: 0 paints the dot in the given colour, 1 in soot. Within
 * this function `places` and `dark` are the parameter and that flag, and hide the import and the
 * constant of the same names.
 */
const dots = (places: readonly (readonly [number, number, number])[], colour: string): Drawing =>
  places.map(([x, y, dark]) => ball(x, y, 3.4, dark ? soot : colour, 1.4)).join('');
/**
 * A cross with two dots to each arm and one in the middle. The upper and left arms are light, the
 * lower and right ones dark, which makes five light dots and four dark.
 */
const river = dots(
  [
    [48, 32, 0],
    [48, 38, 0],
    [48, 60, 1],
    [48, 66, 1],
    [31, 48, 0],
    [37, 48, 0],
    [59, 48, 1],
    [65, 48, 1],
    [48, 49, 0],
  ],
  shell,
);
/**
 * Three rows of three, dark at the corners and light elsewhere. The dots in the middle of each
 * side stand 2 or 3 units further out than the corners, so the outline bulges a little.
 */
const square = dots(
  [
    [36, 36, 1],
    [48, 34, 0],
    [60, 36, 1],
    [33, 49, 0],
    [48, 49, 0],
    [63, 49, 0],
    [36, 62, 1],
    [48, 64, 0],
    [60, 62, 1],
  ],
  shell,
);

/**
 * Covers have room for a short title only, so names are cut or rewritten: 尉缭子 becomes 尉缭 and 二十四篇
 * becomes 廿四. The last two scrolls carry the dot patterns from above instead of writing.
 */
const books = row({
  竹简残卷: papers.slips('#b59a55', wood),
  乡勇操典: papers.book(wood, '操典'),
  司马法: papers.slips(orpiment, azurite),
  尉缭子: papers.book(iron, '尉缭'),
  三略: papers.book(malachiteDark, '三略'),
  六韬: papers.book(cinnabarDark, '六韬'),
  吴子兵法: papers.book(azurite, '吴子'),
  孙膑兵法: papers.book(murex, '孙膑'),
  孙子兵法: papers.slips('#e6c56a', cinnabar),
  鬼谷子: papers.book(soot, '鬼谷'),
  孟德新书: papers.book(azuriteDark, '新书'),
  二十四篇: papers.book(ochre, '廿四'),
  春秋左传: papers.book(malachite, '春秋'),
  太平要术: papers.book('#d9a43a', '太平'),
  奇门遁甲: papers.scroll(placed('translate(29 30) scale(.4)', riches.jade()), '#d9e2dc'),
  遁甲天书: papers.book('#7a68b8', '天书'),
  太公兵法: papers.scroll(sign('公', 48, 49, 38), '#f0dca0', cinnabarDark),
  黄石天书: papers.book('#c98f2c', '黄石'),
  河图: papers.scroll(river, '#9fc4c8', orpiment),
  洛书: papers.scroll(square, '#e0b98a', orpiment),
});

/**
 * The pole is stroked twice, 10 wide in soot and then 5.6 wide in a light colour, which leaves a
 * rim of 2.2 on both sides. The head comes last to cover the pole's upper end at y 30. It is given
 * in upright coordinates, since the whole staff is turned by 18 degrees about (48, 48) afterwards.
 */
const staff = (head: Drawing): Drawing =>
  placed(
    'rotate(18 48 48)',
    drawn('M48 96V30', soot, 10) + drawn('M48 96V30', '#b9924c', 5.6) + drawn('M44 40H52M44 52H52M44 64H52M44 76H52', soot, 2) + head,
  );
/**
 * Where a piece is a sum of drawings, the later ones lie on top. 护心镜 needs its order: the disc of
 * radius 42, the lighter one of 30 that leaves a rim of 12, and then the tiger.
 */
const things = row({
  麻布香囊: vessels.sachet('#b59a6a', woodDark),
  桃木符: papers.token('符', woodLight),
  酒葫芦: vessels.gourd(),
  铜镜: riches.mirror(bronze),
  玉佩: riches.pendant(malachiteLight, '玉'),
  护心镜: ball(48, 48, 42, iron) + ball(48, 48, 30, ironLight, 2.2) + placed('translate(27 26) scale(.44)', beings.tiger()),
  金疮药箱: vessels.medicineChest(),
  羽扇: places.fan(),
  银酒樽: vessels.cup(silver),
  白玉环: riches.jade('#f0eee0', 22),
  玉如意: vessels.ruyi(),
  赤金印: riches.seal('#d9923a'),
  犀角杯: vessels.hornCup(),
  夜明珠: riches.pearl('#c5ecd8') + drawn('M48 2V-4M84 12L90 6M12 12L6 6', shell, 3.4),
  九节杖: staff(ball(48, 22, 12, cinnabar) + ball(48, 5, 6, orpiment, 2)),
  七星灯: vessels.oilLamp(),
  紫金冠: riches.hairCrown('#d9a43a', murex),
  虎符: papers.tally(),
  和氏璧: riches.jade('#c9e6cf'),
  传国玉玺: riches.seal('#5fa888', '玺') + ball(48, 25, 7, orpiment, 2),
});

/**
 * A badge is handed to the armour as its fifth argument. The three flowers of 百花战袍 are instead
 * added after the finished robe and so lie over it, with their points (48, 48) at about (28, 38),
 * (68, 78) and (34, 74).
 */
const armours = row({
  布衣: arms.armour('#8f9a86', shell, '#8f9a86', 'cloth'),
  皮甲: arms.armour('#7a5232', ochre, wood, 'bands'),
  藤甲: arms.armour('#c2a24e', malachiteDark, malachite, 'scales'),
  札甲: arms.armour('#5b5049', ochre, cinnabarDark, 'plates', ''),
  锁子甲: arms.armour('#9aa3a6', iron, wood, 'chain'),
  铁甲: arms.armour(iron, ironLight, cinnabarDark, 'bands'),
  鱼鳞甲: arms.armour('#7f979e', orpiment, azurite, 'scales'),
  两当铠: arms.armour('#5f6f6a', cinnabar, azuriteDark, 'bands', ball(48, 37, 7, orpiment, 2)),
  黑光铠: arms.armour('#2f2d33', silver, cinnabar, 'plates'),
  明光铠: arms.armour('#b9c3c6', orpiment, cinnabar, 'mirrors'),
  虎纹铠: arms.armour('#d99a3c', soot, cinnabarDark, 'bands', badge(beings.tiger())),
  百花战袍:
    arms.armour('#a83a52', orpiment, '#a83a52', 'cloth') +
    placed('translate(16 26) scale(.26)', nature.flower('#f0c3c8')) +
    placed('translate(56 66) scale(.24)', nature.flower('#f0c3c8')) +
    placed('translate(24 64) scale(.2)', nature.flower(orpiment)),
  狻猊铠: arms.armour('#a5562e', orpiment, malachite, 'scales', badge(beings.tiger('#f0c078'))),
  唐猊铠: arms.armour('#6b4a7a', gold, murex, 'plates', badge(beings.beast('#c198d3'))),
  金丝软甲: arms.armour('#e0b34a', cinnabar, cinnabar, 'chain'),
  白银狮子铠: arms.armour(snow, azurite, azurite, 'mirrors', badge(beings.tiger(shell))),
  玄武铠: arms.armour('#3a5a5c', orpiment, soot, 'scales', placed('translate(29 26) scale(.4)', riches.cutGem('#5fa888', 6))),
  麒麟铠: arms.armour('#d9a43a', cinnabar, malachite, 'scales', badge(beings.beast(malachite))),
  龙鳞铠: arms.armour('#3f9a72', orpiment, orpiment, 'scales', badge(beings.dragon('#e0b34a', cinnabar))),
  轩辕甲: arms.armour('#f0cc6a', cinnabar, murex, 'mirrors', badge(nature.sun())),
});

/**
 * Boots named after a power carry its sign through charged. The tiger, beast and dragon are placed
 * by hand instead, further left than charged would put them: the tiger's point (48, 48) lands at
 * about (69, 71).
 */
const shoes = row({
  草鞋: arms.sandal(),
  布鞋: arms.shoe('#5f7078', silk),
  麻履: arms.shoe('#b59a6a', woodDark),
  皮靴: arms.boot('#7a5232', ochreDark),
  短靴: arms.boot('#5b4634', cinnabar),
  长靴: arms.boot(soot, orpiment),
  快靴: arms.boot(azurite, shell),
  铁靴: arms.boot(iron, ironLight),
  战靴: arms.boot(cinnabarDark, orpiment),
  虎头靴: arms.boot('#c9822c', soot) + placed('translate(50 52) scale(.4)', beings.tiger()),
  踏雪靴: charged(arms.boot(snow, azurite), nature.snow()),
  追风靴: charged(arms.boot('#5f9a8c', shell), nature.wind(shell)),
  流云靴: charged(arms.boot('#6f97b8', shell), nature.cloud()),
  登云靴: charged(arms.boot(murex, orpiment), nature.cloud('#f6d98a', ochre)),
  凌波靴: charged(arms.boot('#2d7f95', shell), nature.drop()),
  赤焰靴: charged(arms.boot('#8d2a18', orpiment), nature.flame()),
  奔雷靴: charged(arms.boot('#4f4486', orpiment), nature.bolt()),
  乌金靴: arms.boot('#2c2a30', '#ffd878', '#b57a24'),
  麒麟靴: arms.boot('#c98f2c', malachite) + placed('translate(50 52) scale(.4)', beings.beast(malachite)),
  飞龙靴: arms.boot(malachiteDark, orpiment) + placed('translate(48 42) scale(.46)', beings.dragon('#f0c65a', cinnabar)),
});

/**
 * Makes one entry for each character of `numerals`, and all of them share the same drawing. With
 * '一二三' the name 神秘蹄铁 yields 神秘蹄铁1 to 神秘蹄铁3, and the second gets rising(1, 3) and 二. The spread
 * counts characters but `length` counts UTF-16 units; the two agree for these numerals, which take
 * one unit each.
 */
const graded = (name: string, numerals: string, emblem: Drawing): Things =>
  Object.fromEntries([...numerals].map((numeral, i) => [`${name}${i + 1}`, [emblem, rising(i, numerals.length), numeral] as const]));
/** What nobody has looked at closely yet: its shape in the dark. */
const unknown = (emblem: Drawing): Drawing => vessels.chestOpen(placed('translate(14 -14) scale(.7)', emblem));

/**
 * The five boxes share one transform, which brings the point (48, 48) of the content to about (48,
 * 19), high above the middle of the picture. On equal names a later spread replaces an earlier
 * entry, and in tab 5 this table in turn replaces entries of smiths.
 */
export const generalGear: Things = {
  莫邪: [beings.person('貂蝉'), 2],
  干将: [arms.swords(), 2],
  欧治子: [arms.hammer(orpiment), 3],
  天工: [beings.person('马钧'), 4],
  神匠: [beings.person('蒲元'), 4],
  魔匠: [vessels.cauldron('#6a4a7a'), 5],
  武力装备盒: [vessels.chestOpen(placed('translate(17 -12) scale(.64)', arms.sword())), 3],
  智力装备盒: [vessels.chestOpen(placed('translate(17 -12) scale(.64)', papers.book())), 3],
  体力装备盒: [vessels.chestOpen(placed('translate(17 -12) scale(.64)', riches.pendant())), 3],
  防御装备盒: [vessels.chestOpen(placed('translate(17 -12) scale(.64)', arms.armour())), 3],
  敏捷装备盒: [vessels.chestOpen(placed('translate(17 -12) scale(.64)', arms.boot())), 3],
  ...graded('神秘武器', '一二三四五六七', unknown(arms.sword('#59688a', '#59688a', '#59688a'))),
  ...graded('神秘兵书', '一二三四五六七', unknown(papers.slips('#59688a', '#7d8db0'))),
  ...graded('神秘物品', '一二三四五六七', unknown(vessels.gourd('#59688a', '#7d8db0'))),
  ...graded('神秘防具', '一二三四五六七', unknown(arms.helmet('#59688a', '#7d8db0', '#7d8db0'))),
  ...graded('神秘靴子', '一二三四五六七', unknown(arms.boot('#59688a', '#7d8db0'))),
  ...weapons,
  ...books,
  ...things,
  ...armours,
  ...shoes,
};

/** What the names of horse gear tell: the stuff it is made of or the power in it. */
const stuffs: [word: string, colour: string, trim: string, power?: Drawing][] = [
  ['生铁', '#7a6a60', ironLight],
  ['鏖战', cinnabarDark, orpiment],
  ['精钢', '#9fb0ba', shell],
  ['踏雪', snow, azurite, nature.snow()],
  ['追风', '#6fae9c', shell, nature.wind(shell)],
  ['赤焰', flameRed, orpiment, nature.flame()],
  ['奔雷', thunder, orpiment, nature.bolt()],
  ['玄铁', dark, silver],
  ['麒麟', '#d9a43a', malachite, beings.beast(malachite)],
  ['飞龙', '#3f9a72', orpiment, beings.dragon('#f0c65a', cinnabar)],
  ['藤条', '#a5823f', malachite],
  ['牛皮', '#7a5232', ochre],
  ['皮', '#7a5232', ochre],
  ['木', woodLight, wood],
  ['布', '#8f5a5a', silk],
  ['铜', bronze, cinnabar],
  ['铁', iron, ironLight],
  ['银', silver, azurite],
  ['金', orpiment, cinnabar],
];

/**
 * The position is the kind of gear less one, so the order has to follow the kinds in
 * horseEquipment. The horse takes an object, hence the wrapper that gives it the same two
 * parameters as the others.
 */
const horsePieces: ((colour: string, trim: string) => Drawing)[] = [
  arms.horseshoe,
  arms.whip,
  arms.saddle,
  (colour, trim) => beings.horse({ coat: '#8d4a26', mane: soot, armour: colour, bridle: trim }),
  arms.stirrup,
];

/**
 * The count given to rising is a fixed 10 and does not follow the length of the list.
 */
const horseRow = (kind: number): Things =>
  Object.fromEntries(
    horseEquipment[kind].map((name, i) => {
      // No word in stuffs is the beginning of another, so a name matches one row at most: 生铁 at
      // the start finds its own row and not that of 铁. A new word that shares its beginning with
      // another must stand after the longer one. The `!` only quiets the type checker; a name
      // without a matching word throws here while the module loads.
      const [, colour, trim, power] = stuffs.find(([word]) => name.startsWith(word))!;
      // Kinds count from 1 and the array from 0, so kind 3 draws a saddle. The sign of a power is
      // added only for stuffs that have a fourth value.
      const piece = horsePieces[kind - 1](colour, trim);
      return [name, [power ? charged(piece, power) : piece, rising(i, 10)] as const];
    }),
  );

/**
 * The kinds 1 to 5 in the last spread match the five functions in horsePieces. A sixth kind needs
 * both a function there and its number here.
 */
export const horseGear: Things = {
  伯乐: [beings.person('司马徽'), 2],
  坐骑名片: [papers.token('骑', silver), 3],
  怒气丹: [vessels.elixir(cinnabar), 2],
  驯马高手: [beings.person('马超'), 3],
  坐骑匣子: [vessels.chestOpen(placed('translate(17 -12) scale(.64)', arms.horseshoe())), 2],
  坐骑宝匣: [vessels.chestOpen(placed('translate(17 -12) scale(.64)', arms.saddle(cinnabarDark))), 4],
  打孔钻: [arms.drill(), 2],
  金刚钻: [arms.drill(azurite, orpiment), 3],
  阴阳镜: [riches.mirror(orpiment) + placed('translate(24 18) scale(.5)', places.yinYang()), 3],
  未知钻石: [riches.wrapped(azurite), 3],
  ...graded('神秘蹄铁', '一二三', unknown(arms.horseshoe('#59688a'))),
  ...graded('神秘马鞭', '一二三', unknown(arms.whip('#59688a', '#7d8db0'))),
  ...graded('神秘马鞍', '一二三', unknown(arms.saddle('#59688a', '#7d8db0'))),
  ...graded('神秘马铠', '一二三', unknown(arms.armour('#59688a', '#7d8db0', '#59688a'))),
  ...graded('神秘马镫', '一二三', unknown(arms.stirrup('#59688a'))),
  ...[1, 2, 3, 4, 5].reduce((all, kind) => ({ ...all, ...horseRow(kind) }), {}),
};

/** What a wing is made of, and its feathers' edge. */
export const wingColours: [string, string][] = [
  [shell, azurite],
  ['#6fb0a0', shell],
  [flameRed, orpiment],
  ['#a5d8e6', azurite],
  [thunder, orpiment],
  ['#3d3548', '#a873c0'],
  ['#e0702c', '#ffe08a'],
  ['#fff6dc', orpiment],
  ['#d9a43a', malachiteDark],
  ['#3f9a72', '#ffe08a'],
];
/**
 * The i-th name takes the i-th pair of wingColours. There are ten pairs, so an eleventh name would
 * spread undefined and stop the module from loading.
 */
export const wingItems: Things = Object.fromEntries(wings.map((name, i) => [name, [beings.wings(...wingColours[i]), rising(i, 10)] as const]));

/** Steel, guard and grip of each sword. */
export const blades: [string, string, string][] = [
  ['#e08a6a', orpiment, cinnabarDark],
  ['#a9c3cb', silver, azurite],
  ['#8fa8d9', orpiment, azuriteDark],
  ['#d9c08a', cinnabar, soot],
  ['#d5b4e0', orpiment, murex],
  ['#bfd9c3', bronze, malachiteDark],
  ['#f0ead9', azurite, shell],
  ['#c9dfe6', '#c9dfe6', azuriteDark],
  ['#5b5f70', orpiment, soot],
  ['#ffe08a', cinnabar, orpiment],
];
/**
 * Names and blades are matched by index, and there are ten blades. The dipper belongs to index 2,
 * the third name, and would pass to another sword if the list were reordered. It is added outside
 * the turned group, so the sword leans by 45 degrees while the dipper stays upright.
 */
export const godSwords: Things = Object.fromEntries(
  swords.map((name, i) => [
    name,
    [
      placed('rotate(45 48 48)', arms.sword(...blades[i])) + (i === 2 ? placed('translate(54 52) scale(.44)', nature.dipper()) : ''),
      rising(i, 10),
    ] as const,
  ]),
);
