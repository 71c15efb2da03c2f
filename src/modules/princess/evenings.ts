import { PrincessTalkUtils } from '../../models/PrincessTalkUtils';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { PrincessDate } from './PrincessEventType';

/** There are as many messages about what the two did. */
export const EVENINGS = 20;
const EXPECTING = 1;

/** What is told after a date, one text after the other: her own words, whether a child is on its way, and what it came to. */
export function wordsAfter(evening: number, { nType, nStatus, addFeel, propName, costCampaign }: PrincessDate, dates: number): string[] {
  const message = PrincessTalkUtils.getPrincessMsgByType.bind(PrincessTalkUtils);
  const name = Ini_Rules.rulePrincessDic[nType]?.strName ?? '';
  // The values are put in one after the other, so that no name is taken for a place.
  const summary = dates > 1 ? [118, name] as const : [116, name, addFeel, propName, costCampaign] as const;
  const places = ['XXX', 'AAA', 'BBB', 'X'];
  const [id, ...values] = summary;
  const told = values.reduce<string>((text, value, i) => text.replace(places[i], () => String(value)), message(id));
  return [message(201 + evening), ...(nStatus === EXPECTING ? [PrincessTalkUtils.getPregnantTalk(nType)] : []), told];
}
