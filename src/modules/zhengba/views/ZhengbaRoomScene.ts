import type { EventName } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { RoomScene } from '../../../ui/room/RoomScene';
import { BattleEventType } from '../../battle/BattleEventType';
import { BattleWinType } from '../../battle/BattleWinType';
import type { ForceRoomVo } from '../ForceRoomVo';
import { ZhengbaDataCache } from '../ZhengbaDataCache';
import { ZhengbaEventType as E } from '../ZhengbaEventType';
import { ZhengbaWinType } from '../ZhengbaWinType';
import type { ZhengbaEntrancer } from './ZhengbaEntrancer';

const PLACES = 8;

const cache = (): ZhengbaDataCache => ZhengbaDataCache.instance;

/** A team of the alliance before the city that it wants to take. */
export class ZhengbaRoomScene extends RoomScene<{ id: number }, ForceRoomVo> {
  declare title: Label;
  declare lbltime: Label;
  declare lblNum: Label;
  declare btnInvite: Button;
  declare btnGenInfo: Button;
  declare btnDisband: Button;
  declare btnLeft: Button;
  private entrancers: ZhengbaEntrancer[] = [];
  private id = 0;

  protected override initView(): void {
    super.initView();
    this.entrancers = Array.from({ length: PLACES }, (_, i) => this.partNamed<ZhengbaEntrancer>(`e${i + 1}`));
    this.btnStart.on('tap', () => this.drum('NET_COMM_FORCER_NPC'));
    this.btnInvite.on('tap', () => ask('NET_COMM_ALLIANCE_WAR_INVITE'));
    this.btnDisband.on('tap', () => ask('NET_COMM_FORCEROOMDESTROY'));
    this.btnLeft.on('tap', () => ask('NET_COMM_FORCEROOMLEAVE'));
    this.btnGenInfo.on('tap', () => WndUtils.openByEvent(BattleEventType.OPEN_BATTLE, BattleWinType.Battle_GenWnd, { war: ConstantGlobal.INSPIRE_PVP }));
    for (const event of [E.NET_COMM_FORCEROOMINFO_REPLAY, E.NET_COMM_FORCEROOMKICKOFF_REPLAY, E.NET_COMM_FORCE_OTHER_LEAVE_REPLAY]) this.listen(event as EventName<[]>, this.showMembers);
    for (const event of [E.NET_COMM_FORCEROOMDESTROY_REPLAY, E.NET_COMM_FORCEROOMLEAVE_REPLAY, E.NET_COMM_FORCEROOMEND_REPLAY, E.NET_COMM_FORCEROOMCAPTURED_REPLAY]) {
      this.listen(event as EventName<[]>, () => WndUtils.openByEvent(E.OPEN_ZHENGBA, ZhengbaWinType.Zhengba_Scene));
    }
  }

  protected override updateWindow(room?: { id: number }): void {
    this.id = room?.id ?? this.id;
    const { isOwner } = cache();
    this.title.text = Ini_Rules.ruleTaskForceDict[this.id]?.strName ?? '';
    this.lbltime.text = sentence('unionWarRoom_1', this.needed);
    this.btnStart.visible = this.btnInvite.included = this.btnDisband.included = isOwner;
    this.btnLeft.included = !isOwner;
    this.showMembers();
  }

  private get needed(): number {
    return Ini_Rules.ruleTaskForceDict[this.id]?.nPlayerNum ?? 0;
  }

  private showMembers(): void {
    const members = [...cache().forceRoom.values()];
    this.lblNum.text = sentence('BattleMarket_2', members.length, this.needed);
    this.entranceMap.clear();
    this.fill(this.entrancers, members);
  }
}
