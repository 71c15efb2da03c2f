import { CityArrModel } from '../../models/CityArrModel';
import { CollectionArrModel } from '../../models/CollectionArrModel';
import { landAt } from '../../ui/utils/geography';
import { cellOn, relationOf } from './cells';
import { WorldmapDataCache } from './WorldmapDataCache';

/** How a place looks on the commander's table. A place that is not on the screen is known by the player's own cities and bookmarks alone. */
export function targetAt(x: number, y: number): { name: string; picture: string } {
  const own = CityArrModel.arrCitys.find(({ data }) => data.nXPos === x && data.nYPos === y);
  if (own) return { name: own.name, picture: 'map_city3_own' };
  const cell = cellOn(x, y);
  if (!cell) return { name: CollectionArrModel.arrCollection.find(({ posX, posY }) => posX === x && posY === y)?.name ?? `(${x},${y})`, picture: 'war_target' };
  if (cell.bIsCity) return { name: cell.strCityName, picture: cell.nNPCLv ? `map_NPC${cell.nNPCLv}` : relationOf(cell) === 'ally' ? 'map_city3_ally' : 'war_target' };
  if (cell.nLordsArm > 0) return { name: cell.strLordsName, picture: `map_army${cell.nLordsArm}` };
  return { name: `${landAt(cell.nType).name}(${x},${y})`, picture: `map_${WorldmapDataCache.arrPicName[cell.nType]}${cell.nPicIndex % (WorldmapDataCache.arrPicIndex[cell.nType] || 1)}` };
}
