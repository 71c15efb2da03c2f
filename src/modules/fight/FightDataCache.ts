import { announce } from '../../core/GEventDispatcher';
import { onePerLord } from '../../core/single';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { FightBattleType as Type } from './FightBattleType';
import { FightEventType } from './FightEventType';
import type { FightGeneralVo } from './FightGeneralVo';
import type { FightVo } from './FightVo';

/** The playback of battles: what waits, and what is on the screen. */
export class FightDataCache {
  static get instance(): FightDataCache {
    return onePerLord(this);
  }

  /** Reports that wait to be fetched, and texts that were fetched meanwhile. Texts are played first. */
  arrFightReport: number[] = [];
  arrFights: string[] = [];
  /** The text of a report is on its way. */
  isGetNewFight = false;

  private readonly untold: (() => void)[] = [];

  /** The battles of the report that is played. */
  fights: FightVo[] = [];
  numBattle = 1;
  battleIndex = 0;
  battleName = '';
  /** The picture of the field. */
  ground = 'fight_bg1';
  /** One of FightBattleType, 0 for an unnamed battle. */
  currentType = 0;

  /** Every army that a report named, and the soldiers of those on the screen. */
  generalMap: Record<number, FightGeneralVo> = {};
  armyCurNumMap: Record<number, number> = {};
  curAwakeLevel = 1;

  /** The pictures of a report are being loaded. */
  isPrepare = false;
  /** A battle is being played. */
  isActive = false;
  /** The battle's scene is on the screen. */
  isInFight = false;
  /** Armies are shown, not their generals. */
  isHideGeneral = true;

  getCurrentFight(): FightVo | undefined {
    return this.fights[this.battleIndex];
  }

  /** Despite its name, true while a battle is prepared or played. */
  enableChangeCity(): boolean {
    return this.isPrepare || this.isActive;
  }

  /** Whether a report that comes now has to wait: another is prepared, played, or its result still seen. */
  isBusy(): boolean {
    return this.enableChangeCity() || this.isInFight;
  }

  /** Whoever has something to say waits until the player has seen his battles. */
  afterBattle(tell: () => void): void {
    if (this.isBusy() || this.isGetNewFight) this.untold.push(tell);
    else tell();
  }

  /** Begins the next report that waits, unless there is one on the screen. After the last one all is told that waited for it. */
  onGetNewFight(): void {
    if (this.isBusy()) return;
    const text = this.arrFights.shift();
    const id = text === undefined ? this.arrFightReport.shift() : undefined;
    this.isGetNewFight = id !== undefined;
    if (text !== undefined) announce(FightEventType.PLAY_REPORT, text);
    else if (id !== undefined) announce(FightEventType.FETCH_REPORT, id);
    else for (const tell of this.untold.splice(0)) tell();
  }

  /** Names the battle by the number that its report carries. */
  setFightNameByType(kind: number): void {
    const [type, name] = describe(kind);
    this.currentType = type;
    this.battleName = name ?? this.battleName;
  }
}

/** The kind of battle and its name; none when a rule is missing. */
function describe(kind: number): [type: number, name?: string] {
  const text = (key: string, name?: string) => (name === undefined ? sentence(key) : sentence(key, name));
  if (kind < 100) return [0, ''];
  if (kind === Type.TYPE_FREEFIGHT) return [kind, text('FreeFight')];
  if (kind === Type.TYPE_ZHENGBA) return [kind, Ini_Rules.ruleTaskBattleDict[1012]?.strName];
  if (kind === Type.TYPE_ROMA) return [kind];
  if (kind >= Type.TYPE_PERSON) return [Type.TYPE_PERSON, text('Guoguanzj')];
  if (kind >= Type.TYPE_DOMIN) return [Type.TYPE_DOMIN, text('DominModule_9')];
  if (kind >= Type.TYPE_UNIONWAR) return [Type.TYPE_UNIONWAR, text('Dlg_Help7')];
  if (kind >= Type.TYPE_TUNTIAN) return [Type.TYPE_TUNTIAN, text('tuntian_12')];
  if (kind >= Type.TYPE_JEWELTOWER) return [Type.TYPE_JEWELTOWER, text('JewelTower_War_Name')];
  if (kind >= Type.TYPE_ESCORTROB) return [Type.TYPE_ESCORTROB, text('EscortModule_5')];
  if (kind >= Type.TYPE_WORLD_COMPETE) return [Type.TYPE_COMPETE, text('GuoZhan')];
  if (kind >= Type.TYPE_COMPETE) return [Type.TYPE_COMPETE, text('sceneEntrance_7')];
  if (kind >= Type.TYPE_FIELD) return [Type.TYPE_FIELD, Ini_Rules.ruleFieldDict[kind - Type.TYPE_FIELD]?.strName];
  if (kind >= Type.TYPE_GODEVIL) {
    const npc = Ini_Rules.ruleGodEvilNpcDic[kind - Type.TYPE_GODEVIL + 1];
    return [Type.TYPE_GODEVIL, npc && Ini_Rules.ruleGeneralDict[npc.nGen]?.strName];
  }
  if (kind >= Type.TYPE_VIEN) {
    const vein = Ini_Rules.ruleVeinDict[kind - Type.TYPE_VIEN];
    return [Type.TYPE_VIEN, vein && text('MovieEditor1', vein.strName)];
  }
  if (kind >= Type.TYPE_MINGCHENG) {
    const city = Ini_Rules.ruleTaskForceDict[kind - Type.TYPE_MINGCHENG];
    return [Type.TYPE_MINGCHENG, city && text('TaskForceName', city.strName)];
  }
  return [Type.TYPE_BATTLE, Ini_Rules.ruleTaskBattleXml.findLast((task) => Number(task.nLevel) === kind)?.strName];
}
