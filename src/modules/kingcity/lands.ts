import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { askForMap } from '../../models/askForMap';
import { CityArrModel } from '../../models/CityArrModel';
import { CollectEventData } from '../../models/CollectEventData';
import { LordsArrModel } from '../../models/LordsArrModel';
import { MapModel } from '../../models/MapModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Answers } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { cellAt, cellId } from '../../rules/cells';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { carrierOf } from '../../rules/limits';
import { CongratulationIntroWnd } from '../../ui/alerts/CongratulationIntroWnd';
import { hint } from '../../ui/alerts/hints';
import { NewerDataCache } from '../newer/NewerDataCache';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';
import { KingCityEventType } from './KingCityEventType';

type Land = Reply<'NET_COMM_LORDS_CITY_UPDATE'>['arr'][number];

const MOVE_FAULTS: Readonly<Record<number, string>> = { [-3]: 'Dlg_Map_NpcFLy_1', [-4]: 'Dlg_Map_NpcFLy_2' };
const FIRST_MINISTER = 57;
const FIRST_CONVOY = 1000;
/** Seconds that a convoy takes for a cell. */
const PACE = 1.5;

const lords = LordsArrModel.instance;
const isMine = ({ nLordsName }: Land): boolean => nLordsName === UserInfoModel.strNickName;

/** The tribute of a land on its way to the current city. */
function convoyFrom(x: number, y: number, index: number): CollectEventData {
  const { nXPos, nYPos } = UserInfoModel.objCity;
  const time = PACE * Math.hypot(x - nXPos, y - nYPos);
  return Object.assign(new CollectEventData(), {
    nDBId: FIRST_CONVOY + index, nType: ConstantGlobal.CAMPAIGN_TYPE_LORDS_COLLECT, nStatus: 1,
    srcXPos: nXPos, srcYPos: nYPos, tarXPos: x, tarYPos: y, nBackTime: time, nRestTime: time,
  });
}

/** The lands of which the player is the lord, and who is lord of his cities. */
export const landReplies: Answers = {
  NET_COMM_LORDS_CITY_INFO: ({ arr }) => {
    lords.setData(arr);
    for (const { nXpos, nYpos, nLordsName } of Object.values(lords.cityRelieveDict)) nameCaptor(nXpos, nYpos, nLordsName ?? '');
    announce(KingCityEventType.NET_COMM_LORDS_CITY_INFO_REPLAY);
  },
  NET_COMM_LORDS_CITY_COLLECT: (reply) => {
    if (reply.nResult <= 0) return hint(lords.cityArr.length ? 'tribute_later' : 'tribute_noLand');
    lords.updateData(reply.arr);
    announce(KingCityEventType.NET_COMM_LORDS_CITY_COLLECT_REPLAY);
    UserInfoModel.arrCollectEvents.push(...reply.arr.map(({ nXpos, nYpos }, i) => convoyFrom(nXpos, nYpos, i)));
    announce(WorldmapEventType.NET_COMM_WAR_TASK_ARMTYPE_REPLAY);
    [reply.nGold, reply.nRice, reply.nWood, reply.nIron].forEach((amount, i) => {
      GlobalMessage.getInstance().showText(`${sentence('awarHoliday5')}${sentence(`source_${i + 1}`)}${amount}`);
    });
  },
  NET_COMM_LORDS_CITY_UPDATE: (reply) => {
    for (const city of reply.arr) takeNews(city);
    const own = reply.arr.filter(isMine);
    if (own.length) lords.updateData(own);
    announce(KingCityEventType.NET_COMM_LORDS_CITY_UPDATE_REPLAY, reply);
  },
  NET_COMM_LORDS_CITY_RELIEVE: ({ nResult, nCity, nPropType, nPropNum }) => {
    if (nResult <= 0) return hint('lords_city_captured_msg7');
    const [nXpos, nYpos] = cellAt(nCity);
    hint('lords_city_captured_msg5');
    PropDictModel.propReduce(nPropType, nPropNum);
    free(nXpos, nYpos);
    announce(KingCityEventType.NET_COMM_LORDS_CITY_RELIEVE_REPLAY);
    lords.removeData(nXpos, nYpos);
    announce(KingCityEventType.NET_COMM_LORDS_NPC_RELIEVE_REPLAY, { nXpos, nYpos });
  },
  NET_COMM_LORDS_NPC_RELIEVE: (reply) => {
    if (reply.nResult <= 0) return hint('quenlor_data_249_3');
    lords.removeData(reply.nXpos, reply.nYpos);
    announce(KingCityEventType.NET_COMM_LORDS_NPC_RELIEVE_REPLAY, reply);
  },
  NET_COMM_LORDS_CITY_MOVE: ({ nResult, xPos, yPos, xPosNew, yPosNew }) => {
    if (nResult <= 0) return hint(MOVE_FAULTS[nResult] ?? 'Dlg_Map_NpcFLy_3');
    const map = MapModel.instance;
    map.flyNpcCellX = map.flyNpcCellY = -1;
    lords.moveData(xPos, yPos, xPosNew, yPosNew);
    askForMap();
    PropDictModel.propReduce(carrierOf(map.flyNpcLevel));
  },
};

/** Somebody has become the lord of a place, or is it no longer. */
function takeNews(city: Land): void {
  const { nXpos, nYpos, nPosType, strCityUser, strCityName, nLordsName, nLordsArm } = city;
  if (isMine(city)) {
    // The newest card lies on top: he is praised first, and then hears what comes next.
    if (nPosType === 0 && NewerDataCache.instance.isFirstHoldNpc()) NewerDataCache.instance.leadTo(8);
    if (nPosType === 0) CongratulationIntroWnd.show(lords.getHoldPic(), lords.getHoldMsg());
    else if (nLordsArm <= 0) CongratulationIntroWnd.show(FIRST_MINISTER, sentence('lords_city_captured_msg9', strCityUser, strCityName));
    return;
  }
  lords.removeData(nXpos, nYpos);
  if (!nLordsName) return free(nXpos, nYpos);
  if (strCityUser === UserInfoModel.strNickName) {
    if (!CityArrModel.getCityById(cellId(nXpos, nYpos))?.strLordsName) CongratulationIntroWnd.show(FIRST_MINISTER, sentence('lords_city_lost', strCityName, nLordsName));
    lords.updateRelieve(city);
  }
  nameCaptor(nXpos, nYpos, nLordsName);
}

/** One of the player's cities has no other lord any more. */
function free(x: number, y: number): void {
  lords.removeRelieve(x, y);
  nameCaptor(x, y, '');
}

/** A captured city knows its lord, whichever city is shown. */
function nameCaptor(x: number, y: number, lord: string): void {
  const city = CityArrModel.getCityById(cellId(x, y));
  if (city) city.strLordsName = lord;
}
