export class AwakeWinType {
  static readonly Awake_Scene = 1;
  static readonly Awake_AdjutantWnd = 2;
}
