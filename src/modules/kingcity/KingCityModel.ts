export class KingCityModel {
  private static _instance?: KingCityModel;
  static get instance(): KingCityModel {
    return (this._instance ??= new KingCityModel());
  }

  /** The cities whose founders have arrived: each becomes the king city as soon as it is in the list of cities. */
  readonly flag_creat_kingcity: Record<number, true | undefined> = {};
}
