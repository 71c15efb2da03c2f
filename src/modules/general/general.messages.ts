import { city, double, float, int, list, messages, moment, short, special, string, user } from '../../net/messages';

const ofGeneral = [user, city, int('genId')] as const;
const opened = { nResult: short, nCityId: int, nGenId: int };
const placed = { ...opened, nPos: short };

const general = messages({
  NET_COMM_GENERALINFO: {
    asks: true, request: [user],
    reply: {
      arrayGeneral: list({
        nCity: int, nId: int, nType: short, nPos: short, strName: string, nLevel: short, nTitleLevel: short,
        nPower: float, nForce: float, nWit: float, nCommand: float, nQuick: float,
        nExp: double, nArmType: short, nArmsNum: int, nState: short, nIsUpgrade: short, nDelay: double,
        nSkillHole: short, nPetHole: short, nAdjutant: short, nStar: short, nAwakenLevel: short, nAwakenNum: short,
        nHasAdjutant: short,
        /** The adjutant in each place, if there is one; what he gives to his general, if this one serves as one. */
        nAdjArr: special('fun532_1', 'nHasAdjutant'), nAddNum: special('fun532_2', 'nState'), nAssistArm: special('fun532_2', 'nState'),
      }, 'number'),
    },
  },
  NET_COMM_GENERALDATA: { asks: true, request: [user, city], reply: { nCityId: int, arr: list({ nGenId: int, nDelay: double, nArmNum: int }, 'nNum') } },
  NET_COMM_GENERAL_MAIN_INFO: {
    asks: true, request: [user, city],
    reply: {
      nCityId: int,
      arr: list({ nGenId: int, nAssistType: short, nCityId: int, nMainGenId: int, nMainName: string, nMainType: short }, 'nNum'),
    },
  },
  NET_COMM_WINEBARREFRESH: {
    request: [user, city],
    reply: { cityId: int, arrayGeneral: list({ nWineId: int, nType: short, nStatus: short, nTime: moment }, 'number'), freeNum: short },
  },
  NET_COMM_WINEBARPROPREFRESH: { request: [user, city, int('id')], reply: { nCityId: int, nPropId: int, nResult: short } },
  NET_COMM_WINEBAREMPLOY: {
    request: [user, city, int('wineId'), short('type'), short('pos')],
    reply: { nCityId: int, nId: int, nType: short, nPos: short, nSkillID: int, nKillSkillID: int, nResult: short },
  },

  // Training, titles, stars and new lives.
  NET_COMM_GENERALUPGRADE: { request: ofGeneral, reply: { nCityId: int, nGenId: int, nResult: short, nDelay: double } },
  NET_COMM_GENERALUPCOMPLETE: { request: [user, int('nCity'), int('genId')], reply: { nCityId: int, nGenId: int, nResult: short, nDelay: double, nExp: double } },
  NET_COMM_GENERALSPEEDUP: {
    request: [user, city, int('id'), int('prop'), short('num')],
    reply: { nCityId: int, nGenId: int, nPropType: int, nPropNum: short, nResult: short, nDelay: double, nExp: double },
  },
  NET_COMM_GENERALCANCEL: { request: ofGeneral, reply: { nCityId: int, nGenId: int, nExp: double, nResult: short } },
  NET_COMM_GENERAL_EXPBALL: {
    request: [...ofGeneral, short('propType'), short('propNum')],
    reply: { nCityId: int, nGenId: int, nPropType: short, nPropNum: short, nResult: short, nExp: double },
  },
  NET_COMM_GENERALTITLE_UPGRADE: { request: ofGeneral, reply: { nCityId: int, nGenId: int, nExp: double, nDelay: int, nResult: short } },
  NET_COMM_GENERAL_UPGRADE_STAR: {
    request: ofGeneral,
    reply: { nResult: short, nCityId: int, nGenId: int, nGenSoulType: short, nGenSoulNum: short, nPropNum: short },
  },
  NET_COMM_GENERAL_REBORN: { request: ofGeneral, reply: { nResult: short, nGenId: int, nExp: double } },
  NET_COMM_GENERAL_DEMON: { request: ofGeneral, reply: { nResult: short, nGenId: int, nExp: int } },
  NET_COMM_GENERAL_SKY: { request: ofGeneral, reply: { nResult: short, nGenId: int, nExp: double } },
  NET_COMM_GENERAL_SKILL_HOLE: { request: ofGeneral, reply: opened },
  NET_COMM_GENERAL_PET_HOLE: { request: ofGeneral, reply: opened },

  // Where they stand, who they are, and the daily matches.
  NET_COMM_GENERAL_EXCHANGE: {
    request: [user, city, short('arr'), [int('genId'), short('pos')]],
    reply: { nCityId: int, arr: list({ nGenId: int, nPos: short }, 'nNum') },
  },
  NET_COMM_GENERAL_ARMISTICE: { request: [...ofGeneral, short('pos')], reply: placed },
  NET_COMM_GENERAL_STANDBY: { request: [...ofGeneral, short('pos')], reply: placed },
  NET_COMM_GENERAL_STANDBY_EXCHANGE: {
    request: [user, city, int('standbyGenId'), int('genId')],
    reply: { nResult: short, nCityId: int, nStandbyGenId: int, nGenId: int },
  },
  NET_COMM_GENERALRENAME: { request: [...ofGeneral, string('name')], reply: { nCityId: int, nGenId: int, strName: string, nPropType: int, nResult: short } },
  NET_COMM_GENERALDISMANTLE: { request: [...ofGeneral, string('password')], reply: { nCityId: int, nGenId: int, nResult: short } },
  NET_COMM_APPOINT_SKIPPER: { request: [user, int('genId')], reply: { nGenId: int } },
  NET_COMM_JIONMATCH: {
    request: [...ofGeneral, short('type')],
    reply: {
      nSrcCityId: int, strSrcCityName: string, nTarCityId: int, strTarCityName: string, nGenId: int,
      nType: short, nDelay: int, nDBid: int, nCostRice: int, nResult: short,
    },
  },

  NET_COMM_ADD_GENERAL_SOUL_NOTIFY: { reply: { nGenSoulType: short, nGenSoulNum: short, nIsNotify: short } },
});

export default general;
declare module '../../net/messages' { interface Messages { general: typeof general } }
