import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { TeamScene } from '../../../ui/room/TeamScene';
import { cityRoom } from '../cityRoom';
import type { ForceRoomVo } from '../ForceRoomVo';

const PLACES = 8;

/** A team of the alliance before the city that it wants to take. */
export class ZhengbaRoomScene extends TeamScene<{ id: number }, ForceRoomVo> {
  declare title: Label;
  declare lbltime: Label;
  protected readonly room = cityRoom;
  private id = 0;

  protected override updateWindow(room?: { id: number }): void {
    this.id = room?.id ?? this.id;
    this.title.text = Ini_Rules.ruleTaskForceDict[this.id]?.strName ?? '';
    this.lbltime.text = sentence('unionWarRoom_1', this.needed);
    this.roomInfoReplay();
  }

  private get needed(): number {
    return Ini_Rules.ruleTaskForceDict[this.id]?.nPlayerNum ?? 0;
  }

  protected override showMembers(members: readonly ForceRoomVo[]): void {
    this.lblNum.text = sentence('BattleMarket_2', members.length, this.needed);
    this.fill(this.row('e', PLACES), members);
  }
}
