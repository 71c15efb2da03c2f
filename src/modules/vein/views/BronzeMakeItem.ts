/*
 * Lets the player lay in a piece of gear, works out how many statues must go with it, and asks the
 * server to cast them into bronze men. A chosen piece comes back as a notice and reaches layIn,
 * which sets the id, the number and the pictures; make sends them. toMaking and makeResult are for
 * the owner to call, when the casting begins and when its outcome is to be shown. An equipId of 0
 * means that nothing is laid in.
 */
import { GlobalMessage } from '../../../core/GlobalMessage';
import { announce } from '../../../core/GEventDispatcher';
import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { EquipmentDictModel } from '../../../models/EquipmentDictModel';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { gearGood, itemGood } from '../../../ui/controls/goods';
import type { Slot } from '../../../ui/controls/Slot';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { ShopUtils } from '../../shop/ShopUtils';
import { statuesFor, type Casting } from '../bronze';
import { VeinEventType } from '../VeinEventType';

/** One kind of bronze men: the piece, the statues that go with it, and what comes out. */
export class BronzeMakeItem extends Component {
  declare img1: Slot;
  declare img2: Slot;
  declare img3: Slot;
  declare btnMake: Button;
  casting!: Casting;
  private equipId = 0;
  private statueNum = 0;

  protected override childrenCreated(): void {
    // casting must be set before the children are created, for it is read here at once.
    const { kind, statue, selectName, statueName, makeName } = this.casting;
    this.img1.kind = sentence(selectName);
    this.img2.kind = sentence(statueName);
    this.btnMake.label = sentence('BronzenMaker1', sentence(makeName));
    this.btnMake.on('tap', () => this.make());
    this.img1.on('tap', () => {
      const take = (equipId: number): void => announce(VeinEventType.VEIN_SELECT_EQUIPID, { kind, equipId });
      WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, { kind, genId: 0, take });
    });
    this.img2.on('tap', () => this.statueNum > 0 && ShopUtils.open(ConstantGlobal.SHOP_WUJIANGZHUANGBEI, statue));
    // The notice reaches all such items, so each takes only a piece of its own kind.
    listen(this, VeinEventType.VEIN_SELECT_EQUIPID, (choice) => choice.kind === kind && this.layIn(choice.equipId));
    // A change of stocks lays the same piece in again, which renews the statue count and the
    // button.
    whenStocksChange(this, () => this.layIn(this.equipId));
    this.refreshItem();
  }

  refreshItem(): void {
    this.equipId = this.statueNum = 0;
    this.img1.good = this.img2.good = undefined;
    this.promise(false);
  }

  private layIn(equipId: number): void {
    const piece = EquipmentDictModel.dictEquipment[equipId];
    // An id without a piece, such as one already melted, leaves the item as it is.
    if (!piece) return;
    const { statue } = this.casting;
    this.equipId = equipId;
    // Properties worth 18 take 4 statues, and worth 3 still take 1.
    this.statueNum = statuesFor(piece.properties());
    const enough = PropDictModel.bHavePorpByType(statue, this.statueNum);
    this.img1.good = gearGood(piece);
    this.img2.good = { ...itemGood(statue, `×${this.statueNum}`), lacking: !enough };
    this.promise(enough);
  }

  /** The bronze man stands in the dark until all that he takes lies there. */
  private promise(isReady: boolean): void {
    this.img3.good = { ...itemGood(this.casting.man, ''), lacking: !isReady };
    this.btnMake.enabled = isReady;
  }

  private make(): void {
    const { statue } = this.casting;
    // The stock is looked at once more, as it may have shrunk since the button was enabled.
    if (!PropDictModel.bHavePorpByType(statue, this.statueNum)) return hint('BronzenMaker4');
    ask('NET_COMM_VEIN_PROPACTIVE', { id: this.equipId, prop: statue });
  }

  /** What was laid in has melted; it is seen until the work is done. */
  toMaking(): void {
    // With the id at 0, a change of stocks can no longer lay the melted piece in again.
    this.equipId = this.statueNum = 0;
    this.btnMake.enabled = false;
  }

  makeResult(num: number): void {
    const { man, makeName } = this.casting;
    if (num > 0) GlobalMessage.getInstance().showImg(sentence('BronzenMaker5', sentence(makeName), num), itemGood(man).picture);
    else hint('BronzenMaker6');
    // A piece laid in since the casting began stays; otherwise the slots are emptied for the next.
    if (!this.equipId) this.refreshItem();
  }
}
