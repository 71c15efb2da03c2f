import { BaseMediator } from '../../core/BaseMediator';
import { PracticeEventType } from './PracticeEventType';
import { PracticeProxy } from './PracticeProxy';

export class PracticeMediator extends BaseMediator {
  private static _instance?: PracticeMediator;
  static get instance(): PracticeMediator {
    return (this._instance ??= new PracticeMediator());
  }

  protected override addEvents(): void {
    const proxy = PracticeProxy.instance;
    this.listen(PracticeEventType.NET_COMM_PRACTICE_INFO_REQUEST, proxy.practice_info, proxy);
  }
}
