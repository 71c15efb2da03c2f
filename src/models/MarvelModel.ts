import { noStats, type FiveStats } from './FiveStats';
import { GeneralArrModel } from './GeneralArrModel';

/** What the player's miracles give to every general, and the king city to those who serve there. */
export class MarvelModel {
  private static _instance?: MarvelModel;
  static get instance(): MarvelModel {
    return (this._instance ??= new MarvelModel());
  }

  miracles = noStats();
  kingCity = noStats();

  /** The next touch on the world map says where a new miracle of this kind is to stand. */
  isCreateModel = false;
  createModeKind = 0;
  /** The next touch on the world map says where a miracle of this kind moves, and this item pays for it. */
  isMoveModel = false;
  moveModelKind = 0;
  nMoveSelectProp = 0;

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
