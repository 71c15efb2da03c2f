/*
 * Plays a server against `countDown` under fake timers, with random orders, answers, delays, clock
 * jumps, sleeps and lost connections. `jobs` is the server's truth; `tell` and `answer` pass it to
 * the client's models, and `hear` catches the client's requests for completion. `tick` runs the
 * countdown once for each second gone by and fails when a request came twice, too early, for
 * nothing, or not at all. `login` has to come before the first job, since the end of a science is
 * told in server time.
 */
import { expect, test, vi } from 'vitest';

// The player sits in New York, the server stands in China.
vi.hoisted(() => {
  // Hoisted above the imports, so that modules which read the zone or the clock while loading
  // already find these.
  process.env.TZ = 'America/New_York';
  vi.useFakeTimers();
});

import { GEventDispatcher, type EventName } from '../core/GEventDispatcher';
import { WorldTimer } from '../core/WorldTimer';
import { ArmyEventType } from '../modules/army/ArmyEventType';
import { GeneralEventType } from '../modules/general/GeneralEventType';
import { InsideEventType } from '../modules/inside/InsideEventType';
import { ScienceEventType } from '../modules/science/ScienceEventType';
import { WorldmapEventType } from '../modules/worldmap/WorldmapEventType';
import { getTimer } from '../platform/frames';
import { BuildingArrModel } from './BuildingArrModel';
import { countDown } from './countDown';
import { Data_ArmyEvents } from './Data_ArmyEvents';
import { Data_Outside } from './Data_Outside';
import { EnlistData } from './EnlistData';
import { GeneralData } from './GeneralData';
import { endTraining, train } from './hall/general';
import { ScinceDictModel } from './ScinceDictModel';
import { Dice } from './testing/dice';
import { serveRules } from './testing/rules';
import { TimeUtils } from './TimeUtils';
import { UserInfoModel } from './UserInfoModel';

const CHINA = -8 * 3600;
const MARCH = 3;

const levels = Array.from({ length: 100 }, () => ({ nUsage: 0 }));
serveRules({
  building_condition: [{ nType: 16, arrRule: levels }],
  science_condition: [{ nType: 5, arrRule: levels }],
});

type Kind = 'building' | 'science' | 'march' | 'soldiers' | 'general';

/** Work that runs on the server. */
interface Job {
  kind: Kind;
  id: number;
  /**
   * In milliseconds of `getTimer`. The server may move it without a word, so it can lie later than
   * `told`.
   */
  end: number;
  /** The end that the client was told, and when it was told. */
  told: number;
  since: number;
  /** The way back of a march that is out. */
  back?: number;
  /** The client has asked, and gets its answer later. */
  asked: boolean;
}

test('whatever happens to the clocks, each piece of work is asked for once, when it is done', () => {
  const { roll, pick, seed } = new Dice();
  const outside = Data_Outside.getInstance();
  const lands = BuildingArrModel.getInstance();
  // Listeners only note a fault here; `tick` then fails with the seed that repeats the run.
  const wrong: string[] = [];
  let jobs: Job[] = [];
  /** After each login they are others, of the same ids. */
  let generals: Record<number, GeneralData> = {};
  let nextId = 1;
  let done = 0;

  /** Seconds since the epoch: the server's clock goes right, whatever the device's shows. */
  const start = Date.UTC(2026, 2, 7, 15) / 1000;
  // Work is timed by `getTimer` and not by `Date`, which the test moves about. The start is 23:00
  // in China, so three hours on the server's wall clock shows 02:00 on 8 March, an hour that New
  // York skips for summer time.
  const begun = getTimer();
  const epoch = (): number => start + (getTimer() - begun) / 1000;
  // Rounded up, so 4200 ms are told as 5 seconds; zero or less once the end has passed.
  const left = (job: Job): number => Math.ceil((job.end - getTimer()) / 1000);

  const login = (): void => {
    UserInfoModel.nServerZone = CHINA;
    WorldTimer.initTime(TimeUtils.trans2ServerTime(Math.floor(epoch())) * 1000);
  };

  /** Tells the client of a job as the server's lists do. */
  const tell = (job: Job): void => {
    const { kind, id } = job;
    job.told = job.end;
    job.since = getTimer();
    if (kind === 'building') outside.update(id, id, 16, 1, 1, left(job), true);
    else if (kind === 'science') {
      // A science is told by its moment of ending, not by seconds left. Rounding up a second time
      // can put that moment almost two seconds after the true end, which the three seconds of
      // grace in `tick` cover.
      outside.updateScience({ arrayScience: [{ nCityId: 1, nType: id, nLevel: 1, nState: 1, nEndTime: TimeUtils.trans2ServerTime(Math.ceil(epoch() + left(job))) }] });
    } else if (kind === 'general') {
      // The same object is told again until a lost connection empties `generals`.
      train((generals[id] ??= Object.assign(new GeneralData(), { nId: id })), left(job));
    } else if (kind === 'march') {
      Data_ArmyEvents.instance.updteEvent({
        nDBId: id, nType: MARCH, nStatus: job.back ? 0 : 1, nSide: 0, nSrcCityId: 1, strSrcCityName: 'a', nTarCityId: 2, strTarCityName: 'b', strEnemyName: '',
        nBackTime: job.back ?? left(job), nDelay: left(job),
      });
    } else {
      const soldiers = new EnlistData();
      Object.assign(soldiers, { nDBId: id, nState: 1, nEndTime: getTimer() + left(job) * 1000 });
      // Each telling adds an entry, so soldiers may be told again only after the list was emptied.
      UserInfoModel.arrTimerEnlist.push(soldiers);
    }
  };

  const order = (kind: Kind): void => {
    // Every science job has the id 5, so a second one could not be told from the first.
    if (kind === 'science' && jobs.some((job) => job.kind === kind)) return;
    const queue = kind === 'soldiers' ? jobs.filter((job) => job.kind === kind) : [];
    const seconds = 1 + roll(pick([5, 60, 2000]));
    // Soldiers train one after the other: if the queue ends in 60 seconds, 5 seconds more end in
    // 65. Other kinds start at once.
    const job: Job = { kind, id: kind === 'science' ? 5 : nextId++, end: Math.max(getTimer(), ...queue.map((j) => j.end)) + seconds * 1000, told: 0, since: 0, asked: false };
    if (kind === 'march') job.back = seconds;
    jobs.push(job);
    tell(job);
  };

  const hear = <P>(event: EventName<[P]>, kind: Kind, id: (param: P) => number): void => {
    GEventDispatcher.instance.addEventListener(event, (param: P) => {
      const job = jobs.find((j) => j.kind === kind && j.id === id(param));
      // Early is measured against `told`, as the client cannot know of a later `end`. Less than a
      // second early passes, because the client counts in whole seconds.
      if (!job) wrong.push(`${kind} ${id(param)} does not run`);
      else if (job.asked) wrong.push(`${kind} ${job.id} is asked for twice`);
      else if (job.told >= getTimer() + 1000) wrong.push(`${kind} ${job.id} is asked for too early`);
      if (job) job.asked = true;
    }, test);
  };
  hear(InsideEventType.NET_COMM_NEWCOMPLETE_REQUEST, 'building', (p) => p.nDBId);
  hear(ScienceEventType.NET_COMM_SCIENCEUPCOMPLETE_REQUEST, 'science', (p) => p.nType);
  hear(WorldmapEventType.NET_COMM_WARCAMPAIGNARRIVE_REQUEST, 'march', (p) => p.nDBId);
  hear(GeneralEventType.NET_COMM_GENERALUPCOMPLETE_REQUEST, 'general', (p) => p.genId);
  hear(ArmyEventType.NET_COMM_CAMPENLISTCOMPLETE_REQUEST, 'soldiers', (p) => p.id);

  /** The server answers a question, and the client applies the answer. */
  const answer = (job: Job): void => {
    job.asked = false;
    job.told = job.end;
    job.since = getTimer();
    // Only the branches for marches read it.
    const march = UserInfoModel.arrTimerEvents.find((e) => e.nDBId === job.id);
    // The server took longer than it had told, so the answer brings the new time and the job must
    // be asked for once more. The limit of one second matches the one in `hear`.
    if (job.end >= getTimer() + 1000) {
      if (job.kind === 'building') outside.upgradeLand(job.id, left(job));
      else if (job.kind === 'science' || job.kind === 'general') tell(job);
      else if (job.kind === 'march') {
        march!.nCountState = 0;
        march!.setDelay(left(job));
      } else Object.assign(UserInfoModel.arrTimerEnlist.find((e) => e.nDBId === job.id)!, { nState: 1, nEndTime: job.end });
      return;
    }
    if (job.kind === 'building') outside.completeLand(job.id);
    else if (job.kind === 'science') outside.completeScience(job.id);
    else if (job.kind === 'general') endTraining(generals[job.id]);
    else if (job.kind === 'soldiers') UserInfoModel.arrTimerEnlist.find((e) => e.nDBId === job.id)!.nState = 0;
    else {
      march!.nCountState = 2;
      if (job.back) {
        // It turns in the second that follows.
        job.told = job.end = getTimer() + (job.back + 1) * 1000;
        // Cleared only after the new end was reckoned from it. The job stays in `jobs` as the way
        // home, due after 61 seconds if `back` was 60, and the next answer removes it.
        job.back = undefined;
        return;
      }
    }
    jobs = jobs.filter((j) => j !== job);
    done++;
  };

  let seconds = 0;
  const tick = (): void => {
    const due = Math.floor((getTimer() - begun) / 1000);
    if (seconds === due) return;
    // After a sleep the missed seconds are made up in one go: 300 seconds give 300 calls at the
    // same moment.
    for (; seconds < due; seconds++) countDown();
    // The server tells its time in whole seconds. Of the soldiers only those whose turn it is count.
    const soldiers = jobs.find((job) => job.kind === 'soldiers');
    for (const job of jobs) {
      // The three seconds run from the later of the two, since a job may be told when its end is
      // already past. Told for 10000 but only at 12000, it counts as forgotten from 15000 on.
      const due = !job.asked && Math.max(job.told, job.since) <= getTimer() - 3000;
      if (due && (job.kind !== 'soldiers' || job === soldiers)) wrong.push(`${job.kind} ${job.id} is done, and nobody asks`);
    }
    expect(wrong, `SEED=${seed} at ${getTimer()}`).toEqual([]);
  };

  login();
  for (let step = 0; step < 2000; step++) {
    pick([
      () => order(pick(['building', 'science', 'march', 'soldiers', 'general'])),
      () => jobs.filter((job) => job.asked).slice(0, 1 + roll(3)).forEach(answer),
      () => jobs.filter((job) => job.asked).forEach(answer),
      function theServerRepeatsItself() {
        for (const job of jobs) {
          const { told } = job;
          // A job with an open question is left alone until its answer.
          if (!job.asked && job.kind !== 'soldiers') tell(job);
          // A march that is held already goes on as it is.
          if (job.kind === 'march') job.told = told;
        }
      },
      function theServerNeedsLonger() {
        // The client is not told: it asks at the old time and learns the rest from the answer.
        if (jobs.length) pick(jobs).end += roll(60) * 1000;
      },
      function theDeviceClockJumps() {
        // Up to a day back or forth.
        vi.setSystemTime(Date.now() + (roll(48) - 24) * 3600 * 1000);
      },
      function thePageSleeps() {
        vi.advanceTimersByTime(roll(pick([5000, 300000])));
      },
      function theConnectionIsLost() {
        if (roll(20)) return;
        UserInfoModel.clearBeforeResume();
        lands.clear();
        ScinceDictModel.clear();
        generals = {};
        login();
        for (const job of jobs) {
          // The answer is lost with the connection, so the client may, and must, ask again.
          job.asked = false;
          tell(job);
        }
      },
    ])();
    vi.advanceTimersByTime(roll(2000));
    tick();
  }
  // Nothing new is ordered now; the rest runs out, a march that is still out needing two answers.
  while (jobs.length) {
    jobs.filter((job) => job.asked).forEach(answer);
    vi.advanceTimersByTime(10000);
    tick();
  }
  // If the last step emptied `jobs`, the loop did not run, and its answers may not have met a
  // countdown yet.
  countDown();
  const { dictTimerCommand, arrTimerScience, arrTimerEvents, arrTimerEnlist, arrTimerGeneral } = UserInfoModel;
  expect([dictTimerCommand, arrTimerScience, arrTimerEvents, arrTimerEnlist, arrTimerGeneral]).toEqual([[], [], [], [], []]);
  // Without this a run in which hardly anything was finished would pass too.
  expect(done).toBeGreaterThan(100);
  // If moments came through unchanged, the two time zones would have played no part.
  expect(TimeUtils.trans2ServerTime(0)).not.toBe(0);
});
