import { BaseMediator } from '../../core/BaseMediator';
import { PracticeEventType } from './PracticeEventType';
import { PracticeProxy } from './PracticeProxy';
import { PracticeWinType } from './PracticeWinType';

export class PracticeMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(PracticeEventType.OPEN_PRACTICE, { [PracticeWinType.Practice_Scene]: 'PracticeScene' });
  }

  protected override addEvents(): void {
    const proxy = PracticeProxy.instance;
    this.listen(PracticeEventType.NET_COMM_PRACTICE_INFO_REQUEST, proxy.practice_info, proxy);
    this.listen(PracticeEventType.NET_COMM_PRACTICE_CUITI_REQUEST, proxy.practice_cuiti, proxy);
  }
}
