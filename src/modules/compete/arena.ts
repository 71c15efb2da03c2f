import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { OrderDefine } from '../order/OrderDefine';
import { CompeteDataCache } from './CompeteDataCache';
import { CompeteEventType as E } from './CompeteEventType';
import { CompeteWinType } from './CompeteWinType';
import { entryFee, type Contest } from './contest';
import { contestAt } from './signUp';

export const arena: Contest = {
  get cache() {
    return CompeteDataCache.instance;
  },
  now: (time) => contestAt(Object.values(Ini_Rules.ruleCompeteDict), time),
  windows: { open: E.OPEN_COMPETE, speech: CompeteWinType.Compete_SpeakWnd, record: CompeteWinType.Compete_RecordWnd },
  events: {
    join: 'NET_COMM_COMPETE_JOIN', watch: 'NET_COMM_COMPETE_SEE', leave: 'NET_COMM_COMPETE_LEAVE', stopWatching: 'NET_COMM_COMPETE_SEELEAVE',
    joined: E.NET_COMM_COMPETE_JOIN_REPLAY, watching: E.NET_COMM_COMPETE_SEE_REPLAY, came: E.NET_COMM_COMPETE_OTHER_NEW_REPLAY, went: E.NET_COMM_COMPETE_OTHER_LEAVE_REPLAY,
    bracket: E.NET_COMM_COMPETE_TEAM_REPLAY, round: E.NET_COMM_COMPETE_SETOVER_REPLAY, ranking: E.NET_COMM_COMPETE_RANKING_REPLAY, cancelled: E.NET_COMM_COMPETE_NOTOPEN_REPLAY,
    left: E.NET_COMM_COMPETE_LEAVE_REPLAY,
  },
  grid: { rows: 5, cols: 10, toLeft: 150, toTop: 140 },
  reservation: OrderDefine.orderkind.BIWU_KIND,
  talismans: CompeteDataCache.TALISMANS,
  words: {
    name: 'completeNewPanel_1', unopened: 'competeIntroPanel_1', signUp: 'completeNewPanel_2', late: 'competeIntroPanel_2', tooLate: 'quenlor_complete_2', rules: 'competeIntroPanel_4',
    join: 'competeIntroPanel_5', watch: 'competeIntroPanel_6', joined: 'competeModule_14', paid: 'CompeteModule15', came: 'CompeteModule16', went: 'CompeteModule17',
    begins: 'competeModule_15', champion: 'competeModule_16', cancelled: 'competeModule_19', welcome: 'victoryLogo_1', final: 'victoryLogo_10',
  },
  mayJoin() {
    const fee = entryFee(UserInfoModel.nMark);
    if (UserInfoModel.objCity.nGold >= fee) return true;
    hint('FieldIntro10', fee);
    return false;
  },
  order: {},
};
