import { int, list, messages, short, string, user } from '../../net/messages';

const collection = messages({
  NET_COMM_COLLECTIONINFO: {
    request: [user],
    reply: { arr: list({ nId: int, nPosX: short, nPosY: short, strName: string, bIsNPC: short, strMemo: string }, 'number') },
  },
});

export default collection;
declare module '../../net/messages' { interface Messages { collection: typeof collection } }
