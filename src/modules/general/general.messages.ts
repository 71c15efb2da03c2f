import { city, double, float, int, list, messages, short, special, string, user } from '../../net/messages';

const general = messages({
  NET_COMM_GENERALINFO: {
    request: [user],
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
  NET_COMM_GENERALDATA: { request: [user, city], reply: { nCityId: int, arr: list({ nGenId: int, nDelay: double, nArmNum: int }, 'nNum') } },
  NET_COMM_GENERAL_MAIN_INFO: {
    request: [user, city],
    reply: {
      nCityId: int,
      arr: list({ nGenId: int, nAssistType: short, nCityId: int, nMainGenId: int, nMainName: string, nMainType: short }, 'nNum'),
    },
  },
  NET_COMM_WINEBARREFRESH: {
    request: [user, city],
    reply: { cityId: int, arrayGeneral: list({ nWineId: int, nType: short, nStatus: short, nTime: int }, 'number'), freeNum: short },
  },
  NET_COMM_WINEBARPROPREFRESH: { request: [user, city, int('item')], reply: { nCityId: int, nPropId: int, nResult: short } },
  NET_COMM_WINEBAREMPLOY: {
    request: [user, city, int('offer'), short('type'), short('position')],
    reply: { nCityId: int, nId: int, nType: short, nPos: short, nSkillID: int, nKillSkillID: int, nResult: short },
  },
  NET_COMM_ADD_GENERAL_SOUL_NOTIFY: { reply: { nGenSoulType: short, nGenSoulNum: short, nIsNotify: short } },
});

export default general;
declare module '../../net/messages' { interface Messages { general: typeof general } }
