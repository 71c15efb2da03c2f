import { earn } from '../../server/lords/economy.ts';
import { find, generalsOf } from '../../server/lords/estate.ts';
import { suppliesOf } from '../../server/lords/loyalty.ts';
import { purseOf } from '../../server/lords/purse.ts';
import { found } from '../../server/lords/unions.ts';
import { citiesOf } from '../../server/world/cities.ts';
import type { Player } from '../../server/world/player.ts';
import { rules } from '../../data/rules/index.ts';

/** The longest names that the finest generals have, and those that lords give. */
const FINEST = [203, 235, 213, 210];
const GIVEN = ['常山赵子龙兄', '燕人张翼德公', '关圣帝君云长', '西凉锦马超爷', '江东小霸王策', '白马将军公孙'];
const STOCK = 97654321;
const SIEGE_TOWER = 61;

/** Makes a lord what he is after a year: everything of his has the longest name and the largest number. To be called before he enters. */
export function age(lord: Player, alliance: string): void {
  const [home, second] = citiesOf(lord);
  Object.assign(home, { name: '琅琊卧龙新城' });
  Object.assign(second, { name: '新野屯兵大营' });
  for (const { id } of [home, second]) earn(lord, { nRice: STOCK, nWood: STOCK, nIron: STOCK, nGold: STOCK }, id);
  Object.assign(purseOf(lord), { repute: STOCK, ingots: 1234567, gifts: 1234567, points: 1234567 });
  generalsOf(lord).forEach((general, i) => {
    const [nType, strName] = FINEST[i] ? [FINEST[i], find(rules.general_condition, 'nID', FINEST[i])!.strName] : [general.nType, GIVEN[i % GIVEN.length]];
    Object.assign(general, { nType, strName, nLevel: 120, ...(general.nArmType && { nArmType: SIEGE_TOWER, nArmsNum: 84000 }) });
  });
  found(lord, alliance);
}

/** What the world tells him when he has entered. */
export function boast(lord: Player): void {
  lord.push('NET_COMM_BASEINFO', { nMark: STOCK, nRanking: 12341 });
  lord.push('NET_COMM_SOURCEINFO', { ...suppliesOf(lord, citiesOf(lord)[0].id), nPopulation: 1234567, nPopulatSpare: 1234567 });
}
