import { CompeteScene } from '../../compete/views/CompeteScene';
import { allServers } from '../allServers';

export class WorldCompeteSceneScene extends CompeteScene {
  protected override readonly contest = allServers;
}
