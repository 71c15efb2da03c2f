import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { ShopEventType } from '../../shop/ShopEventType';
import { ShopWinType } from '../../shop/ShopWinType';
import { BattleEventType } from '../BattleEventType';
import { BattleWinType } from '../BattleWinType';

type Market = Reply<'NET_COMM_NPCSHOP_ITEM'> & { id: number; lv: number; shopType: number };

/** What a market sells, by the kind of its rule. */
const GOODS = ['', 'Widget_EquipInterfaceItem_btn', 'Dlg_Task', 'Dlg_Shop_type_3', 'Module_Shop_setNpcItem'];

/** A market stands before a level that was fought for today: there first, or straight into the battle. */
export class BattleShopIntroWnd extends NormalWnd<Market> {
  declare txtIntro: Label;
  declare btnShop: Button;
  declare btnBattle: Button;

  protected override initView(): void {
    super.initView();
    this.btnShop.on('tap', () => {
      WndUtils.openByEvent(ShopEventType.OPEN_SHOP, ShopWinType.Shop_Wnd, this.data);
      this.close();
    });
    this.btnBattle.on('tap', () => {
      this.close();
      const { id, lv } = this.data;
      WndUtils.openByEvent(BattleEventType.OPEN_BATTLE, BattleWinType.Battle_Wnd, { id, lv });
    });
  }

  protected override updateWindow({ id, lv }: Market): void {
    const goods = GOODS[Math.trunc(Number(Ini_Rules.ruleNpcStoreDict[lv]?.nGood))] ?? '';
    this.txtIntro.text = sentence('Widget_NpcShopIntro_2', (Ini_Rules.ruleTaskBattleDict[id]?.strName ?? '') + sentence(goods));
  }
}
