/*
 * Plays a small tutorial from loading to its end, with the real data cache and mediator joined by
 * the real event bus. It checks which step executes, which guide follows and in what order steps
 * are removed.
 */
import { expect, it, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { EventDispatcher } from '../../platform/EventDispatcher';
import { Resource } from '../../rules/Resource';
import { NewerGuideDataCache } from './NewerGuideDataCache';
import { NewerGuideEventType } from './NewerGuideEventType';
import { NewerGuideMediator } from './NewerGuideMediator';
import { NewerGuideType } from './NewerGuideType';

// Steps of the default kind never raise the mask, so dispose, called when all guides are finished,
// is enough here.
vi.mock('./NewerGuideMask', () => ({ NewerGuideMask: class { dispose = vi.fn(); } }));

it('leads through the guides in their order and passes over finished ones', () => {
  const xml = [[30, 2, 0], [10, 1, 1], [20, 3, 0], [99, 0, 5]].map(([nID, nSeq, totalStep]) => ({ nID, nSeq, totalStep, strSpeak: 'tap ((here))' }));
  Resource.saveRes('newer_guide_text', { xmls: { xml } });
  const removed: string[] = [];
  let ended = 0;
  const bus = GEventDispatcher.instance;
  bus.addEventListener(NewerGuideEventType.ACT_REMOVE_STEP, (guide, step) => removed.push(`${guide}_${step}`), removed);
  bus.addEventListener(NewerGuideEventType.MSG_FINISH_ALL_GUIDE, () => ended++, removed);

  const cache = NewerGuideDataCache.instance;
  cache.initGuideInfo(0, [{ newerId: 30 }]);
  expect(cache.currGuide?.baseVO.strSpeak).toBe("tap <font color='#00FF00'>here</font>");

  // A step waits for its turn.
  const guide = NewerGuideMediator.instance;
  guide.init();
  // Step 1 is registered too early and only waits; step 0 is the present one and executes at once.
  const begins = [1, 0].map((step) => {
    bus.dispatchEvent(NewerGuideEventType.ACT_REGISTER_STEP, new EventDispatcher() as never, null, 10, step, NewerGuideType.DEFAULT);
    return [guide.isCurrGuideExecuting(), guide.getNoviceGuideHandler(10, step)?.isExecuting];
  });
  expect(begins).toEqual([[false, false], [true, true]]);

  // Reported out of turn, step 1 changes nothing; only step 0 moves the guide on.
  cache.finishGuideStep(10, 1);
  cache.finishGuideStep(10, 0);
  expect([cache.currGuideId, cache.currGuideStepId, cache.isFinishGuideStep(10, 0), cache.isFinishGuideStep(20, 0)]).toEqual([10, 1, true, false]);
  cache.finishGuideStep(10, 1);
  expect(cache.currGuideId).toBe(20);
  cache.finishGuideStep(20, 0);
  expect([cache.isFinishAllGuide(), ended]).toEqual([true, 1]);
  // A guide's last step is removed twice, by finishGuideStep and again by finishGuide. Guide 30
  // was finished beforehand, so it is passed over and removed once.
  expect(removed).toEqual(['10_0', '10_1', '10_1', '30_0', '20_0', '20_0']);
});
