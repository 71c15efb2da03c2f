/*
 * Lets the player pick one of two traps and set it before a treasure. Whoever opens the view first
 * puts the treasure and its present trap level into the cache; open copies both, choose keeps the
 * pick, and submit checks it and sends the request.
 */
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { itemGood } from '../../../ui/controls/goods';
import type { Slot } from '../../../ui/controls/Slot';
import { ShopUtils } from '../../shop/ShopUtils';
import { TreasureDataCache as Cache } from '../TreasureDataCache';

/** Sets a trap before a treasure. */
export class TreasureTrapView extends Component {
  declare _title: Label;
  declare _tips: Label;
  declare _imgProp1: Slot;
  declare _imgProp2: Slot;
  declare _name1: Label;
  declare _name2: Label;
  declare _btnSubmit: Button;
  declare _btnClose: Button;
  private treasure = 0;
  private level = 0;
  private trap = 0;

  protected override childrenCreated(): void {
    this._imgProp1.on('tap', () => this.choose(Cache.LOCK_TYPE));
    this._imgProp2.on('tap', () => this.choose(Cache.SUPERLOCK_TYPE));
    this._btnSubmit.on('tap', this.submit, this);
    this._btnClose.on('tap', this.close, this);
  }

  open(): void {
    // Copied once, so later changes to the cache do not affect an open view. The parentheses are
    // needed because a statement starting with a brace would be read as a block.
    ({ openType: this.treasure, openLock: this.level } = Cache.instance);
    this._title.text = itemName(this.treasure);
    this._tips.text = Ini_Rules.ruleTreasureDict[this.treasure]?.strDesc ?? '';
    this._imgProp1.good = itemGood(Cache.LOCK_TYPE);
    this._imgProp2.good = itemGood(Cache.SUPERLOCK_TYPE);
    this._name1.text = itemName(Cache.LOCK_TYPE);
    this._name2.text = itemName(Cache.SUPERLOCK_TYPE);
    // Clears the pick and both marks, as 0 matches neither trap.
    this.choose(0);
    this.visible = true;
  }

  close(): void {
    this.visible = false;
    this.treasure = this.level = this.trap = 0;
  }

  private choose(trap: number): void {
    this.trap = trap;
    this._imgProp1.element.classList.toggle('chosen-trap', trap === Cache.LOCK_TYPE);
    this._imgProp2.element.classList.toggle('chosen-trap', trap === Cache.SUPERLOCK_TYPE);
  }

  private submit(): void {
    const { treasure: type, trap: lock } = this;
    if (!lock) return hint('bootyTrap_1');
    // A trap the player does not have leads to the shop instead. The callback uses the local lock,
    // which stays valid although close resets the fields.
    if (!PropDictModel.bHavePorpByType(lock)) {
      Alert.confirm(sentence('quenlor_data_329'), () => {
        ShopUtils.open(C.SHOP_XISHIZHENBAO, lock);
        this.close();
      });
      return;
    }
    // The new trap must be stronger than the present one: at level 2 a trap of strength 2 is
    // refused and one of 3 accepted.
    if (Math.trunc(Number(Ini_Rules.rulePropDict[lock]?.nOutput ?? 0)) <= this.level) return hint('bootyTrap_2');
    ask('NET_COMM_TREASURE_LOCKON', { type, lock });
    this.close();
  }
}
