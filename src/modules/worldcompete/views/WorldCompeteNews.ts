import { CompeteNews } from '../../compete/views/CompeteNews';
import { allServers } from '../allServers';

export class WorldCompeteNews extends CompeteNews {
  protected override readonly contest = allServers;
}
