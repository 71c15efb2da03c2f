import { DispatchedEvent } from '../../platform/EventDispatcher';

/** Another resource has come; `ratio` is the share of all that were asked for. */
export class LoadLineProgressEvent extends DispatchedEvent {
  constructor(type: string, readonly sourceName: string, readonly ratio: number, bubbles = false) {
    super(type, undefined, bubbles);
  }
}
