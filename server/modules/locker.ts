/*
 * Keeps the lock that a lord puts on his own belongings: a password, a question with its answer,
 * and flags for what is guarded. The handlers all work on the object that lockOf gives for the
 * player, so what one stores the next one reads. A password is set once, and whoever changes the
 * flags afterwards has to repeat it.
 */
import type { Answers } from '../answers.ts';
import { lockOf, names } from '../lords/lock.ts';

export default {
  NET_COMM_LOCKER_CONFIG: (player) => {
    const { password, flags } = lockOf(player);
    return { bSetted: password ? 1 : 0, bProtected: Object.values(flags).some(Boolean) ? 1 : 0, ...flags };
  },
  NET_COMM_LOCKER_SETPW: (player, { password, question, answer }) => {
    // A password that is set isn't overwritten here; NET_COMM_LOCKER_RESETPW changes it and wants
    // the old one and the answer.
    if (lockOf(player).password) return { nResult: -1 };
    Object.assign(lockOf(player), { password, question, answer });
    return { nResult: 1 };
  },
  NET_COMM_LOCKER_RESETPW: (player, { oldPassword, newPassword, answer }) => {
    const lock = lockOf(player);
    if (oldPassword !== lock.password) return { nResult: -2 };
    if (answer !== lock.answer) return { nResult: -3 };
    lock.password = newPassword;
    return { nResult: 1 };
  },
  NET_COMM_LOCKER_LOGIN: (player, { password }) => ({ nResult: password === lockOf(player).password ? 1 : -2 }),
  NET_COMM_LOCKER_GETQUESTION: (player) => ({ strQuestion: lockOf(player).question }),
  NET_COMM_LOCKER_SETPROTECT: (player, { password, ...choice }) => {
    const lock = lockOf(player);
    if (password !== lock.password) return { nResult: -2 };
    // The client's isX becomes bX, as isMarket would become bMarket. The whole object is replaced,
    // so a choice that isn't sent ends up undefined and counts as off.
    lock.flags = Object.fromEntries(names.map((name) => [`b${name}`, choice[`is${name}`]]));
    return { nResult: 1 };
  },
  NET_COMM_LOCKER_CANCELPROTECT: (player, { password }) => {
    const lock = lockOf(player);
    if (password !== lock.password) return { nResult: -2 };
    lock.flags = {};
    return { nResult: 1 };
  },
  NET_COMM_LOCKER_TEMPPROTECTOFF: (player, { password }) => {
    const lock = lockOf(player);
    if (password !== lock.password) return { nResult: -2 };
    // The flags stay as they are. Only the login count is noted, so the mark stops matching once
    // player.logins has moved on.
    lock.resting = player.logins;
    return { nResult: 1 };
  },
} satisfies Answers;
