import type { EventName } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import type { InsideFrame } from '../../../ui/controls/InsideFrame';
import { InsideEventType } from '../InsideEventType';
import type { BuildingInfoView, Site } from './BuildingInfoView';

/** The window of a building: one stands in it before its keeper. It closes when the building is gone. */
export abstract class BuildingWnd<D extends Site = Site> extends NormalWnd<D> {
  declare protected _basePart: InsideFrame;
  declare infoGroup: BuildingInfoView;

  protected override initView(): void {
    super.initView();
    const changes: EventName<[nDBId: number]>[] = [
      InsideEventType.NET_COMM_NEWCOMPLETE_REPLAY, InsideEventType.NET_COMM_UPGRADEBUILDING_REPLAY,
      InsideEventType.NET_COMM_BUILTSPEEDUP_REPLAY, InsideEventType.NET_COMM_BUILTCANCEL_REPLAY,
    ];
    for (const event of changes) this.listen(event, (id) => id === this._data.nDBId && this.onChange());
    this.listen(InsideEventType.NET_COMM_SOURCEINFO_REPLAY, this.update);
    this.infoGroup.on('leave', () => this.close());
  }

  private onChange(): void {
    if (BuildingArrModel.getInstance().getBuildingById(this._data.nDBId)) this.update();
    else this.close();
  }

  protected override updateWindow(_data: D): void {
    this.update();
  }

  protected update(): void {
    const { landId, type } = this._data;
    const land = BuildingArrModel.getInstance().dictBuildings[landId];
    const rule = Ini_Rules.ruleBuilding[type];
    this._title!.text = rule?.strName ?? '';
    this._basePart.building = type;
    this.showKeeper(rule?.nGenPic ?? 0);
    this._basePart.level = land?.nLevel ?? 0;
    this.infoGroup.update(this._data);
  }

  /** Whoever receives the player in this house. */
  protected showKeeper(person: number): void {
    this._basePart.person = person;
  }
}
