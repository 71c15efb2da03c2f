import { BaseMediator } from '../../core/BaseMediator';
import { followEntry } from '../compete/leaveContest';
import { allServers } from './allServers';
import { WorldcompeteEventType } from './WorldcompeteEventType';
import { WorldcompeteWinType as W } from './WorldcompeteWinType';

export class WorldcompeteMediator extends BaseMediator {
  constructor() {
    super();
    const views = {
      [W.Worldcompete_WorldCompeteSceneScene]: 'WorldCompeteSceneScene',
      [W.Worldcompete_WorldCompeteRecordWnd]: 'WorldCompeteRecordWnd',
      [W.Worldcompete_WorldCompeteSpeakWnd]: 'WorldCompeteSpeakWnd',
    };
    this.bind(WorldcompeteEventType.OPEN_WORLDCOMPETE, views, 'competeResGroup');
  }

  protected override addEvents(): void {
    followEntry('NET_COMM_WORLD_COMPETE_JOIN', 'NET_COMM_WORLD_COMPETE_LEAVE', () => allServers.now()?.phase === 'fight');
  }
}
