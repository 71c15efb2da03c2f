/*
 * Ten jewels from id 401, whose texts promise favour of 5n²: 5 for the first, 500 for the last.
 */
import { table } from '../table.ts';

const jewels = ['银耳坠', '玉簪', '珍珠项链', '翡翠手镯', '玛瑙戒指', '金步摇', '点翠头面', '红宝石项圈', '夜明珠', '凤冠'];

export default table('princess_jewelry', {}, ['nType', 'strName', 'nPic', 'strIntro'], jewels.map((name, i) => [401 + i, name, i + 1, `赠送后，好感度增加${5 * (i + 1) ** 2}。`] as const));
