import { Label } from '../../../platform/controls/Label';
import { inkOf } from '../../../platform/controls/ink';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { parseMarkup, type Run } from '../../../platform/markup';
import { openUrl } from '../../../platform/web';
import { withFaces } from '../../../ui/utils/faces';
import { ChatDataCache, type ChatLine, type Voice } from '../ChatDataCache';
import { cut, ways, wordsAround } from '../lines';

export const FACE_SIZE = 46;

/** What a player's slip says. A touch on a name that is not his own talks to that lord. */
function slipOf(voice: Voice): Run[] {
  const [before, after] = wordsAround(voice);
  const { own, way, name, text } = voice;
  const look = { color: parseInt(ways[way].color.slice(1), 16), bold: true };
  const mine = own && way !== 'person';
  const colon = way === 'person' ? [{ text: after }] : [{ text: '：', ...look }];
  return [{ text: before }, { text: cut(name), ...look, ...(!mine && { link: name }) }, ...colon, ...withFaces(parseMarkup(text), FACE_SIZE)].filter((run) => run.text || 'picture' in run);
}

/** A stroke of ink with what the realm tells, all in the colour of its news. What is underlined can be touched like a name. */
const strokeOf = (content: string): Run[] =>
  withFaces(parseMarkup(content).map(({ color: _, size: _size, ...run }) => (run.underline && run.url === undefined ? { link: run.text, ...run } : run)), FACE_SIZE);

/** One line of the chat: what players say stands on slips of silk, what the realm tells on strokes of ink. */
export class RichTextField extends DisplayObject {
  protected static override readonly css: string = 'd voice';
  private readonly office = this.addChild(new Label());
  private readonly words = this.addChild(new Label());
  /** The web address that a touch anywhere on the line opens. */
  private url?: string;

  constructor() {
    super();
    this.office.look = 'office';
    // The links in it open by themselves.
    this.element.addEventListener('click', ({ target }) => this.url && !(target as Element).closest('a') && openUrl(this.url));
  }

  set line({ content, color = ChatDataCache.COLOR_NORMAL, voice }: ChatLine) {
    const { element, office, words } = this;
    element.className = RichTextField.css;
    office.text = cut(voice?.title ?? '');
    office.included = !!voice?.title;
    const runs = voice ? slipOf(voice) : strokeOf(content);
    words.textFlow = runs;
    this.url = runs.find(({ url }) => url)?.url;
    if (this.url) this.look = 't taps';
    if (voice) {
      this.look = `silk spoken-line ${voice.way}`;
      element.classList.toggle('own', !!voice.own);
      return;
    }
    this.look = 'lac told-line';
    if (emblems[color]) this.look = emblems[color];
    element.style.setProperty('--hue', inkOf(parseInt(color.slice(1), 16)));
  }
}

const emblems: Readonly<Record<string, string>> = {
  [ChatDataCache.COLOR_BATTLE]: 'battle',
  [ChatDataCache.COLOR_CONGRATULATE]: 'praise',
};
