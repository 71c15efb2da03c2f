import { onePerLord } from '../../core/single';
import { Detachment } from '../../models/duty';
import type { PvpLobbyVo } from './PvpLobbyVo';
import type { PvpRoomVo } from './PvpRoomVo';

/** The rooms of the lobby and the members of the player's room, both in the server's order. */
export class PvpDataCache {
  static get instance(): PvpDataCache {
    return onePerLord(this);
  }

  PvpLobbyArr: PvpLobbyVo[] = [];
  PvpLobbyDic = new Map<number, PvpLobbyVo>();
  PvpRoomArr: PvpRoomVo[] = [];
  PvpRoomDic = new Map<string, PvpRoomVo>();
  strCaptain = '';
  /** The player leads the room. */
  isOwner = false;
  /** The player's generals in the room. */
  readonly away = new Detachment();

  showRoom(members: PvpRoomVo[]): void {
    this.PvpRoomArr = members;
    this.PvpRoomDic = new Map(members.map((member) => [member.strName, member]));
  }

  /** The connection was lost, and with it the place in a room. */
  clear(): void {
    this.showRoom([]);
    this.away.forget();
  }
}
