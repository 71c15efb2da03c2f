import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { itemGood, largePicture } from '../../../ui/controls/goods';
import type { Slot } from '../../../ui/controls/Slot';
import { JewelDataCache } from '../JewelDataCache';
import { JewelEventType } from '../JewelEventType';
import { setBonuses, setStones, stoneBonus, type SetBonus } from '../stones';

/** The four stones of a kind round the mirror, and what they add together. */
export class JewelTakeView extends Component {
  declare imgStone: Picture;
  declare sets: Group;
  declare socket0: JewelSocket;
  declare socket1: JewelSocket;
  declare socket2: JewelSocket;
  declare socket3: JewelSocket;
  private lines: JewelSetLine[] = [];

  protected override childrenCreated(): void {
    this.lines = setBonuses(JewelDataCache.instance.currentStoneType).map(() => this.sets.addChild(new JewelSetLine()));
    listen(this, JewelEventType.UPDATE_TAKE_VIEW, () => this.refresh());
  }

  refresh(): void {
    const { currentStoneType: kind } = JewelDataCache.instance;
    const best = JewelDataCache.instance.getCurrentStoneData().at(-1) ?? 0;
    this.imgStone.source = largePicture(itemGood(best).picture);
    const sockets = [this.socket0, this.socket1, this.socket2, this.socket3];
    setStones(kind).forEach((type, pos) => sockets[pos].show(kind, pos, type));
    setBonuses(kind).forEach((bonus, i) => this.lines[i].show(bonus));
  }
}

/** A place for a stone. A touch takes the stone off. */
export class JewelSocket extends Component {
  declare slot: Slot;
  declare lblAdd: Label;
  private taken?: { kind: number; pos: number };

  protected override childrenCreated(): void {
    this.slot.kind = sentence('AttrStone_describe24');
    this.slot.on('tap', () => this.taken && ask('NET_COMM_ATTR_STONE_TAKEOFF', this.taken));
  }

  show(kind: number, pos: number, type: number): void {
    this.create();
    this.taken = type ? { kind, pos } : undefined;
    this.slot.good = type ? itemGood(type, '') : undefined;
    this.lblAdd.text = type ? `+${stoneBonus(type)}%` : sentence('AttrStone_describe4');
  }
}

/** What a full set of a level adds. */
export class JewelSetLine extends Component {
  protected static override readonly css: string = 'd c set-line';
  declare lblSet: Label;
  declare lblAdd: Label;
  declare lblTold: Label;

  show({ name, told, add, isActive }: SetBonus): void {
    this.create();
    this.lblSet.text = name;
    this.lblTold.text = told;
    this.lblAdd.text = add;
    this.element.classList.toggle('on', isActive);
  }
}
