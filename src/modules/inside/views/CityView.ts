import { listen } from '../../../core/listen';
import { StageManager } from '../../../core/StageManager';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import type { Group } from '../../../platform/controls/Group';
import { Component } from '../../../platform/display/Component';
import { onPhone } from '../../../platform/host';
import { OperatorEventType } from '../../operator/OperatorEventType';
import { InsideEventType } from '../InsideEventType';
import { BuildingLand } from './BuildingLand';
import { VeilLand } from './VeilLand';

/** On a wider phone the whole city is shown at once. */
const WIDE = 1152;
const WHOLE = 0.76;

const CHANGES = [
  InsideEventType.NET_COMM_BUILDINGINFO_REPLAY, InsideEventType.NET_COMM_NEWBUILDING_REPLAY, InsideEventType.NET_COMM_NEWCOMPLETE_REPLAY,
  InsideEventType.NET_COMM_UPGRADEBUILDING_REPLAY, InsideEventType.NET_COMM_DISMANTLEBUILDING_REPLAY, InsideEventType.NET_COMM_BUILTSPEEDUP_REPLAY,
  InsideEventType.NET_COMM_BUILTCANCEL_REPLAY, InsideEventType.NET_COMM_BUILDING_EXCHANGE_REPLAY,
];

/** The lands of the current city with what is built on them: those inside the walls, or those outside. */
export abstract class CityView extends Component {
  declare base: Group;
  declare buildingLandGroup: Group;
  declare veinLandGroup: Group;

  /** In the order of their ids. */
  protected readonly lands: BuildingLand[] = [];
  protected abstract readonly firstLand: number;
  /** The pictures of free lands. */
  protected abstract readonly freeLands: readonly string[];

  constructor() {
    super();
    for (const change of CHANGES) listen(this, change, this.refreshView);
    listen(this, OperatorEventType.OPERATOR_REFRESH_LV, this.refreshLv);
    this.on('added', this.refreshView, this);
  }

  protected override childrenCreated(): void {
    for (const land of this.buildingLandGroup.children) {
      if (!(land instanceof BuildingLand)) continue;
      const number = Number(/\d+$/.exec(land.element.dataset.part ?? ''));
      land.landId = this.firstLand + number - 1;
      land.freeLand = this.freeLands[number % this.freeLands.length];
      this.lands[number - 1] = land;
      const veil = new VeilLand();
      veil.x = land.x;
      veil.y = land.y + VeilLand.H;
      land.setVeilLayer(this.veinLandGroup.addChild(veil));
    }
  }

  refreshView(): void {
    this.fit();
    const free = new Set(this.lands);
    for (const building of BuildingArrModel.getInstance().arrBuildings) {
      const land = this.lands[building.nLandId - this.firstLand];
      land?.update(building);
      free.delete(land);
    }
    for (const land of free) land.update();
  }

  refreshLv(): void {
    for (const land of this.lands) land.refreshLv();
  }

  private fit(): void {
    const [width] = StageManager.instance.gameViewSize;
    if (!onPhone() || width <= WIDE) return;
    const scale = width / WIDE;
    this.base.scaleX = this.base.scaleY = scale * WHOLE;
    this.width = width;
    this.height = StageManager.STAGE_MAX_HEIGHT * scale;
  }
}
