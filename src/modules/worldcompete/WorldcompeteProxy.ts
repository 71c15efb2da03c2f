import { PropDictModel } from '../../models/PropDictModel';
import type { Reply } from '../../net/messages';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { ContestProxy, type Refusals } from '../compete/ContestProxy';
import { OrderDefine } from '../order/OrderDefine';
import { WorldcompeteDataCache } from './WorldcompeteDataCache';
import { WorldcompeteEventType as E } from './WorldcompeteEventType';

/** The contest of all servers. */
export class WorldcompeteProxy extends ContestProxy {
  protected readonly kind = OrderDefine.orderkind.ZHANSHEN_KIND;
  protected readonly talismans = WorldcompeteDataCache.TALISMANS;

  protected get refusals(): Record<'join' | 'watch', Refusals> {
    return {
      join: {
        [-2]: ['FieldModule8'], [-3]: ['FieldModule5'], [-4]: ['FieldModule10'], [-5]: ['FieldModule6'], [-6]: ['FieldModule11'], [-7]: ['FieldModule7'], [-8]: ['FieldModule4'],
        [-9]: ['quenlor_complete_4'], [-10]: ['quenlor_complete'], [-11]: ['FieldModule1', 100000], [-12]: ['quenlor_complete_6'], [-21]: ['FieldModule9'],
        [-24]: ['quenlor_complete_5', Ini_Rules.ruleCrossServerCompeteDict[1]?.nRank ?? ''], [-83]: ['quenlor_complete_3'],
      },
      watch: { [-9]: ['quenlor_complete_4'], [-10]: ['quenlor_data_359'] },
    };
  }

  protected get cache(): WorldcompeteDataCache {
    return WorldcompeteDataCache.instance;
  }

  constructor() {
    super({
      join: ['NET_COMM_WORLD_COMPETE_JOIN', E.NET_COMM_WORLD_COMPETE_JOIN_REPLAY], see: ['NET_COMM_WORLD_COMPETE_SEE', E.NET_COMM_WORLD_COMPETE_SEE_REPLAY],
      came: ['NET_COMM_WORLD_COMPETE_OTHER_NEW', E.NET_COMM_WORLD_COMPETE_OTHER_NEW_REPLAY], went: ['NET_COMM_WORLD_COMPETE_OTHER_LEAVE', E.NET_COMM_WORLD_COMPETE_OTHER_LEAVE_REPLAY],
      team: ['NET_COMM_WORLD_COMPETE_TEAM', E.NET_COMM_WORLD_COMPETE_TEAM_REPLAY], round: ['NET_COMM_WORLD_COMPETE_SETOVER', E.NET_COMM_WORLD_COMPETE_SETOVER_REPLAY],
      ranking: ['NET_COMM_WORLD_COMPETE_RANKING', E.NET_COMM_WORLD_COMPETE_RANKING_REPLAY], cancelled: ['NET_COMM_WORLD_COMPETE_NOTOPEN', E.NET_COMM_WORLD_COMPETE_NOTOPEN_REPLAY],
      leave: ['NET_COMM_WORLD_COMPETE_LEAVE', E.NET_COMM_WORLD_COMPETE_LEAVE_REPLAY],
    });
  }

  protected override join(reply: Reply<'NET_COMM_WORLD_COMPETE_JOIN'>): unknown[] | void {
    if (reply.nResult > 0) {
      this.cache.myServerName = reply.strServer;
      PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU);
    }
    return super.join(reply);
  }
}
