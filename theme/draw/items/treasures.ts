import * as animals from '../emblems/animals.ts';
import * as arms from '../emblems/arms.ts';
import * as beings from '../emblems/beings.ts';
import * as music from '../emblems/music.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as plants from '../emblems/plants.ts';
import * as riches from '../emblems/riches.ts';
import * as vessels from '../emblems/vessels.ts';
import { ball, bold, ring, sign } from '../emblems/bold.ts';
import { disc, drawn, fill, placed, type Drawing } from '../paint.ts';
import {
  azurite,
  azuriteDark,
  cinnabar,
  gold,
  malachite,
  malachiteDark,
  malachiteLight,
  murex,
  ochre,
  orpiment,
  shell,
  soot,
  wood,
  woodDark,
} from '../palette.ts';
import { costumes, town } from '../towns.ts';
import { rising, telling, type Quality, type Thing, type Things } from './tile.ts';

const { bronze } = vessels;
const on = (x: number, y: number, size: number, thing: Drawing): Drawing => placed(`translate(${x} ${y}) scale(${size})`, thing);
const row = (things: Record<string, Drawing>): Things =>
  Object.fromEntries(
    Object.entries(things).map(([name, emblem], i, all) => [name, [emblem, rising(i, all.length), telling(name, Object.keys(things))] as const]),
  );
/** Cast from bronze or fired from clay, on a foot of its own. */
const onFoot = (thing: Drawing, colour = bronze): Drawing => on(8, -2, 0.84, thing) + bold('M12 80H84L90 92H6Z', colour);

const jewels = row({
  珍珠: riches.pearl(),
  珊瑚: nature.coral(),
  琥珀: riches.pearl('#d98a2c') + drawn('M42 44l12 10M54 42l-10 14M40 52l16 -2', '#5a2d0c', 3),
  玛瑙: ball(48, 48, 40, '#b0432e') + ring(48, 48, 31, '#f0c9a0', 4) + ring(48, 48, 21, '#e08a5a', 5) + disc(48, 48, 11, '#f5e2c8'),
  翡翠: riches.jade('#3f9a72', 15),
  水晶: nature.crystals('#d9ecf2'),
  猫眼石: ball(48, 48, 40, '#a5862c') + fill('M48 10Q60 48 48 86Q36 48 48 10Z', '#f6f0c0') + fill('M48 12Q53 48 48 84Q43 48 48 12Z', soot),
  鸡血石: riches.seal('#b5312a', '血'),
  孔雀石: ball(48, 48, 40, '#2f8a6a') + ring(44, 44, 30, '#86d3ae', 4) + ring(42, 42, 20, '#1f5f4a', 4) + ring(40, 40, 10, '#86d3ae', 4),
  羊脂玉: riches.pendant('#f5f0e0', '羊', ochre),
  田黄石: riches.seal('#d9a43a', '田'),
  紫水晶: nature.crystals('#a873c0'),
  祖母绿: riches.cutGem('#2f9a6a', 8),
  蓝宝石: riches.cutGem('#2d6fb0', 6),
  红宝石: riches.cutGem('#c9283a', 8),
  夜光璧: riches.jade('#b5ecd8') + drawn('M48 2V-6M84 14L91 7M12 14L5 7', shell, 4),
});

const wines = row({
  米酒: vessels.bowl('#b0673a', '#f5f0e0'),
  青梅酒: vessels.jar('#5f8f6a', '梅', ochre) + ball(82, 84, 9, malachiteLight, 2) + ball(70, 88, 8, malachiteLight, 2),
  菊花酒: vessels.vase('#f0ede2', on(29, 44, 0.4, nature.flower(orpiment))),
  桂花酒: vessels.gourd(orpiment, malachite),
  桃花酿: vessels.vase('#f0ede2', on(29, 44, 0.4, nature.flower('#e89a9a'))),
  梨花白: vessels.ewer('#f5f0e0'),
  竹叶青: vessels.vase('#d9e6c8', on(30, 40, 0.4, plants.bamboo())),
  椒柏酒: vessels.cup('#9a4a2c'),
  屠苏酒: vessels.jar('#8a3a2c', '屠', orpiment),
  松醪酒: vessels.vase('#6b4a30', on(28, 42, 0.42, nature.tree(malachite))),
  葡萄酒: on(-8, 0, 0.86, vessels.cup()) + on(46, 44, 0.56, plants.grapes()),
  桑落酒: vessels.jar('#4a5f7a', '桑', malachite),
  兰陵酒: vessels.ewer(orpiment),
  九酝酒: vessels.jue(),
  千日醉: vessels.jar(soot, '醉'),
  琼浆玉液: vessels.vase('#a9d9bf', on(27, 40, 0.44, nature.cloud())),
});

const instruments = row({
  竹笛: music.flute(),
  洞箫: music.flute('#7a5a2c', true),
  古筝: music.zither(wood, true),
  琵琶: places.lute(),
  胡琴: music.fiddle(),
  编钟: music.chimes(),
  石磬: music.stoneChime(),
  陶埙: music.ocarina(),
  芦笙: music.pipes(),
  扬琴: music.dulcimer(),
  云锣: music.gongs(),
  锦瑟: music.zither('#a5482e', true),
  箜篌: music.harp(),
  绿绮琴: music.zither(malachiteDark),
  号钟琴: music.zither(soot),
  焦尾琴: music.zither(woodDark) + on(50, 38, 0.46, nature.flame()),
});

const paintings = row({
  荷花图: papers.painting(on(26, 26, 0.46, nature.lotus())),
  游鱼图: papers.painting(on(16, 26, 0.4, nature.fish()) + on(42, 44, 0.34, nature.fish(soot))),
  墨竹图: papers.painting(on(25, 25, 0.5, plants.bamboo())),
  寒梅图: papers.painting(
    drawn('M20 72Q34 58 44 56Q58 50 74 32M44 56Q40 44 44 34', woodDark, 4) +
      on(32, 24, 0.24, nature.flower()) + on(54, 34, 0.26, nature.flower()) + on(24, 46, 0.22, nature.flower()),
  ),
  双燕图: papers.painting(on(14, 26, 0.36, animals.swallow()) + on(44, 38, 0.36, animals.swallow())),
  月兔图: papers.painting(ball(62, 38, 12, '#f6e3a4', 2) + on(18, 36, 0.38, animals.rabbit('#e3d3b0'))),
  戏猿图: papers.painting(on(25, 27, 0.48, animals.monkey())),
  白象图: papers.painting(on(25, 27, 0.48, animals.elephant())),
  孔雀图: papers.painting(on(25, 27, 0.48, animals.peacock())),
  八骏图: papers.painting(on(16, 24, 0.54, beings.horse()) + on(42, 24, 0.54, beings.whiteHorse())),
  百鸟图: papers.painting(
    on(14, 24, 0.38, animals.bird(cinnabar, orpiment)) +
      on(50, 22, 0.36, animals.bird(azurite, malachite)) +
      on(32, 42, 0.34, animals.bird(orpiment, cinnabar)),
  ),
  山水图: papers.painting(
    fill('M14 70L28 36L38 56L54 30L70 60L76 52L84 70Z', malachite) +
      fill('M54 30L62 45L50 48L46 43Z', azurite) +
      drawn('M16 72Q40 64 80 72', azurite, 3),
  ),
  猛虎图: papers.painting(on(24, 27, 0.48, beings.tiger())),
  仕女图: papers.painting(on(25, 27, 0.48, beings.lady())),
  松鹤图: papers.painting(on(12, 26, 0.46, nature.tree(malachiteDark)) + on(46, 26, 0.46, animals.crane())),
  九龙图: papers.painting(on(14, 26, 0.46, beings.dragon()) + on(46, 26, 0.46, beings.dragon(cinnabar))),
});

const celadon = '#8fb8a0';
const clay = '#b0673a';
const porcelain = row({
  陶罐: vessels.pot(clay),
  彩陶盆: vessels.bowl(clay, '#e0b07a') + drawn('M12 52L24 64L36 54L48 66L60 54L72 64L84 52', soot, 3.4),
  黑陶杯: vessels.cup('#4a4244'),
  青瓷碗: vessels.bowl(celadon, '#d9ecdf'),
  虎子壶: onFoot(beings.tiger(celadon), celadon),
  鸮尊: vessels.owl(),
  鱼纹瓶: vessels.vase('#e6dcc3', on(28, 46, 0.42, nature.fish(azurite))),
  龟形砚: animals.turtle('#5b5562'),
  青瓷灯: vessels.oilLamp(),
  莲花尊: vessels.vase(celadon, on(26, 44, 0.46, nature.lotus('#d9ecdf'))),
  鸡首壶: vessels.ewer(celadon),
  魂瓶: vessels.vase('#a5823f', on(31, 40, 0.36, places.pagoda(2, malachite))),
  谷仓罐: vessels.granary(),
  青瓷羊: animals.sheep(celadon, '#d9ecdf'),
  战马俑: animals.horseFigure('#c08a5a', malachiteDark),
  将军俑: onFoot(beings.person('韩信'), '#c08a5a'),
});

const bronzes = row({
  七金之鼎: vessels.cauldron('#b08a4a'),
  铜雀: animals.bird(bronze, '#98a97a', bronze),
  铜盾: ball(48, 48, 42, bronze) + ring(48, 48, 31, '#b5c294', 3) + ball(48, 48, 13, orpiment),
  铜龟: animals.turtle(bronze),
  铜马: animals.horseFigure(bronze),
  铜灯: vessels.oilLamp(),
  铜壶: vessels.vase(bronze, drawn('M26 52Q48 62 70 52M24 62Q48 72 72 62', '#4a5a36', 3)),
  铜爵: vessels.jue(),
  铜鹤: onFoot(animals.crane('#98a97a', bronze)),
  铜镜台: riches.mirror('#b08a4a'),
  铜车: places.cart('#98a97a'),
  铜剑: arms.pair(arms.sword('#9aa86a', '#b08a4a', wood)),
  铜鼓: vessels.bronzeDrum(),
  错金炉: vessels.incense('#5f6f4a') + drawn('M20 56Q34 64 48 56Q62 64 76 56', orpiment, 3.4),
  四羊尊: vessels.ramVessel(),
  后母戊鼎: vessels.squareCauldron(),
});

const herbs = row({
  甘草: nature.logs('#c9a05a'),
  枸杞: plants.berries(),
  黄菊: nature.flower(orpiment),
  穿山甲: animals.pangolin(),
  当归: nature.herb(malachite, shell),
  龟甲: nature.tortoiseshell(),
  牛黄: ball(48, 48, 38, '#c98a2c') + ring(44, 46, 26, '#e8b85a', 4) + ring(42, 44, 15, '#a5682a', 4),
  麝香: vessels.sachet(),
  何首乌: nature.ginseng('#8a5a3c'),
  鹿茸: nature.coral('#b98a5a'),
  犀角: plants.horn(),
  冬虫夏草: plants.cordyceps(),
  雪莲: nature.lotus('#dbe9ee'),
  灵芝: nature.lingzhi(),
  人参: nature.ginseng(),
  还魂草: nature.herb(malachiteLight, orpiment) + nature.spark(76, 22, 16),
});

const numerals = '一二三四五六七';
const channels: [string, (readonly [number, number])[]][] = [
  [
    '任脉',
    [
      [48, 24],
      [48, 38],
      [48, 50],
      [48, 62],
    ],
  ],
  [
    '督脉',
    [
      [48, 12],
      [48, 30],
      [48, 46],
      [48, 64],
    ],
  ],
  [
    '冲脉',
    [
      [42, 24],
      [42, 44],
      [44, 60],
      [42, 80],
    ],
  ],
  [
    '带脉',
    [
      [37, 54],
      [44, 57],
      [52, 57],
      [59, 54],
    ],
  ],
  [
    '小周天',
    [
      [48, 10],
      [40, 36],
      [40, 56],
      [48, 64],
      [56, 56],
      [56, 36],
      [48, 12],
    ],
  ],
];

const chestOf = (thing: Drawing): Drawing => vessels.chestOpen(on(17, -12, 0.64, thing));
export const rare: Things = {
  古书箱: [chestOf(papers.book()), 3],
  飞升神药: [vessels.vase('#a5d3de', sign('神', 48, 60, 30, azuriteDark)), 5],
  飞升魔药: [vessels.vase('#7a4d86', sign('魔', 48, 60, 30, shell)), 5],
  升级魔珠: [riches.pearl('#9a6ab5'), 4],
  仙丹: [vessels.elixir(orpiment), 4],
  捆仙索: [arms.rope(), 2],
  机关: [places.cog(), 2],
  双重机关: [on(-4, 20, 0.72, places.cog()) + on(36, -6, 0.62, places.cog(gold)), 4],
  ...Object.fromEntries(
    channels.flatMap(([name, points], i): [string, Thing][] => [
      [`${name}铜人`, [beings.figurine('#c98f4a', points), 4]],
      [`${name}铜像`, [beings.figurine(bronze, points), (i > 3 ? 3 : 2) as Quality]],
    ]),
  ),
  ...Object.fromEntries([...numerals].map((numeral, i) => [`藏宝图${i + 1}`, [papers.treasureMap(), rising(i, 7), numeral] as const])),
  ...Object.fromEntries(
    [...numerals].map((numeral, i) => [
      `未知珍宝${i + 1}`,
      [riches.wrapped(['#c08a5a', malachite, azurite, cinnabar, murex, ochre, soot][i]), rising(i, 7), numeral] as const,
    ]),
  ),
  ...Object.fromEntries(
    [...numerals].map((numeral, i) => [
      `鉴定珠${i + 1}`,
      [riches.pearl(['#d9cdb4', malachiteLight, '#7db4d2', '#e0644a', '#c198d3', orpiment, '#ffe7a3'][i]), rising(i, 7), numeral] as const,
    ]),
  ),
  ...jewels,
  ...wines,
  ...instruments,
  ...paintings,
  ...bronzes,
  ...herbs,
  ...porcelain,
};

/** The looks that a town can have, in the order of their pictures on the map. */
const looks = [
  '欧式城堡',
  '黄金城',
  '龙之城',
  '黑暗城堡',
  '战神之城',
  '琉璃宝塔',
  '麒麟之城',
  '钢铁城',
  '凤凰城',
  '白帝城',
  '水晶城',
  '望阙城',
  '通天塔',
];
const onTile = (thing: Drawing): Drawing => on(48, 66, 1.12, thing);
export const cities: Things = {
  建筑队: [arms.pair(arms.hammer()), 2],
  城池名片: [papers.token('城'), 2],
  飞行旗: [arms.flag(azurite, '飞'), 3],
  飞行包: [vessels.bag(azurite, on(23, 35, 0.52, arms.flag(cinnabar, '飞'))), 4, '包'],
  主城令: [papers.token('主', orpiment), 4, '城'],
  搬迁队: [places.cart('#c98f50'), 1],
  群雄城: [onTile(town(3, { roof: '#9c3526' })), 3],
  ...Object.fromEntries(
    looks.flatMap((name, i): [string, Thing][] => [
      [name, [onTile(costumes[i](2)), 4]],
      [`${name}·永恒`, [onTile(costumes[i](3)), 5, '恒']],
    ]),
  ),
};
