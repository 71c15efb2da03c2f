import { BaseMediator } from '../../core/BaseMediator';
import { GlobalObject } from '../../core/GlobalObject';

export class FishMediator extends BaseMediator {
  /** Another lord has not fished here yet. */
  override clearCacheData(): void {
    super.clearCacheData();
    GlobalObject.fishTime = 0;
  }
}
