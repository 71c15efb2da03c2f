import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import { onePerPage } from '../../core/single';
import { loadViews } from '../../core/views';
import { WndUtils } from '../../core/WndUtils';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { sentence } from '../../rules/LangPack2';
import { ICE_SKILLS } from '../../rules/limits';
import { FightConst } from './FightConst';
import { FightDataCache } from './FightDataCache';
import { FightEventType } from './FightEventType';
import type { FightGeneralVo } from './FightGeneralVo';
import { FightPreLoadBar } from './FightPreLoadBar';
import { FightPreLoadLine } from './FightPreLoadLine';
import type { FightVo } from './FightVo';
import { FightWinType } from './FightWinType';
import type { LoadLineProgressEvent } from './LoadLineProgressEvent';
import { commonPictures, commonSounds, effectPicture, heroPicture, troopPicture } from './pictures';

/** Fields on which a battle may take place. */
const GROUNDS = 5;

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
    void loadViews(['FightScene', 'FightResultWnd']).catch(() => {});
  }

  private onLoadProgress({ sourceName, ratio }: LoadLineProgressEvent): void {
    const { loadedNum, totalNum } = FightPreLoadLine.getInstance();
    this.loadBar!.text = sentence('FightScreen_6', `${sourceName}    ${Math.floor(100 * ratio)}%    ${loadedNum}/${totalNum}`);
    this.loadBar!.progress = ratio;
  }

  private onPrepareCompleted(): void {
    this.stopLoading();
    WndUtils.openByEvent(FightEventType.OPEN_FIGHT, FightWinType.Fight_Scene);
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
    this.scene?.removeFromParent();
  }

  private skip(): void {
    this.stop();
    this.showResult();
  }

  private showResult(): void {
    FightDataCache.instance.isActive = false;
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

/** What each kind of joint attack shows: its pictures and effects. */
const joints: Record<number, readonly [pictures: readonly string[], ...skills: number[]]> = {
  1: [['fight_heji'], 100, 101], 2: [['fight_dragontitle'], 102, 101], 3: [['fight_tigertitle', 'fight_tiger'], 103, 104], 4: [['fight_practicetitle'], 105, 101],
  5: [['fight_tigertitle', 'fight_tiger'], 103, 104], 6: [['fight_juntuanheji', 'war_hero_8'], 106], 7: [[], 107],
};
const ICE = 104;

const headOf = (head: number | undefined): string => (head === undefined ? '' : `head_${head}`);

/** The pictures and sounds of battles, under the names by which the player sees them load. */
function filesOf(fights: readonly FightVo[]): Map<string, Set<string>> {
  const groups = new Map<string, Set<string>>();
  const known = new Set<string>();
  const add = (name: string | undefined, ...files: (string | undefined)[]): void => {
    for (const file of files) {
      if (!file || known.has(file)) continue;
      known.add(file);
      groups.set(name ?? '', (groups.get(name ?? '') ?? new Set()).add(file));
    }
  };
  const { armyParam } = FightConst.getInstance();
  const addEffect = (key: `s_${number}` | `g_${number}`): void => add(armyParam[key]?.name, effectPicture(key), armyParam[key]?.sound);

  add(sentence('FightScreen_7'), FightDataCache.instance.ground, ...commonPictures, ...commonSounds);
  for (const { attacker, defender, battleReport } of fights) {
    for (const army of [...attacker, ...defender]) add(armyParam[`t${army.tId}`]?.name, troopPicture(army));
    for (const { attSkill, defSkill, attHorseSkill, attGodSkill, defGodSkill, hejiType, attSkillHead, defSkillHead, attGodHead } of battleReport) {
      const [pictures = [], ...effects] = joints[hejiType] ?? [];
      if (ICE_SKILLS.some((ice) => ice === attSkill || ice === defSkill)) effects.push(ICE);
      add(sentence('FightScreen_7'), ...pictures);
      if (attSkill || attHorseSkill || hejiType || attGodSkill) add(sentence('FightScreen_9'), heroPicture(attSkillHead || attGodHead));
      if (defSkill) add(sentence('FightScreen_9'), heroPicture(defSkillHead));
      for (const skill of [attSkill, defSkill, attHorseSkill, ...defGodSkill.split(','), ...effects]) addEffect(`s_${Number(skill)}`);
      addEffect(`g_${attGodSkill}`);
    }
  }
  return groups;
}
