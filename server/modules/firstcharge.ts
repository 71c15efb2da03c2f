import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { timesOf } from '../deeds.ts';
import { find, give } from '../estate.ts';
import { perPlayer } from '../player.ts';
import { gain } from './equip.ts';
import { offer } from './general.ts';
import { gainHorse } from './horse.ts';

const [EQUIP, HORSE, PET] = [2, 3, 4];
const IN_TAVERN = 2;
const taken = perPlayer(() => new Set<number>());

export default {
  NET_COMM_FIRSTCHARGE_INFO: (player) => {
    const paid = timesOf(player, 'pay');
    return { nFirstMoney: paid, nMonthMoney: paid, arr: rules.recharge_award.map(({ nID }) => ({ nKind: nID, nAward: Number(taken(player).has(nID)), nEncourage: Number(taken(player).has(nID)) })) };
  },
  NET_COMM_FIRSTCHARGE_ENCOURAGE: (player, [, kind]) => {
    const rule = find(rules.recharge_award, 'nID', kind);
    if (!rule || taken(player).has(kind) || timesOf(player, 'pay') < rule.nMoney) return { nResult: -1, nKind: kind };
    taken(player).add(kind);
    const pool = JSON.parse(rule.nAwards) as number[];
    const nGenType = pool[Math.floor(Math.random() * pool.length)];
    const reply = { nResult: 1, nKind: kind, nGenType, nAdd: 1 };
    if (kind === EQUIP) return { ...reply, nId: gain(player, nGenType).nId };
    if (kind === HORSE) return { ...reply, nId: gainHorse(player, nGenType) };
    if (kind === PET) give(player, nGenType);
    else offer(player, nGenType);
    return { ...reply, nAdd: kind === PET ? 1 : IN_TAVERN };
  },
} satisfies Answers;
