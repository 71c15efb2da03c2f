import { sentence } from '../../../rules/LangPack2';
import { TeamScene } from '../../../ui/room/TeamScene';
import { arenaRoom } from '../arenaRoom';
import type { PvpLobbyVo } from '../PvpLobbyVo';
import type { PvpRoomVo } from '../PvpRoomVo';

const SIDE = 4;

/** A room of the arena: Shu stands on the left, Wei on the right. */
export class PvpRoomScene extends TeamScene<PvpLobbyVo | undefined, PvpRoomVo> {
  protected readonly room = arenaRoom;
  private limit = SIDE;

  protected override updateWindow(room?: PvpLobbyVo): void {
    this.limit = room?.nLimit || this.limit;
    this.roomInfoReplay();
  }

  protected override showMembers(members: readonly PvpRoomVo[]): void {
    const teams = [1, 2].map((team) => members.filter(({ nTeam }) => nTeam === team).slice(0, SIDE));
    ['s', 'w'].forEach((side, i) => this.fill(this.row(side, SIDE), teams[i], this.limit));
    this.btnInvite.enabled = members.length < 2 * this.limit;
    this.lblNum.text = ['pvp_data_10', 'pvp_data_11'].map((key, i) => `${sentence(key)}：${teams[i].length}`).join(' ');
  }
}
