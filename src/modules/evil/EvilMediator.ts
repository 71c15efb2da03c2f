import { BaseMediator } from '../../core/BaseMediator';

/** The exchange has no window of its own: it stands beside the joint attacks. */
export class EvilMediator extends BaseMediator {
  private static _instance?: EvilMediator;
  static get instance(): EvilMediator {
    return (this._instance ??= new EvilMediator());
  }
}
