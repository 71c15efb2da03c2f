import { BaseMediator } from '../../core/BaseMediator';
import { RankEventType } from './RankEventType';
import { RankWinType } from './RankWinType';

export class RankMediator extends BaseMediator {
  private static _instance?: RankMediator;
  static get instance(): RankMediator {
    return (this._instance ??= new RankMediator());
  }

  constructor() {
    super();
    this.bind(RankEventType.OPEN_RANK, { [RankWinType.Rank_Wnd]: 'RankWnd' });
  }
}
