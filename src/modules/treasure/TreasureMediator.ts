import { BaseMediator } from '../../core/BaseMediator';
import { TreasureEventType } from './TreasureEventType';
import { TreasureProxy } from './TreasureProxy';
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

  protected override addEvents(): void {
    const proxy = TreasureProxy.instance;
    this.listen(TreasureEventType.NET_COMM_TREASURE_INFO_REQUEST, proxy.treasure_info, proxy);
    this.listen(TreasureEventType.NET_COMM_TREASURE_LOCKON_REQUEST, proxy.treasure_lockon, proxy);
    this.listen(TreasureEventType.NET_COMM_TREASURE_SEARCH_REQUEST, proxy.treasure_search, proxy);
  }
}
