import { everySecond } from '../../../core/everySecond';
import { WorldTimer } from '../../../core/WorldTimer';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import type { SkillData } from '../../../models/SkillData';
import { SkillDictModel } from '../../../models/SkillDictModel';
import { chanceOf, coolDownOf, nextLevelOf } from '../../../models/skillRules';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { CostList } from '../../../ui/controls/CostList';
import type { Fact } from '../../../ui/controls/Fact';
import { describe, type TalentLines } from '../../../ui/talent/TalentWnd';
import { PetDataCache } from '../PetDataCache';
import { askToRaise } from '../raising';

/** What the chosen beast can do, and what its next level takes. */
export class PetTipView extends Component implements TalentLines {
  declare _imgProp: Picture;
  declare _lblName: Label;
  declare lblRate: Fact;
  declare lblCD: Fact;
  declare lblRest: Fact;
  declare lblTxt: Label;
  declare lblCondiction: Label;
  declare costs: CostList;
  declare _btnLvUp: Button;
  declare _btnClose: Button;

  protected override childrenCreated(): void {
    this._btnClose.on('tap', () => (this.visible = false));
    this._btnLvUp.on('tap', () => {
      const { pet, general } = this;
      if (pet && general) askToRaise(pet, general);
    });
  }

  private get pet(): SkillData | undefined {
    return SkillDictModel.dictPet[PetDataCache.instance.currentPetId];
  }

  private get general(): GeneralData | undefined {
    return GeneralArrModel.getGeneralById(PetDataCache.instance.currentGenId);
  }

  refreshView(): void {
    const { pet, general } = this;
    const rule = pet && Ini_Rules.rulePetDict[pet.nType];
    if (!rule || !general) return;
    const { nType, nLv } = pet;
    const next = nextLevelOf('pet', pet);
    this._imgProp.source = `prop_${rule.nPic}`;
    this._lblName.text = sentence('Widget_HorseTip_4', rule.strName, nLv);
    describe(this, {
      facts: [sentence('Widget_SkillTip', `${chanceOf('pet', nLv, general.nType)}%`), sentence('Widget_SkillTip_1') + TimeUtils.getLen(coolDownOf('pet', nType, nLv)), ''],
      about: rule.strDesc, next, top: sentence('Widget_SkillTip_4'), exp: general.nExp,
    });
    this._btnLvUp.enabled = !!next && this.costs.met;
    everySecond(this, this.showRest);
  }

  private showRest(): void {
    this.lblRest.text = sentence('Widget_SkillTip_2') + TimeUtils.getLen(this.pet?.restAt(WorldTimer.getTime()) ?? 0);
  }
}
