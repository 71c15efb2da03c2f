import { onePerLord } from '../../core/single';

/** What the generals' scene and their windows share. */
export class GeneralDataCache {
  static get instance(): GeneralDataCache {
    return onePerLord(this);
  }

  private _currentGenId = 0;
  private _currentGenPos = 0;
  /** The scene shows the rest house. */
  isHouse = false;
  /** The formation is being edited; a general follows the pointer. */
  isEmbattle = false;
  isMove = false;
  /** The slot for which an adjutant is looked for. */
  currentAdjutantType = 0;

  /** The general whom the windows show. */
  get currentGenId(): number {
    return this._currentGenId;
  }

  /** His place: 0 to 11 in the formation, below 0 in the rest house or unknown. */
  get currentGenPos(): number {
    return this._currentGenPos;
  }

  addCurrentGeneral(genId: number, pos = -1): void {
    this._currentGenId = genId;
    this._currentGenPos = pos;
  }
}
