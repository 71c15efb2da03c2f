import { announce } from '../../core/GEventDispatcher';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { ask } from '../../models/ask';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { askLosses, bringHome } from '../../models/duty';
import { MarchState, type EventData } from '../../models/EventData';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { GeneralEventType } from '../general/GeneralEventType';
import { KingCityModel } from '../kingcity/KingCityModel';
import { NoticeManager } from '../operator/NoticeManager';
import { WorldmapEventType } from './WorldmapEventType';

/** A leg of a march is over, unless the server knows better. */
export function onArrival({ nDBId, nResult, nDelay, nExecResult }: Reply<'NET_COMM_WARCAMPAIGNARRIVE'>): void {
  const march = UserInfoModel.arrTimerEvents.find((e) => e.nDBId === nDBId);
  if (march && nResult === -1) wait(march, nDelay);
  else if (march?.nStatus === 0) {
    // The target is not ready yet: asked again without a word.
    if (nExecResult === -2) return wait(march, 1);
    march.nCountState = nExecResult >= 0 && !reachTarget(march) ? MarchState.ENDED : MarchState.ARRIVED;
  } else if (march) comeHome(march);
  announce(WorldmapEventType.NET_COMM_WARCAMPAIGNARRIVE_REPLAY);
}

function wait(march: EventData, seconds: number): void {
  march.setDelay(seconds);
  march.nCountState = MarchState.COUNTING;
}

/** Does what the march came for. Tells whether it comes back. */
function reachTarget(march: EventData): boolean {
  const { nTarCityId, arrGens, nType } = march;
  const here = nTarCityId === UserInfoModel.objCity.nId;
  if (march.nSide !== 0) return withstand(march);

  switch (nType) {
    case C.CAMPAIGN_TYPE_TRANSPORT:
      if (here) askResources();
      return true;

    case C.CAMPAIGN_TYPE_SOLDIER: {
      const army = here && ArmyDictModel.dictArmy[march.nSoldierType];
      if (army) {
        army.nNumber += march.nSoldierTrans;
        army.nFree += march.nSoldierTrans;
      }
      return true;
    }

    case C.CAMPAIGN_TYPE_ROB:
    case C.CAMPAIGN_TYPE_TUNTIAN_ROB:
      askLosses(arrGens);
      if (here) askResources();
      return true;

    case C.CAMPAIGN_TYPE_TUNTIAN:
      askLosses(arrGens);
      return stay();

    case C.CAMPAIGN_TYPE_DISPATCH:
      ask('NET_COMM_WARDISPATCHGENINFO', { city: nTarCityId, arr: arrGens });
      Data_HorseRoom.instance.horseWithdraw(arrGens);
      return stay();

    case C.CAMPAIGN_TYPE_CREATCITY:
    case C.CAMPAIGN_TYPE_CREAT_KINGCITY:
      if (nType === C.CAMPAIGN_TYPE_CREAT_KINGCITY) KingCityModel.instance.flag_creat_kingcity[nTarCityId] = true;
      ask('NET_COMM_MAPCREATCITY', { cityId: nTarCityId });
      arrGens.forEach((id, i) => settle(id, nTarCityId, nType === C.CAMPAIGN_TYPE_CREATCITY ? i : undefined));
      Data_HorseRoom.instance.horseWithdraw(arrGens);
      // Whom the king city strengthened has left it.
      Data_CommandingRoom.instance.stoneChangeAll();
      announce(GeneralEventType.REFRESH_GENERAL_VIEW);
      return stay();

    case C.CAMPAIGN_TYPE_GARRISON:
      ask('NET_COMM_EVENTGARRISON');
      return stay();
  }
  return true;
}

/** The march ends at its target, and its team is free again. */
function stay(): false {
  UserInfoModel.objCity.nCampaignTeam++;
  return false;
}

/** Somebody else's march has reached a city of the player's. Only those who came to look go home again. */
function withstand({ nType, nTarCityId }: EventData): boolean {
  const isWar = nType === C.CAMPAIGN_TYPE_ROB;
  if (isWar || nType === C.CAMPAIGN_TYPE_NPC) {
    const defenders = GeneralArrModel.arrGenerals.filter(
      (general) => general.nCity === nTarCityId && general.nState < C.GEN_STATE_CAMPAIGN && general.nArmsNum > 0 && (!isWar || general.nPos > -1),
    );
    if (defenders.length) {
      ask('NET_COMM_WARROBRESULT', { city: nTarCityId, arr: defenders.map((general) => general.nId) });
    }
    if (nTarCityId === UserInfoModel.objCity.nId) askResources();
    return false;
  }
  return nType !== C.CAMPAIGN_TYPE_GARRISON;
}

const askResources = (): void => ask('NET_COMM_SOURCEINFO');

/** A general now lives in another city, and practises there, and his soldiers with him; where no place is given he keeps the number of his own. */
export function settle(id: number, city: number, pos?: number): void {
  const general = GeneralArrModel.getGeneralById(id);
  if (!general) return;
  const army = ArmyDictModel.dictArmy[general.nArmType];
  const here = UserInfoModel.objCity.nId;
  if (army) army.nNumber += general.nArmsNum * (Number(city === here) - Number(general.nCity === here));
  general.nCity = city;
  general.nPos = pos ?? general.nPos;
  if (general.practiceData) general.practiceData.nCityId = city;
  for (const adjutant of GeneralArrModel.arrGenerals) if (adjutant.nGenId === id) adjutant.nGenCity = city;
  Data_CommandingRoom.instance.genWithdraw(id);
}

function comeHome(march: EventData): void {
  march.nCountState = MarchState.ARRIVED;
  bringHome(march.arrGens);
  if (march.nSide !== 0) return;
  const city = UserInfoModel.objCity;
  if (march.nSrcCityId === city.nId) {
    const { nType, nTransportTeam, nSoldierTrans } = march;
    // One that was recalled brings back what it carried.
    if (nType === C.CAMPAIGN_TYPE_TRANSPORT) {
      city.nTransportTeam = Math.min(city.nTransportTeam + nTransportTeam, city.nTransportLv);
      askResources();
    } else if (nType === C.CAMPAIGN_TYPE_SOLDIER) {
      city.nSoldierTransTeam = Math.min(city.nSoldierTransTeam + nSoldierTrans, city.nSoldierTransLv);
      ask('NET_COMM_ARMYINFO');
    }
  }
  city.nCampaignTeam++;
  NoticeManager.instance.checkRollCampaignBack(march.strTarCityName, march.nType, march.strSrcShortName);
}
