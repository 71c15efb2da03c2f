import { WndUtils } from '../../core/WndUtils';
import type { Asked, RequestName } from '../../net/messages';
import { WorldmapEventType } from './WorldmapEventType';
import { WorldmapWinType } from './WorldmapWinType';

/** What the player chooses for a battle. */
export interface Army {
  gens: number[];
  inspire: number;
  /** The type of the general in front. */
  image: number;
  secondCityId: number;
}

/** Has the player choose who goes to a battle that is not fought on the map, and then makes the request that the army is for. */
export function muster<N extends RequestName>(event: N, param: RequestName extends N ? object : Omit<Asked<N>, keyof Army>): void {
  WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.BATTLE_CAMPAIGNWND, { event, param });
}
