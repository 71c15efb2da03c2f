/** The point of an animation's picture that lies on its position. */
export class AnchorPointPosType {
  static readonly TOP_LEFT = 0;
  static readonly CENTER = 1;
  static readonly LEFT_CENTER = 2;
  static readonly BOTTOM_LEFT = 3;
  static readonly TOP_RIGHT = 4;
  static readonly RIGHT_CENTER = 5;
  static readonly BOTTOM_RIGHT = 6;
  static readonly TOP_CENTER = 7;
  static readonly BOTTOM_CENTER = 8;

  private static readonly anchorPonumberDic: readonly (readonly [x: number, y: number])[] = [
    [0, 0], [0.5, 0.5], [0, 0.5], [0, 1], [1, 0], [1, 0.5], [1, 1], [0.5, 0], [0.5, 1],
  ];

  /** Where that point lies, in parts of the picture's width and height. */
  static getAnchorPonumberByPosType(type: number): readonly [x: number, y: number] | undefined {
    return this.anchorPonumberDic[type];
  }
}
