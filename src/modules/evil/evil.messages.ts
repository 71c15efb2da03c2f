import { int, list, messages, short, user } from '../../net/messages';

const evil = messages({
  NET_COMM_USER_EVIL_PROP_INFO: { asks: true, request: [user], reply: { arr: list({ nType: short, nScore: short, nStatus: short, nNum: short }, 'num') } },
  NET_COMM_USER_EVIL_PROP_EXCHANGE: {
    request: [
      user, short('nEvilKind'), short('nEvilType'), short('equips'), [int('id'), short('num')], short('nAttrType'), short('nAttrNum'), short('nNeedProp'), short('nPetType'), int('nHorseId'),
    ],
    reply: { nResult: short, nKind: short, nEquipType: short, nScore: short },
  },
  NET_COMM_USER_EVIL_PROP_AWARD: {
    request: [user, short('nEvilKind'), short('nEvilType')],
    reply: { nResult: short, nKind: short, nEquipType: short, nScore: short, nEquipId: int },
  },
});

export default evil;
declare module '../../net/messages' { interface Messages { evil: typeof evil } }
