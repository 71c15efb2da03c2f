import { ask } from '../../models/ask';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { UnionWarDataCache } from './UnionWarDataCache';

/** The captain leads the room to another stage. Those who may not follow would drop out, so he is asked first. */
export function moveRoom(level: number): void {
  const cache = UnionWarDataCache.instance;
  const dropped = cache.unionArr.filter(({ nTopLv }) => nTopLv < level).length;
  const move = (): void => {
    cache.willJumpLv = level;
    ask('NET_COMM_PVE_JUMP', { nLevel: level });
  };
  if (dropped) Alert.confirm(sentence('unionWarRoom_20', dropped), move);
  else move();
}
