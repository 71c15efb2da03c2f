import { Detachment } from '../../models/duty';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { RoomMember } from './RoomMember';

/** The player's stay in a room, and who is there with him. */
export abstract class RoomDataCache<M extends RoomMember = RoomMember> {
  /** By name, in the order of the room. */
  members: ReadonlyMap<string, M> = new Map();
  strCaptain = '';
  /** The player is the captain. */
  isOwner = false;
  /** The player's generals in the room. */
  readonly away = new Detachment();

  showRoom(members: readonly M[]): void {
    this.members = new Map(members.map((member) => [member.strName, member]));
  }

  dropMembers(leaves: (member: M) => boolean): void {
    this.showRoom([...this.members.values()].filter((member) => !leaves(member)));
  }

  lead(captain: string): void {
    this.strCaptain = captain;
    this.isOwner = captain === UserInfoModel.strNickName;
  }

  /** The type of the general who stands for the player: the first in the city with soldiers. */
  getBattleImage(): number {
    const city = UserInfoModel.objCity.nId;
    return GeneralArrModel.arrGenerals.find((general) => general.nCity === city && (general.nArmsNum > 0 || general.nArmType > 0))?.nType ?? 0;
  }

  /** The stay is over, or the connection was lost, and with it the place. */
  clear(): void {
    this.showRoom([]);
    Object.assign(this, { strCaptain: '', isOwner: false });
    this.away.forget();
  }
}
