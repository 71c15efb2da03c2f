import { NormalWnd } from '../../../core/NormalWnd';
import { gainOfSoulPet, SoulPetModel, type SoulPet } from '../../../models/SoulPetModel';
import type { Button } from '../../../platform/controls/Button';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { SACRIFICE } from '../../../rules/soulPets';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { NumberUtils } from '../../../ui/utils/NumberUtils';
import { FreeFightEventType } from '../FreeFightEventType';
import { costsOf, raisePet } from '../raisePet';

/** Soul pets that stand over their list. */
const SEEN = 5;

/** All the player's soul pets: what each gives, and what its next level takes. */
export class FreeFightSoulPetListWnd extends NormalWnd<undefined> {
  declare list: List<SoulPet>;
  declare pet1: Picture;
  declare pet2: Picture;
  declare pet3: Picture;
  declare pet4: Picture;
  declare pet5: Picture;

  protected override initView(): void {
    super.initView();
    for (const event of [FreeFightEventType.NET_COMM_USER_PET_SKILL_ACTIVE_REPLAY, FreeFightEventType.NET_COMM_USER_PET_SKILL_UPGRADE_REPLAY]) this.listen(event, () => this.updateWindow());
  }

  protected override updateWindow(): void {
    const { soulpetArr } = SoulPetModel.instance;
    this.list.dataProvider = [...soulpetArr];
    const stands = [this.pet1, this.pet2, this.pet3, this.pet4, this.pet5];
    for (let i = 0; i < SEEN; i++) stands[i].source = soulpetArr[i] ? `petRole_${soulpetArr[i].nType}` : '';
  }
}

export class FreeFightPetListWndItem extends TextRow<SoulPet> {
  declare btnUpgrade: Button;
  private readonly needs = ({ nType, nLevel }: SoulPet, which: (item: number) => boolean): number =>
    costsOf(nType, nLevel + 1)?.items.reduce((sum, { id, num }) => sum + (which(id) ? num : 0), 0) ?? 0;
  private readonly gain = (stat: number) => (pet: SoulPet): string => `+${gainOfSoulPet(pet)[stat]}`;
  protected readonly texts: Texts<SoulPet> = {
    colFeizi: ({ nType }) => Ini_Rules.rulePropDict[nType]?.strName ?? '', colRice: 'nLevel',
    colForce: this.gain(0), colWit: this.gain(1), colPower: this.gain(2), colCommand: this.gain(3), colSpeed: this.gain(4),
    colPellet: (pet) => this.needs(pet, (item) => item !== SACRIFICE), colJisidadian: (pet) => this.needs(pet, (item) => item === SACRIFICE),
    colGold: ({ nType, nLevel }) => NumberUtils.numToDotString(costsOf(nType, nLevel + 1)?.gold ?? 0),
  };

  protected override childrenCreated(): void {
    this.btnUpgrade.on('tap', () => raisePet(this.data.nType));
  }
}
