import { BaseMediator } from '../../core/BaseMediator';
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
}
