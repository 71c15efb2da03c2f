import { onePerLogin, renew } from '../core/single';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { setBonus, STONE_SETS } from '../rules/gifts';
import { Ini_Rules } from '../rules/Ini_Rules';
import { GeneralArrModel } from './GeneralArrModel';
import { toNumber } from './numbers';

/** The stones of one kind, 31 to 35, as the server lists them. */
export interface StoneKind {
  nKind: number;
  arr2: readonly { nStoneType: number; nPos: number }[];
}

/** The attribute stones that the player has set, what they add, and what the last list of them has changed. */
export class JewelModel {
  static readonly MERGECONSUMESTONE = ConstantGlobal.MERGECONSUMESTONE;

  static get instance(): JewelModel {
    return onePerLogin(this);
  }

  /** The kind of which a stone was last set or taken off, -1 for none yet. */
  stoneUpdateKind = -1;
  stoneInfoArr: readonly StoneKind[] = [];
  /** By kind, the stone type at each place; -1 where one was taken off. */
  stoneKindToDicDict: Record<number, Record<number, number>> = {};

  /** Four stones that all reach one of these levels add so many percent more, each level for itself. */
  readonly levelAddArr: readonly number[];
  readonly levelToAddDict: Readonly<Record<number, number>>;
  /** The stone types of each kind. */
  readonly subToTypeDict: Record<number, number[]> = {};

  /** In percent: what each kind adds, what it added by the last list, and by the one before. */
  private added: Record<number, number> = {};
  private addedListed: Record<number, number> = {};
  private addedBefore: Record<number, number> = {};

  constructor() {
    this.levelAddArr = STONE_SETS.map(([level]) => level);
    this.levelToAddDict = Object.fromEntries(STONE_SETS);
    for (const { nKind, nSubKind, nType } of Ini_Rules.rulePropXml) {
      if (Number(nKind) === ConstantGlobal.PROPTYPE_SXBS) (this.subToTypeDict[nSubKind] ??= []).push(Number(nType));
    }
  }

  setStoneInfo(list: readonly StoneKind[]): void {
    this.stoneInfoArr = list;
    this.takeStones(list);
    this.addedBefore = this.addedListed;
    this.addedListed = { ...this.added };
  }

  takeStones(list: readonly StoneKind[]): void {
    this.stoneKindToDicDict = {};
    for (const { nKind, arr2 } of list) this.place(nKind, Object.fromEntries(arr2.filter(isStone).map(({ nPos, nStoneType }) => [nPos, nStoneType])));
  }

  place(kind: number, stones: Record<number, number>): void {
    this.stoneKindToDicDict[kind] = stones;
    this.added[kind] = this.addition(Object.values(stones).filter((type) => type !== -1));
  }

  /** What these stones of one kind add together: each for itself, and a full set by its levels. */
  private addition(stones: readonly number[]): number {
    const each = stones.reduce((sum, type) => sum + Math.trunc(toNumber(Ini_Rules.rulePropDict[type]?.nOutput, `nOutput of stone ${type}`)), 0);
    return stones.length < ConstantGlobal.ATTRSTONE_TAKEON_NUM ? each : each + this.setBonus(stones);
  }

  /** Whether four or more stones of a kind are set. */
  isEnoughStone(kind: number): boolean {
    return stonesOf(this.stoneInfoArr, kind).length >= ConstantGlobal.ATTRSTONE_TAKEON_NUM;
  }

  countAddPropertyByLevel(level: number, list: readonly StoneKind[], kind: number): boolean {
    return allReach(stonesOf(list, kind), level);
  }

  countAddProperty(list: readonly StoneKind[], kind: number): number {
    return this.setBonus(stonesOf(list, kind));
  }

  private setBonus(stones: readonly number[]): number {
    return setBonus(stones.map(levelOf));
  }

  // By how much the last list changed what each kind adds.
  getUpdateGenForce(): number { return this.change(ConstantGlobal.SubKind_AttrStone1); }
  getUpdateGenWit(): number { return this.change(ConstantGlobal.SubKind_AttrStone2); }
  getUpdateGenPower(): number { return this.change(ConstantGlobal.SubKind_AttrStone3); }
  getUpdateGenCommand(): number { return this.change(ConstantGlobal.SubKind_AttrStone4); }
  getUpdateGenSpeed(): number { return this.change(ConstantGlobal.SubKind_AttrStone5); }

  private change(kind: number): number {
    return ((this.addedListed[kind] ?? 0) - (this.addedBefore[kind] ?? 0)) / 100;
  }

  /** The share that a kind adds in a city, which has it from twelve placed generals on. */
  getAddByKind(kind: number, cityId: number): number {
    return GeneralArrModel.getMainGenNum(cityId) < ConstantGlobal.CITY_GEN_ACTIVE_NUM ? 0 : (this.added[kind] ?? 0) / 100;
  }

  clear(): void {
    renew(JewelModel);
  }
}

/** The server may list empty places, too. */
const isStone = ({ nStoneType }: { nStoneType: number }): boolean => nStoneType > 0;

const stonesOf = (list: readonly StoneKind[], kind: number): number[] =>
  list.filter((entry) => entry.nKind === kind).flatMap((entry) => entry.arr2.filter(isStone).map((stone) => stone.nStoneType));

const allReach = (stones: readonly number[], level: number): boolean =>
  stones.every((type) => levelOf(type) >= level);

const levelOf = (stone: number): number => Number(Ini_Rules.rulePropDict[stone]?.nTime ?? 0);
