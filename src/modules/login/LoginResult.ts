/** What the account server answers. The codes belong to different replies, so some values repeat. */
export class LoginResult {
  static readonly SUCC = 1;
  static readonly DEFAULT_CPNAME = 'pellbrook_test';

  // The reply to a login.
  static readonly EBAND_USER = -1;
  static readonly ELIMIT_LOGIN = -2;
  static readonly ETOKEN_ERROR = -3;
  static readonly EOVER_TIME = -7;
  static readonly ROLE_EXIST = 1;

  // The reply to a registration.
  static readonly EREGISTERED = -1;
  static readonly EPASSWD_ERROR = -4;
  static readonly EIDCARD_EXIST = -6;
  static readonly EUSER_BINDED_IDCARD = -7;
  static readonly EINVALID_IDCARD = -8;
}
