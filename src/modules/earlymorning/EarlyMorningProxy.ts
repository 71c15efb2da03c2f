import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { onePerPage } from '../../core/single';
import type { DataOf } from '../../core/UIParam';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { EarlymorningModel } from '../../models/EarlymorningModel';
import { GameLoop } from '../../models/GameLoop';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { generalName, itemName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';
import { EarlyMorningEventType } from './EarlyMorningEventType';
import { EarlyMorningManager } from './EarlyMorningManager';
import { EarlyMorningWinType } from './EarlyMorningWinType';

const SPOILS = 18;
const court = (): EarlymorningModel => EarlymorningModel.instance;
const openResult = (data: DataOf<typeof EarlyMorningWinType.earlymorning_autowar_Wnd>): void => WndUtils.openByEvent(EarlyMorningEventType.OPEN_EARLYMORNING, EarlyMorningWinType.earlymorning_autowar_Wnd, data);

/** Hears the memorials of the morning court, and leads its automatic war. */
export class EarlyMorningProxy extends BaseProxy {
  static override get instance(): EarlyMorningProxy {
    return onePerPage(this);
  }

  /** No attack has begun since the page was loaded, however often the player has come back. */
  private isFirstMorningNpcAttack = true;

  constructor() {
    super();
    this.answer({
      NET_COMM_MORNING_EVENT_INFO: (reply) => {
        court().upData(reply);
        announce(EarlyMorningEventType.NET_COMM_MORNING_EVENT_INFO_REPLAY, court());
        announce(EarlyMorningEventType.NET_EARLYMORNING_WAR_REPLAY, court());
      },
      NET_COMM_MORNING_EVENT_REPORT: ({ nResult, ...report }) => {
        if (nResult < 0) return this.refuse();
        court().updateRepostInfo(report);
        const { nEvent, nProp, nGen } = report;
        if (nEvent === SPOILS && nProp > 0) GlobalMessage.getInstance().showText(`恭喜，获得宝物：${itemName(nProp)}`);
        if (nEvent === EarlyMorningManager.NEW_GENERAL && nGen > 0) hint('earlymorning_5', generalName(nGen));
        announce(EarlyMorningEventType.NET_COMM_MORNING_EVENT_REPORT_REPLAY, court().curReportVo!);
        ask('NET_COMM_MORNING_EVENT_AWARD');
      },
      NET_COMM_MORNING_EVENT_AWARD: ({ nResult, nCity, nGold, nRice, nWood, nIron, nProp, nGen, nTradeCity }) => {
        if (nResult < 0) return this.refuse();
        court().updateAwardInfo({ nCity, nGold, nRice, nWood, nIron, nProp, nGen, nTradeCity });
        announce(EarlyMorningEventType.NET_COMM_MORNING_EVENT_AWARD_REPLAY, court().curAwardVo!);
        ask('NET_COMM_MORNING_EVENT_INFO');
        ask('NET_COMM_PROPHOLDING');
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_EARLYMORNING_EVENT_WAR_START: ({ nResult }) => {
        court().isInAutoWar = nResult > 0;
        if (nResult <= 0) return void (court().showAutoNpcWarningNum = 0);
        announce(EarlyMorningEventType.NET_EARLYMORNING_WAR_START_REPLAY);
        if (this.isFirstMorningNpcAttack) openResult({ isFirstWnd: true });
        this.isFirstMorningNpcAttack = false;
      },
      NET_COMM_EARLYMORNING_EVENT_WAR_FINISH: (reply) => {
        Object.assign(court(), { isInAutoWar: false, showAutoNpcWarningNum: 0 });
        if (!EarlymorningModel.instance.isFirstAutoWarRequest) return announce(EarlyMorningEventType.NET_EARLYMORNING_WAR_FINISH_REPLAY, reply);
        EarlymorningModel.instance.isFirstAutoWarRequest = false;
        const { nResult, nRice, nWood, nIron, nGold } = reply;
        if (nResult <= 0 || Math.max(nRice, nWood, nIron, nGold) > 0) openResult({ isFirstWnd: false, data: reply });
      },
      /** The war is declared for the city and level that were asked for, whatever is shown by now. */
      NET_COMM_EARLYMORNING_EVENT_WAR_SETUP: ({ nResult }, { city = UserInfoModel.objCity.nId, level = 0 }) => {
        if (nResult < 0) return hint(nResult === -15 ? 'heji_msg7' : 'quenlor_data_249_3');
        court().upAutoWarInfo(city, level);
        if (court().isInAutoWar) court().refreshAutoWarDelay();
        else this.autoWar();
        hint(level > 0 ? 'autowar_1' : 'autowar_5');
        announce(EarlyMorningEventType.NET_EARLYMORNING_WAR_SETUP_REPLAY, { autowarCity: city, autowarLevel: level });
      },
    });
  }

  /** The count that the player saw was wrong. */
  private refuse(): void {
    hint('earlymorning_6');
    ask('NET_COMM_MORNING_EVENT_INFO');
  }

  /** Begins the next attack, or puts it off: while nobody can march, and while a contest needs the generals. */
  autoWar(): void {
    const now = GameLoop.newServerTime;
    const canMarch = GeneralArrModel.getCanCampaignGen().length > 0;
    if (canMarch && [...GameLoop.openContests.values()].some((isOpen) => isOpen(now))) {
      const seconds = 60 * (30 - now.getUTCMinutes()) + court().getAutoWarDelay();
      return void Object.assign(court(), { lastMorningNpcAttackTime: seconds, hasInitAttackTime: true });
    }
    if (canMarch) ask('NET_COMM_EARLYMORNING_EVENT_WAR_START');
    court().refreshAutoWarDelay();
  }
}
