import { BaseMediator } from '../../core/BaseMediator';
import { GEvent } from '../../core/GEvent';
import { announce, type EventName, type Given } from '../../core/GEventDispatcher';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { KingCityEventType } from '../kingcity/KingCityEventType';
import { startAutoFight } from './autoFight';
import { WorldmapDataCache } from './WorldmapDataCache';
import { WorldmapEventType as E } from './WorldmapEventType';
import { WorldmapFightManager } from './WorldmapFightManager';
import { WorldmapProxy } from './WorldmapProxy';
import { WorldmapWinType as W } from './WorldmapWinType';

export class WorldmapMediator extends BaseMediator {
  /** The city whose generals march along in a war, 0 for none. */
  static secondCityId = 0;

  constructor() {
    super();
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
    this.listen(E.NET_COMM_WARROBRESULT_REQUEST, WorldmapProxy.instance.warrobresult);
    this.listen(E.NET_COMM_MAP_AUTO_FIGHT_START_REQUEST, startAutoFight);
    this.listen(GEvent.MSG_RECONNECT_COMPLETE, () => WorldmapFightManager.instance.clear());
  }

  /** Sends out a campaign that the player has confirmed. Farming and the quick war have requests of their own. */
  private campagin({ type, data }: Given<typeof E.MSG_CAMPAIGN>[0]): void {
    const { nTarCityId, nInspire, arrGenerals: arrGens, arrSchemes, strCityName, nSoldierType, nSoldierNum } = data;
    const { nTransportTeam, nRice, nWood, nIron, nGold } = data;
    const nGid = WorldmapDataCache.instance.radioGenId;
    const founding = { xPos: nTarCityId & 4095, yPos: nTarCityId >> 12, strCityName, arrGens };
    const send = <N extends EventName>(event: N, ...param: Given<N>): void => announce(event, ...param);

    switch (type) {
      case C.CAMPAIGN_TYPE_SPY:
        if (nGid > 0) send(E.NET_COMM_WARSPYCAMPAIGN_REQUEST, { nGid, nDestCity: nTarCityId });
        break;
      case C.CAMPAIGN_TYPE_TRANSPORT:
        send(E.NET_COMM_WARTRANSPORTCAMPAIGN_REQUEST, { nGid, nDestCity: nTarCityId, nTransportTeam, nRice, nWood, nIron, nGold });
        break;
      case C.CAMPAIGN_TYPE_DISPATCH:
        send(E.NET_COMM_WARDISPATCHCAMPAIGN_REQUEST, { nDestcity: nTarCityId, arrGens });
        break;
      case C.CAMPAIGN_TYPE_ROB:
        send(E.NET_COMM_WARROBCAMPAIGN_REQUEST, { nTarCityId, nInspire, arrGens, arrSchemes, nSecondCity: WorldmapMediator.secondCityId });
        break;
      case C.CAMPAIGN_TYPE_CREATCITY:
        send(E.NET_COMM_WARCREATCAMPAIGN_REQUEST, founding);
        break;
      case C.CAMPAIGN_TYPE_CREAT_KINGCITY:
        send(KingCityEventType.NET_COMM_KINGCITY_CREAT_REQUEST, founding);
        break;
      case C.CAMPAIGN_TYPE_GARRISON:
        send(E.NET_COMM_WARGARRISONCAMPAIGN_REQUEST, { nTarCityId, arrGens });
        break;
      case C.CAMPAIGN_TYPE_SOLDIER:
        send(E.NET_COMM_WARSOLDIERTRANSCAMPAIGN_REQUEST, { nTarCityId, nGid, nSoldierType, nSoldierNum });
        break;
    }
  }
}
