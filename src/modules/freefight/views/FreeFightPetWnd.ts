import { NormalWnd } from '../../../core/NormalWnd';
import type { SoulPet } from '../../../models/SoulPetModel';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import type { Fact } from '../../../ui/controls/Fact';
import { gainsOf, type Gain } from './FreeFightSoulPetWnd';

/** A soul pet, and what it gives to the whole army. */
export class FreeFightPetWnd extends NormalWnd<SoulPet> {
  declare soulpet: Picture;
  declare txtLevel: Fact;
  declare gains: List<Gain>;

  protected override updateWindow(pet: SoulPet): void {
    this._title!.text = itemName(pet.nType);
    this.soulpet.source = `petRole_${pet.nType}`;
    this.txtLevel.text = `${sentence('command_4')}：${pet.nLevel}`;
    this.gains.dataProvider = gainsOf(pet);
  }
}
