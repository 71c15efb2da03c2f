import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { hint } from '../../../ui/alerts/hints';
import { inspireOnField, revive } from '../../../ui/utils/encourage';

/** The orders to attack that a fighter has left, and what he can do for his men meanwhile. */
export class OrderNumControler extends Component {
  declare orders: Group;
  declare btnInspire: Button;
  declare btnreSkill: Button;
  declare btnrePet: Button;
  private rest = 0;

  protected override childrenCreated(): void {
    this.orders.on('tap', () => hint('OrderNumControler4'));
    this.btnInspire.on('tap', () => inspireOnField(ConstantGlobal.INSPIRE_FIELD));
    this.btnreSkill.on('tap', () => revive('skills'));
    this.btnrePet.on('tap', () => revive('beasts'));
  }

  /** A part of an order is a whole one. */
  initOrder(count: number): void {
    this.clear();
    for (this.rest = 0; this.rest < count; this.rest++) this.orders.addChild(new Picture()).source = 'field_order';
    this.btnreSkill.included = this.btnrePet.included = true;
  }

  /** The order is given: it flies off to the army. */
  deleteOrder(): void {
    const spent = this.orders.children[--this.rest];
    if (spent) spent.element.animate({ transform: 'translateY(-90px) scale(1.8)', opacity: 0 }, 420).onfinish = () => spent.removeFromParent();
  }

  /** Who has no men left wakes no skills. */
  hideSkillBtn(): void {
    this.btnreSkill.included = this.btnrePet.included = false;
  }

  clear(): void {
    this.orders.removeChildren();
  }
}
