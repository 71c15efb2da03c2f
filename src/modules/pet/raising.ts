import { ask } from '../../models/ask';
import type { GeneralData } from '../../models/GeneralData';
import type { SkillData } from '../../models/SkillData';
import { nextLevelOf, type LevelCost } from '../../models/skillRules';
import { TimeUtils } from '../../models/TimeUtils';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';

/** What a general gives for the next level of his beast. His own training takes longer by what he lacks then. */
export function priceInWords({ exp, items }: LevelCost, { nExp, nRestTime }: Pick<GeneralData, 'nExp' | 'nRestTime'>): string {
  const rest = nExp - exp;
  const price = items[0] ? sentence('CommandingRoomUI_Upgrade_7', items[0].num, rest) : sentence('CommandingRoomUI_Upgrade_5', rest);
  return price + (nRestTime > 0 ? sentence('CommandingRoomUI_Upgrade_1', TimeUtils.getLen(nRestTime + 2 * exp)) : '');
}

export function askToRaise(pet: SkillData, general: GeneralData): void {
  const next = nextLevelOf('pet', pet);
  if (general.nState === C.GEN_STATE_CAMPAIGN) return hint('Widget_EqiupPetItem_8');
  if (!next) return;
  const raise = (): void => void ask('NET_COMM_PET_UPGRADE', { genId: general.nId, petId: pet.nId });
  Alert.confirm(priceInWords(next, general), raise, { title: sentence('CommandingRoomUI_Upgrade_2') });
}
