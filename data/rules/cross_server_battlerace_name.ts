import { table } from '../table.ts';

export default table('cross_server_battlerace_name', { nOpen: 1, nDelay: 3600, nRank: 500 }, ['nSeq', 'strName', 'nBegin'], [
  [1, '战神大赛·午场', 14],
  [2, '战神大赛·晚场', 21],
]);
