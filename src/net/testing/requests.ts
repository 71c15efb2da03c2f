import { vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';

type Ear = (name: string, values?: Record<string, unknown>) => void;

const ears: Ear[] = [];
const bus = GEventDispatcher.instance;
const dispatch = bus.dispatchEvent.bind(bus) as (type: string, ...args: unknown[]) => void;
vi.spyOn(bus, 'dispatchEvent').mockImplementation((type: string, ...args: any[]) => {
  if (type.endsWith('_REQUEST')) for (const ear of ears) ear(type.slice(0, -8), Object.keys(args[0] ?? {}).length ? args[0] : undefined);
  dispatch(type, ...args);
});

/** Tells of each request, by the name of its message and with what was said. */
export const noticeRequests = (ear: Ear): void => void ears.push(ear);
