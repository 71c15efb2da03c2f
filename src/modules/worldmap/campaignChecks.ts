import { CityArrModel } from '../../models/CityArrModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { LordsArrModel } from '../../models/LordsArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import type { TextArgument } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { KingCityModel } from '../kingcity/KingCityModel';
import type { DlgData_Campaign } from './DlgData_Campaign';

type Text = readonly [key: string, ...args: TextArgument[]];

/** Marches that lead from one city of the player's to another, and what is said when they do not. */
const HOMEWARD: Readonly<Record<number, string>> = {
  [C.CAMPAIGN_TYPE_TRANSPORT]: 'Dlg_Campaign_onCampaign_6',
  [C.CAMPAIGN_TYPE_SOLDIER]: 'Dlg_Campaign_onCampaign_16',
  [C.CAMPAIGN_TYPE_DISPATCH]: 'Dlg_Campaign_onCampaign_8',
};
const FIGHTING: readonly number[] = [C.CAMPAIGN_TYPE_ROB, C.CAMPAIGN_TYPE_TUNTIAN_ROB];
const FARMING: readonly number[] = [C.CAMPAIGN_TYPE_TUNTIAN, C.CAMPAIGN_TYPE_TUNTIAN_ROB];

/** Why an order cannot be given, as a text; nothing if it can. Whoever farms hears it from the server. */
export function refusalOf(type: number, order: DlgData_Campaign): Text | undefined {
  const { objCity: city, dictTimerProp } = UserInfoModel;
  if (HOMEWARD[type] && !CityArrModel.getCityById(order.nTarCityId)) return [HOMEWARD[type]];
  if (type === C.CAMPAIGN_TYPE_TRANSPORT && (order.nGold > city.nGold || order.nRice > city.nRice || order.nWood > city.nWood || order.nIron > city.nIron)) return ['Dlg_Campaign_onCampaign_14'];
  if (type === C.CAMPAIGN_TYPE_ROB) {
    if (C.PROP_MIANZHANPAI in dictTimerProp) return ['Dlg_Campaign_onCampaign_9'];
    if (C.PROP_FENCHENGMIANZHAN in dictTimerProp && !CityArrModel.isMainCity(city.nId)) return ['Dlg_Campaign_onCampaign_21'];
  }
  if (type === C.CAMPAIGN_TYPE_CREAT_KINGCITY) {
    const kings = KingCityModel.instance;
    if (CityArrModel.hasKingCity) return ['kingcity_11'];
    if (!kings.isCreatEnoughProp()) return ['kingcity_10', kings.CREAT_USE_PROP_NUM, itemName(C.PROP_JIANZHUDUI)];
  }
  const { arrGenerals: generals } = order;
  if (FIGHTING.includes(type) && generals.length && generals.every((id) => GeneralArrModel.getGeneralById(id)?.nArmsNum === 0)) return ['Dlg_Campaign_onCampaign_12'];
  if (FARMING.includes(type)) return LordsArrModel.instance.getMyTuntianNum() >= CityArrModel.arrCitys.length ? ['tuntian_7'] : undefined;
  return generals.length ? undefined : ['Dlg_Campaign_onCampaign_4'];
}
