import { listen } from '../../../core/listen';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { OutsideDataCache } from '../OutsideDataCache';
import { OutsideEventType } from '../OutsideEventType';

/** A row is filled from the middle outwards. */
const colArr = [4, 5, 3, 6, 2, 7, 1, 8, 0, 9];
const COLUMN = 14;
const ROW = 21;
const BOTTOM = 90;

/** The heads of the farmers who wait for work. */
export class HeadList extends DisplayObject {
  constructor() {
    super();
    listen(this, OutsideEventType.MSG_ADD_ANIMATE_FARMER, this.refreshHead);
  }

  refreshHead(): void {
    const { farmers, animateFarmerNum } = OutsideDataCache.instance;
    this.totalNum = farmers - animateFarmerNum;
  }

  set totalNum(total: number) {
    while (this.numChildren > Math.max(total, 0)) this.removeChildAt(this.numChildren - 1);
    for (let i = this.numChildren; i < total; i++) {
      const head = this.addChild(new Picture());
      head.source = 'farmer_head';
      head.x = colArr[i % colArr.length] * COLUMN;
      head.y = BOTTOM - Math.floor(i / colArr.length) * ROW;
    }
  }
}
