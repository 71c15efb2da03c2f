import { onePerLogin } from '../core/single';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { Ini_Rules } from '../rules/Ini_Rules';
import { refreshPropItem } from './refreshPropItem';
import type { TreasureData } from './TreasureData';
import { UserInfoModel } from './UserInfoModel';

type Counts = Record<number, number>;

const PET_FIRST = 7501;
const PET_LAST = 7999;

/** The bag: what the player holds, by item type. A type of which nothing is left has no entry. */
export const PropDictModel = onePerLogin(class {
  dictProp: Counts = {};
  /** The lock item spent on a type; 0 or no entry means unlocked. */
  dictPropLock: Counts = {};
  dictSoul: Counts = {};
  dictSoulLock: Counts = {};
  /** Seven groups of sixteen; empty until the server has told of the treasures. */
  arrTreasure: TreasureData[] = [];

  /** Gift bags on offer, with the seconds that each is still to be had, the most urgent first. */
  get addGiftBagProps(): { type: number; time: number }[] {
    return Object.entries(UserInfoModel.dictTimerProp)
      .map(([type, { nRestTime }]) => ({ type: Number(type), time: nRestTime }))
      .filter(({ type, time }) => time > 0 && Number(Ini_Rules.rulePropDict[type]?.nSubKind) === ConstantGlobal.SubKind_GiftBagProp)
      .sort((a, b) => a.time - b.time);
  }

  propIncrease(type: number, n = 1): void {
    increase(this.dictProp, type, n);
  }

  propReduce(type: number, n = 1): void {
    reduce(this.dictProp, this.dictPropLock, type, n);
  }

  bHavePorpNumByType(type: number): number {
    return this.dictProp[type] ?? 0;
  }

  bHavePorpByType(type: number, n = 1): boolean {
    return type in this.dictProp && this.dictProp[type] >= n;
  }

  soulIncrease(type: number, n = 1): void {
    increase(this.dictSoul, type, n);
  }

  soulReduce(type: number, n = 1): void {
    reduce(this.dictSoul, this.dictSoulLock, type, n);
  }

  /** All souls, or only those that are not locked. */
  getSoulNum(all = true): number {
    return sum(this.dictSoul, all ? {} : this.dictSoulLock);
  }

  /** All pets held as items, or only those that are not locked. */
  getPetNum(all = true): number {
    return sum(this.dictProp, all ? {} : this.dictPropLock, (type) => type >= PET_FIRST && type <= PET_LAST);
  }

  /** Treasure types run from 8001 to 8016, 8101 to 8116 and so on. */
  getTreasure(type: number): TreasureData | undefined {
    const group = Math.floor((type - 8000) / 100);
    const place = type % 100;
    return place >= 1 && place <= 16 ? this.getTreasureByPos(16 * group + place - 1) : undefined;
  }

  getTreasureByPos(index: number): TreasureData | undefined {
    return this.arrTreasure[index];
  }

  bHaveTreasure(type: number): boolean {
    return !!this.getTreasure(type)?.bTreasure;
  }

  clear(): void {
    this.dictProp = {};
    this.dictPropLock = {};
    this.dictSoul = {};
    this.dictSoulLock = {};
    this.arrTreasure = [];
  }
});

function increase(counts: Counts, type: number, n: number): void {
  counts[type] = (counts[type] ?? 0) + n;
  refreshPropItem();
}

function reduce(counts: Counts, locks: Counts, type: number, n: number): void {
  if (!(type in counts)) return;
  refreshPropItem();
  counts[type] -= n;
  if (counts[type] > 0) return;
  delete counts[type];
  locks[type] = 0;
}

function sum(counts: Counts, locks: Counts, counted: (type: number) => boolean = () => true): number {
  return Object.keys(counts).map(Number).reduce((total, type) => total + (counted(type) && !(locks[type] > 0) ? counts[type] : 0), 0);
}
