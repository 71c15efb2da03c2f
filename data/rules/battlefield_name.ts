import { table } from '../table.ts';

export default table('battlefield_name', { nOpen: 1, nDelay: 1800 }, ['nSeq', 'strName', 'nBegin', 'nRank', 'nRepute', 'nArmNum'], [
  [1, '群雄争霸', 12, -1, 0, 500],
  [2, '龙争虎斗', 15, -1, 0, 2000],
  [3, '逐鹿中原', 18, 1000, 50000, 10000],
  [4, '一统天下', 21, 1000, 50000, 30000],
]);
