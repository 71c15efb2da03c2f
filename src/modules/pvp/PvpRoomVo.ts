import { RoomMember } from '../../ui/room/RoomMember';

export class PvpRoomVo extends RoomMember {
  /** 1 or 2. */
  nTeam = 1;
}
