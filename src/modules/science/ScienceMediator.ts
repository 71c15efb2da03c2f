import { BaseMediator } from '../../core/BaseMediator';

export class ScienceMediator extends BaseMediator {
  private static _instance?: ScienceMediator;
  static get instance(): ScienceMediator {
    return (this._instance ??= new ScienceMediator());
  }
}
