import { onePerLogin } from '../../core/single';
import { RoomDataCache } from '../../ui/room/RoomDataCache';
import type { PvpLobbyVo } from './PvpLobbyVo';
import type { PvpRoomVo } from './PvpRoomVo';

/** The rooms of the lobby and the members of the player's room, both in the server's order. */
export class PvpDataCache extends RoomDataCache<PvpRoomVo> {
  static get instance(): PvpDataCache {
    return onePerLogin(this);
  }

  PvpLobbyArr: PvpLobbyVo[] = [];
  PvpLobbyDic = new Map<number, PvpLobbyVo>();

  get PvpRoomArr(): PvpRoomVo[] {
    return [...this.members.values()];
  }

  get PvpRoomDic(): ReadonlyMap<string, PvpRoomVo> {
    return this.members;
  }
}
