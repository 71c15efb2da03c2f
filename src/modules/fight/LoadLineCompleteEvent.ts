import { DispatchedEvent } from '../../platform/EventDispatcher';

export class LoadLineCompleteEvent extends DispatchedEvent {
  constructor(type: string, readonly sourceName: string, readonly isAllComplete = false, bubbles = false) {
    super(type, undefined, bubbles);
  }
}
