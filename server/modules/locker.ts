import type { Reply } from '../../src/net/messages.ts';
import type { Answers } from '../answers.ts';
import { perPlayer, type Player } from '../player.ts';

type Flags = Omit<Reply<'NET_COMM_LOCKER_CONFIG'>, 'bSetted' | 'bProtected'>;

/** In the order in which the client sends them. */
const names = [
  'bCityDestory', 'bBuildingDestory', 'bGeneralDismiss', 'bSoldierDismiss', 'bHorseDrop', 'bUnionLeave', 'bEquipmentDrop',
  'bPropDrop', 'bTrade', 'bMarket', 'bReportDelect', 'bMailDelect', 'bSkillTieOff', 'bPetTieOff',
] as const satisfies readonly (keyof Flags)[];

const lockOf = perPlayer(() => ({ password: '', question: '', answer: '', flags: {} as Partial<Flags>, resting: 0 }));

/** Whether an action is protected and comes without the right lock password; its answer is then −100. */
export function isLocked(player: Player, flag: keyof Flags, password: string): boolean {
  const lock = lockOf(player);
  return lock.resting !== player.logins && !!lock.flags[flag] && lock.password !== password;
}

export default {
  NET_COMM_LOCKER_CONFIG: (player) => {
    const { password, flags } = lockOf(player);
    return { bSetted: password ? 1 : 0, bProtected: Object.values(flags).some(Boolean) ? 1 : 0, ...flags };
  },
  NET_COMM_LOCKER_SETPW: (player, [, password, question, answer]) => {
    if (lockOf(player).password) return { nResult: -1 };
    Object.assign(lockOf(player), { password, question, answer });
    return { nResult: 1 };
  },
  NET_COMM_LOCKER_RESETPW: (player, [, old, password, answer]) => {
    const lock = lockOf(player);
    if (old !== lock.password) return { nResult: -2 };
    if (answer !== lock.answer) return { nResult: -3 };
    lock.password = password;
    return { nResult: 1 };
  },
  NET_COMM_LOCKER_LOGIN: (player, [, password]) => ({ nResult: password === lockOf(player).password ? 1 : -2 }),
  NET_COMM_LOCKER_GETQUESTION: (player) => ({ strQuestion: lockOf(player).question }),
  NET_COMM_LOCKER_SETPROTECT: (player, [, password, , ...choice]) => {
    const lock = lockOf(player);
    if (password !== lock.password) return { nResult: -2 };
    lock.flags = Object.fromEntries(names.map((name, i) => [name, choice[i]]));
    return { nResult: 1 };
  },
  NET_COMM_LOCKER_CANCELPROTECT: (player, [, password]) => {
    const lock = lockOf(player);
    if (password !== lock.password) return { nResult: -2 };
    lock.flags = {};
    return { nResult: 1 };
  },
  NET_COMM_LOCKER_TEMPPROTECTOFF: (player, [, password]) => {
    const lock = lockOf(player);
    if (password !== lock.password) return { nResult: -2 };
    lock.resting = player.logins;
    return { nResult: 1 };
  },
} satisfies Answers;
