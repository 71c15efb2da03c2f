import type { RuleRecords } from '../../src/rules/records/index.ts';
import { goods, quest } from '../quests.ts';

/** The famous cities that alliances fight for, twelve to a page; `prize` decides the picture too. */
const cities: [name: string, prize: number, about: string][] = [
  ['洛阳', 8907, '天下之中，历代帝都。'], ['长安', 8906, '八百里秦川，金城千里。'], ['许昌', 8905, '曹操奉天子以令诸侯之地。'], ['邺城', 8904, '河北重镇，铜雀台所在。'], ['宛城', 8903, '南阳门户，四战之地。'],
  ['成都', 8907, '天府之国，蜀汉都城。'], ['汉中', 8905, '益州咽喉，高祖龙兴之地。'], ['江州', 8904, '两江交汇，巴郡治所。'], ['永安', 8903, '白帝托孤之处。'], ['建宁', 8902, '南中重镇。'], ['梓潼', 8901, '蜀道要冲。'], ['江陵', 8904, '荆州腹心，兵家必争。'],
  ['襄阳', 8905, '铁打的襄阳，荆州门户。'], ['长沙', 8903, '黄忠、魏延归汉之地。'], ['建业', 8907, '虎踞龙盘，东吴都城。'], ['吴郡', 8905, '江东富庶之地。'], ['会稽', 8904, '孙策平定之郡。'], ['庐江', 8903, '周瑜故里。'], ['柴桑', 8902, '水军都督府。'],
  ['合肥', 8904, '张辽威震逍遥津。'], ['寿春', 8903, '袁术称帝之地。'], ['下邳', 8902, '徐州坚城。'], ['北海', 8901, '孔融治所。'], ['蓟城', 8902, '幽州首府。'],
];

export default cities.map(([name, prize, about], i): RuleRecords['alliance_war_task'] => ({
  ...quest(i + 1, name, `${about}占领后，联盟成员每天在此购物，便可领取资源。`, `攻占${name}`, goods(200000 + 40000 * (prize - 8900), prize)),
  nLevel: 200 + i + 1,
  nPlayerNum: 4 + Math.floor((prize - 8900) / 2),
  nScore: 20 * (prize - 8900),
}));
