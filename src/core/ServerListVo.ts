import { ServerStatusTypeEnum } from './ServerStatusTypeEnum';

/** One game server that the player can choose. */
export class ServerListVo {
  id: string | number = '';
  server_id: string | number = '';
  /** The host of the game and chat sockets. */
  server_url = '';
  ip = '';
  name = '';
  /** How busy it is, for the text after its name. */
  state = 1;
  status: ServerStatusTypeEnum = ServerStatusTypeEnum.NORMAL;
  isLatestLogin = false;
}
