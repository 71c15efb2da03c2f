/*
 * Raises a general's awakening by one level: the rule for the next level sets the price, his stars
 * set the limit, and once it is paid, chance or earlier failures decide.
 */
import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { find, generalOf } from '../lords/estate.ts';

/** So many attempts at a level may fail; the next one succeeds. */
const FAILURES = 2;

export default {
  NET_COMM_GENERAL_AWAKE: (player, { genId }) => {
    const general = generalOf(player, genId);
    if (!general) return undefined;
    const rule = find(rules.general_awaken_condition, 'nLevel', general.nAwakenLevel + 1);
    const isReady = rule && general.nStar > general.nAwakenLevel;
    // Gold rises by one percent per general level: 1000 at level 50 becomes 1500.
    const paid = isReady && spend(player, { nGold: Math.floor((rule.nGold * (100 + general.nLevel)) / 100), nProp: rule.nProp }, general.nCity);
    if (paid && (general.nAwakenNum >= FAILURES || Math.random() < 0.4)) Object.assign(general, { nAwakenLevel: general.nAwakenLevel + 1, nAwakenNum: 0 });
    else if (paid) general.nAwakenNum++;
    // A result of 1 means paid, not awakened; nAwakenLevel shows which.
    return { nResult: paid ? 1 : -1, nCity: general.nCity, nGenId: genId, nAwakenLevel: general.nAwakenLevel, nAwakenNum: general.nAwakenNum };
  },
} satisfies Answers;
