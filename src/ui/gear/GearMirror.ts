import type { Group } from '../../platform/controls/Group';
import type { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import { GEAR_PLACES } from '../../models/GearData';
import type { GeneralData } from '../../models/GeneralData';
import type { HorseData } from '../../models/HorseData';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { GeneralEquipItem } from './GeneralEquipItem';
import type { GearSlot } from './GearSlot';
import { HorseEquipItem } from './HorseEquipItem';

/** Where the five kinds of gear hang, from kind 1 on. The last one leans on the plinth. */
const PLACES = [{ x: 370, y: 80 }, { x: 50, y: 80 }, { x: 20, y: 236 }, { x: 400, y: 236 }, { x: 210, bottom: 10 }];
/** Where the thread from the chosen piece leads: to the scroll beside the mirror. */
const KNOT = [532, 122];

/** A general before the bronze mirror, or his horse, and all gear that he wears. */
export class GearMirror extends Component {
  declare figure: Picture;
  declare thread: Group;
  declare places: Group;
  private slots: GearSlot[] = [];

  showGeneral(general: GeneralData | undefined, chosen: number): void {
    this.figure.source = general ? `general_whole_${Ini_Rules.ruleGeneralDict[general.nType]?.nGenPic}` : '';
    this.figure.element.classList.remove('horse-whole');
    this.fill(GeneralEquipItem, general, general, chosen);
  }

  showHorse(horse: HorseData | null, rider: GeneralData | undefined, chosen: number): void {
    this.figure.source = horse ? `horse_${Ini_Rules.ruleHorseDict[horse.nType]?.nHorsePic}` : '';
    this.figure.element.classList.add('horse-whole');
    this.fill(HorseEquipItem, horse, rider, chosen);
  }

  private fill(Item: new () => GearSlot, wearer: Record<(typeof GEAR_PLACES)[number], number> | null | undefined, general: GeneralData | undefined, chosen: number): void {
    if (!(this.slots[0] instanceof Item)) {
      this.places.removeChildren();
      this.slots = PLACES.map((place) => Object.assign(this.places.addChild(new Item()), place));
      for (const slot of this.slots) slot.look = 'large-gear';
    }
    this.slots.forEach((slot, i) => {
      slot.refreshItem(i + 1, general?.nState, general?.nAdjutantFlag === 1);
      if (wearer) slot.addShow(wearer[GEAR_PLACES[i]]);
      slot.selected = slot.equipId === chosen;
    });
    this.lead(this.slots.findIndex((slot) => slot.selected));
  }

  private lead(place: number): void {
    this.thread.visible = place >= 0;
    if (place < 0) return;
    const { x, y = this.height - 90 } = PLACES[place];
    const [from, to] = [[x + 40, y + 40], KNOT];
    Object.assign(this.thread, { x: from[0], y: from[1], width: Math.hypot(to[0] - from[0], to[1] - from[1]), rotation: (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI });
  }
}
