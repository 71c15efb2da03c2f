/** A point of the farmers' road. `Land` and `Farmer` are the views that belong to it. */
export class Corner<Land = unknown, Farmer = unknown> {
  static readonly xmove = 45;
  static readonly ymove = 80;

  name = '';
  /** The previous point towards the city gate. */
  parent?: Corner<Land, Farmer>;
  /** Where the point stands on the view. */
  x: number;
  y: number;

  /** The kind of the land that its farmer works on, -1 while he stays at home. */
  resourceType = -1;
  /** Seconds before the farmer appears. */
  delayTime = 0;
  farmer?: Farmer;
  // Whoever walks to this point is drawn under, or above, this land.
  underLeaf?: Land;
  aboveLeaf?: Land;

  constructor(public gx = 0, public gy = 0) {
    this.x = Math.trunc(gx) + Corner.xmove;
    this.y = Math.trunc(gy) + Corner.ymove;
  }
}
