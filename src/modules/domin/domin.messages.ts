import { int, list, messages, short, string, user } from '../../net/messages';

const domin = messages({
  NET_COMM_DOMIN_MAP: {
    request: [user],
    reply: {
      mapInfoArr: list({
        nLevel: short, nStatus: short, strName: string, nCityId: int, nImage: short, nOccupyTime: int, nGenSoulType: short, nResTime: int,
        nPic: short, nColor: short, strFlagName: string, nNoWarEndTime: int, nKind: short,
      }, 'len'),
      nAttackNum: short, nAttackAddNum: short, nPic: short, nColor: short, strName: string,
    },
  },
});

export default domin;
declare module '../../net/messages' { interface Messages { domin: typeof domin } }
