import { onePerLogin } from '../core/single';
import type { HorseData } from './HorseData';
import { refreshPropItem } from './refreshPropItem';

/** The player's horses, in all cities, in the order in which they came. */
export const HorseArrModel = onePerLogin(class {
  arrHorses: HorseData[] = [];

  pushHorse(horse: HorseData): void {
    this.arrHorses.push(horse);
    refreshPropItem();
  }

  deleteHorse(id: number): void {
    const at = this.arrHorses.findIndex((horse) => horse.nId === id);
    if (at >= 0) this.arrHorses.splice(at, 1);
    refreshPropItem();
  }

  getHorseById(id: number): HorseData | null {
    return this.arrHorses.find((horse) => horse.nId === id) ?? null;
  }

  /** The horse that a general rides himself; one of those that awakening gave him only where he has no other. */
  getHorseByGen(generalId: number): HorseData | null {
    const horses = this.arrHorses.filter((horse) => horse.nGenId === generalId);
    return horses.find((horse) => horse.nPos === 0) ?? horses[0] ?? null;
  }

  hasHorseByType(type: number): boolean {
    return this.arrHorses.some((horse) => horse.nType === type);
  }

  clear(): void {
    this.arrHorses = [];
  }
});
