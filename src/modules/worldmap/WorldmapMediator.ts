/*
 * Ties the window ids of the world map to their views and turns a confirmed campaign into the one
 * request that fits its kind. Two other flows are hooked in when the events are added: a request
 * for battle results is split by city before it goes on, and the watcher of the automatic fight
 * hears when a fight is asked for and when the connection is back. The campaign's data comes with
 * the event, but the single general and the second city are read from shared state, so both have
 * to be set before MSG_CAMPAIGN is sent.
 */
import { BaseMediator } from '../../core/BaseMediator';
import { GEvent } from '../../core/GEvent';
import type { Given } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { Asked } from '../../net/messages';
import { cellAt } from '../../rules/cells';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { WorldmapDataCache } from './WorldmapDataCache';
import { WorldmapEventType as E } from './WorldmapEventType';
import { WorldmapFightManager } from './WorldmapFightManager';
import { WorldmapWinType as W } from './WorldmapWinType';

export class WorldmapMediator extends BaseMediator {
  /** The city whose generals march along in a war, 0 for none. */
  static secondCityId = 0;

  constructor() {
    super();
    // Each of the ids 1 to 13 in WorldmapWinType has its entry here. The views are given by name,
    // so odd spellings such as WorldmapStragetyWnd have to stay as they are.
    const views = {
      [W.WORLDMAP_SCENE]: 'WorldmapScene',
      [W.WORLDMAP_WND]: 'WorldmapWnd',
      [W.WORLDMAP_CAMPAIGNWND]: 'WorldmapCampaignWnd',
      [W.WORLDMAP_INSPIREWND]: 'WorldmapInspireWnd',
      [W.WORLDMAP_PROPUSEWND]: 'WorldmapCampaignPropUseWnd',
      [W.WORLDMAP_CITYNAMEWND]: 'WorldmapCampaignCityNameWnd',
      [W.WORLDMAP_NPCFINDERWND]: 'WorldmapNpcFinderWnd',
      [W.WORLDMAP_EVENTWND]: 'WorldmapEventWnd',
      [W.WORLDMAP_EVENTDETAILWND]: 'WorldmapEventDetailWnd',
      [W.BATTLE_CAMPAIGNWND]: 'BattleCampaignWnd',
      [W.WORLDMAP_FIGHTWND]: 'WorldmapFightWnd',
      [W.Worldmap_StragetyWnd]: 'WorldmapStragetyWnd',
      [W.Worldmap_MicroMapScene]: 'WorldmapMicroMap',
    };
    this.bind(E.OPEN_WORLDMAP, views, 'mapResGroup', false);
  }

  protected override addEvents(): void {
    this.listen(E.MSG_CAMPAIGN, this.campagin);
    // askByCity decides how often the request goes on: once for each city, or not at all.
    this.check({ NET_COMM_WARROBRESULT: askByCity });
    // The attacks of the next second belong to this fight.
    this.listen(E.NET_COMM_MAP_AUTO_FIGHT_START_REQUEST, () => WorldmapFightManager.instance.startCheckEvent());
    // Marches still counted from before the break could otherwise keep a later battle against the
    // same enemy from being played.
    this.listen(GEvent.MSG_RECONNECT_COMPLETE, () => WorldmapFightManager.instance.clear());
  }

  /** Sends out a campaign that the player has confirmed. Farming and the quick war have requests of their own. */
  private campagin({ type, data }: Given<typeof E.MSG_CAMPAIGN>[0]): void {
    const { nTarCityId, nInspire, arrGenerals: arrGens, arrSchemes, strCityName, nSoldierType, nSoldierNum } = data;
    const { nTransportTeam, nRice, nWood, nIron, nGold } = data;
    // Spies, transports and soldier transfers go with this one general; the other kinds send the
    // list arrGens. Only the spy case tests that it is above 0.
    const nGid = WorldmapDataCache.instance.radioGenId;
    // The two founding requests name their target by coordinates, the others by the id of the
    // cell.
    const [xPos, yPos] = cellAt(nTarCityId);
    const founding = { xPos, yPos, strCityName, arrGens };

    // A type without a case sends nothing.
    switch (type) {
      case C.CAMPAIGN_TYPE_SPY:
        if (nGid > 0) ask('NET_COMM_WARSPYCAMPAIGN', { nGid, nDestCity: nTarCityId });
        break;
      case C.CAMPAIGN_TYPE_TRANSPORT:
        ask('NET_COMM_WARTRANSPORTCAMPAIGN', { nGid, nDestCity: nTarCityId, nTransportTeam, nRice, nWood, nIron, nGold });
        break;
      case C.CAMPAIGN_TYPE_DISPATCH:
        ask('NET_COMM_WARDISPATCHCAMPAIGN', { nDestcity: nTarCityId, arrGens });
        break;
      case C.CAMPAIGN_TYPE_ROB:
        ask('NET_COMM_WARROBCAMPAIGN', { nTarCityId, nInspire, arrGens, arrSchemes, nSecondCity: WorldmapMediator.secondCityId });
        break;
      case C.CAMPAIGN_TYPE_CREATCITY:
        ask('NET_COMM_WARCREATCAMPAIGN', founding);
        break;
      case C.CAMPAIGN_TYPE_CREAT_KINGCITY:
        ask('NET_COMM_KINGCITY_CREAT', founding);
        break;
      case C.CAMPAIGN_TYPE_GARRISON:
        ask('NET_COMM_WARGARRISONCAMPAIGN', { nTarCityId, arrGens });
        break;
      case C.CAMPAIGN_TYPE_SOLDIER:
        ask('NET_COMM_WARSOLDIERTRANSCAMPAIGN', { nTarCityId, nGid, nSoldierType, nSoldierNum });
        break;
    }
  }
}

/** What a battle left of generals is told for each of their cities apart. */
function askByCity(asked: Asked<'NET_COMM_WARROBRESULT'>, go: () => void): void {
  // Generals 5, 8 and 9 in cities 1, 2 and 1 give 1 → [5, 9] and 2 → [8]. Ids that the model
  // doesn't know are dropped, and if none is known, go is never called.
  const cities = new Map<number, number[]>();
  for (const id of asked.arr) {
    const general = GeneralArrModel.getGeneralById(id);
    if (general) cities.set(general.nCity, [...(cities.get(general.nCity) ?? []), id]);
  }
  // The grouping has to be complete by now, because asked.arr is overwritten here. The same object
  // serves every round, so go must have used its values before it returns.
  for (const [city, arr] of cities) {
    Object.assign(asked, { city, arr });
    go();
  }
}
