import { table } from '../table.ts';

export default table('battlerace_name', { nOpen: 1, nDelay: 3600 }, ['nSeq', 'strName', 'nBegin'], [[1, '比武大会', 20]]);
