import { table } from '../table.ts';

/** Headings, then the articles under each in the order of its list; the articles' texts come from the article server. */
const headings: [title: string, articles: string[]][] = [
  ['新手入门', ['游戏介绍', '第一座城池', '新手任务', '新手保护', '财产锁']],
  ['城池建设', ['资源与人口', '建筑队列', '城外农场', '民忠与税收', '搬迁与废弃']],
  ['武将培养', ['招募武将', '武将升级', '武将装备', '武将技', '召唤兽', '进阶与飞升']],
  ['军队征战', ['兵种介绍', '阵型', '侦察与出征', '战报', '红名与免战']],
  ['联盟', ['创建联盟', '联盟科技', '联盟外交', '盟军战场']],
  ['活动', ['军团争霸', '比武大会', '名城争夺', '灵兽大战', '雄霸天下', '运输天下']],
];
const rows: [nID: number, nTitle: string, nParent: number, nSort: number, nRepute: number][] = headings.flatMap(([heading, articles], i) => {
  const id = 100 * (i + 1);
  return [[id, heading, 0, i + 1, 0], ...articles.map((title, j): [number, string, number, number, number] => [id + j + 1, title, id, j + 1, 0])];
});

export default table('help', {}, ['nID', 'nTitle', 'nParent', 'nSort', 'nRepute'], rows);
