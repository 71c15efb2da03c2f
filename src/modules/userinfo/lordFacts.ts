import { CityArrModel } from '../../models/CityArrModel';
import type { CityInfo } from '../../models/CityInfo';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { NEWCOMER_DAYS } from '../../rules/limits';
import { sentence } from '../../rules/LangPack2';

const DAY = 86_400_000;

/** How many days a newcomer is still protected; he came at the beginning of the day "2024.3.5". */
export function protectedDays(created: string, now: number): number {
  const [year, month, day] = created.split(/\D/).map(Number);
  return Math.max(0, Math.trunc(NEWCOMER_DAYS - (now - Date.UTC(year, month - 1, day)) / DAY));
}

/** In which state a lord is; nothing where it has no name. */
export function stateText(state: number, redName: boolean, days: () => number): string | undefined {
  if (state === C.USER_STATE_NEWER) return sentence('command_32') + sentence('command_32_1', days());
  const key = {
    [C.USER_STATE_NOR]: redName ? 'USER_STATE_REDNAME' : 'command_7', [C.USER_STATE_NOWAR]: 'command_33', [C.USER_STATE_NEWERNOWAR]: 'command_33',
    [C.USER_STATE_NOPK]: 'USER_STATE_NOPK', [C.USER_STATE_DEPUTY_NOWAR]: 'USER_STATE_DEPUTY_NOWAR', [C.USER_STATE_DEPUTY_NOPK]: 'USER_STATE_DEPUTY_NOPK',
  }[state];
  return key && sentence(key);
}

/** The names and the pictures of the grounds on which a city can stand, by the number of the terrain. */
const GROUNDS = [
  [], ['terrain_1', 'map_land2'], ['terrain_2', 'map_lake1'], ['terrain_3', 'map_hill4'], ['terrain_4', 'map_tree2'], ['terrain_5', 'map_sand2'], ['terrain', 'map_iceland1'],
  ['terrain_6', 'map_icelake0'], ['terrain_7', 'map_icehill0'], ['terrain_8', 'map_icetree2'], ['terrain_9', 'map_land6'],
];
export const groundOf = ({ nTerra }: Pick<CityInfo, 'nTerra'>): { name: string; picture: string } => {
  const [key, picture = ''] = GROUNDS[nTerra] ?? [];
  return { name: key ? sentence(key) : '', picture };
};

/** Why a city cannot be given up, by the key of the text. */
export function keeps(city: number, current: number, chiefIn: number | undefined): string | undefined {
  if (city === current) return 'Dlg_UserInfo_onRequestDestroyCity';
  if (city === chiefIn) return 'Dlg_UserInfo_onRequestDestroyCity_2';
  return CityArrModel.isMainCity(city) ? 'Dlg_UserInfo_onRequestDestroyCity_1' : undefined;
}

/** The heads that a lord can choose from, without his own. */
export function headsFor(sex: number, own: number): number[] {
  const heads = Array.from({ length: 57 }, (_, i) => i + 1);
  return heads.filter((head) => head !== own && (head >= 46 && head <= 50) === (sex === 1));
}

/** Two pairs of portraits bear each other's numbers. */
const PORTRAITS: Readonly<Record<number, number>> = { 46: 6, 6: 46, 2: 11, 11: 2 };
export const portraitOf = (head: number): string => `general_general_${PORTRAITS[head] ?? head}_1`;
