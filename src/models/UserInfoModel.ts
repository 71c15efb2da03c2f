import { onePerLord } from '../core/single';
import { NetCmd } from '../net/NetCmd';
import { AnimateManager } from './AnimateManager';
import type { BuildingLandData } from './BuildingLandData';
import { CityInfo } from './CityInfo';
import type { CollectEventData } from './CollectEventData';
import type { EnlistData } from './EnlistData';
import type { EventData } from './EventData';
import type { EventGarrison } from './EventGarrison';
import type { ForgeData } from './ForgeData';
import type { GeneralData } from './GeneralData';
import type { HorseData } from './HorseData';
import { toNumber } from './numbers';
import { PropUsingData } from './PropUsingData';
import { RedNameData } from './RedNameData';
import type { ScienceData } from './ScienceData';
import { TimeUtils } from './TimeUtils';
import type { Union_ScienceData } from './Union_ScienceData';
import type { WingEquipData } from './WingEquipData';

/** What each protection of the property lock guards. */
const GUARDED = {
  bCityDestory: [NetCmd.NET_COMM_CITYDESTROY],
  bBuildingDestory: [NetCmd.NET_COMM_DISMANTLEBUILDING],
  bGeneralDismiss: [NetCmd.NET_COMM_GENERALDISMANTLE],
  bSoldierDismiss: [NetCmd.NET_COMM_CAMPDISMISS],
  bHorseDrop: [NetCmd.NET_COMM_HORSE_DROP],
  bUnionLeave: [NetCmd.NET_COMM_UNIONEXIT, NetCmd.NET_COMM_UNIONDISBAND],
  bEquipmentDrop: [
    NetCmd.NET_COMM_EQUIPMENTDROP, NetCmd.NET_COMM_EQUIP_SEND, NetCmd.NET_COMM_HORSEEQUIP_SEND, NetCmd.NET_COMM_HORSEEQUIP_DROP,
    NetCmd.NET_COMM_EQUIPMENTMIX, NetCmd.NET_COMM_ARTIFICE_EQUIP, NetCmd.NET_COMM_VEIN_PROPACTIVE,
  ],
  bPropDrop: [NetCmd.NET_COMM_SHOPBUYPROP, NetCmd.NET_COMM_SHOPEXCHANGEPROP],
  bTrade: [
    NetCmd.NET_COMM_TRADE_EQUIP_BUY, NetCmd.NET_COMM_TRADE_RESOURCE_SELL, NetCmd.NET_COMM_TRADE_EQUIP_ORDER,
    NetCmd.NET_COMM_TRADE_RESOURCE_ORDER, NetCmd.NET_COMM_BUY_GIFT_BAG_PROP,
  ],
  bMarket: [NetCmd.NET_COMM_MARKETBUY, NetCmd.NET_COMM_MARKETSELL],
  bReportDelect: [NetCmd.NET_COMM_REPORTDELETE_KIND, NetCmd.NET_COMM_REPORTDELETE_UNREAD, NetCmd.NET_COMM_REPORTDELETE_KIND_ALL],
  bMailDelect: [NetCmd.NET_COMM_LETTERDELETE],
  bSkillTieOff: [
    NetCmd.NET_COMM_SKILL_TIEOFF, NetCmd.NET_COMM_SKILL_TAKEOFF, NetCmd.NET_COMM_UNIQUE_TIEOFF, NetCmd.NET_COMM_PROP_MAIL_SEND,
    NetCmd.NET_COMM_PROP_SELL_TRADE, NetCmd.NET_COMM_PROP_BUY_TRADE, NetCmd.NET_COMM_GOD_SKILL_BUY, NetCmd.NET_COMM_HORSE_MAIL_SEND,
    NetCmd.NET_COMM_STONE_MIX,
  ],
  bPetTieOff: [NetCmd.NET_COMM_PET_TIEOFF],
} satisfies Record<string, readonly number[]>;

export type Protection = keyof typeof GUARDED;

const PROTECTIONS = Object.keys(GUARDED) as Protection[];

/** The numbers of the login reply that are kept as they come. */
const NUMBERS = [
  'nId', 'nLevel', 'nPic', 'nMark', 'nState', 'nSex', 'nMoney', 'nPresent', 'nFieldMark', 'nLastField', 'nLogCount', 'nServerZone',
  'nUnionId', 'nUnionLv', 'nVIPLv', 'nVIPTime', 'nAdjutant', 'nFreeMasterNum', 'nTown', 'nTownGen', 'nMapNPCLevel', 'nIOSMoney',
  'nAndroidMoney', 'nAllianceCreateNum',
] as const;
const TEXTS = ['strUserName', 'strNickName', 'strUnionName'] as const;

/** What the server tells of the player at login. Moments count in seconds since the epoch. */
export type UserInfoReply = Record<(typeof NUMBERS)[number] | 'nServerTime' | 'nLastFishing' | 'nCreatTime', number> & Record<(typeof TEXTS)[number], string>;

/** The player's own state: who he is, what he owns outside his cities, and every countdown that runs for him. */
export const UserInfoModel = onePerLord(class {
  nId = 0;
  strUserName = '';
  strNickName = '';
  nLevel = 0;
  nPic = 0;
  nSex = 0;
  nLogCount = 0;
  nCreatTime = 0;
  strCreatTime = '';

  /** Repute, on which the player's rank and many features depend. */
  nMark = 0;
  nRanking = 0;
  /** One of the `USER_STATE_` constants. */
  nState = 0;
  infoRedName = new RedNameData();

  /** Ingots, the paid currency. */
  nMoney = 0;
  nIOSMoney = 0;
  nAndroidMoney = 0;
  /** Gift money. */
  nPresent = 0;
  /** Points won in contests. */
  nFieldMark = 0;

  strUnionName = '';
  /** -1 after leaving an alliance. */
  nUnionId = 0;
  /** The player's rank in it: 1 leader, 4 ordinary member, 0 none. */
  nUnionLv = 0;
  nAllianceCreateNum = 0;

  /** The server's clock at login, in milliseconds. */
  nServerTime = 0;
  /** Seconds by which the server's wall clock lies behind universal time; negative east of it. */
  nServerZone = 0;
  /** The last fishing in milliseconds from the login, so usually negative. */
  nLastFishing = 0;

  /** The item type of the membership card in effect, 0 for none. */
  nVIPLv = 0;
  nVIPTime = 0;
  /** 1 when adjutants join battles. */
  nAdjutant = 0;
  /** Free draws of the equipment master taken today. */
  nFreeMasterNum = 0;
  nTownGen = 0;
  nMapNPCLevel = 0;
  nLastField = 0;
  nTown = 0;

  // What the player's treasures add, in all.
  nTreasureAtkUp = 0;
  nTreasureWitUp = 0;
  nTreasurePowUp = 0;
  nTreasureCmdUp = 0;
  nTreasureQukUp = 0;
  nTreasureScienceUp = 0;
  nTreasureArmyUp = 0;
  nTreasureSowarUp = 0;
  nTreasureBuildUp = 0;

  /** The city on the screen. */
  objCity = new CityInfo();
  /** The cell in the middle of the map view, -1 until the map is shown. */
  nXCenter = -1;
  nYCenter = -1;
  /** `MAPINDEX_CHINA` or `MAPINDEX_ROMA`. */
  nMapIndex = 0;
  /** "battle" while the scene of a battle instance is open. */
  battleType = '';

  /** The next result of a robbery was fought with adjutants. */
  bAdjutant = false;
  n30Days = false;
  bNewerWorking = false;
  bStopTime = false;

  // The property lock: a password is set, something is protected, protection rests until the next login.
  bSetted = false;
  bProtected = false;
  bTempOff = false;
  bCityDestory = false;
  bBuildingDestory = false;
  bGeneralDismiss = false;
  bSoldierDismiss = false;
  bHorseDrop = false;
  bUnionLeave = false;
  bEquipmentDrop = false;
  bPropDrop = false;
  bTrade = false;
  bMarket = false;
  bReportDelect = false;
  bMailDelect = false;
  bSkillTieOff = false;
  bPetTieOff = false;

  /** Timed items by item type. */
  dictTimerProp: Record<number, PropUsingData> = {};
  arrTimerScience: ScienceData[] = [];
  /** God equipment that is being upgraded, by id. */
  dictTimerHorseSpecialEquip: Record<number, WingEquipData> = {};
  arrTimerUnionScience: Union_ScienceData[] = [];
  arrTimerGeneral: GeneralData[] = [];
  /** Horses in training, by id. */
  dictTimerHorse: Record<number, HorseData> = {};
  arrTimerEvents: EventData[] = [];
  arrCollectEvents: CollectEventData[] = [];

  // The current city's.
  dictTimerCommand: BuildingLandData[] = [];
  arrTimerEnlist: EnlistData[] = [];
  arrTimerGarrisons: EventGarrison[] = [];
  /** A queue for each kind of forge, and the kind of each job by its id. */
  dictTimerForge: Record<number, ForgeData[]> = {};
  dictForgingType: Record<number, number> = {};

  /** Takes the player from the login reply; gives the server's time as `nServerTime` keeps it. */
  update(reply: UserInfoReply): number {
    for (const name of NUMBERS) this[name] = Math.trunc(toNumber(reply[name], name, this[name]));
    for (const name of TEXTS) this[name] = reply[name];
    const [now, fished, created] = [reply.nServerTime, reply.nLastFishing, reply.nCreatTime].map((seconds) => toNumber(seconds, 'a moment of the login reply'));
    this.nServerTime = TimeUtils.trans2ServerTime(now) * 1000;
    this.nLastFishing = (fished - now) * 1000;
    this.nCreatTime = created * 1000;
    this.strCreatTime = TimeUtils.getTimeFormatOnlyDate(TimeUtils.trans2ServerTime(created) * 1000);
    this.bTempOff = false;
    AnimateManager.bAdjutant(this.nAdjutant === 1);

    if (this.nVIPLv) {
      const card = new PropUsingData();
      card.nType = this.nVIPLv;
      card.nRestTime = this.nVIPTime;
      card.strEndTime = TimeUtils.getTimeFormat(this.nServerTime + this.nVIPTime * 1000);
      this.dictTimerProp[card.nType] = card;
    }
    return this.nServerTime;
  }

  /** Sets what the property lock protects: exactly what is named and true. */
  updateProtection(flags: Partial<Record<Protection, boolean | number>>): void {
    for (const name of PROTECTIONS) this[name] = !!flags[name];
    this.bProtected = PROTECTIONS.some((name) => this[name]);
  }

  /** Whether a command must be confirmed with the lock password first. */
  checkUserPassword(commandId: number): boolean {
    return !this.bTempOff && PROTECTIONS.some((name) => this[name] && (GUARDED[name] as readonly number[]).includes(commandId));
  }

  /**
   * Before a resumed connection, when everything is asked for again: a countdown that stayed would run twice and ask
   * for its completion twice.
   */
  clearBeforeResume(): void {
    this.nTreasureAtkUp = this.nTreasureWitUp = this.nTreasurePowUp = this.nTreasureCmdUp = 0;
    this.nTreasureScienceUp = this.nTreasureArmyUp = this.nTreasureSowarUp = this.nTreasureBuildUp = 0;
    this.objCity.clear();
    this.clearCityTimers();
    this.dictTimerProp = {};
    this.arrTimerScience = [];
    this.dictTimerHorseSpecialEquip = {};
    this.arrTimerUnionScience = [];
    this.arrTimerGeneral = [];
    this.dictTimerHorse = {};
    this.arrCollectEvents = [];
    this.infoRedName.endRedName();
  }

  /** Ends the countdowns that belong to the city that the player leaves. */
  clearCityTimers(): void {
    this.dictTimerCommand = [];
    this.arrTimerEnlist = [];
    this.arrTimerGarrisons = [];
    this.dictTimerForge = {};
    this.dictForgingType = {};
    this.arrTimerEvents = [];
  }
});
