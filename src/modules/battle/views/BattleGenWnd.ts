import { GEventDispatcher } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import type { SkillData } from '../../../models/SkillData';
import { SkillDictModel } from '../../../models/SkillDictModel';
import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { revive } from '../../worldmap/encourage';
import { BattleEventType } from '../BattleEventType';

/** The player's generals before a battle in a room, whatever it is for: they can be supplied, inspired and woken. */
export class BattleGenWnd extends NormalWnd<{ war: number }> {
  declare _list: List<GeneralData>;
  declare btnDukangjiu: Button;
  declare btnJisidadian: Button;
  declare btnGuwu: Button;
  declare btnBubing: Button;

  protected override initView(): void {
    super.initView();
    this.btnDukangjiu.on('tap', () => revive('skills'));
    this.btnJisidadian.on('tap', () => revive('beasts'));
    this.btnGuwu.on('tap', () => WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.Inspire_Wnd, { war: this.data.war }));
    this.btnBubing.on('tap', () => GEventDispatcher.instance.dispatchEvent(BattleEventType.NET_COMM_BATTLE_OWNERSUPPLY_REQUEST));
    this.listen(BattleEventType.NET_COMM_BATTLE_OWNERSUPPLY_REPLAY, this.showGenerals);
  }

  protected override updateWindow({ war }: { war: number }): void {
    this.btnGuwu.included = war > 0;
    this.showGenerals();
  }

  private showGenerals(): void {
    this._list.dataProvider = GeneralArrModel.getCurrentCityGens();
  }
}

export class BattleGenItem extends ItemRenderer<GeneralData> {
  declare head: Picture;
  declare txtName: Label;
  declare txtArmy: Label;
  declare txtSkill: Label;
  declare txtPet: Label;

  /** A skill that rests is red. */
  protected override dataChanged(): void {
    const { nType, strName, nArmsNum, arrSkill = [], arrPet = [] } = this.data;
    this.head.source = `head_${Ini_Rules.ruleGeneralDict[nType]?.nHeadPic}`;
    this.txtName.text = strName;
    this.txtArmy.text = nArmsNum;
    this.txtPet.text = arrPet.map((id) => Ini_Rules.rulePetDict[SkillDictModel.dictPet[id]?.nType]?.strName ?? '').join(' ');
    this.txtSkill.markup = arrSkill.slice(0, 2).flatMap((id) => {
      const skill = SkillDictModel.dictSkill[id] as SkillData | undefined;
      skill?.updateTime(WorldTimer.getTime());
      return skill ? `<font color='${skill.nDelay > 0 ? '#FF0000' : '#D7DACA'}'>${Ini_Rules.ruleSkillDict[skill.nType]?.strName ?? ''}</font>` : [];
    }).join(' ');
  }
}
