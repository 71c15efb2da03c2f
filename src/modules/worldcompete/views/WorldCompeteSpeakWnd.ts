import { CompeteSpeakWnd } from '../../compete/views/CompeteSpeakWnd';
import { allServers } from '../allServers';

export class WorldCompeteSpeakWnd extends CompeteSpeakWnd {
  protected override readonly contest = allServers;
}
