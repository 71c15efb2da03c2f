import { BaseMediator } from '../../core/BaseMediator';
import { PracticeEventType } from './PracticeEventType';
import { PracticeWinType } from './PracticeWinType';

export class PracticeMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(PracticeEventType.OPEN_PRACTICE, { [PracticeWinType.Practice_Scene]: 'PracticeScene' });
  }
}
