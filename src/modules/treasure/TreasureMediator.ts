import { BaseMediator } from '../../core/BaseMediator';
import { TreasureEventType } from './TreasureEventType';
import { TreasureWinType } from './TreasureWinType';

export class TreasureMediator extends BaseMediator {
  private static _instance?: TreasureMediator;
  static get instance(): TreasureMediator {
    return (this._instance ??= new TreasureMediator());
  }

  constructor() {
    super();
    this.bind(TreasureEventType.OPEN_TREASURE, {
      [TreasureWinType.Treasure_Wnd]: 'TreasureWnd',
    });
  }
}
