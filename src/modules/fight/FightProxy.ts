import { announce } from '../../core/GEventDispatcher';
import { AnimateManager } from '../../models/AnimateManager';
import { ask } from '../../models/ask';
import { JewelTowerModel } from '../../models/JewelTowerModel';
import { placeTreasure } from '../../models/placeTreasure';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { NoticeManager } from '../operator/NoticeManager';
import { WorldmapFightManager } from '../worldmap/WorldmapFightManager';
import { FightDataCache } from './FightDataCache';
import { FightEventType } from './FightEventType';

// Kinds of gain.
const ITEM = 3;
const TREASURE = 4;

/** Hears of new battles and of what they bring. */
export class FightProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({ NET_COMM_NOTIFY_WARREPORT: this.onReport, NET_COMM_GETPROP: this.onGain });
  }

  /** A notice that names no report only tells that some are unread. Battles are played one after another. In an automatic fight most are dropped, so their texts come at once. */
  private onReport({ nArg1: id, nArg2: forced }: Reply<'NET_COMM_NOTIFY_WARREPORT'>): void {
    announce(FightEventType.NET_COMM_NOTIFY_WARREPORT_REPLAY);
    if (!id || JewelTowerModel.instance.isOnSweepWin || !(AnimateManager._canFight || forced > 0)) return;
    const cache = FightDataCache.instance;
    const waits = cache.isBusy() || cache.isGetNewFight;
    if (waits && WorldmapFightManager.instance.getIsInAutoFight()) return ask('NET_COMM_REPORTDETAIL3', { id });
    cache.arrFightReport.push(id);
    if (!waits) cache.onGetNewFight();
  }

  private onGain({ nKind, nType }: Reply<'NET_COMM_GETPROP'>): void {
    if (nKind === ITEM) {
      PropDictModel.propIncrease(nType);
      NoticeManager.instance.checkRollWarProp(nType);
    }
    if (nKind === TREASURE && PropDictModel.getTreasure(nType) && !placeTreasure(nType)) PropDictModel.propIncrease(nType);
  }
}
