import { BuildingArrModel } from '../../../models/BuildingArrModel';
import { BuildingBaseInfoWnd } from '../../inside/views/BuildingBaseInfoWnd';
import type { ProduceBuildingView } from './ProduceBuildingView';

/** A workshop, in which equipment is made by the book. */
export abstract class ProduceBuildingWnd extends BuildingBaseInfoWnd {
  declare _produceBuildingView: ProduceBuildingView;
  protected readonly tabs = [['Widget_BlendBuilding_blend_btn', '_produceBuildingView']] as const;
  protected abstract readonly scienceType: number;

  protected override update(): void {
    super.update();
    const { landId, type: buildingType } = this._data;
    const buildingLevel = BuildingArrModel.getInstance().dictBuildings[landId]?.nLevel ?? 0;
    this._produceBuildingView.init({ buildingType, buildingLevel, scienceType: this.scienceType });
  }

  /** Whoever comes to the counter finds it empty. */
  protected override showTab(index: number): void {
    super.showTab(index);
    this._produceBuildingView.refreshView();
  }
}
