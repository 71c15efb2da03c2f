import { BaseMediator } from '../../core/BaseMediator';
import { BrowseEventType } from './BrowseEventType';
import { BrowseWinType } from './BrowseWinType';

export class BrowseMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(BrowseEventType.OPEN_BROWSE, { [BrowseWinType.Browse_Wnd]: 'BrowseWnd' });
  }
}
