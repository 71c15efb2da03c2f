import type { EventName } from '../../core/GEventDispatcher';
import type { WinType } from '../../core/UIParam';
import type { RequestName, RequestWith } from '../../net/messages';
import type { ContestDataCache, Entrant, Ranked, Winner } from './ContestDataCache';
import type { Stage } from './signUp';
import type { CompeteRecordWnd } from './views/CompeteRecordWnd';
import type { CompeteSpeakWnd } from './views/CompeteSpeakWnd';

/** What differs between the army arena and the contest of all servers; their views are the same. */
export interface Contest {
  readonly cache: ContestDataCache;
  /** How far the contest of a moment is, now if no other is given. */
  now(time?: number): Stage | undefined;
  /** Its open event, and the windows that it opens. */
  readonly windows: { readonly open: string; readonly speech: WinType<CompeteSpeakWnd>; readonly record: WinType<CompeteRecordWnd> };
  readonly events: {
    readonly join: RequestName;
    readonly watch: RequestWith<object>;
    readonly leave: RequestWith<object>;
    readonly stopWatching: RequestWith<object>;
    readonly joined: EventName<[result: number, entrants: Entrant[], gens: number[]]>;
    readonly watching: EventName<[entrants: Entrant[]]>;
    readonly came: EventName<[entrant: Entrant]>;
    readonly went: EventName<[name: string]>;
    readonly bracket: EventName<[names: string[]]>;
    readonly round: EventName<[winners: Winner[]]>;
    readonly ranking: EventName<[ranking: Ranked[]]>;
    readonly cancelled: EventName<[]>;
    readonly left: EventName<[]>;
  };
  /** Where those who have come wait: rows and columns of places 80 apart, and the first of them. */
  readonly grid: { readonly rows: number; readonly cols: number; readonly toLeft: number; readonly toTop: number };
  /** Under which of OrderDefine's kinds places are reserved. */
  readonly reservation: number;
  /** Talismans that it costs to watch. */
  readonly talismans: number;
  /** Keys of its texts. */
  readonly words: Readonly<Record<
    'name' | 'unopened' | 'signUp' | 'late' | 'tooLate' | 'rules' | 'join' | 'watch' | 'joined' | 'paid' | 'came' | 'went' | 'begins' | 'champion' | 'cancelled' | 'welcome' | 'final', string
  >>;
  /** Whether the player may send an army; if not, he is told why. */
  mayJoin(): boolean;
  /** What the request to join carries beside the army. */
  readonly order: Readonly<Record<string, unknown>>;
}

/** What an entry costs, by the player's repute. */
export const entryFee = (repute: number): number => (repute < 1e8 ? Math.min(Math.floor(0.01 * repute + 50000), 1e6) : 1e6);
