import type { UnionScienceRule } from '../../src/rules/records/index.ts';
import { hours, levels, round } from '../table.ts';

/** The alliance window finds a science at the place of its type: the types count up from 0. */
const sciences: [name: string, intro: string, usage: number][] = [
  ['联盟农业', '提高盟友城池的粮食产量。', 3],
  ['联盟林业', '提高盟友城池的木材产量。', 3],
  ['联盟矿业', '提高盟友城池的铁锭产量。', 3],
  ['联盟马政', '提高盟友军队的行军速度。', 5],
  ['联盟商业', '提高盟友城池的黄金税收。', 2],
  ['联盟军械', '提高盟友军队的攻击力。', 1],
  ['联盟城防', '提高盟友军队的防御力。', 1],
  ['联盟医术', '提高盟友军队的士兵回复率。', 1],
  ['联盟人口', '增加联盟可容纳的成员数量。', 2],
];

export default sciences.map(([strName, strIntro, usage], nType): UnionScienceRule => ({
  nType,
  strName,
  strIntro,
  nTopLv: 20,
  arrRule: levels(20, (level) => ({ nGold: round(1e6 * level ** 2.2), nTime: 2 * hours * level, nUsage: usage * level })),
}));
