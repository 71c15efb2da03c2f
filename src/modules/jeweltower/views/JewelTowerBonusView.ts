import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { floorName, prizeOf } from '../floors';

/** The floors on which a jewel lies. */
export class JewelTowerBonusView extends Component {
  refresh(): void {
    if (this.children.length) return;
    ConstantGlobal.JEWEL_TOWER_SP_LV.forEach((floor, i) => {
      const item = this.addChild(new JewelTowerBonusItem());
      Object.assign(item, { x: 375 * (i % 2), y: 37 + 70 * Math.floor(i / 2) });
      item.show(floor, prizeOf(floor));
    });
  }
}

/** What a floor brings. */
export class JewelTowerBonusItem extends Component {
  declare jewel: Picture;
  declare _lblLv: Label;
  declare _lblBonus: Label;

  show(floor: number, prize: string): void {
    this.create();
    this.jewel.source = `tower_jewel_${Math.ceil(floor / 10)}`;
    this._lblLv.text = floorName(floor);
    this._lblBonus.text = prize;
  }
}
