import type { Reply } from '../../src/net/messages.ts';
import { perPlayer, type Player } from '../world/player.ts';

type Flags = Omit<Reply<'NET_COMM_LOCKER_CONFIG'>, 'bSetted' | 'bProtected'>;

/** What can be protected. */
export const names = [
  'CityDestory', 'BuildingDestory', 'GeneralDismiss', 'SoldierDismiss', 'HorseDrop', 'UnionLeave', 'EquipmentDrop',
  'PropDrop', 'Trade', 'Market', 'ReportDelect', 'MailDelect', 'SkillTieOff', 'PetTieOff',
] as const;

export const lockOf = perPlayer(() => ({ password: '', question: '', answer: '', flags: {} as Partial<Flags>, resting: 0 }));

/** Whether an action is protected and comes without the right lock password; its answer is then −100. */
export function isLocked(player: Player, flag: keyof Flags, password: string): boolean {
  const lock = lockOf(player);
  return lock.resting !== player.logins && !!lock.flags[flag] && lock.password !== password;
}
