import { BaseMediator } from '../../core/BaseMediator';
import { CompeteEventType } from './CompeteEventType';
import { CompeteWinType as W } from './CompeteWinType';

export class CompeteMediator extends BaseMediator {
  constructor() {
    super();
    const views = { [W.Compete_Scene]: 'CompeteScene', [W.Compete_SpeakWnd]: 'CompeteSpeakWnd', [W.Compete_RecordWnd]: 'CompeteRecordWnd' };
    this.bind(CompeteEventType.OPEN_COMPETE, views, 'competeResGroup');
  }
}
