import { onePerLogin } from '../core/single';
import { Logger } from '../platform/Logger';
import { WorldTimer } from '../core/WorldTimer';
import { storage } from '../platform/storage';
import { mostLands } from '../rules/limits';
import { sentence } from '../rules/LangPack2';
import { UserInfoModel } from './UserInfoModel';

/** A place that the player holds as a lord. */
export interface LordsCity {
  nXpos: number;
  nYpos: number;
  /** The last tribute, in seconds since the epoch. */
  nCollectTime: number;
  /** 0 an NPC city, 1 another player's city, 2 a farming plot, -1 while nobody has told. */
  nPosType: number;
  strCityName: string;
  strCityUser?: string;
  nLordsUid?: number;
  nLordsName?: string;
  nLordsFlagName?: string;
  nLordsFlagColor?: number;
  nLordsFlagPic?: number;
  nLordsArm?: number;
  nIsNpc?: number;
}

/** Replies tell more or less of a place. */
type LordsNews = Partial<LordsCity> & Pick<LordsCity, 'nXpos' | 'nYpos' | 'nCollectTime'>;

type Series = 'king' | 'fight' | 'hold';

const TRIBUTE_SECONDS = 7200;
const FIRST_PICTURE = 57;
const PICTURES = [20, 4, 26, 25, 7, 8, 58, 57];

const key = (x: number, y: number): string => `${x}_${y}`;

/** What the player holds on the world map as a lord, and the hints that his victories bring. */
export class LordsArrModel {
  static get instance(): LordsArrModel {
    return onePerLogin(this);
  }

  /** Hints in each series. */
  readonly MAXTALKINDEX = 12;

  cityArr: LordsCity[] = [];
  cityInfoDict: Record<string, LordsCity> = {};
  /** The player's own cities that another lord holds. */
  cityRelieveDict: Record<string, LordsCity> = {};

  setData(list: readonly LordsNews[]): void {
    this.updateData(list);
  }

  /** Takes up new places; of those held already only the tribute's time is news. An empty list means that nothing is held. */
  updateData(list: readonly LordsNews[]): void {
    if (!list.length) {
      this.cityArr = [];
      this.cityInfoDict = {};
    }
    for (const city of list) {
      const held = this.cityInfoDict[key(city.nXpos, city.nYpos)];
      if (held) held.nCollectTime = city.nCollectTime;
      else this.add({ nPosType: -1, strCityName: '', ...city });
    }
  }

  clear(): void {
    this.updateData([]);
    this.cityRelieveDict = {};
  }

  moveData(x: number, y: number, newX: number, newY: number): void {
    const city = this.cityInfoDict[key(x, y)];
    if (!city) return Logger.warn(`The player holds nothing at ${x},${y}`);
    this.removeData(x, y);
    this.add({ ...city, nXpos: newX, nYpos: newY });
  }

  removeData(x: number, y: number): void {
    const city = this.cityInfoDict[key(x, y)];
    if (!city) return;
    delete this.cityInfoDict[key(x, y)];
    this.cityArr = this.cityArr.filter((c) => c !== city);
  }

  updateRelieve(city: LordsCity): void {
    this.cityRelieveDict[key(city.nXpos, city.nYpos)] = city;
  }

  removeRelieve(x: number, y: number): void {
    delete this.cityRelieveDict[key(x, y)];
  }

  /** Whether the tribute there is due again. */
  isCanCollect(x: number, y: number): boolean {
    const city = this.cityInfoDict[key(x, y)];
    return !!city && Math.floor(WorldTimer.seconds) - city.nCollectTime > TRIBUTE_SECONDS;
  }

  isMyLordsNpc(x: number, y: number): boolean {
    return this.cityInfoDict[key(x, y)]?.nPosType === 0;
  }

  isMyLordsPlayer(x: number, y: number): boolean {
    return this.cityInfoDict[key(x, y)]?.nPosType === 1;
  }

  isMyTuntian(x: number, y: number): boolean {
    return this.cityInfoDict[key(x, y)]?.nPosType === 2;
  }

  getMyNpcNum(): number {
    return this.count(0);
  }

  getMyPlayerNum(): number {
    return this.count(1);
  }

  getMyTuntianNum(): number {
    return this.count(2);
  }

  /** The most players' cities that the player may hold; gold cards raise it. */
  getMyPlayMaxNum(): number {
    return mostLands(hasCard)[1];
  }

  getMyNpcMaxNum(): number {
    return mostLands(hasCard)[0];
  }

  // The hints of a series follow one another, and a player goes on where he stopped. The picture is asked for first.

  getKingMsg(): string {
    return this.say('king', this.kingTalkIndex);
  }

  /** The first hint is for a victory only. */
  getFightMsg(win: number): string {
    return this.say('fight', win === 0 && this.fightTalkIndex === 1 ? 2 : this.fightTalkIndex);
  }

  getHoldMsg(): string {
    return this.say('hold', this.holdTalkIndex);
  }

  getKingPic(): number {
    return picture(this.kingTalkIndex);
  }

  getFightPic(): number {
    return picture(this.fightTalkIndex);
  }

  getHoldPic(): number {
    return picture(this.holdTalkIndex);
  }

  get kingTalkIndex(): number {
    return this.position('king');
  }

  get fightTalkIndex(): number {
    return this.position('fight');
  }

  get holdTalkIndex(): number {
    return this.position('hold');
  }

  private add(city: LordsCity): void {
    this.cityArr.push(city);
    this.cityInfoDict[key(city.nXpos, city.nYpos)] = city;
  }

  private count(type: number): number {
    return this.cityArr.filter((city) => city.nPosType === type).length;
  }

  private position(series: Series): number {
    const stored = Number(storage.get(place(series)));
    return Number.isInteger(stored) && stored >= 1 && stored <= this.MAXTALKINDEX ? stored : 1;
  }

  private say(series: Series, position: number): string {
    storage.set(place(series), String((position % this.MAXTALKINDEX) + 1));
    return sentence(`${series}_msg_${position}`);
  }
}

const place = (series: Series): string => `${UserInfoModel.nId}Lords_${series}TalkIndex`;

function picture(position: number): number {
  return position === 1 ? FIRST_PICTURE : PICTURES[Math.floor(Math.random() * PICTURES.length)];
}

const hasCard = (card: number): boolean => card in UserInfoModel.dictTimerProp;
