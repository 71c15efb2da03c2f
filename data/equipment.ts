/** The equipment of generals in rising order, by kind: piece i (from 0) of kind k is the item 1000 k + 100 + i. */
export const equipment: Record<number, string[]> = {
  1: ['木棍', '短刀', '开山斧', '青铜剑', '长柄刀', '铁戟', '环首刀', '精钢枪', '流星锤', '双铁戟', '丈八蛇矛', '雌雄双股剑', '古锭刀', '青釭剑', '倚天剑', '虎头湛金枪', '龙胆枪', '方天画戟', '青龙偃月刀', '轩辕剑'],
  2: ['竹简残卷', '乡勇操典', '司马法', '尉缭子', '三略', '六韬', '吴子兵法', '孙膑兵法', '孙子兵法', '鬼谷子', '孟德新书', '二十四篇', '春秋左传', '太平要术', '奇门遁甲', '遁甲天书', '太公兵法', '黄石天书', '河图', '洛书'],
  3: ['麻布香囊', '桃木符', '酒葫芦', '铜镜', '玉佩', '护心镜', '金疮药箱', '羽扇', '银酒樽', '白玉环', '玉如意', '赤金印', '犀角杯', '夜明珠', '九节杖', '七星灯', '紫金冠', '虎符', '和氏璧', '传国玉玺'],
  4: ['布衣', '皮甲', '藤甲', '札甲', '锁子甲', '铁甲', '鱼鳞甲', '两当铠', '黑光铠', '明光铠', '虎纹铠', '百花战袍', '狻猊铠', '唐猊铠', '金丝软甲', '白银狮子铠', '玄武铠', '麒麟铠', '龙鳞铠', '轩辕甲'],
  5: ['草鞋', '布鞋', '麻履', '皮靴', '短靴', '长靴', '快靴', '铁靴', '战靴', '虎头靴', '踏雪靴', '追风靴', '流云靴', '登云靴', '凌波靴', '赤焰靴', '奔雷靴', '乌金靴', '麒麟靴', '飞龙靴'],
};
/** The equipment of horses: piece i of kind k is the item 1000 k + 800 + i. */
export const horseEquipment: Record<number, string[]> = {
  1: ['生铁蹄铁', '鏖战蹄铁', '精钢蹄铁', '踏雪蹄铁', '追风蹄铁', '赤焰蹄铁', '奔雷蹄铁', '玄铁蹄铁', '麒麟蹄铁', '飞龙蹄铁'],
  2: ['藤条马鞭', '牛皮马鞭', '铜节马鞭', '银丝马鞭', '金丝马鞭', '赤焰马鞭', '奔雷马鞭', '玄铁马鞭', '麒麟马鞭', '飞龙马鞭'],
  3: ['木马鞍', '皮马鞍', '铜边马鞍', '银边马鞍', '金边马鞍', '赤焰马鞍', '奔雷马鞍', '玄铁马鞍', '麒麟马鞍', '飞龙马鞍'],
  4: ['布马铠', '皮马铠', '铜马铠', '铁马铠', '银马铠', '金马铠', '奔雷马铠', '玄铁马铠', '麒麟马铠', '飞龙马铠'],
  5: ['木马镫', '铜马镫', '铁马镫', '银马镫', '金马镫', '赤焰马镫', '奔雷马镫', '玄铁马镫', '麒麟马镫', '飞龙马镫'],
};

export interface Piece {
  type: number;
  kind: number;
  name: string;
  /** Its place among the pieces of its kind, from 0. */
  rank: number;
}

const pieces = (names: Record<number, string[]>, first: number): Piece[] =>
  Object.entries(names).flatMap(([kind, list]) => list.map((name, rank) => ({ type: 1000 * Number(kind) + first + rank, kind: Number(kind), name, rank })));

export const generalPieces = pieces(equipment, 100);
export const horsePieces = pieces(horseEquipment, 800);
export const kindNames = ['', '武力', '智力', '体力', '防御', '敏捷'];
