import type { BuildingLevel, BuildingRule } from '../../src/rules/records/index.ts';
import { beasts } from '../beasts.ts';
import Global from './Global.ts';
import { days, items, levels, needs, noItem, noNeed, round, timeFor } from '../table.ts';

const governor = 16;
const house = 17;
const academy = 28;
/** What a city holds without a warehouse. */
const room = Global.city.nMaxRice;
/** The best warehouse holds a little more: no level asks for what nobody can save up. */
const dearest = 190_000_000;

interface Plan {
  top: number;
  /** Rice, wood, iron and gold of the first level. */
  cost: [rice: number, wood: number, iron: number, gold: number];
  /** Seconds of the first level. */
  time: number;
  /** So many find work in it with every level. */
  people: number;
  usage: (level: number) => number;
  /** What stands before it: the building, and the level for its own first level. */
  after?: [building: number, level: number];
  /** An item for every tenth level. */
  item?: number;
  more?: (level: number) => Partial<BuildingLevel>;
}

function building(nType: number, strName: string, strIntro: string, resident: number, portrait: number, plan: Plan, bCanBuildMore = 0): BuildingRule {
  const [rice, wood, iron, gold] = plan.cost;
  const arrRule = levels(plan.top, (level): BuildingLevel => {
    const growth = 1.16 ** (level - 1) * level;
    const cost = (first: number) => Math.min(round(first * growth), dearest);
    return {
      nLevel: level,
      nRice: cost(rice),
      nWood: cost(wood),
      nIron: cost(iron),
      nGold: cost(gold),
      nPopulation: plan.people * level,
      nTime: timeFor(Math.min(plan.time * growth, 3 * days), level),
      nUsage: plan.usage(level),
      nBuilding: plan.after ? needs(plan.after[0], Math.min(plan.after[1] + Math.floor((level - 1) / 2), 30)) : noNeed,
      nProp: plan.item && level > 1 && level % 10 === 0 ? items(plan.item, level / 10) : noItem,
      ...plan.more?.(level),
    };
  });
  return { nType, strName, strIntro, nTopLv: plan.top, bCanBuildMore, nAnimate: resident, nGenPic: portrait, arrRule };
}

const farm = (usage: number) => ({ top: 20, cost: [80, 100, 60, 0], time: 40, people: 40, usage: (level: number) => round(usage * level ** 1.5) }) satisfies Plan;
const workshop = (step: number) => ({ top: 30, cost: [900, 1400, 1200, 500], time: 240, people: 60, after: [academy, 3], usage: (level: number) => Math.floor(level / step) }) satisfies Plan;
const shrine = { top: 20, cost: [1500, 1500, 1500, 1000], time: 360, people: 50, after: [governor, 8], usage: (level: number) => 2 * level } satisfies Plan;
const arena = { top: 30, cost: [1200, 1600, 2000, 800], time: 300, people: 80, after: [governor, 5], usage: (level: number) => 2 * level } satisfies Plan;
const stats = ['nForces', 'nWit', 'nPower', 'nCommand', 'nSpeed'] as const;

/** The altars of the beasts raise one attribute of the whole army; those of immortals raise it twice as much. */
const altars = beasts.map(({ number, name, immortal }) =>
  building(60 + number, `${name}祭坛`, `供奉${name}的祭坛，升级可提升全军的战斗力，增加本城的城外资源产量。`, 11, 64, {
    top: 20,
    cost: [50000, 50000, 50000, 80000],
    time: 1800,
    people: 0,
    usage: (level) => level,
    after: [59, 1],
    item: 123,
    more: (level) => Object.fromEntries(stats.map((stat, i) => [stat, i === number % 5 ? (immortal ? 6 : 3) * level : 0])),
  }),
);

export default [
  building(0, '农田', '生产粮食的资源建筑，升级可提高粮食产量。', 1, 0, farm(300), 1),
  building(1, '林场', '生产木材的资源建筑，升级可提高木材产量。', 2, 0, farm(260), 1),
  building(2, '铁矿', '生产铁锭的资源建筑，升级可提高铁锭产量。', 3, 0, farm(220), 1),
  building(3, '采集所', '派遣工人到农田、林场和铁矿采集资源。', 1, 25, { top: 20, cost: [300, 400, 200, 100], time: 120, people: 20, usage: (level) => level }),
  building(governor, '太守府', '城池的中枢，升级可加快建筑速度，增加建筑序列。', 5, 9, { top: 50, cost: [120, 200, 150, 50], time: 60, people: 30, usage: (level) => 2 * level, item: 22 }),
  building(house, '民居', '百姓居住之所，升级可增加城内人口。', 4, 0, { top: 30, cost: [100, 160, 60, 0], time: 45, people: 0, usage: (level) => round(130 * level ** 1.72) }, 1),
  building(18, '酒馆', '在此可招募在野武将，等级越高，来的武将越出色。', 6, 47, { top: 20, cost: [300, 360, 200, 100], time: 90, people: 40, usage: (level) => level, after: [governor, 1] }),
  building(19, '市场', '买卖粮食、木材和铁锭的地方，升级可提高出售价格。', 7, 25, { top: 20, cost: [260, 400, 160, 100], time: 90, people: 40, usage: (level) => 2 * level, after: [governor, 2] }),
  building(20, '商会', '促进商业贸易，升级可提高黄金税收。', 7, 10, { top: 30, cost: [300, 360, 240, 0], time: 100, people: 40, usage: (level) => 3 * level, after: [governor, 2] }),
  building(21, '仓库', '存放资源的地方，升级可提高资源的存放数量。', 4, 25, { top: 40, cost: [160, 320, 240, 0], time: 60, people: 20, usage: (level) => room + 10000 * Math.round(6 * level ** 2.2) }),
  building(22, '军营', '征召士兵的地方，南征北战必备。', 8, 37, { top: 30, cost: [360, 400, 420, 150], time: 120, people: 60, usage: (level) => 2 * level, after: [governor, 2] }),
  building(23, '驿站', '可邀请盟友在此驻军，协同防守。', 9, 90, { top: 20, cost: [600, 800, 600, 300], time: 200, people: 50, usage: (level) => Math.ceil(level / 2), after: [27, 1] }),
  building(24, '城防部', '加固守城时的防御。', 8, 0, { top: 40, cost: [300, 900, 1100, 200], time: 240, people: 0, usage: (level) => 3 * level, after: [governor, 4] }),
  building(25, '将军府', '操练军队，升级可加快征兵速度。', 8, 41, { ...arena, usage: (level) => 3 * level }),
  building(26, '丞相府', '能工巧匠云集，升级可加快建造速度。', 2, 17, { ...arena, usage: (level) => 3 * level }),
  building(27, '鸿胪寺', '加入和创建联盟的必备建筑。', 5, 11, { top: 20, cost: [800, 900, 700, 500], time: 240, people: 30, usage: (level) => level, after: [governor, 3] }),
  building(academy, '太学院', '研究各种科技，包括高级兵种。', 5, 61, { top: 40, cost: [400, 500, 300, 300], time: 150, people: 40, usage: (level) => 2 * level, after: [governor, 2] }),
  building(29, '都督府', '增加君主可管辖城池的数量。', 5, 12, { top: 10, cost: [20000, 30000, 20000, 30000], time: 7200, people: 100, usage: (level) => level + 2, after: [governor, 10], item: 22 }),
  building(30, '医馆', '治疗伤兵的建筑，可提高士兵回复率。', 6, 58, { ...arena, usage: (level) => level }),
  building(31, '鲁班祠', '祭祀鲁班的地方，可增加木材产量。', 2, 17, shrine),
  building(32, '神农祠', '祭祀神农氏的地方，可增加粮食产量。', 1, 58, shrine),
  building(33, '铁神祠', '祭祀铁神的地方，可增加铁锭产量。', 3, 30, shrine),
  building(34, '御花园', '升级可增加城市人口，平时可来此处钓鱼。', 6, 48, { ...shrine, usage: (level) => 400 * level }),
  building(35, '战神塔', '升级可提高本城军队的战斗力。', 8, 14, arena),
  building(36, '运输站', '城池之间运输资源的建筑。', 9, 25, { top: 10, cost: [900, 1400, 900, 400], time: 260, people: 40, usage: (level) => level, after: [governor, 5] }),
  building(37, '冶炼场', '生产装备合成材料：生铁。', 3, 19, workshop(1)),
  building(38, '武器店', '制造武将装备：武器。', 3, 30, workshop(3)),
  building(39, '锻造场', '生产装备合成材料：鳞片。', 3, 19, workshop(1)),
  building(40, '防具店', '制造武将装备：防具。', 3, 30, workshop(3)),
  building(41, '造纸场', '生产装备合成材料：麻纸。', 2, 66, workshop(1)),
  building(42, '兵书阁', '制造武将装备：兵书。', 5, 40, workshop(3)),
  building(43, '工匠场', '生产装备合成材料：松木。', 2, 6, workshop(1)),
  building(44, '百宝店', '制造武将装备：物品。', 7, 67, workshop(3)),
  building(45, '神机阁', '可将材料合成为更高级的材料。', 3, 17, workshop(3)),
  building(46, '珍宝阁', '可将珍宝合成为更高级的珍宝。', 7, 67, workshop(3)),
  building(47, '藏书阁', '可将指南书合成为更高级的指南书。', 5, 61, workshop(3)),
  building(48, '马市', '在此可购买坐骑，等级越高，出现的坐骑资质越好。', 10, 7, { top: 20, cost: [900, 700, 500, 500], time: 180, people: 40, usage: (level) => level, after: [governor, 3] }),
  building(49, '炼化炉', '武将装备炼化之地，装备炼化可极大提高属性。', 3, 30, workshop(1)),
  building(50, '精武堂', '武将学习武将技的地方，等级越高，可选的技能越多。', 8, 57, { top: 20, cost: [900, 900, 900, 700], time: 200, people: 40, usage: (level) => level, after: [governor, 4] }),
  building(51, '调兵站', '负责城池之间调遣士兵的建筑。', 8, 93, { top: 10, cost: [900, 900, 1400, 400], time: 260, people: 40, usage: (level) => 1000 * level, after: [22, 5] }),
  building(52, '智慧泉', '可提高本城武将智力，增加闪避率。', 11, 8, shrine),
  building(53, '飞龙塔', '可提高本城武将敏捷，增加出手速度。', 11, 34, shrine),
  building(54, '女娲像', '可提高本城武将体力，增加生命力。', 11, 66, shrine),
  building(55, '天马炉', '炼化坐骑装备的建筑，炼化后属性飞升。', 10, 7, workshop(1)),
  building(58, '校场', '为出征的军队鼓舞，增加战斗力、防御力和体力。', 8, 46, { top: 20, cost: [3000, 3000, 3000, 3000], time: 600, people: 50, usage: (level) => level, after: [governor, 12] }),
  building(59, '麒麟塔', '每升1级，五军合击的威力提升2%，可转生一只灵兽。', 11, 64, { top: 35, cost: [30000, 30000, 30000, 50000], time: 3600, people: 0, usage: (level) => 2 * level, after: [governor, 15], item: 123 }),
  building(60, '炼丹房', '炼制丹药的地方，每升一级，炼丹数量增加。', 11, 59, { top: 50, cost: [20000, 20000, 20000, 30000], time: 1800, people: 0, usage: (level) => level, after: [governor, 12] }),
  ...altars,
];
