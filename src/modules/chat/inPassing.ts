import { GlobalMessage } from '../../core/GlobalMessage';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { escapeMarkup } from '../../platform/markup';
import { CALL } from '../../rules/limits';
import { Hinter } from '../../ui/alerts/Hinter';
import { ChatDataCache, type ChatLine } from './ChatDataCache';
import { cut, ways, wordsAround } from './lines';

/** Milliseconds in which he can read what somebody says. */
const READING = 4000;

/** What he should not miss: what is said to him alone, when an ally calls for company, and that his own call went out. */
export const isForHim = ({ channel, voice }: ChatLine): boolean =>
  channel === ChatDataCache.CHANNEL_PERSON || (!!voice?.text.endsWith(CALL) && (voice.way === 'union' || voice.name === UserInfoModel.strNickName));

/** Whether nothing hides a part, and no window or battle lies over its middle. It may take no touches itself. */
export function isInSight({ element }: DisplayObject): boolean {
  if (!element.checkVisibility({ visibilityProperty: true })) return false;
  const { x, y, width, height } = element.getBoundingClientRect();
  const top = document.elementFromPoint(x + width / 2, y + height / 2);
  return !top || element.contains(top) || !(element.compareDocumentPosition(top) & Node.DOCUMENT_POSITION_FOLLOWING);
}

/** Tells him a line as a hint, with its faces by their names. */
export function tellInPassing({ voice, note = '' }: ChatLine): void {
  if (!voice) return GlobalMessage.getInstance().showText(note);
  const text = voice.text.replace(/\\(\d\d) ?/g, (_, code: string) => `[${ChatDataCache.instance.faceName(code) ?? ''}]`);
  const said = `[${escapeMarkup(cut(voice.name))}]${wordsAround(voice)[1]}${text}`;
  Hinter.show(`<font color='${ways[voice.way].color}'>${said}</font>`, { color: Hinter.SUCCEE, stall: READING });
}
