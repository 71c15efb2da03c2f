import { BaseMediator } from '../../core/BaseMediator';
import { UserInfoModel } from '../../models/UserInfoModel';
import { hint } from '../../ui/alerts/hints';
import { followEntry } from '../compete/leaveContest';
import { FieldCosnt } from './FieldCosnt';
import { FieldDataCache } from './FieldDataCache';
import { FieldEventType } from './FieldEventType';
import { FieldWinType } from './FieldWinType';

export class FieldMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(FieldEventType.OPEN_FIELD, { [FieldWinType.Field_Scene]: 'FieldScene', [FieldWinType.Field_RankWnd]: 'FieldRankWnd' });
  }

  protected override addEvents(): void {
    followEntry('NET_COMM_FIELD_JOIN', 'NET_COMM_FIELD_LEAVE', () => FieldDataCache.instance.isFight());
    this.check({
      NET_COMM_FIELD_JOIN: () => {
        const cost = FieldCosnt.joinCost(UserInfoModel.nMark);
        return UserInfoModel.objCity.nGold >= cost || hint('FieldIntro10', cost);
      },
    });
  }
}
