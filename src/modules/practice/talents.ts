import { announce } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import type { GeneralData } from '../../models/GeneralData';
import type { SkillKind } from '../../models/skillRules';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { GeneralDataCache } from '../general/GeneralDataCache';
import { GeneralEventType } from '../general/GeneralEventType';
import { GeneralWinType } from '../general/GeneralWinType';
import { candidates } from '../prop/equipChoices';
import { PropDataCache } from '../prop/PropDataCache';
import { PropEventType } from '../prop/PropEventType';
import { PropWinType } from '../prop/PropWinType';
import { ShopUtils } from '../shop/ShopUtils';
import { PracticeEventType } from './PracticeEventType';

const ways = {
  skill: { type: PropDataCache.SKILL_TYPEID, away: 'Widget_EqiupSkillItem_3', none: 'evil_6' },
  pet: { type: PropDataCache.PET_TYPEID, away: 'couldNotOpenSecond', none: 'godpet_6' },
} as const;

/** Offers the books or beasts of the bag for a place that his practice has opened. */
export function fillPlace(kind: SkillKind, { nId: genId, nState }: GeneralData, pos: number): void {
  const { type, away, none } = ways[kind];
  if (nState === C.GEN_STATE_CAMPAIGN) return hint(away);
  if (!candidates(type, genId).length) return hint(none);
  const take = (propType: number): void => {
    const lesson = { genId, pos, propType };
    if (kind === 'pet') ask('NET_COMM_PET_TIEUP', lesson);
    else announce(PracticeEventType.NET_COMM_PRACTICE_SKILL_TIEUP_REQUEST, lesson);
  };
  WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, { kind: type, genId, take });
}

/** A skill of the practice is learnt only by one who has the soup of oblivion at hand. */
export function learnSkill(lesson: { genId: number; pos: number; propType: number }): void {
  const soup = C.PROP_MENGPOTANG;
  Alert.confirm(sentence('skillpos_1'), () => {
    const isThere = ShopUtils.has(soup, 1, sentence('Widget_MixActivatorItem', itemName(soup)), C.SHOP_JINENGBAOWU);
    if (isThere) ask('NET_COMM_SKILL_TIEUP', lesson);
  });
}

export function showTalent(kind: SkillKind, general: GeneralData, skillId: number): void {
  GeneralDataCache.instance.addCurrentGeneral(general.nId, general.nPos);
  WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.GeneralSkillInfo_Wnd, { skillId, type: ways[kind].type });
}
