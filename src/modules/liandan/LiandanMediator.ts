import { BaseMediator } from '../../core/BaseMediator';
import { LiandanEventType } from './LiandanEventType';
import { LiandanWinType } from './LiandanWinType';

export class LiandanMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(LiandanEventType.OPEN_LIANDAN, { [LiandanWinType.Liandan_Scene]: 'LiandanScene', [LiandanWinType.Liandan_propUseBoxWnd]: 'LiandanPropUseBoxWnd' });
  }
}
