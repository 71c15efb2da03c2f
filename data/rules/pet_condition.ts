/*
 * Derives the summoning rule of each beast from its place in the list: costs and times follow a
 * rank of 1 to 12, and immortals pay more and reach level 30.
 */
import type { PetRule } from '../../src/rules/records/index.ts';
import { beasts, immortalOf, type Beast } from '../beasts.ts';
import { round } from '../table.ts';

/** The item that holds a beast, which is also the number of its pictures. */
export const beastItem = ({ number, immortal }: Pick<Beast, 'number' | 'immortal'>): number => (immortal ? 7565 + number : 7500 + number);

export default beasts.map((beast): PetRule => {
  const { number, name, plain, immortal } = beast;
  // The rank wraps: plain 11 gives 12, plain 12 gives 1 again. At rank 6 a plain beast takes 180
  // and costs 480000.
  const rank = (plain % 12) + 1;
  return {
    nType: number,
    strName: name,
    strDesc: beast.helps ? `召唤${name}，恢复我军全体士兵。` : `召唤${name}，攻击敌军全体。`,
    nPic: beastItem(beast),
    nSkillType: beastItem(beast),
    nTime: 120 + 10 * rank + (immortal ? 60 : 0),
    nGold: round(80000 * rank * (immortal ? 5 : 1)),
    nTopLV: immortal ? 30 : 20,
    fUpgrade: 1 + rank / 4 + (immortal ? 3 : 0),
    nProp: immortal ? 3 : 1,
    nAdoptLv: immortal ? 11 + Math.floor((number - 36) / 3.5) : plain > 20 ? 1 + Math.floor((plain - 21) / 1.5) : 0,
    nFlyType: immortal ? 0 : immortalOf(plain),
  };
});
