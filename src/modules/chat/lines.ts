import type { EventName, Given } from '../../core/GEventDispatcher';
import { UserInfoModel } from '../../models/UserInfoModel';
import { escapeMarkup } from '../../platform/markup';
import { CharUtils } from '../../rules/CharUtils';
import { LangChat } from '../../rules/LangChat';
import { LangWord } from '../../rules/LangWord';
import { ChatDataCache as C, type ChatLine, type Voice } from './ChatDataCache';
import { ChatEventType as E } from './ChatEventType';

/** Longer texts are cut: nobody reads them, and they would push all others off the screen. */
const LONGEST = 300;
const LONGEST_NAME = 20;

export const ways = {
  world: { channel: C.CHANNEL_WORLD, color: C.COLOR_WORLD },
  union: { channel: C.CHANNEL_UNION, color: C.COLOR_UNION },
  person: { channel: C.CHANNEL_PERSON, color: C.COLOR_PERSON },
} as const;

/** What the realm tells goes to the world, or to the alliance; each kind has its colour. */
const news: readonly (readonly [color: string, kinds: readonly number[]])[] = [
  [C.COLOR_EMERGENCY, [1]],
  [C.COLOR_NORMAL, [2]],
  [C.COLOR_PROGRAM, [3]],
  [C.COLOR_CONGRATULATE, [4, 10, 11, 17, 18, 19, 20, 21, 22, 23, 27, 28, 29, 30]],
  [C.COLOR_EVENTUNION, [5, 6, 9, 14, 15, 16]],
  [C.COLOR_BATTLE, [7, 12, 13, 24, 25, 26]],
  [C.COLOR_UP, [8]],
];

export const cut = (text: string, most = LONGEST_NAME): string => (text.length > most ? `${text.slice(0, most)}…` : text);
const span = (color: string, text: string): string => `<font size='18' color='${color}'>${text}</font>`;
const label = (key: string): string => `[${LangChat.sentence(key)}]`;

/** Hides the forbidden words, and leaves nothing that could be markup. */
export const filter = (text: string): string => CharUtils.instance.filterHtml1(LangWord.filter.mask(cut(text, LONGEST)));

/** A line in the chat's own words. */
export function note(channel: number, key: string, color: string = C.COLOR_EMERGENCY, ...values: string[]): ChatLine {
  const text = LangChat.sentence(key, ...values);
  return { channel, color, content: span(color, text), note: text };
}

/** What the realm tells, as the server has written it. */
const told = (channel: number, color: string, text: string, from = 'netSystemReceive'): ChatLine => ({ channel, color, content: span(C.COLOR_EMERGENCY, label(from)) + span(color, text) });

export const notice = (text: string): ChatLine => told(C.CHANNEL_WORLD, C.COLOR_PROGRAM, text);

export function spoken(voice: Voice): ChatLine {
  const { way, own, title, text } = voice;
  const { channel, color } = ways[way];
  const name = escapeMarkup(cut(voice.name));
  const who = own && way !== 'person' ? `[${name}]` : `[<a href='event:${escapeMarkup(voice.name)}'>${name}</a>]`;
  const [before, after] = wordsAround(voice);
  return { channel, content: span(color, `${title ? `[${escapeMarkup(cut(title))}]` : ''}${before}${who}${after}${text}`), voice };
}

/** What stands before and behind the name. */
export function wordsAround({ way, own }: Voice): [before: string, after: string] {
  if (way !== 'person') return ['', ': '];
  return own ? [LangChat.sentence('onSendData1'), `${LangChat.sentence('onSendData2')} `] : ['', `${LangChat.sentence('netPersonReceive')} `];
}

export function newsOf(type: number, msg: string): ChatLine | undefined {
  const color = news.find(([, kinds]) => kinds.includes(type))?.[0];
  if (!color) return undefined;
  if (type === 5) return told(C.CHANNEL_UNION, color, msg, 'comboChannel_1');
  return told(type === 1 ? C.CHANNEL_ALL : C.CHANNEL_WORLD, color, msg);
}

type Hear = <T extends EventName>(type: T, handler: (...args: Given<T>) => void) => void;

/** Makes lines of all that the chat server says. */
export function hearChat(hear: Hear, add: (line: ChatLine) => void): void {
  const say = (way: Voice['way'], name: string, msg: string, title?: string): void => add(spoken({ way, name, title, text: filter(msg) }));

  hear(E.MSG_NET_BANNED, () => add(note(C.CHANNEL_ALL, 'netBanned')));
  hear(E.NET_COMM_CHATPERSON_SEND_REPLAY, ({ result }) => {
    if (result === 1) add(note(C.CHANNEL_PERSON, 'netBanned'));
    if (result === 0) add(note(C.CHANNEL_PERSON, 'netUserNotExist', C.COLOR_NORMAL));
    if (result === 3) add(note(C.CHANNEL_PERSON, UserInfoModel.nMark < C.LEAST_REPUTE ? 'netUserAway_1' : 'netUserAway', C.COLOR_NORMAL));
  });
  hear(E.NET_COMM_CHATUNION_SEND_REPLAY, ({ result }) => {
    if (result === 1) add(note(C.CHANNEL_UNION, 'netBanned'));
    if (result === 0) add(note(C.CHANNEL_UNION, 'netUnionNone'));
  });
  hear(E.NET_COMM_CHATWORLD_SEND_REPLAY, ({ result }) => {
    if (result === 2) add(note(C.CHANNEL_WORLD, 'netBanned'));
    if (result === 0) add(note(C.CHANNEL_WORLD, 'netWorldMissProp', C.COLOR_NORMAL));
  });
  hear(E.NET_COMM_CHATPERSON_RECEIVE_REPLAY, ({ sender, msg }) => say('person', sender, msg));
  hear(E.NET_COMM_CHATUNION_RECEIVE_REPLAY, ({ sender, msg }) => say('union', sender, msg));
  hear(E.NET_COMM_CHATWORLD_RECEIVE_REPLAY, ({ sender, msg, title }) => say('world', sender, msg, title));
  hear(E.NET_COMM_SYSTEM_RECEIVE_REPLAY, ({ type, msg }) => {
    const line = newsOf(type, msg);
    if (line) add(line);
  });
  hear(E.NET_COMM_SYSTEM_LOGNOTICE_REPLAY, ({ msg }) => {
    add({ channel: C.CHANNEL_WORLD, color: C.COLOR_NORMAL, content: span(C.COLOR_NORMAL, label('addEventTip') + LangChat.sentence('connectHandler')) });
    if (msg) add(told(C.CHANNEL_WORLD, C.COLOR_NORMAL, msg));
    add(notice(LangChat.sentence('connectHandler_1')));
  });
}
