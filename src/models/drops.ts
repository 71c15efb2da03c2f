import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';

/** The resources that defeated enemies leave, with the texts that name them. Whatever else they leave is an item. */
const RESOURCES: Record<number, string> = { 18: 'source_2', 19: 'source_3', 20: 'source_4', 21: 'source_1' };
const GEAR = ['', 'unionWar_weapon', 'unionWar_book', 'unionWar_goods', 'unionWar_armor'];

export const isResource = (type: number): boolean => type in RESOURCES;

export const resourceName = (type: number): string => (RESOURCES[type] ? sentence(RESOURCES[type]) : '');

/** The picture of something that an enemy left. */
export function dropPicture(id: number): string {
  if (isResource(id)) return 'unionWar_resources';
  const rule = Ini_Rules.rulePropDict[id];
  switch (Math.trunc(Number(rule?.nSubKind))) {
    case 0: {
      const kind = Math.trunc(Number(rule!.nPropKind));
      return kind >= 43 && kind <= 46 ? 'unionWar_companion' : 'unionWar_material';
    }
    case 1:
      return GEAR[Math.trunc(Number(Ini_Rules.ruleEquipmentDict[id]?.nKind))] ?? '';
    case 3:
      return 'unionWar_skill';
    case 5:
      return GEAR[Math.floor(id / 1000)] ?? '';
    case 16:
      return 'unionWar_pet';
  }
  return '';
}
