import { listen } from '../../core/listen';
import { ArmyEventType } from '../../modules/army/ArmyEventType';
import { GeneralEventType } from '../../modules/general/GeneralEventType';
import { WorldmapEventType } from '../../modules/worldmap/WorldmapEventType';
import type { DisplayObject } from '../../platform/display/DisplayObject';

/** Shows anew what depends on the soldiers of the city, or on which of its generals are at home. */
export function whenArmiesChange<V extends DisplayObject>(view: V, show: (this: V) => void): void {
  const changes = [
    ArmyEventType.REFRESH_ARMY_SCENE, ArmyEventType.NET_COMM_CAMPENLISTCOMPLETE_REPLAY, ArmyEventType.NET_COMM_CAMPDISMISS_REPLAY,
    GeneralEventType.REFRESH_GENERAL_SCENE, GeneralEventType.REFRESH_GENERAL_VIEW, WorldmapEventType.NET_COMM_WARCAMPAIGNARRIVE_REPLAY,
  ];
  for (const event of changes) listen(view, event, () => show.call(view));
}
