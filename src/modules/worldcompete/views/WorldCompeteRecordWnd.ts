import { CompeteRecordWnd } from '../../compete/views/CompeteRecordWnd';
import { allServers } from '../allServers';

export class WorldCompeteRecordWnd extends CompeteRecordWnd {
  protected override readonly contest = allServers;
}
