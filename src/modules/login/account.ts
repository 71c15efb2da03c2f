import { GlobalModel } from '../../core/GlobalModel';
import { StringUtils } from '../../core/utils/StringUtils';
import { md5 } from '../../platform/digest';
import { GlobalConfig } from '../../rules/GlobalConfig';

/** Keeps what the player typed as the account service takes it: capitals make no difference. */
export function enterAccount(name: string, password: string): void {
  const model = GlobalModel.instance;
  model.strUserName = StringUtils.unescape(name.toLowerCase());
  model.strOriginPassword = password.toLowerCase();
  model.strPassword = md5(model.strOriginPassword);
}

/** The most characters of an account's name or password. */
export const limitOf = (setting: 'userNameLimit' | 'userPasswordLimit'): number => parseInt(GlobalConfig.instance.getIniInfo(setting) ?? '') || 0;
