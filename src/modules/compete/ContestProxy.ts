import { announce, type EventName } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { returnFrom, sendOut } from '../../models/duty';
import { earnPoints } from '../../models/points';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { CommandName, Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { OrderDataCache } from '../order/OrderDataCache';
import type { ContestDataCache, Ranked } from './ContestDataCache';

/** Why somebody may not join or watch: texts by the server's results, with what they name. */
export type Refusals = Readonly<Record<number, readonly [key: string, ...args: (string | number)[]]>>;

/** How the steps of a contest are told: the server's message, and the event that follows. */
type Steps = Readonly<Record<'join' | 'see' | 'came' | 'went' | 'team' | 'round' | 'ranking' | 'cancelled' | 'leave', readonly [message: CommandName, event: EventName]>>;
type Joined = Reply<'NET_COMM_COMPETE_JOIN'>;

/** What the knockouts share: the server fights them and tells every step; generals come home once, and whoever has a place gets its points and its prize. */
export abstract class ContestProxy extends BaseProxy {
  protected abstract get cache(): ContestDataCache;
  /** Under which kind places are reserved. */
  protected abstract readonly kind: number;
  /** What it costs to watch. */
  protected abstract readonly talismans: number;
  protected abstract readonly refusals: Readonly<Record<'join' | 'watch', Refusals>>;

  /** The messages of both are alike, but for their names. */
  constructor(steps: Steps) {
    super();
    /** Announces a reply with what `take` gives, if anything. */
    const on = <R>(step: keyof Steps, take: (reply: R) => unknown[] | void): void => {
      const [message, event] = steps[step];
      this.addCmdListener(NetCmd[message], (reply) => {
        const told = take(reply as R);
        if (told) announce(event, ...told);
      }, this);
    };
    on('join', (reply: Joined) => this.join(reply));
    on('see', (reply: Reply<'NET_COMM_COMPETE_SEE'>) => this.see(reply));
    on('came', (entrant) => [entrant]);
    on('went', (name) => [name]);
    on('team', ({ info }: Reply<'NET_COMM_COMPETE_TEAM'>) => [info]);
    on('round', ({ info }: Reply<'NET_COMM_COMPETE_SETOVER'>) => [info]);
    on('ranking', ({ arr }: Reply<'NET_COMM_COMPETE_RANKING'>) => {
      this.goHome();
      this.award(arr);
      return [arr];
    });
    on('cancelled', () => {
      this.goHome();
      return [];
    });
    on('leave', ({ result, reason }: Reply<'NET_COMM_COMPETE_LEAVE'>) => {
      if (result <= 0) return hint('quenlor_data_249_3');
      // Somebody else has taken his place.
      if (reason > 0) hint('VIP_TRen');
      this.goHome();
      return [];
    });
  }

  protected join({ nResult, arrGen, arrCompete }: Joined): unknown[] | void {
    if (nResult <= 0) return hint(...(this.refusals.join[nResult] ?? ['FieldModule3']));
    Object.assign(this.cache, { rankingData: null, gens: [...arrGen] });
    sendOut(arrGen);
    ask('NET_COMM_SOURCEINFO');
    return [nResult, arrCompete, arrGen];
  }

  private see({ nResult, arrCompete }: Reply<'NET_COMM_COMPETE_SEE'>): unknown[] | void {
    if (nResult <= 0) return hint(...(this.refusals.watch[nResult] ?? ['FieldModule35']));
    this.cache.rankingData = null;
    // Whether his own army costs him anything to see, his bag knows.
    if (arrCompete.some(({ strName }) => this.cache.isOwn(strName))) ask('NET_COMM_PROPHOLDING');
    else {
      PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU, this.talismans);
      hint('FieldModule36', this.talismans);
    }
    return [arrCompete];
  }

  /** Those who were sent, and those who came by a reservation. */
  private goHome(): void {
    const generals = [...new Set([...this.cache.gens, ...OrderDataCache.instance.release(this.kind)])];
    this.cache.gens = [];
    returnFrom(generals);
  }

  private award(ranking: readonly Ranked[]): void {
    const names = [this.cache.ownName, UserInfoModel.strNickName];
    for (const { strName, nRank, nMark } of ranking) {
      if (!names.includes(strName) || nMark < 0) continue;
      earnPoints(nMark);
      const prize = this.cache.getCompetePropTypeByTitle(nRank);
      if (prize > 0) PropDictModel.propIncrease(prize);
    }
  }
}
