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
export class UserInfoModel {
  static nId = 0;
  static strUserName = '';
  static strNickName = '';
  static nLevel = 0;
  static nPic = 0;
  static nSex = 0;
  static nLogCount = 0;
  static nCreatTime = 0;
  static strCreatTime = '';

  /** Repute, on which the player's rank and many features depend. */
  static nMark = 0;
  static nRanking = 0;
  /** One of the `USER_STATE_` constants. */
  static nState = 0;
  static infoRedName = new RedNameData();

  /** Ingots, the paid currency. */
  static nMoney = 0;
  static nIOSMoney = 0;
  static nAndroidMoney = 0;
  /** Gift money. */
  static nPresent = 0;
  /** Points won in contests. */
  static nFieldMark = 0;

  static strUnionName = '';
  /** -1 after leaving an alliance. */
  static nUnionId = 0;
  /** The player's rank in it: 1 leader, 4 ordinary member, 0 none. */
  static nUnionLv = 0;
  static nAllianceCreateNum = 0;

  /** The server's clock at login, in milliseconds. */
  static nServerTime = 0;
  /** Seconds by which the server's wall clock lies behind universal time; negative east of it. */
  static nServerZone = 0;
  /** The last fishing in milliseconds from the login, so usually negative. */
  static nLastFishing = 0;

  /** The item type of the membership card in effect, 0 for none. */
  static nVIPLv = 0;
  static nVIPTime = 0;
  /** 1 when adjutants join battles. */
  static nAdjutant = 0;
  /** Free draws of the equipment master taken today. */
  static nFreeMasterNum = 0;
  static nTownGen = 0;
  static nMapNPCLevel = 0;
  static nLastField = 0;
  static nTown = 0;

  // What the player's treasures add, in all.
  static nTreasureAtkUp = 0;
  static nTreasureWitUp = 0;
  static nTreasurePowUp = 0;
  static nTreasureCmdUp = 0;
  static nTreasureQukUp = 0;
  static nTreasureScienceUp = 0;
  static nTreasureArmyUp = 0;
  static nTreasureSowarUp = 0;
  static nTreasureBuildUp = 0;

  /** The city on the screen. */
  static objCity = new CityInfo();
  /** The cell in the middle of the map view, -1 until the map is shown. */
  static nXCenter = -1;
  static nYCenter = -1;
  /** `MAPINDEX_CHINA` or `MAPINDEX_ROMA`. */
  static nMapIndex = 0;
  /** "battle" while the scene of a battle instance is open. */
  static battleType = '';

  /** The next result of a robbery was fought with adjutants. */
  static bAdjutant = false;
  static n30Days = false;
  static bNewerWorking = false;
  static bStopTime = false;

  // The property lock: a password is set, something is protected, protection rests until the next login.
  static bSetted = false;
  static bProtected = false;
  static bTempOff = false;
  static bCityDestory = false;
  static bBuildingDestory = false;
  static bGeneralDismiss = false;
  static bSoldierDismiss = false;
  static bHorseDrop = false;
  static bUnionLeave = false;
  static bEquipmentDrop = false;
  static bPropDrop = false;
  static bTrade = false;
  static bMarket = false;
  static bReportDelect = false;
  static bMailDelect = false;
  static bSkillTieOff = false;
  static bPetTieOff = false;

  /** Timed items by item type. */
  static dictTimerProp: Record<number, PropUsingData> = {};
  static arrTimerScience: ScienceData[] = [];
  /** God equipment that is being upgraded, by id. */
  static dictTimerHorseSpecialEquip: Record<number, WingEquipData> = {};
  static arrTimerUnionScience: Union_ScienceData[] = [];
  static arrTimerGeneral: GeneralData[] = [];
  /** Horses in training, by id. */
  static dictTimerHorse: Record<number, HorseData> = {};
  static arrTimerEvents: EventData[] = [];
  static arrCollectEvents: CollectEventData[] = [];

  // The current city's.
  static dictTimerCommand: BuildingLandData[] = [];
  static arrTimerEnlist: EnlistData[] = [];
  static arrTimerGarrisons: EventGarrison[] = [];
  /** A queue for each kind of forge, and the kind of each job by its id. */
  static dictTimerForge: Record<number, ForgeData[]> = {};
  static dictForgingType: Record<number, number> = {};

  /** Takes the player from the login reply; gives the server's time as `nServerTime` keeps it. */
  static update(reply: UserInfoReply): number {
    if (reply.nId !== this.nId) this.nXCenter = this.nYCenter = -1;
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
  static updateProtection(flags: Partial<Record<Protection, boolean | number>>): void {
    for (const name of PROTECTIONS) this[name] = !!flags[name];
    this.bProtected = PROTECTIONS.some((name) => this[name]);
  }

  /** Whether a command must be confirmed with the lock password first. */
  static checkUserPassword(commandId: number): boolean {
    return !this.bTempOff && PROTECTIONS.some((name) => this[name] && (GUARDED[name] as readonly number[]).includes(commandId));
  }

  /**
   * Before a resumed connection, when everything is asked for again: a countdown that stayed would run twice and ask
   * for its completion twice.
   */
  static clearBeforeResume(): void {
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
  static clearCityTimers(): void {
    this.dictTimerCommand = [];
    this.arrTimerEnlist = [];
    this.arrTimerGarrisons = [];
    this.dictTimerForge = {};
    this.dictForgingType = {};
    this.arrTimerEvents = [];
  }
}
