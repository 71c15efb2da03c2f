import { onePerLogin } from '../core/single';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { hasLearnt } from '../rules/gifts';
import { Ini_Rules } from '../rules/Ini_Rules';
import { GeneralArrModel } from './GeneralArrModel';
import { parsePropObj } from './parsePropObj';

interface Adoption {
  /** The stage, and whether it waits (0), is open (1) or done (2). */
  nAdoptId: number;
  nStatus: number;
}

const [OPEN, DONE] = [1, 2];
const LAST_GOD = 35;
/** The last stage of each kind: its beasts are shown when there is nothing more to adopt. */
const LAST = { 1: 10, 2: 20 } as const;

/** The adoption of divine beasts and of immortal ones, stage after stage, and the flight of beasts that can rise no further. */
export class GodPetModel {
  static readonly PETKIND_GOD = 1;
  static readonly PETKIND_SKY = 2;

  static get instance(): GodPetModel {
    return onePerLogin(this);
  }

  private adoptions: Adoption[] = [];

  update(adoptions: readonly Adoption[]): void {
    this.adoptions = adoptions.map((adoption) => ({ ...adoption }));
  }

  clear(): void {
    this.adoptions = [];
  }

  adopted(stage: number): void {
    for (const adoption of this.adoptions) if (adoption.nAdoptId === stage) adoption.nStatus = DONE;
  }

  /** The stage that comes next for a kind; none after the last. */
  getNextAdoptType(kind: number): number | undefined {
    return this.adoptions.find(({ nAdoptId, nStatus }) => Ini_Rules.rulePetAdoptDic[nAdoptId]?.nKind === kind && nStatus !== DONE)?.nAdoptId;
  }

  isCanAdoptByType(stage: number): boolean {
    return this.adoptions.some(({ nAdoptId, nStatus }) => nAdoptId === stage && nStatus === OPEN);
  }

  /** Whether everybody in the formation has the level that a stage of the divine beasts asks for. */
  isCanRecruitGod(stage: number): boolean {
    const level = Ini_Rules.rulePetAdoptDic[stage]?.nGenLv ?? 0;
    return GeneralArrModel.arrGenerals.every(({ nPos, nLevel }) => nPos < 0 || nLevel >= level);
  }

  /** Whether enough generals of the current city have practised as far as a stage of the immortal beasts asks for. */
  isCanRecruitSky(stage: number): boolean {
    const { nGenNum = 0, nPracticeLv = 0 } = Ini_Rules.rulePetAdoptDic[stage] ?? {};
    return GeneralArrModel.getCurrentCityGens().filter(({ practiceLevel, practiceStatus }) => hasLearnt(nPracticeLv, practiceLevel, practiceStatus)).length >= nGenNum;
  }

  /** Immortal beasts come behind the divine ones. */
  isSkyPet(type: number): boolean {
    return type > LAST_GOD;
  }

  /** The beasts that a stage can bring. */
  getShowGodPetArr(stage: number): number[] {
    return Object.values(Ini_Rules.rulePetDict).flatMap((pet) => (pet && Number(pet.nAdoptLv) === stage ? [pet.nType] : []));
  }

  getShowRandomGodPet(kind: 1 | 2): number {
    const pets = this.getShowGodPetArr(this.getNextAdoptType(kind) ?? LAST[kind]);
    return pets[Math.floor(Math.random() * pets.length)];
  }

  /** The items that a stage takes. */
  costOf(stage: number): { type: number; num: number }[] {
    const rule = Ini_Rules.rulePetAdoptDic[stage];
    return [rule?.nProp, rule?.nProp2].flatMap((item) => parsePropObj(item) ?? []);
  }

  /** What the flight of a beast takes, where it can fly at all. */
  flightOf(petType: number): { type: number; num: number } | undefined {
    const rule = Ini_Rules.rulePetDict[petType];
    return rule && Number(rule.nFlyType) > 0 ? { type: ConstantGlobal.PROP_SHENGJIMOZHU, num: Math.floor(10 * rule.fUpgrade) } : undefined;
  }
}
