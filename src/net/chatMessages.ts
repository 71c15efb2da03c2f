import { int, list, short, string, type Message, type RecordOf, type ValuesOf } from './messages';

/** What the commands of the chat connection carry. Their numbers are their own. */
export const chatMessages = {
  10: { request: [int('user')], reply: { isforbid: short } },
  11: { request: [string('receiver'), int('user'), string('text')], reply: { result: short } },
  12: { request: [], reply: { sender: string, msg: string } },
  13: { request: [int('user'), string('text')], reply: { result: short } },
  14: { request: [], reply: { sender: string, msg: string } },
  15: { request: [int('user'), string('text'), string('title')], reply: { result: short } },
  16: { request: [], reply: { sender: string, msg: string, title: string } },
  18: { request: [], reply: { type: short, msg: string } },
  19: { request: [int('user')], reply: { msg: string } },
  20: { request: [int('user')], reply: { arr: list(string) } },
} as const satisfies Record<number, Message>;

export type ChatCommand = keyof typeof chatMessages;
export type ChatRequest<C extends ChatCommand> = ValuesOf<(typeof chatMessages)[C]['request']>;
export type ChatReply<C extends ChatCommand> = RecordOf<(typeof chatMessages)[C]['reply']>;
