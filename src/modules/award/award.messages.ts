import { int, messages, short, string, user } from '../../net/messages';

/** `nType` is the item that was given. */
const gift = { nResult: short, nType: short };

const award = messages({
  NET_COMM_ONLINEGIFT_INFO: {
    asks: true, request: [user],
    reply: { nItem: short, nRestTime: int, nSecret: short, nThirtyDays: short, nHolidayId: short, strHolidayName: string, strHolidayTime: string, nHolidayProp: short },
  },
  NET_COMM_ONLINEGIFT_TAKEGIFT: { request: [user], reply: gift },
  NET_COMM_ONLINEGIFT_TAKESCRET: { request: [user, short('type')], reply: gift },
  NET_IS_HOLIDAY_GIFT_GET: { request: [user, short('holiday')], reply: { nResult: short } },
});

export default award;
declare module '../../net/messages' { interface Messages { award: typeof award } }
