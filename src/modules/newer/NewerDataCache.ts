import { announce } from '../../core/GEventDispatcher';
import { onePerLord } from '../../core/single';
import { ask } from '../../models/ask';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { onPhone } from '../../platform/host';
import { storage } from '../../platform/storage';
import { sentence } from '../../rules/LangPack2';
import { NewerIntroWnd } from '../../ui/alerts/NewerIntroWnd';
import { Shiner } from '../../ui/effects/Shiner';
import { NewerEventType, type SavePoint } from './NewerEventType';

/** What is still to be done for the first time, and which enemies are beaten. */
type Flag =
  | 'isFirstRecruitGen' | 'isFirstGenUpgrade' | 'isFirstGenDistrubute' | 'isFirstHoldNpc' | 'isFirstEnterTown' | 'isFirstEnterInside'
  | 'isFirstEnterOutside' | 'isFirstEnemyEnd' | 'isSecondEnemyEnd';

const FIRST_TIMES: Flag[] = [
  'isFirstRecruitGen', 'isFirstGenUpgrade', 'isFirstGenDistrubute', 'isFirstHoldNpc', 'isFirstEnterTown', 'isFirstEnterInside', 'isFirstEnterOutside',
];

/** The flags that a step changes. */
const STEPS: Record<number, Partial<Record<Flag, 0 | 1>>> = {
  // An older lord of the same number may have left his marks on this device.
  3: { ...Object.fromEntries(FIRST_TIMES.map((flag) => [flag, 1])), isFirstEnemyEnd: 0, isSecondEnemyEnd: 0 },
  4: { isFirstEnemyEnd: 1 },
  5: { isFirstRecruitGen: 0 },
  6: { isFirstGenUpgrade: 0 },
  7: { isFirstGenDistrubute: 0 },
  8: { isFirstHoldNpc: 0 },
  10: { isSecondEnemyEnd: 1 },
  11: { isFirstEnterTown: 0 },
};

/** Who tells the newcomer at each step what to do next, by his portrait, and with which text. */
const SPEECHES = {
  3: [34, 'dlgnewer_2'],
  4: [34, 'dlgnewer_3'],
  5: [34, 'dlgnewer_4'],
  6: [20, 'dlgnewer_5'],
  7: [34, 'dlgnewer_6'],
  8: [34, 'dlgnewer_7'],
  9: [20, 'dlgnewer_8'],
  10: [20, 'dlgnewer_9'],
} as const;
type Step = keyof typeof SPEECHES;

const GUIDE_OF_THE_CITY = 6;

/** So far the server is told at once that a new player has come. */
export const BEFORE_FIRST_STEP = 2;

/** What glows at a step, as long as it is still to be done: a button of the HUD, and in the hall or among the generals the next one. */
const LIGHTS: Readonly<Record<number, (to: NewerDataCache) => false | readonly string[]>> = {
  3: (to) => !to.isFirstEnemyEnd() && ['btnFight'],
  4: (to) => to.isFirstRecruitGen() && ['btnZhengting', 'btnZhaomu'],
  5: (to) => to.isFirstGenUpgrade() && ['btnWujiang', 'btnLevel'],
  6: (to) => to.isFirstGenDistrubute() && ['btnDianbing'],
  8: () => ['btnZhengting', 'btnWangfei'],
  9: (to) => !to.isSecondEnemyEnd() && ['btnFight'],
  10: (to) => {
    const city = [...(to.isFirstEnterInside() ? ['btnNeizheng'] : []), ...(to.isFirstEnterOutside() ? ['btnShengchan'] : [])];
    return city.length > 0 ? city : to.isFirstEnterTown() && ['btnZhengting', 'btnTown'];
  },
};
const GREEN = 0x00ff00;

/** How far the newcomer has come. The step is kept on the server and on this device, the flags on the device alone. */
export class NewerDataCache {
  static get instance(): NewerDataCache {
    return onePerLord(this);
  }

  /** The player is here for the first time, or was cut off before he was told what to do first. */
  firstLogin = false;
  /** The present step, 0 until the server has told it. */
  dlgNewerId = 0;
  nPoint = 0;
  nStep1 = 0;
  nStep2 = 0;

  /** Takes the step that the server keeps; the device's own goes before it. */
  upData(reply: SavePoint): void {
    this.nPoint = reply.nPoint;
    this.nStep1 = reply.nStep1;
    this.nStep2 = reply.nStep2;
    const told = Number(this.read('dlgNewerId'));
    this.dlgNewerId = told || reply.nPoint + 1;
    this.firstLogin = reply.nPoint === 0 || (reply.nPoint === BEFORE_FIRST_STEP && told !== BEFORE_FIRST_STEP + 1);
    announce(NewerEventType.NEWER_SHINER);
  }

  /** Makes a step the present one, here and on the server. */
  saveDlgNewerId(step: number): void {
    ask('NET_NEWER_SAVEPOINT_SET', { nPoint: step - 1, nStep1: 0, nStep2: 0 });
    this.dlgNewerId = step;
    this.nPoint = step - 1;
    this.write('dlgNewerId', step);
    this.setFlags(STEPS[step] ?? {});
  }

  /** The newcomer has done what was asked of him: he hears what comes next. */
  leadTo(step: Step): void {
    const [portrait, text] = SPEECHES[step];
    NewerIntroWnd.show(portrait, sentence(text));
    this.saveDlgNewerId(step);
  }

  /** Explains the inner city to who enters it for the first time. */
  onShowInsideDlgNewerTalk(): void {
    this.explainCity('dlgnewer_10', 'isFirstEnterInside');
  }

  onShowOutsideDlgNewerTalk(): void {
    this.explainCity('dlgnewer_11', 'isFirstEnterOutside');
  }

  /** A phone's screen has no room for the card over the city. */
  private explainCity(text: string, flag: Flag): void {
    if (!onPhone()) NewerIntroWnd.show(GUIDE_OF_THE_CITY, sentence(text));
    this.setFlags({ [flag]: 0 });
  }

  /** What glows now, by the names of the parts. */
  get lights(): readonly string[] {
    return LIGHTS[this.dlgNewerId]?.(this) || [];
  }

  /** Lets the button glow with which the newcomer goes on. */
  newerShiner(button: DisplayObject, on = false): void {
    if (on) Shiner.start(button, 30, GREEN, 1, 10, 10, 4);
    else Shiner.stop(button);
  }

  private setFlags(flags: Partial<Record<Flag, 0 | 1>>): void {
    for (const [flag, value] of Object.entries(flags)) this.write(flag, value);
    announce(NewerEventType.NEWER_SHINER);
  }

  // "First" is what is still to be done for the first time; an "end" has come.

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
