export class HejiModel {
  private static _instance?: HejiModel;
  static get instance(): HejiModel {
    return (this._instance ??= new HejiModel());
  }

  nLevel = 0;
}
