import { table } from '../table.ts';

const names: [string, number][] = [['麒儿', 1], ['龙儿', 1], ['虎儿', 1], ['承儿', 1], ['睿儿', 1], ['凤儿', 2], ['鸾儿', 2], ['莺儿', 2], ['瑶儿', 2], ['婉儿', 2]];

export default table('princess_child', {}, ['nType', 'strName', 'nKind'], names.map(([name, kind], i) => [i + 1, name, kind] as const));
