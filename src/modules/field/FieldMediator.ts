import { BaseMediator } from '../../core/BaseMediator';
import { UserInfoModel } from '../../models/UserInfoModel';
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
    this.check({
      NET_COMM_FIELD_JOIN: () => {
        const cost = FieldCosnt.joinCost(UserInfoModel.nMark);
        return UserInfoModel.objCity.nGold >= cost || hint('FieldIntro10', cost);
      },
    });
  }
}
