import type { Group } from '../../platform/controls/Group';
import type { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import { AwakeUtils } from '../../models/AwakeUtils';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GEAR_PLACES } from '../../models/GearData';
import type { GeneralData } from '../../models/GeneralData';
import { HorseData } from '../../models/HorseData';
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
  declare aura: Picture;
  declare figure: Picture;
  declare thread: Group;
  declare places: Group;
  private slots: GearSlot[] = [];

  /** With what he always wore, or with the second pieces for which awakening gives him room. */
  showGeneral(general: GeneralData | undefined, chosen: number, second = false): void {
    this.stand(general && `general_whole_${Ini_Rules.ruleGeneralDict[general.nType]?.nGenPic}`);
    const worn = general && GEAR_PLACES.map((place, i) => (second ? EquipmentDictModel.secondPiece(general.nId, i + 1)?.nId : general[place]));
    this.fill(GeneralEquipItem, worn, general, chosen);
    this.slots.forEach((slot, i) => {
      Object.assign(slot, { wearer: general?.nId, pos: Number(second) });
      slot.visible = !second || AwakeUtils.isActivePosOpen(i + 1, general?.awakeLevel ?? 0);
    });
  }

  showHorse(horse: HorseData | null, rider: GeneralData | undefined, chosen: number): void {
    this.stand(horse && `steed_${Ini_Rules.ruleHorseDict[horse.nType]?.nHorsePic}`, !!horse);
    this.fill(HorseEquipItem, horse && GEAR_PLACES.map((place) => horse[place]), rider, chosen);
  }

  /** Somebody with one great thing alone: wings, or the sword of a god. */
  showAdorned(wearer: GeneralData | HorseData | null | undefined, thing: string): void {
    if (wearer instanceof HorseData) this.showHorse(wearer, undefined, 0);
    else this.showGeneral(wearer ?? undefined, 0);
    this.aura.source = thing;
    this.aura.element.classList.toggle('floating', thing.startsWith('blade'));
    this.places.visible = false;
  }

  private stand(picture: string | null | undefined, isHorse = false): void {
    this.figure.source = picture || '';
    this.figure.element.classList.toggle('horse-whole', isHorse);
  }

  private fill(Item: new () => GearSlot, worn: readonly (number | undefined)[] | null | undefined, general: GeneralData | undefined, chosen: number): void {
    if (!(this.slots[0] instanceof Item)) {
      this.places.removeChildren();
      this.slots = PLACES.map((place) => Object.assign(this.places.addChild(new Item()), place));
      for (const slot of this.slots) slot.look = 'large-gear';
    }
    this.slots.forEach((slot, i) => {
      slot.refreshItem(i + 1, general?.nState, general?.nAdjutantFlag === 1);
      slot.addShow(worn?.[i] ?? -1);
      slot.selected = slot.equipId > 0 && slot.equipId === chosen;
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
