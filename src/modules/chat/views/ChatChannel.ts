import { announce } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { Component } from '../../../platform/display/Component';
import { LangChat } from '../../../rules/LangChat';
import { ChatDataCache } from '../ChatDataCache';
import { ChatEventType } from '../ChatEventType';
import { ChatWinType } from '../ChatWinType';

export class ChatChoice extends ItemRenderer<string> {
  declare _name: Label;

  protected override dataChanged(): void {
    this._name.text = this.data;
  }
}

/** What is said next goes to one person, to the alliance or to the world. */
const CHANNELS = [-1, 1, 0] as const;

/** The choice of whom to speak to; the last partners stand beside it. */
export class ChatChannel extends Component {
  declare _ways: List<string>;
  declare _personView: List<string>;

  protected override childrenCreated(): void {
    this._ways.dataProvider = ['comboChannel_2', 'comboChannel_1', 'comboChannel_0'].map((key) => LangChat.sentence(key));
    this._ways.on('itemTap', ({ data: { index } }: any) => this.choose(CHANNELS[index]));
    this._personView.on('itemTap', ({ data: { item } }: any) => this.choose(-1, item));
  }

  open(): void {
    const { personList, typeChannel } = ChatDataCache.instance;
    this._ways.selectedIndex = CHANNELS.indexOf(typeChannel as 0);
    this._personView.dataProvider = personList;
    this._personView.visible = personList.length > 0;
    this.visible = true;
  }

  /** A new partner is asked for by name. */
  askPartner(): void {
    WndUtils.openByEvent(ChatEventType.OPEN_CHAT, ChatWinType.Chat_SetName_Wnd, { name: ChatDataCache.instance.personList.at(-1) ?? '' });
  }

  private choose(channel: number, partner?: string): void {
    this.visible = false;
    const cache = ChatDataCache.instance;
    if (channel < 0 && !partner) return this.askPartner();
    if (partner) cache.strTargetName = partner;
    cache.typeChannel = channel;
    announce(ChatEventType.MSG_CHANNEL_REFRESH);
  }
}
