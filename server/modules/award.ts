import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { give, left } from '../lords/estate.ts';
import { purseOf } from '../lords/purse.ts';
import { now, today } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';

const [WEEK, MONTH] = [7, 30];

/** The days of the holidays, month and day, in the order of their rules. */
const HOLIDAYS = ['0101', '0217', '0303', '0405', '0619', '0819', '0925', '1001', '1018', '1225'];

/** The present holiday, or the next one. */
function holiday(): { id: number; date: string; isToday: boolean } {
  const day = today().slice(5).replace('-', '');
  const next = Math.max(HOLIDAYS.findIndex((date) => date >= day), 0);
  return { id: next + 1, date: HOLIDAYS[next], isToday: HOLIDAYS[next] === day };
}

const gifts = rules.Rule_Award.normal;
const dueAfter = (item: number): number => now() + 60 * Number(gifts.gift[item]?.$.time ?? 0);

/** Who is here for the first time has his run before him. */
const stateOf = perPlayer(({ logins }) => ({ day: '', item: 0, due: 0, week: logins > 1 ? WEEK - 1 : 0, month: logins > 1 ? 12 : 0, holiday: '' }));

/** The gifts of a lord, from the first again on every new day. A day on which he did not take all ends his run. */
function giftsOf(player: Player) {
  const state = stateOf(player);
  const day = today();
  if (state.day === day) return state;
  if (state.day && state.item < gifts.gift.length) Object.assign(state, { week: 0, month: 0 });
  return Object.assign(state, { day, item: 0, due: dueAfter(0) });
}

export default {
  NET_COMM_ONLINEGIFT_INFO: (player) => {
    const { item, due, week, month } = giftsOf(player);
    const { id, date } = holiday();
    return {
      nItem: item < gifts.gift.length ? item : -1, nRestTime: left(due), nSecret: week, nThirtyDays: month,
      nHolidayId: id, strHolidayName: rules.holiday_task[id - 1].strName, strHolidayTime: date, nHolidayProp: rules.holiday_task[id - 1].nProp._,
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
  NET_IS_HOLIDAY_GIFT_GET: (player) => ({ nResult: Number(giftsOf(player).holiday === holiday().date) }),
  NET_COMM_TASKENCOURAGEHOLIDAY: (player, { city, type: id }) => {
    const state = giftsOf(player);
    const { date, isToday, ...next } = holiday();
    const open = isToday && next.id === id && state.holiday !== date && state.item === gifts.gift.length && purseOf(player).repute >= 10000;
    if (open) {
      state.holiday = date;
      give(player, rules.holiday_task[id - 1].nProp._);
    }
    return { nCityId: city, nId: id, nResult: open ? 1 : -1 };
  },
} satisfies Answers;
