import { sentence } from '../../rules/LangPack2';

/** What each kind of gear is called, for generals and for horses, from kind 1 on; the last name is for any other. */
const GENERAL = ['Widget_EquipInterfaceItem_init', 'Widget_EquipInterfaceItem_init_1', 'Widget_EquipInterfaceItem_init_2', 'Widget_EquipInterfaceItem_init_3', 'help_Training_15'];
const HORSE = ['Widget_HorseEquipInterItem', 'Widget_HorseEquipInterItem_1', 'Widget_HorseEquipInterItem_2', 'Widget_HorseEquipInterItem_3', 'Widget_HorseEquipInterItem_6'];
/** What each kind raises, as it is told before a number. */
const BONUS = ['Widget_EquipTip_init', 'Widget_EquipTip_init_1', 'Widget_EquipTip_init_2', 'Widget_EquipTip_init_3', 'Widget_EquipTip_init_6'];

const text = (keys: readonly string[], kind: number): string => sentence(keys[kind - 1] ?? keys[4]);

export const gearKind = (kind: number, forHorse = false): string => text(forHorse ? HORSE : GENERAL, kind).trim();
export const gearBonus = (kind: number, value: number): string => text(BONUS, kind) + value;
