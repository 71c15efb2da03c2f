import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** Evil items and what is turned in for them. */
export class EvilEventType {
  static readonly OPEN_EVIL = 'open_evil';
  static readonly NET_COMM_USER_EVIL_PROP_INFO_REQUEST: EventName<[]> = 'NET_COMM_USER_EVIL_PROP_INFO_REQUEST';
  static readonly NET_COMM_USER_EVIL_PROP_INFO_REPLAY: EventName<[]> = 'NET_COMM_USER_EVIL_PROP_INFO_REPLAY';
  static readonly NET_COMM_USER_EVIL_PROP_EXCHANGE_REQUEST: EventName<[param: {
    equips: number[]; nAttrType: number; nAttrNum: number; nNeedProp: number; nNeedPropNum: number; nPetType: number; nHorseId: number;
    nEvilKind: number; nEvilType: number;
  }]> = 'NET_COMM_USER_EVIL_PROP_EXCHANGE_REQUEST';
  static readonly NET_COMM_USER_EVIL_PROP_EXCHANGE_REPLAY: EventName<[]> = 'NET_COMM_USER_EVIL_PROP_EXCHANGE_REPLAY';
  static readonly NET_COMM_USER_EVIL_PROP_AWARD_REQUEST: EventName<[param: { nEvilKind: number; nEvilType: number }]> =
    'NET_COMM_USER_EVIL_PROP_AWARD_REQUEST';
  static readonly NET_COMM_USER_EVIL_PROP_AWARD_REPLAY: EventName<[reply: Reply<'NET_COMM_USER_EVIL_PROP_AWARD'>]> =
    'NET_COMM_USER_EVIL_PROP_AWARD_REPLAY';
}
