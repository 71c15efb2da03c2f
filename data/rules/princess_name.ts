/*
 * Family names (kind 1) count from 1 and given names (kind 2) from 101, so the former may number
 * 100 before ids clash.
 */
import { table } from '../table.ts';

const family = '赵 钱 孙 李 周 吴 郑 王 冯 陈 苏 沈 韩 杨 柳 秦 许 何 叶 花'.split(' ');
const given = '如烟 若兰 凝霜 映雪 清婉 语嫣 雪晴 素心 采薇 静姝 婉儿 红玉 云裳 初晴 梦瑶 盈盈 秋水 念慈 锦瑟 弄影'.split(' ');

export default table('princess_name', {}, ['nId', 'nKind', 'strName'], [
  ...family.map((name, i) => [i + 1, 1, name] as const),
  ...given.map((name, i) => [101 + i, 2, name] as const),
]);
