import type { CommandName } from '../../src/net/messages.ts';
import { cellAt } from '../../src/rules/cells.ts';
import { later, soon } from './clock.ts';
import { renames, type Given, type Page, type Player } from './player.ts';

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

/** The part of the map that a page shows. */
interface View {
  player: Player;
  holds(x: number, y: number): boolean;
  look(): Given<'NET_COMM_MAPDATA'>;
}
const views = new Map<Page, View>();

/** From now on the page on which he has asked last shows that part. */
export function watchMap(player: Player, holds: View['holds'], look: View['look']): void {
  if (player.page) views.set(player.page, { player, holds, look });
}

const changed = new Set<number | Player>();
const tellOnlookers = soon(() => {
  const news = [...changed];
  changed.clear();
  for (const [page, { player, holds, look }] of views) {
    if (page.isGone()) views.delete(page);
    // One that wakes up asks anew.
    else if (!page.isAsleep?.() && news.some((what) => (typeof what === 'number' ? holds(...cellAt(what)) : what === player))) page.push('NET_COMM_MAPDATA', look());
  }
});

/** Something has changed on cells of the map, or all over it for some players. Whoever looks there is shown it anew, once for all that changes in a moment. */
export function changeMap(...news: readonly (number | Player)[]): void {
  if (!views.size) return;
  for (const what of news) changed.add(what);
  tellOnlookers();
}

/** What stands on the cells of the map. Onlookers see it come and go. */
export class Sites<T> extends Map<number, T> {
  override set(cell: number, site: T): this {
    changeMap(cell);
    return super.set(cell, site);
  }

  override delete(cell: number): boolean {
    changeMap(cell);
    return super.delete(cell);
  }
}
