import { listen } from '../../../core/listen';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { OutsideDataCache } from '../OutsideDataCache';
import { OutsideEventType } from '../OutsideEventType';

/** A row stands behind both fences of the hut's land and is filled from the sign between them outwards. */
const colArr = [4, 5, 3, 6, 2, 7, 1, 8, 0, 9];
/** From the middle of the land to the heads next to the sign, and from head to head. */
const [NEAR, LOW, STEP] = [50, -4, 9];
/** How far further in the next row stands. */
const ROW = 15;

/** The heads of the farmers who wait for work at their hut. */
export class HeadList extends DisplayObject {
  constructor() {
    super();
    this.look = 'gatherers';
    listen(this, OutsideEventType.MSG_ADD_ANIMATE_FARMER, this.refreshHead);
  }

  refreshHead(): void {
    const { farmers, animateFarmerNum } = OutsideDataCache.instance;
    this.element.classList.toggle('fenced', farmers > 0);
    this.totalNum = farmers - animateFarmerNum;
  }

  set totalNum(total: number) {
    while (this.numChildren > Math.max(total, 0)) this.removeChildAt(0);
    for (let i = this.numChildren; i < total; i++) {
      // Who comes later stands behind.
      const head = this.addChildAt(new Picture(), 0);
      head.source = 'farmer_head';
      const [column, row] = [colArr[i % colArr.length], Math.floor(i / colArr.length)];
      const [side, away] = column < 5 ? [-1, 4 - column] : [1, column - 5];
      head.x = side * (NEAR + away * STEP - row * ROW) - 7;
      head.y = LOW - (away * STEP + row * ROW) / 2;
    }
  }
}
