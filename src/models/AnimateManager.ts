import { announce } from '../core/GEventDispatcher';
import { onePerLord } from '../core/single';
import { UserInfoEventType } from '../modules/userinfo/UserInfoEventType';
import { storage } from '../platform/storage';
import { UserInfoModel } from './UserInfoModel';

/** The player's display settings. All but the adjutants are kept on the device, for each player apart. */
export const AnimateManager = onePerLord(class {
  /** People walk and armies march. */
  _canAnimate = true;
  /** Battles are played back as their reports arrive. */
  _canFight = true;
  _bArmyScreen = true;
  _bAdjutant = false;
  _hideBtn = false;
  /** The page's own record of the settings. */
  _cookie: Partial<Record<'canAnimate' | 'canFight' | 'hideBtn' | 'bArmyScreen' | 'bAdjutant', boolean>> = {};

  init(): void {
    this._canAnimate = kept('canAnimate');
    this._canFight = kept('canFight');
    this._bArmyScreen = kept('bArmyScreen');
    this._hideBtn = false;
    this._cookie = {};
  }

  setConfig(canAnimate: boolean, canFight: boolean, hideBtn: boolean, bArmyScreen: boolean, cookie: typeof this._cookie): void {
    this._canAnimate = canAnimate;
    this._canFight = canFight;
    this._hideBtn = hideBtn;
    this._bArmyScreen = bArmyScreen;
    this._cookie = cookie;
  }

  enableAnemate(on: boolean): void {
    this._canAnimate = on;
    keep('canAnimate', on);
    announce(UserInfoEventType.MSG_USERSETTING);
  }

  enableFight(on: boolean): void {
    this._canFight = on;
    keep('canFight', on);
  }

  bArmyScreen(on: boolean): void {
    this._bArmyScreen = this._cookie.bArmyScreen = on;
    keep('bArmyScreen', on);
  }

  /** The server keeps this one. */
  bAdjutant(on: boolean): void {
    this._bAdjutant = this._cookie.bAdjutant = on;
  }

  hideBtn(on: boolean): void {
    this._hideBtn = on;
  }

  /** Keeps all of them, as under a new name. */
  saveSetting(): void {
    keep('canAnimate', this._canAnimate);
    keep('canFight', this._canFight);
    keep('bArmyScreen', this._bArmyScreen);
    Object.assign(this._cookie, { canAnimate: this._canAnimate, canFight: this._canFight, hideBtn: this._hideBtn });
  }
});

const key = (name: string): string => `AnimateManager_${UserInfoModel.strNickName}_${name}`;

const keep = (name: string, on: boolean): void => storage.set(key(name), on ? '1' : '0');

/** What was never set is on. */
const kept = (name: string): boolean => parseInt(storage.get(key(name)) ?? '1') === 1;
