import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import type { GeneralData } from '../../models/GeneralData';
import { GodPetModel } from '../../models/GodPetModel';
import { PropDictModel } from '../../models/PropDictModel';
import type { SkillData } from '../../models/SkillData';
import { nextLevelOf, PRACTICE_POS, type LevelCost, type SkillKind } from '../../models/skillRules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { candidates } from '../prop/equipChoices';
import { PropDataCache } from '../prop/PropDataCache';
import { PropEventType } from '../prop/PropEventType';
import { PropWinType } from '../prop/PropWinType';
import { ShopUtils } from '../shop/ShopUtils';

/** The ways of skills and of beasts are the same, with texts, items and requests of their own. */
const ways = {
  skill: {
    choice: PropDataCache.SKILL_TYPEID, none: 'Widget_EquipInterface_showSkill', learn: 'NET_COMM_SKILL_TIEUP',
    opener: C.PROP_WUSHUANGJI, openShop: C.SHOP_JINENGBAOWU, question: 'isOpenSecondSkill', lacking: ['fuSkill', 'Wushuang1'], open: 'NET_COMM_GENERAL_SKILL_HOLE',
    raiseAway: 'Widget_EqiupSkillItem_8', raiseAdjutant: 'Widget_EqiupSkillItem_13', removeAway: 'Widget_EqiupSkillItem_4',
  },
  pet: {
    choice: PropDataCache.PET_TYPEID, none: 'Widget_EquipInterface_showSkill_1', learn: 'NET_COMM_PET_TIEUP',
    opener: C.PROP_WUSHUANGZHAOHUANG, openShop: C.SHOP_ZHAOHUANSHENSHOU, question: 'isOpenSecondPet', lacking: ['fuPet', 'Wushuang2'], open: 'NET_COMM_GENERAL_PET_HOLE',
    raiseAway: 'Widget_EqiupPetItem_8', raiseAdjutant: 'Widget_EqiupPetItem_10', removeAway: 'Widget_EqiupPetItem_4',
  },
} as const;

/** Offers the books or beasts of the bag for an empty place. */
export function learn(kind: SkillKind, genId: number, pos: number): void {
  const { choice, none, learn: request } = ways[kind];
  if (!candidates(choice, genId).length) return hint(none);
  WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.EquipSelect_Wnd, { kind: choice, genId, take: (propType: number) => ask(request, { genId, pos, propType }) });
}

/** The second place opens once, for an item. */
export function openSecond(kind: SkillKind, genId: number): void {
  const { opener, openShop, question, lacking, open } = ways[kind];
  if (!ShopUtils.has(opener, 1, sentence('hasNotProp', ...lacking.map((key) => sentence(key))), openShop)) return;
  Alert.confirm(sentence(question), () => ask(open, { genId }), { title: sentence('openSubmit') });
}

/** Whether the next step can be asked for. The shop offers what is lacking, but in a place that practice has opened the last item has to be there. */
export function canPay({ nPos }: SkillData, { gold, exp, items }: LevelCost, { nExp }: GeneralData): boolean {
  const item = nPos < PRACTICE_POS ? undefined : items.at(-1);
  return gold <= UserInfoModel.objCity.nGold && exp <= nExp && (!item || PropDictModel.bHavePorpByType(item.type, item.num));
}

/** What practice has opened to him he raises wherever he is. */
export function raise(kind: SkillKind, skill: SkillData, { nState, nAdjutantFlag }: GeneralData): void {
  const { raiseAway, raiseAdjutant } = ways[kind];
  const isPractised = skill.nPos >= PRACTICE_POS;
  if (nState === C.GEN_STATE_CAMPAIGN && !isPractised) return hint(raiseAway);
  if (nAdjutantFlag === 1 && !isPractised) return hint(raiseAdjutant);
  const next = nextLevelOf(kind, skill);
  const lacks = ({ type, num }: { type: number; num: number }): boolean => !ShopUtils.has(type, num, sentence('Widget_MixActivatorItem', itemName(type)));
  if (!next || next.items.some(lacks)) return;
  const { nId, nTieGen: genId } = skill;
  if (kind === 'skill') ask('NET_COMM_SKILL_UPGRADE', { skillId: nId, genId });
  else ask('NET_COMM_PET_UPGRADE', { petId: nId, genId });
}

/** What it takes for a beast that can rise no further to become another. Only in the places of the practice do they learn to fly. */
export const flightOf = (kind: SkillKind, skill: SkillData): { type: number; num: number } | undefined =>
  kind === 'pet' && skill.nPos >= PRACTICE_POS && !nextLevelOf(kind, skill) ? GodPetModel.instance.flightOf(skill.nType) : undefined;

/** It becomes another beast, in the same place. */
export function fly(pet: SkillData, { nId: genId }: GeneralData): void {
  const cost = flightOf('pet', pet);
  if (cost && ShopUtils.has(cost.type, cost.num)) ask('NET_COMM_PET_FLY', { genId, petId: pet.nId });
}

/** Forgotten, it is lost; taken off, it returns to the bag. Each takes an item of its own. Whether the player can choose. */
export function remove(kind: SkillKind, { nId, nPos }: SkillData, { nId: general, nState }: GeneralData): boolean {
  if (nState === C.GEN_STATE_CAMPAIGN) {
    hint(kind === 'skill' && nPos >= PRACTICE_POS ? 'Widget_EqiupPetItem_3' : ways[kind].removeAway);
    return false;
  }
  const [skill, pet] = [{ genId: general, skillId: nId }, { gid: general, petId: nId }];
  WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.PropConsume_Wnd, {
    arrs: kind === 'skill' ? [
      { type: C.PROP_MENGPOTANG, command: 'NET_COMM_SKILL_TIEOFF', commandData: skill },
      { type: C.PROP_SHIGUANGDAOLIU, command: 'NET_COMM_SKILL_TAKEOFF', commandData: skill },
    ] : [
      { type: C.PROP_WANGQINGSHUI, command: 'NET_COMM_PET_TIEOFF', commandData: pet },
      { type: C.PROP_SHIGUANGSHANDIAN, command: 'NET_COMM_PET_TAKEOFF', commandData: pet },
    ],
  });
  return true;
}
