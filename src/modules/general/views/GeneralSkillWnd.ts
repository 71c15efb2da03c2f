import { NormalWnd } from '../../../core/NormalWnd';
import type { GeneralData } from '../../../models/GeneralData';
import { SkillDictModel } from '../../../models/SkillDictModel';
import type { Label } from '../../../platform/controls/Label';
import { UniqueEventType } from '../../unique/UniqueEventType';
import { currentGeneral } from '../currentGeneral';
import { GeneralEventType } from '../GeneralEventType';
import { nameWithLevel } from '../nameWithLevel';
import type { GeneralPetItem } from './GeneralPetItem';
import type { GeneralSkillItem } from './GeneralSkillItem';
import type { GeneralUniqueItem } from './GeneralUniqueItem';

/** The beasts that follow a general and the skills that he has learnt. */
export class GeneralSkillWnd extends NormalWnd {
  declare lblGeneral: Label;
  declare _pet: GeneralPetItem;
  declare _pet2: GeneralPetItem;
  declare _skill: GeneralSkillItem;
  declare _skill2: GeneralSkillItem;
  declare _unique: GeneralUniqueItem;
  declare _unique2: GeneralUniqueItem;

  protected override initView(): void {
    super.initView();
    for (const event of [GeneralEventType.REFRESH_GENERAL_SKILL_VIEW, GeneralEventType.REFRESH_GENERAL_VIEW]) this.listen(event, this.updateWindow);
    this.listen(UniqueEventType.UNIQUE_REFRESH_VIEW, this.showUniques);
  }

  protected override updateWindow(): void {
    const general = currentGeneral();
    if (!general) return;
    const { nState, nAdjutantFlag, nPetHole, nSkillHole, arrPet = [], arrSkill = [], strName, nLevel } = general;
    const isAdjutant = nAdjutantFlag === 1;
    this.lblGeneral.textFlow = nameWithLevel(strName, nLevel);
    this._pet.refreshItem(1, nState, isAdjutant, true);
    this._pet2.refreshItem(0, nState, isAdjutant, nPetHole > 0);
    this._skill.refreshItem(1, nState, isAdjutant, true);
    this._skill2.refreshItem(0, nState, isAdjutant, nSkillHole > 0);
    [this._pet, this._pet2].forEach((item, pos) => item.addShow(arrPet.find((id) => SkillDictModel.dictPet[id]?.nPos === pos) ?? 0));
    [this._skill, this._skill2].forEach((item, pos) => item.addShow(arrSkill.findLast((id) => SkillDictModel.dictSkill[id]?.nPos === pos) ?? 0));
    this.showUniques(general);
  }

  private showUniques(general: GeneralData | undefined = currentGeneral()): void {
    if (!general) return;
    [this._unique, this._unique2].forEach((item, i) => {
      item.refreshItem(i ? 0 : 1, general.nState, general.nAdjutantFlag === 1);
      item.addShow(general.arrUnique[i]);
    });
  }
}
