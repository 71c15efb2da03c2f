import { AwakeUtils } from '../../../models/AwakeUtils';
import type { GeneralData } from '../../../models/GeneralData';
import { Group } from '../../../platform/controls/Group';
import { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import { BuildLandTip } from '../../../ui/tips/simpleTips';
import { TipsUtils } from '../../../ui/tips/TipsUtils';

/** How far apart the stars of the constellation stand, and how high it rises. */
const [STEP, RISE, SIZE] = [66, 26, 46];

/** The ten levels, a constellation over the general: he has lit it as far as he is awake. */
export class AwakeLevelView extends Group {
  private readonly items = Array.from({ length: AwakeUtils.AWAKE_LEVEL_MAX }, (_, i) => new AwakeLevelItem(i + 1));

  display({ awakeLevel }: GeneralData): void {
    if (!this.numChildren) this.build();
    for (const item of this.items) item.setStatus(awakeLevel >= item.level ? AwakeLevelItem.STATUS_ARRIVE : AwakeLevelItem.STATUS_UNARRIVE);
  }

  private build(): void {
    const places = this.items.map((_, i) => [i * STEP, RISE * (1 - Math.sin((Math.PI * i) / (this.items.length - 1))) + (i % 2) * 8]);
    places.slice(1).forEach(([x, y], i) => {
      const [fromX, fromY] = places[i];
      const ray = this.addChild(Object.assign(new Group(), { look: 'ray' }));
      Object.assign(ray, { x: fromX + SIZE / 2, y: fromY + SIZE / 2, width: Math.hypot(x - fromX, y - fromY), rotation: (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI });
    });
    this.items.forEach((item, i) => Object.assign(this.addChild(item), { x: places[i][0], y: places[i][1], width: SIZE, height: SIZE }));
  }
}

export class AwakeLevelItem extends Picture {
  static readonly STATUS_UNARRIVE = 0;
  static readonly STATUS_ARRIVE = 1;

  constructor(readonly level: number) {
    super();
    TipsUtils.registerTips(this, { tip: sentence('awake_11') + level }, BuildLandTip);
  }

  setStatus(status: number): void {
    this.source = `awake_ui_level${this.level}_${status === AwakeLevelItem.STATUS_ARRIVE ? 'nor' : 'disable'}`;
  }
}
