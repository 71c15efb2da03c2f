import { everySecond } from '../../../core/everySecond';
import { WorldTimer } from '../../../core/WorldTimer';
import type { GeneralData } from '../../../models/GeneralData';
import type { SkillData } from '../../../models/SkillData';
import { SkillDictModel } from '../../../models/SkillDictModel';
import { chanceOf, coolDownOf, nextLevelOf, skillRule, type SkillKind } from '../../../models/skillRules';
import { TimeUtils } from '../../../models/TimeUtils';
import { sentence } from '../../../rules/LangPack2';
import { TalentWnd } from '../../../ui/talent/TalentWnd';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { GodpetEventType } from '../../godpet/GodpetEventType';
import { PropDataCache } from '../../prop/PropDataCache';
import { currentGeneral } from '../currentGeneral';
import { GeneralEventType } from '../GeneralEventType';
import { canPay, flightOf, fly, raise, remove } from '../learning';

/** A skill or a beast of the current general. */
export class GeneralSkillInfoWnd extends TalentWnd<{ skillId: number; type: number }> {
  protected override initView(): void {
    super.initView();
    this.does(this.btnLvUp, (kind, skill, general) => (flightOf(kind, skill) ? fly(skill, general) : raise(kind, skill, general)));
    this.does(this.btnTieoff, (kind, skill, general) => remove(kind, skill, general) && this.close());
    this.listen(GodpetEventType.NET_COMM_PET_FLY_REPLAY, ({ oldId, nId }) => {
      if (this._data.skillId === oldId) this._data = { ...this._data, skillId: nId };
    });
    for (const event of [GeneralEventType.REFRESH_GENERAL_SKILL_VIEW, GeneralEventType.REFRESH_GENERAL_VIEW]) this.listen(event, this.updateWindow);
    whenStocksChange(this, this.updateWindow);
  }

  protected override updateWindow(): void {
    const { kind, skill } = this;
    const general = currentGeneral();
    const rule = skill && skillRule(kind, skill.nType);
    if (!general || !rule) return;
    const { nType, nLv } = skill;
    const picture = kind === 'skill' ? `prop_${rule.nPic}` : `petRole_${rule.nPic}`;
    const flight = flightOf(kind, skill);
    const next = flight ? { gold: 0, exp: 0, items: [flight] } : nextLevelOf(kind, skill);
    this.describe({
      good: { picture, name: `${rule.strName}(${nLv}${sentence('Quenlor_comm_level')})` },
      facts: [sentence('Widget_SkillTip', `${chanceOf(kind, nLv, general.nType)}%`), sentence('Widget_SkillTip_1') + TimeUtils.getLen(coolDownOf(kind, nType, nLv)), ''],
      about: rule.strDesc, next, heading: flight && sentence('godpet_4'), itemTip: flight && '', top: sentence('Widget_SkillTip_4'), exp: general.nExp,
    });
    this.exhibit.element.classList.toggle('standing', kind === 'pet');
    this.btnLvUp.label = sentence(flight ? 'CommandingRoomUI_btnUp_2' : 'command_8');
    this.btnLvUp.included = !!next;
    this.btnLvUp.enabled = !!next && canPay(skill, next, general);
    everySecond(this, this.showRest);
  }

  private showRest(): void {
    this.lblRest.text = sentence('Widget_SkillTip_2') + TimeUtils.getLen(this.skill?.restAt(WorldTimer.getTime()) ?? 0);
  }

  private get kind(): SkillKind {
    return this._data.type === PropDataCache.SKILL_TYPEID ? 'skill' : 'pet';
  }

  private get skill(): SkillData | undefined {
    return SkillDictModel[this.kind === 'skill' ? 'dictSkill' : 'dictPet'][this._data.skillId];
  }

  private does(button: typeof this.btnLvUp, action: (kind: SkillKind, skill: SkillData, general: GeneralData) => void): void {
    button.on('tap', () => {
      const { skill } = this;
      const general = currentGeneral();
      if (skill && general) action(this.kind, skill, general);
    });
  }
}
