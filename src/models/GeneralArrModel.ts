import type { GeneralData } from './GeneralData';

/** The player's generals, in all cities. */
export class GeneralArrModel {
  static arrGenerals: GeneralData[] = [];

  static pushGeneral(general: GeneralData): void {
    this.arrGenerals.push(general);
  }

  static deleteGeneral(id: number): void {
    const at = this.arrGenerals.findIndex((general) => general.nId === id);
    if (at >= 0) this.arrGenerals.splice(at, 1);
  }

  static getGeneralById(id: number): GeneralData | undefined {
    return this.arrGenerals.find((general) => general.nId === id);
  }

  static hasGeneralById(id: number): boolean {
    return this.getGeneralById(id) !== undefined;
  }

  /** Those in the rest house first. */
  static sortGeneral(): void {
    this.arrGenerals.sort((a, b) => a.nPos - b.nPos);
  }

  static updataGeneralPos(id: number, pos: number): void {
    const general = this.getGeneralById(id);
    if (general) general.nPos = pos;
  }

  static clear(): void {
    this.arrGenerals = [];
  }
}
