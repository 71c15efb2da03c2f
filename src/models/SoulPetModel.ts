import { noStats, type FiveStats } from './FiveStats';
import { GeneralArrModel } from './GeneralArrModel';

/** What the player's soul pets and pet buildings give to every general. */
export class SoulPetModel {
  private static _instance?: SoulPetModel;
  static get instance(): SoulPetModel {
    return (this._instance ??= new SoulPetModel());
  }

  soulPets = noStats();
  petBuildings = noStats();

  giveSoulPets(stats: FiveStats): void {
    this.soulPets = stats;
    for (const general of GeneralArrModel.arrGenerals) general.soulpetChange(...stats);
  }

  givePetBuildings(stats: FiveStats): void {
    this.petBuildings = stats;
    for (const general of GeneralArrModel.arrGenerals) general.petbuildChange(...stats);
  }

  clear(): void {
    this.soulPets = noStats();
    this.petBuildings = noStats();
  }
}
