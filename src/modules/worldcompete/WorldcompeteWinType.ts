import type { WinType } from '../../core/UIParam';
import type { WorldCompeteRecordWnd } from './views/WorldCompeteRecordWnd';
import type { WorldCompeteSpeakWnd } from './views/WorldCompeteSpeakWnd';

export class WorldcompeteWinType {
  static readonly Worldcompete_WorldCompeteSceneScene = 1;
  static readonly Worldcompete_WorldCompeteRecordWnd: WinType<WorldCompeteRecordWnd> = 2;
  static readonly Worldcompete_WorldCompeteSpeakWnd: WinType<WorldCompeteSpeakWnd> = 3;
}
