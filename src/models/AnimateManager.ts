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

  init(): void {
    this._canAnimate = kept('canAnimate');
    this._canFight = kept('canFight');
    this._bArmyScreen = kept('bArmyScreen');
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
    this._bArmyScreen = on;
    keep('bArmyScreen', on);
  }

  /** The server keeps this one. */
  bAdjutant(on: boolean): void {
    this._bAdjutant = on;
  }

  /** Keeps all of them, as under a new name. */
  saveSetting(): void {
    keep('canAnimate', this._canAnimate);
    keep('canFight', this._canFight);
    keep('bArmyScreen', this._bArmyScreen);
  }
});

const key = (name: string): string => `AnimateManager_${UserInfoModel.strNickName}_${name}`;

const keep = (name: string, on: boolean): void => storage.set(key(name), on ? '1' : '0');

/** What was never set is on. */
const kept = (name: string): boolean => parseInt(storage.get(key(name)) ?? '1') === 1;
