import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import { countedCost, itemCost, stockCost } from '../../../models/costs';
import { PropDictModel } from '../../../models/PropDictModel';
import { gainOfSoulPet, SoulPetModel, type SoulPet } from '../../../models/SoulPetModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { hint } from '../../../ui/alerts/hints';
import type { CostList } from '../../../ui/controls/CostList';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { FreeFightEventType as E } from '../FreeFightEventType';
import { costsOf, offeringName, raisePet } from '../raisePet';

export interface Gain {
  name: string;
  gain: number;
}
const STATS = ['gen_3', 'gen_4', 'gen_5', 'gen_6', 'command_48'];
export const gainsOf = (pet: SoulPet): Gain[] => gainOfSoulPet(pet).map((gain, i) => ({ name: sentence(STATS[i]), gain }));

/** Whether the tower of the city has room for another soul pet: one for each of its levels. */
function hasRoom(): boolean {
  const tower = BuildingArrModel.getInstance().arrBuildings.find(({ nBuildingType }) => nBuildingType === ConstantGlobal.BUILDING_QILIN);
  return (tower?.nLevel ?? 0) > SoulPetModel.instance.soulpetArr.length;
}

/** A beast: what it gives as a soul pet, and what it takes to make it one, or to raise it. */
export class FreeFightSoulPetWnd extends NormalWnd<{ type: number }> {
  declare soulpet: Picture;
  declare txtName: Label;
  declare txtInfo: Label;
  declare gains: List<Gain>;
  declare costs: CostList;
  declare btnActive: Button;
  declare btnUpgrade: Button;

  protected override initView(): void {
    super.initView();
    this.btnActive.on('tap', this.activate, this);
    this.btnUpgrade.on('tap', () => raisePet(this.data.type));
    for (const event of [E.NET_COMM_USER_PET_SKILL_ACTIVE_REPLAY, E.NET_COMM_USER_PET_SKILL_UPGRADE_REPLAY]) this.listen(event, () => this.refreshView());
  }

  protected override updateWindow(): void {
    this.refreshView();
  }

  private refreshView(): void {
    const { type } = this.data;
    const pet = SoulPetModel.instance.getSoulPetByType(type);
    this.soulpet.source = `petRole_${type}`;
    this.txtName.text = itemName(type) + (pet ? sentence('command_34_1', pet.nLevel) : '');
    this.txtInfo.text = sentence(pet ? 'soul_pet_8' : hasRoom() ? 'soul_pet_6' : 'soul_pet_18');
    this.gains.dataProvider = gainsOf(pet ?? { nType: type, nLevel: 1 });
    const next = pet && costsOf(type, pet.nLevel + 1);
    this.costs.dataProvider = next ? [
      countedCost(sentence('command_45'), next.score, () => UserInfoModel.nFieldMark),
      ...next.items.map(({ id, num }) => itemCost(id, num, offeringName(type, id))),
      stockCost('nGold', next.gold),
    ] : [];
    this.btnActive.included = !pet;
    this.btnUpgrade.included = !!pet;
  }

  private activate(): void {
    const { type } = this.data;
    if (!hasRoom()) return hint('soul_pet_19');
    if (!PropDictModel.bHavePorpByType(type)) return hint('Widget_InlayCanvas_NoProp', itemName(type));
    ask('NET_COMM_USER_PET_SKILL_ACTIVE', { type });
  }
}

export class SoulPetGain extends TextRow<Gain> {
  protected readonly texts: Texts<Gain> = { caption: 'name', value: ({ gain }) => `+${gain}` };
}
