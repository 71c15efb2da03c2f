/*
 * Takes the server's answers about the princesses, writes them into PrincessModel, books the costs
 * for the player and announces the news to the views. Several costs and gains are the difference
 * between the answer and the model, so they must be worked out before the model is updated. Gained
 * affection leads to promoteIn, which may ask for the next title; that answer arrives here too and
 * may ask again.
 */
import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { spendOrders } from '../../models/orders';
import { PrincessModel } from '../../models/PrincessModel';
import { PrincessTalkUtils } from '../../models/PrincessTalkUtils';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { Logger } from '../../platform/Logger';
import { Tween } from '../../platform/tween';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { itemName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';
import { ShopEventType } from '../shop/ShopEventType';
import { PrincessEventType } from './PrincessEventType';

/**
 * The nPayType that takes the price from nMoney; another value takes it from nPresent.
 */
const INGOTS = 1;
const tell = (text: string): void => GlobalMessage.getInstance().showText(text);

/** Keeps the princesses' household. */
export class PrincessProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_PRINCESS_INFO: (reply) => {
        PrincessModel.instance.updatePrincessInfo(reply);
        announce(PrincessEventType.MSG_PRINCESS_SHOW_INFO);
        strengthenGenerals();
      },
      NET_COMM_PRINCESS_SHOW: (reply) => {
        const { nResult, arrPrincess, nPropType } = reply;
        if (nResult <= 0) return Logger.trace('选秀失败结果', nResult);
        const house = PrincessModel.instance;
        // Free shows are used up before boxes: with one free show and two boxes, the first show
        // leaves both boxes and the second takes one.
        if (house.nShowFreeNum > 0) {
          house.nShowFreeNum--;
          house.nIsUseFreeNum = true;
        } else PropDictModel.propReduce(C.PROP_YGBH);
        house.showNum++;
        // Those who are no beauties do not join the household, though the announced reply still
        // names them.
        const beauties = arrPrincess.filter(({ nType }) => house.isBeauty(nType));
        for (const beauty of beauties) house.addPrincess(beauty);
        // The answer gives just the jewel's type, so one is added to the number held; a type of 0
        // means that none came.
        if (nPropType > 0) house.updateJewelNum(nPropType, house.getJewelNumByType(nPropType) + 1);
        announce(PrincessEventType.MSG_PRINCESS_SHOW_BEAUTY, reply);
        if (beauties.length) strengthenGenerals();
      },
      NET_COMM_PRINCESS_UPGRADE: ({ nResult, nType, nTitle, nFeel }) => {
        if (nResult <= 0) return Logger.trace('升级失败结果', nResult);
        tell(PrincessTalkUtils.getUpgradeTalk(nType, nTitle));
        // Affection and title must be in the model before the generals are strengthened and
        // promoteIn looks for a further title.
        PrincessModel.instance.updateFeelNum(nType, nFeel);
        PrincessModel.instance.updateTitleNum(nType, nTitle);
        strengthenGenerals();
        promoteIn(1, nType);
        announce(PrincessEventType.MSG_PRINCESS_SHOW_UPGRADE);
      },
      NET_COMM_PRINCESS_LUCK: (reply) => {
        const { nResult, nType, nFeel, nStatus } = reply;
        const house = PrincessModel.instance;
        if (nResult <= 0) return Logger.trace('宠幸失败结果', nResult);
        // An answer about a princess who is not in the household costs nothing and announces
        // nothing.
        if (!house.princessInfoDic[nType]) return;
        // The count before this date decides who pays: 0 takes the gift box, more takes an ingot
        // and an order.
        const dates = house.getLuckNumByType(nType);
        const cost = dates ? payLaterDate() : payFirstDate();
        // nFeel is her new total, so 170 after 100 is a gain of 70. Once updateFeelNum has run the
        // difference would be 0.
        const addFeel = Math.max(nFeel - house.getFeelNumByType(nType), 0);
        house.updateLuckState(nType, nStatus);
        house.updateLuckNum(nType, dates + 1);
        house.updateFeelNum(nType, nFeel);
        announce(PrincessEventType.MSG_PRINCESS_SHOW_LUCK, { ...reply, ...cost, addFeel });
        announce(PrincessEventType.MSG_PRINCESS_SHOW_LUCK_BLACK);
        promoteIn(2, nType);
      },
      NET_COMM_PRINCESS_JEWEL_GIVE: ({ nResult, nType, nFeel, nPropType, nPropNum }) => {
        if (nResult <= 0) return Logger.trace('赠予失败', nResult);
        const house = PrincessModel.instance;
        if (!house.princessInfoDic[nType]) return;
        const gain = nFeel - house.getFeelNumByType(nType);
        if (gain > 0) tell(PrincessTalkUtils.getPrincessMsgByType(113).replace('XX', String(gain)));
        house.updateFeelNum(nType, nFeel);
        house.updateJewelNum(nPropType, nPropNum);
        announce(PrincessEventType.MSG_PRINCESS_SHOW_JEWEL_GIVE);
        promoteIn(0, nType);
      },
      /** Jewels that nobody bought here are counted, not paid. */
      NET_COMM_PRINCESS_JEWEL_BUY: (reply, { nPropType: asked, nPayType: payType }) => {
        const { nResult, nPropType, nPropNum } = reply;
        if (nResult <= 0) return;
        const house = PrincessModel.instance;
        hint('princess_msg2');
        if (asked) {
          // nPropNum is the total now held, not the number bought: at a price of 50, going from 2
          // to 5 costs 150. The old number is still needed here, so updateJewelNum comes later.
          const cost = house.getJewelPrinceByType(nPropType) * (nPropNum - house.getJewelNumByType(nPropType));
          UserInfoModel[payType === INGOTS ? 'nMoney' : 'nPresent'] -= cost;
          announce(ShopEventType.REFRESH_MONEY);
          // Buying the highest jewel that is open opens the next one; buying a lower one changes
          // nothing.
          if (nPropType === house.nJewelOpen) house.nJewelOpen++;
        }
        house.updateJewelNum(nPropType, nPropNum);
        announce(PrincessEventType.MSG_PRINCESS_SHOW_JEWEL_BUY, reply);
      },
    });
  }
}

/** Every general has his share of what the princesses give. */
function strengthenGenerals(): void {
  for (const general of GeneralArrModel.arrGenerals) general.princessPropertyChange();
}

/** The next title is asked for as soon as her affection is enough; several follow one after the other. */
function promoteIn(seconds: number, nType: number): void {
  const promote = (): void => {
    // Checked when the time is up, not when the call is planned, so it goes by the title and
    // affection she has by then.
    if (PrincessModel.instance.isPrinessCanUpgrade(nType)) ask('NET_COMM_PRINCESS_UPGRADE', { nType });
  };
  // With 0 seconds the request goes out within the same call, as after a gift of jewels.
  if (seconds) Tween.call(seconds, promote);
  else promote();
}

interface Cost {
  propName: string;
  costCampaign: number;
}

function payLaterDate(): Cost {
  UserInfoModel.nMoney--;
  announce(ShopEventType.REFRESH_MONEY);
  spendOrders(1);
  return { propName: '', costCampaign: 1 };
}

function payFirstDate(): Cost {
  const box = PrincessModel.instance.giftBox;
  // Without a gift box nothing is taken, and the announced cost is an empty name and 0 orders.
  if (!box) return { propName: '', costCampaign: 0 };
  PropDictModel.propReduce(box.type);
  spendOrders(box.orders);
  return { propName: itemName(box.type), costCampaign: box.orders };
}
