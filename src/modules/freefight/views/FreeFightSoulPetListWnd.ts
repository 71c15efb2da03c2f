import { NormalWnd } from '../../../core/NormalWnd';
import { gainOfSoulPet, SoulPetModel, type SoulPet } from '../../../models/SoulPetModel';
import type { Button } from '../../../platform/controls/Button';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { itemName } from '../../../rules/names';
import { SACRIFICE } from '../../../rules/soulPets';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { NumberUtils } from '../../../ui/utils/NumberUtils';
import { FreeFightEventType } from '../FreeFightEventType';
import { costsOf, raisePet } from '../raisePet';

/** So many stand over their list at most. */
const SEEN = 5;

/** All the player's soul pets: what each gives, and what its next level takes. */
export class FreeFightSoulPetListWnd extends NormalWnd {
  declare list: List<SoulPet>;
  declare beasts: List<SoulPet>;

  protected override initView(): void {
    super.initView();
    for (const event of [FreeFightEventType.NET_COMM_USER_PET_SKILL_ACTIVE_REPLAY, FreeFightEventType.NET_COMM_USER_PET_SKILL_UPGRADE_REPLAY]) this.listen(event, () => this.updateWindow());
  }

  protected override updateWindow(): void {
    const { soulpetArr } = SoulPetModel.instance;
    this.list.dataProvider = [...soulpetArr];
    this.beasts.dataProvider = soulpetArr.slice(0, SEEN);
  }
}

export class SoulPetFigure extends ItemRenderer<SoulPet> {
  declare figure: Picture;

  protected override dataChanged(): void {
    this.figure.source = `petRole_${this.data.nType}`;
  }
}

export class FreeFightPetListWndItem extends TextRow<SoulPet> {
  declare btnUpgrade: Button;
  private readonly needs = ({ nType, nLevel }: SoulPet, which: (item: number) => boolean): number =>
    costsOf(nType, nLevel + 1)?.items.reduce((sum, { id, num }) => sum + (which(id) ? num : 0), 0) ?? 0;
  private readonly gain = (stat: number) => (pet: SoulPet): string => `+${gainOfSoulPet(pet)[stat]}`;
  protected readonly texts: Texts<SoulPet> = {
    colFeizi: ({ nType }) => itemName(nType), colRice: 'nLevel',
    colForce: this.gain(0), colWit: this.gain(1), colPower: this.gain(2), colCommand: this.gain(3), colSpeed: this.gain(4),
    colPellet: (pet) => this.needs(pet, (item) => item !== SACRIFICE), colJisidadian: (pet) => this.needs(pet, (item) => item === SACRIFICE),
    colGold: ({ nType, nLevel }) => NumberUtils.numToDotString(costsOf(nType, nLevel + 1)?.gold ?? 0),
  };

  protected override childrenCreated(): void {
    this.btnUpgrade.on('tap', () => raisePet(this.data.nType));
  }
}
