import { ask } from '../../../models/ask';
import { getClassByName } from '../../../platform/registry';
import { announce } from '../../../core/GEventDispatcher';
import { GlobalModel } from '../../../core/GlobalModel';
import { Scene } from '../../../core/Scene';
import { TimerManager } from '../../../core/TimerManager';
import type { ViewClass } from '../../../core/WindowManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { escapeMarkup } from '../../../platform/markup';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { ChatEventType } from '../../chat/ChatEventType';
import { ChatWinType } from '../../chat/ChatWinType';
import { OperatorEventType } from '../../operator/OperatorEventType';
import { arena } from '../arena';
import { CompeteEventType } from '../CompeteEventType';
import { areBack, leaveContest } from '../leaveContest';
import { entryFee, type Contest } from '../contest';
import { ContestDataCache as C, type Entrant, type Ranked, type Winner } from '../ContestDataCache';
import type { CompeteField } from './CompeteField';
import type { CompeteIntro } from './CompeteIntro';
import type { CompeteNews } from './CompeteNews';

const LINES = 5;
/** Seconds until the first round is over, and from one to the next. */
const [FIRST_ROUND, ROUND] = [100, 90];
/** A step that was told so many seconds late has been told anew. */
const LATE = 5;
/** Seconds before the fights in which nothing but the drums is heard. */
const SILENCE = 60;
const [RED, PINK] = ['#ff0000', '#ff4a79'];
/** What is called out when a round begins, from the last 32 to the last 4. */
const CALLS = ['competeModule_10', 'competeModule_11', 'competeModule_12', 'competeModule_13'];

/** The arena: what hangs before it while nobody is in, and the contest for those who take part or watch. */
export class CompeteScene extends Scene {
  declare intro: CompeteIntro;
  declare news: CompeteNews;
  declare fightField: CompeteField;
  declare btnClose: Button;
  declare btnChat: Button;
  declare txtChat: Label;
  protected readonly contest: Contest = arena;
  private nextTime = FIRST_ROUND;
  private chatArr: string[] = [];
  /** The waiting music holds the player. */
  private musicPlaying = false;

  protected override initView(): void {
    const { events } = this.contest;
    this.btnClose.on('tap', this.onClose, this);
    this.btnChat.on('tap', () => WndUtils.openByEvent(ChatEventType.OPEN_CHAT, ChatWinType.Chat_Wnd));
    this.listen(events.joined, (_result, entrants) => this.onJoined(entrants));
    this.listen(events.watching, this.onWatching);
    this.listen(events.came, this.onCame);
    this.listen(events.went, this.onWent);
    this.listen(events.bracket, this.onBracket);
    this.listen(events.round, this.onRound);
    this.listen(events.ranking, this.onRanking);
    this.listen(events.cancelled, () => {
      hint(this.contest.words.cancelled);
      // There is nothing left to leave.
      this.contest.cache.rankingData = {};
      TimerManager.instance.doOnce(2000, this.goBack, this);
    });
    this.listen(events.left, () => {
      // Nobody keeps a seat for him while the line is cut.
      if (this.contest.cache.watchSports) hint('line_lost');
      this.begin();
    });
    this.listen(CompeteEventType.NET_COMM_COMPETE_OWNERSUPPLY_REPLAY, (added) => {
      this.addChat('competeModule_17');
      this.fightField.competeOwnerSupply(added);
    });
    this.listen(CompeteEventType.NET_COMM_COMPETE_SUPPLY_REPLAY, ({ strName, nArms }) => {
      this.addChat('competeModule_18', undefined, strName);
      this.fightField.competeSupply(strName, nArms);
    });
    this.on('removed', this.depart, this);
  }

  protected override updateWindow(): void {
    MusicPlayer.playBGM(MusicAsc.COMPETE);
    this.begin();
  }

  /** He goes on, unless the contest is over or has begun without him hearing of it. */
  protected override comeBack(): void {
    const { joinSports, isStarting, gens, isVisitor } = this.contest.cache;
    const isOver = joinSports && areBack(gens, isVisitor);
    if (isOver || (joinSports && !isStarting && this.isFight)) hint(isOver ? 'contest_over' : 'contest_on');
    else if (this.isIn) return;
    super.comeBack();
  }

  private get isFight(): boolean {
    return this.contest.now()?.phase === 'fight';
  }

  /** Before the player comes in, the way out hangs on the notice. Then no key gives up his place, until the ranking is there. */
  override stepBack(): boolean {
    if (!this.intro.visible) return !!this.contest.cache.rankingData && super.stepBack();
    WndOpenUtils.showLastScene();
    return true;
  }

  private get isIn(): boolean {
    return this.contest.cache.joinSports || this.contest.cache.watchSports;
  }

  /** The empty arena, before the player comes in and after he has lost his place. */
  private begin(): void {
    TimerManager.instance.clearAllTimer(this);
    this.contest.cache.leave();
    this.nextTime = FIRST_ROUND;
    this.fightField.clear();
    this.chatArr = [];
    this.txtChat.text = '';
    this.showParts();
    this.tick();
    TimerManager.instance.doLoop(1000, this.tick, this);
  }

  private showParts(): void {
    const { isIn } = this;
    this.intro.visible = !isIn;
    for (const part of [this.news, this.btnClose, this.btnChat, this.txtChat.parent!]) part.visible = isIn;
  }

  private tick(): void {
    const { cache } = this.contest;
    if (cache.isStarting) return this.countRound();
    const now = this.contest.now();
    const isLate = now?.phase === 'fight';
    if (isLate && this.isIn) {
      this.news.viewState = C.FIGHTING;
      return this.countRound();
    }
    const state = now?.phase === 'signUp' ? C.OPEND : isLate ? C.ENTER_LATER : C.UNOPENDED;
    for (const panel of [this.news, this.intro]) {
      panel.viewState = state;
      panel.setTime(now?.left ?? 0);
    }
    if (isLate) this.closePicker();
    else if (this.isIn) this.playWaitingMusic(now!.left > SILENCE);
  }

  /** Whoever comes to his army in the middle of the fights hears all that he has missed: so many seconds after it, or the last of its kind, was due. */
  private lateness(due: number, pace = Infinity): number {
    const late = (((this.contest.now()?.fought ?? 0) - due + LATE) % pace) - LATE;
    return late > LATE ? late : 0;
  }

  private countRound(): void {
    this.nextTime = Math.max(this.nextTime - 1, 0);
    this.news.setTime(this.nextTime);
  }

  /** Whoever still chooses his army comes too late. */
  private closePicker(): void {
    const picker = getClassByName<ViewClass>('BattleCampaignWnd') as ViewClass | undefined;
    if (!picker || !WndUtils.hasWindow(picker)) return;
    WndUtils.closeWnd(picker);
    hint(this.contest.words.tooLate);
  }

  private playWaitingMusic(on: boolean): void {
    if (on === this.musicPlaying) return;
    this.musicPlaying = on;
    if (on) MusicPlayer.playBGM(MusicAsc.COMPETE, 0, true);
    else MusicPlayer.stopBGM(true, this.isCovered);
  }

  /** A battle that is played over the arena has asked for music of its own. */
  private get isCovered(): boolean {
    return MusicPlayer._currentSong !== MusicAsc.COMPETE;
  }

  private onJoined(entrants: readonly Entrant[]): void {
    const { cache, words } = this.contest;
    cache.joinSports = true;
    this.takePart(entrants);
    this.addChat(words.joined);
    hint(words.paid, entryFee(UserInfoModel.nMark));
  }

  private onWatching(entrants: readonly Entrant[]): void {
    // Whoever has reserved a place, or loaded the page anew, finds his army where he had sent it.
    const isFighter = entrants.some(({ strName }) => this.contest.cache.isOwn(strName));
    Object.assign(this.contest.cache, { joinSports: isFighter, isVisitor: isFighter, watchSports: !isFighter });
    this.takePart(entrants);
  }

  private takePart(entrants: readonly Entrant[]): void {
    this.fightField.watchSports = this.contest.cache.watchSports;
    this.fightField.setFieldData(entrants);
    this.showParts();
    this.tick();
  }

  private onCame(entrant: Entrant): void {
    if (!this.isIn) return;
    this.fightField.joinField(entrant);
    this.addChat(this.contest.words.came, undefined, entrant.strName);
  }

  private onWent(name: string): void {
    if (!this.isIn) return;
    this.fightField.leaveField(name);
    this.addChat(this.contest.words.went, undefined, name);
  }

  private onBracket(names: readonly string[]): void {
    if (!this.isIn) return;
    this.playWaitingMusic(false);
    if (!this.isCovered) MusicPlayer.playBGM(MusicAsc.COMPETE);
    Object.assign(this.contest.cache, { isStart: true, isStarting: true });
    const late = this.lateness(0);
    this.nextTime = Math.max(FIRST_ROUND - late, 0);
    if (!this.fightField.competeTeam(names, late > 0)) this.addChat('competeModule_35', RED);
    this.addChat(this.contest.words.begins, RED);
    this.news.viewState = this.fightField.time + 1;
  }

  private onRound(winners: readonly Winner[]): void {
    if (!this.contest.cache.isStarting) return;
    const late = this.lateness(FIRST_ROUND - ROUND, ROUND);
    this.fightField.fieldBattle(winners, late);
    const { time } = this.fightField;
    this.nextTime = Math.max(ROUND - late, 0);
    this.news.viewState = time;
    if (winners.length > 1 && CALLS[time - 1]) this.addChat(CALLS[time - 1]);
  }

  private onRanking(ranking: readonly Ranked[]): void {
    const { cache } = this.contest;
    cache.isStart = false;
    if (!this.isIn) return;
    cache.rankingData = {};
    TimerManager.instance.doOnce(cache.showRankDelay, this.showRanking, this, [ranking]);
  }

  private showRanking(ranking: readonly Ranked[]): void {
    const hasChampion = ranking[0]?.nRank === 1;
    if (hasChampion) {
      this.nextTime = 0;
      this.addChat(this.contest.words.champion, PINK, ranking[0].strName);
      this.fightField.showQB(ranking[0].strName);
    }
    TimerManager.instance.doOnce(hasChampion ? 7000 : 1000, this.openRecord, this, [this.contest.windows, ranking]);
  }

  private openRecord({ open, record }: Contest['windows'], ranking: readonly Ranked[]): void {
    WndUtils.openByEvent(open, record, ranking, { touchClose: false });
  }

  /** A line for the log, with the name of whom it tells. */
  private addChat(key: string, colour?: string, name?: string): void {
    const text = sentence(key, ...(name === undefined ? [] : [escapeMarkup(this.contest.cache.shortName(name))]));
    this.chatArr = [...this.chatArr, colour ? `<font color='${colour}'>${text}</font>` : text].slice(-LINES);
    this.txtChat.markup = this.chatArr.join('<br>');
  }

  private onClose(): void {
    const { isStart, joinSports, isVisitor, isInTeams } = this.contest.cache;
    if (isStart && joinSports && !isVisitor && isInTeams) Alert.confirm(sentence('FieldModule2'), () => this.goBack());
    else this.goBack();
    announce(OperatorEventType.CLOSE_WINDOW_EVENT);
  }

  private goBack(): void {
    WndOpenUtils.showLastScene();
  }

  /** However the player goes, he leaves the contest, unless it is over or his army was there before him. */
  private depart(): void {
    const { cache, events, windows } = this.contest;
    TimerManager.instance.clearAllTimer(this);
    this.musicPlaying = false;
    MusicPlayer.stopBGM(true, GlobalModel.instance.hasEnterGame);
    WndUtils.closeByEvent(windows.open, windows.speech);
    if (!cache.rankingData && cache.isVisitor) hint('contest_stays');
    if (!cache.rankingData && (cache.isVisitor || cache.watchSports)) ask(events.stopWatching);
    else if (!cache.rankingData && cache.joinSports) leaveContest(events.leave, cache.gens, () => this.isFight);
    cache.leave();
  }
}
