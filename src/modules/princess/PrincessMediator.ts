/*
 * Ties the numbers of the princess windows to their classes under one opening event, and sees to
 * it that the household's proxy exists.
 */
import { BaseMediator } from '../../core/BaseMediator';
import { PrincessEventType } from './PrincessEventType';
import { PrincessProxy } from './PrincessProxy';
import { PrincessWinType } from './PrincessWinType';

export class PrincessMediator extends BaseMediator {
  constructor() {
    super();
    // Reading instance is enough to create the proxy, whose constructor registers the handlers for
    // the server's answers.
    void PrincessProxy.instance;
    this.bind(PrincessEventType.OPEN_PRINCESS, {
      [PrincessWinType.Princess_Scene]: 'PrincessScene',
      [PrincessWinType.PrincessJewel_Wnd]: 'PrincessJewelWnd',
      [PrincessWinType.PrincessJewelBuy_Wnd]: 'PrincessJewelBuyWnd',
      [PrincessWinType.PrincessMaster_Wnd]: 'PrincessMasterWnd',
      [PrincessWinType.PrincessChild_Wnd]: 'PrincessChildWnd',
      [PrincessWinType.Princess_BookScene]: 'PrincessBookScene',
    });
  }
}
