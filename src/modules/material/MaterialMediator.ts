import { BaseMediator } from '../../core/BaseMediator';
import { MaterialProxy } from './MaterialProxy';

export class MaterialMediator extends BaseMediator {
  private static _instance?: MaterialMediator;
  static get instance(): MaterialMediator {
    return (this._instance ??= new MaterialMediator());
  }

  protected override addEvents(): void {
    void MaterialProxy.instance;
  }
}
