import { onePerLord } from '../../core/single';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { propUses } from './propUses';

/** What the bag and the windows that pick from it share. */
export class PropDataCache {
  static get instance(): PropDataCache {
    return onePerLord(this);
  }

  // What the window that picks an item offers. Horse equipment counts from HORSE_EQUIP_TYPEID.
  static readonly WEAPON_TYPEID = 1;
  static readonly BOOK_TYPEID = 2;
  static readonly GROCERY_TYPEID = 3;
  static readonly ARMOR_TYPEID = 4;
  static readonly SHOES_TYPEID = 5;
  static readonly SKILL_TYPEID = 6;
  static readonly PET_TYPEID = 8;
  static readonly HORSE_TYPEID = 9;
  static readonly HORSE_EQUIP_TYPEID = 10;
  static readonly UNIQUE_TYPEID = 16;
  static readonly GENERAL_WING_TYPEID = 18;
  static readonly SWORD_TYPEID = 10006;
  static readonly WING_TYPEID = 10007;

  // Two tabs of the bag.
  readonly PROP_HORSE_SORT = 6;
  readonly PROP_SOUL_SORT = 13;

  /** The tab that the bag shows. */
  currentType = 0;
  selectStoneType = 0;

  isHorseSort(): boolean {
    return this.currentType === this.PROP_HORSE_SORT;
  }

  isGenSoulSort(): boolean {
    return this.currentType === this.PROP_SOUL_SORT;
  }

  /** How an item is used: a command, or one of the ways of propUses; nothing for an item without a use. */
  getPropEvent(type: number): number | undefined {
    return propUses.get(type);
  }

  /** Whether the item goes into the treasure pavilion. */
  isTreasure(type: number): boolean {
    const rule = Ini_Rules.rulePropDict[type];
    return Number(rule?.nKind) === ConstantGlobal.PROPTYPE_XSZB && [6, 7, 8, 9, 10, 15, 25].includes(Number(rule!.nSubKind));
  }
}
