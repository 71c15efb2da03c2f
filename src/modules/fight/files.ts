import { sentence } from '../../rules/LangPack2';
import { ICE_SKILLS } from '../../rules/limits';
import { FightConst } from './FightConst';
import { FightDataCache } from './FightDataCache';
import type { FightVo } from './FightVo';
import { commonPictures, commonSounds, DRAGON_HORSE, effectPicture, heroPicture, petPicture, troopPicture } from './pictures';
import { numbers } from './steps';

/** What each kind of joint attack shows: its pictures and effects. */
const joints: Record<number, readonly [pictures: readonly string[], ...skills: number[]]> = {
  1: [['fight_heji'], 100, 101], 2: [['fight_dragontitle'], 102, 101], 3: [['fight_tigertitle', 'fight_tiger'], 103, 104], 4: [['fight_practicetitle'], 105, 101],
  5: [['fight_tigertitle', 'fight_tiger'], 103, 104], 6: [['fight_juntuanheji', 'war_hero_8'], 106], 7: [[], 107],
};
const ICE = 104;

/** The pictures and sounds of battles, under the names by which the player sees them load. */
export function filesOf(fights: readonly FightVo[]): Map<string, Set<string>> {
  const groups = new Map<string, Set<string>>();
  const known = new Set<string>();
  const add = (name: string | undefined, ...files: (string | undefined)[]): void => {
    for (const file of files) {
      if (!file || known.has(file)) continue;
      known.add(file);
      groups.set(name ?? '', (groups.get(name ?? '') ?? new Set()).add(file));
    }
  };
  const { armyParam, HEJI_DRAGON } = FightConst.getInstance();
  const addEffect = (key: `s_${number}` | `g_${number}`): void => add(armyParam[key]?.name, effectPicture(key), armyParam[key]?.sound);

  add(sentence('FightScreen_7'), FightDataCache.instance.ground, ...commonPictures, ...commonSounds);
  for (const { attacker, defender, battleReport } of fights) {
    const armies = [...attacker, ...defender];
    for (const army of armies) add(armyParam[`t${army.tId}`]?.name, troopPicture(army));
    for (const { attSkill, defSkill, attHorseSkill, attGodSkill, defGodSkill, hejiType, attSkillHead, defSkillHead, attGodHead, attkId, attGens } of battleReport) {
      const [pictures = [], ...effects] = joints[hejiType] ?? [];
      if (ICE_SKILLS.some((ice) => ice === attSkill || ice === defSkill)) effects.push(ICE);
      add(sentence('FightScreen_7'), ...pictures);
      if (attSkill || attHorseSkill || hejiType || attGodSkill) add(sentence('FightScreen_9'), heroPicture(attSkillHead || attGodHead));
      if (defSkill) add(sentence('FightScreen_9'), heroPicture(defSkillHead));
      if (attHorseSkill === DRAGON_HORSE.skill) add(sentence('FightScreen_9'), DRAGON_HORSE.picture);
      if (hejiType === HEJI_DRAGON) add(sentence('Dlg_Shop_type_1'), ...armies.filter(({ id }) => id === attkId || numbers(attGens).includes(id)).map(petPicture));
      for (const skill of [attSkill, defSkill, attHorseSkill, ...defGodSkill.split(','), ...effects]) addEffect(`s_${Number(skill)}`);
      addEffect(`g_${attGodSkill}`);
    }
  }
  return groups;
}
