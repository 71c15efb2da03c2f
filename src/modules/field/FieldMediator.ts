import { BaseMediator } from '../../core/BaseMediator';
import { UserInfoModel } from '../../models/UserInfoModel';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { hint } from '../../ui/alerts/hints';
import { FieldCosnt } from './FieldCosnt';
import { FieldEventType } from './FieldEventType';
import { FieldWinType } from './FieldWinType';

export class FieldMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(FieldEventType.OPEN_FIELD, { [FieldWinType.Field_Scene]: 'FieldScene', [FieldWinType.Field_RankWnd]: 'FieldRankWnd' });
  }

  protected override addEvents(): void {
    this.listen(FieldEventType.NET_COMM_FIELD_JOIN_REQUEST, ({ gens, inspire, secondCityId }) => {
      const { nId, objCity, nMark } = UserInfoModel;
      const cost = FieldCosnt.joinCost(nMark);
      if (objCity.nGold < cost) return hint('FieldIntro10', cost);
      Server.instance.send(NetCmd.NET_COMM_FIELD_JOIN, [nId, objCity.nId, gens.length, gens, inspire, secondCityId]);
    });
  }
}
