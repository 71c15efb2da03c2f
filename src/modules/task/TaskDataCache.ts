import { onePerLord } from '../../core/single';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Logger } from '../../platform/Logger';
import type { RuleDict } from '../../rules/ConfigParser';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import type { TaskRule } from '../../rules/records';

/** A quest as the server lists it: 0 is not done, above 0 its reward waits. */
export interface TaskState {
  id: number;
  finished: number;
}

/** A quest as the player sees it. */
export interface TaskEntry extends TaskState {
  label: string;
  /** Its kind, which may have changed under the list that shows it. */
  type: number;
  /** Its place in the chain of its kind. */
  tipid?: number;
  /** It belongs to a kind without a tab of its own. */
  subTask?: true;
}

interface Kind {
  rules: RuleDict<TaskRule & { nHide?: number }>;
  /** The rule's field that names the repute from which the quest is listed. */
  from?: 'nRepute' | 'nLimit';
  inChain?: true;
  /** Its quests join the list of another kind. */
  sub?: true;
  /** Its finished quests do not count as news. */
  quiet?: true;
  head?: number;
  speech?: string;
}

export class TaskDataCache {
  static get instance(): TaskDataCache {
    return onePerLord(this);
  }

  static readonly TYPE_NEWER = 1;
  static readonly TYPE_RIDDLE = 2;
  static readonly TYPE_NPC = 3;
  static readonly TYPE_LEVEL = 4;
  static readonly TYPE_HORSE = 6;
  static readonly TYPE_PLAYER = 8;
  static readonly TYPE_BECOMMEND = 9;
  static readonly TYPE_COMMEND = 10;
  static readonly TYPE_BATTLE = 11;
  static readonly TYPE_MARK = 12;
  static readonly TYPE_CHARGE = 13;
  static readonly TYPE_TREASURE = 14;
  static readonly TYPE_UNIONWAR = 15;
  static readonly TYPE_PUSHMAP = 16;
  static readonly TYPE_GEN = 18;
  static readonly TYPE_MONTHCHARGE = 19;
  static readonly TYPE_DAYMARK = 20;
  static readonly TYPE_CAPTIVE = 21;
  static readonly TYPE_PET = 22;

  /** Kinds whose tab also shows the quests of another one. */
  static readonly SUB_KINDS: Readonly<Record<number, number>> = {
    [this.TYPE_HORSE]: this.TYPE_PET, [this.TYPE_COMMEND]: this.TYPE_BECOMMEND, [this.TYPE_MARK]: this.TYPE_DAYMARK, [this.TYPE_CHARGE]: this.TYPE_MONTHCHARGE,
  };

  /** The tabs of the quest window. */
  readonly taskType: readonly { label: string; type: number }[] = [
    ['Dlg_Task_type1', TaskDataCache.TYPE_NEWER],
    ['Dlg_Task_type3', TaskDataCache.TYPE_NPC],
    ['Dlg_Task_type', TaskDataCache.TYPE_UNIONWAR],
    ['Dlg_Task_8', TaskDataCache.TYPE_BATTLE],
    ['Dlg_Task_type4', TaskDataCache.TYPE_LEVEL],
    ['Dlg_Task_2', TaskDataCache.TYPE_PLAYER],
    ['Dlg_Task_10', TaskDataCache.TYPE_CHARGE],
    ['Dlg_Task_4', TaskDataCache.TYPE_COMMEND],
    ['command_30', TaskDataCache.TYPE_MARK],
    ['Dlg_Task_13', TaskDataCache.TYPE_TREASURE],
    ['Widget_WineBar_btn4', TaskDataCache.TYPE_CAPTIVE],
    ['Widget_WineBar_btn2', TaskDataCache.TYPE_GEN],
    ['Dlg_Task_15', TaskDataCache.TYPE_PUSHMAP],
    ['Dlg_Task', TaskDataCache.TYPE_HORSE],
  ].map(([key, type]) => ({ label: sentence(key as string), type: type as number }));

  /** For each kind, whether a reward waits. */
  taskFlag: Record<number, boolean> = {};

  private _taskList: TaskEntry[] = [];
  private _taskType = 0;
  private _taskName = '';
  private _noFinished = true;
  private _firstTaskId = 0;
  private _isLoadFirst = false;
  private _taskHead = 0;
  private _taskSpeech = '';

  /** Whether quests of a kind belong under the chosen tab. */
  isChosen(type: number): boolean {
    return type === this._taskType || type === TaskDataCache.SUB_KINDS[this._taskType];
  }

  /** Shows a kind's quests. Those of a sub-kind join the list, all others take its place. */
  display(type: number, list: readonly TaskState[] | undefined): void {
    if (!list) {
      Logger.trace('Task display info error');
      return;
    }
    const kind = kindOf(type);
    if (!kind?.sub) {
      this._taskList = [];
      this._noFinished = true;
      this._firstTaskId = this._taskHead = 0;
      this._taskSpeech = '';
    }
    if (!kind) {
      Logger.trace('Task display type error: ', type);
      return;
    }
    if (kind.head) this._taskHead = kind.head;
    if (kind.speech) this._taskSpeech = sentence(kind.speech);

    const entries = list.flatMap((state) => entryOf(type, kind, state) ?? []);
    if (!kind.quiet && entries.some(({ finished }) => finished)) this._noFinished = false;
    this._taskList = [...this._taskList.filter((entry) => entry.type !== type), ...entries].sort((a, b) => b.finished - a.finished || (kind.inChain ? a.tipid! - b.tipid! : 0));
    if (!this._taskList.length) return;
    this._firstTaskId = this.getFinishTaskId(this._taskList);
    this._isLoadFirst = false;
  }

  setTaskFlag(type: number, list: readonly TaskState[] = []): void {
    this.taskFlag[type] = list.some(({ finished }) => finished === 1);
  }

  /** Whether a reward waits under the tab of a kind. */
  isWaiting(type: number): boolean {
    return [type, TaskDataCache.SUB_KINDS[type]].some((kind) => this.taskFlag[kind]);
  }

  getTaskFlag(): boolean {
    return Object.values(this.taskFlag).includes(true);
  }

  getTaskList(): TaskEntry[] {
    return this._taskList;
  }

  hasTaskList(): boolean {
    return this._taskList.length > 0;
  }

  /** Chooses a kind, as a tab does. */
  setTaskType(type: number, name: string): void {
    this._taskType = type;
    this._taskName = name;
    this._isLoadFirst = false;
  }

  getTaskType(): number {
    return this._taskType;
  }

  getTaskName(): string {
    return this._taskName;
  }

  /** Despite its name: whether no reward waits in the list. */
  isFinished(): boolean {
    return this._noFinished;
  }

  /** Whether this is the quest to show first; says so once. */
  isFirstTaskId(id: number): boolean {
    if (id !== this._firstTaskId || this._isLoadFirst) return false;
    return (this._isLoadFirst = true);
  }

  getTaskHead(): number {
    return this._taskHead;
  }

  getTaskSpeech(): string {
    return this._taskSpeech;
  }

  /** The first quest whose reward waits, or else the first one. */
  getFinishTaskId(list: readonly TaskState[]): number {
    return (list.find(({ finished }) => finished > 0) ?? list[0])?.id ?? 0;
  }
}

/** The rules of a kind's quests by their numbers. */
export const rulesOf = (type: number): RuleDict<TaskRule> => kindOf(type)?.rules ?? {};

function kindOf(type: number): Kind | undefined {
  switch (type) {
    case TaskDataCache.TYPE_NEWER:
      return { rules: Ini_Rules.ruleTaskNewerDict, from: 'nRepute', inChain: true, head: 1, speech: 'Dlg_Task_display_1' };
    case TaskDataCache.TYPE_RIDDLE:
      return { rules: Ini_Rules.ruleTaskRiddleDict, quiet: true, head: 2, speech: 'Dlg_Task_display_2' };
    case TaskDataCache.TYPE_NPC:
      return { rules: Ini_Rules.ruleTaskNPCDict, from: 'nRepute', inChain: true, head: 3, speech: 'Dlg_Task_display_3' };
    case TaskDataCache.TYPE_LEVEL:
      return { rules: Ini_Rules.ruleTaskLevelDict, head: 4, speech: 'Dlg_Task_display' };
    case TaskDataCache.TYPE_HORSE:
      return { rules: Ini_Rules.ruleTaskHorseDict, from: 'nRepute', head: 6, speech: 'Dlg_Task_1' };
    case TaskDataCache.TYPE_PLAYER:
      return { rules: Ini_Rules.ruleTaskPlayerDict, from: 'nRepute', inChain: true, head: 7, speech: 'Dlg_Task_3' };
    case TaskDataCache.TYPE_BECOMMEND:
      return { rules: Ini_Rules.ruleTaskBeCommendedDict, from: 'nLimit', sub: true, quiet: true, head: 8, speech: 'Dlg_Task_5' };
    case TaskDataCache.TYPE_COMMEND:
      return { rules: Ini_Rules.ruleTaskCommendDict, from: 'nLimit', head: 8, speech: 'Dlg_Task_5' };
    case TaskDataCache.TYPE_BATTLE:
      return { rules: Ini_Rules.ruleTaskBattleDict, from: 'nRepute', inChain: true, head: 9, speech: 'Dlg_Task_9' };
    case TaskDataCache.TYPE_MARK:
      return { rules: Ini_Rules.ruleTaskMarkDict, from: 'nLimit', head: 10, speech: 'Dlg_Task_11' };
    case TaskDataCache.TYPE_CHARGE:
      return { rules: Ini_Rules.ruleTaskChargeDict, head: 11, speech: 'Dlg_Task_12' };
    case TaskDataCache.TYPE_TREASURE:
      return { rules: Ini_Rules.ruleTaskTreasureDict, from: 'nRepute', inChain: true, head: 12, speech: 'Dlg_Task_14' };
    case TaskDataCache.TYPE_UNIONWAR:
      return { rules: Ini_Rules.ruleTaskUnionWarDict, head: 4, speech: 'Dlg_Task_display_5' };
    case TaskDataCache.TYPE_PUSHMAP:
      return { rules: Ini_Rules.ruleTaskPushMapDict, head: 2, speech: 'Dlg_Task_display_6' };
    case TaskDataCache.TYPE_GEN:
      return { rules: Ini_Rules.ruleTaskGenDict, from: 'nLimit', inChain: true, quiet: true };
    case TaskDataCache.TYPE_MONTHCHARGE:
      return { rules: Ini_Rules.ruleTaskMonthChargeDict, sub: true, quiet: true, head: 11, speech: 'Dlg_Task_12' };
    case TaskDataCache.TYPE_DAYMARK:
      return { rules: Ini_Rules.ruleTaskDayMarkDict, sub: true, quiet: true, head: 10, speech: 'Dlg_Task_11' };
    case TaskDataCache.TYPE_CAPTIVE:
      return { rules: Ini_Rules.ruleTaskCaptiveDict, from: 'nLimit', inChain: true, quiet: true };
    case TaskDataCache.TYPE_PET:
      return { rules: Ini_Rules.ruleTaskPetDict, from: 'nLimit', sub: true, quiet: true, head: 6, speech: 'Dlg_Task_1' };
  }
  return undefined;
}

/** The entry of a quest, or nothing while the player may not see it. */
function entryOf(type: number, kind: Kind, { id, finished }: TaskState): TaskEntry | undefined {
  const rule = kind.rules[id];
  if (!rule) {
    if (type === TaskDataCache.TYPE_NEWER) Logger.trace('taskid error: ', id);
    return;
  }
  // Some enemies exist only where servers are linked.
  if (type === TaskDataCache.TYPE_NPC && Number(rule.nHide) === 1 && Ini_Rules.ruleConfigXml.interWorking !== '1') return;
  if (!finished && kind.from && !(Math.trunc(Number(rule[kind.from])) <= UserInfoModel.nMark)) return;

  const entry: TaskEntry = { label: String(rule.strName), type, id, finished };
  if (kind.sub) entry.subTask = true;
  if (kind.inChain) entry.tipid = type === TaskDataCache.TYPE_NEWER && rule.nSeq < 0 ? 1024 : Math.trunc(rule.nSeq);
  if (finished && (type === TaskDataCache.TYPE_GEN || type === TaskDataCache.TYPE_CAPTIVE)) entry.label += `（${sentence('command_24')}）`;
  return entry;
}
