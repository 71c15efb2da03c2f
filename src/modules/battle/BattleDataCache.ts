import { onePerLogin } from '../../core/single';
import { UserInfoModel } from '../../models/UserInfoModel';
import { GlobalConfig } from '../../rules/GlobalConfig';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { RoomDataCache } from '../../ui/room/RoomDataCache';
import type { BattleLobbyVo } from './BattleLobbyVo';
import type { BattleMapCityVo } from './BattleMapCityVo';
import type { BattleRoomVo } from './BattleRoomVo';

const FIRST_LEVEL = 100;

/** The battle instances: the map of levels, a page of the lobby, and the player's room. Lists keep the server's order. */
export class BattleDataCache extends RoomDataCache<BattleRoomVo> {
  static get instance(): BattleDataCache {
    return onePerLogin(this);
  }

  /** By rising level. */
  battleMapArr: BattleMapCityVo[] = [];
  battleMapDic: Record<number, BattleMapCityVo> = {};
  /** The lowest level that nobody has tried today has its flag. */
  greenFlagState = false;

  batteLobbyLevel = 0;
  lobbyCurPage = 0;
  lobbyTotalPage = 0;
  battleLobbyArr: BattleLobbyVo[] = [];
  battleLobbyDic: Record<number, BattleLobbyVo> = {};

  battleRoomLevel = 0;
  /** The room is on the screen. */
  isBattleEntrance = false;
  private levelToImage?: Record<number, string>;

  get battleRoomArr(): BattleRoomVo[] {
    return [...this.members.values()];
  }

  get battleRoomDic(): ReadonlyMap<string, BattleRoomVo> {
    return this.members;
  }

  showMap(levels: BattleMapCityVo[]): void {
    this.battleMapArr = levels.sort((a, b) => a.nLevel - b.nLevel);
    this.battleMapDic = Object.fromEntries(levels.map((level) => [level.nLevel, level]));
    this.greenFlagState = false;
    for (const level of this.battleMapArr) {
      level.flag = this.getFlagImage(this.getBattleTaskIdByLevel(level.nLevel), level);
      if (level.flag === 'battle_greenFlag') this.greenFlagState = true;
    }
  }

  /** One place towards the captain is 1, one away from him -1. */
  moveMember(name: string, direction: number): void {
    const members = this.battleRoomArr;
    const at = members.findIndex(({ strName }) => strName === name);
    if (at < 0) return;
    members.splice(Math.max(at - direction, 0), 0, ...members.splice(at, 1));
    this.showRoom(members);
  }

  /** The room has won its level: that was one attempt, and the next level is open to all who had come this far. */
  winLevel(): void {
    const level = this.battleMapDic[this.battleRoomLevel] as BattleMapCityVo | undefined;
    if (level) level.nCount--;
    for (const member of this.battleRoomArr) if (member.nLevel === this.battleRoomLevel) member.nLevel++;
  }

  getObjVoByLevel(level: number): BattleMapCityVo | undefined {
    return this.battleMapDic[level];
  }

  getBattleTaskIdByLevel(level: number): number {
    return Ini_Rules.ruleTaskBattleXml.findLast((task) => Number(task.nLevel) === level)?.nID ?? 1001;
  }

  getObjSourceByLevel(level: number): string {
    this.levelToImage ??= JSON.parse(GlobalConfig.instance.getIniInfo('battleLevelToImage') ?? '{}') as Record<number, string>;
    return `battle_${this.levelToImage[level] ?? ''}`;
  }

  /** The first level that has not been tried today; those behind it are locked. */
  getMaxBattleLevel(): number {
    if (!this.battleMapArr.length) return FIRST_LEVEL;
    const next = Ini_Rules.ruleTaskBattleXml.find((task) => task.nCount <= (this.battleMapDic[task.nLevel]?.nCount ?? 0));
    return next?.nLevel ?? this.getTopBattleLevel();
  }

  /** The highest level for which the player's repute is enough. */
  getMyMaxBattleLevel(): number {
    // The arena is among them, and on no map.
    const tasks = Ini_Rules.ruleTaskBattleXml.filter(({ nLevel }) => nLevel > 0);
    const beyond = tasks.findIndex((task) => task.nRepute > UserInfoModel.nMark);
    return (beyond < 0 ? tasks.at(-1) : tasks[Math.max(beyond - 1, 0)])?.nLevel ?? FIRST_LEVEL;
  }

  getTopBattleLevel(): number {
    return Math.max(FIRST_LEVEL, ...Ini_Rules.ruleTaskBattleXml.map((task) => task.nLevel));
  }

  getFlagImage(taskId: number, level: BattleMapCityVo): string {
    if (level.nCount <= 0) return 'battle_redFlag';
    if (level.nCount < (Ini_Rules.ruleTaskBattleDict[taskId]?.nCount ?? 0)) return 'battle_blueFlag_1';
    return this.greenFlagState ? '' : 'battle_greenFlag';
  }
}
