import { now } from './clock.ts';
import { isCompany } from './company.ts';
import type { Player } from './player.ts';

interface Account {
  /** The digest that the client sends in place of the password. */
  password: string;
  player?: Player;
}

/** What a new lord chooses. */
export type Role = Pick<Player, 'nickname' | 'cityname' | 'picture' | 'sex' | 'province' | 'firstGeneral'>;

/** Everybody who has registered since the server was started. */
export class Accounts {
  private accounts = new Map<string, Account>();
  private players = new Map<number, Player>();

  register(name: string, password: string): boolean {
    if (!name || !password || this.accounts.has(name)) return false;
    this.accounts.set(name, { password });
    return true;
  }

  /** The account, if the password is right. */
  check(name: string, password: string): Account | undefined {
    const account = this.accounts.get(name);
    return account?.password === password ? account : undefined;
  }

  createRole(name: string, password: string, role: Role): boolean {
    const account = this.check(name, password);
    const isTaken = isCompany(role.nickname) || this.byNickname(role.nickname);
    if (!account || account.player || !role.nickname || !role.cityname || isTaken) return false;
    const player: Player = { id: this.players.size + 1, account: name, ...role, created: now(), logins: 0, push: () => {} };
    account.player = player;
    this.players.set(player.id, player);
    return true;
  }

  byId(id: number): Player | undefined {
    return this.players.get(id);
  }

  /** Everybody who has a city. */
  get lords(): Player[] {
    return [...this.players.values()];
  }

  byNickname(nickname: string): Player | undefined {
    return this.lords.find((player) => player.nickname === nickname);
  }
}
