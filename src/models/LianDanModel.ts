import { onePerLord } from '../core/single';
import { elixirOf, elixirs } from '../rules/elixirs';
import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';
import type { BuildingLandData } from './BuildingLandData';
import type { ForgeData } from './ForgeData';
import { UserInfoModel } from './UserInfoModel';

const RUNNING = 1;
const NEEDS = { nRice: 'Widget_Enlist_lblTip7', nWood: 'Widget_Enlist_lblTip8', nIron: 'Widget_Enlist_lblTip9', nGold: 'Widget_Enlist_lblTip11' } as const;
const TIPS = ['liandan_10', 'liandan_11', 'liandan_4'];

/** The alchemist's house that is open, and what he makes. He works through the same queues as the forges, one for each elixir. */
export class LianDanModel {
  static get instance(): LianDanModel {
    return onePerLord(this);
  }

  private building?: BuildingLandData;

  setData(building: BuildingLandData | undefined): void {
    this.building = building;
  }

  getData(): BuildingLandData | undefined {
    return this.building;
  }

  /** The first elixir in the making, with its kind. */
  getInForgeData(): { type: number; job: ForgeData } | undefined {
    const queues = elixirs.flatMap(({ type }) => (UserInfoModel.dictTimerForge[type]?.length ? [{ type, job: UserInfoModel.dictTimerForge[type][0] }] : []));
    return queues.find(({ job }) => job.nState === RUNNING) ?? queues[0];
  }

  isInForge(): boolean {
    return this.getInForgeData()?.job.nState === RUNNING;
  }

  /** So many can be made at once; one at least. */
  getMaxForgeNum(): number {
    const { building } = this;
    return Math.max(Number(building && Ini_Rules.ruleBuilding[building.nBuildingType]?.arrRule[building.nLevel - 1]?.nUsage) || 0, 1);
  }

  isCanForgeByType(type: number): boolean {
    return (this.building?.nLevel ?? 0) >= (elixirOf(type)?.level ?? Infinity);
  }

  getForgeCostStr(type: number, count: number): string {
    const { good, amount, hours } = elixirOf(type)!;
    return `${sentence(NEEDS[good])}${amount * count}\n${sentence('Widget_Enlist_lblTip10')}${hours * count}${sentence('NewPropVipUseBoxTip5')}`;
  }

  /** How far the work has come, from 0 to 1. */
  getProgress(type: number, { nNum, nRestTime }: Pick<ForgeData, 'nNum' | 'nRestTime'>): number {
    const all = 3600 * elixirOf(type)!.hours * nNum;
    return Math.min(Math.max((all - nRestTime) / all, 0), 1);
  }

  getRandomTips(): string {
    return sentence(TIPS[Math.floor(Math.random() * TIPS.length)]);
  }
}
