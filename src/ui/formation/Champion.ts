import type { GeneralData } from '../../models/GeneralData';
import type { Group } from '../../platform/controls/Group';
import { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** Two ranks, the nearer one larger. */
const RANK = 6;

/** A general before the moon, and at his feet as many men as he leads. */
export class Champion extends Component {
  declare imgGen: Picture;
  declare army: Group;
  private troops = 0;

  /** `share` of the men whom he could lead stand there; without any the plain is bare. */
  show({ nType }: Pick<GeneralData, 'nType'>, armType = 0, share = 1): void {
    const source = `general_whole_${Ini_Rules.ruleGeneralDict[nType]?.nGenPic}`;
    if (source !== this.imgGen.source) this.troops = 0;
    this.imgGen.source = source;
    if (armType !== this.troops) this.muster((this.troops = armType));
    const men = share > 0 ? Math.max(Math.ceil(share * 2 * RANK), 1) : 0;
    // The nearer rank fills first.
    this.army.children.forEach((soldier, i) => (soldier.visible = (i + RANK) % (2 * RANK) < men));
  }

  private muster(armType: number): void {
    this.army.removeChildren();
    for (let i = 0; armType && i < 2 * RANK; i++) {
      const row = Math.floor(i / RANK);
      const size = 0.72 + row * 0.14;
      const soldier = this.army.addChild(new Picture());
      soldier.look = 'soldier';
      soldier.element.style.animationDelay = `${40 * i}ms`;
      Object.assign(soldier, { source: `army_${armType}_1`, width: 120 * size, height: 108 * size, x: -46 + (i % RANK) * 62 + row * 30, y: 356 + row * 34 });
    }
  }
}
