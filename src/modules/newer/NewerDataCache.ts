import { GEventDispatcher } from '../../core/GEventDispatcher';
import { UserInfoModel } from '../../models/UserInfoModel';
import { storage } from '../../platform/storage';
import { NewerEventType } from './NewerEventType';

/** What is still to be done for the first time, and which enemies are beaten. */
type Flag =
  | 'isFirstRecruitGen' | 'isFirstGenUpgrade' | 'isFirstGenDistrubute' | 'isFirstHoldNpc' | 'isFirstEnterTown' | 'isFirstEnterInside'
  | 'isFirstEnterOutside' | 'isFirstEnemyEnd' | 'isSecondEnemyEnd';

const FIRST_TIMES: Flag[] = [
  'isFirstRecruitGen', 'isFirstGenUpgrade', 'isFirstGenDistrubute', 'isFirstHoldNpc', 'isFirstEnterTown', 'isFirstEnterInside', 'isFirstEnterOutside',
];

/** The flags that a step changes. */
const STEPS: Record<number, Partial<Record<Flag, 0 | 1>>> = {
  3: Object.fromEntries(FIRST_TIMES.map((flag) => [flag, 1])),
  4: { isFirstEnemyEnd: 1 },
  5: { isFirstRecruitGen: 0 },
  6: { isFirstGenUpgrade: 0 },
  7: { isFirstGenDistrubute: 0 },
  8: { isFirstHoldNpc: 0 },
  10: { isSecondEnemyEnd: 1 },
  11: { isFirstEnterTown: 0 },
};

/** How far the newcomer has come. The step is kept on the server and on this device, the flags on the device alone. */
export class NewerDataCache {
  private static _instance?: NewerDataCache;
  static get instance(): NewerDataCache {
    return (this._instance ??= new NewerDataCache());
  }

  /** The player is here for the first time. */
  firstLogin = false;
  /** The present step, 0 until the server has told it. */
  dlgNewerId = 0;
  nPoint = 0;
  nStep1 = 0;
  nStep2 = 0;

  /** Takes the step that the server keeps; the device's own goes before it. */
  upData(reply: { nPoint: number; nStep1: number; nStep2: number }): void {
    this.nPoint = reply.nPoint;
    this.nStep1 = reply.nStep1;
    this.nStep2 = reply.nStep2;
    this.dlgNewerId = Number(this.read('dlgNewerId')) || reply.nPoint + 1;
    GEventDispatcher.instance.dispatchEvent(NewerEventType.NEWER_SHINER);
  }

  /** Makes a step the present one, here and on the server. */
  saveDlgNewerId(step: number): void {
    GEventDispatcher.instance.dispatchEvent(NewerEventType.NET_NEWER_SAVEPOINT_SET_REQUEST, { nPoint: step - 1, nStep1: 0, nStep2: 0 });
    this.dlgNewerId = step;
    this.nPoint = step - 1;
    this.write('dlgNewerId', step);
    this.setFlags(STEPS[step] ?? {});
  }

  setFlags(flags: Partial<Record<Flag, 0 | 1>>): void {
    for (const [flag, value] of Object.entries(flags)) this.write(flag, value);
    GEventDispatcher.instance.dispatchEvent(NewerEventType.NEWER_SHINER);
  }

  isFirstRecruitGen(): boolean {
    return this.isSet('isFirstRecruitGen');
  }

  isFirstGenUpgrade(): boolean {
    return this.dlgNewerId > 0 && this.isSet('isFirstGenUpgrade');
  }

  isFirstGenDistrubute(): boolean {
    return this.dlgNewerId > 0 && this.isSet('isFirstGenDistrubute');
  }

  isFirstHoldNpc(): boolean {
    return this.dlgNewerId > 0 && this.isSet('isFirstHoldNpc');
  }

  isFirstEnterTown(): boolean {
    return this.dlgNewerId > 0 && this.isSet('isFirstEnterTown');
  }

  isFirstEnterInside(): boolean {
    return this.dlgNewerId > 0 && this.isSet('isFirstEnterInside');
  }

  isFirstEnterOutside(): boolean {
    return this.dlgNewerId > 0 && this.isSet('isFirstEnterOutside');
  }

  isFirstEnemyEnd(): boolean {
    return this.dlgNewerId <= 0 || this.isSet('isFirstEnemyEnd');
  }

  isSecondEnemyEnd(): boolean {
    return this.dlgNewerId <= 0 || this.isSet('isSecondEnemyEnd');
  }

  private isSet(flag: Flag): boolean {
    return Number(this.read(flag)) === 1;
  }

  private read(name: string): string | null {
    return storage.get(`dlgNewer${UserInfoModel.nId}/${name}`);
  }

  private write(name: string, value: number): void {
    storage.set(`dlgNewer${UserInfoModel.nId}/${name}`, String(value));
  }
}
