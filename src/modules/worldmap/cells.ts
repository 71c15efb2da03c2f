import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import type { CellData } from '../../models/CellData';
import { CityArrModel } from '../../models/CityArrModel';
import { MapModel } from '../../models/MapModel';
import { MarvelModel } from '../../models/MarvelModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import type { Point } from '../../platform/display/DisplayObject';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { KingCityEventType } from '../kingcity/KingCityEventType';
import { KingCityWinType } from '../kingcity/KingCityWinType';
import { CellDictModel } from './CellDictModel';
import { WorldmapEventType } from './WorldmapEventType';
import { WorldmapWinType } from './WorldmapWinType';

/** A cell as the server tells of it; after a step of the map it tells less. */
export type CellRecord = Omit<Reply<'NET_COMM_MAPMOVE'>['arrayCell'][number], 'resultNum'> & Partial<Reply<'NET_COMM_MAPDATA'>['arrayCell'][number]>;

const CAPITAL = 74;
const RED = 1;

/** What an owner's state becomes when his name is red; any other becomes plainly red. */
const RED_STATES: Readonly<Record<number, number>> = {
  [C.USER_STATE_NOWAR]: C.USER_STATE_RENNAMENOWAR,
  [C.USER_STATE_NOPK]: C.USER_STATE_RENNAMENOPK,
  [C.USER_STATE_DEPUTY_NOPK]: C.USER_STATE_RENNAMEDEPUTYOPK,
  [C.USER_STATE_DEPUTY_NOWAR]: C.USER_STATE_RENNAMEDEPUTYNOWAR,
};

/** The first and the last cell of the present map, both ways. */
export const mapBounds = (): { min: number; max: number } => C.DICTMAPRECT[UserInfoModel.nMapIndex]!;

/** The drawn cell that shows a place of the map, if one does. */
export const cellOn = (x: number, y: number): CellData | undefined =>
  CellDictModel.dictCell[`${x - UserInfoModel.nXCenter},${y - UserInfoModel.nYCenter}`];

/** Whether a drawn cell lies on the map, and not beyond its edge. */
export function isOnMap({ x, y }: CellData): boolean {
  const { min, max } = mapBounds();
  const [ownX, ownY] = [x + UserInfoModel.nXCenter, y + UserInfoModel.nYCenter];
  return Math.min(ownX, ownY) >= min && Math.max(ownX, ownY) <= max;
}

const RELATIONS: Readonly<Record<number, string>> = {
  [C.UNION_RELATION_FRIEND]: 'friend',
  [C.UNION_RELATION_NEUTRAL]: 'neutral',
  [C.UNION_RELATION_HOSTILE]: 'hostile',
};

/** How a city stands to the player: the look of its name and of its roofs. */
export function relationOf({ xPos, yPos, nUnionId, nNPCLv, nState, nUnionRelation }: CellData): string {
  if (CityArrModel.arrCitys.some(({ data }) => data.nXPos === xPos && data.nYPos === yPos)) return 'own';
  if (UserInfoModel.nUnionId !== -1 && nUnionId === UserInfoModel.nUnionId) return 'ally';
  if (nNPCLv) return 'npc';
  if (nState === C.USER_STATE_NEWER || nState === C.USER_STATE_NEWERNOWAR) return 'newcomer';
  return RELATIONS[nUnionRelation] ?? 'stranger';
}

/** Fills a cleared cell, and marks the cells round a place that covers nine. */
export function readCell(cell: CellData, r: CellRecord): void {
  const map = MapModel.instance;
  cell.nType = r.nType;
  cell.nPicIndex = r.nPicIndex;
  cell.nFacade = r.nFacade;
  cell.nSatrapLevel = r.nSatrapLevel;
  cell.nKind = r.nCityGrade;
  cell.nLordsUid = r.nLordsUid ?? 0;
  cell.strLordsName = r.nLordsName ?? '';
  cell.nLordsCollectTime = r.nLordsCollectTime ?? 0;
  cell.strLordsFlagName = r.nLordsFlagName ?? '';
  cell.nLordsFlagColor = r.nLordsFlagColor ?? 0;
  cell.strLordsFlagPic = r.nLordsFlagPic ?? 0;
  cell.nLordsArm = r.nLordsArm ?? 0;
  cell.nMiracleKind = r.nMiracleKind ?? 0;
  cell.nMiracleLevel = r.nMiracleLevel ?? 0;
  if (r.nCityGrade >= 2) map.setKingCityShadow(r.xPos, r.yPos, r.nNPCLv, r.strCityName);
  if (cell.nMiracleKind > 0) map.setMarvel(r.xPos, r.yPos);

  cell.bIsCity = !!r.bIsCity && cell.nLordsArm <= 0 && cell.nMiracleKind <= 0;
  if (!cell.bIsCity) return;
  cell.strCityName = r.strCityName;
  cell.strOwnerName = r.strOwnerName;
  cell.strUnionName = r.strUnionName;
  cell.nUnionId = r.nUnionId;
  cell.nUnionRelation = r.nUnionRelation;
  cell.nMark = r.nMark;
  cell.nNPCLv = r.nNPCLv;
  cell.isRedName = r.state === RED;
  cell.nState = cell.isRedName ? (RED_STATES[r.nState] ?? C.USER_STATE_REDNAME) : r.nState;
  if (r.nNPCLv === CAPITAL) map.setDidu(r.xPos, r.yPos);
}

/** Whether the next touch says where a wonder shall stand. */
export const isPlacing = (): boolean => MarvelModel.instance.isCreateModel || MarvelModel.instance.isMoveModel;

/** What a touch on a cell does. A place that covers nine cells is touched on each of them. */
export function touchCell(cell: CellData): void {
  const [map, marvels] = [MapModel.instance, MarvelModel.instance];
  const x = cell.x + UserInfoModel.nXCenter;
  const y = cell.y + UserInfoModel.nYCenter;

  if (marvels.isCreateModel) {
    marvels.isCreateModel = false;
    ask('NET_COMM_MIRACLE_CITY_CREATE', { kind: marvels.createModeKind, posX: x, posY: y });
  } else if (marvels.isMoveModel) {
    marvels.isMoveModel = false;
    ask('NET_COMM_MIRACLE_CITY_MOVE', { kind: marvels.moveModelKind, posX: x, posY: y, prop: marvels.nMoveSelectProp });
  } else if (map.isDidu(x, y)) openCell(map.getDiduPos(x, y));
  else if (map.isKingCityShadow(x, y)) {
    const centre = map.getKingCityShadowPos(x, y);
    if (cell.strOwnerName === UserInfoModel.strNickName || CityArrModel.isKingCity(centre.x, centre.y)) {
      WndUtils.openByEvent(KingCityEventType.OPEN_KINGCITY, KingCityWinType.KingCity_Wnd);
    } else openCell(centre);
  } else if (map.isMarvel(x, y)) {
    const centre = map.getMarvelPos(x, y);
    const marvel = cellOn(centre.x, centre.y)!;
    WndUtils.openByEvent(KingCityEventType.OPEN_KINGCITY, KingCityWinType.KingCity_marvelUpgradeWnd, {
      kind: marvel.nMiracleKind, level: marvel.nMiracleLevel, cell: marvel, isMine: marvel.strLordsName === UserInfoModel.strNickName,
    });
  } else openCell({ x, y });
}

function openCell({ x, y }: Point): void {
  WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_WND, { data: cellOn(x, y) });
}
