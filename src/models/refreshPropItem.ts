import { announce } from '../core/GEventDispatcher';
import { TimerManager } from '../core/TimerManager';
import { PropDataCache } from '../modules/prop/PropDataCache';
import { PropEventType } from '../modules/prop/PropEventType';

/** Whoever shows the bag, or counts what is in it, looks again: once, however many changes come together. */
export const refreshPropItem = (): void => TimerManager.instance.doFrameOnce(1, tell, PropDataCache);

const tell = (): void => announce(PropEventType.UPDATE_PROP, { type: PropDataCache.instance.currentType });
