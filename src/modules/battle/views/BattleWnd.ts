import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Button, CheckBox } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { LobbyWnd } from '../../../ui/room/LobbyWnd';
import type { OrderButton } from '../../order/views/OrderButton';
import { muster } from '../../worldmap/muster';
import { BattleDataCache } from '../BattleDataCache';
import { BattleEventType as E } from '../BattleEventType';
import type { BattleLobbyVo } from '../BattleLobbyVo';
import { BattleWinType } from '../BattleWinType';

/** How many a room takes. */
const LIMIT = 8;

const cache = (): BattleDataCache => BattleDataCache.instance;

/** The rooms of a level: one joins a team, or gathers one. */
export class BattleWnd extends LobbyWnd<{ id: number; lv: number }, BattleLobbyVo> {
  declare scenery: Picture;
  declare cbLimit: CheckBox;
  declare btnOrder: OrderButton;
  id = 0;
  level = 0;

  protected override initView(): void {
    super.initView();
    this.btnCreate.on('tap', () => muster('NET_COMM_BATTLEROOMCREAT', this.order));
    this.btnQuickCreate.on('tap', () => ask('NET_COMM_BATTLEROOMCREATFAST', this.order));
    this.listen(E.NET_COMM_BATTLELOBBYINFO_REPLAY, () => this.showPage(cache().lobbyCurPage, cache().lobbyTotalPage, cache().battleLobbyArr));
    for (const event of [E.NET_COMM_BATTLEROOMCREAT_REPLAY, E.NET_COMM_BATTLEROOMCREATFAST_REPLAY] as const) this.listen(event, ({ nNum }) => this.enterRoom(nNum));
    for (const event of [E.NET_COMM_BATTLEROOMJOIN_REPLAY, E.NET_COMM_BATTLEROOMJOINFAST_REPLAY] as const) {
      // The room may have left this page of the lobby meanwhile.
      this.listen(event, ({ nRoom }) => this.enterRoom(cache().battleLobbyDic[nRoom]?.nLimit ?? LIMIT));
    }
  }

  protected override updateWindow({ id, lv }: { id: number; lv: number }): void {
    Object.assign(this, { id, level: lv });
    const { strName = '', strDesc = '' } = Ini_Rules.ruleTaskBattleDict[id] ?? {};
    this._title!.text = strName;
    this._intro.text = strDesc;
    this.scenery.source = cache().getObjSourceByLevel(lv);
    const isOpen = lv <= cache().getMaxBattleLevel();
    const { nCount = 0, nOrder = 0 } = cache().getObjVoByLevel(lv) ?? {};
    this.btnCreate.enabled = this.btnQuickCreate.enabled = isOpen && nCount > 0;
    // Those who wait there already can still be called back.
    this.btnOrder.enabled = isOpen || nOrder > 0;
    this.btnOrder.level = lv;
    this._list.dataProvider = [];
    this.ask(1);
  }

  protected override ask(page: number): void {
    ask('NET_COMM_BATTLELOBBYINFO', { level: this.level, page });
  }

  private get order(): { count: number; level: number; image: number; alliance: number } {
    return { count: LIMIT, level: this.level, image: cache().getBattleImage(), alliance: Number(this.cbLimit.selected) };
  }

  private enterRoom(count: number): void {
    this.close();
    WndUtils.openByEvent(E.OPEN_BATTLE, BattleWinType.Battle_RoomScene, { id: this.id, count });
  }
}

export class BattleLobbyItem extends ItemRenderer<BattleLobbyVo> {
  declare createName: Label;
  declare limitNum: Label;
  declare battleNum: Label;
  declare btnQuickEnter: Button;
  declare btnEnterRoom: Button;

  protected override childrenCreated(): void {
    this.btnQuickEnter.on('tap', () => ask('NET_COMM_BATTLEROOMJOINFAST', this.order));
    this.btnEnterRoom.on('tap', () => muster('NET_COMM_BATTLEROOMJOIN', this.order));
  }

  private get order(): { level: number; image: number; index: number } {
    return { level: cache().batteLobbyLevel, image: cache().getBattleImage(), index: this.data.nId };
  }

  protected override dataChanged(): void {
    const { strName, nLimit, nNum } = this.data;
    this.createName.text = strName;
    this.limitNum.text = nLimit;
    this.battleNum.text = nNum;
    this.btnQuickEnter.enabled = this.btnEnterRoom.enabled = cache().batteLobbyLevel <= cache().getMaxBattleLevel();
  }
}
