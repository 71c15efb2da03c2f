import { onePerLord } from '../../core/single';
import { CityArrModel } from '../../models/CityArrModel';
import { parsePropObj } from '../../models/parsePropObj';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { KING_CITY_ITEMS, KING_CITY_TEAMS } from '../../rules/limits';
import { idsIn } from '../../rules/idsIn';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** How a drawn general is given: he waits in the tavern, or has come as a soul. */
export const [IN_TAVERN, AS_SOUL] = [2, 3];
/** Generals of heaven and gods, by their legends. */
const [SKY, GOD] = [4, 1];

interface Award {
  nAwardType: number;
}

/** The king city's grade, and what can be drawn there. */
export class KingCityModel {
  /** What can be drawn. */
  static readonly REFRESH_SKY_KIND = 1;
  static readonly REFRESH_EQUIP_KIND = 2;
  static readonly REFRESH_FLY_KIND = 3;
  static readonly REFRESH_HORSE_KIND = 4;
  static readonly REFRESH_PET_KIND = 5;

  /** How it is paid for: with a free pass, in ingots once or ten times, or with a draw of the month cards. */
  static readonly REFRESH_FREE = 0;
  static readonly REFRESH_ONE = 1;
  static readonly REFRESH_TEN = 2;
  static readonly REFRESH_VIP = 3;

  static readonly KINGCITY_KIND_2 = 2;
  static readonly KINGCITY_KIND_6 = 6;

  readonly CREAT_USE_PROP_NUM = KING_CITY_TEAMS;
  readonly UPGRADE_USE_PROP_NUM = KING_CITY_ITEMS;

  static get instance(): KingCityModel {
    return onePerLord(this);
  }

  nFreeNum = 0;
  nVipNum = 0;
  /** The kinds that have had their free draw: "[1,3]". */
  strRefreshKind = '';
  /** How much of each kind's task is done. */
  infoArr: { nKind: number; nTaskNum: number }[] = [];

  /** The cities whose founders have arrived: each becomes the king city as soon as it is in the list of cities. */
  readonly flag_creat_kingcity: Record<number, true | undefined> = {};

  /** From 2 to 6; 1 for who has no king city. */
  getKingCitKind(): number {
    return Math.max(CityArrModel.getKingCity()?.nKind ?? 0, 1);
  }

  /** The item that the next grade takes, if it takes one. */
  get nextItem(): { type: number; num: number } | undefined {
    return parsePropObj(Ini_Rules.ruleKingCityUpgradeDic[`1_${this.getKingCitKind() + 1}`]?.nProp);
  }

  isUpgradeEnoughProp(): boolean {
    const item = this.nextItem;
    return !item || PropDictModel.bHavePorpByType(item.type, Math.min(item.num, this.UPGRADE_USE_PROP_NUM));
  }

  isCreatEnoughProp(): boolean {
    return PropDictModel.bHavePorpByType(ConstantGlobal.PROP_JIANZHUDUI, this.CREAT_USE_PROP_NUM);
  }

  /** Whether a kind can be drawn for nothing: its task is done, and it has not been drawn so yet. */
  canFreeRefresh(kind: number): boolean {
    return this.nFreeNum + this.nVipNum > 0 && this.infoArr.some(({ nKind, nTaskNum }) => nKind === kind && nTaskNum > 0) && !idsIn(this.strRefreshKind).includes(String(kind));
  }

  /** The ingots that a draw takes; none where a pass pays for it. */
  priceOf(kind: number, type = KingCityModel.REFRESH_FREE): number {
    const price = Ini_Rules.ruleKingCityAwardDic[kind];
    return Number({ [KingCityModel.REFRESH_ONE]: price?.nOneMoney, [KingCityModel.REFRESH_TEN]: price?.nTenMoney }[type] ?? 0);
  }

  /** A draw has been paid for. */
  drawn(kind: number, type: number): void {
    UserInfoModel.nMoney -= this.priceOf(kind, type);
    if (type === KingCityModel.REFRESH_ONE || type === KingCityModel.REFRESH_TEN) return;
    this.strRefreshKind = `[${[...idsIn(this.strRefreshKind), kind].join()}]`;
    if (type === KingCityModel.REFRESH_FREE) this.nFreeNum--;
    else this.nVipNum--;
  }

  /** The first award of a draw that is one of the best of its kind. */
  getAwardBest<A extends Award>(kind: number, awards: readonly A[]): A | undefined {
    const legend = { [KingCityModel.REFRESH_SKY_KIND]: SKY, [KingCityModel.REFRESH_FLY_KIND]: GOD }[kind];
    if (legend) return awards.find(({ nAwardType }) => Math.trunc(Number(Ini_Rules.ruleGeneralDict[nAwardType]?.nLengend)) === legend);
    const best = idsIn(Ini_Rules.ruleKingCityAwardDic[kind]?.nAwards);
    const isRare = (type: number): boolean => kind === KingCityModel.REFRESH_PET_KIND && type > 7600 && type < 8000;
    return awards.find(({ nAwardType }) => best.includes(String(nAwardType)) || isRare(nAwardType));
  }
}
