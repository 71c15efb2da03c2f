export class NewerGuideWinType {
  static readonly TALK_WIN = 1;
}
