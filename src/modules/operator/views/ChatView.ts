import { listen } from '../../../core/listen';
import { TimerManager } from '../../../core/TimerManager';
import { StringUtils } from '../../../core/utils/StringUtils';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { LangChat } from '../../../rules/LangChat';
import { withFaces } from '../../../ui/utils/faces';
import { ChatDataCache, type ChatLine } from '../../chat/ChatDataCache';
import { keepLine } from '../../chat/keepLine';
import { hearChat, notice } from '../../chat/lines';

const ROLLING = 300_000;

/** Lets the lines of the chat pass over the scene, one at a time; the last one comes again and again. */
export class ChatView extends Component {
  declare _txtChat: Label;
  private chatDataArr = ChatDataCache.instance.chatWndDatas.map(({ content }) => content);
  private rollingIndex = 0;

  protected override childrenCreated(): void {
    hearChat((type, handler) => listen(this, type, handler), (line) => this.addContent(line));
    TimerManager.instance.doLoop(ROLLING, this.roll, this);
    this.on('removed', () => TimerManager.instance.clearAllTimer(this));
    // Not "animationiteration": with one listener to it on the page, every round of every animation wakes the script.
    this._txtChat.element.addEventListener('animationend', () => this.nextAnimateChat());
    if (this.chatDataArr.length) this.nextAnimateChat();
  }

  /** Beside the panel of a city, and below its notices. */
  set inside(on: boolean) {
    this.element.classList.toggle('in-city', on);
  }

  addContent(line: ChatLine): void {
    this.chatDataArr = [...this.chatDataArr, line.content].slice(-ChatDataCache.MOST_LINES);
    if (!this._txtChat.text) this.nextAnimateChat();
  }

  private nextAnimateChat(): void {
    const content = this.chatDataArr.length > 1 ? this.chatDataArr.shift() : this.chatDataArr[0];
    // Names lead nowhere here; web addresses do.
    const runs = StringUtils.getTextFlow(content ?? '').map(({ link: _, ...run }) => run);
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
