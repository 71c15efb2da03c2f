import { double, int, messages, short, string, user } from '../../net/messages';

const login = messages({
  NET_COMM_USERINFO: {
    asks: true, request: [string('account'), string('password'), short('phone')],
    reply: {
      nId: int, strUserName: string, strNickName: string, nLevel: short, nPic: short, nMark: double, nState: short, nSex: short,
      nMoney: int, nPresent: int, nFieldMark: int, nLastField: short, nLogCount: int, nServerTime: int, nServerZone: int,
      strUnionName: string, nUnionId: int, nUnionLv: short, nLastFishing: int, nCreatTime: int, nVIPLv: short, nVIPTime: int,
      nAdjutant: short, nFreeMasterNum: short, nTown: short, nTownGen: int, nMapNPCLevel: short,
      nIOSMoney: int, nAndroidMoney: int, nAllianceCreateNum: short,
    },
  },
  NET_COMM_BASE_SERVERTIME: { asks: true, request: [user] },
  /** The heartbeat. */
  1024: { reply: { nSeverTime: int } },
});

export default login;
declare module '../../net/messages' { interface Messages { login: typeof login } }
