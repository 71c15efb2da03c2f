import { announce } from '../../core/GEventDispatcher';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { ask } from '../../models/ask';
import { CityArrModel } from '../../models/CityArrModel';
import { Data_ArmyEvents } from '../../models/Data_ArmyEvents';
import { sendOut } from '../../models/duty';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Answers } from '../../net/BaseProxy';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { CREATCITY_GOLD_COST } from '../../rules/marching';
import { hint } from '../../ui/alerts/hints';
import { NOT_INSPIRED } from '../../ui/room/refusals';
import { KingCityModel } from '../kingcity/KingCityModel';
import { WorldmapEventType } from './WorldmapEventType';

/** Two lords leave each other alone: one of them has a truce, is a newcomer or far too weak, one's city has just moved, they are friends, or all rest. */
const PEACE = {
  [-2]: 'quenlor_data_60_2', [-3]: 'quenlor_data_60_3', [-4]: 'quenlor_data_60_4', [-5]: 'quenlor_data_60_5', [-16]: 'quenlor_data_60_9', [-18]: 'quenlor_data_60_1',
  [-19]: 'quenlor_data_60_7', [-20]: 'war_friend',
};
/** Nobody who goes has men to fight with. */
const UNARMED = { [-31]: 'Dlg_Campaign_onCampaign_12' };
const FARMING = { ...PEACE, ...UNARMED, 0: 'tuntian_4', [-6]: 'tuntian_7', [-7]: 'FieldModule7', [-28]: 'quenlor_data_274_2', [-60]: 'quenlor_data_60_6' };
const FOUNDING = { [-2]: 'quenlor_data_64_2', [-3]: 'quenlor_data_5' };
/** Why a campaign did not start; 0 stands for any other reason. */
const REFUSALS: Readonly<Record<number, Readonly<Record<number, string>>>> = {
  [C.CAMPAIGN_TYPE_TUNTIAN]: FARMING,
  [C.CAMPAIGN_TYPE_TUNTIAN_ROB]: FARMING,
  [C.CAMPAIGN_TYPE_CREAT_KINGCITY]: FOUNDING,
  [C.CAMPAIGN_TYPE_SPY]: { [-2]: 'quenlor_data_51_2' },
  [C.CAMPAIGN_TYPE_DISPATCH]: { [-2]: 'quenlor_data_58_2' },
  [C.CAMPAIGN_TYPE_TRANSPORT]: { [-2]: 'quenlor_data_59_2' },
  [C.CAMPAIGN_TYPE_SOLDIER]: { [-2]: 'quenlor_data_59_2', [-31]: 'TrainingSquareUI_onDistribute' },
  [C.CAMPAIGN_TYPE_CREATCITY]: FOUNDING,
  [C.CAMPAIGN_TYPE_ROB]: {
    ...PEACE, ...UNARMED, ...NOT_INSPIRED,
    [-6]: 'quenlor_data_60_6', [-7]: 'Dlg_Campaign_onCampaign_1', [-15]: 'quenlor_data_60_8', [-17]: 'quenlor_data_60', [-22]: 'war_captive', [-30]: 'quenlor_data_60_10',
  },
  [C.CAMPAIGN_TYPE_GARRISON]: {
    [-2]: 'quenlor_data_135', [-3]: 'quenlor_data_135_2', [-4]: 'quenlor_data_135_3', [-5]: 'quenlor_data_135_4', [-7]: 'Dlg_Campaign_onCampaign_1',
    [-16]: 'quenlor_data_60_9', [-17]: 'quenlor_data_135_7', [-18]: 'quenlor_data_135_8', [-21]: 'quenlor_data_135_21',
  },
};

/** The city lacks what the march takes: a spy's pay, goods to carry, the founders' gold, or else rice for the way. */
const LACKING = -29;
function lackOf(type: number): string {
  if (type === C.CAMPAIGN_TYPE_TRANSPORT) return 'Dlg_Campaign_onCampaign_14';
  const isGold = type === C.CAMPAIGN_TYPE_SPY || (REFUSALS[type] === FOUNDING && UserInfoModel.objCity.nGold < CREATCITY_GOLD_COST);
  return isGold ? 'Dlg_Campaign_onCampaign_5' : 'Dlg_Campaign_onCampaign_13';
}

/** What all replies to the start of a campaign tell. */
interface Start {
  nSrcCityId: number;
  nTarCityId: number;
  strSrcCityName: string;
  strTarCityName: string;
  nDelay: number;
  nResult: number;
}

/** What the city gives up for it, and what the march carries. */
interface Load {
  rice?: number;
  wood?: number;
  iron?: number;
  gold?: number;
  teams?: number;
  soldiers?: number;
  soldierType?: number;
  secondCity?: number;
  secondArm?: number;
}

/** Takes in that a campaign has started from the current city. Tells whether it has. */
export function begin(type: number, id: number, reply: Start, generals: readonly number[], load: Load = {}): boolean {
  const city = UserInfoModel.objCity;
  // A refusal may name no city.
  if (reply.nSrcCityId !== city.nId && (reply.nSrcCityId || reply.nResult > 0)) return false;
  if (reply.nResult <= 0) {
    hint(reply.nResult === LACKING ? lackOf(type) : (REFUSALS[type][reply.nResult] ?? REFUSALS[type][0] ?? 'quenlor_data_51_3'));
    return false;
  }
  const { rice = 0, wood = 0, iron = 0, gold = 0, teams = 0, soldiers = 0, soldierType = -1, secondCity = 0, secondArm = 0 } = load;
  if (type !== C.CAMPAIGN_TYPE_SOLDIER) ask('NET_COMM_WAR_TASK_ARMTYPE', { arr: [id] });
  city.sourceReduce(rice, wood, iron, gold);
  const isNew = Data_ArmyEvents.instance.addEvent({ id, type, way: reply, generals, transportTeam: teams, soldiers, soldierType, secondCity, secondArm });
  hint('quenlor_data_51');
  if (isNew) {
    city.nTransportTeam -= teams;
    city.nSoldierTransTeam -= soldiers;
    city.nCampaignTeam--;
  }
  sendOut(generals);
  return true;
}

/** The replies to the campaigns that the player starts. */
export const campaignStarts: Answers = {
  NET_COMM_WARSPYCAMPAIGN: (r) => void begin(C.CAMPAIGN_TYPE_SPY, r.nDBid, r, [r.nGenId], { gold: r.nCostGold }),
  NET_COMM_WARDISPATCHCAMPAIGN: (r) => void begin(C.CAMPAIGN_TYPE_DISPATCH, r.nDBId, r, r.arrGens, { rice: r.nCostRice }),
  NET_COMM_WARGARRISONCAMPAIGN: (r) => void begin(C.CAMPAIGN_TYPE_GARRISON, r.nDBId, r, r.arrGens, { rice: r.nCostRice }),
  NET_COMM_WARCREATCAMPAIGN: (r) => void begin(C.CAMPAIGN_TYPE_CREATCITY, r.nDBId, r, r.arrGens, { rice: r.nCostRice, gold: r.nCostGold }),
  NET_COMM_KINGCITY_CREAT: ({ nSrccity: nSrcCityId, nDestcity: nTarCityId, nSrcCityName: strSrcCityName, nDestCityName: strTarCityName, delay: nDelay, ...r }) => {
    const way = { nSrcCityId, nTarCityId, strSrcCityName, strTarCityName, nDelay, nResult: r.nResult };
    if (!begin(C.CAMPAIGN_TYPE_CREAT_KINGCITY, r.nWarid, way, r.arr, { rice: r.nRice, gold: r.nGold })) return;
    PropDictModel.propReduce(C.PROP_JIANZHUDUI, KingCityModel.instance.CREAT_USE_PROP_NUM);
  },
  NET_COMM_WARTRANSPORTCAMPAIGN: (r) =>
    void begin(C.CAMPAIGN_TYPE_TRANSPORT, r.nDBid, r, [r.nGenId], {
      rice: r.nRice, wood: r.nWood, iron: r.nIron, gold: r.nGold + r.nCostGold, teams: r.nTransportTeam,
    }),
  NET_COMM_WARSOLDIERTRANSCAMPAIGN: (r) => {
    const { nSoldierType: soldierType, nSoldierNum: soldiers } = r;
    if (!begin(C.CAMPAIGN_TYPE_SOLDIER, r.nDBid, r, [r.nGenId], { soldiers, soldierType })) return;
    const army = ArmyDictModel.dictArmy[soldierType];
    if (army) {
      army.nFree -= soldiers;
      army.nNumber -= soldiers;
    }
    ask('NET_COMM_SOURCEINFO');
    // The other marches are drawn once their soldiers are known, which nobody asks of this one.
    announce(WorldmapEventType.MSG_CAMPAIGN_REFRESH);
  },
  NET_COMM_WARROBCAMPAIGN: (r) => {
    if (!begin(C.CAMPAIGN_TYPE_ROB, r.nDBId, r, r.arrGens, { secondCity: r.nSecondCity, secondArm: r.nSecondArm })) return;
    for (const scheme of r.arrSchemes) PropDictModel.propReduce(scheme, 1);
    ask('NET_COMM_SOURCEINFO');
    ask('NET_COMM_NPCFLAG');
    announce(WorldmapEventType.NET_COMM_WARROBCAMPAIGN_REPLAY);
    if (r.nSecondCity <= 0) return;
    const way = { ...r, nSrcCityId: r.nSecondCity, strSrcCityName: CityArrModel.getCityById(r.nSecondCity)?.strName ?? '' };
    Data_ArmyEvents.instance.addEvent({ id: r.nDBId, type: C.CAMPAIGN_TYPE_ROB_SECOND, way, generals: r.arrGens, soldierType: r.nSecondArm });
  },
};
