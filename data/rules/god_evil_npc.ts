import { table } from '../table.ts';

/** The temple: ten gods, then ten demons, in rising order, each with what he wears: by turns a wing and a sword. */
const gods = [201, 202, 205, 206, 243, 247, 212, 203, 222, 250];
const demons = [210, 211, 217, 218, 219, 220, 234, 246, 232, 233];

export default table('god_evil_npc', {}, ['nType', 'nGen', 'nEquip', 'nGenMoney'], [...gods, ...demons].map((general, i) => [
  i + 1, general, (i % 2 ? 6101 : 6001) + Math.floor(i / 2), 300 + 100 * i,
] as const));
