import { BaseMediator } from '../../core/BaseMediator';
import { RankEventType } from './RankEventType';
import { RankWinType } from './RankWinType';

export class RankMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(RankEventType.OPEN_RANK, { [RankWinType.Rank_Wnd]: 'RankWnd' });
  }
}
