import { GEvent } from '../../../core/GEvent';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { TeamScene } from '../../../ui/room/TeamScene';
import { FightDataCache } from '../../fight/FightDataCache';
import { BattleDataCache } from '../BattleDataCache';
import { BattleEventType as E } from '../BattleEventType';
import type { BattleRoomVo } from '../BattleRoomVo';
import { BattleWinType } from '../BattleWinType';
import { goTo } from '../goTo';
import { levelRoom } from '../levelRoom';

const PLACES = 8;

const cache = (): BattleDataCache => BattleDataCache.instance;

/** The room of a level: the team stands before the enemy's gate. */
export class BattleRoomScene extends TeamScene<{ id: number; count: number }, BattleRoomVo> {
  declare title: Label;
  declare lbltime: Label;
  declare btnNpcChooser: Button;
  declare btnDetail: Button;
  protected readonly room = levelRoom;
  id = 0;
  maxPlayerNum = 0;

  protected override initView(): void {
    super.initView();
    this.btnDetail.on('tap', this.tellStory, this);
    this.btnNpcChooser.on('tap', () => WndUtils.openByEvent(E.OPEN_BATTLE, BattleWinType.Battle_ChooseNpcWnd));

    this.listen(E.NET_COMM_BATTLE_JUMP_REPLAY, ({ id }) => {
      WndUtils.closeByEvent(E.OPEN_BATTLE, BattleWinType.Battle_ChooseNpcWnd);
      this.showRoom(id, this.maxPlayerNum);
    });
    this.listen(E.NET_COMM_BATTLE_OWNERSUPPLY_REPLAY, () => this.entranceMap.get(UserInfoModel.strNickName)?.showSupplyEffect());
    this.listen(E.NET_COMM_BATTLE_OTHERSUPPLY_REPLAY, ({ strName, nArms }) => nArms > 0 && this.entranceMap.get(strName)?.showSupplyEffect());
    this.listen(E.NET_COMM_BATTLEROOMEND_REPLAY, this.battleEndReplay);
    // Where the team can go on depends on what is left for today.
    this.listen(GEvent.MSG_SERVER_TIME_CROSS_DAY, () => ask('NET_COMM_BATTLEMAPINFO'));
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
    const { strName = '', nPlayerNum = 0 } = Ini_Rules.ruleTaskBattleDict[id] ?? {};
    this.title.text = strName;
    this.lbltime.text = sentence('unionWarRoom_1', nPlayerNum);
    this.roomInfoReplay();
  }

  protected override showMembers(members: readonly BattleRoomVo[]): void {
    this.btnNpcChooser.visible = cache().isOwner;
    this.lblNum.text = `${members.length}/${this.maxPlayerNum}`;
    this.btnInvite.enabled = members.length < this.maxPlayerNum;
    this.fill(this.row('e', PLACES), members, this.maxPlayerNum);
  }

  protected override startBattle(): void {
    if (cache().members.size < (Ini_Rules.ruleTaskBattleDict[this.id]?.nPlayerNum ?? 0)) return hint('quenlor_data_278');
    super.startBattle();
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
