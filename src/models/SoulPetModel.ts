import { Ini_Rules } from '../rules/Ini_Rules';
import { addStats, exact, mapStats, noStats, type FiveStats } from './FiveStats';
import { GeneralArrModel } from './GeneralArrModel';

/** What the player's soul pets and pet buildings give to every general. */
export class SoulPetModel {
  private static _instance?: SoulPetModel;
  static get instance(): SoulPetModel {
    return (this._instance ??= new SoulPetModel());
  }

  soulPets = noStats();
  petBuildings = noStats();

  /** Takes the player's soul pets and what they give together. */
  initSoulPet(list: readonly { nSkillType: number; nSkillLevel: number }[]): void {
    this.giveSoulPets(list.map(({ nSkillType, nSkillLevel }) => totalGain(nSkillType, nSkillLevel)).reduce(addStats, noStats()));
  }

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

/** What a soul pet gives at a level: its own strength, once for each level up to it and by that level's factor. */
function totalGain(type: number, level: number): FiveStats {
  const rule = Ini_Rules.rulePetSkillDic[type];
  if (!rule) return noStats();
  let factor = 0;
  for (let l = 1; l <= level; l++) factor += Number(Ini_Rules.rulePetSkillUpgradeDic[l]?.fUpgrade ?? 0);
  return mapStats([rule.nForces, rule.nWit, rule.nPower, rule.nCommand, rule.nSpeed], (gain) => Math.floor(exact(Number(gain) * factor)));
}
