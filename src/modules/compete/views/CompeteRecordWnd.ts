import { NormalWnd } from '../../../core/NormalWnd';
import type { List } from '../../../platform/controls/List';
import { arena } from '../arena';
import type { Contest } from '../contest';
import type { Ranked } from '../ContestDataCache';
import type { Placing } from './CompeteRecordItem';

/** The places that are told. */
const PLACES = [1, 2, 4, 8, 16];

/** Who has won which place and prize. */
export class CompeteRecordWnd extends NormalWnd<readonly Ranked[]> {
  declare _list: List<Placing>;
  protected readonly contest: Contest = arena;

  protected override updateWindow(ranking: readonly Ranked[]): void {
    const { cache } = this.contest;
    const rows = PLACES.map((place) => ({
      place, prize: cache.getCompetePropTypeByTitle(place), prizeName: cache.getCompetePropByTitle(place),
      lords: ranking.filter(({ nRank }) => nRank === place).map(({ strName, nMark }) => `${strName}(${nMark})`),
    }));
    this._list.dataProvider = rows.filter(({ lords }) => lords.length);
  }
}
