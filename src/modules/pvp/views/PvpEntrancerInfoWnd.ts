import { announce } from '../../../core/GEventDispatcher';
import { MemberWnd } from '../../../ui/room/MemberWnd';
import { PvpDataCache } from '../PvpDataCache';
import { PvpEventType as E } from '../PvpEventType';
import type { PvpRoomVo } from '../PvpRoomVo';

export class PvpEntrancerInfoWnd extends MemberWnd<PvpRoomVo> {
  protected override get isOwner(): boolean {
    return PvpDataCache.instance.isOwner;
  }

  protected override initView(): void {
    super.initView();
    this.btnKick.on('tap', () => announce(E.NET_COMM_PVPROOMKICKOFF_REQUEST, { name: this.data.strName }));
    this.listen(E.NET_COMM_PVPROOMKICKOFF_REPLAY, () => this.close());
  }
}
