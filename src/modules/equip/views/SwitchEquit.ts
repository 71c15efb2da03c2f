import { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { PictureFrame } from '../../../ui/controls/PictureFrame';
import type { Gift } from '../draws';

/** A place of the master's wheel: it turns, and stops at what he gives. */
export class SwitchEquit extends PictureFrame {
  protected static override readonly css: string = 'd frame large-gear';
  private readonly caption = this.addChild(new Label());

  constructor() {
    super();
    this.caption.look = 'beneath-slot outlined';
  }

  /** A picture in passing. */
  roll(picture: string): void {
    this.disPose();
    this.source = picture;
    this.visible = true;
  }

  setData({ good, bonus, isGreat }: Gift): void {
    this.source = good.picture;
    this.quality = good.quality ?? 0;
    this.caption.text = sentence('Equitment_Master_1', good.name, bonus);
    this.element.classList.toggle('won', isGreat);
    this.visible = true;
  }

  disPose(): void {
    this.source = this.caption.text = '';
    this.quality = 0;
    this.element.classList.remove('won');
    this.visible = false;
  }
}
