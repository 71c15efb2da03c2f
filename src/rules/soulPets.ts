import { exact } from './exact';
import type { RuleRecords } from './records';

/** What the next level of a soul pet takes. */
export interface PetCosts {
  score: number;
  gold: number;
  items: readonly { id: number; num: number }[];
}

/** What is there towards it. */
export interface PetFunds {
  score: number;
  /** Pieces of an item in the bag. */
  held(item: number): number;
  /** Beasts of the same kind that may be given for great sacrifices. */
  beasts: number;
}

/** The great sacrifice: beasts of legend, but not immortal ones, can stand in for it. */
export const SACRIFICE = 123;
const LAST_MORTAL = 7600;
export const canStandIn = (type: number): boolean => type <= LAST_MORTAL;

/** Ingots for each missing point, and for each missing piece. */
const SCORE_RATE = 0.001;
const RATES: Readonly<Record<number, number>> = { 52: 0.1, 30: 0.5, 31: 1, 48: 2, 148: 3, [SACRIFICE]: 3 };

const SLOTS = ['nProp', 'nProp2', 'nProp3', 'nProp4', 'nProp5', 'nProp6'] as const;

/** The costs of a level for a beast that is so much dearer than others. */
export function petCosts(level: RuleRecords['pet_skill_upgrade'], factor: number): PetCosts {
  const times = (amount: number): number => Math.floor(exact(amount * factor));
  const items = SLOTS.map((slot) => level[slot]).filter(({ _: id }) => id > 0).map(({ _: id, $: { num } }) => ({ id, num: times(num) }));
  return { score: times(level.nScore), gold: times(level.nGold), items };
}

/** What is paid: ingots for all that is missing, beasts for sacrifices, and the rest from the bag. */
export interface PetBill {
  money: number;
  beasts: number;
  lacksScore: boolean;
  items: readonly { id: number; taken: number; lacks: boolean }[];
}

export function petBill({ score, items }: PetCosts, funds: PetFunds): PetBill {
  const lacksScore = funds.score < score;
  const bill = { money: lacksScore ? Math.ceil(exact((score - funds.score) * SCORE_RATE)) : 0, beasts: 0 };
  const slots = items.map(({ id, num }) => {
    const held = funds.held(id);
    let missing = Math.max(num - held, 0);
    if (id === SACRIFICE) {
      bill.beasts = Math.min(missing, funds.beasts);
      missing -= bill.beasts;
    }
    const price = Math.ceil(exact(missing * RATES[id]));
    bill.money += price;
    // An ingot may buy more pieces than are missing: then fewer are taken from the bag.
    const spare = missing && RATES[id] < 1 ? Math.floor(exact(price / RATES[id])) - missing : 0;
    return { id, taken: Math.max(Math.min(num, held) - spare, 0), lacks: held < num };
  });
  return { ...bill, lacksScore, items: slots };
}
