import { int, messages, short } from '../../net/messages';

const fight = messages({
  /** A battle report waits. Above 0, `nArg2` has it played even where the player does not want to see battles. */
  NET_COMM_NOTIFY_WARREPORT: { reply: { nArg1: int, nArg2: short } },
  /** The player gained something in a battle. */
  NET_COMM_GETPROP: { reply: { nKind: short, nType: short } },
});

export default fight;
declare module '../../net/messages' { interface Messages { fight: typeof fight } }
