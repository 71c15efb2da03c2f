import { GEvent } from '../../core/GEvent';
import { announce, GEventDispatcher } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import { TimerManager } from '../../core/TimerManager';
import { ask } from '../../models/ask';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { Logger } from '../../platform/Logger';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint, tell } from '../../ui/alerts/hints';
import { FightDataCache } from '../fight/FightDataCache';
import { FightDirector } from '../fight/FightDirector';
import { readReport } from '../fight/readReport';
import { GodEvilManager } from '../town/GodEvilManager';
import { WorldmapFightManager } from '../worldmap/WorldmapFightManager';
import { ReportDataCache } from './ReportDataCache';
import { ReportEventType } from './ReportEventType';

/** How long the text of a battle may take to come, in milliseconds. */
const PATIENCE = 15000;

/** The mailbox of reports, and the battles that are fetched from it. */
export class ReportProxy extends BaseProxy {
  static override get instance(): ReportProxy {
    return onePerPage(this);
  }

  constructor() {
    super();
    this.hand(ReportEventType.NET_COMM_REPORTDETAIL_REPLAY, NetCmd.NET_COMM_REPORTDETAIL);
    this.hand(ReportEventType.NET_COMM_REPORTDETAIL2_REPLAY, NetCmd.NET_COMM_REPORTDETAIL2);
    this.hand(ReportEventType.NET_COMM_REPORT_KIND_REPLAY, NetCmd.NET_COMM_REPORT_KIND);
    this.hand(ReportEventType.NET_COMM_REPORT_UNREAD_REPLAY, NetCmd.NET_COMM_REPORT_UNREAD);
    this.answer({
      NET_COMM_REPORTDETAIL3: this.onBattle,
      NET_COMM_REPORTDELETE_KIND: ({ nPage, nResult }) => (nResult > 0 ? this.refreshKind(nPage) : tell('quenlor_data_LockerPw')),
      NET_COMM_REPORTDELETE_UNREAD: ({ nPage, nResult }) => (nResult > 0 ? this.refreshUnread(nPage) : tell('quenlor_data_LockerPw')),
      NET_COMM_REPORTDELETE_KIND_ALL: ({ nResult }) => nResult >= 0 && this.refreshKind(1),
    });
    GEventDispatcher.instance.addEventListener(GEvent.MSG_CLEAR_MODULE_DATA_CACHE, this.forget, this);
    GEventDispatcher.instance.addEventListener(GEvent.MSG_RECONNECT_COMPLETE, this.fetchAgain, this);
  }

  private refreshKind(page: number): void {
    const { selectedReportKind: kind, selectedReportPageNum: pageNum } = ReportDataCache.instance;
    ask('NET_COMM_REPORT_KIND', { page: page || 1, pageNum, kind });
  }

  private refreshUnread(page: number): void {
    ask('NET_COMM_REPORT_UNREAD', { page: page || 1, pageNum: ReportDataCache.instance.selectedReportPageNum });
  }

  /** One that does not come makes room for the next. */
  awaitBattle({ id }: { id: number }): void {
    const cache = ReportDataCache.instance;
    const giveUp = (): void => {
      if (cache.awaited.get(id) !== giveUp) return;
      cache.awaited.delete(id);
      hint('report_late');
      this.goOn();
    };
    cache.awaited.set(id, giveUp);
    TimerManager.instance.doOnce(PATIENCE, giveUp, this);
  }

  /** Whatever was asked for over the old connection does not come any more. */
  private forget(): void {
    ReportDataCache.instance.awaited.clear();
  }

  private fetchAgain(): void {
    FightDataCache.instance.arrFightReport.unshift(...ReportDataCache.instance.awaited.keys());
    this.forget();
    this.goOn();
  }

  private goOn(): void {
    FightDataCache.instance.isGetNewFight = false;
    FightDataCache.instance.onGetNewFight();
  }

  /** A battle is played at once, or after the one on the screen; some that only repeat what was seen are dropped. */
  private onBattle(reply: Reply<'NET_COMM_REPORTDETAIL3'>): void {
    ReportDataCache.instance.awaited.delete(reply.nReportId);
    const text = reply.strContent.replaceAll("'", '"');
    Logger.trace(`detail3 ${text}`);
    const cache = FightDataCache.instance;
    const waits = cache.isBusy();
    const fights = readReport(text, waits);
    if (!fights || WorldmapFightManager.instance.checkIsAutoFightEenmy(fights[0]) || (waits && repeatsTemple())) return this.goOn();
    if (waits) cache.arrFights.push(text);
    else FightDirector.instance.playReport(fights);
    cache.isGetNewFight = false;
    announce(ReportEventType.NET_COMM_REPORTDETAIL3_REPLAY, reply);
  }
}

/** The player already watches his fight against the general of the temple's level. */
function repeatsTemple(): boolean {
  const npc = Ini_Rules.ruleGodEvilNpcDic[GodEvilManager.instance.curGodEvilLv];
  return !!npc && FightDataCache.instance.fights[0]?.defPlayer.name === Ini_Rules.ruleGeneralDict[npc.nGen]?.strName;
}
