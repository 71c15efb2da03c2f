import { Data_CommandingRoom } from './Data_CommandingRoom';
import { PropDictModel } from './PropDictModel';

/** Puts a treasure in its place in the pavilion; answers whether the place was free. */
export function placeTreasure(type: number): boolean {
  const place = PropDictModel.getTreasure(type);
  if (!place || place.bTreasure) return false;
  Object.assign(place, { bTreasure: true, bLock: 0, nStoled: 0, strThief: '', strPos: '', num: 1 });
  Data_CommandingRoom.instance.treasureAdd(type);
  return true;
}
