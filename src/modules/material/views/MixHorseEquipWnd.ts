import type { MixHorseEquipView } from './MixHorseEquipView';
import { MixEquipWnd } from './MixEquipWnd';

/** The furnace for what horses wear. */
export class MixHorseEquipWnd extends MixEquipWnd {
  declare _mixHorseEquipView: MixHorseEquipView;
  protected override readonly tabs: readonly [key: string, part: string][] = [['Widget_BlendBuilding_blend_btn', '_mixHorseEquipView']];

  protected override get view(): MixHorseEquipView {
    return this._mixHorseEquipView;
  }
}
