/*
 * Lays out an item for each casting and plays the making when the server's reply arrives. The
 * items are built once, in childrenCreated, and kept in items; the reply is matched to one of them
 * by its statue. All of them share one bar, which runs first and hands the number to the item at
 * its end.
 */
import { listen } from '../../../core/listen';
import type { Group } from '../../../platform/controls/Group';
import { Component } from '../../../platform/display/Component';
import type { MakingBar } from '../../../ui/controls/MakingBar';
import type { Workshop } from '../../../ui/effects/Workshop';
import { castings } from '../bronze';
import { VeinEventType } from '../VeinEventType';
import { BronzeMakeItem } from './BronzeMakeItem';

/** Gear and statues are melted into bronze men, one kind for each meridian. */
export class BronzeMakeView extends Component {
  declare slots: Group;
  declare cvPro: MakingBar;
  declare workshop: Workshop;
  private items: BronzeMakeItem[] = [];

  protected override childrenCreated(): void {
    this.cvPro.workshop = this.workshop;
    this.items = castings.map((casting) => {
      const item = this.slots.addChild(new BronzeMakeItem());
      item.casting = casting;
      return item;
    });
    listen(this, VeinEventType.NET_COMM_VEIN_PROPACTIVE_REPLAY, ({ statue, num }) => {
      const item = this.items.find(({ casting }) => casting.statue === statue);
      // A num of 0 still counts as a result; only a missing one, or a statue that no casting has,
      // is passed over.
      if (!item || num === undefined) return;
      item.toMaking();
      this.cvPro.make(() => item.makeResult(num));
    });
  }

  initView(): void {
    for (const item of this.items) item.refreshItem();
  }
}
