import { BaseMediator } from '../../core/BaseMediator';
import { GodSkillEventType } from './GodSkillEventType';
import { GodSkillWinType } from './GodSkillWinType';

export class GodSkillMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(GodSkillEventType.OPEN_GODSKILL, { [GodSkillWinType.godskillbuy_Wnd]: 'GodSkillBuyWnd' });
  }
}
