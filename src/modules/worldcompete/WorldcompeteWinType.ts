export class WorldcompeteWinType {
  static readonly Worldcompete_WorldCompeteSceneScene = 1;
  static readonly Worldcompete_WorldCompeteRecordWnd = 2;
  static readonly Worldcompete_WorldCompeteSpeakWnd = 3;
}
