import { city, int, list, messages, moment, short, string, user } from '../../net/messages';

/** What a city of the world brought. */
const harvest = { nRice: int, nWood: int, nIron: int, nGold: int };

const domin = messages({
  NET_COMM_DOMIN_MAP: {
    asks: true, request: [user],
    reply: {
      mapInfoArr: list({
        nLevel: short, nStatus: short, strName: string, nCityId: int, nImage: short, nOccupyTime: moment, nGenSoulType: short, nResTime: moment,
        nPic: short, nColor: short, strFlagName: string, nNoWarEndTime: moment, nKind: short,
      }),
      nAttackNum: short, nAttackAddNum: short, nPic: short, nColor: short, strName: string,
    },
  },
  NET_COMM_DOMIN_CHANGE_IMAGE: { request: [user, short('image')], reply: { nImage: short } },
  NET_COMM_DOMIN_ATTACK: {
    request: [user, city, short('level'), short('image'), short('gens'), [int('general')], short('inspire')], reply: { nResult: short, bOcuppy: short },
  },
  /** Who tried to take the player's cities. */
  NET_COMM_DOMIN_HISTORY: {
    asks: true, request: [user], reply: { arr: list({ nLevel: short, strName: string, nResult: short, nScore: short, nNewLevel: short }) },
  },
  NET_COMM_DOMINATE_WORLD_WAR_ADD: { request: [user], reply: { nResult: short, nProp: short, nPnum: short } },
  NET_COMM_DOMINATE_WORLD_RES_GET: { request: [user, city, short('level')], reply: { nResult: short, nCity: int, nLevel: short, ...harvest } },
  NET_COMM_DOMINATE_WORLD_DISERT_CITY: { request: [user, short('level')], reply: { nResult: short, nLevel: short } },
  /** What cities had brought before they were lost. */
  NET_COMM_DOMINATE_WORLD_RES_INFO: { asks: true, request: [user], reply: { arr: list({ nLevel: short, nCity: int, ...harvest }) } },
  NET_COMM_DOMINATE_WORLD_FLAG: { request: [user, short('pic'), short('txtColor'), string('content')], reply: { nPic: short, nColor: short, strName: string } },
  NET_COMM_DOMINATE_WORLD_ARM_INFO: { asks: true, request: [user, short('level')], reply: { nLevel: short, nGenAttr: int, nArmNum: int } },
  NET_COMM_DOMINATE_WORLD_SOUL_INFO: {
    asks: true, request: [user], reply: { arr: list({ nLevel: short, arr2: list({ nGenSoulType: short, nSoulNum: int }) }) },
  },
  NET_COMM_DOMINATE_WORLD_NO_WAR: { request: [user, short('level'), short('prop')], reply: { nResult: short, nLevel: short, nProp: short, nEndTime: moment } },
  NET_COMM_DOMINATE_WORLD_ALL_NO_WAR: {
    request: [user, short('prop')], reply: { nResult: short, arr: list({ nLevel: short, nEndTime: moment }), nProp: short, nPropNum: short },
  },
  NET_COMM_DOMIN_MAP_UPGRADE: { request: [user, short('nLevel'), short('nPayType')], reply: { nResult: short, nLevel: short, nPayType: short, nKind: short } },
  NET_COMM_DOMIN_DRAGON_INFO: { asks: true, request: [user], reply: { nStock: short, nContribute: short } },
  NET_COMM_DOMIN_DRAGON_CONTRIBUTE: {
    request: [user, short('nNum')], reply: { nResult: short, nScore: short, nContribute: short, nStock: short, nHorseid: int, nHorsetype: short },
  },
});

export default domin;
declare module '../../net/messages' { interface Messages { domin: typeof domin } }
