import { RoomMember } from '../../ui/room/RoomMember';

export class ForceRoomVo extends RoomMember {}
