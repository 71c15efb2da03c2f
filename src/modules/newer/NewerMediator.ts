import { BaseMediator } from '../../core/BaseMediator';
import { NewerDataCache } from './NewerDataCache';
import { NewerEventType } from './NewerEventType';
import { NewerWinType } from './NewerWinType';

export class NewerMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(NewerEventType.OPEN_NEWER, { [NewerWinType.Newer_Wnd]: 'NewerWnd' });
  }

  protected override addEvents(): void {
    this.listen(NewerEventType.MSG_WELCOME_CLOSE, this.begin);
  }

  /** Who is here for the first time has been welcomed, and hears what to do first. */
  private begin(): void {
    const cache = NewerDataCache.instance;
    if (cache.firstLogin) cache.leadTo(3);
    cache.firstLogin = false;
  }
}
