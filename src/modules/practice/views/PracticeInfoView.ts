import { TimerManager } from '../../../core/TimerManager';
import { mapStats } from '../../../models/FiveStats';
import type { GeneralData } from '../../../models/GeneralData';
import { HorseArrModel } from '../../../models/HorseArrModel';
import { PracticeModel, realmName } from '../../../models/PracticeModel';
import type { SkillData } from '../../../models/SkillData';
import { SkillDictModel } from '../../../models/SkillDictModel';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { StarList } from '../../../ui/controls/stars';
import { nextGains } from '../standing';

const GLOW = 5000;

/** Everything about a general on a scroll, with what the next level would add. */
export class PracticeInfoView extends Component {
  declare txtName: Label;
  declare txtLevel: Label;
  declare txtStar: Label;
  declare starList: StarList;
  declare txtPractice: Label;
  declare txtTitle: Label;
  declare txtForce: Label;
  declare txtWit: Label;
  declare txtPower: Label;
  declare txtCommand: Label;
  declare txtQuick: Label;
  declare txtAddForce: Label;
  declare txtAddWit: Label;
  declare txtAddPower: Label;
  declare txtAddCommand: Label;
  declare txtAddQuick: Label;
  declare txtArmyName: Label;
  declare txtArmyNum: Label;
  declare txtAddArmyNum: Label;
  declare txtArmyMaxNum: Label;
  declare txtAddArmyMaxNum: Label;
  declare txtSkill: Label;
  declare txtHorse: Label;
  declare txtPet: Label;
  declare txtCuiti: Label;

  display(general: GeneralData): void {
    const { nArmType, nHorse, practiceData } = general;
    this.txtName.text = general.strName;
    this.txtLevel.text = sentence('god_beast_info_msg', '', general.nLevel);
    this.txtStar.text = `${sentence('GenStarUpgrade_StarLv')}：${general.nStar}`;
    this.starList.updateList(general.nStar, general.awakeLevel);
    this.txtPractice.text = sentence('practice_7') + realmName(general.practiceLevel);
    this.txtTitle.text = sentence('MainControl_lblTip2') + (Ini_Rules.ruleGeneralTitleDict[general.nTitleLevel]?.strName ?? '');

    const gains = nextGains(general);
    const stats = [this.txtForce, this.txtWit, this.txtPower, this.txtCommand, this.txtQuick];
    const more = [this.txtAddForce, this.txtAddWit, this.txtAddPower, this.txtAddCommand, this.txtAddQuick];
    mapStats([...general.stats], (value, i) => {
      stats[i].text = sentence(`TrainingSquareUI_lblTip${i + 2}`) + Math.floor(value);
      more[i].text = gains[i] > 0 ? `+${gains[i].toFixed(1)}` : '';
      return value;
    });

    const arms = `+${PracticeModel.instance.getNextLevelMaxArmyAdd(general)}`;
    this.txtArmyName.text = sentence('TrainingSquareUI_updateDlgData') + (Ini_Rules.ruleArmyDict[nArmType]?.strName ?? '');
    this.txtArmyNum.text = sentence('CommandingRoomUI_Appoint8') + (nArmType > 0 ? general.nArmsNum : 0);
    this.txtArmyMaxNum.text = sentence('practice_13') + general.nArmsMax;
    this.txtAddArmyNum.text = this.txtAddArmyMaxNum.text = arms;

    const names = (ids: number[] | undefined, all: Record<number, SkillData>, rules: Record<number, { strName: string } | undefined>): string =>
      (ids ?? []).map((id) => all[id]).filter((skill) => skill?.nPos === 0 || skill?.nPos === 1).sort((a, b) => a.nPos - b.nPos).map(({ nType }) => rules[nType]?.strName ?? '').join(' ');
    this.txtSkill.text = `${sentence('Widget_EqiupSkillItem')}：${names(general.arrSkill, SkillDictModel.dictSkill, Ini_Rules.ruleSkillDict)}`;
    this.txtHorse.text = `${sentence('Widget_EqiupHorseItem')}：${nHorse > 0 ? (Ini_Rules.ruleHorseDict[HorseArrModel.getHorseById(nHorse)?.nType ?? 0]?.strName ?? '') : ''}`;
    const { dictPet } = SkillDictModel;
    // Of beasts the second is named only beside the first.
    const hasFirst = general.arrPet?.some((id) => dictPet[id]?.nPos === 0);
    this.txtPet.text = sentence('practice_pet') + (hasFirst ? names(general.arrPet, dictPet, Ini_Rules.rulePetDict) : '');
    this.txtCuiti.text = sentence('practice_15') + (practiceData?.nCuitiNum ?? 0);
  }

  /** His attributes glow for a while: they have just grown. */
  startShine(): void {
    this.element.classList.add('grown');
    TimerManager.instance.doOnce(GLOW, this.stopShine, this);
  }

  stopShine(): void {
    this.element.classList.remove('grown');
  }
}
