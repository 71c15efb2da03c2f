import { BaseMediator } from '../../core/BaseMediator';
import { CollectionEventType } from './CollectionEventType';
import { CollectionWinType } from './CollectionWinType';

export class CollectionMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(CollectionEventType.OPEN_COLLECTION, {
      [CollectionWinType.Collection_Wnd]: 'CollectionWnd',
      [CollectionWinType.CollectionMemoEdit_Wnd]: 'CollectionMemoEditWnd',
      [CollectionWinType.Fief_Wnd]: 'FiefWnd',
    });
  }
}
