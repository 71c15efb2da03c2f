import { NameWordUtils } from '../../ui/utils/NameWordUtils';

/** What a new alliance costs in gold. */
export const FOUNDING_GOLD = 100000;

/** The text to tell the founder, where he cannot found an alliance of that name with so much gold. */
export function foundingRefusal(name: string, gold: number): string | undefined {
  if (!name.trim()) return 'Union_Creat_onCreat';
  if (NameWordUtils.instance.checkIllegal(name)) return 'Prop_Rename_onConsume';
  return gold < FOUNDING_GOLD ? 'Union_Creat_onCreat2' : undefined;
}
