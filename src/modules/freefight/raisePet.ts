import { ask } from '../../models/ask';
import { PropDictModel } from '../../models/PropDictModel';
import { SoulPetModel } from '../../models/SoulPetModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { canStandIn, petBill, petCosts, SACRIFICE, type PetBill, type PetCosts } from '../../rules/soulPets';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';

/** What a level of a soul pet takes; nothing beyond its highest. */
export function costsOf(type: number, level: number): PetCosts | undefined {
  const [rule, row] = [Ini_Rules.rulePetSkillDic[type], Ini_Rules.rulePetSkillUpgradeDic[level]];
  return rule && row && level <= rule.nTopLv ? petCosts(row, rule.fUpgrade) : undefined;
}

/** How the player can pay that now. Beasts that he has locked are left alone. */
export function billOf(type: number, costs: PetCosts): PetBill {
  const beasts = canStandIn(type) && !(PropDictModel.dictPropLock[type] > 0) ? PropDictModel.bHavePorpNumByType(type) : 0;
  return petBill(costs, { score: UserInfoModel.nFieldMark, held: (item) => PropDictModel.bHavePorpNumByType(item), beasts });
}

/** An item by name; for a great sacrifice a beast will do, too. */
export function offeringName(type: number, item: number): string {
  return itemName(item) + (item === SACRIFICE && canStandIn(type) ? sentence('soul_pet_22') : '');
}

/** Asks whether to raise a soul pet, and what may make up for what is missing. */
export function raisePet(type: number): void {
  const costs = costsOf(type, (SoulPetModel.instance.getSoulPetByType(type)?.nLevel ?? 0) + 1);
  if (!costs) return hint('soul_pet_20');
  if (UserInfoModel.objCity.nGold < costs.gold) return hint('practice_4');
  const { money, beasts, lacksScore, items } = billOf(type, costs);
  const lacking = [...(lacksScore ? [sentence('command_45')] : []), ...items.filter(({ lacks }) => lacks).map(({ id }) => offeringName(type, id))];
  const price = [...(beasts ? [`${beasts}${Ini_Rules.rulePropDict[type]?.strName}`] : []), ...(money ? [`${money}${sentence('command_40')}`] : [])];
  const all = [`${costs.score}${sentence('command_45')}`, ...costs.items.map(({ id, num }) => `${num}${offeringName(type, id)}`), `${costs.gold}${sentence('source_1')}`];
  const question = lacking.length ? sentence('soul_pet_15', lacking.join('，'), price.join('，')) : sentence('soul_pet_37', all.join('，'));
  Alert.confirm(question, () => {
    if (money > UserInfoModel.nMoney) return hint('soul_pet_16');
    ask('NET_COMM_USER_PET_SKILL_UPGRADE', { type });
  });
}
