import { announce } from '../../core/GEventDispatcher';
import { CollectionArrModel } from '../../models/CollectionArrModel';
import { BaseProxy } from '../../net/BaseProxy';
import { hint } from '../../ui/alerts/hints';
import { CollectionEventType } from './CollectionEventType';

const refresh = (): void => announce(CollectionEventType.REFRESH_COLLECTION_LIST);

export class CollectionProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_COLLECT: ({ nResult, nId, nPosX, nPosY, strName, bIsNPC }) => {
        if (nResult < 0) return hint('quenlor_data_99_2');
        CollectionArrModel.addCollection(nId, nPosX, nPosY, strName, bIsNPC);
        hint('quenlor_data_99');
      },
      NET_COMM_COLLECTIONDELETE: ({ nResult, arr }) => {
        if (nResult < 0) return hint('quenlor_data_107_2');
        for (const { nId } of arr) CollectionArrModel.deleteCollection(nId);
        hint('quenlor_data_107');
        refresh();
      },
      /** The player has read his new memo since he wrote it; a refused one gives way to what the server keeps. */
      NET_COMM_COLLECTIONMEMOEDIT: ({ nResult, nId }, { memo }) => {
        CollectionArrModel.keepMemo(nId, nResult < 0 ? undefined : memo);
        hint(nResult < 0 ? 'quenlor_data_100_2' : 'quenlor_data_100');
        refresh();
      },
    });
  }
}
