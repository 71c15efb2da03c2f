/*
 * Handles the server's replies about domination. Replies that change the player's state update the
 * shared models first and are announced afterwards, so listeners find the new values in place.
 * Where a reply leaves the shown map out of date, a new map is requested, and its handler
 * refreshes MapModel and DominDataCache together. Refusals mostly end in a hint before any item,
 * money or count is touched.
 */
import { announce } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { askLosses } from '../../models/duty';
import { MapModel } from '../../models/MapModel';
import { spendOrders } from '../../models/orders';
import { earnPoints } from '../../models/points';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { hint } from '../../ui/alerts/hints';
import { ShopEventType } from '../shop/ShopEventType';
import { nameOf } from './cities';
import { DominDataCache } from './DominDataCache';
import { DominEventType as E } from './DominEventType';
import { DominWinType } from './DominWinType';

/** Why a city was not attacked. */
const REFUSALS: Readonly<Record<number, string>> = {
  [-2]: 'quenlor_data_60_2', [-4]: 'quenlor_data_60_4', [-5]: 'quenlor_data_60_5', [-7]: 'Dlg_Campaign_onCampaign_1', [-16]: 'quenlor_data_60_9', [-20]: 'war_friend', [-78]: 'DominModule_7',
  [-79]: 'DominModule_8', [-80]: 'DominModule_5', [-84]: 'quenlor_data_inspire', [-85]: 'Dlg_Campaign_onInspire', [-86]: 'quenlor_data_inspire_2', [-93]: 'quenlor_data_inspire_1',
};
const FAILED = 'quenlor_data_249_3';

const askMap = (): void => ask('NET_COMM_DOMIN_MAP');
const askStocks = (): void => ask('NET_COMM_SOURCEINFO');

/** The forty cities of the world: who holds them, and what they give. */
export class DominProxy extends BaseProxy {
  constructor() {
    super();
    const cache = DominDataCache.instance;
    this.answer({
      NET_COMM_DOMIN_ATTACK: ({ nResult }, { gens = [] }) => {
        // Codes missing from REFUSALS fall back to a general sentence. Only -80 passes an
        // argument, the name of the player's own city, to fill its sentence.
        if (nResult <= 0) return hint(REFUSALS[nResult] ?? 'quenlor_data_51_3', ...(nResult === -80 ? [UserInfoModel.objCity.strName] : []));
        askStocks();
        askMap();
        askLosses(gens);
        spendOrders();
      },
      NET_COMM_DOMIN_MAP: (reply) => {
        MapModel.instance.setDomin(reply);
        // setMap changes the city entries of this same reply: a city with a negative nPic gets the
        // plain flag. It must therefore run before the announcement, or listeners would draw
        // cities without a valid flag.
        cache.setMap(reply);
        announce(E.NET_COMM_DOMIN_MAP_REPLAY, reply);
      },
      NET_COMM_DOMIN_HISTORY: (reply) => announce(E.NET_COMM_DOMIN_HISTORY_REPLAY, reply),
      NET_COMM_DOMINATE_WORLD_WAR_ADD: ({ nResult, nProp, nPnum }) => {
        if (nResult <= 0) return hint(nResult === -164 ? 'quenlor_data_639' : FAILED);
        // Both counts rise together because setMap computes the rest as the limit minus the
        // attacks made plus those added. With 1 left and 0 added, one purchase gives 2 and 1.
        // Before the first map they count from zero, and the next map overwrites them.
        cache._nRestAttackNum = (cache._nRestAttackNum ?? 0) + 1;
        cache._nAddAttackNum = (cache._nAddAttackNum ?? 0) + 1;
        PropDictModel.propReduce(nProp, nPnum);
        announce(E.NET_COMM_DOMINATE_WORLD_WAR_ADD_REPLAY);
        hint('quenlor_data_649');
      },
      NET_COMM_DOMINATE_WORLD_RES_GET: (reply) => {
        if (reply.nResult > 0) {
          showDominResNotice(reply);
          return askStocks();
        }
        hint(FAILED);
        // Its coin is still there.
        askMap();
      },
      NET_COMM_DOMINATE_WORLD_DISERT_CITY: askMap,
      // One notice for each entry; an empty list shows nothing.
      NET_COMM_DOMINATE_WORLD_RES_INFO: ({ arr }) => arr.forEach(showDominResNotice),
      NET_COMM_DOMINATE_WORLD_FLAG: ({ nPic, nColor, strName }) => {
        cache.setFlag(nPic, nColor, strName);
        PropDictModel.propReduce(C.PROP_CHUANYINFU);
        hint('DominModule_4');
        announce(E.NET_COMM_DOMINATE_WORLD_FLAG_REPLAY);
        askMap();
      },
      NET_COMM_DOMINATE_WORLD_ARM_INFO: ({ nLevel, nGenAttr: genAtt, nArmNum: armNum }) => {
        const city = cache._duingCity;
        // The reply carries only nLevel, so it is matched against the city last asked for. A late
        // answer for another city, or one with no city chosen, opens no window.
        if (city?.nLevel === nLevel) WndUtils.openByEvent(E.OPEN_DOMIN, DominWinType.Domin_NpcAlertWnd, { city, genAtt, armNum });
      },
      NET_COMM_DOMINATE_WORLD_SOUL_INFO: (reply) => announce(E.NET_COMM_DOMINATE_WORLD_SOUL_INFO_REPLAY, reply),
      NET_COMM_DOMINATE_WORLD_NO_WAR: ({ nResult, nProp }) => protect(nResult, nProp, 1),
      // The length of arr is the number of items used up, one for each city listed.
      NET_COMM_DOMINATE_WORLD_ALL_NO_WAR: ({ nResult, nProp, arr }) => protect(nResult, nProp, arr.length),
      NET_COMM_DOMIN_MAP_UPGRADE: (reply) => {
        const { nResult, nPayType, nKind } = reply;
        if (nResult !== 1) return hint(FAILED);
        const purse = ({ 1: 'nMoney', 2: 'nPresent' } as const)[nPayType];
        // nKind is the stage just reached, while raisePrice expects the stage before it: nKind 1
        // costs 15 and nKind 2 costs 30. Pay type 1 takes it from nMoney and 2 from nPresent; any
        // other type deducts nothing here.
        if (purse) UserInfoModel[purse] -= raisePrice(nKind - 1);
        announce(ShopEventType.REFRESH_MONEY);
        askMap();
        announce(E.NET_COMM_DOMIN_MAP_UPGRADE_REPLAY, reply);
      },
      NET_COMM_DOMIN_DRAGON_INFO: (reply) => announce(E.NET_COMM_DOMIN_DRAGON_INFO_REPLAY, reply),
      NET_COMM_DOMIN_DRAGON_CONTRIBUTE: (reply) => {
        const { nResult, nScore, nHorseid, nHorsetype } = reply;
        if (nResult !== 1) return hint(FAILED);
        hint('goddragon_8', nScore);
        earnPoints(nScore);
        // A horse is added only when both its id and its type are positive; otherwise the
        // contribution brings points alone.
        if (nHorseid > 0 && nHorsetype > 0) Data_HorseRoom.instance.newHorse(nHorseid, nHorsetype);
        announce(E.NET_COMM_DOMIN_DRAGON_CONTRIBUTE_REPLAY, reply);
      },
    });
  }
}

/** What it costs to make a soul tower of a city, and a sky tower of that, in ingots or gift money. */
export const raisePrice = (kind: number): number => (kind === 0 ? 15 : 30);

/**
 * Shared by the replies for one city and for all. The items are deducted only on success, and the
 * map is asked for again so that it shows the new protection.
 */
function protect(result: number, item: number, cities: number): void {
  if (result <= 0) return hint(FAILED);
  PropDictModel.propReduce(item, cities);
  askMap();
  hint('Domin_NoWar_6');
}

/** A city brings one thing only. */
function showDominResNotice({ nLevel, nRice, nWood, nIron, nGold }: Record<'nLevel' | 'nRice' | 'nWood' | 'nIron' | 'nGold', number>): void {
  // Takes the first positive amount in the order rice, wood, iron, and falls back to gold even if
  // that is zero. With nRice 0, nWood 200 and nIron 0 the notice names source_3 and 200.
  const [name, amount] = ([['source_2', nRice], ['source_3', nWood], ['source_4', nIron]] as const).find(([, num]) => num > 0) ?? ['source_1', nGold];
  hint('DominWarEnd_5', nameOf(nLevel), sentence(name), amount);
}
