/*
 * Describes the messages of the treasure hunt, field by field in the order they are listed. The
 * last two have no request: the server sends them unasked, when something happens to a treasure.
 */
import { int, list, messages, short, string, user } from '../../net/messages';

const treasure = messages({
  NET_COMM_TREASURE_INFO: {
    asks: true, request: [user],
    reply: {
      /** Those held, then those lost. */
      arr: list({ nType: short, nNum: short, bLock: short }),
      arr2: list({ nType: short, strThief: string, pos: int, nActType: short }),
    },
  },
  NET_COMM_TREASURE_LOCKON: { request: [user, short('type'), short('lock')], reply: { nProp: short, nLocker: short, nResult: short } },
  NET_COMM_TREASURE_SEARCH: { request: [user, short('type')], reply: { arr: list(string) } },
  /** A treasure was lost; a trap was used up. */
  NET_COMM_TREASURE_LOST: { reply: { nProp: short, strThief: string, pos: int, nActType: short } },
  NET_COMM_TREASURE_LOCKOFF: { reply: { nType: short } },
});

export default treasure;
/**
 * Merges these messages into the shared interface, so that Reply and ask know their names and
 * types.
 */
declare module '../../net/messages' { interface Messages { treasure: typeof treasure } }
