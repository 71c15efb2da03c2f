import type { CommandName } from '../../src/net/messages.ts';
import { later } from './clock.ts';
import { renames, type Given, type Player } from './player.ts';

/** What players look at. Whoever has asked for something sees it change. */
export class Shown {
  private readonly looked = new Map<Player, Map<CommandName, () => void>>();

  show<N extends CommandName, R extends Given<N>>(player: Player, list: N, look: () => R): R {
    if (!this.looked.has(player)) this.looked.set(player, new Map());
    this.looked.get(player)!.set(list, () => player.push(list, look()));
    return look();
  }

  /** He looks at something else now. */
  hide(player: Player, list: CommandName): void {
    this.looked.get(player)?.delete(list);
  }

  /** Something has changed for whoever is `concerned`. */
  renew(concerned: (player: Player) => boolean): void {
    for (const [player, lists] of this.looked) if (!player.isAway?.() && concerned(player)) for (const tell of lists.values()) tell();
  }
}

/** Lists that only change for whoever has them open when a lord or a city takes another name. */
export const names = new Shown();
/** Whoever has renamed something has his reply first. */
export const tellNames = (): void => later(0, () => names.renew(() => true));
renames.add(tellNames);
