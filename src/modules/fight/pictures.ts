import { Ini_Rules } from '../../rules/Ini_Rules';
import { FightConst } from './FightConst';
import type { FightGeneralVo } from './FightGeneralVo';
import { FightUtils } from './FightUtils';

/** What every battle may show at any moment: its plates, blows, missiles, fire and ice, and the standards of who uses a skill. */
export const commonPictures = [
  'war_plate', 'war_plate2', 'war_tablet', 'fight_beida', 'fight_shanbi', 'war_gust', 'fight_arrows', 'fight_stones', 'fight_bossfire_2', 'war_blaze', 'fight_ice_2', 'war_standard', 'war_standard2', 'ui_rod',
];

/** Drums when the armies form up, their blows, and the cries of the victors. */
export const commonSounds = ['sk11', 'strike01', 'strike02', 'strike03', 'gongjian1', 'trebfire', 'shout1', 'strike04'];

/** The sheet of an army's soldiers, in the coats of its side; one picture where it is a beast. */
export function troopPicture({ tId, dir }: Pick<FightGeneralVo, 'tId' | 'dir'>): string | undefined {
  const troop = FightConst.getInstance().armyParam[`t${tId}`];
  return troop && (troop.pType || dir === 1 ? troop.source : `${troop.source}_defender`);
}

/** The numbers of a general's figure and of his horse's, 0 on foot. */
export function warPictures({ nPic, genId, horseId }: Pick<FightGeneralVo, 'nPic' | 'genId' | 'horseId'>): [man: number, horse: number] {
  return [nPic || Ini_Rules.ruleGeneralDict[genId]?.nWarPic || 0, Ini_Rules.ruleHorseDict[horseId]?.nWarPic ?? 0];
}

/** The general who bursts into the picture when he uses a skill. */
export const heroPicture = (genId: number | string): string => `war_hero_${Ini_Rules.ruleGeneralDict[genId as number]?.nMidPic ?? 0}`;

/** The pet that an army has, as it shows itself over it. */
export function petPicture({ petType }: Pick<FightGeneralVo, 'petType'>): string | undefined {
  const pet = Ini_Rules.rulePetDict[petType];
  return pet && `petRole_${pet.nSkillType}`;
}

/** With this skill of a horse its dragon bursts into the picture. */
export const DRAGON_HORSE = { skill: 6, picture: 'pet_7' };

/** The picture of a skill, of a beast or of a boss's strike. */
export function effectPicture(key: `s_${number}` | `g_${number}` | `m9${number}`): string | undefined {
  const source = FightConst.getInstance().armyParam[key]?.source;
  return source && FightUtils.convertSource(source);
}
