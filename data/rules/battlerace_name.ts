import { table } from '../table.ts';

/** One every half hour, so that there is always one to wait for. */
export default table('battlerace_name', { nOpen: 1, nDelay: 1200, strName: '比武大会' }, ['nSeq', 'nBegin'], Array.from({ length: 48 }, (_, i) => [i + 1, i / 2] as const));
