import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';
import type { HorseData } from '../../models/HorseData';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** A horse on its meadow, as large as its place; beyond the sun and the tents. One that is away has left it. */
export class Steed extends DisplayObject {
  protected static override readonly css: string = 'd tableau meadow';
  private readonly land = this.addChild(new Picture());
  private readonly horse = this.addChild(new Picture());

  constructor() {
    super();
    this.land.source = 'general_scape';
    this.land.look = 'land';
    this.horse.look = 'cutout steed';
  }

  show({ nType, bWater, nState }: Pick<HorseData, 'nType' | 'bWater' | 'nState'>): void {
    this.horse.source = `steed_${Ini_Rules.ruleHorseDict[nType]?.nHorsePic}`;
    this.horse.element.classList.toggle('raging', bWater);
    this.horse.element.classList.toggle('away', nState === 2);
  }
}
