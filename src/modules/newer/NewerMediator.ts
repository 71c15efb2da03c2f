import { BaseMediator } from '../../core/BaseMediator';
import { NewerDataCache } from './NewerDataCache';
import { NewerEventType } from './NewerEventType';
import { NewerProxy } from './NewerProxy';
import { NewerWinType } from './NewerWinType';

export class NewerMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(NewerEventType.OPEN_NEWER, { [NewerWinType.Newer_Wnd]: 'NewerWnd' });
  }

  protected override addEvents(): void {
    const proxy = NewerProxy.instance;
    this.listen(NewerEventType.NET_NEWER_SAVEPOINT_SET_REQUEST, proxy.net_newer_savepoint_set, proxy);
    this.listen(NewerEventType.NET_NEWER_SAVEPOINT_GET_REQUEST, proxy.net_newer_savepoint_get, proxy);
    this.listen(NewerEventType.MSG_WELCOME_CLOSE, this.begin);
  }

  /** Who is here for the first time has been welcomed, and hears what to do first. */
  private begin(): void {
    const cache = NewerDataCache.instance;
    if (cache.firstLogin) cache.leadTo(3);
    cache.firstLogin = false;
  }
}
