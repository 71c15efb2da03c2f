/*
 * Builds the whole catalogue of items as one flat list when the module loads. Short tuples of
 * type, name, price and text go through tab, which works out order, picture and sale flags, then
 * lays the defaults, the tab's shared fields and the item's own fields over them, the later
 * winning. Names, texts and numbers of skills, beasts, equipment and guide books come from the
 * tables that define them, so a change there shows here too. The helpers are constants called at
 * load time, so each must stand above the first table that uses it.
 */
import type { PropRule } from '../../src/rules/records/index.ts';
import { beasts } from '../beasts.ts';
import { generalPieces, horsePieces, kindNames } from '../equipment.ts';
import { bestGem, diamondsFrom, gems, gemsFrom, guides, materials } from '../materials.ts';
import { treasures } from '../treasures.ts';
import { swords, wings } from '../wings.ts';
import recipes from './equip_merge.ts';
import { beastItem } from './pet_condition.ts';
import skills, { skillBook } from './skill_condition.ts';
import uniqueSkills from './unique_skill_condition.ts';

/** What an item costs in ingots; 0 for what the shop does not sell. */
type Item = [type: number, name: string, price: number, about: string, more?: Partial<PropRule>];

/**
 * Spread after the computed fields, so a key such as nPic or nCanBuy added here would overwrite
 * what tab has just worked out for each item.
 */
const plain = { nSubKind: 0, nPropKind: 0, nTime: 0, nBag: 0, nHide: 0, nOutput: '' };

/** The items of one tab of shop and bag, in the order of the shop. */
const tab = (nKind: number, items: Item[], same: Partial<PropRule> = {}): PropRule[] =>
  items.map(([nType, strName, nPrice, strIntro, more], i) => ({
    nType, strName, strIntro, nPrice, nKind, nPic: nType, nOrder: i + 1, nOrder2: nType, nGold: nPrice > 0 && nPrice <= 50 ? 1 : 0, nCanBuy: nPrice > 0 ? 1 : 0, ...plain, ...same, ...more,
  }));

/**
 * The length is in hours: 168 is seven days, 720 thirty, 8760 a year. Where nPropKind is needed as
 * well, callers spread this into a larger object.
 */
const hours = (nTime: number, nOutput = ''): Partial<PropRule> => ({ nTime, nOutput });
/** Takes off a running task so many hours, drawn between the two. */
const speedsUp = (nPropKind: number, least: number, most: number): Partial<PropRule> => ({ nPropKind, nOutput: `${least}-${most}` });
/** Holds other items, each with its number. */
const holds = (...items: [type: number, num: number][]): Partial<PropRule> => ({ nOutput: items.map((item) => item.join('_')).join('|') });
/**
 * Adds the bag flag to the contents: pack([34, 2], [22, 3]) yields nBag 1 and nOutput "34_2|22_3".
 * The battle offers use holds alone and so keep nBag 0.
 */
const pack = (...items: [type: number, num: number][]): Partial<PropRule> => ({ nBag: 1, ...holds(...items) });

/**
 * A row's place sets its shop order, so moving one reorders the shop while its type stays its
 * identity. Prices of 1 to 50 also set nGold: item 9 at 5 gets both flags, item 40 at 100 can be
 * bought but has nGold 0, and a price of 0 clears both. The three refining stones share nPropKind
 * 87 and differ in nOutput.
 */
const lords = tab(1, [
  [4, '月光宝盒', 30, '更换君主头像，或举行一次选秀。'],
  [40, '君主名片', 100, '使用后可更改君主的名字。'],
  [43, '传音符', 2, '喊话、给联盟写信、瞬达军队、观战和探听珍宝时使用。'],
  [41, '小传音包', 18, '内有10个传音符。', pack([43, 10])],
  [42, '大传音包', 80, '内有50个传音符。', pack([43, 50])],
  [9, '升级灵珠', 5, '武将进阶、升级装备和翅膀时使用。'],
  [8, '招贤榜', 10, '张贴后，酒馆立即来一批新的武将。'],
  [133, '名将卡', 60, '使用后，酒馆来的武将中必有名将。'],
  [38, '伯乐', 10, '使用后，马市立即来一批新的坐骑。'],
  [7, '武将名片', 50, '使用后可更改武将的名字。'],
  [203, '炼化石', 20, '炼化装备时，成功几率提升5%。', { nPropKind: 87, nOutput: '5' }],
  [204, '炼化魔石', 50, '炼化装备时，成功几率提升15%。', { nPropKind: 87, nOutput: '15' }],
  [205, '炼化神石', 100, '炼化装备时，成功几率提升30%。', { nPropKind: 87, nOutput: '30' }],
  [93, '交易证', 5, '在商会购买装备时使用。'],
  [94, '交易包', 45, '内有10个交易证。', pack([93, 10])],
  [34, '红礼盒', 20, '打开可获得一件宝物。'],
  [35, '蓝礼盒', 40, '打开可获得一件稀有宝物。'],
  [36, '金礼盒', 80, '打开可获得一件珍贵宝物。'],
  [216, '神秘礼盒', 120, '谁也不知道里面装着什么。'],
  [104, '聚宝盒', 50, '打开可获得一件装备或宝物。'],
  [106, '锦囊', 30, '打开可获得一件战争谋略宝物。'],
  [65, '钓鱼竿', 10, '在御花园钓鱼时使用。'],
  [135, '金周卡', 100, '7天内增加经验、战力和建筑队列。', hours(168)],
  [137, '金月卡', 300, '30天内增加经验、战力和建筑队列。', hours(720)],
  [136, '金年卡', 2400, '365天内增加经验、战力和建筑队列。', hours(8760)],
  [153, '特赦令', 0, '去除红名状态。'],
  [72, '双倍经验', 30, '4小时内，武将获得双倍经验。', hours(4, '2')],
  [73, '双倍声望', 30, '4小时内，战争获得双倍声望。', hours(4, '2')],
  [193, '飞鸽信使', 10, '向其他君主赠送珍宝、装备或坐骑时使用。'],
  [224, '元宝券', 0, '与激活令一同使用，可兑换元宝。', { nOutput: '100' }],
  [225, '激活令', 0, '激活元宝券，获得10元宝。', { nOutput: '10' }],
  [112, '新手包', 0, '新手主公的见面礼。', pack([34, 2], [22, 3], [23, 3], [29, 2], [43, 10])],
  [999, '新人王', 0, '赠予初露锋芒的主公。', pack([35, 2], [30, 3], [22, 5])],
  [998, '大领主包', 0, '赠予城池众多的主公。', pack([36, 2], [6, 3], [138, 2])],
  [997, '招兵包', 0, '招兵买马，一应俱全。', pack([29, 10], [8, 5])],
  [996, '鉴定包', 0, '鉴定神秘装备所需的工匠。', pack([242, 3], [243, 2], [244, 1])],
  [995, '召唤兽包', 0, '内有召唤兽和灵丹。', pack([7501, 1], [121, 5])],
  [994, '月光包', 0, '内有月光宝盒。', pack([4, 5])],
  [993, '神医包', 0, '内有丹药和大夫。', pack([52, 20], [13, 3], [222, 1])],
  [992, '将军盒', 0, '连续上线30天的厚礼。', pack([133, 1], [36, 3], [31, 5])],
  [991, '俸禄包', 0, '朝廷发放的俸禄。', pack([21, 1], [138, 1])],
  [990, '校尉福利包', 0, '校尉以上官职的福利。', pack([34, 3], [52, 5])],
  [989, '将军福利包', 0, '将军以上官职的福利。', pack([35, 3], [30, 5])],
  [988, '郡王福利包', 0, '郡王以上官职的福利。', pack([36, 3], [31, 5])],
  [227, '将魂礼包', 20, '武将觉醒时使用。'],
]);

/**
 * nPropKind names the sort of task an item works on and is not an item type: 52 is the forge here,
 * while item 52 is a pill for generals. The form of nOutput varies even within one kind: the pills
 * of kind 25 hold a range such as "4-6", but item 148 holds a plain "1000000". The largest amount,
 * 6100000000, does not fit in 32 bits.
 */
const speedUps = tab(2, [
  [22, '建筑草图', 8, '建筑时间减少1到2小时。', speedsUp(22, 1, 2)],
  [49, '建筑残卷', 0, '建筑时间减少半小时到1小时。', speedsUp(22, 0, 1)],
  [56, '建筑小包', 60, '内有10张建筑残卷。', pack([49, 10])],
  [23, '科技草图', 8, '科技研究时间减少1到2小时。', speedsUp(23, 1, 2)],
  [50, '科技残卷', 4, '科技研究时间减少半小时到1小时。', speedsUp(23, 0, 1)],
  [29, '募兵令', 10, '征召士兵的剩余时间减半。', speedsUp(24, 1, 1)],
  [28, '义兵令', 4, '征召士兵的时间减少1到2小时。', speedsUp(24, 1, 2)],
  [52, '小神丹', 4, '武将升级时间减少1到2小时。', speedsUp(25, 1, 2)],
  [59, '小神丹包', 36, '内有10颗小神丹。', pack([52, 10])],
  [30, '凝神丹', 16, '武将升级时间减少4到6小时。', speedsUp(25, 4, 6)],
  [31, '元神丹', 40, '武将升级时间减少12到18小时。', speedsUp(25, 12, 18)],
  [48, '天神丹', 75, '武将升级时间减少24到36小时。', speedsUp(25, 24, 36)],
  [148, '经验球', 100, '武将立即获得100万经验。', { nPropKind: 25, nOutput: '1000000' }],
  [222, '华佗神丹', 120, '24小时内，士兵回复率提升40%。', hours(24, '40')],
  [51, '精炼炉', 12, '冶炼场的生产时间减少2到4小时。', speedsUp(51, 2, 4)],
  [44, '锻鳞炉', 12, '锻造场的生产时间减少2到4小时。', speedsUp(52, 2, 4)],
  [45, '抄纸帘', 12, '造纸场的生产时间减少2到4小时。', speedsUp(53, 2, 4)],
  [46, '良工锯', 12, '工匠场的生产时间减少2到4小时。', speedsUp(54, 2, 4)],
  [102, '修理锤', 3, '修复一件武将装备的耐久度。', { nPropKind: 56 }],
  [103, '黄金锤', 10, '修复一件武将装备的耐久度，并提高耐久上限。', { nPropKind: 56 }],
  [143, '修理扳手', 3, '修复一件坐骑装备的耐久度。', { nPropKind: 227 }],
  [157, '黄金扳手', 10, '修复一件坐骑装备的耐久度，并提高耐久上限。', { nPropKind: 227 }],
  [24, '草料包', 6, '坐骑训练、翅膀升级和炼丹的时间减少1到2小时。', speedsUp(60, 1, 2)],
  [39, '仙草', 20, '坐骑训练、翅膀升级和炼丹的时间减少4到8小时，也是修仙的灵药。', speedsUp(60, 4, 8)],
  [92, '怒气丹', 5, '坐骑服用后24小时内，属性提升30%。', hours(24)],
  [14, '粮食天书', 20, '24小时内，粮食产量提升50%。', { ...hours(24, '50'), nPropKind: 14 }],
  [15, '木材天书', 20, '24小时内，木材产量提升50%。', { ...hours(24, '50'), nPropKind: 15 }],
  [16, '铁锭天书', 20, '24小时内，铁锭产量提升50%。', { ...hours(24, '50'), nPropKind: 16 }],
  [32, '黄金天书', 30, '24小时内，黄金税收提升50%。', { ...hours(24, '50'), nPropKind: 26 }],
  [33, '生产宝书', 50, '24小时内，粮食、木材和铁锭产量提升50%。', hours(24, '50')],
  [17, '生产天书', 280, '7天内，粮食、木材和铁锭产量提升50%。', hours(168, '50')],
  [18, '粮食包', 1, '获得200万粮食。', { nOutput: '2000000' }],
  [19, '木材包', 1, '获得200万木材。', { nOutput: '2000000' }],
  [20, '铁锭包', 1, '获得200万铁锭。', { nOutput: '2000000' }],
  [21, '黄金包', 1, '获得100万黄金。', { nOutput: '1000000' }],
  [138, '资源包', 1, '获得粮食、木材和铁锭各200万。', { nOutput: '2000000' }],
  [178, '资源打包', 10, '将城池中的1亿资源打包存放。'],
  [179, '大粮食包', 0, '获得1亿粮食。', { nOutput: '100000000' }],
  [180, '大木材包', 0, '获得1亿木材。', { nOutput: '100000000' }],
  [181, '大铁锭包', 0, '获得1亿铁锭。', { nOutput: '100000000' }],
  [182, '大黄金包', 0, '获得1亿黄金。', { nOutput: '100000000' }],
  [240, '二十一亿黄金', 0, '获得21亿黄金。', { nOutput: '2100000000' }],
  [241, '六十一亿资源', 0, '获得粮食、木材和铁锭共61亿。', { nOutput: '6100000000' }],
]);

/**
 * nOutput is mostly a percentage, but the two marching items count steps of 50%: "1" for 50% and
 * "2" for 100%. Items 96 and 159 hold a number of orders instead. Those used on setting out have
 * no nTime, as they serve a single march and not a span of hours.
 */
const stratagems = tab(3, [
  [37, '小免战', 15, '8小时内，其他玩家不能攻打您，您也不能发动战争。', hours(8)],
  [1, '免战牌', 40, '24小时内，其他玩家不能攻打您，您也不能发动战争。', hours(24)],
  [214, '分城免战', 20, '24小时内，其他玩家不能攻打您的分城，分城也不能发动战争。', hours(24)],
  [118, '尚方宝剑', 100, '24小时内，您与其他玩家不能互相攻打。', hours(24)],
  [215, '分城无敌', 50, '24小时内，您的分城与其他玩家不能互相攻打。', hours(24)],
  [55, '免除令', 10, '解除免战或尚方宝剑状态。'],
  [10, '战神祝福', 30, '12小时内，全军攻击力提升20%。', hours(12, '20')],
  [60, '战神之怒', 80, '12小时内，全军攻击力提升40%。', hours(12, '40')],
  [11, '盾神祝福', 30, '12小时内，全军防御力提升20%。', hours(12, '20')],
  [61, '盾神之怒', 80, '12小时内，全军防御力提升40%。', hours(12, '40')],
  [13, '随军大夫', 20, '12小时内，士兵回复率提升10%。', hours(12, '10')],
  [192, '救护队', 40, '36小时内，士兵回复率提升10%。', hours(36, '10')],
  [188, '救护车', 60, '8小时内，士兵回复率提升40%。', hours(8, '40')],
  [63, '医神扁鹊', 90, '12小时内，士兵回复率提升40%。', hours(12, '40')],
  [12, '木牛流马', 20, '12小时内，军队行军速度提升50%。', hours(12, '1')],
  [62, '西凉快马', 50, '12小时内，军队行军速度提升100%。', hours(12, '2')],
  [69, '云梯车', 30, '12小时内，攻城时攻击力提升30%。', hours(12, '30')],
  [71, '八卦阵', 30, '在来袭敌军的路上布下石阵，敌军可能因此撤退。'],
  [74, '草木皆兵', 20, '8小时内，敌人侦察时会高估您的兵力。', hours(8)],
  [75, '空城计', 20, '8小时内，敌人侦察时看不到您的兵力。', hours(8)],
  [76, '诱敌深入', 20, '8小时内，守城时攻击力提升30%。', hours(8, '30')],
  [77, '坚壁清野', 20, '8小时内，敌人不能掠夺您的资源。', hours(8)],
  [66, '孔明灯', 15, '出征时使用，战斗中智力提升20%。', { nOutput: '20' }],
  [67, '烈火箭', 15, '出征时使用，战斗中攻击力提升20%。', { nOutput: '20' }],
  [68, '投石车', 15, '出征时使用，攻城时攻击力提升30%。', { nOutput: '30' }],
  [100, '瞒天过海', 15, '出征时使用，敌人看不到来袭的军队。'],
  [70, '千里眼', 10, '立即侦察一座城池的兵力和物资。'],
  [95, '勇往直前', 10, '立即召回出征的军队。'],
  [97, '探马', 10, '探明来袭敌军的兵力。'],
  [96, '替天行道', 20, '当天增加10个讨伐令。', { nOutput: '10' }],
  [159, '替天讨伐', 90, '当天增加50个讨伐令。', { nOutput: '50' }],
  [109, '调兵遣将', 30, '24小时内，城池之间调兵立即到达。', hours(24)],
  [110, '调遣包月', 500, '30天内，城池之间调兵立即到达。', hours(720)],
  [121, '神兽灵丹', 15, '召唤兽升级和飞升时使用。'],
]);

/** What a material or treasure is good for. The last of its row makes no better one. */
const use = (kind: string, three: string, isBest: boolean): string => `装备合成${kind}，${isBest ? '配合10级指南书制造装备' : `${three}可合成更高级的${kind}`}。`;

/**
 * Each row holds a first type and its names. In a row starting at 100, type 103 reads index 3,
 * while a type outside the row reads undefined, which becomes an empty array and vanishes in
 * flatMap. The first hit is the name; a type found in no row yields undefined.
 */
const partName = (type: number): string => [...materials, gems].flatMap(([first, names]) => names[type - first] ?? [])[0];
/** What a guide book makes, and all that it takes besides. */
function guidance(book: number, craft: string, level: number): string {
  // Every guide book listed below needs a recipe with its number. Without one, find returns
  // undefined and taking it apart throws while the module loads, so no item at all would be
  // available.
  const { nMat, nMNum, nTreasure, nTNum, nGold } = recipes.find(({ nBook }) => nBook === book)!;
  // Gold is shown in units of ten thousand: 50000 reads 5万, and 25000 would read 2.5万.
  return `制造${level}级${craft}的指南书，另需${partName(nMat)}×${nMNum}、${partName(nTreasure)}×${nTNum}和黄金${nGold / 1e4}万。`;
}

/**
 * Just the first of each row has a price; the higher ones get 0 and with it nCanBuy 0. The last
 * index marks the best of a row, whose text speaks of making equipment and not of blending. A
 * guide book's craft is the first two characters of its name, and its ten levels take ten
 * consecutive numbers, each looked up in the recipes.
 */
const crafting = tab(4, [
  [3, '鲁班图纸', 20, '合成指南书时使用。'],
  ...materials.flatMap(([first, names]) => names.map((name, i): Item => [first + i, name, i ? 0 : 2, use('材料', '三份', i === names.length - 1)])),
  ...gems[1].map((name, i): Item => [gems[0] + i, name, i ? 0 : 5, use('珍宝', '三件', i === gems[1].length - 1)]),
  ...guides.flatMap(([first, name]) => Array.from({ length: 10 }, (_, i): Item => [first + i, `${name}${i + 1}`, i ? 0 : 10, guidance(first + i, name.slice(0, 2), i + 1)])),
]);

/**
 * Index 0 is grade one. Seven characters allow seven grades; a longer run of mystery items would
 * print undefined.
 */
const grades = '一二三四五六七';
/**
 * The step sets the direction of the numbers. Weapons for generals start at 1999 and go down to
 * 1993; the first horse kind starts at 1901 and goes up to 1903, so the two runs stay apart within
 * the same thousand.
 */
const secret = (name: string, first: number, count: number, step: number, nSubKind: number, about: string) =>
  Array.from({ length: count }, (_, i): Item => [first + step * i, `${name}${i + 1}`, 0, `${grades[i]}阶神秘装备，${about}`, { nSubKind }]);

/**
 * The inner lists of numbers are matched to the names by index, because the fifth of each falls
 * outside the run: 125 to 128, then 189. Adding a name means adding its number at the same place.
 * The six craftsmen cost 10, 40, 90, 160, 250 and 360. A piece of rank 3 is worn from level 15,
 * and rank 0 is lifted to level 1.
 */
const forGenerals = tab(5, [
  [5701, '打孔锤', 20, '在武将装备上开孔。'],
  [5704, '金刚锤', 20, '卸除武将装备上的宝石。'],
  [5703, '照妖镜', 20, '鉴定未知宝石。'],
  [5702, '未知宝石', 0, '用照妖镜鉴定后，可得到一颗宝石。'],
  [119, '飞升神药', 500, '武将飞升为神将时使用。'],
  [166, '飞升魔药', 500, '武将飞升为魔将时使用。'],
  ...['任脉', '督脉', '冲脉', '带脉', '小周天'].flatMap((name, i): Item[] => [
    [[125, 126, 127, 128, 189][i], `${name}铜人`, 60, `打通${name}的穴位时使用。`, { nSubKind: 18 }],
    [[129, 130, 131, 132, 190][i], `${name}铜像`, 20, `与装备合成${name}铜人。`, { nSubKind: 17 }],
  ]),
  ...['莫邪', '干将', '欧治子', '天工', '神匠', '魔匠'].map((name, i): Item => [242 + i, name, 10 * (i + 1) ** 2, `鉴定或合成${grades[i]}阶神秘装备时使用。`]),
  ...['武力', '智力', '体力', '防御', '敏捷'].map((stat, i): Item => [[176, 185, 186, 187, 191][i], `${stat}装备盒`, 60, `打开可获得一件增加${stat}的装备。`]),
  ...['武器', '兵书', '物品', '防具', '靴子'].flatMap((name, i) => secret(`神秘${name}`, 1000 * (i + 1) + 999, 7, -1, 5, '鉴定后可得到一件武将装备。')),
  ...generalPieces.map(({ type, kind, name, rank }): Item => [type, name, 0, `增加${kindNames[kind]}的装备，${Math.max(1, 5 * rank)}级可佩戴。`, { nSubKind: 1 }]),
]);

/**
 * Horses have three grades of mystery equipment against seven for generals, marked with nSubKind
 * 23 instead of 5. Finished pieces follow the same rule for the wearing level, applied to the
 * horse.
 */
const forHorses = tab(9, [
  [54, '坐骑名片', 30, '使用后可更改坐骑的名字。'],
  [101, '卸甲令', 10, '卸下已绑定的装备或坐骑。'],
  [142, '扳手包', 27, '内有10个修理扳手。', pack([143, 10])],
  [141, '驯马高手', 10, '为坐骑佩戴高级装备、鉴定神秘坐骑装备时使用。'],
  [139, '坐骑匣子', 30, '打开可获得一件坐骑装备。'],
  [140, '坐骑宝匣', 80, '打开可获得一件高级坐骑装备。'],
  [5705, '打孔钻', 20, '在坐骑装备上开孔。'],
  [5708, '金刚钻', 20, '卸除坐骑装备上的钻石。'],
  [5707, '阴阳镜', 20, '鉴定未知钻石。'],
  [5706, '未知钻石', 0, '用阴阳镜鉴定后，可得到一颗钻石。'],
  ...['蹄铁', '马鞭', '马鞍', '马铠', '马镫'].flatMap((name, i) => secret(`神秘${name}`, 1000 * (i + 1) + 901, 3, 1, 23, '鉴定后可得到一件坐骑装备。')),
  ...horsePieces.map(({ type, kind, name, rank }): Item => [type, name, 0, `增加${kindNames[kind]}的坐骑装备，坐骑${Math.max(1, 5 * rank)}级可佩戴。`, { nSubKind: 1 }]),
]);

/**
 * An item here has two numbers: its own type, and in nOutput the skill it teaches. For unique
 * skills nKind must be 1 to 3, since it picks the text, and kind 3 costs 300 instead of 100. An
 * ordinary book costs a thousandth of the skill's gold, so 45000 gives 45; from 100000 gold on the
 * price is 0 and the shop does not sell it.
 */
const forSkills = tab(6, [
  [7042, '天机', 10, '精武堂立即更换一批武将技。'],
  [7041, '杜康酒', 20, '全城武将的武将技立即恢复。'],
  [7040, '孟婆汤', 20, '武将遗忘一个技能。', { nPropKind: 236 }],
  [7000, '时光倒流', 60, '武将取下一个技能，技能书退回宝物栏。', { nPropKind: 236 }],
  [7057, '无双技', 200, '武将开启第二个技能栏。'],
  [7037, '技能卷轴', 10, '升级武将技时使用，也可打开获得技能书。'],
  [7038, '神秘卷轴', 30, '升级高级武将技时使用，也可打开获得技能书。'],
  [7039, '神奇卷轴', 80, '升级神级武将技时使用，也可打开获得技能书。'],
  [248, '绿水晶', 30, '合成修罗、妖术和治疗技能时使用。'],
  [249, '晶魄', 30, '合成攻击技能时使用。'],
  [250, '绿宝石', 30, '合成闪避和防御技能时使用。'],
  ...uniqueSkills.map(({ nType, nPtype, strName, nKind }): Item => [
    nPtype, strName, nKind === 3 ? 300 : 100, ['近战攻击技，每级攻击力提升1%。', '远程攻击技，每级攻击力提升1%。', '必杀技，每级攻击力提升2%。'][nKind - 1], { nOutput: String(nType) },
  ]),
  ...skills.map(({ nType, strName, strDesc, nGold }): Item => [skillBook(nType), strName, nGold < 100000 ? Math.round(nGold / 1000) : 0, strDesc, { nSubKind: 3, nOutput: String(nType) }]),
]);

/**
 * The order matters beyond the shop: the lasting looks take their names from the first seven rows,
 * so a new look belongs at the end.
 */
const looks: [type: number, name: string][] = [
  [107, '欧式城堡'], [111, '黄金城'], [149, '龙之城'], [161, '黑暗城堡'], [162, '战神之城'], [163, '琉璃宝塔'], [164, '麒麟之城'], [183, '钢铁城'], [184, '凤凰城'],
  [195, '白帝城'], [196, '水晶城'], [197, '望阙城'], [198, '通天塔'],
];
/**
 * Paired with the looks by index: 207 is the lasting form of 107, and 213 that of 164. The six
 * looks after that have no lasting form. This list must not grow longer than the other, or reading
 * a name would throw.
 */
const lasting = [207, 208, 209, 210, 211, 212, 213];

/**
 * A look for 30 days costs 200 and carries 720 hours; its lasting form costs 800 and keeps nTime
 * at 0.
 */
const building = tab(10, [
  [6, '建筑队', 20, '24小时内，可多进行3个建筑任务。', { ...hours(24, '3'), nPropKind: 6 }],
  [2, '城池名片', 30, '使用后可更改城池的名字。'],
  [5, '飞行旗', 30, '将城池迁移到指定的空地。'],
  [53, '飞行包', 250, '将城池、奇迹或高级领地迁移到指定的空地。'],
  [99, '主城令', 100, '将一座城池设为主城时使用。'],
  [160, '搬迁队', 5, '搬迁一座建筑。'],
  ...looks.map(([type, name]): Item => [type, name, 200, `30天内，城池外观变为${name}。`, hours(720)]),
  ...lasting.map((type, i): Item => [type, `${looks[i][1]}·永恒`, 800, `城池外观永久变为${looks[i][1]}。`]),
]);

/**
 * Turns a treasure's series, counted from 0, into its nSubKind: series 2 becomes 8. A series
 * outside 0 to 6 would give undefined, which overrides the default 0.
 */
const series = [6, 7, 8, 9, 10, 15, 25];
/**
 * The seventh treasure map jumps to 8916 because 8901 + 6 would be 8907, the number of a trap.
 * Unknown treasures lie 100 apart, from 8017 to 8617, and each has a pearl of the same ordinal
 * between 8921 and 8927 that identifies it. A treasure's nOutput joins effect and value with an
 * underscore.
 */
const rare = tab(7, [
  [206, '古书箱', 60, '打开可获得一本古代兵书。'],
  [147, '升级魔珠', 100, '仙兽飞升时使用。'],
  [98, '仙丹', 40, '修仙和淬体的灵药。'],
  [154, '捆仙索', 20, '盟军战场上捕获装备、召唤兽和武将技。'],
  [8907, '机关', 10, '保护藏宝阁中的一件珍宝。', { nSubKind: 14, nOutput: '1' }],
  [8914, '双重机关', 30, '严密保护藏宝阁中的一件珍宝。', { nSubKind: 14, nOutput: '2' }],
  ...Array.from({ length: 7 }, (_, i): Item => [i < 6 ? 8901 + i : 8916, `藏宝图${i + 1}`, 10 * (i + 1), '按图寻宝，可获得一件珍宝。']),
  ...Array.from({ length: 7 }, (_, i): Item => [8017 + 100 * i, `未知珍宝${i + 1}`, 0, '鉴定后可得到一件珍宝。', { nSubKind: 13 }]),
  ...Array.from({ length: 7 }, (_, i): Item => [8921 + i, `鉴定珠${i + 1}`, 10 * (i + 1), `鉴定未知珍宝${i + 1}时使用。`, { nSubKind: 4 }]),
  ...treasures.map(({ type, name, series: s, effect, value, text }): Item => [type, name, 0, `放入藏宝阁后，${text}`, { nSubKind: series[s], nOutput: `${effect}_${value}` }]),
]);

/**
 * The item type and the beast's number differ, so nOutput carries the number, which is the nType
 * of the summoning rule. The text turns on the same helps flag as the description there.
 */
const summoning = tab(8, [
  [120, '炼妖壶', 50, '打开可获得一只召唤兽。'],
  [177, '召唤符', 30, '打开可获得一只召唤兽。'],
  [122, '忘情水', 20, '武将遗忘一只召唤兽，飞升时也会用到。'],
  [221, '时光闪电', 60, '取下一只召唤兽，退回宝物栏。'],
  [123, '祭祀大典', 60, '全城武将的召唤兽立即恢复。'],
  [165, '无双召唤', 200, '武将开启第二个召唤兽栏。'],
  ...beasts.map((beast): Item => [
    beastItem(beast), beast.name, 0, beast.helps ? '召唤后恢复我军全体士兵。' : '召唤后攻击敌军全体。', { nSubKind: 16, nOutput: String(beast.number) },
  ]),
]);

/** Gems for the equipment of generals and diamonds for that of horses. A stone's last two digits are its bonus; every five look alike. */
const stones = (name: string, first: number, nSubKind: number, kinds: number[]) =>
  kinds.flatMap((nPropKind, i) => Array.from({ length: bestGem }, (_, at): Item => {
    // Counted from 1, so that no stone has a bonus of 0.
    const bonus = at + 1;
    // Kinds lie 100 apart, which leaves room for bonuses up to 99 before one kind runs into the
    // next.
    const type = first + 100 * i;
    // Passed as the item's own fields, so this nPic replaces the default of one picture per type.
    // Bonuses 1 to 5 show type + 1 and 6 to 10 show type + 6: a bonus of 7 has at = 6, one full
    // five, hence 5 + 1.
    const more = { nSubKind, nPropKind, nOutput: String(bonus), nPic: type + 5 * Math.floor(at / 5) + 1 };
    // Bonuses 1 to 5 cost 5 to 25; from 6 on the price is 0, which takes the stone out of the
    // shop.
    return [type + bonus, `${bonus}级${kindNames[i + 1]}${name}`, bonus <= 5 ? 5 * bonus : 0, `镶嵌后，${kindNames[i + 1]}+${bonus}。`, more];
  }));
/**
 * The place in each list decides the stat, read from kindNames at i + 1, while the number there
 * becomes nPropKind. Swapping two numbers would make a stone's name and its effect disagree.
 */
const inlay = tab(11, [...stones('宝石', gemsFrom, 26, [47, 48, 49, 50, 230]), ...stones('钻石', diamondsFrom, 27, [231, 232, 233, 234, 235])]);

/**
 * Ten grades for each of five stats fill 301 to 350, right up to the bags at 351, so neither
 * grades nor stats can be added without new numbers. The third grade of the second stat is 301 +
 * 10 + 2 = 313 and gives 3%. The bags cost 30, 90 and 270.
 */
const attributes = tab(14, [
  ...['小', '中', '大'].map((size, i): Item => [351 + i, `${size}宝石袋`, 30 * 3 ** i, '打开可获得若干属性宝石。']),
  ...['攻击', '智力', '体力', '防御', '敏捷'].flatMap((name, i) => Array.from({ length: 10 }, (_, level): Item => [
    301 + 10 * i + level, `${level + 1}级${name}宝石`, 0, `全军${name}提升${level + 1}%。`, { nSubKind: 31 + i, nTime: level + 1, nOutput: String(level + 1) },
  ])),
]);

/** Offers that a battle brings: they last three hours. */
const offers = tab(1, [
  [361, '将军宝藏', 66, '内有名将卡、元神丹和金礼盒。', holds([133, 1], [31, 1], [36, 1])],
  [362, '诸侯宝藏', 198, '内有天神丹、炼化神石和金礼盒。', holds([48, 2], [205, 1], [36, 2])],
  [363, '帝王宝藏', 648, '内有无双技、天神丹和飞升神药。', holds([7057, 1], [48, 5], [119, 1])],
], { nSubKind: 36, nTime: 3, nCanBuy: 0, nPropKind: 500, nOrder2: 0 });

/**
 * nOrder starts again at 1 with each call of tab. Lords and offers both belong to tab 1 and so
 * repeat it; the offers' nOrder2 of 0 tells them apart. Wings count from 6001 and swords from
 * 6101, so more than 100 wings would clash.
 */
export default [
  ...lords, ...offers, ...speedUps, ...stratagems, ...crafting, ...forGenerals, ...forHorses, ...forSkills, ...building, ...rare, ...summoning, ...inlay, ...attributes,
  ...tab(12, wings.map((name, i): Item => [6001 + i, name, 0, '佩戴后增加武将的全部属性。'])),
  ...tab(13, swords.map((name, i): Item => [6101 + i, name, 0, '坐骑佩戴后，增加骑乘武将的全部属性。'])),
];
