import { BaseTips } from '../../core/BaseTips';
import { Label } from '../../platform/controls/Label';
import { sentence } from '../../rules/LangPack2';

/** What generals and horses can have, by the number of the slot. Below these stand the five pieces of a general. */
const TEXTS: Record<number, string> = {
  6: 'Widget_EquipNullTip_display_2',
  8: 'Widget_EquipNullTip_display_3',
  9: 'Widget_EquipNullTip_display_1',
  11: 'Widget_EquipNullTip_display_4',
  12: 'Widget_EquipNullTip_display_5',
  13: 'Widget_EquipNullTip_display_6',
  14: 'Widget_EquipNullTip_display_7',
  16: 'Widget_Unique_4',
  17: 'Widget_Unique_7',
  18: 'Widget_EquipNullTip_display_18',
  10016: 'Widget_EquipNullTip_display_10006',
  10017: 'Widget_EquipNullTip_display_10007',
};
/** What the gods' gear does for a horse. */
export const WORKS: Record<number, string> = {
  10016: 'Widget_EquipTip_init_special_god_equip_description',
  10017: 'Widget_EquipTip_init_special_wing_description',
};
const PIECES = ['', 'Widget_EquipInterfaceItem_init', 'Widget_EquipInterfaceItem_init_1', 'Widget_EquipInterfaceItem_init_2', 'Widget_EquipInterfaceItem_init_3'];

/** Says what an empty slot is for. */
export class EquipNullTip extends BaseTips<{ kindId: number }> {
  private readonly txt = this.addChild(new Label());

  refresh(): void {
    const { kindId } = this._data;
    this.txt.text = kindId <= 5 ? sentence('Widget_EquipNullTip_display', sentence(PIECES[kindId] || 'help_Training_15')) : sentence(TEXTS[kindId] ?? 'Widget_EquipNullTip_display_8');
    if (WORKS[kindId]) this.txt.text += `\n${sentence(WORKS[kindId])}`;
  }
}
