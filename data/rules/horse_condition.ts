/*
 * Expands a short description of each mount into its full record. Quality drives price, attributes
 * and growth, and the lean favours one attribute. horse_task.ts builds its quests from the
 * resulting records below id 900, in their order here, so reordering the common horses renumbers
 * those quests.
 */
import { round, table } from '../table.ts';

/** The first twelve look like the twelve drawn mounts; the god horses take the looks of the last. */
const horses: [id: number, name: string, looks: number, quality: number, lean: string, about: string][] = [
  [1, '赤兔', 1, 10, 'force', '人中吕布，马中赤兔，日行千里。'],
  [2, '的卢', 2, 9, 'speed', '一跃三丈，飞渡檀溪。'],
  [3, '绝影', 3, 9, 'speed', '快得连影子也追不上。'],
  [4, '爪黄飞电', 4, 8, 'wit', '气质高贵，非王侯不能乘。'],
  [5, '乌骓', 5, 8, 'power', '霸王坐骑之后，力大无穷。'],
  [6, '青骢', 6, 6, 'speed', '青白相间，步伐轻快。'],
  [7, '紫骍', 7, 6, 'force', '毛色如紫霞的良驹。'],
  [8, '白义', 8, 7, 'command', '通体雪白，临阵不惊。'],
  [9, '枣骝', 9, 4, 'power', '耐力过人的枣红马。'],
  [10, '铁骑', 10, 5, 'command', '披甲冲阵的重骑战马。'],
  [11, '麒麟驹', 11, 10, 'wit', '相传有麒麟血脉。'],
  [12, '黄骠', 12, 3, 'power', '最常见的军马，吃苦耐劳。'],
  [13, '蒙古马', 12, 1, 'power', '矮小结实，粗食耐寒。'],
  [14, '河曲马', 9, 2, 'command', '性情温驯，善走泥沼。'],
  [15, '西凉马', 6, 3, 'speed', '产自凉州，奔跑迅捷。'],
  [16, '大宛马', 7, 5, 'force', '汗血宝马，天马之后。'],
  [17, '乌孙马', 5, 4, 'wit', '乌孙所献的西极马。'],
  [18, '匈奴战马', 10, 4, 'force', '草原上驰骋的战马。'],
];
/**
 * Ids must stay above 900: that alone marks a god horse, and the distance from 900 sets the
 * practice level it asks for, 10 for 901 and 50 for 905.
 */
const godHorses: typeof horses = [
  [901, '貔貅', 11, 14, 'power', '招财辟邪的神兽坐骑。'],
  [902, '赤炎兽', 1, 16, 'force', '足踏烈焰，所过之处寸草不生。'],
  [903, '饕餮', 5, 18, 'command', '吞噬万物的凶兽。'],
  [904, '火麒麟', 11, 20, 'wit', '浴火而生的祥瑞之兽。'],
  [905, '黄金龙', 4, 26, 'speed', '翱翔九天的黄金神龙。'],
];

/**
 * The order must match the destructuring in the mapper below. The lean is compared with these
 * words as a plain string, so a misspelt one would compile and favour nothing.
 */
const stats = ['force', 'wit', 'power', 'command', 'speed'];

/**
 * The values of each row are matched to these columns by position, so a new column needs its value
 * at the same place.
 */
export default table(
  'horse_condition',
  {},
  [
    'nID', 'strName', 'strIntro', 'nHeadPic', 'nHorsePic', 'nWarPic', 'nTopLv', 'fUpgrade', 'nBind', 'nMoney', 'nPracticeLv',
    'nForce', 'nWit', 'nPower', 'nCommand', 'nSpeed', 'fForceAdd', 'fWitAdd', 'fPowerAdd', 'fCommAdd', 'fSpeedAdd',
  ],
  [...horses, ...godHorses].map(([id, name, looks, quality, lean, about]) => {
    const god = id > 900;
    // With quality 10 and a lean to force, force is 40 and the other four are 20.
    const [force, wit, power, command, speed] = stats.map((stat) => quality * (stat === lean ? 4 : 2));
    // The same horse gains 3 in each attribute and 4 in force.
    const [forceUp, witUp, powerUp, commandUp, speedUp] = stats.map((stat) => Math.ceil(quality / 4) + (stat === lean ? 1 : 0));
    // fUpgrade is half the quality but at least 1, which matters for quality 1. Horses bind from
    // quality 8 on.
    return [
      id, name, about, looks, looks, looks, god ? 60 : 40, Math.max(1, quality / 2), quality >= 8 ? 1 : 0, round(8000 * quality ** 2.6), god ? 10 * (id - 900) : 0,
      force, wit, power, command, speed, forceUp, witUp, powerUp, commandUp, speedUp,
    ] as const;
  }),
);
