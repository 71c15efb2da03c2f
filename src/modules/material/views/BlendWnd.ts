import { BuildingBaseInfoWnd, type Opening } from '../../inside/views/BuildingBaseInfoWnd';
import type { BlendBuilding } from './BlendBuilding';

/** A house in which things are blended into better ones. */
export abstract class BlendWnd extends BuildingBaseInfoWnd {
  declare _blendBuilding: BlendBuilding;
  protected readonly tabs = [['Widget_BlendBuilding_blend_btn', '_blendBuilding']] as const;
  /** How many of a thing go into a blend; the third may be another. */
  protected abstract readonly meterialNum: number;

  protected override updateWindow(data: Opening): void {
    super.updateWindow(data);
    this._blendBuilding.init(data.type, this.meterialNum);
  }
}
