import { gods, people, skyGenerals } from '../../../data/generals.ts';
import horseRules from '../../../data/rules/horse_condition.ts';
import props from '../../../data/rules/prop.ts';
import pools from '../../../data/rules/recharge_award.ts';
import { picture, type Family } from '../family.ts';
import { horses } from '../horses.ts';
import { horseHead } from '../horse.ts';
import { thingOf } from '../items/index.ts';
import { placed, type Drawing } from '../paint.ts';
import { award, prizeCard, skyCard } from '../territory/cards.ts';

/** The grounds of the cards, one for each draw. */
const grounds: [string, string][] = [['#2b6f93', '#10344d'], ['#8a4a2a', '#3a1610'], ['#3f8265', '#12382b'], ['#75467f', '#2c1636'], ['#2b6f93', '#10344d']];

/** What can be drawn, as it stands on the cards: gods, equipment, mounts, beasts, generals of heaven. */
const draws: [name: string, word: string, card: (id: number, ground: [string, string]) => Drawing][] = [
  ['fly', '神将', (id, ground) => skyCard(gods[id], people[gods[id]][0], ground)],
  ['equip', '神兵', thingCard],
  ['horse', '神驹', (id, ground) => {
    const rule = horseRules.find(({ nID }) => nID === id)!;
    return prizeCard(placed('translate(16 34) scale(1.25)', horseHead(horses[rule.nHorsePic - 1].looks)), rule.strName, id, ground);
  }],
  ['pet', '神兽', thingCard],
  ['sky', '天将', (id, ground) => skyCard(skyGenerals[id], people[skyGenerals[id]][0], ground)],
];

function thingCard(type: number, ground: [string, string]): Drawing {
  const prop = props.find(({ nType }) => nType === type)!;
  return prizeCard(placed('translate(26 44) scale(1.06)', thingOf(prop)![0]), prop.strName, type, ground);
}

const family: Family = {};
for (const { nID, nAwards } of pools) {
  const [name, word, card] = draws[nID - 1];
  for (const id of JSON.parse(nAwards) as number[]) family[`firstcharge_${name}2_${id}`] = picture(141, 193, () => card(id, grounds[nID - 1]));
  family[`firstcharge_txtAward${nID}`] = picture(860, 230, () => award(word));
}

export default family;
