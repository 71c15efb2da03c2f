/*
 * Turns an ordered list of city names into the records of the cities, deriving each bonus and
 * resource from the position alone. Moving a name therefore changes its type, level, bonus and
 * yield together.
 */
import type { RuleRecords } from '../../src/rules/records/index.ts';

const cities = [
  '洛阳', '长安', '许昌', '邺城', '成都', '建业', '襄阳', '江陵', '汉中', '宛城', '寿春', '合肥', '下邳', '徐州', '濮阳', '陈留', '平原', '南皮', '蓟城', '晋阳',
  '上党', '弘农', '天水', '安定', '武威', '西平', '梓潼', '江州', '永安', '建宁', '云南', '长沙', '零陵', '桂阳', '武陵', '柴桑', '庐江', '吴郡', '会稽', '交趾',
];
/**
 * The order matters: the remainder of the position by six is matched against the index here.
 * Remainder 5 has no entry and is the healing case.
 */
const stats = ['nForces', 'nWit', 'nPower', 'nCommand', 'nSpeed'] as const;

/** Every sixth city heals soldiers, the others raise one attribute of the whole army. */
export default cities.map((strName, i): RuleRecords['dominate_world_npc'] => {
  // Falls by one every four cities, from 14 for the first to 4 for the last.
  const value = 4 + Math.floor((cities.length - i) / 4);
  // The sixth city (i = 5) has value 12 and so heals 6%; the twelfth has value 11 and heals 5.5%,
  // so the rate need not be whole.
  const heals = i % 6 === 5;
  return {
    nType: i + 1,
    nLevel: 1300 + i,
    strName,
    strAdd: heals ? `回复率+${value / 2}%` : '',
    nAddRelive: heals ? value / 2 : 0,
    ...(Object.fromEntries(stats.map((stat, s) => [stat, !heals && i % 6 === s ? value : 0])) as Record<(typeof stats)[number], number>),
    nResKind: 18 + (i % 4),
    nResNum: 5 * value,
  };
});
