import { listen } from '../../../core/listen';
import { cssColor } from '../../../platform/controls/ink';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { UnionDataCache } from '../UnionDataCache';
import { UnionEventType } from '../UnionEventType';

/** The great banner of an alliance: the colour that it chose, and how its name begins. */
export class UnionBanner extends Component {
  protected static override readonly css: string = 'd c great-flag';
  declare cloth: DisplayObject;
  declare lblSign: Label;

  show(name: string, colorIndex = 6): void {
    this.create();
    this.lblSign.text = [...name][0] ?? '';
    this.cloth.element.style.setProperty('--flag', cssColor(ConstantGlobal.UNION_FLAG_COLORS[colorIndex] ?? 0));
  }
}

/** The hall of the player's own alliance, beside its lists. */
export class UnionBay extends Component {
  protected static override readonly css: string = 'd c flank';
  declare banner: UnionBanner;

  constructor() {
    super();
    this.on('added', this.show, this);
    listen(this, UnionEventType.REFRESH_MAIN_UNION_INFO, this.show);
  }

  private show(): void {
    this.banner.show(UserInfoModel.strUnionName, UnionDataCache.instance.currentUnionData?.nColor);
  }
}
