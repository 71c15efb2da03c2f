import { BaseMediator } from '../../core/BaseMediator';
import { GlobalObject } from '../../core/GlobalObject';

export class FishMediator extends BaseMediator {
  private static _instance?: FishMediator;
  static get instance(): FishMediator {
    return (this._instance ??= new FishMediator());
  }

  /** Another lord has not fished here yet. */
  override clearCacheData(): void {
    super.clearCacheData();
    GlobalObject.fishTime = 0;
  }
}
