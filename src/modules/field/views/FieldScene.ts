import { Scene } from '../../../core/Scene';
import { TimerManager } from '../../../core/TimerManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { SIGN_UP } from '../../../rules/contests';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { FieldArms } from '../../../ui/field/FieldArms';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { ChatEventType } from '../../chat/ChatEventType';
import { ChatWinType } from '../../chat/ChatWinType';
import { areBack, leaveContest } from '../../compete/leaveContest';
import { contestAt } from '../../compete/signUp';
import { FieldCosnt } from '../FieldCosnt';
import { FieldDataCache } from '../FieldDataCache';
import { FieldEventType as E } from '../FieldEventType';
import { FieldWinType } from '../FieldWinType';
import { countFight, streaks, told } from '../score';
import type { FieldFightView } from './FieldFightView';
import type { FieldIntroView } from './FieldIntroView';
import type { FieldNewsView } from './FieldNewsView';
import type { OrderNumControler } from './OrderNumControler';

type Refusals = Readonly<Record<number, string>>;
const NO_ENTRY: Refusals = {
  [-2]: 'FieldModule8', [-3]: 'FieldModule5', [-4]: 'FieldModule10', [-5]: 'FieldModule6', [-6]: 'FieldModule11', [-7]: 'FieldModule7', [-8]: 'FieldModule4',
  [-9]: 'FieldModule12', [-10]: 'FieldModule13', [-11]: 'FieldModule1', [-12]: 'FieldIntro9', [-21]: 'FieldModule9', [-29]: 'Dlg_Campaign_onCampaign_5',
  [-84]: 'quenlor_data_inspire', [-85]: 'Dlg_Campaign_onInspire', [-86]: 'quenlor_data_inspire_2',
};
const NO_SEAT: Refusals = { [-9]: 'FieldModule12', [-10]: 'FieldModule', [-23]: 'quenlor_data_359' };
const NO_ATTACK: Refusals = { [-1]: 'FieldModule45', [-18]: 'FieldModule22', [-20]: 'FieldModule23' };

const LINES = 8;
const RED = '#ff0000';
/** The music ends so many seconds before the battle. */
const HUSH = 60;
/** Every fighter has at least so many orders; where many fight, one for every four. */
const [LEAST_ORDERS, SHARE] = [4, 4];

const cache = (): FieldDataCache => FieldDataCache.instance;
const isFight = (): boolean => cache().isFight();

/** The legion battlefield: a scroll before the empty field until the player has come in, then the two legions, to fight in or to watch. */
export class FieldScene extends Scene<undefined> {
  declare _introView: FieldIntroView;
  declare _fieldFightView: FieldFightView;
  declare _newsView: FieldNewsView;
  declare orderController: OrderNumControler;
  /** What is only there on the field. */
  declare presence: Group;
  declare txtTitle: Label;
  declare txtStraight: Label;
  declare txtScore: Label;
  declare txtChat: Label;
  declare btnClose: Button;
  declare btnChat: Button;
  private fieldName = '';
  private lines: string[] = [];

  protected override initView(): void {
    this.btnClose.on('tap', this.quit, this);
    this.btnChat.on('tap', () => WndUtils.openByEvent(ChatEventType.OPEN_CHAT, ChatWinType.Chat_Wnd));
    this._fieldFightView.on(FieldArms.ARMS_DIE, () => {
      cache().selfDead = true;
      this.orderController.hideSkillBtn();
    });
    this.on('removed', () => {
      TimerManager.instance.clearAllTimer(this);
      this.withdraw();
    });
    this.listen(E.NET_COMM_FIELD_JOIN_REPLAY, this.join);
    this.listen(E.NET_COMM_FIELD_SEE_REPLAY, this.watch);
    this.listen(E.NET_COMM_FIELD_OTHERNEW_REPLAY, (fighter) => {
      if (!cache().isOnField) return;
      this._fieldFightView.joinField(fighter);
      this.tell(told('FieldModule16', [fighter.strName]));
    });
    this.listen(E.NET_COMM_FIELD_OTHERLEAVE_REPLAY, this.leaveField);
    this.listen(E.NET_COMM_FIELD_TEAM_REPLAY, ({ arr }) => this.draw(arr));
    this.listen(E.NET_COMM_FIELD_SOLDIERCHANGE_REPLAY, this.fight);
    this.listen(E.NET_COMM_FIELD_ATTACK_REPLAY, (result) => {
      if (result > 0) return cache().joinSports ? this.orderController.deleteOrder() : undefined;
      this._fieldFightView.isFighting = false;
      if (NO_ATTACK[result]) hint(NO_ATTACK[result]);
    });
    this.listen(E.NET_COMM_FIELD_RANKING_REPLAY, ({ arr }) => {
      const { isOnField, fieldDicData: legions } = cache();
      if (isOnField) WndUtils.openByEvent(E.OPEN_FIELD, FieldWinType.Field_RankWnd, { arr, fighters: [...(legions?.values() ?? [])], fieldName: this.fieldName }, { touchClose: false });
      this.endVisit();
    });
    this.listen(E.NET_COMM_FIELD_NOTOPEN_REPLAY, this.endVisit);
    this.listen(E.NET_COMM_FIELD_LEAVE_REPLAY, () => {
      // Nobody keeps a seat for him while the line is cut.
      if (cache().watchSports) hint('line_lost');
      this.endVisit();
    });
  }

  protected override updateWindow(): void {
    if (!cache().isOnField) this.endVisit();
    MusicPlayer.playBGM(MusicAsc.FIELD);
    TimerManager.instance.doLoop(1000, this.tick, this);
    this.tick();
  }

  /** He goes on, unless the fight is over or the legions were drawn without him hearing of it. */
  protected override comeBack(): void {
    const { joinSports, gens, fieldDicData, isVisitor } = cache();
    const isOver = joinSports && areBack(gens, isVisitor);
    if (isOver || (joinSports && !fieldDicData && isFight())) {
      hint(isOver ? 'contest_over' : 'contest_on');
      this.endVisit();
    }
    // An attack whose answer was lost is over.
    this._fieldFightView.isFighting = false;
    super.comeBack();
  }

  /** Before the player comes in, the way out hangs on the notice. Then no key gives up his place. */
  override stepBack(): boolean {
    const isBefore = this._introView.visible;
    if (isBefore) WndOpenUtils.showLastScene();
    return isBefore;
  }

  private endVisit(): void {
    cache().leave();
    this._fieldFightView.clear();
    this.orderController.clear();
    this.lines = [];
    for (const label of [this.txtChat, this.txtStraight, this.txtScore]) label.text = '';
    this.showPresence(false);
  }

  /** On the field, or before it. */
  private showPresence(isThere: boolean): void {
    this.presence.visible = this._fieldFightView.visible = isThere;
    this._introView.visible = !isThere;
    this.orderController.visible = false;
    this._newsView.weigh(null);
  }

  private tick(): void {
    const now = contestAt(Object.values(Ini_Rules.ruleFieldDict));
    if (!now) return;
    const { contest } = now;
    // The server's clock may be ahead: once the legions are drawn, the fight is on.
    const isAhead = !!cache().fieldDicData && now.phase === 'signUp';
    const [phase, left] = isAhead ? (['fight', now.left + contest.nDelay - SIGN_UP] as const) : [now.phase, now.left];
    cache().nSeq = contest.nSeq;
    this.fieldName = contest.strName;
    if (cache().isOnField) this._newsView.show(contest.strName, phase, left);
    else this._introView.show(phase, left);
    const isHush = cache().isOnField && (phase === 'fight' || left <= HUSH);
    // A battle that is played over the field keeps its own music.
    if (isHush && MusicPlayer._currentSong === MusicAsc.FIELD) MusicPlayer.stopBGM();
  }

  private join({ nResult, arrField }: Reply<'NET_COMM_FIELD_JOIN'>): void {
    if (nResult <= 0 || !arrField.length) return hint(NO_ENTRY[nResult] ?? 'FieldModule3', ...(nResult === -11 ? [Ini_Rules.ruleFieldDict[cache().nSeq]?.nArmNum ?? 0] : []));
    cache().joinSports = true;
    this.showField(arrField);
    this.tell(told('FieldModule14'));
    hint('FieldModule15', Math.floor(FieldCosnt.joinCost(UserInfoModel.nMark)));
  }

  private watch({ nResult, arrField }: Reply<'NET_COMM_FIELD_SEE'>): void {
    if (nResult <= 0) return hint(NO_SEAT[nResult] ?? 'FieldModule35');
    // Whoever has reserved a place, or loaded the page anew, finds his army where he had sent it.
    const isFighter = arrField.some(({ strName }) => strName === UserInfoModel.strNickName);
    Object.assign(cache(), { joinSports: isFighter, isVisitor: isFighter, watchSports: !isFighter });
    this.showField(arrField);
  }

  private showField(fighters: Reply<'NET_COMM_FIELD_SEE'>['arrField']): void {
    this.showPresence(true);
    this._fieldFightView.setFieldData(fighters);
    MusicPlayer.playBGM(MusicAsc.FIELD);
    this.tick();
  }

  /** What he did here still counts; his men are gone. */
  private leaveField(name: string): void {
    if (!cache().isOnField) return;
    this._fieldFightView.leaveField(name);
    const fighter = cache().fieldDicData?.get(name);
    if (fighter) fighter.nArms = 0;
    this._newsView.weigh(cache().fieldDicData);
    this.tell(told('FieldModule17', [name]));
  }

  private draw(drawn: Reply<'NET_COMM_FIELD_TEAM'>['arr']): void {
    if (!cache().isOnField) return;
    if (!drawn.length) return hint('FieldModule21');
    const fighters = this._fieldFightView.playAnimation(drawn, cache().hasBegun());
    const legions = new Map(fighters.map((fighter) => [fighter.strName, fighter]));
    const isInTeams = legions.has(UserInfoModel.strNickName);
    Object.assign(cache(), { fieldDicData: legions, isInTeams });
    this._newsView.weigh(legions);
    if (cache().joinSports) {
      if (isInTeams) this.orderController.initOrder(Math.max(LEAST_ORDERS, drawn.length / SHARE));
      else {
        hint('FieldModule_2');
        this.tell(told('FieldModule_2', [], RED));
      }
      this.orderController.visible = isInTeams;
      this.showScore(0);
    }
    this.tell(told('FieldModule18', [], RED));
    this.tick();
  }

  private fight(fight: Reply<'NET_COMM_FIELD_SOLDIERCHANGE'>): void {
    const { isOnField, joinSports, fieldDicData: legions } = cache();
    if (!isOnField || !legions) return;
    const { strName1, nArms1, nMark1, strName2, nArms2, nMark2 } = fight;
    for (const line of countFight(legions, fight)) this.tell(line);
    this.txtStraight.markup = streaks(legions);
    this._newsView.weigh(legions);
    const own = [strName1, strName2].indexOf(UserInfoModel.strNickName);
    if (joinSports && own >= 0) this.showScore([nMark1, nMark2][own]);
    this._fieldFightView.fieldBattle(strName1, nArms1, strName2, nArms2);
  }

  private showScore(mark: number): void {
    const line = (key: string, points: number): string => `${sentence(key)} <b>${points}</b>`;
    this.txtScore.markup = `${line('FieldModule19', mark)}<br>${line('FieldModule20', UserInfoModel.nFieldMark + mark)}`;
  }

  private tell(line: string): void {
    this.lines = [...this.lines, line].slice(-LINES);
    this.txtChat.markup = this.lines.join('<br>');
  }

  /** Who still fights for a legion loses points by leaving it. */
  private quit(): void {
    const { joinSports, isVisitor, selfDead, isInTeams } = cache();
    if (!joinSports || isVisitor || !isInTeams || selfDead) return WndOpenUtils.showLastScene();
    Alert.confirm(sentence('FieldModule2'), () => WndOpenUtils.showLastScene());
  }

  /** However the player goes, his men go with him, unless they were there before him. */
  private withdraw(): void {
    if (cache().isVisitor) hint('contest_stays');
    if (cache().isVisitor || cache().watchSports) ask('NET_COMM_FIELD_SEELEAVE');
    else if (cache().joinSports) leaveContest('NET_COMM_FIELD_LEAVE', cache().gens, isFight);
    this.endVisit();
  }
}
