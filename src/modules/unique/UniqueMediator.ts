import { BaseMediator } from '../../core/BaseMediator';
import { UniqueDataCache } from './UniqueDataCache';
import { UniqueEventType } from './UniqueEventType';

export class UniqueMediator extends BaseMediator {
  protected override addEvents(): void {
    // The player may choose for another general before the answer comes.
    this.listen(UniqueEventType.NET_COMM_UNIQUE_TIEOFF_REQUEST, ({ skillId }) => {
      const { successors, newSkillId } = UniqueDataCache.instance;
      successors.set(skillId, newSkillId);
    });
  }
}
