import { table } from '../table.ts';

/** The temple: ten gods and ten demons in rising order, each with what he wears. */
const opponents = [201, 210, 202, 211, 205, 217, 206, 218, 243, 219, 247, 220, 212, 234, 203, 246, 222, 232, 250, 233];

export default table('god_evil_npc', {}, ['nType', 'nGen', 'nEquip', 'nGenMoney'], opponents.map((general, i) => [
  i + 1, general, (i % 2 ? 6101 : 6001) + Math.floor(i / 2), 300 + 100 * i,
] as const));
