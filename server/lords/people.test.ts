/*
 * Goes through what ties people and things to a lord: letters, reports, adjutants, horses,
 * training, soldiers, cities and the morning court. Handlers are called directly, and their result
 * numbers and the state they leave are compared. Liu and cao are shared and keep what earlier
 * tests did to them, such as a dismissed general or a blacklist, so the order of the tests counts;
 * where that would disturb, a new lord is made.
 */
import { expect, test, vi } from 'vitest';
import { parseMarkup } from '../../src/platform/markup';
import adjutant from '../modules/adjutant';
import army from '../modules/army';
import court from '../modules/earlymorning';
import friend from '../modules/friend';
import generals from '../modules/general';
import horse from '../modules/horse';
import mail from '../modules/mail';
import reports from '../modules/report';
import userinfo from '../modules/userinfo';
import { accounts, newLord } from '../testing/lords';
import { battleReport, fileReport, reportsOf } from '../war/reports';
import { wildArmy } from '../war/wild';
import { citiesOf } from '../world/cities';
import { now, passTime } from '../world/clock';
import type { Player } from '../world/player';
import { moveSoldiers } from './camps';
import { enrich } from './economy';
import { piecesOf } from './equipment';
import { bag, gainExp, generalOf, generalsOf, left } from './estate';
import { horsesOf, mount } from './horses';
import { deliver, lettersOf } from './letters';
import { chartsOf } from './veins';
import { wingsOf } from './wings';
import { sciencesOf } from './works';

// What trains counts by the second, however slow the machine is.
vi.useFakeTimers({ toFake: ['Date'] });
const [liu, cao] = ['刘备', '曹操'].map(newLord);
/**
 * Gives 1 when the letter is delivered, -2 when nobody has that name and -3 when the receiver
 * shuns the writer.
 */
const write = (player: Player, to: string) => mail.NET_COMM_LETTERSEND(player, { recvname: to, title: '煮酒', content: '' }, accounts).nResult;

test('letters reach whoever exists, but nobody who shuns their writer', () => {
  expect([write(liu, '曹操'), write(liu, '关云长'), write(liu, '无此人'), lettersOf(cao)[0].from]).toEqual([1, 1, -2, '刘备']);
  friend.NET_COMM_FRIEND_BLACKLISTADD(cao, { name: '刘备' }, accounts);
  // Shunning works one way: cao no longer hears from liu but may still write to him.
  expect([write(liu, '曹操'), write(cao, '刘备')]).toEqual([-3, 1]);
  // What the system writes of somebody leads nowhere, whatever he calls himself.
  deliver(cao, { from: '联盟', title: '', text: '<a>桃园', city: -1 });
  // The tag must come out as plain text in a single piece, not as the start of a link. The newest
  // letter stands first.
  expect(parseMarkup(lettersOf(cao)[0].text)).toEqual([{ text: '<a>桃园' }]);
});

test('a battle that plays by itself on both of his pages is unread until he watches it again', () => {
  fileReport(liu, battleReport(wildArmy('山贼', 9), wildArmy('刘备', 9), { from: '山贼', source: 1, target: 2 }));
  const [report] = reportsOf(liu);
  // The flag is read after the request, so each call tells whether this very viewing has marked
  // the report.
  const watch = (): boolean => (reports.NET_COMM_REPORTDETAIL3(liu, { id: report.id }), report.read);
  // Two requests in the same moment stand for the two pages that play the battle unasked.
  const news = [watch(), watch()];
  // Long enough for the next request to count as his own wish to watch.
  passTime(90);
  expect([...news, watch()]).toEqual([false, false, true]);
});

test('nobody serves a general who serves him, and who or what served one that is gone is free', () => {
  // Both must be idle and have bit 4 set in nAdjutant, the same 4 that serve passes as addType.
  const [{ nId: one, nCity }, { nId: other }] = generalsOf(liu).filter(({ nState, nAdjutant }) => !nState && nAdjutant & 4);
  const serve = (main: number, id: number) => adjutant.NET_COMM_ADJUTANT_ADORN(liu, { city: nCity, tieGen: main, assistCity: nCity, assistId: id, addType: 4 });
  const served = serve(one, other);
  // An empty reply is a refusal: neither may the served one serve in return, nor anyone serve
  // himself.
  expect([served.genId, serve(other, one), serve(one, one)]).toEqual([one, {}, {}]);
  expect(generals.NET_COMM_GENERALINFO(liu).arrayGeneral).toHaveLength(generalsOf(liu).length);
  // His equipment is taken off by hand, while wing and horse are left on him, because freeing
  // those is what the dismissal has to show.
  for (const piece of piecesOf(liu)) if (piece.nTieGen === one) piece.nTieGen = -1;
  Object.assign(wingsOf(liu)[1], { nGenId: one });
  mount(horsesOf(liu)[6], one, 1);
  generals.NET_COMM_GENERALDISMANTLE(liu, { city: nCity, genId: one, password: '' });
  // The adjutant is idle again, and -1 means that wing and horse belong to no general.
  expect([generalOf(liu, one), generalOf(liu, other)!.nState, wingsOf(liu)[1].nGenId, horsesOf(liu)[6].nGenId]).toEqual([undefined, 0, -1, -1]);
});

test('a horse whose rider goes to rest trains no further until somebody rides it again', () => {
  const [{ id: home }] = citiesOf(cao);
  const [, { nId, nGenId: rider }] = horsesOf(cao);
  // Asked anew each time, since state and training time change with the clock.
  const told = () => horse.NET_COMM_HORSEINFO(cao).arr[1];
  const before = told();
  generals.NET_COMM_GENERAL_STANDBY(cao, { city: home, genId: rider, pos: -9 });
  passTime(60);
  // The minute without a rider adds nothing to nUpTime, yet the training stays begun, as bUpgrade
  // shows.
  expect(told()).toMatchObject({ nGenId: -1, nState: 0, bUpgrade: 1, nUpTime: before.nUpTime });
  horse.NET_COMM_HORSE_TIEUP(cao, { city: home, horseId: nId, genId: rider, pos: 0 });
  passTime(60);
  // Two minutes have passed since the first look, but only the one with a rider counts, hence 60
  // and not 120.
  expect([told().nState, told().nUpTime - before.nUpTime]).toEqual([1, 60]);

  // It was through with it when it changed hands.
  passTime(1e6);
  generals.NET_COMM_GENERAL_STANDBY(cao, { city: home, genId: rider, pos: -8 });
  horse.NET_COMM_HORSE_TIEUP(cao, { city: home, horseId: nId, genId: rider, pos: 0 });
  // A finished training survives the change of riders and can still be collected. The level is
  // read after the completion.
  expect([horse.NET_COMM_HORSE_UPCOMPLETE(cao, { id: nId }).nResult, told().nLevel]).toEqual([1, before.nLevel! + 1]);
});

test('who was through with his training and then pays with what he has learnt trains on for it', () => {
  const [, general] = generalsOf(liu);
  general.trained = now() - 999;
  gainExp(general, -50);
  // Fifty points cost two seconds each, counted from now. Counted from the end 999 seconds ago,
  // the 100 seconds would be over already and the debt would cost nothing.
  expect(left(general.trained)).toBe(100);
});

test('whoever breaks off a training has back what it took', () => {
  const general = generalsOf(cao).find(({ nState, trained }) => !nState && !trained)!;
  const order = { city: general.nCity, genId: general.nId };
  general.nLevel = 34;
  // Fills the bag before the count, so that there is an elixir to take.
  enrich(cao);
  const elixirs = () => bag(cao).get(30)!;
  const before = elixirs();
  // The bag is read again after the order, which at this level takes one elixir.
  expect([generals.NET_COMM_GENERALUPGRADE(cao, order).nResult, elixirs()]).toEqual([1, before - 1]);
  expect([generals.NET_COMM_GENERALCANCEL(cao, order).nResult, elixirs()]).toEqual([1, before]);
});

test('one general alone leads elephants, whoever led them before', () => {
  const lord = newLord();
  const [{ id: city }] = citiesOf(lord);
  const [first, second] = generalsOf(lord).filter(({ nCity }) => nCity === city);
  // A hundred are far more than the 20 led below, so the second general is not refused for want of
  // soldiers.
  moveSoldiers(lord, city, 31, 100);
  const lead = ({ nId }: typeof first, num = 10) => army.NET_COMM_SOLDIERDISTRIBUTE(lord, { city, id: nId, type: 31, num }).nResult;
  // No result number means success. The same general may change how many he leads, while another
  // gets -145.
  expect([lead(first), lead(first, 20), lead(second)]).toEqual([undefined, undefined, -145]);
  // Supply looks to what a general led last, so this makes him ask for elephants that way too; he
  // must get none.
  second.lastArm = 31;
  expect(army.NET_COMM_SOLDIERSUPPLY(lord, { city, nAssist: 0 }).arr.find(({ nId }) => nId === second.nId)?.nArmNum).toBe(0);
  army.NET_COMM_SOLDIERDISSOLVE(lord, { city, id: first.nId });
  expect(lead(second)).toBeUndefined();
});

test('a city is given up with all its generals, once their horses are back', () => {
  const [main, second] = citiesOf(liu);
  const abandon = (id: number) => userinfo.NET_COMM_CITYDESTROY(liu, { city: main.id, destroyId: id, password: '' }).nResult;
  // The city he acts from cannot be given up, and the second not while its generals still have
  // horses.
  expect([abandon(main.id), abandon(second.id)]).toEqual([-1, -7]);
  for (const horse of horsesOf(liu)) horse.nGenId = -1;
  const [wing] = wingsOf(liu);
  // The wing, unlike a horse, does not hinder giving up the city; it must come back to the lord by
  // itself.
  wing.nGenId = generalsOf(liu).find(({ nCity }) => nCity === second.id)!.nId;
  // An end so far off cannot be reached here, so the 0 found below shows that the research was
  // stopped with its city.
  const research = Object.assign(sciencesOf(liu)[0], { nCityId: second.id, end: 1e12 });
  // Whose acupoints are lit would be lost with them.
  chartsOf(liu).set(wing.nGenId, { vein: 1, war: 1 });
  expect(abandon(second.id)).toBe(-8);
  chartsOf(liu).clear();
  // Cities and generals are read after the city is gone, as the entries are evaluated in order.
  expect([abandon(second.id), citiesOf(liu), generalsOf(liu).some(({ nCity }) => nCity === second.id)]).toEqual([1, [main], false]);
  expect([wing.nGenId, research.end]).toEqual([-1, 0]);
});

test('the morning court says the same once more if a lord was cut off before his reward', () => {
  const city = citiesOf(liu)[0].id;
  const report = () => court.NET_COMM_MORNING_EVENT_REPORT(liu, { city });
  const award = () => court.NET_COMM_MORNING_EVENT_AWARD(liu, { city }).nResult;
  // Asking draws no new event, so a lord who comes back finds the one he left.
  expect(report()).toEqual(report());
  // The reward itself is given only once.
  expect([award(), award()]).toEqual([1, -1]);
});

test('a lord whom all have left still has his things', () => {
  const lonely = newLord();
  // Emptied before his pieces and wings are first asked for here, so those lists must not depend
  // on his having a general.
  generalsOf(lonely).length = 0;
  expect([piecesOf(lonely), wingsOf(lonely)].map((things) => things.length > 0)).toEqual([true, true]);
});
