import { onePerLogin } from '../../core/single';
import { GlobalConfig } from '../../rules/GlobalConfig';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { RoomDataCache } from '../../ui/room/RoomDataCache';
import type { ForceCityVo } from './ForceCityVo';
import type { ForceLobbyVo } from './ForceLobbyVo';
import type { ForceRoomVo } from './ForceRoomVo';

export class ZhengbaDataCache extends RoomDataCache<ForceRoomVo> {
  static get instance(): ZhengbaDataCache {
    return onePerLogin(this);
  }

  /** The city whose lobby is shown. */
  lobbyForceId = 0;
  forceCitys: Record<number, ForceCityVo> = {};
  forceLobbys: Record<number, ForceLobbyVo> = {};
  private imageMap?: Record<string, string>;

  get forceRoom(): ReadonlyMap<string, ForceRoomVo> {
    return this.members;
  }

  /** A city is drawn by the item that it gives. */
  getForceImageById(id: number): string {
    this.imageMap ??= JSON.parse(GlobalConfig.instance.getIniInfo('forcePropToImage') ?? '{}') as Record<string, string>;
    return `battle_${this.imageMap[Ini_Rules.ruleTaskForceDict[id]?.nProp._ ?? ''] ?? ''}`;
  }
}
