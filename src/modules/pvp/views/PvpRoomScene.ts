import type { EventName } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { RoomScene } from '../../../ui/room/RoomScene';
import { BattleDataCache } from '../../battle/BattleDataCache';
import { BattleEventType } from '../../battle/BattleEventType';
import { BattleWinType } from '../../battle/BattleWinType';
import { PvpDataCache } from '../PvpDataCache';
import { PvpEventType as E } from '../PvpEventType';
import type { PvpLobbyVo } from '../PvpLobbyVo';
import { PvpRoomVo } from '../PvpRoomVo';
import type { PvpEntrancer } from './PvpEntrancer';

const SIDE = 4;

const cache = (): PvpDataCache => PvpDataCache.instance;

/** A room of the arena: Shu stands on the left, Wei on the right. */
export class PvpRoomScene extends RoomScene<PvpLobbyVo | undefined, PvpRoomVo> {
  declare lblNum: Label;
  declare btnInvite: Button;
  declare btnGenInfo: Button;
  declare btnDisband: Button;
  declare btnLeft: Button;
  private sides: PvpEntrancer[][] = [];
  private limit = SIDE;

  protected override initView(): void {
    super.initView();
    this.sides = ['s', 'w'].map((side) => Array.from({ length: SIDE }, (_, i) => this.partNamed<PvpEntrancer>(`${side}${i + 1}`)));
    this.btnStart.on('tap', () => this.drum('NET_COMM_PVPROOMBEGIN'));
    this.btnInvite.on('tap', () => ask('NET_COMM_BATTLEROOMINVITE'));
    this.btnDisband.on('tap', () => ask('NET_COMM_PVPROOMDESTROY'));
    this.btnLeft.on('tap', () => ask('NET_COMM_PVPROOMLEAVE'));
    this.btnGenInfo.on('tap', () => WndUtils.openByEvent(BattleEventType.OPEN_BATTLE, BattleWinType.Battle_GenWnd, { war: 0 }));
    for (const event of [E.NET_COMM_PVPROOMINFO_REPLAY, E.NET_COMM_PVPROOMKICKOFF_REPLAY]) this.listen(event as EventName<[]>, this.fillSides);
    for (const event of [E.NET_COMM_PVPROOMDESTROY_REPLAY, E.NET_COMM_PVPROOMLEAVE_REPLAY, E.NET_COMM_PVPROOMBEGIN_REPLAY]) {
      this.listen(event as EventName<[]>, () => WndUtils.openByEvent(BattleEventType.OPEN_BATTLE, BattleWinType.Battle_Scene));
    }
  }

  protected override updateWindow(room?: PvpLobbyVo): void {
    const { isOwner, PvpRoomArr } = cache();
    this.limit = room?.nLimit || this.limit;
    // Nobody has told yet who is here: at least the captain himself.
    if (!PvpRoomArr.length && isOwner) cache().showRoom([ownRecord()]);
    this.fillSides();
  }

  private fillSides(): void {
    const { isOwner } = cache();
    this.btnStart.visible = this.btnInvite.included = this.btnDisband.included = isOwner;
    this.btnLeft.included = !isOwner;
    const teams = [1, 2].map((team) => cache().PvpRoomArr.filter(({ nTeam }) => nTeam === team).slice(0, SIDE));
    this.entranceMap.clear();
    teams.forEach((team, i) => this.fill(this.sides[i], team, this.limit));
    this.lblNum.text = ['pvp_data_10', 'pvp_data_11'].map((key, i) => `${sentence(key)}：${teams[i].length}`).join(' ');
  }
}

function ownRecord(): PvpRoomVo {
  const { strNickName: strName, strUnionName: strUnion, nMark } = UserInfoModel;
  return Object.assign(new PvpRoomVo(), { strName, strUnion, nMark, nImage: BattleDataCache.instance.getBattleImage() });
}
