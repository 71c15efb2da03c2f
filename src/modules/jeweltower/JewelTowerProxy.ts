import { announce, type EventName } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask } from '../../models/ask';
import { askLosses } from '../../models/duty';
import { JewelTowerModel, type TowerAttack } from '../../models/JewelTowerModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { ShopEventType } from '../shop/ShopEventType';
import { spoilsOf } from './floors';
import { JewelTowerEventType as E } from './JewelTowerEventType';

const [WON, LOST] = [1, 2];
const tower = (): JewelTowerModel => JewelTowerModel.instance;
const tell = (event: EventName<[]>): void => announce(event);

export class JewelTowerProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_TOWER_NPC_INFO: (reply) => {
        tower().updateBaseInfo(reply);
        tell(E.UPDATE_JEWEL_TOWER_RESETNUM);
      },
      NET_COMM_TOWER_NPC_GENERAL_INFO: (reply) => {
        tower().updateNpcInfo(reply);
        tell(E.UPDATE_JEWEL_TOWER_BATTLE);
      },
      NET_COMM_TOWER_NPC_RANK: (reply) => {
        tower().updateRankInfo(reply);
        tell(E.UPDATE_JEWEL_TOWER_RANK);
      },
      NET_COMM_TOWER_NPC_NUM_RESET: ({ nResult }) => {
        if (!this.isReset(nResult)) return;
        tower().resetFreeNum++;
        tell(E.UPDATE_JEWEL_TOWER_RESETNUM);
      },
      NET_COMM_TOWER_NPC_NUM_BUY: ({ nResult }) => {
        if (!this.isReset(nResult)) return;
        UserInfoModel.nMoney -= ConstantGlobal.JEWEL_TOWER_BUY_RESET_COST;
        tower().resetBuyNum++;
        announce(ShopEventType.REFRESH_MONEY);
      },
      NET_COMM_TOWER_NPC_ATTACK: (reply, { gens = [] }) => {
        const { isSweeping } = tower();
        if (reply.nResult < 0) this.stop(isSweeping ? 'JewelTower_Sweep_1' : 'quenlor_data_249_3');
        else if (reply.nWarResult === WON) this.win(reply, isSweeping);
        else if (reply.nWarResult === LOST && isSweeping) this.stop('JewelTower_Alert_6');
        if (reply.nResult >= 0) askLosses(gens);
        if (isSweeping) tell(E.UPDATE_JEWEL_TOWER_SWEEP);
        tell(E.UPDATE_JEWEL_TOWER_BATTLE);
        ask('NET_COMM_SOURCEINFO');
      },
    });
  }

  /** A sweep shows no battles, so it tells what each brought. */
  private win(attack: TowerAttack, isSweeping: boolean): void {
    tower().finishNpcLv++;
    if (attack.nProp) PropDictModel.propIncrease(attack.nProp);
    if (!isSweeping) return;
    tower().addRecord(attack);
    GlobalMessage.getInstance().showText(spoilsOf(attack));
    if (tower().isWinTopLv()) this.stop('JewelTower_Alert_5');
  }

  private stop(reason: string): void {
    tower().isSweeping = false;
    hint(reason);
  }

  private isReset(result: number): boolean {
    hint(result > 0 ? 'JewelTower_BattleTip9' : 'JewelTower_BattleTip10');
    if (result > 0) tower().finishNpcLv = 0;
    return result > 0;
  }
}
