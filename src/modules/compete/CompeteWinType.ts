export class CompeteWinType {
  static readonly Compete_Scene = 1;
  static readonly Compete_SpeakWnd = 2;
  static readonly Compete_RecordWnd = 3;
}
