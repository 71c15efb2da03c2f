import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** The payment page of the player's account. */
export function chargeUrl(page: string, account: string): string {
  return `${page}${page.includes('?') ? '&' : '?'}user_name=${encodeURIComponent(account)}`;
}

export function openCharge(): void {
  const { charge } = Ini_Rules.ruleConfigXml;
  if (charge) open(chargeUrl(charge, UserInfoModel.strUserName), '_blank', 'noopener');
}
