import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';

export class KingCityModel {
  /** What can be drawn. */
  static readonly REFRESH_SKY_KIND = 1;
  static readonly REFRESH_EQUIP_KIND = 2;
  static readonly REFRESH_FLY_KIND = 3;
  static readonly REFRESH_HORSE_KIND = 4;
  static readonly REFRESH_PET_KIND = 5;

  /** The building teams that founding a king city takes. */
  readonly CREAT_USE_PROP_NUM = 50;

  private static _instance?: KingCityModel;
  static get instance(): KingCityModel {
    return (this._instance ??= new KingCityModel());
  }

  /** The cities whose founders have arrived: each becomes the king city as soon as it is in the list of cities. */
  readonly flag_creat_kingcity: Record<number, true | undefined> = {};

  isCreatEnoughProp(): boolean {
    return PropDictModel.bHavePorpByType(ConstantGlobal.PROP_JIANZHUDUI, this.CREAT_USE_PROP_NUM);
  }
}
