import { Ini_Rules } from '../../../rules/Ini_Rules';
import { LinesTip } from '../../../ui/tips/LinesTip';
import type { EscortData } from '../EscortData';
import { factsOf } from '../told';

const PARTS = ['txtTotal', 'txtBeRobTimes', 'txtLeftTimes', 'txtInfo0', 'txtInfo1'];

/** The details of a cart beside the pointer. */
export class EscortInfoTips extends LinesTip<undefined> {
  isMe = false;
  escortData?: EscortData;

  override refresh(): void {
    const { escortData: cart, isMe } = this;
    if (!cart) return this.clear();
    const title = Ini_Rules.ruleLevelXml.title[cart.level + 1]?.strTitle;
    this.fill({ name: cart.name, level: title && `(${title})`, ink: 'good' }, factsOf({ ...cart, isMe }).map((text, i) => ({ part: PARTS[i], text })));
  }

  clear(): void {
    this.removeChildren();
  }
}
