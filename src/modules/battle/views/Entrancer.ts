import { MemberSlot } from '../../../ui/room/MemberSlot';
import type { BattleRoomVo } from '../BattleRoomVo';
import { levelRoom } from '../levelRoom';

export class Entrancer extends MemberSlot<BattleRoomVo> {
  protected readonly room = levelRoom;
}
