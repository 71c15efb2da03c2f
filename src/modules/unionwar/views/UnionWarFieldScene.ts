import type { Given } from '../../../core/GEventDispatcher';
import { Scene } from '../../../core/Scene';
import { TimerManager } from '../../../core/TimerManager';
import { WndUtils } from '../../../core/WndUtils';
import { StringUtils } from '../../../core/utils/StringUtils';
import { ask } from '../../../models/ask';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { onPhone } from '../../../platform/host';
import { Tween } from '../../../platform/tween';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { callToAttack, type FieldGates } from '../../../ui/field/FieldGates';
import type { FieldSpeech } from '../../../ui/field/FieldSpeech';
import { meetingOf, placeOf, type Lines } from '../../../ui/field/lines';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { playOnce } from '../../../ui/sound/playOnce';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ChatEventType } from '../../chat/ChatEventType';
import { ChatWinType } from '../../chat/ChatWinType';
import { fightText, outcomeOf, victors } from '../fights';
import { UnionWarDataCache } from '../UnionWarDataCache';
import { UnionWarEventType as E } from '../UnionWarEventType';
import type { UnionWarFieldVo } from '../UnionWarFieldVo';
import { UnionWarUtils } from '../UnionWarUtils';
import { UnionWarWinType as W } from '../UnionWarWinType';
import { UnionWarFieldEnemy } from './UnionWarFieldEnemy';

const LINES: Lines = { leftBase: 360, rightBase: 550, toTop: 120, colGap: 115, rowGap: 86, slant: 5, approach: 70, clash: [79, 8] };
const ROWS = 5;
const PLACES = 16;
/** Milliseconds from an attack of the player's until he may order the next. */
const BREATH = 5000;
/** From the last fight until all have seen how it ended; until the result; until the way back. */
const [SEEN, GATHERED, READ] = [10_000, 2000, 10_000];

const cache = (): UnionWarDataCache => UnionWarDataCache.instance;
const hasOrders = (): boolean => UserInfoModel.objCity.nNpcCampaignTeam > 0;

/** The allies and their enemies. The player touches an enemy to attack him; if he waits too long, his own attack by themselves. */
export class UnionWarFieldScene extends Scene<{ isUseing: boolean }> {
  declare armyGroup: Group;
  declare effGroup: Group;
  declare nameGroup: Group;
  declare speech: FieldSpeech;
  declare effect: FieldGates;
  declare title: Label;
  declare lblTime: Label;
  declare lblFriend: Label;
  declare lblChat: Label;
  declare lblStraight: Label;
  declare lblUsedString: Label;
  declare btnChat: Button;
  readonly AUTOATT_INTERVAL = 10000;
  readonly AUTOATT_PROBABILITY = 0.33;
  readonly maxChat = 4;
  private battleSeconds = 0;
  private chatArr: string[] = [];
  private enUnion = new Map<string, UnionWarFieldEnemy>();
  /** By their numbers, the lowest first. */
  private enNpc = new Map<number, UnionWarFieldEnemy>();

  protected override initView(): void {
    this.btnChat.on('tap', () => WndUtils.openByEvent(ChatEventType.OPEN_CHAT, ChatWinType.Chat_Wnd));
    this.listen(E.NET_COMM_PVE_ATTACK_REPLAY, () => this.takeBreath());
    this.listen(E.NET_COMM_PVE_SOLDIERCHANGE_REPLAY, this.changeSoldier);
    this.listen(E.NET_COMM_PVE_OTHERLEAVE_REPLAY, this.leaveField);
    this.listen(E.NET_COMM_PVE_RANKING_REPLAY, this.finish);
    this.listen(E.MSG_FIELD_CHAT, this.refreshChat);
    this.listen(E.MSG_CLOSE_FIELD, this.onReset);
    whenStocksChange(this, this.showOrders);
    this.on('removed', this.clear, this);
  }

  /** With the line the place is lost. */
  protected override comeBack(): void {
    hint('line_lost');
    WndUtils.openByEvent(E.OPEN_UNIONWAR, W.UnionWarMap_Scene);
  }

  protected override updateWindow({ isUseing }: { isUseing: boolean }): void {
    this.clear();
    const { currLevel, unionArr, fieldArr } = Object.assign(cache(), { isAllFail: false, isEndWar: false, isFighting: false });
    this.title.text = UnionWarUtils.titleOf(currLevel);
    this.lblUsedString.included = isUseing;
    this.battleSeconds = 0;
    this.showTime();
    this.showOrders();
    this.effect.play(callToAttack);
    this.enUnion = new Map(unionArr.slice(0, PLACES).map((member, i) => [member.strName, this.post(member, i)]));
    const enemies = fieldArr.slice(0, PLACES).map((enemy, i) => this.post(enemy, i));
    this.enNpc = new Map(enemies.sort((a, b) => a.vo.nNPC - b.vo.nNPC).map((enemy) => [enemy.vo.nNPC, enemy]));
    TimerManager.instance.doLoop(1000, this.costTime, this);
    TimerManager.instance.doOnce(this.AUTOATT_INTERVAL, this.onAutoAttack, this);
  }

  private post(fighter: UnionWarFieldVo, i: number): UnionWarFieldEnemy {
    const army = new UnionWarFieldEnemy(fighter);
    Object.assign(army, { col: Math.floor(i / ROWS), row: i % ROWS });
    army.enterField(this.armyGroup, this.effGroup, this.nameGroup);
    army.stepped = onPhone() && army.col % 2 === 1;
    army.moveTo(placeOf(LINES, fighter.nSide, army));
    army.on('tap', () => this.onAttack(army));
    return army;
  }

  private clear(): void {
    TimerManager.instance.clearAllTimer(this);
    this.effect.reset();
    this.speech.begin();
    for (const army of [...this.enUnion.values(), ...this.enNpc.values()]) {
      Tween.kill(army);
      army.removeFromParent();
    }
    this.enUnion.clear();
    this.enNpc.clear();
    this.chatArr = [];
    this.lblChat.text = this.lblStraight.text = '';
  }

  private onAttack(army: UnionWarFieldEnemy): void {
    const own = this.enUnion.get(UserInfoModel.strNickName);
    const { isEndWar, isFighting, NPC_SIDE } = cache();
    if (isEndWar || isFighting || !own || own.isDead || !army.isIdle || army.nSide !== NPC_SIDE) return;
    ask('NET_COMM_PVE_ATTACK', { nId: army.vo.nNPC });
  }

  private onAutoAttack(): void {
    TimerManager.instance.doOnce(this.AUTOATT_INTERVAL, this.onAutoAttack, this);
    const idle = [...this.enNpc.values()].find((army) => army.isIdle);
    if (idle && Math.random() < this.AUTOATT_PROBABILITY) this.onAttack(idle);
  }

  private takeBreath(): void {
    cache().setFight(true);
    TimerManager.instance.doOnce(BREATH, this.free, this);
  }

  private free(): void {
    cache().setFight(false);
  }

  /** One runs to the other, and they fight. Who falls leaves something to his beater. */
  private changeSoldier(fight: Given<typeof E.NET_COMM_PVE_SOLDIERCHANGE_REPLAY>[0]): void {
    const { nActive, strName, nArms1, nNPC, nArms2, nDropType } = fight;
    const [hero, npc] = [this.enUnion.get(strName), this.enNpc.get(nNPC)];
    if (hero && npc) {
      hero.startFight(nArms1, nActive === 1 ? meetingOf(LINES, hero.nSide, npc) : undefined);
      npc.startFight(nArms2, nActive === 1 ? undefined : meetingOf(LINES, npc.nSide, hero));
      playOnce(MusicAsc.SHOUT);
      this.speech.passFight(fight, npc);
      if (outcomeOf(fight) > 0) {
        Object.assign(npc, { dropType: nDropType, beater: hero });
        hero.killNum++;
      }
      this.refreshChat(fightText(fight, strName, npc.vo.strName));
    }
    if (nArms2 <= 0) this.straightRank();
    cache().isAllFail = [...this.enNpc.values()].every(({ currentNum }) => currentNum <= 0);
    if (cache().isAllFail) this.finish();
    if (strName === UserInfoModel.strNickName) this.spendOrder();
  }

  /** Every fight of the player's takes an order. With the last one the field closes for him, unless it has ended the battle. */
  private spendOrder(): void {
    this.takeBreath();
    UserInfoModel.objCity.nNpcCampaignTeam--;
    this.showOrders();
    if (!hasOrders() && !cache().isEndWar) this.retire('unionWarField');
  }

  private retire(why: string): void {
    this.close();
    ask('NET_COMM_PVE_LEAVE');
    hint(why);
  }

  /** All enemies have fallen, or the server says that no ally is left. The last fights are still seen to their end. */
  private finish(): void {
    cache().isEndWar = true;
    TimerManager.instance.doOnce(SEEN, this.showEndEffect, this);
  }

  /** Whoever has beaten an enemy gathers what he left. */
  private showEndEffect(): void {
    for (const army of this.enNpc.values()) {
      if (!army.beater) continue;
      army.plate.visible = false;
      army.moving = true;
      Tween.to(army, 1.5, { x: army.beater.posX, y: army.beater.posY, scaleX: 0.5, scaleY: 0.5 }, { onComplete: () => (army.visible = false) });
    }
    TimerManager.instance.doOnce(GATHERED, this.showResult, this);
  }

  private showResult(): void {
    TimerManager.instance.clearAllTimer(this);
    const isWon = [...this.enNpc.values()].every(({ currentNum }) => currentNum <= 0);
    cache().battleResult = isWon ? 1 : -1;
    cache().handleVictory(cache().battleResult);
    WndUtils.openByEvent(E.OPEN_UNIONWAR, W.UnionWarResult_Wnd);
    TimerManager.instance.doOnce(READ, this.onReset, this);
  }

  /** Back to the room, or home without orders. */
  private onReset(): void {
    TimerManager.instance.clearAllTimer(this);
    WndUtils.closeByEvent(E.OPEN_UNIONWAR, W.UnionWarResult_Wnd);
    cache().reset_union();
    if (hasOrders()) WndUtils.openByEvent(E.OPEN_UNIONWAR, W.UnionWarRoom_Scene);
    else this.retire('quenlor_data_60_8');
  }

  private straightRank(): void {
    cache().unionArr.sort((a, b) => b.straight - a.straight);
    this.lblStraight.textFlow = StringUtils.getTextFlow(victors(cache().unionArr));
  }

  private refreshChat(line: string): void {
    this.chatArr = [...this.chatArr, line].slice(-this.maxChat);
    this.lblChat.textFlow = StringUtils.getTextFlow(this.chatArr.join('\n'));
  }

  private costTime(): void {
    this.battleSeconds++;
    this.showTime();
    this.speech.passSecond(this.battleSeconds, [...this.enNpc.values()]);
  }

  private showTime(): void {
    this.lblTime.text = sentence('unionWarField_2', TimeUtils.getTimeFromInt(this.battleSeconds, false));
  }

  private showOrders(): void {
    this.lblFriend.text = UserInfoModel.objCity.nNpcCampaignTeam;
    this.lblFriend.style = hasOrders() ? 'defaulth5_1_6' : 'defaultsy_33';
  }

  /** An ally goes. Whoever has just won something stays until it is gathered. */
  private leaveField(name: string): void {
    const army = this.enUnion.get(name);
    if (!army) return;
    if (army.isFighting && army.killNum) return army.element.classList.add('gone');
    army.removeFromParent();
    this.enUnion.delete(name);
  }
}
