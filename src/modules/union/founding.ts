import { FOUNDING_GOLD } from '../../rules/limits';
import { NameWordUtils } from '../../ui/utils/NameWordUtils';

/** The text to tell the founder, where he cannot found an alliance of that name with so much gold. */
export function foundingRefusal(name: string, gold: number): string | undefined {
  if (!name.trim()) return 'Union_Creat_onCreat';
  if (NameWordUtils.instance.checkIllegal(name)) return 'Prop_Rename_onConsume';
  return gold < FOUNDING_GOLD ? 'Union_Creat_onCreat2' : undefined;
}
