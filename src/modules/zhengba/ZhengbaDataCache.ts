import { onePerLord } from '../../core/single';
import { Detachment } from '../../models/duty';
import { GlobalConfig } from '../../rules/GlobalConfig';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { ForceCityVo } from './ForceCityVo';
import type { ForceLobbyVo } from './ForceLobbyVo';
import type { ForceRoomVo } from './ForceRoomVo';

export class ZhengbaDataCache {
  static get instance(): ZhengbaDataCache {
    return onePerLord(this);
  }

  /** The player opened the room. */
  isOwner = false;
  strCaptain = '';
  /** The city whose lobby is shown. */
  lobbyForceId = 0;
  forceCitys: Record<number, ForceCityVo> = {};
  forceLobbys: Record<number, ForceLobbyVo> = {};
  /** By the player's name. */
  forceRoom = new Map<string, ForceRoomVo>();
  /** The player's generals in the room. */
  readonly away = new Detachment();
  private imageMap?: Record<string, string>;

  /** A city is drawn by the item that it gives. */
  getForceImageById(id: number): string {
    this.imageMap ??= JSON.parse(GlobalConfig.instance.getIniInfo('forcePropToImage') ?? '{}') as Record<string, string>;
    return `battle_${this.imageMap[Ini_Rules.ruleTaskForceDict[id]?.nProp._ ?? ''] ?? ''}`;
  }

  /** The connection was lost, and with it the place in a room. */
  clear(): void {
    this.forceRoom = new Map();
    this.away.forget();
  }
}
