import type { Group } from '../../../platform/controls/Group';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import type { Workshop } from '../../../ui/effects/Workshop';
import { BuildingBaseInfoWnd } from '../../inside/views/BuildingBaseInfoWnd';
import type { MixEquipView } from './MixEquipView';

/** The furnace in which equipment is melted into better equipment. */
export class MixEquipWnd extends BuildingBaseInfoWnd {
  declare smithy: Group;
  declare workshop: Workshop;
  declare _mixEquipView: MixEquipView;
  protected readonly tabs: readonly [key: string, part: string][] = [['Widget_BlendBuilding_blend_btn', '_mixEquipView']];

  protected get view(): MixEquipView {
    return this._mixEquipView;
  }

  protected override initView(): void {
    super.initView();
    this.view.forged = () => this.workshop.strike(1);
  }

  protected override showTab(index: number): void {
    super.showTab(index);
    this.update();
    if (index) this.view._buildingLv = BuildingArrModel.getInstance().dictBuildings[this._data.landId]?.nLevel ?? 0;
  }

  /** The work is done in the smithy behind the house. */
  protected override update(): void {
    super.update();
    this.smithy.visible = this.view.visible;
    if (!this.view.visible) return;
    this._basePart.building = '';
    this._basePart.person = 0;
  }
}
