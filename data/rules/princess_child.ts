import { table } from '../table.ts';

/** Sons (1) and daughters (2): a name for the child of every princess. */
const names: [string, number][] = [
  ['麒儿', 1], ['龙儿', 1], ['虎儿', 1], ['承儿', 1], ['睿儿', 1], ['凤儿', 2], ['鸾儿', 2], ['莺儿', 2], ['瑶儿', 2], ['婉儿', 2], ['骏儿', 1], ['燕儿', 2],
  ['昭儿', 1], ['蓉儿', 2], ['泽儿', 1], ['兰儿', 2], ['恒儿', 1], ['珠儿', 2], ['安儿', 1], ['玉儿', 2], ['平儿', 1], ['菱儿', 2], ['轩儿', 1], ['雪儿', 2],
];

export default table('princess_child', {}, ['nType', 'strName', 'nKind'], names.map(([name, kind], i) => [i + 1, name, kind] as const));
