import { WndUtils } from '../../../core/WndUtils';
import { SkillDictModel } from '../../../models/SkillDictModel';
import { skillRule, type SkillKind } from '../../../models/skillRules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import { PropDataCache } from '../../prop/PropDataCache';
import { GeneralDataCache } from '../GeneralDataCache';
import { GeneralEventType } from '../GeneralEventType';
import { GeneralWinType } from '../GeneralWinType';
import { learn, openSecond } from '../learning';
import { TalentItem } from './TalentItem';

/** A place for a skill or a beast: the main one, or the second, which has to be opened first. */
export abstract class LearntItem extends TalentItem {
  private isOpen = true;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    this.on('tap', this.onTap, this);
  }

  protected abstract readonly talent: SkillKind;
  protected abstract readonly away: string;
  /** What belongs into the main place, and into the second. */
  protected abstract readonly types: readonly [string, string];

  refreshItem(kind: number, genState: number, _isAdjutant: boolean, isOpen: boolean): void {
    Object.assign(this, { kindId: kind, genState, isOpen });
    this._lblType.text = sentence(this.types[kind === 1 ? 0 : 1]);
    this.element.classList.toggle('closed', !isOpen);
    this.removeShow();
  }

  protected shownOf(id: number): { nPic: number; strName: string } | undefined {
    const record = SkillDictModel[this.talent === 'skill' ? 'dictSkill' : 'dictPet'][id];
    return record && skillRule(this.talent, record.nType);
  }

  protected override fill(id: number, picture: string, name: string): void {
    super.fill(id, picture, name);
    const type = this.typeId;
    TipsUtils.explain(this, id ? ['SkillTip', { gen: GeneralDataCache.instance.currentGenId, skill: id, type }] : ['EquipNullTip', { kindId: type }]);
  }

  private get typeId(): number {
    return this.talent === 'skill' ? PropDataCache.SKILL_TYPEID : PropDataCache.PET_TYPEID;
  }

  private onTap(): void {
    const genId = GeneralDataCache.instance.currentGenId;
    if (this.isAway) hint(this.away);
    else if (this.id) WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.GeneralSkillInfo_Wnd, { skillId: this.id, type: this.typeId });
    else if (this.isOpen) learn(this.talent, genId, this.kindId === 1 ? 0 : 1);
    else openSecond(this.talent, genId);
  }
}
