/** The three kinds of farmland, and how fast their farmers walk: pixels in a frame. */
export class ResourceType {
  static readonly FOOD = 0;
  static readonly WOOD = 1;
  static readonly IRON = 2;
  static readonly FOOD_SPEED = 0.3;
  static readonly WOOD_SPEED = 0.35;
  static readonly IRON_SPEED = 0.4;

  static dict: Record<number, { speed: number } | undefined> = {};

  static init(): void {
    this.dict = {
      [this.FOOD]: { speed: this.FOOD_SPEED },
      [this.WOOD]: { speed: this.WOOD_SPEED },
      [this.IRON]: { speed: this.IRON_SPEED },
    };
  }
}
