/*
 * Takes the savepoint that the server replies with into NewerDataCache. A reply with nPoint 0 is
 * answered by storing BEFORE_FIRST_STEP with both steps at 0; the cache itself keeps what the
 * reply said.
 */
import { onePerPage } from '../../core/single';
import { ask } from '../../models/ask';
import { BaseProxy } from '../../net/BaseProxy';
import { BEFORE_FIRST_STEP, NewerDataCache } from './NewerDataCache';

/** Keeps on the server how far the newcomer has come. */
export class NewerProxy extends BaseProxy {
  static override get instance(): NewerProxy {
    return onePerPage(this);
  }

  constructor() {
    super();
    this.answer({
      NET_NEWER_SAVEPOINT_GET: (reply) => {
        NewerDataCache.instance.upData(reply);
        if (reply.nPoint === 0) ask('NET_NEWER_SAVEPOINT_SET', { nPoint: BEFORE_FIRST_STEP, nStep1: 0, nStep2: 0 });
      },
    });
  }
}
