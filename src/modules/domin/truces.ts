import { WndUtils } from '../../core/WndUtils';
import { TRUCES } from '../../rules/limits';
import { PropEventType } from '../prop/PropEventType';
import { PropWinType } from '../prop/PropWinType';
import type { ItemChoice } from '../prop/useItem';
import { DominDataCache } from './DominDataCache';

const choose = (items: readonly number[], choice: Omit<ItemChoice, 'type'>): void =>
  WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.PropConsume_Wnd, { arrs: items.map((type) => ({ type, ...choice })) });

/** Lets the player choose what buys one of his cities peace. */
export const chooseTruce = (level: number): void =>
  choose(TRUCES, { command: 'NET_COMM_DOMINATE_WORLD_NO_WAR', id: level });

/** The same for all of them. */
export const chooseTruces = (): void =>
  choose(DominDataCache.instance.myDominCity.length ? TRUCES : TRUCES.slice(1), { command: 'NET_COMM_DOMINATE_WORLD_ALL_NO_WAR', id: 0 });
