import { city, double, int, list, messages, moment, short, string, user } from '../../net/messages';

const cell = {
  xPos: short, yPos: short, nType: short, bIsCity: short, nPicIndex: short, strCityName: string, strOwnerName: string,
  nSatrapLevel: short, nMark: double, strUnionName: string, nUnionId: int, nUnionRelation: short,
  nState: short, nNPCLv: short, nFacade: short, nCityGrade: short,
};
const way = { nSrcCityId: int, nTarCityId: int, strSrcCityName: string, strTarCityName: string };
const generals = [short('arrGens'), [int('general')]] as const;
const answered = { nEvent: int, nResult: short };

const worldmap = messages({
  NET_COMM_MAPDATA: {
    asks: true, request: [user, short('xPos'), short('yPos')],
    reply: {
      nXCenter: short, nYCenter: short,
      arrayCell: list({
        ...cell, state: short, nLordsUid: int, nLordsName: string, nLordsCollectTime: int,
        nLordsFlagName: string, nLordsFlagColor: short, nLordsFlagPic: short, nLordsArm: short, nMiracleKind: short, nMiracleLevel: short,
      }),
    },
  },
  NET_COMM_MAPMOVE: {
    asks: true, request: [user, short('xPos'), short('yPos'), short('direction')],
    reply: { orgX: short, orgY: short, dire: short, arrayCell: list({ ...cell, resultNum: short }) },
  },
  NET_COMM_MICROMAPINFO: { asks: true, request: [user], reply: { arr: list({ nCity: int, strName: string, nType: short }) } },

  NET_COMM_WARSPYCAMPAIGN: {
    request: [user, city, int('nDestCity'), int('nGid')],
    reply: { ...way, nGenId: int, nDelay: int, nCostGold: int, nDBid: int, nResult: short },
  },
  NET_COMM_WARDISPATCHCAMPAIGN: {
    request: [user, city, int('nDestcity'), ...generals],
    reply: { nDBId: int, ...way, nCostRice: int, nDelay: int, nResult: short, arrGens: list(int) },
  },
  NET_COMM_WARTRANSPORTCAMPAIGN: {
    request: [user, city, int('nDestCity'), int('nGid'), short('nTransportTeam'), int('nRice'), int('nWood'), int('nIron'), int('nGold')],
    reply: {
      nDBid: int, ...way, nGenId: int, nTransportTeam: short, nRice: int, nWood: int, nIron: int, nGold: int,
      nCostGold: int, nDelay: int, nResult: short,
    },
  },
  NET_COMM_WARROBCAMPAIGN: {
    request: [user, city, int('nTarCityId'), ...generals, short('arrSchemes'), [short('scheme')], short('nInspire'), int('nSecondCity')],
    reply: {
      nDBId: int, ...way, nCostRice: int, nDelay: int, nResult: short, arrGens: list(int), arrSchemes: list(short),
      nSecondCity: int, nSecondArm: short,
    },
  },
  NET_COMM_WARCREATCAMPAIGN: {
    request: [user, city, short('xPos'), short('yPos'), string('strCityName'), ...generals],
    reply: { nDBId: int, ...way, nCostRice: int, nCostGold: int, nDelay: int, nResult: short, arrGens: list(int) },
  },
  NET_COMM_WARGARRISONCAMPAIGN: {
    request: [user, city, int('nTarCityId'), ...generals],
    reply: { nDBId: int, ...way, nCostRice: int, nDelay: int, nResult: short, arrGens: list(int) },
  },
  NET_COMM_WARSOLDIERTRANSCAMPAIGN: {
    request: [user, city, int('nTarCityId'), int('nGid'), short('nSoldierType'), int('nSoldierNum')],
    reply: { nDBid: int, ...way, nGenId: int, nSoldierType: short, nSoldierNum: int, nDelay: int, nResult: short },
  },
  NET_COMM_WAR_TASK_ARMTYPE: {
    asks: true, request: [user, short('arr'), [int('march')]],
    reply: { arr: list({ nDBId: int, nArmType: short }) },
  },

  NET_COMM_WARCAMPAIGNARRIVE: {
    request: [user, int('nDBId'), short('nStatus')],
    reply: { nDBId: int, nResult: short, nDelay: int, nExecResult: short },
  },
  NET_COMM_WARROBRESULT: {
    request: [user, city, short('arr'), [int('general')]],
    reply: {
      cityId: int,
      arrayGeneral: list({
        nId: int, nExp: double, nArmsNum: int, arrSkill: list({ nSkillId: int, nSkillMark: moment }), arrPet: list({ nPetId: int, nPetMark: moment }),
      }),
    },
  },
  NET_COMM_WARDISPATCHGENINFO: {
    asks: true, request: [user, city, short('arr'), [int('general')]],
    reply: { cityId: int, arrayGeneral: list({ nId: int, nPos: short }) },
  },

  NET_COMM_EVENTINFO: {
    asks: true, request: [user],
    reply: {
      arr: list({
        nDBId: int, nType: short, nStatus: short, nSide: short,
        nSrcCityId: int, strSrcCityName: string, nTarCityId: int, strTarCityName: string,
        nTransportTeam: int, nSoldierType: short, nSoldierNum: int, strEnemyName: string, nBackTime: int, nDelay: int,
        arrGens: list(int), nSecondCity: int, nSecondArm: short,
      }),
    },
  },
  NET_COMM_EVENTGARRISON: {
    asks: true, request: [user],
    reply: {
      arr: list({
        nDBId: int, nSrcCityId: int, strSrcCityName: string, nTarCityId: int, strTarCityName: string, strPlayerName: string,
        nGarrisonTime: int, strGenName: string, nArmType: short, nArmNum: int,
      }),
    },
  },
  NET_COMM_EVENTDETAIL: {
    asks: true, request: [user, int('id')],
    reply: {
      nDBId: int, nRice: int, nWood: int, nIron: int, nGold: int,
      arrGensInfo: list({ name: string, type: short, num: int }), arrScheme: list(short),
    },
  },
  NET_COMM_EVENTWITHDRAW: { request: [user, int('id')], reply: { nDBId: int, nDelay: int, nResult: short } },
  NET_COMM_GETGARRISONBYEVENT: {
    asks: true, request: [user, int('id')],
    reply: {
      camId: int, nSrcCityId: int, strSrcCityName: string, nTarCityId: int, strTarCityName: string, strPlayerName: string,
      arr: list({ nDBId: int, strGenName: string, nArmType: short, nArmNum: int }),
    },
  },
  NET_COMM_EVENTWITHDRAWGARRISON: {
    request: [user, int('id')],
    reply: { nGarId: int, nCamId: int, arrGensValue: int, ...way, nDelay: int, nResult: short },
  },
  NET_COMM_WARWARNINGINFO: {
    reply: {
      nDBId: int, nType: short, nStatus: short, nSrcCityId: int, strSrcCityName: string, nTarCityId: int, strTarCityName: string,
      strEnemyName: string, nDelay: int,
    },
  },
  NET_COMM_WAR_ARRIVENOW: { request: [user, int('id')], reply: { nResult: short, nWarid: int, nPropNum: short } },
  NET_COMM_PROPUSE_WITHDRAW: { request: [user, int('id')], reply: answered },
  NET_COMM_PROPUSE_ENEMYINFO: { request: [user, int('id')], reply: answered },
  NET_COMM_MAP_AUTO_FIGHT_START: { request: [user, city, short('level'), short('kind')], reply: { nResult: short } },
  NET_COMM_MAP_AUTO_FIGHT_FINISH: {
    reply: {
      nResult: short, nNpcNum: short, nSuccNum: short, nFailNum: short, nAwardProp: short,
      nAwardGold: int, nAwardRice: int, nAwardWood: int, nAwardIron: int, nWarCount: short,
    },
  },
  NET_COMM_GARRISONCOMENOTICE: { reply: { nDBId: int, strEnemyName: string, ...way, nDelay: int } },
});

export default worldmap;
declare module '../../net/messages' { interface Messages { worldmap: typeof worldmap } }
