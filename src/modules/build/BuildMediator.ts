import { BaseMediator } from '../../core/BaseMediator';
import { BuildEventType } from './BuildEventType';
import { BuildWinType } from './BuildWinType';

export class BuildMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(BuildEventType.OPEN_BUILD, { [BuildWinType.Build_Scene]: 'BuildScene' }, 'insideResGroup');
  }
}
