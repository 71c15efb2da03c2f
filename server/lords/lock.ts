import type { Reply } from '../../src/net/messages.ts';
import { perPlayer, type Player } from '../world/player.ts';

type Flags = Omit<Reply<'NET_COMM_LOCKER_CONFIG'>, 'bSetted' | 'bProtected'>;

/** In the order in which the client sends them. */
export const names = [
  'bCityDestory', 'bBuildingDestory', 'bGeneralDismiss', 'bSoldierDismiss', 'bHorseDrop', 'bUnionLeave', 'bEquipmentDrop',
  'bPropDrop', 'bTrade', 'bMarket', 'bReportDelect', 'bMailDelect', 'bSkillTieOff', 'bPetTieOff',
] as const satisfies readonly (keyof Flags)[];

export const lockOf = perPlayer(() => ({ password: '', question: '', answer: '', flags: {} as Partial<Flags>, resting: 0 }));

/** Whether an action is protected and comes without the right lock password; its answer is then −100. */
export function isLocked(player: Player, flag: keyof Flags, password: string): boolean {
  const lock = lockOf(player);
  return lock.resting !== player.logins && !!lock.flags[flag] && lock.password !== password;
}
