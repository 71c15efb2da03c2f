import { TimerManager } from '../../../core/TimerManager';
import type { Group } from '../../../platform/controls/Group';
import type { Scroller } from '../../../platform/controls/Scroller';
import { Component } from '../../../platform/display/Component';
import { ChatDataCache, type ChatLine } from '../ChatDataCache';
import { RichTextField } from './RichTextField';

/** Milliseconds. Where all talk at once, their lines come in groups: each time all others have to move. */
const BREATH = 120;

/** The lines of one tab, the newest at the bottom. Whoever scrolls up to read stays there while others talk on. */
export class ChatTextArea extends Component {
  declare _container: Scroller;
  declare _lines: Group;
  private coming: ChatLine[] = [];

  /** Where the lines that can be seen begin, on the stage. */
  get firstLine(): number {
    return this.created ? Math.max(this.getBounds().top, this._lines.getBounds().top) : Infinity;
  }

  appendText(line: ChatLine): void {
    this.coming.push(line);
    if (this.coming.length === 1) TimerManager.instance.doOnce(BREATH, this.showLines, this);
  }

  private showLines(): void {
    this.create();
    const { _lines: lines } = this;
    for (const line of this.coming.slice(-ChatDataCache.MOST_LINES)) {
      const field = lines.numChildren >= ChatDataCache.MOST_LINES ? (lines.removeChildAt(0) as RichTextField) : new RichTextField();
      field.line = line;
      lines.addChild(field);
    }
    if (this.coming.some(({ voice }) => voice?.own)) this._container.scrollV = 0;
    this.coming = [];
  }
}
