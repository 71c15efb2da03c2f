export class GodBeastModel {
  private static _instance?: GodBeastModel;
  static get instance(): GodBeastModel {
    return (this._instance ??= new GodBeastModel());
  }

  nTigerLevel = 0;
  nDragonLevel = 0;
}
