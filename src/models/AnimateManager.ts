import { GEventDispatcher } from '../core/GEventDispatcher';
import { UserInfoEventType } from '../modules/userinfo/UserInfoEventType';
import { storage } from '../platform/storage';
import { UserInfoModel } from './UserInfoModel';

interface Settings {
  canAnimate?: boolean;
  canFight?: boolean;
  hideBtn?: boolean;
  bArmyScreen?: boolean;
  bAdjutant?: boolean;
}

/** The player's display settings. All but the adjutants are kept on the device, for each player apart. */
export class AnimateManager {
  /** People walk and armies march. */
  static _canAnimate = true;
  /** Battles are played back as their reports arrive. */
  static _canFight = true;
  static _bArmyScreen = true;
  static _bAdjutant = false;
  static _hideBtn = false;
  static _cookie: Settings = {};

  static init(): void {
    this.setConfig(kept(this.getCookieAnimatekey()), kept(this.getCookieFightkey()), false, kept(this.getCookieArmySceenKey()), {});
  }

  static setConfig(canAnimate: boolean, canFight: boolean, hideBtn: boolean, bArmyScreen: boolean, record: Settings): void {
    this._canAnimate = canAnimate;
    this._canFight = canFight;
    this._hideBtn = hideBtn;
    this._bArmyScreen = bArmyScreen;
    this._cookie = record;
  }

  static getCookieAnimatekey(): string {
    return key('canAnimate');
  }

  static getCookieFightkey(): string {
    return key('canFight');
  }

  static getCookieArmySceenKey(): string {
    return key('bArmyScreen');
  }

  static enableAnemate(on: boolean): void {
    this._canAnimate = on;
    keep(this.getCookieAnimatekey(), on);
    GEventDispatcher.instance.dispatchEvent(UserInfoEventType.MSG_USERSETTING);
  }

  static enableFight(on: boolean): void {
    this._canFight = on;
    keep(this.getCookieFightkey(), on);
  }

  static bArmyScreen(on: boolean): void {
    this._bArmyScreen = this._cookie.bArmyScreen = on;
    keep(this.getCookieArmySceenKey(), on);
  }

  /** The server keeps this one. */
  static bAdjutant(on: boolean): void {
    this._bAdjutant = this._cookie.bAdjutant = on;
  }

  static hideBtn(on: boolean): void {
    this._hideBtn = on;
  }

  static saveSetting(): void {
    Object.assign(this._cookie, { canAnimate: this._canAnimate, canFight: this._canFight, hideBtn: this._hideBtn });
  }
}

const key = (name: string): string => `AnimateManager_${UserInfoModel.strNickName}_${name}`;

const keep = (key: string, on: boolean): void => storage.set(key, on ? '1' : '0');

/** What was never set is on. */
const kept = (key: string): boolean => parseInt(storage.get(key) ?? '1') === 1;
