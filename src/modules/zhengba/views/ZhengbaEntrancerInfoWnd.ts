import { MemberWnd } from '../../../ui/room/MemberWnd';
import type { ForceRoomVo } from '../ForceRoomVo';
import { cityRoom } from '../cityRoom';

export class ZhengbaEntrancerInfoWnd extends MemberWnd<ForceRoomVo> {
  protected readonly room = cityRoom;
}
