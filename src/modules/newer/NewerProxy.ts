import { announce } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { NewerDataCache } from './NewerDataCache';
import { NewerEventType, type SavePoint } from './NewerEventType';

/** So far the server is told at once that a new player has come. */
const BEFORE_FIRST_STEP = 2;

/** Keeps on the server how far the newcomer has come. */
export class NewerProxy extends BaseProxy {
  static override get instance(): NewerProxy {
    return onePerPage(this);
  }

  constructor() {
    super();
    this.receive({
      NET_NEWER_SAVEPOINT_GET: (reply) => {
        const cache = NewerDataCache.instance;
        cache.upData(reply);
        if (reply.nPoint !== 0) return;
        cache.firstLogin = true;
        announce(NewerEventType.NET_NEWER_SAVEPOINT_SET_REQUEST, { nPoint: BEFORE_FIRST_STEP, nStep1: 0, nStep2: 0 });
      },
    });
  }

  net_newer_savepoint_set({ nPoint, nStep1, nStep2 }: SavePoint): void {
    Server.instance.send(NetCmd.NET_NEWER_SAVEPOINT_SET, [UserInfoModel.nId, nPoint, nStep1, nStep2]);
  }

  net_newer_savepoint_get(): void {
    Server.instance.send(NetCmd.NET_NEWER_SAVEPOINT_GET, [UserInfoModel.nId]);
  }
}
