import type { GeneralExpRule, GeneralRule } from './records';

/** What the next level of a general takes. A second item is asked of those alone who have not ascended. */
export const levelPrice = ({ nUpgrade, nLengend }: Pick<GeneralRule, 'nUpgrade' | 'nLengend'>, { nExperience, nGold, nProp, nProp2 }: GeneralExpRule) => ({
  exp: nExperience * nUpgrade,
  gold: Math.floor(Math.floor(nGold) * nUpgrade),
  items: nLengend < 1 ? [nProp, nProp2] : [nProp],
});
