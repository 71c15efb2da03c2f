import type { AlertNoticeType } from './AlertNoticeType';
import { onePerLord } from './single';

/** Remembers, until the client is closed or another lord enters, which confirmations the player does not want to see again. */
export class AlertManager {
  static get instance(): AlertManager {
    return onePerLord(this);
  }

  /** Without it, only the kinds that are always shown ask; every other is answered yes unseen. */
  isMoneyNotify = false;

  private _alertNoticeData = new Set<AlertNoticeType>();

  checkNeedToCache(type: AlertNoticeType): void {
    this._alertNoticeData.add(type);
  }

  isNotAlertType(type: AlertNoticeType): boolean {
    return this._alertNoticeData.has(type);
  }
}
