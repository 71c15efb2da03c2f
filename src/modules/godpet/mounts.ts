import { spellOf } from '../../rules/gifts';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';

const STATS = [['nPower', 'gen_5'], ['nForce', 'gen_3'], ['nWit', 'gen_4'], ['nCommand', 'gen_6'], ['nSpeed', 'command_48']] as const;

/** What a mount gives its rider. */
export function strengthsOf(type: number): string {
  const rule = Ini_Rules.ruleHorseDict[type];
  return STATS.flatMap(([stat, name]) => (Number(rule?.[stat]) > 0 ? [`${sentence(name)}+${rule![stat]} `] : [])).join('');
}

/** The realm that its rider must have broken through. */
export function termsOf(type: number): string {
  const realm = Ini_Rules.ruleGeneralPracticeDic[Ini_Rules.ruleHorseDict[type]?.nPracticeLv ?? 0]?.nBreach;
  return sentence('godhorse_1', Ini_Rules.ruleGeneralBreachDic[Number(realm)]?.strName.replace(/境$/, '') ?? '');
}

export const skillOf = (type: number): string => `${sentence('Widget_EqiupSkillItem')}：${Ini_Rules.ruleSkillDict[spellOf(type)]?.strName ?? ''}`;
