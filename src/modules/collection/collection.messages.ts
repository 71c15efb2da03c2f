import { int, list, messages, short, string, user } from '../../net/messages';

const collection = messages({
  NET_COMM_COLLECTIONINFO: {
    asks: true, request: [user],
    reply: { arr: list({ nId: int, nPosX: short, nPosY: short, strName: string, bIsNPC: short, strMemo: string }, 'number') },
  },
  NET_COMM_COLLECT: {
    request: [user, short('xPos'), short('yPos')],
    reply: { nPosX: short, nPosY: short, nId: int, strName: string, bIsNPC: short, nResult: short },
  },
  NET_COMM_COLLECTIONMEMOEDIT: { request: [user, int('id'), string('memo')], reply: { nId: int, nResult: short } },
  NET_COMM_COLLECTIONDELETE: { request: [user, short('ids'), [int('id')]], reply: { nResult: short, arr: list({ nId: int }, 'num') } },
  NET_COMM_COLLECTIONSORT: { request: [user, short('ids'), [int('id')]], reply: { nResult: short } },
});

export default collection;
declare module '../../net/messages' { interface Messages { collection: typeof collection } }
