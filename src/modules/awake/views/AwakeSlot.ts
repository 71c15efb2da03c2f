import type { GeneralData } from '../../../models/GeneralData';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import type { Good } from '../../../ui/controls/goods';
import type { InlayEffect } from '../../../ui/controls/Inlay';
import type { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { BuildLandTip } from '../../../ui/tips/simpleTips';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import type { Place } from '../places';

/** A place round the awakened general: it burns once it is open. Until then it is a ring with the number of its level, and its tip tells the rest. */
export abstract class AwakeSlot<T = unknown> extends Component {
  declare fire: BitmapMovie;
  declare bead: Picture;
  declare icon: Picture;
  declare lbl: Label;
  declare _inlays: InlayEffect;
  protected general!: GeneralData;
  protected place!: Place<T>;

  constructor(protected readonly pos: number) {
    super();
    this.touchEnabled = true;
    this.skinName = 'AwakeSlot';
    this.look = 'bead';
    this.on('tap', this.onTap, this);
  }

  display(general: GeneralData): void {
    this.create();
    this.general = general;
    this.place = this.placeOf(general);
    const { isOpen, level, thing, caption } = this.place;
    const good = thing && this.goodOf(thing);
    this.element.classList.toggle('closed', !isOpen);
    this.element.classList.toggle('bearing', !!good);
    this.bead.source = isOpen ? this.vessel : '';
    this.icon.source = good?.picture ?? '';
    TipsUtils.explain(this, isOpen ? good?.about : [BuildLandTip, { tip: caption.replace('\n', '') }]);
    this.lbl.text = good ? good.name.trim() : isOpen ? caption : sentence(`awake_${level}`).charAt(0);
    this._inlays.setHole(...(good?.holes ?? [0, 0, []]));
    this.fire.visible = isOpen;
    if (isOpen) this.fire.play();
    else this.fire.stop();
  }

  /** The picture of an open place. */
  protected abstract readonly vessel: string;
  protected abstract placeOf(general: GeneralData): Place<T>;
  protected abstract goodOf(thing: T): Good;
  protected abstract showInfo(thing: T): void;
  protected abstract choose(): void;

  protected onTap(): void {
    const { isOpen, thing } = this.place;
    if (!isOpen) return;
    if (thing) this.showInfo(thing);
    else this.choose();
  }
}
