import { WndUtils } from '../../../core/WndUtils';
import { SkillDictModel } from '../../../models/SkillDictModel';
import { nextUniqueLevelOf } from '../../../models/skillRules';
import type { Button } from '../../../platform/controls/Button';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import { PropDataCache } from '../../prop/PropDataCache';
import { chooseUnique, raiseUnique } from '../../unique/uniques';
import { GeneralDataCache } from '../GeneralDataCache';
import { GeneralEventType } from '../GeneralEventType';
import { GeneralWinType } from '../GeneralWinType';
import { TalentItem } from './TalentItem';

/** A general's place for a unique skill: one for battle, one to finish with. */
export class GeneralUniqueItem extends TalentItem {
  protected static override readonly css: string = 'd c manual';
  declare _imgSkill: PictureFrame;
  declare _btnUpgrade: Button;
  declare _btnChange: Button;
  declare _btnTieOn: Button;
  protected readonly nothing = 'dlg_empty_skill';

  protected override childrenCreated(): void {
    super.childrenCreated();
    this._imgSkill.touchEnabled = true;
    this.does(this._imgSkill, () => this.id && WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.GeneralUniqueInfo_Wnd, { skillId: this.id }));
    this.does(this._btnUpgrade, (genId) => raiseUnique(SkillDictModel.dictUnique[this.id], genId));
    this.does(this._btnChange, (genId) => chooseUnique(this.choice, genId, this.id));
    this.does(this._btnTieOn, (genId) => chooseUnique(this.choice, genId));
  }

  refreshItem(kind: number, genState: number, _isAdjutant: boolean): void {
    Object.assign(this, { kindId: kind, genState });
    this._lblType.text = sentence('Widget_Unique_2');
    this.removeShow();
  }

  protected get image(): PictureFrame {
    return this._imgSkill;
  }

  protected shownOf(id: number): { nPic: number; strName: string } | undefined {
    return Ini_Rules.ruleSkillUniqueDict[SkillDictModel.dictUnique[id]?.nType];
  }

  protected override fill(id: number, picture: string, name: string): void {
    super.fill(id, picture, name);
    TipsUtils.explain(this._imgSkill, id ? ['UniqueTip', { gen: GeneralDataCache.instance.currentGenId, skill: id }] : ['EquipNullTip', { kindId: this.choice }]);
    this._btnUpgrade.visible = this._btnChange.visible = !!id;
    this._btnTieOn.visible = !id;
    this._btnUpgrade.enabled = !!id && !!nextUniqueLevelOf(SkillDictModel.dictUnique[id]);
  }

  private get choice(): number {
    return PropDataCache.UNIQUE_TYPEID + (this.kindId === 1 ? 0 : 1);
  }

  private does(part: PictureFrame | Button, action: (genId: number) => void): void {
    part.on('tap', () => (this.isAway ? hint('Widget_EqiupPetItem_3') : action(GeneralDataCache.instance.currentGenId)));
  }
}
