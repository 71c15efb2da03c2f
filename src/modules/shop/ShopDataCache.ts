import { onePerLord } from '../../core/single';

/** Something on sale. Only the markets of cities tell more than its type and how it is paid. */
export interface ShopLine {
  type: number;
  payType: number;
  npcType?: number;
  npcLevel?: number;
  isHorse?: boolean;
}

export class ShopDataCache {
  static get instance(): ShopDataCache {
    return onePerLord(this);
  }

  private lists: Record<string, ShopLine[]> = {};

  /** The goods of a tab, under "shop_" and its type. */
  getShopItmeData(key: string): ShopLine[] {
    return this.lists[key] ?? [];
  }

  addShopItmeData(key: string, goods: ShopLine[]): void {
    this.lists[key] = goods;
  }
}
