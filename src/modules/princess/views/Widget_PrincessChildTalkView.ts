import { announce } from '../../../core/GEventDispatcher';
import { PrincessModel, type PrincessChild } from '../../../models/PrincessModel';
import { PrincessTalkUtils } from '../../../models/PrincessTalkUtils';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { childPicture } from '../childPicture';
import { PrincessEventType } from '../PrincessEventType';

/** A child's name, by which it is called. */
export class Widget_PrincessChildTalkItem extends ItemRenderer<PrincessChild> {
  declare slip: Picture;
  declare labelDisplay: Label;

  protected override childrenCreated(): void {
    this.on('tap', () => {
      PrincessModel.instance.currentSeeChild = this.data.type;
      announce(PrincessEventType.PRINCESS_WIDGETCHILD_SEE);
    });
  }

  protected override dataChanged(): void {
    this.labelDisplay.text = this.data.name;
    this.slip.source = this.data.type === PrincessModel.instance.currentSeeChild ? 'princess_slip_on' : 'princess_slip';
  }
}

/** A child of the household, and what it has to say at its age. */
export class Widget_PrincessChildTalkView extends Component {
  declare npc: Picture;
  declare nameLab: Label;
  declare talkLab: Label;
  declare _list: List<PrincessChild>;

  update(): void {
    const { childInfoArr, childInfoDic, currentSeeChild } = PrincessModel.instance;
    const child = childInfoDic[currentSeeChild] ?? childInfoArr[0];
    this._list.dataProvider = childInfoArr;
    this._list.selectedIndex = childInfoArr.indexOf(child);
    this._list.getElementAt(this._list.selectedIndex)?.element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    this.npc.source = childPicture(child.type);
    this.nameLab.text = child.name;
    this.talkLab.text = PrincessTalkUtils.getChildRanTalk(child.old);
  }
}
