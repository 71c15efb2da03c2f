import { setTimeout } from 'node:timers/promises';
import { now } from './clock.ts';
import { isCompany } from './company.ts';
import { renames, type Player } from './player.ts';

/** So it stands in the list of servers, and before its lords' names where those of all servers meet. */
export const SERVER_NAME = '建安一区';

/** No name is longer. */
export const LONGEST_NAME = 50;
export const isName = (text: string): boolean => text.trim().length > 0 && text.length <= LONGEST_NAME;

interface Account {
  /** The digest that the client sends in place of the password. */
  password: string;
  player?: Player;
}

/** What a new lord chooses. */
export type Role = Pick<Player, 'nickname' | 'cityname' | 'picture' | 'sex' | 'province' | 'firstGeneral'>;

/** So many milliseconds after a wrong password the next one from there is looked at. */
const PAUSE = 1000;

/** Everybody who has registered since the server was started. */
export class Accounts {
  private accounts = new Map<string, Account>();
  private players = new Map<number, Player>();
  /** Until when nobody listens to an address that has guessed the password of an account wrong. Others at that address may come in. */
  private readonly pauses = new Map<string, number>();

  register(name: string, password: string): boolean {
    if (!isName(name) || !password || this.accounts.has(name)) return false;
    this.accounts.set(name, { password });
    return true;
  }

  /** The account, if the password is right. */
  check(name: string, password: string): Account | undefined {
    const account = this.accounts.get(name);
    return account?.password === password ? account : undefined;
  }

  /** The same for somebody who may be guessing: after a mistake, however many ask from there, one is heard at a time. */
  async login(name: string, password: string, address = ''): Promise<Account | undefined> {
    const from = `${address} ${name}`;
    while (Date.now() < (this.pauses.get(from) ?? 0)) await setTimeout(PAUSE / 10, undefined, { ref: false });
    this.pauses.delete(from);
    const account = this.check(name, password);
    if (!account && this.accounts.has(name)) this.pauses.set(from, Date.now() + PAUSE);
    return account;
  }

  createRole(name: string, password: string, role: Role): boolean {
    const account = this.check(name, password);
    if (!account || account.player || !isName(role.cityname) || !this.isFree(role.nickname)) return false;
    const player: Player = { id: this.players.size + 1, account: name, ...role, created: now(), logins: 0, push: () => {} };
    account.player = player;
    this.players.set(player.id, player);
    return true;
  }

  /** Whether a lord may call himself so: nobody else does, and none of the computer's lords. */
  isFree(nickname: string): boolean {
    return isName(nickname) && !isCompany(nickname) && !this.byNickname(nickname);
  }

  rename(player: Player, nickname: string): void {
    const from = player.nickname;
    player.nickname = nickname;
    for (const hear of renames) hear(from, nickname, this.lords);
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
