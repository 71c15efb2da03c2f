import { city, double, int, list, messages, short, string, user } from '../../net/messages';

const cell = {
  xPos: short, yPos: short, nType: short, bIsCity: short, nPicIndex: short, strCityName: string, strOwnerName: string,
  nSatrapLevel: short, nMark: double, strUnionName: string, nUnionId: int, nUnionRelation: short,
  nState: short, nNPCLv: short, nFacade: short, nCityGrade: short,
};
const way = { nSrcCityId: int, nTarCityId: int, strSrcCityName: string, strTarCityName: string };
const generals = [short('count'), [int('general')]] as const;

const worldmap = messages({
  NET_COMM_MAPDATA: {
    request: [user, short('x'), short('y')],
    reply: {
      nXCenter: short, nYCenter: short,
      arrayCell: list({
        ...cell, state: short, nLordsUid: int, nLordsName: string, nLordsCollectTime: int,
        nLordsFlagName: string, nLordsFlagColor: short, nLordsFlagPic: short, nLordsArm: short, nMiracleKind: short, nMiracleLevel: short,
      }),
    },
  },
  NET_COMM_MAPMOVE: {
    request: [user, short('x'), short('y'), short('direction')],
    reply: { orgX: short, orgY: short, dire: short, arrayCell: list({ ...cell, resultNum: short }) },
  },
  NET_COMM_MICROMAPINFO: { request: [user], reply: { arr: list({ nCity: int, strName: string, nType: short }) } },

  NET_COMM_WARSPYCAMPAIGN: {
    request: [user, city, int('target'), int('general')],
    reply: { ...way, nGenId: int, nDelay: int, nCostGold: int, nDBid: int, nResult: short },
  },
  NET_COMM_WARDISPATCHCAMPAIGN: {
    request: [user, city, int('target'), ...generals],
    reply: { nDBId: int, ...way, nCostRice: int, nDelay: int, nResult: short, arrGens: list(int) },
  },
  NET_COMM_WARTRANSPORTCAMPAIGN: {
    request: [user, city, int('target'), int('general'), short('teams'), int('rice'), int('wood'), int('iron'), int('gold')],
    reply: {
      nDBid: int, ...way, nGenId: int, nTransportTeam: short, nRice: int, nWood: int, nIron: int, nGold: int,
      nCostGold: int, nDelay: int, nResult: short,
    },
  },
  NET_COMM_WARROBCAMPAIGN: {
    request: [user, city, int('target'), ...generals, short('count'), [short('stratagem')], short('inspiration'), int('second city')],
    reply: {
      nDBId: int, ...way, nCostRice: int, nDelay: int, nResult: short, arrGens: list(int), arrSchemes: list(short),
      nSecondCity: int, nSecondArm: short,
    },
  },
  NET_COMM_WARCREATCAMPAIGN: {
    request: [user, city, short('x'), short('y'), string('name'), ...generals],
    reply: { nDBId: int, ...way, nCostRice: int, nCostGold: int, nDelay: int, nResult: short, arrGens: list(int) },
  },
  NET_COMM_WARGARRISONCAMPAIGN: {
    request: [user, city, int('target'), ...generals],
    reply: { nDBId: int, ...way, nCostRice: int, nDelay: int, nResult: short, arrGens: list(int) },
  },
  NET_COMM_WARSOLDIERTRANSCAMPAIGN: {
    request: [user, city, int('target'), int('general'), short('soldiers'), int('number')],
    reply: { nDBid: int, ...way, nGenId: int, nSoldierType: short, nSoldierNum: int, nDelay: int, nResult: short },
  },
  NET_COMM_WAR_TASK_ARMTYPE: {
    request: [user, short('count'), [int('march')]],
    reply: { arr: list({ nDBId: int, nArmType: short }) },
  },

  NET_COMM_WARCAMPAIGNARRIVE: {
    request: [user, int('march'), short('status')],
    reply: { nDBId: int, nResult: short, nDelay: int, nExecResult: short },
  },
  NET_COMM_WARROBRESULT: {
    request: [user, city, ...generals],
    reply: {
      cityId: int,
      arrayGeneral: list({
        nId: int, nExp: double, nArmsNum: int, arrSkill: list({ nSkillId: int, nSkillMark: int }), arrPet: list({ nPetId: int, nPetMark: int }),
      }),
    },
  },
  NET_COMM_WARDISPATCHGENINFO: {
    request: [user, city, ...generals],
    reply: { cityId: int, arrayGeneral: list({ nId: int, nPos: short }) },
  },

  NET_COMM_EVENTINFO: {
    request: [user],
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
    request: [user],
    reply: {
      arr: list({
        nDBId: int, nSrcCityId: int, strSrcCityName: string, nTarCityId: int, strTarCityName: string, strPlayerName: string,
        nGarrisonTime: int, strGenName: string, nArmType: short, nArmNum: int,
      }),
    },
  },
  NET_COMM_EVENTDETAIL: {
    request: [user, int('march')],
    reply: {
      nDBId: int, nRice: int, nWood: int, nIron: int, nGold: int,
      arrGensInfo: list({ name: string, type: short, num: int }), arrScheme: list(short),
    },
  },
  NET_COMM_EVENTWITHDRAW: { request: [user, int('march')], reply: { nDBId: int, nDelay: int, nResult: short } },
  NET_COMM_GETGARRISONBYEVENT: {
    request: [user, int('march')],
    reply: {
      camId: int, nSrcCityId: int, strSrcCityName: string, nTarCityId: int, strTarCityName: string, strPlayerName: string,
      arr: list({ nDBId: int, strGenName: string, nArmType: short, nArmNum: int }),
    },
  },
  NET_COMM_EVENTWITHDRAWGARRISON: {
    request: [user, int('garrison')],
    reply: { nGarId: int, nCamId: int, arrGensValue: int, ...way, nDelay: int, nResult: short },
  },
  NET_COMM_WARWARNINGINFO: {
    reply: {
      nDBId: int, nType: short, nStatus: short, nSrcCityId: int, strSrcCityName: string, nTarCityId: int, strTarCityName: string,
      strEnemyName: string, nDelay: int,
    },
  },
  NET_COMM_GARRISONCOMENOTICE: { reply: { nDBId: int, strEnemyName: string, ...way, nDelay: int } },
});

export default worldmap;
declare module '../../net/messages' { interface Messages { worldmap: typeof worldmap } }
