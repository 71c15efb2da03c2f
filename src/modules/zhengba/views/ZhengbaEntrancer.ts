import { MemberSlot } from '../../../ui/room/MemberSlot';
import type { ForceRoomVo } from '../ForceRoomVo';
import { cityRoom } from '../cityRoom';

export class ZhengbaEntrancer extends MemberSlot<ForceRoomVo> {
  protected readonly room = cityRoom;
}
