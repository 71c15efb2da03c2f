import { BaseMediator } from '../../core/BaseMediator';
import { OutsideEventType } from './OutsideEventType';
import { OutsideWinType } from './OutsideWinType';

export class OutsideMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(OutsideEventType.OPEN_OUTSIDE, { [OutsideWinType.Outside_Scene]: 'OutsideScene' }, 'insideResGroup');
  }
}
