import { onePerPage } from '../../core/single';
import { ask } from '../../models/ask';
import { BaseProxy } from '../../net/BaseProxy';
import { NewerDataCache } from './NewerDataCache';

/** So far the server is told at once that a new player has come. */
const BEFORE_FIRST_STEP = 2;

/** Keeps on the server how far the newcomer has come. */
export class NewerProxy extends BaseProxy {
  static override get instance(): NewerProxy {
    return onePerPage(this);
  }

  constructor() {
    super();
    this.answer({
      NET_NEWER_SAVEPOINT_GET: (reply) => {
        const cache = NewerDataCache.instance;
        cache.upData(reply);
        // Whoever loads the page anew before he has been welcomed is still at the beginning.
        cache.firstLogin = reply.nPoint === 0 || (reply.nPoint === BEFORE_FIRST_STEP && !cache.hasBegun);
        if (reply.nPoint !== 0) return;
        ask('NET_NEWER_SAVEPOINT_SET', { nPoint: BEFORE_FIRST_STEP, nStep1: 0, nStep2: 0 });
      },
    });
  }
}
