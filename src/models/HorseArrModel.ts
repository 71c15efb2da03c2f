import type { HorseData } from './HorseData';

/** The player's horses, in all cities, in the order in which they came. */
export class HorseArrModel {
  static arrHorses: HorseData[] = [];

  static pushHorse(horse: HorseData): void {
    this.arrHorses.push(horse);
  }

  static deleteHorse(id: number): void {
    const at = this.arrHorses.findIndex((horse) => horse.nId === id);
    if (at >= 0) this.arrHorses.splice(at, 1);
  }

  static getHorseById(id: number): HorseData | null {
    return this.arrHorses.find((horse) => horse.nId === id) ?? null;
  }

  static getHorseByGen(generalId: number): HorseData | null {
    return this.arrHorses.find((horse) => horse.nGenId === generalId) ?? null;
  }

  static hasHorseByType(type: number): boolean {
    return this.arrHorses.some((horse) => horse.nType === type);
  }

  static clear(): void {
    this.arrHorses = [];
  }
}
