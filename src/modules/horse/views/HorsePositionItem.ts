/*
 * Shows one stall by turning a general's id into the horse he rides and hiding itself while it
 * holds none. An item is reused: clearItem empties it and updateItem fills it again. The caller
 * has to clear first, because updateItem returns without touching the old horse when it finds no
 * new one.
 */
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { HorseArrModel } from '../../../models/HorseArrModel';
import type { HorseData } from '../../../models/HorseData';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { HorseDataCache } from '../HorseDataCache';

/** A horse in the stable, with its rider's name and its own. Its place is that of its feet. */
export class HorsePositionItem extends Component {
  protected static override readonly css: string = 'd t c stalled';
  declare _imgHorse: Picture;
  declare _lblGen: Label;
  declare _lblLevel: Label;
  declare _lblHorse: Label;
  genId = 0;
  pos = 0;
  horse?: HorseData;

  constructor() {
    super();
    this.touchEnabled = true;
    // A tap then reports the item itself as its target, not a picture or label inside it, and the
    // scene's instanceof check relies on that.
    this.touchChildren = false;
    this.create();
    this.clearItem();
  }

  updateItem(genId: number, pos: number): void {
    const general = GeneralArrModel.getGeneralById(genId);
    const horse = general && HorseArrModel.getHorseById(general.nHorse);
    if (!horse) return;
    Object.assign(this, { genId, pos, horse, visible: true });
    this._imgHorse.source = `steed_${Ini_Rules.ruleHorseDict[horse.nType]?.nHorsePic}`;
    this._lblGen.text = general.strName;
    this._lblLevel.text = general.nLevel;
    this._lblHorse.text = `${horse.strName}  ${horse.nLevel}`;
    this.updateFlag();
    // Lowers a flag shared with the scene; one filled stall is enough to show its buttons.
    HorseDataCache.instance.noHorseStatus = false;
  }

  clearItem(): void {
    Object.assign(this, { genId: 0, pos: 0, horse: undefined, visible: false });
  }

  updateFlag(): void {
    const { classList } = this.element;
    // The second argument forces each class on or off, so a reused item sheds the marks of its
    // former horse.
    classList.toggle('rising-level', this.horse?.nState === HorseDataCache.HORSE_STATE_TRAINING);
    classList.toggle('away', this.horse?.nState === HorseDataCache.HORSE_STATE_CAMPAIGN);
    classList.toggle('worn-out', !!this.horse?.needRepair());
  }
}
