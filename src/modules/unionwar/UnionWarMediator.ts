import { BaseMediator } from '../../core/BaseMediator';
import { announce } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import type { UIParamEvent } from '../../core/UIParam';
import { UserInfoModel } from '../../models/UserInfoModel';
import { UnionEventType } from '../union/UnionEventType';
import { WorldmapEventType } from '../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../worldmap/WorldmapWinType';
import { UnionWarDataCache } from './UnionWarDataCache';
import { UnionWarEventType } from './UnionWarEventType';
import { UnionWarWinType as W } from './UnionWarWinType';

export class UnionWarMediator extends BaseMediator {
  constructor() {
    super();
    const views = {
      [W.UnionWarMap_Scene]: 'UnionWarMapScene',
      [W.UnionWarNpcInfo_Wnd]: 'UnionWarNpcInfoWnd',
      [W.UnionWarRoom_Scene]: 'UnionWarRoomScene',
      [W.UnionWarEntranceInfo_Wnd]: 'UnionWarEntranceInfoWnd',
      [W.UnionWarGen_Wnd]: 'UnionWarGenWnd',
      [W.UnionWarNpcChoose_Wnd]: 'UnionWarNpcChooseWnd',
      [W.UnionWarField_Scene]: 'UnionWarFieldScene',
      [W.UnionWarResult_Wnd]: 'UnionWarResultWnd',
      [W.HeadChoose_Wnd]: 'HeadChooseWnd',
    };
    this.bind(UnionWarEventType.OPEN_UNIONWAR, views);
  }

  /** Whoever has wandered off finds his room behind the door of the war. */
  protected override viewOf(e: UIParamEvent): string | undefined {
    const view = super.viewOf(e);
    return view === 'UnionWarMapScene' && UnionWarDataCache.instance.away.isOut ? 'UnionWarRoomScene' : view;
  }

  protected override addEvents(): void {
    this.listen(UnionEventType.REFRESH_UNION_VIEW, this.closeForStrangers);
  }

  /** Who has left the alliance, or was put out of it, has no business in its war. */
  private closeForStrangers(): void {
    if (UserInfoModel.strUnionName || !this.getView('UnionWarMapScene')?.stage) return;
    announce(UnionWarEventType.MSG_CLOSE_ROOM);
    WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE);
  }
}
