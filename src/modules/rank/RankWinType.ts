export class RankWinType {
  static readonly Rank_Wnd = 1;
}
