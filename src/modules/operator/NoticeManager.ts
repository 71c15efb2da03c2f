import {
  Notice_Contact_ArmFinish, Notice_Contact_Back, Notice_Contact_BuildLv, Notice_Contact_CreatCity, Notice_Contact_GenLv, Notice_Contact_HorseLvUp,
  Notice_Contact_ScienceLvUp, Notice_Contact_WarProp, Notice_Contact_WarWarning,
} from './Notice_Contact';
import { onePerLord } from '../../core/single';
import { Notice_Roll_FreeDown, Notice_Roll_FreeUp, Notice_Roll_Rice, type Notice_Roll } from './Notice_Roll';

export interface Notice {
  item: string;
  /** Something has reached a higher level. */
  lvType: boolean;
}

/** The short notices that roll over the screen: what has happened first, then what is wrong in the city, in turn. */
export class NoticeManager {
  static get instance(): NoticeManager {
    return onePerLord(this);
  }

  private _arrTopEvent: Notice[] = [];
  private _arrNotices: Notice_Roll[] = [new Notice_Roll_Rice(), new Notice_Roll_FreeUp(), new Notice_Roll_FreeDown()];
  /** The standing notice that was shown last. */
  private _pt = 0;
  private hasWarning = false;

  getNotice(): Notice | undefined {
    const event = this._arrTopEvent.shift();
    if (event) return event;
    this.hasWarning = false;
    for (let step = 1; step <= this._arrNotices.length; step++) {
      const at = (this._pt + step) % this._arrNotices.length;
      const item = this._arrNotices[at].getNotice();
      if (!item) continue;
      this._pt = at;
      return { item, lvType: false };
    }
    return undefined;
  }

  addItem(notice: Notice_Roll): void {
    this._arrNotices.push(notice);
  }

  addTopEvent(item: string, lvType = false): void {
    if (item) this._arrTopEvent.push({ item, lvType });
  }

  addPriorityEvent(item: string, lvType = false): void {
    if (item) this._arrTopEvent.unshift({ item, lvType });
  }

  checkRollGen(genId: number): void {
    this.addTopEvent(new Notice_Contact_GenLv().getNotice(genId), true);
  }

  checkRollBuild(dbId: number): void {
    this.addPriorityEvent(new Notice_Contact_BuildLv().getNotice(dbId), true);
  }

  checkRollScienceLvUp(type: number): void {
    this.addTopEvent(new Notice_Contact_ScienceLvUp().getNotice(type), true);
  }

  checkRollHorseLvUp(horseId: number): void {
    this.addTopEvent(new Notice_Contact_HorseLvUp().getNotice(horseId), true);
  }

  checkRollArmFinish(cityId: number, armType: number, num: number): void {
    this.addTopEvent(new Notice_Contact_ArmFinish().getNotice(cityId, armType, num));
  }

  checkRollWarProp(propType: number): void {
    this.addTopEvent(new Notice_Contact_WarProp().getNotice(propType));
  }

  /** One warning at a time waits. */
  checkRollWarWarning(enemy: string): void {
    if (this.hasWarning) return;
    this.hasWarning = true;
    this.addTopEvent(new Notice_Contact_WarWarning().getNotice(enemy));
  }

  checkRollCreatCity(x: number, y: number): void {
    this.addTopEvent(new Notice_Contact_CreatCity().getNotice(x, y));
  }

  checkRollCampaignBack(target: string, kind: number, home: string): void {
    this.addTopEvent(new Notice_Contact_Back().getNotice(target, kind, home));
  }
}
