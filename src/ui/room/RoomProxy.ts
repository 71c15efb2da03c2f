import { ask } from '../../models/ask';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { hint } from '../alerts/hints';
import { IN_A_ROOM, isOut, refuseKick, refuseRoom, type Refusals } from './refusals';
import type { RoomKind } from './RoomKind';
import type { RoomMember } from './RoomMember';

/** How the server answers whoever goes to a room or leaves it: with his generals, and above 0 when it was done. */
interface Passage {
  readonly arrGen: readonly number[];
  readonly nResult: number;
}

/**
 * How the player comes into a room and out of it, whatever it is for. The steps answer whether they were done; if not,
 * he has been told why.
 */
export abstract class RoomProxy extends BaseProxy {
  protected abstract readonly room: RoomKind;
  /** Why nobody can join or open such a room, beside what holds for all rooms. */
  protected abstract readonly refusals: { readonly joining: Refusals; readonly opening?: Refusals };

  /** Tells who is in the room. */
  protected gather(members: readonly Partial<RoomMember>[]): void {
    const { cache, member: Member } = this.room;
    cache.showRoom(members.map((member) => Object.assign(new Member(), member, { nMark: Math.trunc(member.nMark ?? 0) })));
  }

  protected join(reply: Passage): boolean {
    const { cache } = this.room;
    const isIn = this.enter(reply, 'quenlor_data_269_2', this.refusals.joining);
    // He has led another room; who leads this one may have been told already.
    if (isIn && cache.isOwner) cache.lead('');
    return isIn;
  }

  protected open(reply: Passage): boolean {
    const { cache } = this.room;
    if (!this.enter(reply, 'quenlor_data_274_4', this.refusals.opening)) return false;
    cache.lead(UserInfoModel.strNickName);
    // Nobody has told yet who is here: at least the captain himself.
    if (!cache.members.size) this.gather([this.own]);
    return true;
  }

  private enter({ arrGen, nResult }: Passage, failed: string, own?: Refusals): boolean {
    if (nResult <= 0) refuseRoom(nResult, failed, { ...IN_A_ROOM, ...own });
    else {
      this.room.cache.away.go(arrGen);
      // They may have been inspired for it.
      ask('NET_COMM_SOURCEINFO');
    }
    return nResult > 0;
  }

  /** The player as a member. */
  protected get own(): Partial<RoomMember> {
    const { strNickName: strName, strUnionName: strUnion, nMark } = UserInfoModel;
    return { strName, strUnion, nMark, nImage: this.room.cache.getBattleImage() };
  }

  /** The player has left, or was put out. */
  protected leave(reply: Passage, asked: { user?: number }): boolean {
    return this.part(reply, 'quenlor_data_270', asked, 'room_putOut');
  }

  /** The room is closed. */
  protected close(reply: Passage, asked: { user?: number }): boolean {
    return this.part(reply, 'quenlor_data_275_1', asked, 'room_closed');
  }

  /** Whoever did not ask to go learns why he has to. */
  private part({ arrGen, nResult }: Passage, failed: string, { user }: { user?: number }, reason: string): boolean {
    if (!isOut(nResult, failed)) return false;
    this.goHome(arrGen);
    if (!user) hint(reason);
    return true;
  }

  /** The captain has put somebody out. */
  protected kick(name: string, result: number): boolean {
    if (result > 0) this.drop(name);
    else refuseKick(result);
    return result > 0;
  }

  /** Somebody has gone; the player may hear it of himself. */
  protected seeOff(name: string): boolean {
    const isOther = name !== UserInfoModel.strNickName;
    if (isOther) this.drop(name);
    else this.goHome();
    return isOther;
  }

  private drop(name: string): void {
    this.room.cache.dropMembers(({ strName }) => strName === name);
  }

  /** The stay is over, whoever has ended it. */
  protected goHome(generals?: readonly number[]): void {
    const { cache } = this.room;
    const { isOut } = cache.away;
    cache.away.comeHome(generals);
    cache.clear();
    if (isOut) this.room.showMap();
  }
}
