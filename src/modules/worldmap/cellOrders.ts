import { WorldTimer } from '../../core/WorldTimer';
import type { CellData } from '../../models/CellData';
import { CityArrModel } from '../../models/CityArrModel';
import { LordsArrModel } from '../../models/LordsArrModel';
import { MapModel } from '../../models/MapModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';

/** What can be ordered on a place of the map. Most orders are named as their tablets are. */
export type Order =
  | 'detect' | 'enter' | 'war' | 'ruse' | 'stratagem' | 'letter' | 'invite' | 'transport' | 'buildCity' | 'moveCity' | 'garrison' | 'dispatch' | 'soldierTrans' | 'relieve'
  | 'kingcity' | 'flyNpc1' | 'flyNpc2' | 'flyNpcConfirm1' | 'flyNpcConfirm2' | 'tuntian' | 'rob' | 'ttquick' | 'recall';

const CAPITAL = 74;
/** Nobody moves the emperor's own city. */
const IMPERIAL = 18;
/** From this level on a land is too heavy for the small flag. */
const HEAVY = 21;
const PLAIN_MEMBER = 4;
/** How long the player may look for a new place for a land. */
const FLYING_TIME = 600000;

/** The orders that a place allows, in the order in which they hang there. */
export const ordersFor = (cell: CellData): Order[] => (cell.bIsCity ? (isMine(cell) ? inOwnCity(cell) : cell.nNPCLv > 0 ? onWildCity(cell) : onLordsCity(cell)) : onLand(cell));

const isMine = ({ xPos, yPos }: CellData): boolean => CityArrModel.arrCitys.some(({ data }) => data.nXPos === xPos && data.nYPos === yPos);

function inOwnCity({ xPos, yPos }: CellData): Order[] {
  const main = CityArrModel.getMainCity();
  const crown: Order[] = !CityArrModel.hasKingCity && main?.nXPos === xPos && main.nYPos === yPos ? ['kingcity'] : [];
  const here = UserInfoModel.objCity.nXPos === xPos && UserInfoModel.objCity.nYPos === yPos;
  return [...crown, 'enter', ...(here ? [] : (['transport', 'soldierTrans', 'dispatch'] as const))];
}

function onWildCity({ xPos, yPos, nNPCLv, strLordsName }: CellData): Order[] {
  const orders: Order[] = ['detect', 'ruse', 'war'];
  if (!LordsArrModel.instance.isMyLordsNpc(xPos, yPos)) return orders;
  if (nNPCLv !== IMPERIAL && nNPCLv < CAPITAL) orders.push(nNPCLv < HEAVY ? 'flyNpc1' : 'flyNpc2');
  return strLordsName ? [...orders, 'relieve'] : orders;
}

function onLordsCity({ nUnionId, nUnionRelation }: CellData): Order[] {
  const { nUnionId: own, nUnionLv } = UserInfoModel;
  if (own !== -1 && own === nUnionId) return ['garrison', 'letter'];
  if (nUnionRelation === C.UNION_RELATION_NEUTRAL) return ['letter', 'detect', 'stratagem'];
  if (nUnionRelation !== C.UNION_RELATION_HOSTILE && nUnionRelation !== -1) return ['letter'];
  const invites = own !== -1 && nUnionLv < PLAIN_MEMBER && nUnionId === -1;
  return [...(invites ? (['invite'] as const) : []), 'letter', 'detect', 'stratagem', 'ruse', 'war'];
}

function onLand({ xPos, yPos, nLordsArm }: CellData): Order[] {
  const orders: Order[] = CityArrModel.hasKingCity ? [] : ['kingcity'];
  // What comes into view by a step of the map is told without its lord and his army; of his own the player knows.
  if (LordsArrModel.instance.isMyTuntian(xPos, yPos)) orders.push('recall');
  else if (nLordsArm === 0) orders.push('buildCity', 'moveCity', 'tuntian');
  else orders.push('rob', 'ttquick');
  const { flyNpcCellX, flyNpcCellY, flyNpcTime, flyNpcLevel } = MapModel.instance;
  const flies = flyNpcCellX >= 0 && flyNpcCellY >= 0 && WorldTimer.getTime() - flyNpcTime <= FLYING_TIME;
  return flies ? [...orders, flyNpcLevel < HEAVY ? 'flyNpcConfirm1' : 'flyNpcConfirm2'] : orders;
}
