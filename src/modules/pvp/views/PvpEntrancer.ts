import { MemberSlot } from '../../../ui/room/MemberSlot';
import type { PvpRoomVo } from '../PvpRoomVo';
import { arenaRoom } from '../arenaRoom';

export class PvpEntrancer extends MemberSlot<PvpRoomVo> {
  protected readonly room = arenaRoom;
}
