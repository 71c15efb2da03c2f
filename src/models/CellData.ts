/** One cell of the part of the world map that is on the screen. */
export class CellData {
  xPos = 0;
  yPos = 0;
  nType = -1;
  /** False for a lords' garrison, a wonder and empty land. */
  bIsCity = false;
  nPicIndex = 0;
  /** The look that the owner gave his city. */
  nFacade = 0;
  nSatrapLevel = 0;
  /** From 2 on a king city. */
  nKind = 0;
  strCityName = '';
  strOwnerName = '';
  /** The owner's repute. */
  nMark = 0;
  strUnionName = '';
  nUnionId = 0;
  nUnionRelation = 0;
  /** One of the `USER_STATE_` constants. */
  nState = 0;
  isRedName = false;
  /** 0 for a player's city. */
  nNPCLv = 0;

  // The lord who holds the cell.
  nLordsUid = 0;
  strLordsName = '';
  nLordsCollectTime = 0;
  strLordsFlagName = '';
  nLordsFlagColor = 0;
  strLordsFlagPic = 0;
  /** Above 0 the cell is a lords' garrison. */
  nLordsArm = 0;

  /** Above 0 the cell is a wonder. */
  nMiracleKind = 0;
  nMiracleLevel = 0;

  /** Made for a place on the screen: the distance from the cell in its centre. */
  constructor(
    readonly x: number,
    readonly y: number,
  ) {}

  /** Whether a town or an army stands here, and hides some of the field behind. */
  get rises(): boolean {
    return this.bIsCity || this.nLordsArm > 0;
  }

  /** Back to plain ground, as it is before a map reply says what stands here. */
  clear(): void {
    Object.assign(this, new CellData(this.x, this.y));
  }
}
