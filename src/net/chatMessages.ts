import { list, short, string, user, type Message, type RecordOf, type ValuesOf } from './messages';

/** The commands of the chat connection by name. Their numbers are their own. */
export const ChatCmd = {
  NET_COMM_LOGIN: 10,
  NET_COMM_CHATPERSON_SEND: 11,
  NET_COMM_CHATPERSON_RECEIVE: 12,
  NET_COMM_CHATUNION_SEND: 13,
  NET_COMM_CHATUNION_RECEIVE: 14,
  NET_COMM_CHATWORLD_SEND: 15,
  NET_COMM_CHATWORLD_RECEIVE: 16,
  NET_COMM_SYSTEM_RECEIVE: 18,
  NET_COMM_SYSTEM_LOGNOTICE: 19,
  NET_COMM_SYSTEM_ROLLING: 20,
} as const;

/** What they carry. */
export const chatMessages = {
  [ChatCmd.NET_COMM_LOGIN]: { request: [user], reply: { isforbid: short } },
  [ChatCmd.NET_COMM_CHATPERSON_SEND]: { request: [string('name'), user, string('content')], reply: { result: short } },
  [ChatCmd.NET_COMM_CHATPERSON_RECEIVE]: { reply: { sender: string, msg: string } },
  [ChatCmd.NET_COMM_CHATUNION_SEND]: { request: [user, string('content')], reply: { result: short } },
  [ChatCmd.NET_COMM_CHATUNION_RECEIVE]: { reply: { sender: string, msg: string } },
  [ChatCmd.NET_COMM_CHATWORLD_SEND]: { request: [user, string('content'), string('title')], reply: { result: short } },
  [ChatCmd.NET_COMM_CHATWORLD_RECEIVE]: { reply: { sender: string, msg: string, title: string } },
  [ChatCmd.NET_COMM_SYSTEM_RECEIVE]: { reply: { type: short, msg: string } },
  [ChatCmd.NET_COMM_SYSTEM_LOGNOTICE]: { request: [user], reply: { msg: string } },
  [ChatCmd.NET_COMM_SYSTEM_ROLLING]: { request: [user], reply: { arr: list(string) } },
} as const satisfies Record<number, Message>;

export type ChatCommand = keyof typeof chatMessages;
export type ChatRequest<C extends ChatCommand> = (typeof chatMessages)[C] extends { readonly request: infer R } ? ValuesOf<R> : [];
export type ChatReply<C extends ChatCommand> = RecordOf<(typeof chatMessages)[C]['reply']>;

type ChatMessages = { [N in keyof typeof ChatCmd]: (typeof chatMessages)[(typeof ChatCmd)[N]] };
declare module './messages' { interface Messages { chatConnection: ChatMessages } }
