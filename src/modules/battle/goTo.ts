import { ask } from '../../models/ask';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { BattleDataCache } from './BattleDataCache';

/** Leads the room to another level. Where some may not enter it, the player is asked first; where all may, it has to lie below the `top`, if there is one. */
export function goTo(level: number, top = Infinity): void {
  const go = (): void => ask('NET_COMM_BATTLE_JUMP', { level });
  const left = BattleDataCache.instance.battleRoomArr.filter(({ nLevel }) => nLevel < level).length;
  if (left) Alert.confirm(sentence('unionWarRoom_20', left), go);
  else if (level <= top) go();
}
