import { BaseMediator } from '../../core/BaseMediator';
import { SkillEventType } from './SkillEventType';
import { SkillProxy } from './SkillProxy';

export class SkillMediator extends BaseMediator {
  private static _instance?: SkillMediator;
  static get instance(): SkillMediator {
    return (this._instance ??= new SkillMediator());
  }

  protected override addEvents(): void {
    const proxy = SkillProxy.instance;
    this.listen(SkillEventType.NET_COMM_SKILL_INFO_REQUEST, proxy.skill_info, proxy);
  }
}
