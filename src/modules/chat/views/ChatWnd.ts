import { NormalWnd } from '../../../core/NormalWnd';
import { StageManager } from '../../../core/StageManager';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { ChatServer } from '../../../net/ChatServer';
import type { Button } from '../../../platform/controls/Button';
import type { ViewStack } from '../../../platform/controls/Group';
import type { TabBar } from '../../../platform/controls/List';
import { getTimer } from '../../../platform/frames';
import { onPhone } from '../../../platform/host';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { LangChat } from '../../../rules/LangChat';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { UserInfoUtils } from '../../userinfo/UserInfoUtils';
import { ChatDataCache, type ChatLine, type Voice } from '../ChatDataCache';
import { ChatEventType } from '../ChatEventType';
import { ChatWinType } from '../ChatWinType';
import { isForHim, isInSight, tellInPassing } from '../inPassing';
import { filter, hearChat, note, spoken, ways } from '../lines';
import type { ChatChannel } from './ChatChannel';
import type { ChatTextArea } from './ChatTextArea';
import { chatWidth } from './chatWidth';

/** What the lines leave free below them, and on a low screen above them, where the lord's goods stand. */
const RAIL = 54;
const STRIP = 36;
/** How far the foot of a hint hangs below its place. */
const HINT = 22;

/** The tabs in which a line stands: all that is said stands in the first. */
const tabsOf = (channel: number): readonly number[] =>
  ({ [ChatDataCache.CHANNEL_ALL]: [0, 1, 2], [ChatDataCache.CHANNEL_WORLD]: [0], [ChatDataCache.CHANNEL_PERSON]: [0, 2], [ChatDataCache.CHANNEL_UNION]: [0, 1] })[channel] ?? [];

/** The lines that have waited for the window. An invitation to the contest of legions is read once. */
function unrepeated(lines: readonly ChatLine[]): ChatLine[] {
  const contest = sentence('Dlg_Help1');
  return lines.filter(({ content }, i) => !content.includes(contest) || lines.findIndex((line) => line.content === content) === i);
}

/** The chat, over the scene that it leaves in sight. */
export class ChatWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c chatter';
  declare _chatContent: ViewStack;
  declare _contentWorld: ChatTextArea;
  declare _contentUnion: ChatTextArea;
  declare _contentPerson: ChatTextArea;
  declare _channel: ChatChannel;
  declare _switch: TabBar;
  declare btnChannel: Button;
  declare lblSpeech: VirtualTextInput;
  declare btnFace: Button;
  declare btnSend: Button;
  declare btnChange: Button;
  declare _btnClose: Button;
  /** Which of the sizes the lines have. */
  private tabState = 2;
  private size = 2;
  private spokenAt = -Infinity;

  protected override initView(): void {
    this._switch.labels = ['comboChannel_0', 'comboChannel_1', 'comboChannel_2'].map((key) => LangChat.sentence(key)).join('|');
    this._switch.on('change', this.changeTab, this);
    this._chatContent.selectedIndex = 0;
    this._channel.visible = false;
    this._btnClose.on('tap', () => this.close());
    this.btnSend.on('tap', this.send, this);
    this.lblSpeech.on('enter', this.send, this);
    this.btnChannel.on('tap', () => (this._channel.visible ? (this._channel.visible = false) : this._channel.open()));
    this.btnChange.on('tap', this.resize, this);
    // Whatever else he presses here, he goes on typing.
    this.element.addEventListener('mousedown', (e) => e.target !== this.lblSpeech.element && e.preventDefault());
    this.btnFace.on('tap', () => WndUtils.openByEvent(ChatEventType.OPEN_CHAT, ChatWinType.Chat_FaceWnd, undefined, { isModal: false }));
    this.refreshChannel();

    this.listen(ChatEventType.MSG_CHANNEL_REFRESH, this.followChannel);
    this.listen(ChatEventType.NET_COMM_CREATEROLE_CHECKNAME_REPLAY, this.onNameChecked);
    this.listen(ChatEventType.MSG_CHOOSE_FACE, ({ num }) => {
      this.lblSpeech.type(`${this.lblSpeech.text}\\${num} `);
      WndUtils.closeByEvent(ChatEventType.OPEN_CHAT, ChatWinType.Chat_FaceWnd);
    });
    hearChat((type, handler) => this.listen(type, handler), (line) => this.answer(line));
    for (const area of this.areas) area.on('link', ({ data: name }: any) => talkTo(name));
  }

  protected override addEvents(): void {
    super.addEvents();
    StageManager.instance.stage.element.classList.add('talked-over');
  }

  protected override removeEvents(): void {
    super.removeEvents();
    StageManager.instance.stage.element.classList.remove('talked-over');
  }

  private get areas(): ChatTextArea[] {
    return [this._contentWorld, this._contentUnion, this._contentPerson];
  }

  protected override updateWindow(): void {
    const cache = ChatDataCache.instance;
    for (const line of unrepeated(cache.chatWndDatas)) this.addContent(line);
    cache.clear();
    if (!onPhone()) this.lblSpeech.setFocus();
  }

  /** It stands on the lower edge, and leaves the right side of the scene free. */
  override adjustPosition(): void {
    super.adjustPosition();
    const { stage, stageHeight } = StageManager.instance;
    this.width = chatWidth(this.scaleX);
    this.x = stage.clearWidth[0];
    this.y = stageHeight - this.height * this.scaleY;
    this.showSize();
  }

  /** Hints stand above the lines. */
  get speechTop(): number {
    return this._chatContent.visible ? this.areas[this._chatContent.selectedIndex].firstLine - HINT : Infinity;
  }

  addContent(line: ChatLine): void {
    for (const tab of tabsOf(line.channel)) this.areas[tab].appendText(line);
  }

  private changeTab(): void {
    const { selectedIndex } = this._switch;
    this._chatContent.selectedIndex = selectedIndex;
    if (selectedIndex > 1) return;
    this.tabState = selectedIndex + 1;
    // Where he reads he also speaks, unless he speaks to one person.
    if (ChatDataCache.instance.typeChannel >= 0) ChatDataCache.instance.typeChannel = selectedIndex;
    this.refreshChannel();
  }

  private resize(): void {
    this.size = this.tabState = (this.tabState + 1) % 4;
    this.showSize();
  }

  private showSize(): void {
    const { height } = ChatDataCache.instance.arrScreen[this.size];
    this._chatContent.visible = height > 0;
    this._chatContent.height = Math.min(height, this.height - RAIL - (StageManager.instance.stage.near ? STRIP : 0));
    this.btnChange.icon = `chat_size_${this.size}`;
  }

  /** Who turns from his private lines to all others reads there what he says. */
  private followChannel(): void {
    const { typeChannel } = ChatDataCache.instance;
    if (this._switch.selectedIndex < 2 || typeChannel < 0) return this.refreshChannel();
    this._switch.selectedIndex = typeChannel;
    this.changeTab();
  }

  private refreshChannel(): void {
    const { typeChannel, strTargetName } = ChatDataCache.instance;
    this._channel.visible = false;
    this.btnChannel.label = typeChannel < 0 ? strTargetName : LangChat.sentence(`comboChannel_${typeChannel}`);
  }

  /** -2: a lord of this name exists. */
  private onNameChecked(result: number): void {
    const cache = ChatDataCache.instance;
    const exists = result === -2;
    if (exists) cache.updatePersonList(cache.strTargetName);
    else {
      hint('quenlor_data_119_3');
      cache.strTargetName = '';
    }
    cache.typeChannel = exists ? -1 : 0;
    this.refreshChannel();
  }

  private send(): void {
    const said = this.lblSpeech.text;
    if (!said) return;
    const { typeChannel, reconnectedTimes } = ChatDataCache.instance;
    const way = ({ [-1]: 'person', 1: 'union' } as const)[typeChannel] ?? 'world';
    if (!ChatServer.instance.connected && reconnectedTimes >= ChatDataCache.MOST_ATTEMPTS) return this.answer(note(ways[way].channel, 'connectError'));
    // What he writes among his private lines is not for everybody.
    if (this._switch.selectedIndex === 2 && typeChannel >= 0) return this._channel.askPartner();
    const accepted = getTimer() - this.spokenAt >= ChatDataCache.SPEECH_INTERVAL;
    if (accepted) {
      this.spokenAt = getTimer();
      this.lblSpeech.text = '';
    }
    const refusal = way === 'world' && UserInfoModel.nMark < ChatDataCache.LEAST_REPUTE ? 'netWorldMark' : accepted ? '' : 'onSendData3';
    if (refusal) this.answer(note(ways[way].channel, refusal));
    else this.say(way, filter(said));
  }

  /** What becomes of his words, and what is said to him alone, is told in passing, too, where its line cannot be seen now. */
  private answer(line: ChatLine): void {
    this.addContent(line);
    const isSeen = this._chatContent.visible && this.shows(line.channel) && isInSight(this._chatContent);
    if (!isSeen && (line.note || isForHim(line))) tellInPassing(line);
  }

  private shows(channel: number): boolean {
    return tabsOf(channel).includes(this._switch.selectedIndex);
  }

  private say(way: Voice['way'], content: string): void {
    const { strNickName, nMark } = UserInfoModel;
    const partner = this.btnChannel.label;
    const title = way === 'world' ? String(Ini_Rules.ruleLevelXml.title[UserInfoUtils.getUserLv(nMark)].strTitle) : undefined;
    this.addContent(spoken({ way, own: true, name: way === 'person' ? partner : strNickName, title, text: content }));
    // Where he cannot read his words, and what is answered, he is led there.
    if (!this.shows(ways[way].channel)) {
      this._switch.selectedIndex = tabsOf(ways[way].channel).at(-1)!;
      this.changeTab();
    }
    if (way === 'person') ask('NET_COMM_CHATPERSON_SEND', { name: partner, content });
    else if (way === 'union') ask('NET_COMM_CHATUNION_SEND', { content });
    else ask('NET_COMM_CHATWORLD_SEND', { content, title: title! });
  }
}

/** What is said next goes to him, if there is such a lord. */
export function talkTo(name: string): void {
  ChatDataCache.instance.strTargetName = name;
  ask('NET_COMM_CREATEROLE_CHECKNAME', { name });
}
