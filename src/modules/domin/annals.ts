import type { Reply } from '../../net/messages';
import { escapeMarkup } from '../../platform/markup';
import { sentence } from '../../rules/LangPack2';
import { nameOf } from './cities';

const LOST = '#ff4a79';

/** What others tried against the player's cities, a line for each, the lost ones in red. */
export const annalsOf = (challenges: Reply<'NET_COMM_DOMIN_HISTORY'>['arr']): string =>
  challenges.map(({ nLevel, strName, nResult, nScore, nNewLevel }) => {
    const [who, city] = [escapeMarkup(strName), nameOf(nLevel)];
    const points = sentence('DominGrid_9', nScore);
    if (nResult !== 1) return `${sentence('DominGrid_8', who, city)}${points}<br/>`;
    const lost = nNewLevel ? sentence('DominGrid_10', who, city, nameOf(nNewLevel)) : sentence('DominGrid_7', who, city);
    return `<font color='${LOST}'>${lost}${points}</font><br/>`;
  }).join('');
