import { WorldTimer } from '../../core/WorldTimer';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { itemName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';
import type { Contest } from '../compete/contest';
import { OrderDefine } from '../order/OrderDefine';
import { contestDay } from './contestDay';
import { WorldcompeteDataCache } from './WorldcompeteDataCache';
import { WorldcompeteEventType as E } from './WorldcompeteEventType';
import { WorldcompeteWinType } from './WorldcompeteWinType';

const REPUTE = 1e8;
export const GOLD = 1e6;

export const allServers: Contest = {
  get cache() {
    return WorldcompeteDataCache.instance;
  },
  now: (time = WorldTimer.getTime()) => contestDay(Object.values(Ini_Rules.ruleCrossServerCompeteDict), Ini_Rules.ruleConfigXml, time),
  windows: { open: E.OPEN_WORLDCOMPETE, speech: WorldcompeteWinType.Worldcompete_WorldCompeteSpeakWnd, record: WorldcompeteWinType.Worldcompete_WorldCompeteRecordWnd },
  events: {
    join: 'NET_COMM_WORLD_COMPETE_JOIN', watch: 'NET_COMM_WORLD_COMPETE_SEE', leave: 'NET_COMM_WORLD_COMPETE_LEAVE',
    stopWatching: 'NET_COMM_WORLD_COMPETE_SEELEAVE', joined: E.NET_COMM_WORLD_COMPETE_JOIN_REPLAY, watching: E.NET_COMM_WORLD_COMPETE_SEE_REPLAY,
    came: E.NET_COMM_WORLD_COMPETE_OTHER_NEW_REPLAY, went: E.NET_COMM_WORLD_COMPETE_OTHER_LEAVE_REPLAY, bracket: E.NET_COMM_WORLD_COMPETE_TEAM_REPLAY,
    round: E.NET_COMM_WORLD_COMPETE_SETOVER_REPLAY, ranking: E.NET_COMM_WORLD_COMPETE_RANKING_REPLAY, cancelled: E.NET_COMM_WORLD_COMPETE_NOTOPEN_REPLAY,
    left: E.NET_COMM_WORLD_COMPETE_LEAVE_REPLAY,
  },
  grid: { rows: 6, cols: 11, toLeft: 60, toTop: 120 },
  reservation: OrderDefine.orderkind.ZHANSHEN_KIND,
  talismans: WorldcompeteDataCache.TALISMANS,
  words: {
    name: 'GuoZhan', unopened: 'competeIntroPanel', signUp: 'competeIntroPanel_8', late: 'competeIntroPanel_9', tooLate: 'quenlor_complete', rules: 'competeIntroPanel_7',
    join: 'competeIntroPanel_10', watch: 'competeIntroPanel_11', joined: 'competeModule', paid: 'competeModule_20', came: 'competeModule_21', went: 'competeModule_22',
    begins: 'competeModule_23', champion: 'competeModule_24', cancelled: 'competeModule_25', welcome: 'victoryLogo', final: 'victoryLogo_12',
  },
  mayJoin() {
    if (UserInfoModel.nMark < REPUTE) hint('competeIntroPanel_12');
    else if (UserInfoModel.objCity.nGold < GOLD) hint('FieldIntro10', GOLD);
    else if (!PropDictModel.bHavePorpByType(ConstantGlobal.PROP_CHUANYINFU)) hint('prop_use_num', itemName(ConstantGlobal.PROP_CHUANYINFU));
    else return true;
    return false;
  },
  order: { prop: 0 },
};
