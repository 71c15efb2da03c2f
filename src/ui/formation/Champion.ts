import type { GeneralData } from '../../models/GeneralData';
import type { Group } from '../../platform/controls/Group';
import { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import { Ini_Rules } from '../../rules/Ini_Rules';

type Leader = Pick<GeneralData, 'nType'> & Partial<Pick<GeneralData, 'nArmType' | 'nArmsNum' | 'nArmsMax'>>;

/** Two ranks, the nearer one larger. */
const RANK = 6;

/** A general before the moon, and at his feet as many men as he leads. */
export class Champion extends Component {
  declare imgGen: Picture;
  declare army: Group;
  private troops = 0;

  /** His own men, or those whom he may get: the fuller his ranks, the more of them stand there. */
  show({ nType, nArmType = 0, nArmsNum = 0, nArmsMax = 0 }: Leader, armType = nArmType, num = nArmsNum): void {
    const source = `general_whole_${Ini_Rules.ruleGeneralDict[nType]?.nGenPic}`;
    if (source !== this.imgGen.source) this.troops = 0;
    this.imgGen.source = source;
    if (armType !== this.troops) this.muster((this.troops = armType));
    const men = Math.ceil((2 * RANK * num) / Math.max(nArmsMax, num, 1));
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
