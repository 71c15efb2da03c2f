import { dropPicture, isResource, resourceName } from '../../../models/drops';
import { itemName } from '../../../rules/names';
import { itemGood } from '../../../ui/controls/goods';
import { FieldArms } from '../../../ui/field/FieldArms';
import type { UnionWarFieldVo } from '../UnionWarFieldVo';

/** An ally or an enemy on the field of the war. Where an enemy has fallen lies what he left. */
export class UnionWarFieldEnemy extends FieldArms {
  override CDTime = 10;
  override rest = 2;
  isSpeak = false;
  /** Victories in this battle. */
  killNum = 0;
  /** What he leaves, 0 for nothing. */
  dropType = 0;
  beater?: UnionWarFieldEnemy;

  constructor(readonly vo: UnionWarFieldVo) {
    super();
    this.muster({ ...vo, nArms: vo.currentArms });
    if (vo.isBoss) this.lblName.style = 'defaulth5_1_44';
    for (const { classList } of [this.element, this.plate.element]) classList.toggle('boss', vo.isBoss);
  }

  get isIdle(): boolean {
    return !this.isDead && !this.isFighting;
  }

  override fall(): void {
    super.fall();
    const { dropType } = this;
    if (!dropType) return;
    this.army.source = dropPicture(dropType) || itemGood(dropType).picture;
    this.army.scaleX = 1;
    this.lblName.text = isResource(dropType) ? resourceName(dropType) : itemName(dropType);
    this.element.classList.add('spoils');
  }
}
