import { GEvent } from '../../../core/GEvent';
import type { Given } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { DispatchedEvent } from '../../../platform/EventDispatcher';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { MoveManager, type PathEnd } from '../../../ui/effects/MoveManager';
import type { Place } from '../../../ui/places/Place';
import { PlacesScene } from '../../../ui/places/PlacesScene';
import { OrderEventType } from '../../order/OrderEventType';
import { PvpEventType } from '../../pvp/PvpEventType';
import { PvpWinType } from '../../pvp/PvpWinType';
import { ShopEventType } from '../../shop/ShopEventType';
import { BattleEventType as E } from '../BattleEventType';
import { BattleWinType } from '../BattleWinType';
import { BattleObject } from './BattleObject';
import { BattleWalker } from './BattleWalker';

const GUIDE = 3;
/** Today's purchase in a market is done. */
const BOUGHT = -94;
/** How far an army comes in a second. */
const SPEED = 50;

/** The battles of the age on a scroll: painted as far as one has come, drawn in ink beyond. */
export class BattleScene extends PlacesScene {
  declare btnPVP: Button;
  readonly walker = new BattleWalker();
  private readonly moves = new MoveManager();
  private firstTap = false;

  protected override get entries(): readonly { nID: number; nLevel: number }[] {
    return Ini_Rules.ruleTaskBattleXml.filter(({ nLevel }) => nLevel > -1);
  }

  protected override makePlace(): BattleObject {
    return new BattleObject();
  }

  protected override paintingOf(page: number): string {
    return `levels_page_${1 + (page % 2)}`;
  }

  protected override initView(): void {
    super.initView();
    this.btnPVP.on('tap', () => WndUtils.openByEvent(PvpEventType.OPEN_PVP, PvpWinType.Pvp_LobbyWnd));
    this.listen(E.NET_COMM_BATTLEMAPINFO_REPLAY, this.refreshObj);
    for (const event of [OrderEventType.NET_COMM_ORDER_USER_JOIN_REPLAY, OrderEventType.NET_COMM_ORDER_USER_RECALL_REPLAY]) this.listen(event, this.askMap);
    this.listen(GEvent.MSG_SERVER_TIME_CROSS_DAY, this.askMap);
    this.listen(ShopEventType.NET_COMM_NPCSHOP_ITEM_REPLAY, this.onMarket);
    this.listen(E.MSG_BATTLE_WALK_ANIMATE, this.walk);
    this.moves.on(MoveManager.EFFECT_END, ({ data }: DispatchedEvent<PathEnd>) => {
      this.walker.clear();
      WndUtils.openByEvent(E.OPEN_BATTLE, BattleWinType.Battle_RoomScene, data!.paramObj);
    });
  }

  protected override updateWindow(): void {
    this.askMap();
    this.buildPages();
    if (UserInfoModel.nLogCount >= 3 || this.firstTap) return;
    this.firstTap = true;
    CongratulationIntroWnd.show(GUIDE, sentence('Dlg_Battle_addIntro'));
  }

  protected override addEvents(): void {
    super.addEvents();
    UserInfoModel.battleType = 'battle';
  }

  protected override removeEvents(): void {
    super.removeEvents();
    UserInfoModel.battleType = '';
    this.moves.stopAllEff();
  }

  /** The levels that stand on the map, by their ids. */
  private get battleObjDic(): Map<number, Place> {
    return new Map(this.pages.flatMap(({ places }) => places.map((place) => [place.id, place])));
  }

  private walk({ start, end, count }: Given<typeof E.MSG_BATTLE_WALK_ANIMATE>[0]): void {
    const levels = this.battleObjDic;
    const [from, to] = [start, end].map((id) => levels.get(id)?.localToGlobal()).map((point) => point && this._list.globalToLocal(point.x, point.y));
    if (!from || !to) return;
    this.moves.stopAllEff();
    Object.assign(this._list.addChild(this.walker), from).refresh(from, to);
    this.moves.newMove([from, to], SPEED, [this.walker], 0, false, 'battle', { id: end, count });
  }

  protected askMap(): void {
    ask('NET_COMM_BATTLEMAPINFO');
  }

  /** The market of a level stands before its gate, once a day. */
  private onMarket(reply: Reply<'NET_COMM_NPCSHOP_ITEM'>): void {
    const { nOpenId: id, nOpenLv: lv } = BattleObject;
    if (reply.nLv !== lv) return;
    if (reply.nResult === BOUGHT) WndUtils.openByEvent(E.OPEN_BATTLE, BattleWinType.Battle_Wnd, { id, lv });
    else WndUtils.openByEvent(E.OPEN_BATTLE, BattleWinType.Battle_ShopIntroWnd, { ...reply, id, lv, shopType: ConstantGlobal.SHOP_NPC_BATTLE });
  }
}
