import { Scene } from '../../../core/Scene';
import { TimerManager } from '../../../core/TimerManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Backdrop } from '../../../platform/controls/Backdrop';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { callToAttack, type FieldGates } from '../../../ui/field/FieldGates';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { ChatEventType } from '../../chat/ChatEventType';
import { ChatWinType } from '../../chat/ChatWinType';
import { areOut, leaveContest } from '../../compete/leaveContest';
import { told } from '../../field/score';
import type { OrderButton } from '../../order/views/OrderButton';
import { FreeFightEventType as E } from '../FreeFightEventType';
import { FreeFightModel } from '../FreeFightModel';
import { FreeFightWinType } from '../FreeFightWinType';
import type { FreeFightField } from './FreeFightField';
import type { FreeFightInfoView } from './FreeFightInfoView';
import { joinTournament } from './FreeFightIntroWnd';
import type { FreeFightRankView } from './FreeFightRankView';
import type { FreeFightTimeView } from './FreeFightTimeView';

const LINES = 6;
/** Results of a join: full, already there, over, and over before one came. */
const [FULL, THERE, ENDED, PAST] = [-8, -4, -9, -208];
const NO_ATTACK: Readonly<Record<number, string>> = { [-1]: 'FieldModule45', [-18]: 'FieldModule22', [-19]: 'FieldModule22' };

const model = (): FreeFightModel => FreeFightModel.instance;

/** The tournament of spirit beasts: the titles of the last one, and while one is held, its field. */
export class FreeFightScene extends Scene {
  declare _imgBg: Backdrop;
  declare fightField: FreeFightField;
  declare gates: FieldGates;
  declare plate: Group;
  declare timeView: FreeFightTimeView;
  declare titleView: FreeFightRankView;
  declare infoView: FreeFightInfoView;
  /** What belongs to the board of titles, and to the field. */
  declare honours: Group;
  declare battle: Group;
  declare txtChat: Label;
  declare buttonOrder: OrderButton;
  /** Leads from the titles to the field. */
  declare buttonField: Button;
  declare buttonJoin: Button;
  declare buttonSupply: Button;
  declare btnChangeSide: Button;
  declare buttonInvite: Button;
  declare buttonRule: Button;
  declare buttonFairy: Button;
  declare buttonPet: Button;
  declare btnClose: Button;
  declare btnChat: Button;
  /** As what the player is on the field. */
  private role: 'none' | 'watcher' | 'fighter' = 'none';
  /** His army was there before him, and stays when he goes. */
  private isVisitor = false;
  /** Nobody else may fight. */
  private isFull = false;
  private chatArr: string[] = [];

  protected override initView(): void {
    const open = (winType: number): void => WndUtils.openByEvent(E.OPEN_FREEFIGHT, winType);
    this.buttonJoin.on('tap', joinTournament);
    this.buttonField.on('tap', () => this.showField(true));
    this.buttonRule.on('tap', () => WndUtils.openByEvent(E.OPEN_FREEFIGHT, FreeFightWinType.FreeFight_IntroWnd, { isNormal: true }));
    this.buttonFairy.on('tap', () => open(FreeFightWinType.FreeFight_FairyWnd));
    this.buttonPet.on('tap', () => open(FreeFightWinType.FreeFight_SoulPetListWnd));
    this.btnChat.on('tap', () => WndUtils.openByEvent(ChatEventType.OPEN_CHAT, ChatWinType.Chat_Wnd));
    this.buttonInvite.on('tap', () => {
      if (!PropDictModel.bHavePorpByType(ConstantGlobal.PROP_CHUANYINFU)) return hint('booty_module9');
      Alert.confirm(sentence('invite_ask'), () => {
        PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU);
        ask('NET_COMM_FREEFIGHT_INVITE_SYS');
      });
    });
    this.btnChangeSide.on('tap', () => {
      if (this.fightField.canChangeSide) ask('NET_COMM_FREEFIGHT_CHANGESIDE');
      else hint('FreeFightModule_ChangeRequire');
    });
    this.buttonSupply.on('tap', () => {
      if (model().hasOwnSupply) hint('orderControler_2');
      else ask('NET_COMM_TOURNAMENT_OWNERSUPPLY');
    });
    this.btnClose.on('tap', this.quit, this);
    this.on('removed', () => {
      TimerManager.instance.clearAllTimer(this);
      if (this.isVisitor) hint('contest_stays');
      else if (this.role === 'fighter') leaveContest('NET_COMM_FREEFIGHT_LEAVE', model().campaignGens, () => false);
      this.endVisit();
    });

    this.listen(E.SWITCH_RANK, () => this.showField(false));
    this.listen(E.NET_COMM_FREEFIGHT_JOIN_REPLAY, this.join);
    this.listen(E.NET_COMM_FREEFIGHT_INFO_REPLAY, this.fill);
    this.listen(E.NET_COMM_FREEFIGHT_OTHER_JOIN_REPLAY, (fighter) => {
      if (this.role === 'none') return;
      this.fightField.joinFieldReplay(fighter);
      this.tell(told('FieldModule16', [fighter.strName]));
    });
    this.listen(E.NET_COMM_FREEFIGHT_OTHER_LEAVE_REPLAY, ({ strName }) => {
      this.fightField.leaveFieldReplay(strName);
      this.tell(told('FieldModule17', [strName]));
    });
    this.listen(E.NET_COMM_FREEFIGHT_ATTACK_REPLAY, ({ nResult }) => {
      if (nResult > 0) return;
      this.fightField.isFighting = false;
      if (UserInfoModel.objCity.nNpcCampaignTeam <= 0) hint('soul_pet_29');
      else if (NO_ATTACK[nResult]) hint(NO_ATTACK[nResult]);
    });
    this.listen(E.NET_COMM_FREEFIGHT_RESULT_REPLAY, ({ strName1, nArms1, strName2, nArms2 }) => {
      if (nArms1 <= 0) this.tell(told('FieldModule31', [strName1, strName2]));
      if (nArms2 <= 0) this.tell(told('FieldModule32', [strName1, strName2]));
      this.fightField.fieldBattle(strName1, nArms1, strName2, nArms2);
    });
    this.listen(E.NET_COMM_OTHER_CHANGESIDE_REPLAY, ({ strName }) => {
      this.fightField.changeSide(strName);
      this.showChoices();
    });
    this.listen(E.NET_COMM_TOURNAMENT_OTHERSUPPLY_REPLAY, ({ strName, nArmNum }) => {
      this.fightField.onSupply(strName, nArmNum);
      this.showChoices();
    });
    this.listen(E.NET_COMM_TOURNAMENT_RANKING_REPLAY, () => {
      if (this.role !== 'none') WndUtils.openByEvent(E.OPEN_FREEFIGHT, FreeFightWinType.FreeFight_ResultWnd, undefined, { touchClose: false });
      ask('NET_COMM_TOURNAMENT_RANK');
      this.endVisit();
    });
    this.listen(E.NET_COMM_TOURNAMENT_RANK_REPLAY, () => this.titleView.display());
  }

  /** Whoever fights asks how the field looks now. Nobody keeps a seat for those who watch. */
  protected override comeBack(): void {
    const isFighter = this.role === 'fighter';
    if (isFighter && (this.isVisitor || areOut(model().campaignGens))) return ask('NET_COMM_FREEFIGHT_INFO');
    if (this.role !== 'none') hint(isFighter ? 'contest_over' : 'line_lost');
    this.endVisit();
  }

  /** Who goes during the fights gives up all that he has won and paid. */
  private quit(): void {
    if (this.role !== 'fighter' || this.isVisitor || this.timeView.phase !== 'fight') return WndOpenUtils.showLastScene();
    Alert.confirm(sentence('freefight_quit'), () => WndOpenUtils.showLastScene());
  }

  /** A key does not give up a place that was paid for; the button does. */
  override stepBack(): boolean {
    return this.role === 'none' && super.stepBack();
  }

  protected override updateWindow(): void {
    ask('NET_COMM_TOURNAMENT_RANK');
    this.timeView.phase = 'before';
    this.titleView.display();
    if (this.role === 'none') this.endVisit();
    TimerManager.instance.doLoop(1000, this.tick, this);
    if (this.timeView.phase !== 'before' && this.role === 'none') WndUtils.openByEvent(E.OPEN_FREEFIGHT, FreeFightWinType.FreeFight_IntroWnd, {});
  }

  private endVisit(): void {
    this.role = 'none';
    this.isVisitor = this.isFull = false;
    this.fightField.clear();
    this.chatArr = [];
    this.txtChat.text = '';
    this.tick();
    this.showField(this.timeView.phase !== 'before');
  }

  private tick(): void {
    const before = this.timeView.tick();
    if (!before) return;
    if (before === 'signUp' && this.timeView.phase === 'fight' && this.battle.visible) this.gates.play(callToAttack);
    if (this.role === 'none') this.showField(this.timeView.phase !== 'before');
    this.showChoices();
  }

  private showField(isField: boolean): void {
    this._imgBg.source = isField ? 'freeFight_freeFightBg2' : 'freeFight_freeFightBg';
    this.battle.visible = this.fightField.visible = isField;
    this.honours.visible = !isField;
    this.plate.height = isField ? 66 : 44;
    this.showChoices();
  }

  private showChoices(): void {
    const isHeld = this.timeView.phase !== 'before';
    const isFighter = this.role === 'fighter';
    this.buttonOrder.included = !isHeld;
    this.buttonField.included = isHeld;
    this.buttonJoin.enabled = isHeld && !isFighter;
    this.buttonSupply.enabled = isHeld && isFighter && !model().hasOwnSupply;
    this.btnChangeSide.enabled = isHeld && isFighter && !model().hasOwnChangeSide;
    this.buttonInvite.enabled = isHeld && !this.isFull;
    this.infoView.display();
  }

  /** Who is refused as a fighter watches. */
  private join({ nResult }: Reply<'NET_COMM_FREEFIGHT_JOIN'>): void {
    if (nResult === ENDED || nResult === PAST) {
      hint('soul_pet_33');
      return this.endVisit();
    }
    this.isFull = nResult === FULL;
    if (this.isFull) hint('Quenlor_Include_FreeFight_Full');
    this.isVisitor = nResult === THERE;
    this.role = nResult > 0 || this.isVisitor ? 'fighter' : 'watcher';
    this.showField(true);
  }

  private fill({ arrField }: Reply<'NET_COMM_FREEFIGHT_INFO'>): void {
    if (this.role === 'none') return;
    if (this.isVisitor && !arrField.length) {
      hint('contest_over');
      return this.endVisit();
    }
    if (this.isFull && !arrField.length) hint('soul_pet_33');
    if (this.role === 'watcher' && arrField.length) PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU);
    this.tell(told('FieldModule14'));
    MusicPlayer.playBGM(MusicAsc.COMPETE);
    this.fightField.setFieldData(arrField);
  }

  /** Only who is there hears of it. */
  private tell(line: string): void {
    if (this.role === 'none') return;
    this.chatArr = [...this.chatArr, line].slice(-LINES);
    this.txtChat.markup = this.chatArr.join('<br>');
  }
}
