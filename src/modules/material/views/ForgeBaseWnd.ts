import { BuildingBaseInfoWnd } from '../../inside/views/BuildingBaseInfoWnd';
import type { ForgeBuilding, Product } from './ForgeBuilding';

/** A yard in which goods of the city become a material. */
export abstract class ForgeBaseWnd extends BuildingBaseInfoWnd {
  declare _forgeBuilding: ForgeBuilding;
  protected readonly tabs = [['Widget_ForgeWood_initial_1', '_forgeBuilding']] as const;
  protected abstract readonly product: Product;

  protected override initView(): void {
    super.initView();
    this._forgeBuilding.setProduct(this.product);
  }

  protected override showTab(index: number): void {
    super.showTab(index);
    if (index) this._forgeBuilding.display();
  }
}
