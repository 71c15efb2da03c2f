import type { Group } from '../../../platform/controls/Group';
import type { Scroller } from '../../../platform/controls/Scroller';
import { Component } from '../../../platform/display/Component';
import { ChatDataCache, type ChatLine } from '../ChatDataCache';
import { RichTextField } from './RichTextField';

/** The lines of one tab, the newest at the bottom. Whoever scrolls up to read stays there while others talk on. */
export class ChatTextArea extends Component {
  declare _container: Scroller;
  declare _lines: Group;

  appendText(line: ChatLine): void {
    this.create();
    const { _lines: lines } = this;
    const field = lines.numChildren >= ChatDataCache.MOST_LINES ? (lines.removeChildAt(0) as RichTextField) : new RichTextField();
    field.line = line;
    lines.addChild(field);
    if (line.voice?.own) this._container.scrollV = 0;
  }
}
