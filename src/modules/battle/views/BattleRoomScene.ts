import type { EventName } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { RoomScene } from '../../../ui/room/RoomScene';
import { FightDataCache } from '../../fight/FightDataCache';
import { BattleDataCache } from '../BattleDataCache';
import { BattleEventType as E } from '../BattleEventType';
import { BattleRoomVo } from '../BattleRoomVo';
import { BattleWinType } from '../BattleWinType';
import { goTo } from '../goTo';
import type { Entrancer } from './Entrancer';

const PLACES = 8;

const cache = (): BattleDataCache => BattleDataCache.instance;

/** The room of a level: the team stands before the enemy's gate. */
export class BattleRoomScene extends RoomScene<{ id: number; count: number }, BattleRoomVo> {
  declare title: Label;
  declare lbltime: Label;
  declare lblNum: Label;
  declare btnNpcChooser: Button;
  declare btnInvite: Button;
  declare btnGenInfo: Button;
  declare btnDetail: Button;
  declare btnDisband: Button;
  declare btnLeft: Button;
  private entrancers: Entrancer[] = [];
  id = 0;
  maxPlayerNum = 0;

  protected override initView(): void {
    super.initView();
    this.entrancers = Array.from({ length: PLACES }, (_, i) => this.partNamed<Entrancer>(`e${i + 1}`));
    const open = (button: Button, type: number, data?: unknown): void => void button.on('tap', () => WndUtils.openByEvent(E.OPEN_BATTLE, type, data));
    this.btnStart.on('tap', this.startBattle, this);
    this.btnDetail.on('tap', this.tellStory, this);
    open(this.btnNpcChooser, BattleWinType.Battle_ChooseNpcWnd);
    open(this.btnGenInfo, BattleWinType.Battle_GenWnd, { war: ConstantGlobal.INSPIRE_WARROOM });
    this.btnInvite.on('tap', () => ask('NET_COMM_BATTLEROOMINVITE'));
    this.btnDisband.on('tap', () => ask('NET_COMM_BATTLEROOMDESTROY'));
    this.btnLeft.on('tap', () => ask('NET_COMM_BATTLEROOMLEAVE'));

    this.listen(E.NET_COMM_BATTLEROOMINFO_REPLAY, this.roomInfoReplay);
    for (const event of [E.NET_COMM_BATTLEROOMKICKOFF_REPLAY, E.NET_COMM_BATTLE_OTHER_LEAVE_REPLAY, E.NET_COMM_BATTLEROOMSORT_REPLAY]) this.listen(event as EventName<[]>, this.refreshEntrance);
    this.listen(E.NET_COMM_BATTLE_JUMP_REPLAY, ({ id }) => {
      WndUtils.closeByEvent(E.OPEN_BATTLE, BattleWinType.Battle_ChooseNpcWnd);
      this.showRoom(id, this.maxPlayerNum);
    });
    this.listen(E.NET_COMM_BATTLE_OWNERSUPPLY_REPLAY, () => this.entranceMap.get(UserInfoModel.strNickName)?.showSupplyEffect());
    this.listen(E.NET_COMM_BATTLE_OTHERSUPPLY_REPLAY, ({ strName }) => this.entranceMap.get(strName)?.showSupplyEffect());
    this.listen(E.NET_COMM_BATTLEROOMEND_REPLAY, this.battleEndReplay);
  }

  protected override addEvents(): void {
    super.addEvents();
    cache().isBattleEntrance = true;
  }

  protected override removeEvents(): void {
    super.removeEvents();
    cache().isBattleEntrance = false;
  }

  protected override updateWindow(room?: { id: number; count: number }): void {
    this.showRoom(room?.id ?? this.id, room?.count ?? this.maxPlayerNum);
  }

  private showRoom(id: number, limit: number): void {
    Object.assign(this, { id, maxPlayerNum: limit });
    const { isOwner, battleRoomArr } = cache();
    const { strName = '', nPlayerNum = 0 } = Ini_Rules.ruleTaskBattleDict[id] ?? {};
    this.title.text = strName;
    this.lbltime.text = sentence('unionWarRoom_1', nPlayerNum);
    // Nobody has told yet who is here: at least the captain himself.
    if (!battleRoomArr.length && isOwner) cache().showRoom([ownRecord()]);
    this.roomInfoReplay();
  }

  /** Whoever leads the room now has all that a captain needs. */
  private roomInfoReplay(): void {
    const { isOwner, battleRoomArr } = cache();
    this.btnStart.visible = this.btnNpcChooser.visible = this.btnInvite.included = this.btnDisband.included = isOwner;
    this.btnLeft.included = !isOwner;
    this.lblNum.text = `${battleRoomArr.length}/${this.maxPlayerNum}`;
    this.refreshEntrance();
  }

  private refreshEntrance(): void {
    this.entranceMap.clear();
    this.fill(this.entrancers, cache().battleRoomArr, this.maxPlayerNum);
  }

  private startBattle(): void {
    if (cache().battleRoomArr.length < (Ini_Rules.ruleTaskBattleDict[this.id]?.nPlayerNum ?? 0)) return hint('quenlor_data_278');
    this.drum('NET_COMM_BATTLEROOMBEGIN');
  }

  /** After a victory the team may go on, once the captain has seen it. */
  private battleEndReplay(result: number): void {
    const next = cache().battleRoomLevel + 1;
    if (result <= 0 || (cache().getObjVoByLevel(next)?.nCount ?? 0) <= 0) return;
    FightDataCache.instance.afterBattle(() => cache().isBattleEntrance && goTo(next, cache().getTopBattleLevel() - 1));
  }

  private tellStory(): void {
    const { strName: title, strDesc = '' } = Ini_Rules.ruleTaskBattleDict[this.id] ?? {};
    Alert.showMsg(strDesc, { title });
  }
}

function ownRecord(): BattleRoomVo {
  const { strNickName: strName, strUnionName: strUnion, nMark } = UserInfoModel;
  return Object.assign(new BattleRoomVo(), { strName, strUnion, nMark, nImage: cache().getBattleImage(), nLevel: cache().getMyMaxBattleLevel() });
}
