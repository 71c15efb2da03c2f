import { EquipmentDictModel } from './EquipmentDictModel';
import { addStats, mapStats, noStats, type FiveStats } from './FiveStats';

export type HorseGear = '' | '_Sword' | '_Wing';

/** What gear adds to, by its kind from 1 on. */
export const HORSE_ADDED = ['nAtkAdd', 'nWitAdd', 'nPowAdd', 'nDefAdd', 'nQuickAdd'] as const;

/** One of the player's horses. */
export class HorseData {
  static readonly PROPERTY_TYPE_FORCE = 'propertyType_Force';
  static readonly PROPERTY_TYPE_WIT = 'propertyType_Wit';
  static readonly PROPERTY_TYPE_POWER = 'propertyType_Power';
  static readonly PROPERTY_TYPE_COMMAND = 'propertyType_Command';
  static readonly PROPERTY_TYPE_QUICK = 'propertyType_Quick';

  /** The share by which water raises a horse's own stats. */
  static readonly HORSE_ANGRY_ADD = 0.3;

  nId = 0;
  /** The general who rides it, -1 for none. */
  nGenId = 0;
  /** Key of the horse's rules. */
  nType = 0;
  /** 0 is the general's own mount, 1 to 5 are the places that awakening opens. */
  nPos = 0;
  strName = '';
  nLevel = 0;

  fPower = 0;
  fForce = 0;
  fWit = 0;
  fCommand = 0;
  fQuick = 0;
  /** Trainings completed since the record was made. */
  fSpeed = 0;

  /** Seconds of water left, as known when the record was last set. */
  nWaterTime = 0;
  bWater = false;
  /** In training for its next level, also while it is away on a campaign. */
  bAutoUp = false;
  /** 0 idle, 1 training, 2 on campaign, 3 enraged. */
  nState = 0;
  /** Seconds of training left. */
  nRestTime = 0;

  // The gear it carries, -1 for none.
  nEquipWeapon = -1;
  nEquipBook = -1;
  nEquipGrocery = -1;
  nEquipArmor = -1;
  nEquipShoes = -1;
  nEquipSword = -1;
  nEquipWing = -1;

  // What the gear, the god equipment and the wing add.
  nAtkAdd = 0;
  nWitAdd = 0;
  nPowAdd = 0;
  nDefAdd = 0;
  nQuickAdd = 0;
  nAtkAdd_Sword = 0;
  nWitAdd_Sword = 0;
  nPowAdd_Sword = 0;
  nDefAdd_Sword = 0;
  nQuickAdd_Sword = 0;
  nAtkAdd_Wing = 0;
  nWitAdd_Wing = 0;
  nPowAdd_Wing = 0;
  nDefAdd_Wing = 0;
  nQuickAdd_Wing = 0;

  setData(
    id: number, generalId: number, type: number, name: string, level: number,
    power: number, force: number, wit: number, command: number, quick: number,
    waterTime: number, state: number, training: boolean, restTime: number, pos: number,
  ): void {
    this.nId = id;
    this.nGenId = generalId;
    this.nType = type;
    this.strName = name;
    this.nLevel = level;
    this.fPower = power;
    this.fForce = force;
    this.fWit = wit;
    this.fCommand = command;
    this.fQuick = quick;
    this.nState = state;
    this.nWaterTime = waterTime;
    this.bWater = waterTime > 0;
    this.bAutoUp = training;
    this.nRestTime = restTime;
    this.nPos = pos;
  }

  reset(): void {
    Object.assign(this, new HorseData(), { nType: -1 });
  }

  /** Takes all gear off the record; the pieces tied to the horse put themselves on again. */
  clearGear(): void {
    const { nEquipWeapon, nEquipBook, nEquipGrocery, nEquipArmor, nEquipShoes, nEquipSword, nEquipWing } = new HorseData();
    Object.assign(this, { nEquipWeapon, nEquipBook, nEquipGrocery, nEquipArmor, nEquipShoes, nEquipSword, nEquipWing });
    for (const gear of ['', '_Sword', '_Wing'] as const) this.setAdded(gear, noStats());
  }

  /** What its ordinary gear (''), its god equipment or its wing adds. */
  added(gear: HorseGear): FiveStats {
    return HORSE_ADDED.map((name) => this[`${name}${gear}`]) as FiveStats;
  }

  setAdded(gear: HorseGear, stats: FiveStats): void {
    HORSE_ADDED.forEach((name, i) => (this[`${name}${gear}`] = stats[i]));
  }

  /** What the horse with all its gear gives to its rider. Water strengthens the horse alone. */
  stats(watered = this.bWater): FiveStats {
    const factor = watered ? 1 + HorseData.HORSE_ANGRY_ADD : 1;
    const own: FiveStats = [this.fForce, this.fWit, this.fPower, this.fCommand, this.fQuick];
    return [this.added(''), this.added('_Sword'), this.added('_Wing')].reduce(addStats, mapStats(own, (value) => value * factor));
  }

  /** One second of training passes; gives the seconds left. */
  reduceTime(): number {
    if (this.nRestTime > 0) this.nRestTime--;
    return this.nRestTime;
  }

  /** What god equipment and wing together add to the attribute of that name. */
  getHorseSpecialEquipsAddedProperty(propertyType?: string): number {
    const { PROPERTY_TYPE_FORCE, PROPERTY_TYPE_WIT, PROPERTY_TYPE_POWER, PROPERTY_TYPE_COMMAND, PROPERTY_TYPE_QUICK } = HorseData;
    const types = [PROPERTY_TYPE_FORCE, PROPERTY_TYPE_WIT, PROPERTY_TYPE_POWER, PROPERTY_TYPE_COMMAND, PROPERTY_TYPE_QUICK] as string[];
    return addStats(this.added('_Sword'), this.added('_Wing'))[types.indexOf(propertyType ?? '')] ?? 0;
  }

  /** Whether a piece that it carries is worn out. */
  needRepair(): boolean {
    return [this.nEquipWeapon, this.nEquipBook, this.nEquipGrocery, this.nEquipArmor, this.nEquipShoes].some(
      (id) => EquipmentDictModel.dictHorseEquip[id]?.nEnduring <= 0,
    );
  }
}
