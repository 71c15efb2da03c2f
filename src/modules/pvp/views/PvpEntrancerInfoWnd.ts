import { ask } from '../../../models/ask';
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
    this.btnKick.on('tap', () => ask('NET_COMM_PVPROOMKICKOFF', { name: this.data.strName }));
    this.listen(E.NET_COMM_PVPROOMKICKOFF_REPLAY, () => this.close());
  }
}
