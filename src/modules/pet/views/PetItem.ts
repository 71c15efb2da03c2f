import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { PetDataCache } from '../PetDataCache';

/** A beast. It can turn to where something happens. */
export class PetItem extends Component {
  declare _imgPet: Picture;
  petType = 0;

  update(type: number): void {
    this.petType = type;
    this._imgPet.source = `petRole_${Ini_Rules.rulePetDict[type]?.nPic}`;
    this.turn(PetDataCache.instance.hasScalePet(type));
  }

  /** They are painted looking to the right. */
  turn(left: boolean): void {
    this.element.classList.toggle('turned', left);
  }
}
