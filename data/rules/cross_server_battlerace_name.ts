import { table } from '../table.ts';

/** One every hour, between two of the army arena. */
export default table('cross_server_battlerace_name', { nOpen: 1, nDelay: 1200, nRank: 500, strName: '战神大赛' }, ['nSeq', 'nBegin'], Array.from({ length: 24 }, (_, i) => [i + 1, i + 0.25] as const));
