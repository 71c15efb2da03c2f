import { BaseMediator } from '../../core/BaseMediator';
import { GodSkillEventType } from './GodSkillEventType';
import { GodSkillWinType } from './GodSkillWinType';

export class GodSkillMediator extends BaseMediator {
  private static _instance?: GodSkillMediator;
  static get instance(): GodSkillMediator {
    return (this._instance ??= new GodSkillMediator());
  }

  constructor() {
    super();
    this.bind(GodSkillEventType.OPEN_GODSKILL, { [GodSkillWinType.godskillbuy_Wnd]: 'GodSkillBuyWnd' });
  }
}
