import { announce } from '../../core/GEventDispatcher';
import { onePerLord } from '../../core/single';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { EarlymorningModel } from '../../models/EarlymorningModel';
import { npcNames } from '../../models/npcNames';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { TaskEventType } from '../task/TaskEventType';

/** A kind of enemy as the player chooses it. */
export interface NpcKind {
  label: string;
  data: number;
  pic: number;
}

/** A step of the ladder of enemies. Its level is one number, or several joined by "_". */
interface NpcStep {
  seq: number;
  level: string;
  finished: number | boolean;
  index: number;
}

/** The kinds of enemy, one for each step of the ladder; the quests name those from 47 on. */
const NPC_KINDS = [
  3, 4, 5, 6, 7, 8, 9, 10, 12, 11, 19, 13, 14, 20, 15, 16, 17, 22, 21, 23, 24, 25, 28, 30, 29, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42,
  43, 44, 45, 46,
];
/** Levels that are no step. */
const NO_STEP = ['18', '74'];

const levels = (step: NpcStep | undefined): string[] => (step ? String(step.level).split('_') : []);

/** The geometry of the world map, what the campaign windows share, and the ladder of enemies for the automatic fight. */
export class WorldmapDataCache {
  static get instance(): WorldmapDataCache {
    return onePerLord(this);
  }

  static readonly TOTAL_OFFSETX = 128;
  static readonly TOTAL_OFFSETY = 128;
  static readonly SCREEN_WIDTH = 1000;
  static readonly SCREEN_HEIGHT = 600;
  static readonly CELL_WIDTH = 128;
  static readonly CELL_HEIGHT = 64;
  static readonly CELL_WIDTH_HALF = 64;
  static readonly CELL_HEIGHT_HALF = 32;
  static readonly CELL_COL = 8;
  static readonly CELL_ROW = 24;
  /** Cells that an arrow moves the map. */
  static readonly MOVESTEP = 3;
  static readonly MOVE_RIGHT = 1;
  static readonly MOVE_LEFT = 2;
  static readonly MOVE_DOWN = 3;
  static readonly MOVE_UP = 4;

  /** Pictures of the terrains, of the NPC cities, and from 12 on of the cities' skins. */
  static readonly arrPicName = [
    'city', 'land', 'lake', 'hill', 'tree', 'sand', 'iceland', 'icelake', 'icehill', 'icetree', 'iceglass', 'NPC',
    ...Array.from({ length: 13 }, (_, skin) => `skin${skin}`),
  ];
  /** How many pictures there are of the first twelve. */
  static readonly arrPicIndex = [5, 14, 5, 15, 11, 6, 3, 2, 3, 4, 2, 30];
  /** A city's size is the first threshold that its level does not exceed. */
  static readonly arrCityLv = [150, 400, 800, 1200, 10000];

  /** The inspiration chosen for a campaign, 0 for none. */
  inspireType = 0;
  /** The general of a campaign that takes only one. */
  radioGenId = 0;
  comboType = 0;
  ptCenterX = 0;
  ptCenterY = 0;

  /** The player has chosen a step, or an automatic fight has ended. */
  isSelectedNPC = false;
  isInitNPCCombo = false;
  /** The chosen step, and the highest one reached. */
  currentNpcIndex = 0;
  initNpcIndex = 0;
  nameArr: NpcKind[] = [];
  arrNpcTask: NpcStep[] = [];
  /** The kinds that are open to the player. */
  saveNpcArr: NpcKind[] = [];

  /** Adds to the generals the adjutants from this city who serve them. */
  warAdjsArmNum(generals: number[]): number[] {
    const city = UserInfoModel.objCity.nId;
    const mains = new Set(generals);
    for (const { genId, nCityId, id } of Object.values(AdjutantDictModel.dictAdjutant)) {
      if (nCityId === city && mains.has(genId)) generals.push(id);
    }
    return generals;
  }

  /** Builds the ladder. Steps that the server does not name are finished. */
  saveNpcInfo(tasks: readonly { id: number; finished: number }[]): void {
    if (!this.nameArr.length) this.nameArr = npcKinds();
    const open = new Map(tasks.map(({ id, finished }) => [Math.trunc(id), finished]));
    this.arrNpcTask = Ini_Rules.ruleTaskNPCXml.filter(({ strLevel }) => !NO_STEP.includes(String(strLevel)))
      .map(({ nID, nSeq, strLevel }) => ({ seq: Number(nSeq), level: String(strLevel), finished: open.get(Number(nID)) ?? true, index: 0 }))
      .sort((a, b) => a.seq - b.seq);
    this.arrNpcTask.forEach((step, index) => (step.index = index));
    if (this.isInitNPCCombo) return;

    this.isInitNPCCombo = true;
    this.currentNpcIndex = this.initNpcIndex = Math.max(this.stepOf(this.getMaxNpcLevel()), 0);
    EarlymorningModel.instance.maxOpenLevel = Number(this.getFightLevel());
    this.openNames(-1);
  }

  /** Moves up after a victory and down after a defeat. */
  showMapAutoFightResult(reply: { nResult: number }): void {
    const next = this.currentNpcIndex + (reply.nResult > 0 ? 1 : -1);
    if (this.arrNpcTask[next]) this.currentNpcIndex = next;
    this.isSelectedNPC = true;
    if (this.currentNpcIndex > this.initNpcIndex) {
      this.initNpcIndex = this.currentNpcIndex;
      EarlymorningModel.instance.maxOpenLevel = Number(levels(this.arrNpcTask[this.initNpcIndex]).at(-1));
    }
    this.openNames(this.currentNpcIndex);
  }

  /** The level of the chosen step: any of them where it has several. */
  getFightLevel(): string {
    const choice = levels(this.arrNpcTask[Math.max(this.currentNpcIndex, 0)]);
    return choice[Math.floor(Math.random() * choice.length)] ?? '';
  }

  setFightLevel(level: number | string): void {
    this.isSelectedNPC = true;
    const index = this.stepOf(level);
    if (index >= 0) this.currentNpcIndex = index;
    this.announce(this.currentNpcIndex);
  }

  getMaxNpcLevel(): number {
    const level = UserInfoModel.nMapNPCLevel;
    return level === 18 ? 23 : Math.min(level, 73);
  }

  private stepOf(level: number | string): number {
    return this.arrNpcTask.findIndex((step) => levels(step).includes(String(level)));
  }

  private openNames(index: number): void {
    this.saveNpcArr = this.nameArr.slice(0, this.initNpcIndex + 1);
    this.announce(index);
  }

  private announce(index: number): void {
    announce(TaskEventType.UPDATE_FIGHT_DATA, { arr: this.saveNpcArr, index });
  }
}

function npcKinds(): NpcKind[] {
  const kinds = NPC_KINDS.map((type) => ({ label: sentence(npcNames[type]), data: type, pic: type }));
  for (let level = 47; level <= 73; level++) {
    const task = Ini_Rules.ruleTaskNPCByLevelDict[level];
    if (task) kinds.push({ label: task.strName, data: level, pic: level });
  }
  return kinds;
}
