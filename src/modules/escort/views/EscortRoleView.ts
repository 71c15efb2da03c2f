import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import type { DataCtrl_Escort } from '../../../models/DataCtrl_Escort';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import type { EscortData } from '../EscortData';
import { cartsOf, groundOf, laneOf, roadX } from '../road';
import { EscortRole } from './EscortRole';

/** The own cart may be late: it drives on for a while behind the end. */
const BEYOND = 300;

/** The carts on the road. Each glides by itself to the road's end, which takes it an hour and a half. */
export class EscortRoleView extends DisplayObject {
  private readonly roles = new Map<number, EscortRole>();
  /** The cart that was touched last: only its details are shown. */
  asked = -1;

  /** Puts every cart of the road to its place; those that are there already drive on. */
  draw(road: DataCtrl_Escort): void {
    const carts = cartsOf(road);
    for (const [id, role] of this.roles) {
      const cart = carts.find((entry) => entry.id === id);
      if (cart && (cart.isMe || cart.endTime > WorldTimer.seconds)) continue;
      role.removeFromParent();
      this.roles.delete(id);
    }
    for (const cart of carts) if (!this.roles.has(cart.id) && cart.endTime > WorldTimer.seconds) this.add(cart, carts);
  }

  clear(): void {
    this.removeChildren();
    this.roles.clear();
  }

  /** The owner's name tells whom the player has robbed. */
  refresh(cart: EscortData): void {
    this.roles.get(cart.id)?.show(cart);
  }

  private add(cart: EscortData, carts: EscortData[]): void {
    if (cart.posY === -1) cart.posY = laneOf(cart, carts);
    const [role, y] = [new EscortRole(), groundOf(cart.posY)];
    const behind = this.children.findIndex((other) => other.y > y);
    this.addChildAt(role, behind < 0 ? this.numChildren : behind);
    this.roles.set(cart.id, role);
    role.show(cart);
    // Who drives nearer is larger.
    role.scaleX = role.scaleY = 0.84 + (0.3 * (cart.posY - 100)) / 380;
    role.moving = true;
    [role.x, role.y] = [roadX(cart.endTime), y];
    const beyond = cart.isMe ? BEYOND : 0;
    role.glide({ x: roadX(cart.endTime, cart.endTime + beyond), y }, cart.endTime + beyond - WorldTimer.seconds);
    const about = cart.isMe ? 'NET_COMM_TRANSPORT_GOOD_SELF_INFO' : 'NET_COMM_TRANSPORT_GOOD_OTHER_INFO';
    role.on('tap', () => {
      this.asked = cart.id;
      ask(about, { escortId: cart.id });
    });
  }
}
