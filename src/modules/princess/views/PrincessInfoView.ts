import { listen } from '../../../core/listen';
import { PrincessModel } from '../../../models/PrincessModel';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { PrincessEventType } from '../PrincessEventType';

/** How many princesses, children and jewels the household has. */
export class PrincessInfoView extends Component {
  declare princess: Label;
  declare child: Label;
  declare jewel: Label;

  protected override childrenCreated(): void {
    const { MSG_PRINCESS_SHOW_INFO, MSG_PRINCESS_SHOW_BEAUTY, MSG_PRINCESS_SHOW_JEWEL_BUY, MSG_PRINCESS_SHOW_JEWEL_GIVE } = PrincessEventType;
    for (const event of [MSG_PRINCESS_SHOW_INFO, MSG_PRINCESS_SHOW_BEAUTY, MSG_PRINCESS_SHOW_JEWEL_BUY, MSG_PRINCESS_SHOW_JEWEL_GIVE]) listen(this, event, () => this.update());
    this.update();
  }

  private update(): void {
    const house = PrincessModel.instance;
    this.princess.text = sentence('princess_numFeizi') + house.princessInfoArr.length;
    this.child.text = sentence('princess_numChild') + house.childInfoArr.length;
    this.jewel.text = sentence('princess_numJewel') + house.allJewelNum();
  }
}
