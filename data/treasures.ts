/** The seven series of the treasure pavilion, sixteen each: treasure m of series s is the item 8000 + 100 s + m. */
const series = [
  ['珍珠', '珊瑚', '琥珀', '玛瑙', '翡翠', '水晶', '猫眼石', '鸡血石', '孔雀石', '羊脂玉', '田黄石', '紫水晶', '祖母绿', '蓝宝石', '红宝石', '夜光璧'],
  ['米酒', '青梅酒', '菊花酒', '桂花酒', '桃花酿', '梨花白', '竹叶青', '椒柏酒', '屠苏酒', '松醪酒', '葡萄酒', '桑落酒', '兰陵酒', '九酝酒', '千日醉', '琼浆玉液'],
  ['竹笛', '洞箫', '古筝', '琵琶', '胡琴', '编钟', '石磬', '陶埙', '芦笙', '扬琴', '云锣', '锦瑟', '箜篌', '绿绮琴', '号钟琴', '焦尾琴'],
  ['荷花图', '游鱼图', '墨竹图', '寒梅图', '双燕图', '月兔图', '戏猿图', '白象图', '孔雀图', '八骏图', '百鸟图', '山水图', '猛虎图', '仕女图', '松鹤图', '九龙图'],
  ['七金之鼎', '铜雀', '铜盾', '铜龟', '铜马', '铜灯', '铜壶', '铜爵', '铜鹤', '铜镜台', '铜车', '铜剑', '铜鼓', '错金炉', '四羊尊', '后母戊鼎'],
  ['甘草', '枸杞', '黄菊', '穿山甲', '当归', '龟甲', '牛黄', '麝香', '何首乌', '鹿茸', '犀角', '冬虫夏草', '雪莲', '灵芝', '人参', '还魂草'],
  ['陶罐', '彩陶盆', '黑陶杯', '青瓷碗', '虎子壶', '鸮尊', '鱼纹瓶', '龟形砚', '青瓷灯', '莲花尊', '鸡首壶', '魂瓶', '谷仓罐', '青瓷羊', '战马俑', '将军俑'],
];

/** What a treasure raises: 16 force, 17 wit, 14 stamina, 15 defence, 7 research, 12 cavalry, 1 infantry, 6 building. */
const raises: Record<number, string> = { 16: '武将武力', 17: '武将智力', 14: '武将体力', 15: '武将防御', 7: '研究速度', 12: '骑兵速度', 1: '步兵速度', 6: '建造速度' };
/**
 * The treasures that raise a general, by effect. A type belongs under one effect only, since the
 * search below takes the first match; a type found under none gets one of the other four effects.
 */
const strengthening: Record<number, number[]> = {
  16: [8008, 8109, 8113, 8305, 8315, 8412, 8505],
  17: [8009, 8110, 8114, 8306, 8316, 8409, 8506],
  14: [8010, 8111, 8115, 8307, 8404, 8503, 8507],
  15: [8011, 8112, 8116, 8308, 8403, 8508],
};

export interface Treasure {
  type: number;
  name: string;
  /**
   * Index of the series, from 0.
   */
  series: number;
  effect: number;
  /**
   * Points for effects from 14 up, percent for those below.
   */
  value: number;
  text: string;
}

export const treasures: Treasure[] = series.flatMap((names, s) =>
  names.map((name, i) => {
    const type = 8001 + 100 * s + i;
    // The default applies when no list holds the type, and goes round by place in the series. So
    // 8008 is found under 16, while 8001, with i = 0, falls to effect 7.
    const [effect = [7, 12, 1, 6][i % 4]] = Object.keys(strengthening).map(Number).filter((kind) => strengthening[kind].includes(type));
    // Percentages rise twice as fast as points: in the first series 8008 gives +1 and 8001 gives
    // +2%.
    const value = effect >= 14 ? s + 1 : 2 * (s + 1);
    return { type, name, series: s, effect, value, text: `${raises[effect]}+${value}${effect >= 14 ? '' : '%'}` };
  }),
);
