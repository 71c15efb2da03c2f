export class AdjutantWinType {
  static readonly Adjutant_wnd = 1;
  static readonly AdjutantInfo_Wnd = 2;
}
