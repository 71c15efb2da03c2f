import { BaseMediator } from '../../core/BaseMediator';
import { BrowseEventType } from './BrowseEventType';
import { BrowseWinType } from './BrowseWinType';

export class BrowseMediator extends BaseMediator {
  private static _instance?: BrowseMediator;
  static get instance(): BrowseMediator {
    return (this._instance ??= new BrowseMediator());
  }

  constructor() {
    super();
    this.bind(BrowseEventType.OPEN_BROWSE, { [BrowseWinType.Browse_Wnd]: 'BrowseWnd' });
  }
}
