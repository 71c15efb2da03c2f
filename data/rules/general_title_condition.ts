/*
 * Turns the ordered list of military titles into levels with rising costs; the place in the list
 * sets both.
 */
import { items, noItem, round, table } from '../table.ts';

const titles = [
  '白身', '伍长', '什长', '屯长', '军侯', '军司马', '校尉', '都尉', '中郎将', '偏将军', '裨将军', '牙门将军', '奋威将军', '破虏将军', '讨逆将军', '安远将军', '平北将军', '镇南将军',
  '征西将军', '后将军', '左将军', '右将军', '前将军', '卫将军', '车骑将军', '骠骑将军', '大将军', '大司马',
];

/**
 * Costs use i, not the level, so the first title has nothing to multiply. Items start at level 7
 * with one and reach eight at level 28.
 */
export default table('general_title_condition', {}, ['nLevel', 'strName', 'nArmnum', 'nGold', 'nExperience', 'nProp'], titles.map((name, i) => [
  i + 1, name, round(90 * i ** 1.9), round(2000 * i ** 2.2), round(60 * i ** 2), i > 5 ? items(39, Math.ceil((i - 5) / 3)) : noItem,
] as const));
