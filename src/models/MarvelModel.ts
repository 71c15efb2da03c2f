import { onePerLogin } from '../core/single';
import { Ini_Rules } from '../rules/Ini_Rules';
import { CityArrModel } from './CityArrModel';
import { addStats, noStats, type FiveStats } from './FiveStats';
import { GeneralArrModel } from './GeneralArrModel';

/** A miracle's place: its cell packed, and by itself. */
interface Miracle {
  level: number;
  city: number;
  posX: number;
  posY: number;
}

/** The king city counts as the first kind of miracle. */
export const KING_CITY = 1;

/** What the player's miracles give to every general, and the king city to those who serve there. */
export class MarvelModel {
  static get instance(): MarvelModel {
    return onePerLogin(this);
  }

  /** The player's miracles by kind. */
  miracleMap = new Map<number, Miracle>();
  miracles = noStats();
  kingCity = noStats();

  /** The next touch on the world map says where a new miracle of this kind is to stand. */
  isCreateModel = false;
  createModeKind = 0;
  /** The next touch on the world map says where a miracle of this kind moves, and this item pays for it. */
  isMoveModel = false;
  moveModelKind = 0;
  nMoveSelectProp = 0;

  getMarvelLevel(kind: number): number {
    return this.miracleMap.get(kind)?.level ?? 0;
  }

  /** Where it stands on the map. */
  getMarvelPoint(kind: number): { x: number; y: number } {
    const { posX: x = 0, posY: y = 0 } = this.miracleMap.get(kind) ?? {};
    return { x, y };
  }

  /** The next touch on the map is an ordinary one again. */
  leaveModes(): void {
    this.isCreateModel = this.isMoveModel = false;
  }

  setMarvelGenAdd(): void {
    this.giveMiracles([...this.miracleMap].map(([kind, { level }]) => totalGain(kind, level)).reduce(addStats, noStats()));
  }

  setKingCityGenAdd(): void {
    const grade = CityArrModel.getKingCity()?.nKind ?? 0;
    this.giveKingCity(grade >= 2 ? totalGain(KING_CITY, grade) : noStats());
  }

  giveMiracles(stats: FiveStats): void {
    this.miracles = stats;
    for (const general of GeneralArrModel.arrGenerals) general.marvelChange();
  }

  giveKingCity(stats: FiveStats): void {
    this.kingCity = stats;
    for (const general of GeneralArrModel.arrGenerals) general.marvelChange();
  }

  clear(): void {
    this.miracles = noStats();
    this.kingCity = noStats();
  }
}

/** What a miracle gives at a level: the gains of all levels up to it. */
export function totalGain(kind: number, level: number): FiveStats {
  let total = noStats();
  for (let l = 1; l <= level; l++) {
    const rule = Ini_Rules.ruleKingCityUpgradeDic[`${kind}_${l}`];
    if (rule) total = addStats(total, [rule.nForces, rule.nWit, rule.nPower, rule.nCommand, rule.nSpeed].map((gain) => Math.trunc(Number(gain))) as FiveStats);
  }
  return total;
}
