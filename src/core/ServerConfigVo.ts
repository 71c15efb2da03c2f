/** The addresses of an edition. The account addresses are templates for `fillUrl`. */
export class ServerConfigVo {
  cpName = '';
  /** Scheme and host of the account server. */
  httpHost = '';
  socketPort = 0;
  chatPort = 0;
  loginUrl = '';
  registUrl = '';
  createroleUrl = '';
  chargeUrl = '';
  /** Scheme, host and port of the help articles, for an edition whose servers have no settings of their own. */
  helpUrl = '';
  /** Where uncaught errors are reported; none are while it is empty. */
  clientLogUrl = '';
  payUrl = '';
  /** The server from which an app around the client updates it. Only https is taken. */
  updateUrl = '';
  /** An account server for tests: with it as `httpHost`, some activities open at more hours. */
  testHost = '';
}

/** Whether the client can add scheme, port and path to a server's address. */
export const isBareHost = (address: string): boolean => /^([^\s:/]+|\[[\da-f:.]+\])$/i.test(address);
