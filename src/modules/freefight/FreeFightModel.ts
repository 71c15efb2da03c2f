import { onePerLord } from '../../core/single';
import { WorldTimer } from '../../core/WorldTimer';
import { earnPoints } from '../../models/points';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { tournamentAward } from '../../rules/contests';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { itemName } from '../../rules/names';
import { contestAt, type Phase } from '../compete/signUp';
import { TOURNAMENT_LENGTH, tournamentHour } from './hours';

export type TitleHolder = Reply<'NET_COMM_TOURNAMENT_RANK'>['arr'][number];
type Place = Reply<'NET_COMM_TOURNAMENT_RANKING'>['arr'][number];
/** A place in the final ranking, with what was counted while the player watched. */
export type RankedFighter = Place & { kills: number; straight: number; title: string; award: string };

interface Tally {
  kill: number;
  /** Armies wiped out one after the other, now and at best. */
  straight: number;
  totalStraight: number;
}

export class FreeFightModel {
  static get instance(): FreeFightModel {
    return onePerLord(this);
  }

  /** The generals whom the player sent. */
  campaignGens: readonly number[] = [];
  rankingArr: RankedFighter[] = [];
  private titles: readonly TitleHolder[] = [];

  // What belongs to one tournament alone.
  private held = '';
  /** It is over before its time. */
  isEndFight = false;
  hasOwnSupply = false;
  hasOwnChangeSide = false;
  private freeFightData = new Map<string, Tally>();

  /** How far the tournament of this hour is, and the seconds until that changes. With a new one, all that belonged to the last is forgotten. */
  follow(time = WorldTimer.getTime()): { phase: Phase; left: number } {
    const date = new Date(time);
    const nBegin = tournamentHour(date.getUTCDay(), date.getUTCHours(), Ini_Rules.ruleConfigXml.version === 'test');
    if (nBegin === undefined) return { phase: 'before', left: 0 };
    const { phase, left } = contestAt([{ nOpen: 1, nBegin, nDelay: TOURNAMENT_LENGTH }], time)!;
    if (phase !== 'before') this.begin(`${date.toISOString().slice(0, 10)} ${nBegin}`);
    return this.isEndFight ? { phase: 'before', left: 0 } : { phase, left };
  }

  private begin(tournament: string): void {
    if (tournament === this.held) return;
    this.held = tournament;
    this.isEndFight = this.hasOwnSupply = this.hasOwnChangeSide = false;
    this.freeFightData = new Map();
  }

  checkFreeFightTime(date: Date): boolean {
    return this.follow(date.getTime()).phase !== 'before';
  }

  // --- what the fights come to

  private tallyOf(name: string): Tally {
    if (!this.freeFightData.has(name)) this.freeFightData.set(name, { kill: 0, straight: 0, totalStraight: 0 });
    return this.freeFightData.get(name)!;
  }

  saveArmKillData(name: string, soldiers: number): void {
    this.tallyOf(name).kill += soldiers;
  }

  saveArmStraightData(name: string): void {
    const tally = this.tallyOf(name);
    tally.totalStraight = Math.max(++tally.straight, tally.totalStraight);
  }

  resetArmStraightData(name: string): void {
    this.tallyOf(name).straight = 0;
  }

  /** The final ranking. The player's own place brings points and an item. */
  initRanking(places: readonly Place[]): void {
    this.rankingArr = places.map((place) => {
      const { kill, totalStraight } = this.tallyOf(place.strName);
      return { ...place, kills: kill, straight: totalStraight, title: this.getTitle(place.nTitle), award: itemName(tournamentAward(place.nRank) ?? 0) };
    });
    const own = places.find(({ strName }) => strName === UserInfoModel.strNickName);
    if (!own) return;
    earnPoints(own.nMark);
    const award = tournamentAward(own.nRank);
    if (award) PropDictModel.propIncrease(award);
  }

  // --- the titles of the last tournament

  getTitle(title: number): string {
    return Ini_Rules.ruleTournamentTitleDic[title]?.strName ?? '';
  }

  initRank(holders: readonly TitleHolder[]): void {
    this.titles = holders;
  }

  getObjByTitle(title: number): TitleHolder | undefined {
    return this.titles.findLast(({ nTitle }) => nTitle === title);
  }

  /** Who bears a title; empty when nobody does. */
  getNameByTitle(title: number): string {
    return this.getObjByTitle(title)?.strName ?? '';
  }

  get ownTitle(): TitleHolder | undefined {
    return this.titles.findLast(({ strName }) => strName === UserInfoModel.strNickName);
  }
}
