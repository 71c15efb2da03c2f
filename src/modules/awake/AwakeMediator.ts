/*
 * Binds the event that opens the awakening windows to their views, and touches the proxy so that
 * it exists to take replies.
 */
import { BaseMediator } from '../../core/BaseMediator';
import { AwakeEventType } from './AwakeEventType';
import { AwakeProxy } from './AwakeProxy';
import { AwakeWinType } from './AwakeWinType';

export class AwakeMediator extends BaseMediator {
  constructor() {
    super();
    void AwakeProxy.instance;
    this.bind(AwakeEventType.OPEN_AWAKE, { [AwakeWinType.Awake_Scene]: 'AwakeScene', [AwakeWinType.Awake_AdjutantWnd]: 'AwakeAdjutantWnd' });
  }
}
