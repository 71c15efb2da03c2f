import * as animals from '../emblems/animals.ts';
import * as arms from '../emblems/arms.ts';
import * as beings from '../emblems/beings.ts';
import * as music from '../emblems/music.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as riches from '../emblems/riches.ts';
import * as vessels from '../emblems/vessels.ts';
import { ball, bold, ring, sign } from '../emblems/bold.ts';
import { disc, drawn, fill, placed, type Drawing } from '../paint.ts';
import {
  azurite,
  azuriteDark,
  cinnabar,
  gold,
  goldLight,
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

const study = row({
  湖笔: papers.brush(),
  徽墨: papers.inkStick(),
  宣纸: papers.paper(),
  端砚: papers.inkStone(),
  笔洗: vessels.bowl('#7fb0b8', '#cfe6ea'),
  镇纸: on(0, 10, 1, animals.turtle('#8a6a3c')) + bold('M4 90H92V97H4Z', woodDark, 2),
  古棋谱: papers.goBoard(),
  琴谱: papers.book(murex, '琴谱'),
  兰亭帖: papers.painting(['兰', '亭', '序'].map((word, i) => sign(word, 70 - i * 22, 42, 22)).join('') + drawn('M26 62H72M26 68H60', soot, 2)),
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

const celadon = '#8fb8a0';
const clay = '#b0673a';
const pottery = row({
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
  后母鼎: vessels.squareCauldron(),
});

const menagerie = row({
  金蟾: animals.toad(),
  玉兔: animals.rabbit(),
  灵龟: animals.turtle(),
  穿山甲: animals.pangolin(),
  金雕: animals.eagle(),
  白鹤: animals.crane(),
  神牛: animals.ox(),
  铁甲兽: beings.beast('#6f7478', '#a9afb0'),
  火狐: animals.fox(),
  雪豹: animals.leopard(),
  金丝猴: animals.monkey(),
  孔雀: animals.peacock(),
  梅花鹿: animals.deer(),
  白象: animals.elephant('#f0ede2'),
  玄鸟: animals.swallow(),
  四灵图: papers.painting(
    on(12, 26, 0.3, beings.dragon()) +
      on(54, 26, 0.3, beings.tiger(shell)) +
      on(12, 48, 0.28, animals.bird(cinnabar, orpiment)) +
      on(54, 46, 0.3, animals.turtle(soot)),
  ),
});

/** A star of the dipper: the sign, its light and its place. */
const star = (place: number): Drawing =>
  nature.dipper() +
  [
    [15, 36],
    [32, 29],
    [47, 38],
    [60, 47],
    [57, 66],
    [78, 70],
    [82, 49],
  ]
    .filter((_, i) => i === place)
    .map(([x, y]) => nature.spark(x, y, 22))
    .join('');
const heavenly = row({
  玉衡: star(4),
  开阳: star(5),
  摇光: star(6),
  天枢: star(0),
  天璇: star(1),
  天玑: star(2),
  天权: star(3),
  九鼎图: papers.painting(on(14, 27, 0.44, vessels.cauldron()) + on(44, 27, 0.44, vessels.cauldron('#b08a4a'))),
  昆仑玉: nature.ore('#a9d9bf'),
  蟠桃: nature.peach(),
  人参果: nature.ginseng(),
  甘露瓶: vessels.vase('#f0ede2') + drawn('M48 8Q40 -4 26 -2M48 8Q58 -6 72 -2', malachite, 4),
  聚宝盆: vessels.treasureBowl(),
  定海珠: riches.pearl('#4f9ac4') + drawn('M2 88q8 -8 16 0t16 0t16 0t16 0t16 0t12 0', '#a5d3de', 5),
  番天印: riches.seal('#d9a43a', '天'),
  乾坤圈:
    ring(48, 48, 34, soot, 17) +
    ring(48, 48, 34, orpiment, 11) +
    ring(48, 48, 37, goldLight, 2.4) +
    [0, 90, 180, 270].map((turn) => placed(`rotate(${turn} 48 48)`, ball(48, 14, 6, cinnabar, 2))).join(''),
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
  飞升神水: [vessels.vase('#a5d3de', sign('神', 48, 60, 30, azuriteDark)), 5],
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
  ...study,
  ...instruments,
  ...pottery,
  ...bronzes,
  ...menagerie,
  ...heavenly,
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
  筑城令: [papers.token('筑', orpiment), 4, '城'],
  搬迁队: [places.cart('#c98f50'), 1],
  群雄城: [onTile(town(3, { roof: '#9c3526' })), 3],
  ...Object.fromEntries(
    looks.flatMap((name, i): [string, Thing][] => [
      [name, [onTile(costumes[i](2)), 4]],
      [`${name}·永恒`, [onTile(costumes[i](3)), 5, '恒']],
    ]),
  ),
};
