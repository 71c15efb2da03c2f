import type { RuleRecords } from '../../src/rules/records/index.ts';
import { people } from '../generals.ts';
import { goods, quest } from '../quests.ts';

const foes: [general: number, words: string][] = [
  [120, '黄巾力士在此，谁敢上前！'], [119, '人公将军麾下，尽是不怕死的好汉！'], [118, '且看我呼风唤雨！'], [28, '苍天已死，黄天当立！'], [98, '我斩联军数将，易如反掌！'],
  [57, '陷阵之志，有死无生！'], [55, '河北颜良，前来领教！'], [56, '文丑在此，还我兄长命来！'], [43, '大王我今日定要赢你一回！'], [29, '顺我者昌，逆我者亡！'],
  [21, '谁敢过我辕门一步！'], [3, '燕人张翼德在此，谁敢与我决一死战！'],
];

export default foes.map(([nGenID, strSpeak], i): RuleRecords['battlealliance_task'] => ({
  ...quest(1401 + i, `${people[nGenID][0]}传`, `与盟友一同攻破${people[nGenID][0]}的军阵。`, `攻破${people[nGenID][0]}传`, goods(30000 * (i + 1), 154, 1 + Math.floor(i / 4))),
  nGenID,
  nPlayerNum: 3 + Math.floor(i / 3),
  strSpeak,
  strIntro: people[nGenID][6],
  strAdd: `全军攻击力+${i + 1}%`,
}));
