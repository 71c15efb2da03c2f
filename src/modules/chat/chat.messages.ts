import { messages, short, string } from '../../net/messages';

/** What the chat asks of the game server. Its own connection has messages of its own. */
const chat = messages({
  NET_COMM_CREATEROLE_CHECKNAME: { asks: true, request: [string('name')], reply: { nResult: short } },
});

export default chat;
declare module '../../net/messages' { interface Messages { chat: typeof chat } }
