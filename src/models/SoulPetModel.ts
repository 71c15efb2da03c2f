import { onePerLogin } from '../core/single';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { giftAfter } from '../rules/gifts';
import { Ini_Rules } from '../rules/Ini_Rules';
import { addStats, mapStats, noStats, type FiveStats } from './FiveStats';
import { GeneralArrModel } from './GeneralArrModel';
import { UserInfoModel } from './UserInfoModel';

/** One of the player's soul pets: its type is the item that holds the beast. */
export interface SoulPet {
  nType: number;
  nLevel: number;
}

export interface PetBuilding {
  nCity: number;
  nType: number;
  nLevel: number;
  nDBId: number;
  /** 1 while it is worked on. */
  nStatus: number;
}

/** What the player's soul pets and pet buildings give to every general. */
export class SoulPetModel {
  static get instance(): SoulPetModel {
    return onePerLogin(this);
  }

  /** Whether a building is one of the beasts' own. */
  static isPetBuilding(type: number): boolean {
    return type >= ConstantGlobal.BUILDING_BAIHU && type <= ConstantGlobal.BUILDING_XIANJINJIAXINIU;
  }

  soulPets = noStats();
  petBuildings = noStats();
  /** In the order in which they came. */
  soulpetArr: SoulPet[] = [];
  private buildings = new Map<number, PetBuilding>();

  /** Takes the player's soul pets. */
  initSoulPet(list: readonly { nSkillType: number; nSkillLevel: number }[]): void {
    this.soulpetArr = list.map(({ nSkillType, nSkillLevel }) => ({ nType: nSkillType, nLevel: nSkillLevel }));
    this.sumSoulPets();
  }

  /** One is new, or has reached another level. */
  upgradeSoulPet({ nSkillType: nType, nSkillLevel: nLevel }: { nSkillType: number; nSkillLevel: number }): void {
    const pet = this.getSoulPetByType(nType);
    if (pet) pet.nLevel = nLevel;
    else this.soulpetArr.push({ nType, nLevel });
    this.sumSoulPets();
  }

  getSoulPetByType(type: number): SoulPet | undefined {
    return this.soulpetArr.find(({ nType }) => nType === type);
  }

  private sumSoulPets(): void {
    this.giveSoulPets(this.soulpetArr.map(gainOfSoulPet).reduce(addStats, noStats()));
  }

  giveSoulPets(stats: FiveStats): void {
    this.soulPets = stats;
    for (const general of GeneralArrModel.arrGenerals) general.soulpetChange(...stats);
  }

  givePetBuildings(stats: FiveStats): void {
    this.petBuildings = stats;
    for (const general of GeneralArrModel.arrGenerals) general.petbuildChange(...stats);
  }

  /** The beasts' buildings of all cities, as the server tells them. */
  initPetBuild(list: readonly PetBuilding[]): void {
    this.buildings = new Map(list.map((building) => [building.nDBId, { ...building }]));
    this.sumBuildings();
  }

  /** One is under construction in the current city. */
  newPetBuild(nDBId: number, nType: number): void {
    if (!this.buildings.has(nDBId)) this.buildings.set(nDBId, { nDBId, nType, nCity: UserInfoModel.objCity.nId, nLevel: 0, nStatus: 1 });
    this.sumBuildings();
  }

  /** One has reached its next level. */
  activePetBuild(nDBId: number, nType: number): void {
    const known = this.buildings.get(nDBId) ?? { nDBId, nType, nCity: UserInfoModel.objCity.nId, nLevel: 0, nStatus: 0 };
    this.buildings.set(nDBId, { ...known, nLevel: known.nLevel + 1, nStatus: 0 });
    this.sumBuildings();
  }

  changePetBuildState(nDBId: number, nStatus: number): void {
    const building = this.buildings.get(nDBId);
    if (building) building.nStatus = nStatus;
  }

  hasPetBuild(type: number): boolean {
    return [...this.buildings.values()].some(({ nType }) => nType === type);
  }

  hasPetBuildById(nDBId: number): boolean {
    return this.buildings.has(nDBId);
  }

  /** The city in which one stands; of one that is not known, the current city. */
  getPetBuildCityById(nDBId: number): number {
    return this.buildings.get(nDBId)?.nCity ?? UserInfoModel.objCity.nId;
  }

  /** The highest level of a type, 0 for none. */
  petBuildLevel(type: number): number {
    return Math.max(0, ...[...this.buildings.values()].filter(({ nType }) => nType === type).map(({ nLevel }) => nLevel));
  }

  private sumBuildings(): void {
    this.givePetBuildings([...this.buildings.values()].map(gainOfBuilding).reduce(addStats, noStats()));
  }

  clear(): void {
    this.soulPets = noStats();
    this.petBuildings = noStats();
    this.soulpetArr = [];
    this.buildings.clear();
  }
}

function gainOfBuilding({ nType, nLevel }: PetBuilding): FiveStats {
  const rule = Ini_Rules.ruleBuilding[nType]?.arrRule[nLevel - 1];
  if (!rule) return noStats();
  return mapStats([rule.nForces, rule.nWit, rule.nPower, rule.nCommand, rule.nSpeed].map((gain) => gain ?? 0) as FiveStats, Math.floor);
}

/** What a soul pet gives at a level: its own strength, once for each level up to it and by that level's factor. */
export function gainOfSoulPet({ nType, nLevel }: SoulPet): FiveStats {
  const rule = Ini_Rules.rulePetSkillDic[nType];
  if (!rule) return noStats();
  const steps = Array.from({ length: nLevel }, (_, i) => Ini_Rules.rulePetSkillUpgradeDic[i + 1]?.fUpgrade);
  return mapStats([rule.nForces, rule.nWit, rule.nPower, rule.nCommand, rule.nSpeed], (gain) => giftAfter(steps, gain));
}
