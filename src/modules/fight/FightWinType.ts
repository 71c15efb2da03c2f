export class FightWinType {
  static readonly Fight_Scene = 1;
  static readonly Fight_ResultWnd = 2;
}
