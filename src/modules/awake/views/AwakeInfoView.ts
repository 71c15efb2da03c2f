import { AwakeUtils } from '../../../models/AwakeUtils';
import type { GeneralData } from '../../../models/GeneralData';
import type { Group } from '../../../platform/controls/Group';
import { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import type { StarList } from '../../../ui/controls/stars';

/** What awakening has given a general, and what it still promises. */
export class AwakeInfoView extends Component {
  declare txtName: Label;
  declare txtLevel: Label;
  declare txtStar: Label;
  declare starList: StarList;
  declare txtAwake: Label;
  declare txtSkill: Label;
  declare txtPromise: Label;
  declare imgBreak: Picture;
  declare gains: Group;

  display(general: GeneralData): void {
    const { strName, nLevel, awakeLevel } = general;
    this.txtName.text = strName;
    this.txtLevel.text = sentence('god_beast_info_msg', '', nLevel);
    this.updateGen(general);
    this.txtAwake.text = AwakeUtils.getAwakeName(awakeLevel);
    this.txtSkill.text = `${sentence('awake_14')}：${awakeLevel > 0 ? `\n${sentence('awake_11')}${awakeLevel}` : ''}`;
    this.txtPromise.text = sentence('awake_13');
    this.imgBreak.source = awakeLevel > 0 ? 'awake_break' : 'awake_unbreak';
    for (let level = 1; level <= AwakeUtils.AWAKE_LEVEL_MAX; level++) {
      const line = (this.gains.getChildAt(level - 1) ?? this.gains.addChild(new Label())) as Label;
      line.text = `${sentence(`awake_${level}`)}${sentence('MainControl_lblTip26')}+${AwakeUtils.getAwakeArmNum(level)}`;
      line.style = level <= awakeLevel ? 'defaulth5_99' : 'defaultsy_87';
    }
  }

  updateGen({ nStar, awakeLevel }: GeneralData): void {
    this.txtStar.text = `${sentence('GenStarUpgrade_StarLv')}：${nStar}`;
    this.starList.updateList(nStar, awakeLevel);
  }
}
