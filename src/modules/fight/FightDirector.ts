import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import { session } from '../../core/session';
import { onePerPage } from '../../core/single';
import { loadViews } from '../../core/views';
import { WindowManager } from '../../core/WindowManager';
import { WndUtils } from '../../core/WndUtils';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { hand } from '../../platform/hand';
import { sentence } from '../../rules/LangPack2';
import { FightConst } from './FightConst';
import { FightDataCache } from './FightDataCache';
import { FightEventType } from './FightEventType';
import { filesOf } from './files';
import type { FightGeneralVo } from './FightGeneralVo';
import { FightPreLoadBar } from './FightPreLoadBar';
import { FightPreLoadLine } from './FightPreLoadLine';
import type { FightVo } from './FightVo';
import { FightWinType } from './FightWinType';
import type { LoadLineProgressEvent } from './LoadLineProgressEvent';

/** Fields on which a battle may take place. */
const GROUNDS = 3;
const VIEWS = ['FightScene', 'FightResultWnd'];

/** The scene on which battles are played, as far as the director leads it. */
export interface BattleScene extends DisplayObject {
  /** Plays one battle, and reports "ended". */
  _fightMovie: DisplayObject & { showArms(fight: FightVo): void; stop(): void };
  /** Reports "result" when the player has seen enough. */
  _fightUILayer: DisplayObject & {
    reset(): void;
    showRound(round: number): void;
    showBattleName(name: string): void;
    showPlayerName(attacker: string, defender: string): void;
    showHead(attacker: string, defender: string): void;
    follow(attackers: readonly FightGeneralVo[], defenders: readonly FightGeneralVo[]): void;
  };
  _fightTitleLayer: DisplayObject & { initGod(side?: number, dragon?: number, tiger?: number): void };
  _resultWnd: DisplayObject & { addEvents(): void; setData(fights: readonly FightVo[]): void };
}

/** Leads a report from its records to the screen: loads what it shows, and plays one battle after the other. */
export class FightDirector {
  static get instance(): FightDirector {
    return onePerPage(this);
  }

  private scene?: BattleScene;
  private loadBar?: FightPreLoadBar;
  /** How often in a row the script has not come. */
  private missed = 0;

  /** Plays a report as it was read. */
  playReport(fights: FightVo[]): void {
    Object.assign(FightDataCache.instance, { fights, numBattle: fights.length });
    this.prepare();
  }

  /** Loads the pictures of the report's battles, then opens the scene. */
  prepare(): void {
    const cache = FightDataCache.instance;
    const line = FightPreLoadLine.getInstance();
    cache.isPrepare = true;
    cache.ground = `fight_bg${1 + Math.floor(Math.random() * GROUNDS)}`;
    const bar = (this.loadBar = LayerManager.instance.getLayer(LayerType.POPUP).addChild(new FightPreLoadBar()));
    bar.text = sentence('FightScreen_6', '');
    for (const [name, files] of filesOf(cache.fights)) line.loadFile([...files], name);
    line.on('progress', this.onLoadProgress, this);
    line.on('complete', this.onPrepareCompleted, this);
    line.startLoad();
    // The scene's script comes meanwhile.
    void loadViews(VIEWS).catch(() => {});
  }

  private onLoadProgress({ sourceName, ratio }: LoadLineProgressEvent): void {
    const { loadedNum, totalNum } = FightPreLoadLine.getInstance();
    this.loadBar!.text = sentence('FightScreen_6', `${sourceName}    ${Math.floor(100 * ratio)}%    ${loadedNum}/${totalNum}`);
    this.loadBar!.progress = ratio;
  }

  /** Without the scene's script nobody sees this battle, and the next one tries again. */
  private async onPrepareCompleted(): Promise<void> {
    const { loadBar } = this;
    const hasCome = await loadViews(VIEWS).then(() => true, () => false);
    // Meanwhile he may have left.
    if (!loadBar?.parent) return;
    this.stopLoading();
    this.missed = hasCome ? 0 : this.missed + 1;
    if (hasCome) return WndUtils.openByEvent(FightEventType.OPEN_FIGHT, FightWinType.Fight_Scene);
    FightDataCache.instance.isPrepare = false;
    session.current?.missScript(this.missed > 1);
    FightDataCache.instance.onGetNewFight();
  }

  private stopLoading(): void {
    this.loadBar?.removeFromParent();
    FightPreLoadLine.getInstance().off('progress', this.onLoadProgress, this).off('complete', this.onPrepareCompleted, this);
  }

  /** Begins a report on the scene: at quick speed, and with the armies in view. */
  start(scene: BattleScene): void {
    if (this.scene !== scene) {
      this.scene = scene;
      scene._fightMovie.on('ended', this.next, this);
      scene._fightUILayer.on('result', this.skip, this);
    }
    FightConst.getInstance().quick = true;
    Object.assign(FightDataCache.instance, { isPrepare: false, isHideGeneral: true });
    scene._fightUILayer.reset();
    // Its pictures have taken a while, and he has gone on playing meanwhile.
    hand.startle(undefined, true);
    this.replay();
  }

  /** Plays the report from its first battle, at the speed and in the view that the player has chosen. */
  replay(): void {
    this.playFrom(0);
  }

  /** After a battle comes the next one, and after the last the result. */
  next(): void {
    this.playFrom(FightDataCache.instance.battleIndex + 1);
  }

  /** Where nobody stood against the attackers there is nothing to see but the result. */
  private playFrom(first: number): void {
    const index = FightDataCache.instance.fights.findIndex((fight, i) => i >= first && wasFought(fight));
    if (index < 0) this.showResult();
    else this.play(index);
  }

  /** Ends what is loaded or played. */
  stop(): void {
    this.stopLoading();
    Object.assign(FightDataCache.instance, { isPrepare: false, isActive: false });
    this.scene?._fightMovie.stop();
  }

  /** The player has seen the result. */
  leave(): void {
    this.stop();
    if (!this.scene?.parent) return;
    hand.startle();
    this.scene.removeFromParent();
    WindowManager.instance.updateOverlayer();
  }

  private skip(): void {
    this.stop();
    this.showResult();
  }

  private showResult(): void {
    FightDataCache.instance.isActive = false;
    hand.startle();
    this.scene!._fightUILayer.visible = false;
    WndUtils.openByEvent(FightEventType.OPEN_FIGHT, FightWinType.Fight_ResultWnd);
  }

  private play(index: number): void {
    const cache = FightDataCache.instance;
    Object.assign(cache, { isActive: true, battleIndex: index });
    const fight = cache.getCurrentFight()!;
    const { _resultWnd, _fightUILayer: ui, _fightTitleLayer: titles, _fightMovie: movie } = this.scene!;
    const { attPlayer, defPlayer, attacker, defender } = fight;
    fight.currentReportIndex = 0;
    _resultWnd.visible = false;
    ui.visible = true;
    ui.showBattleName(cache.battleName);
    ui.showPlayerName(attPlayer.name, defPlayer.name);
    ui.showHead(headOf(attPlayer.head), headOf(defPlayer.head));
    ui.showRound(fight.battleReport[0]?.round ?? 1);
    titles.initGod();
    titles.initGod(1, attPlayer.dragon, attPlayer.tiger);
    titles.initGod(2, defPlayer.dragon, defPlayer.tiger);
    movie.showArms(fight);
    // A battle without actions is over by now, and the next one stands here.
    if (cache.battleIndex === index) ui.follow(attacker, defender);
  }
}

export const wasFought = ({ battleReport }: FightVo): boolean => battleReport.length > 0;

const headOf = (head: number | undefined): string => (head === undefined ? '' : `head_${head}`);
