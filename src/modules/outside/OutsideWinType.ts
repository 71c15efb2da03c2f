export class OutsideWinType {
  static readonly Outside_Scene = 1;
}
