import { UserInfoModel } from '../../models/UserInfoModel';
import { GlobalConfig } from '../../rules/GlobalConfig';
import { itemName } from '../../rules/names';

/** An army that takes part, one that goes on to the next round, and a place at the end: 1, 2, 4, 8, 16 or 32. */
export interface Entrant { strName: string; nType: number; nArms: number }
export type Winner = Pick<Entrant, 'strName' | 'nArms'>;
export interface Ranked { nRank: number; strName: string; nMark: number }

/** What the two knockouts have in common: where the player stands, and what the places win. */
export abstract class ContestDataCache {
  static readonly UNOPENDED = -1;
  static readonly OPEND = 10;
  static readonly FIGHTING = 11;
  static readonly ENTER_LATER = 12;

  // The rounds.
  static readonly SIXTEENTH = 1;
  static readonly EIGHTH = 2;
  static readonly FOURTH = 3;
  static readonly SECOND = 4;
  static readonly FIRST = 5;

  watchSports = false;
  joinSports = false;
  /** His army was there before him, and stays when he goes. */
  isVisitor = false;
  /** The fights have begun, and the ranking has not come yet. */
  isStart = false;
  isStarting = false;
  /** The player is among those who fight. */
  isInTeams = false;
  /** The generals whom he sent. */
  gens: number[] = [];
  /** Milliseconds until the ranking is shown. */
  showRankDelay = 15000;
  rankingData: object | null = null;

  /** The name under which the player takes part. */
  get ownName(): string {
    return UserInfoModel.strNickName;
  }

  isOwn(name: string): boolean {
    return name === this.ownName;
  }

  /** A name as everybody reads it. */
  shortName(name: string): string {
    return name;
  }

  /** The visit is over: the player neither takes part nor watches. */
  leave(): void {
    Object.assign(this, { watchSports: false, joinSports: false, isVisitor: false, isStart: false, isStarting: false, showRankDelay: 15000 });
  }

  /** The setting that names the items. */
  protected abstract readonly prizes: string;

  /** The item for a final place: 1, 2, 4, 8, 16 or 32. */
  getCompetePropTypeByTitle(title: number): number {
    const props = JSON.parse(GlobalConfig.instance.getIniInfo(this.prizes) ?? '{}') as Record<number, number | string>;
    return Number(props[title]);
  }

  getCompetePropByTitle(title: number): string {
    return itemName(this.getCompetePropTypeByTitle(title));
  }
}
