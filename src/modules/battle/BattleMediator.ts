import { BaseMediator } from '../../core/BaseMediator';
import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { hint } from '../../ui/alerts/hints';
import { BattleEventType as E } from './BattleEventType';
import { BattleWinType as W } from './BattleWinType';

export class BattleMediator extends BaseMediator {
  constructor() {
    super();
    const views = {
      [W.Battle_Scene]: 'BattleScene',
      [W.Battle_Wnd]: 'BattleWnd',
      [W.Battle_RoomScene]: 'BattleRoomScene',
      [W.Battle_EntranceInfoWnd]: 'EntranceInfoWnd',
      [W.Battle_ChooseNpcWnd]: 'Battle_ChooseNpcWnd',
      [W.Battle_GenWnd]: 'BattleGenWnd',
      [W.Battle_ShopIntroWnd]: 'BattleShopIntroWnd',
    };
    this.bind(E.OPEN_BATTLE, views, 'battleResGroup');
  }

  protected override addEvents(): void {
    this.check({ NET_COMM_BATTLEROOMINVITE: this.invite });
  }

  /** A talisman carries the invitation to everybody. */
  private invite(_asked: object, go: () => void): void {
    const { PROP_CHUANYINFU } = ConstantGlobal;
    if (!PropDictModel.dictProp[PROP_CHUANYINFU]) return hint('quenlor_data_363_1');
    Alert.confirm(sentence('invite_ask'), () => {
      PropDictModel.propReduce(PROP_CHUANYINFU);
      go();
    });
  }
}
