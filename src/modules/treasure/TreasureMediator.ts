/*
 * Binds the event that opens the treasure hunt to its window, so that the window number selects
 * the class name.
 */
import { BaseMediator } from '../../core/BaseMediator';
import { TreasureEventType } from './TreasureEventType';
import { TreasureWinType } from './TreasureWinType';

export class TreasureMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(TreasureEventType.OPEN_TREASURE, {
      [TreasureWinType.Treasure_Wnd]: 'TreasureWnd',
    });
  }
}
