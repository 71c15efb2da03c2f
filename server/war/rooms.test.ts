import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { generalsOf } from '../lords/estate';
import { found } from '../lords/unions';
import { newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { passTime } from '../world/clock';
import type { Player } from '../world/player';
import { reportsOf } from './reports';
import { companion, Hall, muster, playersIn, quitRooms, soldiersOf, type Guest, type Room } from './rooms';

const told: string[] = [];
let [leader, friend]: Player[] = [];
let room: Room;

const hall = new Hall({
  tell: ({ nickname }, { guests }) => void told.push(`${nickname} sees ${guests.length}`),
  supply: ({ nickname }, { name }) => void told.push(`${nickname} sees ${name} armed`),
  wanted: () => 4,
  strength: () => 10,
  begin: (where) => {
    told.push('begins');
    hall.expect(where, 45);
  },
  dismiss: ({ nickname }, generals, isClosed) => void told.push(`${nickname} ${isClosed ? 'closed' : 'out'} ${generals.length}`),
});
const send = (player: Player): Guest => muster(player, { city: citiesOf(player)[0].id, image: 11 }) as Guest;
const away = (player: Player): number => generalsOf(player).filter(({ nState }) => nState === 2).length;

beforeEach(() => {
  vi.useFakeTimers();
  [leader, friend] = [newLord(), newLord()];
  room = hall.open(send(leader), 100, 8);
  hall.enter(room, send(friend));
  told.length = 0;
});
afterEach(() => vi.useRealTimers());

test('lords of the computer come until all are there, and have all their men a moment later', () => {
  vi.advanceTimersByTime(1700);
  expect(room.guests).toHaveLength(3);
  const newcomer = room.guests[2];
  const before = soldiersOf(newcomer);
  vi.advanceTimersByTime(20_000);
  expect(room.guests).toHaveLength(4);
  expect(soldiersOf(newcomer)).toBeGreaterThan(2 * before);
  expect(told).toContain(`${friend.nickname} sees ${newcomer.name} armed`);
});

test('who is put out is at home with his generals, and nobody like him comes again', () => {
  const others = away(leader);
  expect(hall.kick(friend, leader.nickname)).toBe(-2);
  expect(hall.kick(leader, leader.nickname)).toBe(-4);
  expect(hall.kick(leader, friend.nickname)).toBe(1);
  expect([away(friend), away(leader), hall.of(friend)]).toEqual([0, others, undefined]);
  expect(told).toContain(`${friend.nickname} out 8`);
  vi.advanceTimersByTime(20_000);
  const [, { name }] = room.guests;
  hall.kick(leader, name);
  vi.advanceTimersByTime(60_000);
  expect(room.guests.map((guest) => guest.name)).not.toContain(name);
  expect(room.guests).toHaveLength(4);
});

test('a captain who loses his connection hands on his room; the last to go closes it', () => {
  expect(muster(leader, { city: 1, image: 1 })).toBe(-6);
  quitRooms(leader);
  expect([away(leader), playersIn(room), room.guests[0].name, reportsOf(leader)[0].subject]).toEqual([0, [friend], friend.nickname, '已离开队伍']);
  expect(hall.disband(friend).arrGen).toHaveLength(8);
  expect([away(friend), hall.rooms.includes(room)]).toEqual([0, false]);
});

test('a captain who has closed his page leads for half a minute more, or to the end of the battle', () => {
  const [first, second] = room.guests.map((guest) => (guest.page = { isGone: vi.fn(() => false), push() {} }));
  first.isGone.mockReturnValue(true);
  room.isFighting = true;
  passTime(60);
  expect(room.guests[0].player).toBe(leader);
  room.isFighting = false;
  passTime(1);
  expect([playersIn(room), away(leader)]).toEqual([[friend], 0]);
  second.isGone.mockReturnValue(true);
  passTime(20);
  second.isGone.mockReturnValue(false);
  passTime(20);
  expect(playersIn(room)).toEqual([friend]);
});

test('those who have waited for anybody are a match for the first player who comes', () => {
  const arena = new Hall({ tell() {}, wanted: () => 2, strength: ({ guests }) => (guests.some(({ player }) => player) ? 2 : 30), dismiss() {} });
  const waiting = arena.open(companion('曹孟德', 30), 0, 2);
  vi.advanceTimersByTime(2000);
  const before = soldiersOf(waiting.guests[0]);
  arena.enter(waiting, send(newLord()));
  expect(soldiersOf(waiting.guests[0])).toBeLessThan(before / 10);
  arena.close(waiting);
});

test('where players shall meet, the first of the computer comes late; where allies gather, no strangers come', () => {
  const [patient, strict] = [{ patience: 30 }, { strict: true }].map((more) => new Hall({ tell() {}, wanted: () => 4, strength: () => 10, dismiss() {}, ...more }));
  const [lone, own] = [newLord(), newLord()];
  const [arena, camp] = [patient.open(send(lone), 0, 4), strict.open(send(own), 0, 4, found(own, own.nickname))];
  vi.advanceTimersByTime(29_000);
  expect(arena.guests).toHaveLength(1);
  vi.advanceTimersByTime(6000);
  expect([arena.guests.length, camp.guests.length]).toEqual([4, 1]);
  for (const hall of [patient, strict]) hall.close(hall.rooms[0]);
});

test('where the computer leads, it begins when all have come, and lets them watch each battle', () => {
  quitRooms(friend);
  hall.enter(hall.open(companion('曹孟德', 10), 100, 8), send(friend));
  const begun = (): number => told.filter((line) => line === 'begins').length;
  vi.advanceTimersByTime(5000);
  expect(begun()).toBe(0);
  vi.advanceTimersByTime(6000);
  expect(begun()).toBe(1);
  vi.advanceTimersByTime(40_000);
  expect(begun()).toBe(1);
  vi.advanceTimersByTime(10_000);
  expect(begun()).toBe(2);
});
