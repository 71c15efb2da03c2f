/*
 * Numbers six verdicts on beauty from 1, the plainest coming first.
 */
import { table } from '../table.ts';

export default table('princess_evaluate', {}, ['nId', 'strName'], ['姿色平平', '小家碧玉', '眉清目秀', '秀外慧中', '国色天香', '倾国倾城'].map((name, i) => [i + 1, name] as const));
