import { BaseMediator } from '../../core/BaseMediator';
import { BuildEventType } from './BuildEventType';
import { BuildWinType } from './BuildWinType';

export class BuildMediator extends BaseMediator {
  private static _instance?: BuildMediator;
  static get instance(): BuildMediator {
    return (this._instance ??= new BuildMediator());
  }

  constructor() {
    super();
    this.bind(BuildEventType.OPEN_BUILD, { [BuildWinType.Build_Scene]: 'BuildScene' }, 'insideResGroup');
  }
}
