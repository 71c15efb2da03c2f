import { isResource, resourceName } from '../../models/drops';
import type { Reply } from '../../net/messages';
import { escapeMarkup } from '../../platform/markup';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import type { UnionWarFieldVo } from './UnionWarFieldVo';

type Fight = Pick<Reply<'NET_COMM_PVE_SOLDIERCHANGE'>, 'nArms1' | 'nArms2' | 'nDropType' | 'nResourceNum'>;

const PLACES = ['FieldModule38', 'FieldModule39', 'FieldModule40', 'FieldModule41'];

/** How a fight ended for the member: 1 won, -1 lost, 0 neither. */
export function outcomeOf({ nArms1, nArms2 }: Pick<Fight, 'nArms1' | 'nArms2'>): number {
  if ((nArms1 > 0 && nArms2 > 0) || nArms1 === nArms2) return 0;
  return nArms2 <= 0 ? 1 : -1;
}

/** A fight in words. */
export function fightText(fight: Fight, member: string, enemy: string): string {
  const names = [member, enemy].map(escapeMarkup);
  const outcome = outcomeOf(fight);
  if (!outcome) return sentence('unionWarField_5', ...names);
  if (outcome < 0) return sentence('unionWarField_4', ...names);
  const { nDropType, nResourceNum } = fight;
  const drop = isResource(nDropType) ? `${nResourceNum}${resourceName(nDropType)}` : itemName(nDropType);
  const told = sentence('unionWarField_3', ...names, drop);
  return drop ? told : told.slice(0, told.lastIndexOf(','));
}

/** Who has won most, in lines of markup. */
export function victors(members: readonly Pick<UnionWarFieldVo, 'strName' | 'straight'>[]): string {
  return members.slice(0, PLACES.length).filter(({ straight }) => straight > 0)
    .map(({ strName, straight }, i) => `${sentence(PLACES[i])}<br/>${sentence('FieldModule42', `<font color='#0CD2FF'>${escapeMarkup(strName)}</font>`, straight)}<br/>`).join('');
}
