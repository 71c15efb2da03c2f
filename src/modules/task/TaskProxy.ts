/*
 * Takes in the server's replies about quests and keeps the quest cache and the player's goods in
 * step with them. A notice leads to a question about which kinds have finished quests, that answer
 * to requests for their lists, and a list to new entries, marks and events. Most reward replies
 * run through one shared method, which books the goods and gift money from the rules and then asks
 * for the city's figures and the chosen tab again. Riddles, generals' quests and holiday gifts
 * have handlers of their own, because their results are read differently.
 */
import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask } from '../../models/ask';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GameLoop } from '../../models/GameLoop';
import { parsePropObj } from '../../models/parsePropObj';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { CommandName } from '../../net/messages';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { generalName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { hint, tell } from '../../ui/alerts/hints';
import { AwardEventType } from '../award/AwardEventType';
import { ShopEventType } from '../shop/ShopEventType';
import { WorldmapDataCache } from '../worldmap/WorldmapDataCache';
import { gainsOf, riddleSolved } from './rewards';
import { rulesOf, TaskDataCache } from './TaskDataCache';
import { TaskEventType } from './TaskEventType';

/** The kinds whose rewards come in the same way, and the least result that means success. */
const REWARDS: { readonly [N in CommandName]?: readonly [kind: number, success: 0 | 1] } = {
  NET_COMM_TASKENCOURAGELEVEL: [TaskDataCache.TYPE_LEVEL, 0],
  NET_COMM_TASKENCOURAGEHORSE: [TaskDataCache.TYPE_HORSE, 0],
  NET_COMM_TASKENCOURAGEPLAYER: [TaskDataCache.TYPE_PLAYER, 0],
  NET_COMM_TASKENCOURAGECOMMEND: [TaskDataCache.TYPE_COMMEND, 0],
  NET_COMM_TASKENCOURAGEBECOMMEND: [TaskDataCache.TYPE_BECOMMEND, 0],
  NET_COMM_TASKENCOURAGEBATTLE: [TaskDataCache.TYPE_BATTLE, 0],
  NET_COMM_TASKENCOURAGECHARGE: [TaskDataCache.TYPE_CHARGE, 0],
  NET_COMM_TASKENCOURAGETREASURE: [TaskDataCache.TYPE_TREASURE, 0],
  NET_COMM_TASKENCOURAGEUNIONWAR: [TaskDataCache.TYPE_UNIONWAR, 0],
  NET_COMM_TASKENCOURAGEPUSHMAP: [TaskDataCache.TYPE_PUSHMAP, 0],
  NET_COMM_TASKENCOURAGEMONTHCHARGE: [TaskDataCache.TYPE_MONTHCHARGE, 0],
  NET_COMM_TASKENCOURAGEMARK: [TaskDataCache.TYPE_MARK, 0],
  NET_COMM_TASKENCOURAGEDAYMARK: [TaskDataCache.TYPE_DAYMARK, 0],
  NET_COMM_TASKENCOURAGECAPTIVE: [TaskDataCache.TYPE_CAPTIVE, 1],
  NET_COMM_TASKENCOURAGEPET: [TaskDataCache.TYPE_PET, 1],
};
/** Kinds that bring gift money. */
const GENEROUS: readonly number[] = [TaskDataCache.TYPE_BECOMMEND, TaskDataCache.TYPE_COMMEND, TaskDataCache.TYPE_MARK, TaskDataCache.TYPE_CHARGE, TaskDataCache.TYPE_MONTHCHARGE, TaskDataCache.TYPE_DAYMARK];
/** Kinds that tell in other ways what they brought. */
const SILENT: readonly number[] = [TaskDataCache.TYPE_CAPTIVE, TaskDataCache.TYPE_PET];
/** Served elsewhere. */
const FOREIGN_KIND = 23;

const askFor = (type: number): void => ask('NET_COMM_TASKINFO', { type });

/** Keeps the quests that the server lists, and takes in their rewards. */
export class TaskProxy extends BaseProxy {
  constructor() {
    super();
    for (const [command, [kind, success]] of Object.entries(REWARDS)) {
      // The same result can mean different things: 0 is a success for TYPE_LEVEL, whose least
      // result is 0, but a refusal for TYPE_PET, whose least result is 1.
      this.answer({ [command]: ({ nId, nResult }: { nId: number; nResult: number }) => this.take(kind, nId, nResult >= success) });
    }
    this.answer({
      NET_COMM_TASKINFO: ({ nType, arrTask }) => {
        const cache = TaskDataCache.instance;
        // Notices bring lists that nobody looks at; only their marks matter.
        if (cache.isChosen(nType)) {
          // The list has to be in the cache before the event goes out, as the event carries just
          // the kind and listeners must read the entries from the cache.
          cache.display(nType, arrTask);
          announce(TaskEventType.UPDATE_TASK, { type: nType });
        }
        // Marks are set for every list, shown or not, and an empty list clears the mark of its
        // kind.
        cache.setTaskFlag(nType, arrTask);
        announce(TaskEventType.MSG_TASK_FLAG);
        if (nType === TaskDataCache.TYPE_NPC) WorldmapDataCache.instance.saveNpcInfo(arrTask);
      },
      NET_COMM_NOTIFY_TASK: () => {
        announce(TaskEventType.NET_COMM_NOTIFY_TASK_REPLAY);
        // The notice's own content is not used; the reply to this question names the kinds to
        // fetch.
        ask('NET_COMM_TASK_HASCOMPLETE');
      },
      NET_COMM_TASK_HASCOMPLETE: ({ arr }) => {
        const { TYPE_NEWER, instance } = TaskDataCache;
        // A marked kind is already known to have a reward waiting, so its list is not fetched
        // again. The first steps are held back here and requested after the loop, marked or not.
        for (const kind of arr) if (kind !== TYPE_NEWER && kind !== FOREIGN_KIND && !instance.taskFlag[kind]) this.refresh(kind);
        if (arr.includes(TYPE_NEWER)) this.refresh(TYPE_NEWER);
      },

      NET_COMM_TASKENCOURAGENEWER: ({ nId, nResult, arrEquip }) => {
        // Equipment comes with the reply and not from the rules, so it is booked here, and not at
        // all after a refusal.
        if (this.take(TaskDataCache.TYPE_NEWER, nId, nResult >= 0)) for (const { id, type } of arrEquip) EquipmentDictModel.equipmentIncrease(id, type);
      },
      NET_COMM_TASKENCOURAGENPC: ({ nId, nResult, nGenSoulType }) => {
        const soul = nResult >= 0 && nGenSoulType > 0;
        // This runs before the check for a soul, so that a refusal or a reward without one is
        // handled too. With a soul the usual success hint is left out, because the box below tells
        // of it.
        this.take(TaskDataCache.TYPE_NPC, nId, nResult >= 0, soul);
        if (!soul) return;
        PropDictModel.soulIncrease(nGenSoulType);
        tell('Dlg_Task_encourageSuccess_GenSoul', generalName(nGenSoulType));
      },
      NET_COMM_TASKENCOURAGERIDDLE: ({ nId, nResult }) => {
        if (nResult === -2) return hint('Dlg_Task_encourageSuccessRiddle_3');
        if (nResult === -1) return hint('Dlg_Task_encourageSuccessRiddle_5');
        // A result of 0, or a negative one without a hint above, ends here with nothing booked and
        // nothing asked for.
        if (nResult <= 0) return;
        const rule = Ini_Rules.ruleTaskRiddleDict[nId];
        // Without a rule there is nothing to book or explain, but the figures and the list are
        // still fetched below.
        if (rule) {
          const item = parsePropObj(rule.nProp);
          if (item) PropDictModel.propIncrease(item.type, item.num);
          Alert.showMsg(riddleSolved(rule), { title: sentence('Dlg_Task_encourageSuccessRiddle_2'), yOffset: -55 });
        }
        this.refreshSource();
        this.refreshTask();
      },
      NET_COMM_GENERALTASK_ENCOURAGE: ({ nCityId, nResult }) => {
        // Replies for a city other than the current one are dropped, and so are refusals, without
        // a hint.
        if (nCityId !== UserInfoModel.objCity.nId || nResult < 0) return;
        hint('Dlg_Task_onTaskDetail_18');
        this.refreshSource();
        this.refreshTask();
      },
      NET_COMM_TASKENCOURAGEHOLIDAY: ({ nResult }) => {
        if (nResult < 0) return hint('awarHoliday3');
        hint('awarHoliday2');
        PropDictModel.propIncrease(GameLoop.onlineGiftInfo.nHolidayProp);
        // Set before the events below, so that their listeners already find the gift taken.
        GameLoop.getHolidayGift = 1;
        announce(AwardEventType.UPDATE_CELL);
        announce(AwardEventType.UPDATE_AWARD);
      },
    });
  }

  /** Takes in the reward of a quest, and tells what it brought. Goods come with the city's own figures. */
  private take(kind: number, id: number, success: boolean, isTold = false): boolean {
    if (!success) {
      hint('Dlg_Task_encourageSuccessRiddle_5');
      // On a page that was left open over midnight the quests of the day have begun anew.
      this.refreshTask();
      return false;
    }
    if (!isTold) hint('Dlg_Task_encourageSuccessNewer');
    // The rule may be undefined, for an unknown kind or number. The reward then still counts as a
    // success, but no goods or money are booked here.
    const rule = rulesOf(kind)[id];
    const item = parsePropObj(rule?.nProp);
    if (item) PropDictModel.propIncrease(item.type, item.num);
    // An nAward outside the generous kinds is ignored: 60 on a TYPE_NEWER quest gives 0, while 100
    // on a TYPE_CHARGE quest gives 100.
    const gifts = GENEROUS.includes(kind) ? Math.trunc(Number(rule?.nAward ?? 0)) : 0;
    if (gifts > 0) {
      UserInfoModel.nPresent += gifts;
      announce(ShopEventType.REFRESH_MONEY);
    }
    this.refreshSource();
    this.refreshTask();
    // The gift money is passed along because the rule alone does not show whether its nAward was
    // paid.
    if (rule && !SILENT.includes(kind)) for (const gain of gainsOf(rule, gifts)) GlobalMessage.getInstance().showText(gain);
    return true;
  }

  /** Asks for the quests of the chosen tab anew. */
  refreshTask(): void {
    this.refresh(TaskDataCache.instance.getTaskType());
  }

  refreshSource(): void {
    ask('NET_COMM_SOURCEINFO');
  }

  /** A list takes the place of all that its tab shows, so its second half has to follow. */
  private refresh(kind: number): void {
    // The main kind is asked for first, since displaying its list empties the tab and the second
    // half must join afterwards. With TYPE_CHARGE chosen this asks for 13 and then 19; for a kind
    // that is not chosen one request is enough, as its list just sets a mark.
    askFor(kind);
    const sub = kind === TaskDataCache.instance.getTaskType() ? TaskDataCache.SUB_KINDS[kind] : undefined;
    if (sub) askFor(sub);
  }
}
