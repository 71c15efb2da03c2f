import { adjutantGift } from '../rules/adjutants';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { exact } from '../rules/exact';
import { baqiGift } from '../rules/gifts';
import { Ini_Rules } from '../rules/Ini_Rules';
import type { Adjutant } from './Adjutant';
import { AdjutantDictModel } from './AdjutantDictModel';
import { AwakeUtils } from './AwakeUtils';
import { CityArrModel } from './CityArrModel';
import { DataCtrl_Jewel } from './DataCtrl_Jewel';
import { EquipmentDictModel } from './EquipmentDictModel';
import { addStats, noStats, oneStat, type FiveStats } from './FiveStats';
import { GeneralArrModel } from './GeneralArrModel';
import { GeneralStats } from './GeneralStats';
import { MapModel } from './MapModel';
import { MarvelModel } from './MarvelModel';
import { toNumber } from './numbers';
import type { PracticeData } from './PracticeData';
import { PracticeModel } from './PracticeModel';
import { PracticeSkillUtils } from './PracticeSkillUtils';
import { PrincessModel } from './PrincessModel';
import { SoulPetModel } from './SoulPetModel';
import { UserInfoModel } from './UserInfoModel';

const EXP_MAX = 5000000000;

/** One of the player's generals. */
export class GeneralData extends GeneralStats {
  static readonly WEAPON_TYPEID = 1;
  static readonly BOOK_TYPEID = 2;
  static readonly GROCERY_TYPEID = 3;
  static readonly ARMOR_TYPEID = 4;
  static readonly SHOES_TYPEID = 5;

  nId = 0;
  nCity = 0;
  /** Key of the general's rules. */
  nType = 0;
  /** 0 to 11 at the front, -1 to -14 in the rest house. */
  nPos = 0;
  strName = '';
  nTitleLevel = 0;
  nStar = 0;
  awakeLevel = 0;
  awakeNum = 0;

  /** The kind of soldiers he leads, 0 for none, and how many; the kind he last led, which a supply brings back. */
  nArmType = 0;
  nArmsNum = 0;
  nDieArmType = 0;

  nExp = 0;
  /** What the next level takes. */
  nTotalExp = 0;
  /** As the server last told it. */
  nServerExp = 0;
  /** 0 at rest, 1 in training, 2 on campaign, 3 serving as adjutant. */
  nState = 0;
  /** When the running training ends, as text, and the seconds left. */
  strEndTime = '';
  nRestTime = 0;

  // What he wears and rides, -1 for nothing.
  nEquipWeapon = -1;
  nEquipBook = -1;
  nEquipGrocery = -1;
  nEquipArmor = -1;
  nEquipShoes = -1;
  nHorse = -1;
  nWing = -1;

  nSkillHole = 0;
  nPetHole = 0;
  arrSkill?: number[];
  arrPet?: number[];
  /** His attack skill and his kill skill. */
  arrUnique = [-1, -1];
  nVein = 0;

  /** Open adjutant slots as bits, and the general type that stands in each slot 1 to 10. */
  nAdjutant = 0;
  adjutants: number[] = Array(11).fill(-1);

  /** 1 while he serves another general; that one's id and city, his own slot as a bit, and what he adds there. */
  nAdjutantFlag = 0;
  nGenId = 0;
  nGenCity = 0;
  nAddType = 0;
  nAddNum = 0;
  nAssistArm = 0;

  /** While the record is filled from a reply, what he adds as an adjutant is left to that reply. */
  isFirstUpdate = false;

  private level = 0;

  get nLevel(): number {
    return this.level;
  }
  set nLevel(level: number) {
    if (level === this.level) return;
    this.level = level;
    this.lvChanged();
  }

  get adjutantOpenNum(): number {
    return [0, 1, 2, 3, 4].filter((bit) => this.nAdjutant & (1 << bit)).length;
  }

  get adjutantNum(): number {
    return this.adjutants.filter((type) => type !== -1).length;
  }

  get practiceData(): PracticeData | undefined {
    return PracticeModel.instance.getPracticeDataById(this.nId);
  }

  getPracticeData(): PracticeData | undefined {
    return this.practiceData;
  }

  get practiceLevel(): number {
    return this.practiceData?.nLevel ?? 0;
  }

  get practiceStatus(): number {
    return this.practiceData?.nStatus ?? 0;
  }

  /** Multiplies what a level adds to his attributes. */
  get practiceRate(): number {
    return this.practiceRule ? toNumber(this.practiceRule.nUpgrade, 'nUpgrade of a practice level', 1) : 1;
  }

  get practiceArmNum(): number {
    return this.practiceRule ? toNumber(this.practiceRule.nArmNum, 'nArmNum of a practice level') : 0;
  }

  private get practiceRule() {
    return this.practiceLevel > 0 ? Ini_Rules.ruleGeneralPracticeDic[this.practiceLevel] : undefined;
  }

  get stoneAddForce(): number { return this.givenBy('stones')[0]; }
  get stoneAddWit(): number { return this.givenBy('stones')[1]; }
  get stoneAddPower(): number { return this.givenBy('stones')[2]; }
  get stoneAddCommand(): number { return this.givenBy('stones')[3]; }
  get stoneAddQuick(): number { return this.givenBy('stones')[4]; }

  /** Whether a piece that he wears is worn out. */
  needRepair(): boolean {
    return [this.nEquipWeapon, this.nEquipBook, this.nEquipGrocery, this.nEquipArmor, this.nEquipShoes].some(
      (id) => EquipmentDictModel.dictEquipment[id]?.nEnduring <= 0,
    );
  }

  /** One second of training passes; gives the seconds left. */
  reduceTime(): number {
    if (this.nRestTime > 0) {
      this.nRestTime--;
      this.nExp = this.expInTraining();
    }
    return this.nRestTime;
  }

  /** Experience fills at half a point a second, so that it reaches the next level as the training ends. */
  expInTraining(restTime = this.nRestTime): number {
    return Math.min(Math.max(Math.round(this.nTotalExp - restTime / 2), 0), EXP_MAX);
  }

  /** Takes up every bonus that he neither wears, rides nor has from adjutants, after `startFrom`. */
  reborn(): void {
    this.treasureChange();
    this.allStonesChange();
    this.princessPropertyChange();
    this.dominChange();
    this.marvelChange();
    this.petbuildChange(...SoulPetModel.instance.petBuildings);
    this.soulpetChange(...SoulPetModel.instance.soulPets);
    this.practiceCuitiChange();
    this.practiceArmMaxChange();
    this.baqiChange();
    this.awakeArmMaxChange();
  }

  treasureChange(): void {
    const { nTreasureAtkUp, nTreasureWitUp, nTreasurePowUp, nTreasureCmdUp, nTreasureQukUp } = UserInfoModel;
    this.give('treasures', [nTreasureAtkUp, nTreasureWitUp, nTreasurePowUp, nTreasureCmdUp, nTreasureQukUp]);
  }

  override grow(gains: FiveStats): void {
    super.grow(gains);
    this.allStonesChange();
  }

  allStonesChange(): void {
    for (let kind = ConstantGlobal.SubKind_AttrStone1; kind <= ConstantGlobal.SubKind_AttrStone5; kind++) this.stoneChange(kind);
  }

  /** The attribute stones of one kind, 31 to 35, raise an attribute by a percentage of its base value. */
  stoneChange(kind: number): void {
    const index = kind - ConstantGlobal.SubKind_AttrStone1;
    if (!(index in this.baseStats)) return;
    const percent = Math.floor(exact(100 * DataCtrl_Jewel.instance.getAllAdd(kind, this.nCity)));
    const stones: FiveStats = [...this.givenBy('stones')];
    stones[index] = (this.baseStats[index] * percent) / 100;
    this.give('stones', stones);
  }

  princessPropertyChange(): void {
    const model = PrincessModel.instance;
    const gifts = (model.princessInfoArr ?? []).map(({ type, title }): FiveStats => [
      model.getAddForce(type, title),
      model.getAddWit(type, title),
      model.getAddPower(type, title),
      model.getAddCommand(type, title),
      model.getAddSpeed(type, title),
    ]);
    this.give('princesses', gifts.reduce(addStats, noStats()));
  }

  dominChange(): void {
    const map = MapModel.instance;
    this.give('domination', [map.dominForceAdd, map.dominWitAdd, map.dominPowerAdd, map.dominCommandAdd, map.dominSpeedAdd]);
  }

  /** The miracles strengthen every general, the king city those who serve there. */
  marvelChange(): void {
    this.give('miracles', MarvelModel.instance.miracles);
    this.give('king city', this.nCity === CityArrModel.getKingCity()?.nId ? MarvelModel.instance.kingCity : noStats());
  }

  soulpetChange(...stats: FiveStats): void {
    this.give('soul pets', stats);
  }

  petbuildChange(...stats: FiveStats): void {
    this.give('pet buildings', stats);
  }

  /** Body training. */
  practiceCuitiChange(): void {
    const data = this.practiceData;
    this.give('body training', data ? [data.nForce, data.nWit, data.nPower, data.nCommand, data.nSpeed] : noStats());
  }

  practiceArmMaxChange(): void {
    this.giveArms('practice', this.practiceArmNum);
    this.lvChanged();
  }

  /** The first practice skill turns a part of his quickness into force and power. */
  baqiChange(): void {
    const active = this.practiceData && PracticeSkillUtils.isEquipSkill(PracticeModel.SKILL_BAQI_LEVEL, this.practiceLevel, this.practiceStatus);
    this.give('baqi', baqiGift(active ? this.nQuick : 0));
  }

  awakeArmMaxChange(): void {
    this.giveArms('awakening', AwakeUtils.getAwakeArmTotalNum(this.awakeLevel));
  }

  /** Whom he serves feels every change of the attribute for which he does, and so does who serves him. */
  propertiesChanged(attribute: number): void {
    this.serve(attribute);
    if (this.adjutants[attribute] !== -1) GeneralArrModel.arrGenerals.find(({ nType }) => nType === this.adjutants[attribute])?.serve(attribute);
    if (attribute % 5 === 0) this.baqiChange();
  }

  /** An attribute as he has it without the adjutant in a slot, and without whom awakening adds for the same attribute. */
  before(slot: number): number {
    const index = (slot - 1) % 5;
    return exact([slot, slot + 5].reduce((rest, each) => rest - this.givenBy(`adjutant ${each}`)[index], this.stats[index]));
  }

  /** An adjutant of his adds so much to the attribute of his slot. */
  takeFrom(adjutant: Adjutant, added: number): void {
    adjutant.added = added;
    this.give(`adjutant ${adjutant.propertyType}`, oneStat(((adjutant.propertyType - 1) % 5) + 1, added));
  }

  private serve(attribute: number): void {
    const slot = this.served;
    if (slot?.record.propertyType !== attribute) return;
    const { record, main } = slot;
    const index = (attribute - 1) % 5;
    const reckoned = adjutantGift(index, this.stats[index], main.before(attribute));
    const before = record.reckoned ?? reckoned;
    record.reckoned = reckoned;
    if (reckoned !== before) main.takeFrom(record, reckoned);
  }

  /** An adjutant's level tells how many soldiers more his main general can lead. */
  lvChanged(): void {
    const slot = this.served;
    if (!slot || this.isFirstUpdate) return;
    const level = toNumber(Ini_Rules.ruleGenExpDict[this.level]?.nAssistArm, `nAssistArm of level ${this.level}`);
    const practice = this.practiceRule ? toNumber(this.practiceRule.nAssistArm, 'nAssistArm of a practice level') : 0;
    slot.record.addedArm = Math.floor(level) + Math.floor(practice);
    slot.main.giveArms(`adjutant ${slot.record.propertyType}`, slot.record.addedArm);
  }

  /** The general in whose adjutant slot he stands. */
  private get served() {
    if (this.nAdjutantFlag !== 1) return;
    const record = AdjutantDictModel.getAdjutantByType(this.nType);
    const main = record && GeneralArrModel.getGeneralById(record.genId);
    return main?.adjutants[record!.propertyType] === this.nType ? { record: record!, main } : undefined;
  }
}
