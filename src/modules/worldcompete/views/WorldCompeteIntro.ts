import { CompeteIntro } from '../../compete/views/CompeteIntro';
import { allServers } from '../allServers';

export class WorldCompeteIntro extends CompeteIntro {
  protected override readonly contest = allServers;
}
