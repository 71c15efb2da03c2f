/** One of the player's horses. */
export class HorseData {
  static readonly PROPERTY_TYPE_FORCE = 'propertyType_Force';
  static readonly PROPERTY_TYPE_WIT = 'propertyType_Wit';
  static readonly PROPERTY_TYPE_POWER = 'propertyType_Power';
  static readonly PROPERTY_TYPE_COMMAND = 'propertyType_Command';
  static readonly PROPERTY_TYPE_QUICK = 'propertyType_Quick';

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

  /** One second of training passes; gives the seconds left. */
  reduceTime(): number {
    if (this.nRestTime > 0) this.nRestTime--;
    return this.nRestTime;
  }

  /** What god equipment and wing together add to the stat of that name. */
  getHorseSpecialEquipsAddedProperty(propertyType?: string): number {
    switch (propertyType) {
      case HorseData.PROPERTY_TYPE_FORCE: return this.nAtkAdd_Sword + this.nAtkAdd_Wing;
      case HorseData.PROPERTY_TYPE_WIT: return this.nWitAdd_Sword + this.nWitAdd_Wing;
      case HorseData.PROPERTY_TYPE_POWER: return this.nPowAdd_Sword + this.nPowAdd_Wing;
      case HorseData.PROPERTY_TYPE_COMMAND: return this.nDefAdd_Sword + this.nDefAdd_Wing;
      case HorseData.PROPERTY_TYPE_QUICK: return this.nQuickAdd_Sword + this.nQuickAdd_Wing;
      default: return 0;
    }
  }
}
