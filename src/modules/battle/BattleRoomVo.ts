import { RoomMember } from '../../ui/room/RoomMember';

export class BattleRoomVo extends RoomMember {
  /** The highest level open to him. */
  nLevel = 0;
}
