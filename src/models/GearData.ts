import { gearGain, gearPrice, holePrice, HOLES, LASTING } from '../rules/gearLevels';
import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';
import type { EquipUpgradeRule } from '../rules/records';
import { readNumbers } from './numbers';
import { PropDictModel } from './PropDictModel';

/** The attribute that each kind raises. */
const NAMES = ['', 'gen_3', 'gen_4', 'gen_5', 'gen_6', 'command_48'];

/** Where generals and horses keep a piece, by its kind from 1 on. */
export const GEAR_PLACES = ['nEquipWeapon', 'nEquipBook', 'nEquipGrocery', 'nEquipArmor', 'nEquipShoes'] as const;

/** A piece of equipment, of a general or of a horse: its upgrades, its sockets and the stones in them. */
export abstract class GearData {
  /** 1 weapon, 2 book, 3 grocery, 4 armor, 5 shoes. */
  readonly nKind: number;
  /** The stone type in each socket, -1 for none. */
  nStoreArr: number[];

  abstract nLv: number;
  abstract nEnduring: number;
  abstract nDurMax: number;
  abstract nHoleNum: number;

  constructor(rule: { nKind: number } | undefined, what: string, stones: readonly number[]) {
    this.nKind = Math.floor(readNumbers(what, rule, 'nKind')?.[0] ?? 0);
    this.nStoreArr = this.initStoneArr(stones);
  }

  /** What the piece gives to the attribute of its kind. */
  abstract properties(): number;
  /** Changes what `properties` tells. */
  protected abstract raise(by: number): void;
  /** The rule of its next level. */
  protected abstract get nextRule(): EquipUpgradeRule | undefined;

  get typeName(): string {
    return sentence(NAMES[this.nKind] ?? '');
  }

  /** What the next level adds. */
  upgradePropties(): number {
    return gearGain(this.properties());
  }

  /** What the next level is reckoned from: gold, experience, the factor and the type of the items. Nothing at the last one. */
  get nextLevel(): [gold: number, exp: number, modulus: number, propType: number] | undefined {
    return this.nextRule && readNumbers(`price of level ${this.nLv + 1} of equipment`, this.nextRule, 'nGold', 'nExp', 'fModulus', 'nPropType');
  }

  /** Its price in gold, in the wearer's experience, and in items of the rule's `nPropType`. */
  updgradeGold(): number {
    return this.price.gold;
  }

  updgradeExp(): number {
    return this.price.exp;
  }

  upgradeProp(): number {
    return this.price.items;
  }

  private get price() {
    const [nGold = 0, nExp = 0, fModulus = 0] = this.nextLevel ?? [];
    return gearPrice(this.nKind, this.properties(), { nGold, nExp, fModulus });
  }

  upgrade(): void {
    this.raise(this.upgradePropties());
    this.nDurMax += LASTING;
    this.nLv++;
  }

  /** A socket is made, at the price of some punches of this type. */
  openSocket(punch: number): void {
    PropDictModel.propReduce(punch, holePrice(this.nHoleNum++));
  }

  initStoneArr(stones: readonly number[]): number[] {
    return Array.from({ length: HOLES }, (_, i) => stones[i] || -1);
  }

  /** Sets a stone into the first free socket; tells whether there was one. */
  inlay(stone: number): boolean {
    return this.changeStone(-1, stone, stone, 1);
  }

  /** Takes a stone out; those behind it move up. */
  takeOff(stone: number): boolean {
    if (!this.changeStone(stone, -1, stone, -1)) return false;
    this.nStoreArr = this.initStoneArr(this.nStoreArr.filter((type) => type !== -1));
    return true;
  }

  private changeStone(from: number, to: number, stone: number, sign: 1 | -1): boolean {
    const socket = this.nStoreArr.indexOf(from);
    const output = readNumbers(`stone ${stone}`, Ini_Rules.rulePropDict[stone], 'nOutput');
    if (socket < 0 || !output) return false;
    this.nStoreArr[socket] = to;
    this.raise(sign * Math.trunc(output[0]));
    return true;
  }
}
