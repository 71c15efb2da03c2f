import { listen } from '../../../core/listen';
import { TimerManager } from '../../../core/TimerManager';
import { StringUtils } from '../../../core/utils/StringUtils';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { LangChat } from '../../../rules/LangChat';
import { withFaces } from '../../../ui/utils/faces';
import { ChatDataCache, type ChatLine } from '../../chat/ChatDataCache';
import { isForHim, isInSight, tellInPassing } from '../../chat/inPassing';
import { isChatOpen, keepLine } from '../../chat/keepLine';
import { hearChat, notice } from '../../chat/lines';

const ROLLING = 300_000;

/** Lets the lines of the chat pass over the scene, one at a time; the last one comes again and again. What is said to him comes at once. */
export class ChatView extends Component {
  declare _txtChat: Label;
  private chatDataArr: ChatLine[] = [];
  private linesForHim: ChatLine[] = [];
  private passing?: ChatLine;
  /** That was said to him, and he has not read it yet. */
  private isWhispering = false;
  private rollingIndex = 0;

  protected override childrenCreated(): void {
    hearChat((type, handler) => listen(this, type, handler), (line) => {
      if (!isForHim(line)) return this.addContent(line);
      // An open chat tells him itself: here it would only hold up the next word.
      if (isChatOpen()) return;
      // What he has read in a contest would look new to him on the map.
      if (!document.hidden && !isInSight(this)) return tellInPassing(line);
      this.addContent(line);
      if (line !== this.passing) tellInPassing(line);
    });
    TimerManager.instance.doLoop(ROLLING, this.roll, this);
    this.on('removed', () => TimerManager.instance.clearAllTimer(this));
    // Not "animationiteration": with one listener to it on the page, every round of every animation wakes the script.
    this._txtChat.element.addEventListener('animationend', () => this.nextAnimateChat());
    for (const line of ChatDataCache.instance.chatWndDatas) this.addContent(line);
  }

  /** Beside the panel of a city, and below its notices. */
  set inside(on: boolean) {
    this.element.classList.toggle('in-city', on);
  }

  addContent(line: ChatLine): void {
    const { passing } = this;
    const lines = isForHim(line) ? this.linesForHim : this.chatDataArr;
    lines.push(line);
    if (lines.length > ChatDataCache.MOST_LINES) lines.shift();
    // In a hidden page nobody would read it: it comes first when he is back.
    if (passing && (this.isWhispering || document.hidden || !isForHim(line))) return;
    // What it interrupts passes once more.
    if (passing && !this.chatDataArr.includes(passing)) this.chatDataArr.unshift(passing);
    this.nextAnimateChat();
  }

  private nextAnimateChat(): void {
    const said = this.linesForHim.shift();
    this.isWhispering = !!said;
    // Unless more are waiting, it is the last one from now on.
    if (said) {
      const others = this.chatDataArr.filter((line) => !isForHim(line));
      this.chatDataArr = others.length < 2 ? [...others, said] : others;
    }
    this.passing = said ?? (this.chatDataArr.length > 1 ? this.chatDataArr.shift() : this.chatDataArr[0]);
    // Names lead nowhere here; web addresses do.
    const runs = StringUtils.getTextFlow(this.passing?.content ?? '').map(({ link: _, ...run }) => run);
    this._txtChat.textFlow = withFaces(runs, 30);
    this._txtChat.element.classList.toggle('anew');
  }

  private roll(): void {
    const rolling = [...ChatDataCache.instance.rolling, LangChat.sentence('connectHandler_1')];
    this.rollingIndex = (this.rollingIndex + 1) % rolling.length;
    const line = notice(rolling[this.rollingIndex]);
    keepLine(line);
    this.addContent(line);
  }
}
