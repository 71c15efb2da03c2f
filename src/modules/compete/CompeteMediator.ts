import { BaseMediator } from '../../core/BaseMediator';
import { arena } from './arena';
import { CompeteEventType } from './CompeteEventType';
import { CompeteWinType as W } from './CompeteWinType';
import { followEntry } from './leaveContest';

export class CompeteMediator extends BaseMediator {
  constructor() {
    super();
    const views = { [W.Compete_Scene]: 'CompeteScene', [W.Compete_SpeakWnd]: 'CompeteSpeakWnd', [W.Compete_RecordWnd]: 'CompeteRecordWnd' };
    this.bind(CompeteEventType.OPEN_COMPETE, views, 'competeResGroup');
  }

  protected override addEvents(): void {
    followEntry('NET_COMM_COMPETE_JOIN', 'NET_COMM_COMPETE_LEAVE', () => arena.now()?.phase === 'fight');
  }
}
