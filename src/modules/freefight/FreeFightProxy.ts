import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask } from '../../models/ask';
import { returnFrom, sendOut } from '../../models/duty';
import { spendOrders } from '../../models/orders';
import { PropDictModel } from '../../models/PropDictModel';
import { SoulPetModel } from '../../models/SoulPetModel';
import { supply } from '../../models/supply';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { TOURNAMENT_GOLD } from '../../rules/contests';
import { hint } from '../../ui/alerts/hints';
import { OrderDataCache } from '../order/OrderDataCache';
import { OrderDefine } from '../order/OrderDefine';
import { ShopEventType } from '../shop/ShopEventType';
import { FreeFightEventType as E } from './FreeFightEventType';
import { FreeFightModel } from './FreeFightModel';
import { isSpecialHead } from './heads';
import { billOf, costsOf } from './raisePet';

const REFUSALS: Readonly<Record<number, string>> = { [-1]: 'Quenlor_Include_FreeFight_JoinFailed', [-2]: 'FieldModule8', [-5]: 'Quenlor_Include_FreeFight_Gens', [-7]: 'FieldModule7', [-15]: 'quenlor_data_60_8' };
/** He is there already, and sees it. */
const PRESENT = -4;
/** The tournament is over. */
const ENDED: readonly number[] = [-9, -208];

/** The tournament of spirit beasts, its titles, and the player's soul pets. */
export class FreeFightProxy extends BaseProxy {
  constructor() {
    super();
    const model = FreeFightModel.instance;
    /** Those whom the player sent, and those who had waited for the contest. */
    const goHome = (): void => {
      returnFrom([...model.campaignGens, ...OrderDataCache.instance.release(OrderDefine.orderkind.LINGSHOU_KIND)]);
      model.campaignGens = [];
    };
    this.answer({
      NET_COMM_FREEFIGHT_JOIN: (reply, { nIsWarch }) => {
        const { nResult, arrGen } = reply;
        if (nResult > 0) {
          model.campaignGens = arrGen;
          sendOut(arrGen);
          spendOrders();
        } else if (ENDED.includes(nResult)) model.isEndFight = true;
        ask('NET_COMM_FREEFIGHT_INFO');
        ask('NET_COMM_SOURCEINFO');
        announce(E.NET_COMM_FREEFIGHT_JOIN_REPLAY, reply);
        const { nNpcCampaignTeam, nGold } = UserInfoModel.objCity;
        if (nResult === PRESENT) GlobalMessage.getInstance().told++;
        else if (nResult <= 0 && !nIsWarch && nNpcCampaignTeam <= 0 && nGold < TOURNAMENT_GOLD) hint('soul_pet_30');
        else if (REFUSALS[nResult]) hint(REFUSALS[nResult]);
      },
      NET_COMM_FREEFIGHT_LEAVE: ({ nResult }) => {
        if (nResult > 0) goHome();
        else hint('quenlor_data_249_3');
      },
      NET_COMM_FREEFIGHT_ATTACK: (reply) => {
        if (reply.nResult > 0) spendOrders();
        announce(E.NET_COMM_FREEFIGHT_ATTACK_REPLAY, reply);
      },
      NET_COMM_FREEFIGHT_CHANGESIDE: ({ nResult }) => {
        if (nResult <= 0) return hint(UserInfoModel.objCity.nNpcCampaignTeam > 0 ? 'Quenlor_Include_ChangeSideFail' : 'soul_pet_29');
        spendOrders();
        model.hasOwnChangeSide = true;
        announce(E.NET_COMM_OTHER_CHANGESIDE_REPLAY, { strName: UserInfoModel.strNickName });
        hint('Quenlor_Include_ChangeSideSuccess');
      },
      NET_COMM_TOURNAMENT_OWNERSUPPLY: ({ arr }) => {
        for (const { nGenID, nArmNum } of arr) supply(nGenID, nArmNum);
        const nArmNum = arr.reduce((sum, general) => sum + general.nArmNum, 0);
        if (nArmNum <= 0) return hint('unionWarRoom_23');
        model.hasOwnSupply = true;
        announce(E.NET_COMM_TOURNAMENT_OTHERSUPPLY_REPLAY, { strName: UserInfoModel.strNickName, nArmNum });
      },
      NET_COMM_TOURNAMENT_RANKING: ({ arr }) => {
        model.isEndFight = true;
        model.initRanking(arr);
        goHome();
        announce(E.NET_COMM_TOURNAMENT_RANKING_REPLAY);
      },

      NET_COMM_TOURNAMENT_RANK: ({ arr }) => {
        model.initRank(arr);
        announce(E.NET_COMM_TOURNAMENT_RANK_REPLAY);
      },
      NET_COMM_TOURNAMENT_RANK_PIC: ({ nResult, nType }) => {
        if (nResult <= 0) return hint('quenlor_data_249_3');
        if (isSpecialHead(nType)) {
          PropDictModel.propReduce(C.PROP_CHUANYINFU);
          hint('search_success', 1);
        }
        if (model.ownTitle) model.ownTitle.nGen = nType;
        announce(E.NET_COMM_TOURNAMENT_RANK_REPLAY);
      },
      NET_COMM_TOURNAMENT_RANK_AWARD: ({ nResult, nTitle, nGold }) => {
        const holder = model.getObjByTitle(nTitle);
        if (nResult <= 0 || !holder) return;
        holder.nAward = 1;
        ask('NET_COMM_SOURCEINFO');
        hint('soul_pet_32', model.getTitle(nTitle), holder.strName, holder.strName, nGold);
        announce(E.NET_COMM_TOURNAMENT_RANK_REPLAY);
      },

      NET_COMM_USER_PET_SKILL_INFO: ({ arr }) => SoulPetModel.instance.initSoulPet(arr),
      NET_COMM_USER_PET_SKILL_ACTIVE: (reply) => {
        if (reply.nResult <= 0) return hint('quenlor_data_249_3');
        SoulPetModel.instance.upgradeSoulPet(reply);
        PropDictModel.propReduce(reply.nSkillType);
        announce(E.NET_COMM_USER_PET_SKILL_ACTIVE_REPLAY);
        hint('soul_pet_14');
      },
      NET_COMM_USER_PET_SKILL_UPGRADE: (reply) => {
        const { nResult, nSkillType, nSkillLevel, nScore } = reply;
        if (nResult <= 0) return hint('quenlor_data_249_3');
        this.payLevel(nSkillType, nSkillLevel);
        UserInfoModel.nFieldMark = nScore;
        SoulPetModel.instance.upgradeSoulPet(reply);
        announce(E.NET_COMM_USER_PET_SKILL_UPGRADE_REPLAY);
        announce(ShopEventType.REFRESH_MONEY);
        hint('soul_pet_17');
      },
    });
    this.hand(E.NET_COMM_FREEFIGHT_INFO_REPLAY, NetCmd.NET_COMM_FREEFIGHT_INFO);
    this.hand(E.NET_COMM_FREEFIGHT_OTHER_JOIN_REPLAY, NetCmd.NET_COMM_FREEFIGHT_OTHER_JOIN);
    this.hand(E.NET_COMM_FREEFIGHT_OTHER_LEAVE_REPLAY, NetCmd.NET_COMM_FREEFIGHT_OTHER_LEAVE);
    this.hand(E.NET_COMM_FREEFIGHT_RESULT_REPLAY, NetCmd.NET_COMM_FREEFIGHT_RESULT);
    this.hand(E.NET_COMM_OTHER_CHANGESIDE_REPLAY, NetCmd.NET_COMM_OTHER_CHANGESIDE);
    this.hand(E.NET_COMM_TOURNAMENT_OTHERSUPPLY_REPLAY, NetCmd.NET_COMM_TOURNAMENT_OTHERSUPPLY);
  }

  private payLevel(type: number, level: number): void {
    const costs = costsOf(type, level);
    if (!costs) return;
    const { money, beasts, items } = billOf(type, costs);
    for (const { id, taken } of items) PropDictModel.propReduce(id, taken);
    if (beasts) PropDictModel.propReduce(type, beasts);
    UserInfoModel.nMoney -= money;
    UserInfoModel.objCity.nGold -= costs.gold;
  }
}
