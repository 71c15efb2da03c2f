import { onePerLord } from '../../core/single';

/** The horse that the window shows, and the choice for a race. */
export class HorseDataCache {
  static get instance(): HorseDataCache {
    return onePerLord(this);
  }

  static readonly HORSE_STATE_NORMAL = 0;
  static readonly HORSE_STATE_TRAINING = 1;
  static readonly HORSE_STATE_CAMPAIGN = 2;
  static readonly HORSE_STATE_ANGRY = 3;
  /** What an angry horse adds to each of its values. */
  static readonly HORSE_ANGRY_ADD = 0.3;

  private current = { genId: 0, horseId: 0, pos: -1 };
  /** No place of the stable shows a horse. */
  noHorseStatus = false;
  matchSelectedIndex = 0;

  get currentGenId(): number {
    return this.current.genId;
  }

  get currentHorseId(): number {
    return this.current.horseId;
  }

  get currentHorsePos(): number {
    return this.current.pos;
  }

  addCurrentHorse(genId: number, horseId: number, pos = -1): void {
    this.current = { genId, horseId, pos };
  }

  reset(): void {
    this.addCurrentHorse(0, 0);
  }
}
