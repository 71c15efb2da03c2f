import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { Reply } from '../../../net/messages';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { LobbyWnd } from '../../../ui/room/LobbyWnd';
import type { OrderButton } from '../../order/views/OrderButton';
import { muster } from '../../worldmap/muster';
import type { ForceLobbyVo } from '../ForceLobbyVo';
import { ZhengbaDataCache } from '../ZhengbaDataCache';
import { ZhengbaEventType as E } from '../ZhengbaEventType';
import { ZhengbaWinType } from '../ZhengbaWinType';

const cache = (): ZhengbaDataCache => ZhengbaDataCache.instance;

/** The teams of the player's alliance that gather to take a city. */
export class ZhengbaLobbyWnd extends LobbyWnd<{ id: number; lv: number }, ForceLobbyVo> {
  declare scenery: Picture;
  declare btnOrder: OrderButton;
  id = 0;

  protected override initView(): void {
    super.initView();
    this.btnCreate.on('tap', () => muster('NET_COMM_FORCEROOMCREAT', this.order));
    this.btnQuickCreate.on('tap', () => ask('NET_COMM_FORCEROOMCREATFAST', this.order));
    this.listen(E.NET_COMM_FORCELOBBYINFO_REPLAY, this.showRooms);
    for (const event of [E.NET_COMM_FORCEROOMCREAT_REPLAY, E.NET_COMM_FORCEROOMCREATFAST_REPLAY, E.NET_COMM_FORCEROOMJOIN_REPLAY] as const) {
      this.listen(event, () => {
        this.close();
        WndUtils.openByEvent(E.OPEN_ZHENGBA, ZhengbaWinType.Zhengba_RoomScene, { id: this.id });
      });
    }
  }

  protected override updateWindow({ id }: { id: number }): void {
    this.id = id;
    const { strName = '', strDesc = '' } = Ini_Rules.ruleTaskForceDict[id] ?? {};
    this._title!.text = strName;
    this._intro.text = strDesc;
    this.scenery.source = cache().getForceImageById(id);
    this.btnOrder.level = id;
    this._list.dataProvider = [];
    this.btnCreate.enabled = this.btnQuickCreate.enabled = false;
    this.ask(1);
  }

  protected override ask(page: number): void {
    ask('NET_COMM_FORCELOBBYINFO', { level: this.id, page });
  }

  private showRooms({ lv, pageNum, pageTotal, result }: Reply<'NET_COMM_FORCELOBBYINFO'>): void {
    this.id = cache().lobbyForceId = lv;
    this.showPage(pageNum, pageTotal, Object.values(cache().forceLobbys));
    this.btnCreate.enabled = this.btnQuickCreate.enabled = result === 0;
  }

  private get order(): { level: number; image: number } {
    return { level: this.id, image: cache().getBattleImage() };
  }
}

export class ZhengbaLobbyItem extends ItemRenderer<ForceLobbyVo> {
  declare createName: Label;
  declare limitNum: Label;
  declare btnEnterRoom: Button;

  protected override childrenCreated(): void {
    this.btnEnterRoom.on('tap', () => muster('NET_COMM_FORCEROOMJOIN', { level: cache().lobbyForceId, index: this.data.nId }));
  }

  protected override dataChanged(): void {
    this.createName.text = this.data.strTeamName;
    this.limitNum.text = Ini_Rules.ruleTaskForceDict[cache().lobbyForceId]?.nPlayerNum ?? '';
  }
}
