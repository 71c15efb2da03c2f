import { resourceName } from '../../models/drops';
import { Ini_Rules } from '../../rules/Ini_Rules';

type Counts = Readonly<Record<number, number>>;

/** Equipment, materials and plain things; and what can only be caught: skills and beasts. */
export const [GOODS, CATCHES] = [[5, 1, 0], [3, 16]] as const;

/** "粮食500,黄金20" */
export const resourcesText = (amounts: Counts): string => Object.entries(amounts).map(([kind, amount]) => `${resourceName(Number(kind))}${amount}`).join(',');

/** The names of the things of some kinds. */
export const thingsText = (things: Counts, kinds: readonly number[]): string =>
  Object.keys(things).flatMap((type) => Ini_Rules.rulePropDict[Number(type)] ?? []).filter(({ nSubKind }) => kinds.includes(Number(nSubKind))).map(({ strName }) => strName).join(',');
