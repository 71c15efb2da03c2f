import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { give, left } from '../lords/estate.ts';
import { holidayFrom } from '../lords/holidays.ts';
import { purseOf } from '../lords/purse.ts';
import { dayNumber, now } from '../world/clock.ts';
import { isNew, perPlayer, type Player } from '../world/player.ts';

const [WEEK, MONTH] = [7, 30];

const gifts = rules.Rule_Award.normal;
const dueAfter = (item: number): number => now() + 60 * Number(gifts.gift[item]?.$.time ?? 0);

/** Who is here for the first time has his run before him. */
const stateOf = perPlayer((player) => ({ day: 0, item: 0, due: 0, week: isNew(player) ? 0 : WEEK - 1, month: isNew(player) ? 0 : 12, holiday: '' }));

/** A run that has ended: of its days only those count whose gift is earned. */
const ended = (days: number, most: number): number => (days < most ? 0 : most);

/** The gifts of a lord, from the first again on every new day. A day on which he did not take all ends his run, and so does one on which he was away. */
function giftsOf(player: Player) {
  const state = stateOf(player);
  const day = dayNumber();
  if (state.day === day) return state;
  const goesOn = !state.day || (state.day === day - 1 && state.item === gifts.gift.length);
  if (!goesOn) Object.assign(state, { week: ended(state.week, WEEK), month: ended(state.month, MONTH) });
  return Object.assign(state, { day, item: 0, due: dueAfter(0) });
}

export default {
  NET_COMM_ONLINEGIFT_INFO: (player) => {
    const { item, due, week, month } = giftsOf(player);
    const { id, date } = holidayFrom(now());
    return {
      nItem: item < gifts.gift.length ? item : -1, nRestTime: left(due), nSecret: week, nThirtyDays: month,
      nHolidayId: id, strHolidayName: rules.holiday_task[id - 1].strName, strHolidayTime: date.slice(5).replace('-', ''), nHolidayProp: rules.holiday_task[id - 1].nProp._,
    };
  },
  NET_COMM_ONLINEGIFT_TAKEGIFT: (player) => {
    const state = giftsOf(player);
    const nType = Number(gifts.gift[state.item]?.$.id);
    if (!nType || left(state.due) > 1) return { nResult: -1 };
    give(player, nType);
    state.due = dueAfter(++state.item);
    if (state.item === gifts.gift.length) Object.assign(state, { week: state.week + 1, month: state.month + 1 });
    return { nResult: 1, nType };
  },
  NET_COMM_ONLINEGIFT_TAKESCRET: (player, { type: kind }) => {
    const state = giftsOf(player);
    const [days, most, gift] = kind === 1 ? (['week', WEEK, gifts.weekGift] as const) : (['month', MONTH, gifts.monthGift] as const);
    if (state[days] < most) return { nResult: -1 };
    state[days] = 0;
    give(player, Number(gift.$.id));
    return { nResult: 1, nType: Number(gift.$.id) };
  },
  NET_IS_HOLIDAY_GIFT_GET: (player) => ({ nResult: Number(giftsOf(player).holiday === holidayFrom(now()).date) }),
  NET_COMM_TASKENCOURAGEHOLIDAY: (player, { city, type: id }) => {
    const state = giftsOf(player);
    const { date, isToday, ...next } = holidayFrom(now());
    const open = isToday && next.id === id && state.holiday !== date && state.item === gifts.gift.length && purseOf(player).repute >= 10000;
    if (open) {
      state.holiday = date;
      give(player, rules.holiday_task[id - 1].nProp._);
    }
    return { nCityId: city, nId: id, nResult: open ? 1 : -1 };
  },
} satisfies Answers;
