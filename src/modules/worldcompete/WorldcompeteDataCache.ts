import { ServerConfig } from '../../core/ServerConfig';
import { onePerLord } from '../../core/single';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { ContestDataCache } from '../compete/ContestDataCache';
import { isSignUpOpen } from '../compete/signUp';

export class WorldcompeteDataCache extends ContestDataCache {
  static get instance(): WorldcompeteDataCache {
    return onePerLord(this);
  }

  static readonly TALISMANS = 10;

  protected readonly prizes = 'crossProp';

  /** What the server says when the player joins. Who came by a reservation goes by the name in the list of servers. */
  myServerName = ServerConfig.instance.currentSelectedServer?.name ?? '';

  /** Fighters are named by server and player, joined by an underscore. */
  crossCompeteName(name: string): string {
    return name.slice(name.indexOf('_') + 1);
  }

  override get ownName(): string {
    return this.myServerName ? `${this.myServerName}_${UserInfoModel.strNickName}` : UserInfoModel.strNickName;
  }

  override shortName(name: string): string {
    return this.crossCompeteName(name);
  }

  isWorldComepeteOpen(): boolean {
    return isSignUpOpen(Object.values(Ini_Rules.ruleCrossServerCompeteDict));
  }

  getWorldCompetePropByTitle(title: number): string {
    return this.getCompetePropByTitle(title);
  }
}
