import { MemberWnd } from '../../../ui/room/MemberWnd';
import type { PvpRoomVo } from '../PvpRoomVo';
import { arenaRoom } from '../arenaRoom';

export class PvpEntrancerInfoWnd extends MemberWnd<PvpRoomVo> {
  protected readonly room = arenaRoom;
}
