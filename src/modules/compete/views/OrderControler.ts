/*
 * Wires four buttons to their orders: the inspire, skill and beast buttons go straight to shared
 * helpers, while the supply button first passes the local checks in supply(). Those checks read
 * isSupply and myArmy, which this class itself never sets.
 */
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { hint } from '../../../ui/alerts/hints';
import { inspireOnField, revive } from '../../../ui/utils/encourage';
import type { SportsArmy } from './SportsArmy';

/** What the player can do for his army between two fights. */
export class OrderControler extends Component {
  declare btnInspire: Button;
  declare btnreSkill: Button;
  declare btnrePet: Button;
  declare btnHuifu: Button;
  /** Fresh soldiers come only once. */
  isSupply = false;
  myArmy?: SportsArmy;

  protected override childrenCreated(): void {
    this.btnInspire.on('tap', () => inspireOnField(ConstantGlobal.INSPIRE_FIELD));
    this.btnreSkill.on('tap', () => revive('skills'));
    this.btnrePet.on('tap', () => revive('beasts'));
    this.btnHuifu.on('tap', () => this.supply());
  }

  /**
   * The spent supply is tested first, so its hint wins even when the army is full. An army of 80
   * out of 100 sends the request; 100 out of 100 gets a hint. Without myArmy the request goes out
   * unchecked.
   */
  private supply(): void {
    const { isSupply, myArmy } = this;
    if (isSupply) hint('orderControler_2');
    else if (myArmy && myArmy.currentNum >= myArmy.totalNum) hint('orderControler_3');
    else ask('NET_COMM_COMPETE_OWNERSUPPLY');
  }
}
