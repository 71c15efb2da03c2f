import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { LearntItem } from './LearntItem';

/** A skill is a sewn book. */
export class GeneralSkillItem extends LearntItem {
  protected static override readonly css: string = 'd t c manual';
  declare _imgSkill: PictureFrame;
  protected readonly talent = 'skill';
  protected readonly nothing = 'dlg_empty_skill';
  protected readonly away = 'Widget_EqiupSkillItem_3';
  protected readonly types = ['zhuSkill', 'fuSkill'] as const;

  protected get image(): PictureFrame {
    return this._imgSkill;
  }
}
