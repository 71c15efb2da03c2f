/*
 * Numbers the fish from 1 in list order, so a new name belongs at the end, or the later ids shift.
 */
import { table } from '../table.ts';

const names = ['鲫鱼', '鲤鱼', '草鱼', '鳜鱼', '鲈鱼', '黑鱼', '鲶鱼', '河虾', '大闸蟹', '甲鱼', '金鱼', '锦鲤', '鳗鱼', '鲟鱼', '红尾大鲤', '金龙鱼'];

export default table('fish', {}, ['nId', 'nName'], names.map((name, i) => [i + 1, name] as const));
