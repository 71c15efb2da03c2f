import type { RuleRecords } from '../../src/rules/records/index.ts';
import { goods, quest } from '../quests.ts';

/** The battles of the age; the number after the name is how many must come together. */
const battles: [name: string, players: number, story: string][] = [
  ['黄巾之乱', 2, '苍天已死，黄天当立。张角率众起事，天下大乱。'],
  ['汜水关', 2, '华雄连斩联军数将，关羽温酒请缨。'],
  ['虎牢关', 3, '吕布搦战关前，三英联手战之。'],
  ['界桥之战', 3, '袁绍与公孙瓒争夺河北，白马义从冲阵。'],
  ['神亭岭', 3, '孙策酣战太史慈，不分胜负。'],
  ['濮阳之战', 3, '曹操与吕布争夺兖州，火烧濮阳城。'],
  ['宛城之战', 4, '张绣夜袭曹营，典韦死战辕门。'],
  ['下邳之战', 4, '水淹下邳，白门楼上擒吕布。'],
  ['白马之战', 4, '关羽于万军之中取颜良首级。'],
  ['官渡之战', 4, '许攸献计，火烧乌巢，曹操以少胜多。'],
  ['长坂坡', 4, '赵云单骑救主，七进七出。'],
  ['战神争霸', 6, '蜀魏两军各选勇将，在校场上一决高下。每日前三次获胜，可得大量声望和宝物。'],
  ['赤壁之战', 5, '东风骤起，火烧连环船。'],
  ['渭水之战', 5, '马超为父报仇，杀得曹操割须弃袍。'],
  ['合肥之战', 5, '张辽以八百勇士大破孙权十万大军。'],
  ['定军山', 5, '黄忠居高临下，刀劈夏侯渊。'],
  ['樊城之战', 6, '关羽水淹七军，威震华夏。'],
  ['夷陵之战', 6, '陆逊火烧连营七百里。'],
  ['七擒孟获', 6, '丞相南征，攻心为上。'],
  ['街亭之战', 6, '兵家必争之地，切莫扎营山上。'],
  ['祁山之战', 7, '丞相六出祁山，与司马懿斗智斗勇。'],
  ['五丈原', 7, '秋风五丈原，将星陨落。'],
  ['剑阁之战', 8, '姜维坚守剑阁，一夫当关。'],
  ['成都之战', 8, '邓艾偷渡阴平，兵临成都城下。'],
  ['三分归晋', 8, '王濬楼船下益州，天下重归一统。'],
];

/** Entry 1012 is the arena: it stands on no map. */
export default battles.map(([name, nPlayerNum, story], i): RuleRecords['battle_task'] => {
  const step = i < 11 ? i : i - 1;
  const arena = i === 11;
  return {
    ...quest(1001 + i, name, story, `通关${name}`, goods(20000 * (i + 1), arena ? 36 : [9, 34, 30, 35][i % 4], 1 + Math.floor(i / 5))),
    nLevel: arena ? -1 : 100 + step,
    nCount: 3,
    nPlayerNum,
    nRepute: arena ? 0 : 600 * step ** 2,
  };
});
