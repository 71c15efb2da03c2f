/** An account that this device remembers. */
export class UserAccountVO {
  strPassWord = '';
  /** Place of the account's last server in the server list. */
  nServerIndex = 0;
}
