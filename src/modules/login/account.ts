import { GlobalModel } from '../../core/GlobalModel';
import { StringUtils } from '../../core/utils/StringUtils';
import { md5 } from '../../platform/digest';
import { GlobalConfig } from '../../rules/GlobalConfig';

/** An account's name as the account service takes it: neither capitals nor the blank make a difference that a phone's suggestion leaves behind it. */
export const accountName = (typed: string): string => typed.trim().toLowerCase();

/** Keeps what the player typed. */
export function enterAccount(name: string, password: string): void {
  const model = GlobalModel.instance;
  model.strUserName = StringUtils.unescape(accountName(name));
  model.strOriginPassword = password.toLowerCase();
  model.strPassword = md5(model.strOriginPassword);
}

/** The most characters of an account's name or password. */
export const limitOf = (setting: 'userNameLimit' | 'userPasswordLimit'): number => parseInt(GlobalConfig.instance.getIniInfo(setting) ?? '') || 0;
