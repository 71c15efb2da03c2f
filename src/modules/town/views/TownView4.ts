import { listen } from '../../../core/listen';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Backdrop } from '../../../platform/controls/Backdrop';
import { Component } from '../../../platform/display/Component';
import { GodEvilArrModel } from '../GodEvilArrModel';
import { GodEvilManager } from '../GodEvilManager';
import { templePage } from '../temple';
import { TownEventType } from '../TownEventType';
import { NpcView } from './NpcView';

const GROUNDS = ['town_scene4', 'town_scene5'];

/** The temple: the hall of the gods, and under it the cavern of the demons. */
export class TownView4 extends Component {
  declare bgImg: Backdrop;
  declare people: Group;
  declare btnLeft: Button;
  declare btnRight: Button;
  private page = 0;

  protected override childrenCreated(): void {
    this.btnLeft.on('tap', () => this.turnTo(0));
    this.btnRight.on('tap', () => this.turnTo(1));
    for (const event of [TownEventType.NET_COMM_GOD_EVIL_NPC_INFO_REPLAY, TownEventType.NET_COMM_GOD_EVIL_NPC_WAR_REPLAY]) listen(this, event, () => this.upInfo());
    this.on('removed', () => (GodEvilManager.instance.curGodEvilLv = -1));
  }

  turnTo(page: number): void {
    this.page = page;
    this.bgImg.source = GROUNDS[page];
    this.element.classList.toggle('below', page === 1);
    this.upInfo();
  }

  private upInfo(): void {
    const { figures, hasNext } = templePage(this.page, GodEvilArrModel.instance.nPassLevel);
    const npcs = GodEvilManager.instance.getNpcByType(this.page);
    while (this.people.numChildren < npcs.length) this.people.addChild(new NpcView()).create();
    (this.people.children as NpcView[]).forEach((view, i) => {
      const figure = figures.find(({ id }) => id === npcs[i].id);
      view.setData(npcs[i]);
      // Whoever has not been reached yet is not seen.
      view.visible = !!figure;
      if (figure) view.mark(figure.marked, figure.style);
    });
    this.btnLeft.visible = this.page === 1;
    this.btnRight.visible = hasNext;
  }
}
