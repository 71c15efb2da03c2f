import type { Picture } from '../../../platform/controls/Picture';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { LearntItem } from './LearntItem';

/** A beast stands above the clouds, its name before it. */
export class GeneralPetItem extends LearntItem {
  protected static override readonly css: string = 'd t c perch';
  declare beast: Picture;
  declare _imgPet: PictureFrame;
  protected readonly talent = 'pet';
  protected readonly nothing = 'dlg_empty_pet';
  protected readonly away = 'Widget_EqiupPetItem_3';
  protected readonly types = ['zhuPet', 'fuPet'] as const;

  protected get image(): PictureFrame {
    return this._imgPet;
  }

  protected override fill(id: number, picture: string, name: string): void {
    super.fill(id, picture, name);
    this.beast.source = id ? picture.replace('prop_', 'petRole_') : '';
  }
}
