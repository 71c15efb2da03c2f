import { ask } from '../../../models/ask';
import { MemberWnd } from '../../../ui/room/MemberWnd';
import type { ForceRoomVo } from '../ForceRoomVo';
import { ZhengbaDataCache } from '../ZhengbaDataCache';
import { ZhengbaEventType as E } from '../ZhengbaEventType';

export class ZhengbaEntrancerInfoWnd extends MemberWnd<ForceRoomVo> {
  protected override get isOwner(): boolean {
    return ZhengbaDataCache.instance.isOwner;
  }

  protected override initView(): void {
    super.initView();
    this.btnKick.on('tap', () => ask('NET_COMM_FORCEROOMKICKOFF', { name: this.data.strName }));
    this.listen(E.NET_COMM_FORCEROOMKICKOFF_REPLAY, () => this.close());
  }
}
