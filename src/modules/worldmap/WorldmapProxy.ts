/*
 * Takes in the server's replies about the map, marches and garrisons, writes them into the shared
 * models and then announces events for the views. Handlers that change a model do so before they
 * announce, so that listeners read the new state. The counts of free teams in the current city are
 * shared with the arrivals: a march that sets out takes from them here, and its end gives back
 * there. Replies that bring new marches are followed by a request for their arm types, whose
 * answer is handled here too.
 */
import { announce } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import { ask, inBatch } from '../../models/ask';
import { CityArrModel } from '../../models/CityArrModel';
import { Data_ArmyEvents } from '../../models/Data_ArmyEvents';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { EarlymorningModel } from '../../models/EarlymorningModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { Server } from '../../net/Server';
import { cellAt } from '../../rules/cells';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { GeneralEventType } from '../general/GeneralEventType';
import { NoticeManager } from '../operator/NoticeManager';
import { onArrival, settle } from './arrivals';
import { autoFight } from './autoFight';
import { campaignStarts } from './campaigns';
import { marchItems } from './marchItems';
import { WorldmapDataCache } from './WorldmapDataCache';
import { WorldmapEventType as E, type MapPoint } from './WorldmapEventType';
import { WorldmapFightManager } from './WorldmapFightManager';

/** Where each arrow leads. */
const STEPS: Readonly<Record<number, readonly [x: number, y: number]>> = {
  [WorldmapDataCache.MOVE_RIGHT]: [1, 1],
  [WorldmapDataCache.MOVE_LEFT]: [-1, -1],
  [WorldmapDataCache.MOVE_DOWN]: [1, -1],
  [WorldmapDataCache.MOVE_UP]: [-1, 1],
};

/**
 * Asked together once generals have moved into the current city; `as const` keeps the names as
 * literal types, so they still count as message names.
 */
const ABILITIES = ['NET_COMM_SKILL_INFO', 'NET_COMM_UNIQUE_INFO', 'NET_COMM_PET_INFO', 'NET_COMM_VEIN_INFO', 'NET_COMM_PRACTICE_INFO'] as const;

/** The map, the marches on it, and the garrisons in other cities. */
export class WorldmapProxy extends BaseProxy {
  static override get instance(): WorldmapProxy {
    return onePerPage(this);
  }

  constructor() {
    super();
    // The model of the marches gets its watcher from here; the watcher's collectEnemyEvent counts
    // the attacks of each enemy.
    Data_ArmyEvents.instance.attackWatch = WorldmapFightManager.instance;
    this.answer(campaignStarts);
    this.answer(marchItems);
    this.answer(autoFight);
    this.answer({
      NET_COMM_MAPDATA: this.onNET_COMM_MAPDATA,
      NET_COMM_MAPMOVE: this.onNET_COMM_MAPMOVE,
      NET_COMM_MICROMAPINFO: this.onNET_COMM_MICROMAPINFO,
      // The quests against the wild forces are the ladder of the automatic fight.
      NET_COMM_TASKINFO: ({ nType, arrTask }) => nType === C.TASK_NPC && WorldmapDataCache.instance.saveNpcInfo(arrTask),
      NET_COMM_WARCAMPAIGNARRIVE: onArrival,
      NET_COMM_WARROBRESULT: ({ arrayGeneral }) => {
        Data_CommandingRoom.instance.genWarResult(arrayGeneral);
        announce(GeneralEventType.REFRESH_GENERAL_VIEW);
      },
      NET_COMM_WARDISPATCHGENINFO: this.onNET_COMM_WARDISPATCHGENINFO,
      NET_COMM_WAR_TASK_ARMTYPE: ({ arr }) => {
        Data_ArmyEvents.instance.updateSoldierType(arr);
        announce(E.NET_COMM_WAR_TASK_ARMTYPE_REPLAY);
      },
      NET_COMM_EVENTINFO: this.onNET_COMM_EVENTINFO,
      NET_COMM_EVENTGARRISON: this.onNET_COMM_EVENTGARRISON,
      NET_COMM_GETGARRISONBYEVENT: this.onNET_COMM_GETGARRISONBYEVENT,
      NET_COMM_EVENTDETAIL: (reply) => announce(E.NET_COMM_EVENTDETAIL_REPLAY, reply),
      NET_COMM_EVENTWITHDRAW: this.onNET_COMM_EVENTWITHDRAW,
      NET_COMM_EVENTWITHDRAWGARRISON: this.onNET_COMM_EVENTWITHDRAWGARRISON,
      NET_COMM_WARWARNINGINFO: this.onNET_COMM_WARWARNINGINFO,
      NET_COMM_GARRISONCOMENOTICE: this.onNET_COMM_GARRISONCOMENOTICE,
    });
  }

  // --- replies: the map

  private onNET_COMM_MAPDATA(reply: Reply<'NET_COMM_MAPDATA'>): void {
    UserInfoModel.nXCenter = reply.nXCenter;
    UserInfoModel.nYCenter = reply.nYCenter;
    // The constant is both the limit for x and the index that is stored: a centre at exactly
    // MAPINDEX_ROMA already belongs to that map.
    UserInfoModel.nMapIndex = reply.nXCenter >= C.MAPINDEX_ROMA ? C.MAPINDEX_ROMA : C.MAPINDEX_CHINA;
    announce(E.NET_COMM_MAPDATA_REPLAY, reply);
  }

  private onNET_COMM_MAPMOVE(reply: Reply<'NET_COMM_MAPMOVE'>): void {
    // A direction without an arrow leaves the centre at the origin that the reply names.
    const [x, y] = STEPS[reply.dire] ?? [0, 0];
    // Counted from the reply's origin and not from the present centre, so the same reply taken
    // twice gives the same place. From orgX 100 and orgY 100, MOVE_DOWN leads to 100 + MOVESTEP
    // and 100 - MOVESTEP.
    UserInfoModel.nXCenter = reply.orgX + x * WorldmapDataCache.MOVESTEP;
    UserInfoModel.nYCenter = reply.orgY + y * WorldmapDataCache.MOVESTEP;
    announce(E.NET_COMM_MAPMOVE_REPLAY, reply);
  }

  private onNET_COMM_MICROMAPINFO({ arr }: Reply<'NET_COMM_MICROMAPINFO'>): void {
    // The player's own cities come from the model, the first as type 0 and the rest as 1. The
    // server's kinds are moved up by one to follow them: its 1 becomes 2, an ally's, and its 2
    // becomes 3, an enemy's.
    const own = CityArrModel.arrCitys.map(({ data }, i): MapPoint => ({ x: data.nXPos, y: data.nYPos, name: data.strName, type: i ? 1 : 0 }));
    const others = arr.map(({ nCity, strName, nType }): MapPoint => {
      const [x, y] = cellAt(nCity);
      return { x, y, name: strName, type: nType + 1 };
    });
    announce(E.NET_COMM_MICROMAPINFO_REPLAY, [...own, ...others]);
  }

  // --- replies: marches and garrisons

  /** Generals whom the player sent to another city of his have found their places there. */
  private onNET_COMM_WARDISPATCHGENINFO({ cityId, arrayGeneral }: Reply<'NET_COMM_WARDISPATCHGENINFO'>): void {
    // Settling comes first, because it sets the city and place of each general, and the updates
    // below work on the generals of the current city.
    for (const { nId, nPos } of arrayGeneral) settle(nId, cityId, nPos);
    Data_CommandingRoom.instance.updateAdjutant();
    Data_HorseRoom.instance.updatePos(GeneralArrModel.getCurrentCityGens());
    Data_CommandingRoom.instance.stoneChangeAll();
    const show = (): void => announce(GeneralEventType.REFRESH_GENERAL_VIEW);
    // What the generals of other cities can do has not been told yet.
    if (cityId === UserInfoModel.objCity.nId) Server.instance.batch(ABILITIES.map((name) => inBatch(name, true)), show);
    else show();
  }

  private onNET_COMM_EVENTINFO({ arr }: Reply<'NET_COMM_EVENTINFO'>): void {
    const events = Data_ArmyEvents.instance;
    const city = UserInfoModel.objCity;
    for (const m of arr) {
      // Only a march that updteEvent reports with true, and that is the player's own, takes a
      // team. The campaign team goes whatever city it left, the carrying capacity only if it left
      // the current one: 10 transport teams less a march with 4 leave 6, and comeHome in the
      // arrivals adds the 4 again.
      if (events.updteEvent(m) && m.nSide === 0) {
        city.nCampaignTeam--;
        if (m.nSrcCityId === city.nId && m.nType === C.CAMPAIGN_TYPE_TRANSPORT) city.nTransportTeam -= m.nTransportTeam;
        if (m.nSrcCityId === city.nId && m.nType === C.CAMPAIGN_TYPE_SOLDIER) city.nSoldierTransTeam -= m.nSoldierNum;
      }
      // A war joined by a second city is kept as two events, the copy starting from that city with
      // its own arm. The result for the copy is ignored, so the war costs one campaign team and
      // not two.
      if (m.nSecondCity <= 0) continue;
      const strSrcCityName = CityArrModel.getCityById(m.nSecondCity)?.strName ?? '';
      events.updteEvent({ ...m, nType: C.CAMPAIGN_TYPE_ROB_SECOND, nSrcCityId: m.nSecondCity, strSrcCityName, nSoldierType: m.nSecondArm });
    }
    ask('NET_COMM_WAR_TASK_ARMTYPE', { arr: arr.map((m) => m.nDBId) });
  }

  private onNET_COMM_EVENTGARRISON({ arr }: Reply<'NET_COMM_EVENTGARRISON'>): void {
    // Emptied before it is filled, so a garrison that the reply no longer names disappears.
    UserInfoModel.arrTimerGarrisons = [];
    for (const garrison of arr) Data_ArmyEvents.instance.updateGarrison(garrison);
    announce(E.MSG_CAMPAIGN_REFRESH);
  }

  /** The garrisons that one march left. */
  private onNET_COMM_GETGARRISONBYEVENT(reply: Reply<'NET_COMM_GETGARRISONBYEVENT'>): void {
    const known = new Set(UserInfoModel.arrTimerGarrisons.map(({ nDBId }) => nDBId));
    // Garrisons already known are left untouched. For new ones the reply supplies the fields they
    // share, and the garrison's own fields win where both have one.
    for (const garrison of reply.arr) if (!known.has(garrison.nDBId)) Data_ArmyEvents.instance.updateGarrison({ ...reply, ...garrison });
  }

  private onNET_COMM_EVENTWITHDRAW({ nDBId, nDelay, nResult }: Reply<'NET_COMM_EVENTWITHDRAW'>): void {
    // Here 0 still counts as success, while for a garrison below it is a refusal.
    if (nResult < 0) return hint('quenlor_data_52');
    Data_ArmyEvents.instance.withdrawEvent(nDBId, nDelay);
    announce(E.NET_COMM_EVENTWITHDRAW_REPLAY);
  }

  /** A garrison is called home: it marches from now on. */
  private onNET_COMM_EVENTWITHDRAWGARRISON(r: Reply<'NET_COMM_EVENTWITHDRAWGARRISON'>): void {
    if (r.nResult <= 0) return hint('quenlor_data_52');
    ask('NET_COMM_WAR_TASK_ARMTYPE', { arr: [r.nCamId] });
    const isNew = Data_ArmyEvents.instance.addEvent({ id: r.nCamId, type: C.CAMPAIGN_TYPE_GARRISON, way: r, generals: [r.arrGensValue], returning: true });
    const garrison = UserInfoModel.arrTimerGarrisons.find((g) => g.nDBId === r.nGarId);
    // The garrison stays in the list and only its state changes.
    if (garrison) garrison.nState = 0;
    // The team became free when the garrison reached its target, so the way home takes one again,
    // and comeHome returns it.
    if (isNew) UserInfoModel.objCity.nCampaignTeam--;
  }

  private onNET_COMM_WARWARNINGINFO(r: Reply<'NET_COMM_WARWARNINGINFO'>): void {
    // This is the private method below, which records the march, not the imported function that
    // sends events.
    this.announce(r, r.nType);
    if (r.nType === C.CAMPAIGN_TYPE_NPC && EarlymorningModel.instance.checkAutoAddNotice()) NoticeManager.instance.checkRollWarWarning(r.strEnemyName);
  }

  private onNET_COMM_GARRISONCOMENOTICE(r: Reply<'NET_COMM_GARRISONCOMENOTICE'>): void {
    this.announce(r, C.CAMPAIGN_TYPE_GARRISON);
  }

  /** Somebody marches on a city of the player's. */
  private announce(r: Reply<'NET_COMM_GARRISONCOMENOTICE'>, type: number): void {
    ask('NET_COMM_WAR_TASK_ARMTYPE', { arr: [r.nDBId] });
    // A side other than 0 marks the march as somebody else's: on arrival it is handled by
    // withstand, and it never frees a team of the player's.
    Data_ArmyEvents.instance.addEnemyEvent({ ...r, nType: type, nSide: 1 });
  }
}
