import { TimerManager } from '../../../core/TimerManager';
import { WndUtils } from '../../../core/WndUtils';
import { StringUtils } from '../../../core/utils/StringUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { NpcTalkWnd } from '../../../ui/alerts/NpcTalkWnd';
import { hint } from '../../../ui/alerts/hints';
import { RoomScene } from '../../../ui/room/RoomScene';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { moveRoom } from '../moveRoom';
import { UnionWarDataCache } from '../UnionWarDataCache';
import { UnionWarEventType as E } from '../UnionWarEventType';
import type { UnionWarFieldVo } from '../UnionWarFieldVo';
import { UnionWarUtils } from '../UnionWarUtils';
import { UnionWarWinType as W } from '../UnionWarWinType';

/** Once all are there, the battle begins by itself after so many seconds. */
const WAIT = 101;
const GUIDE = 20;

const cache = (): UnionWarDataCache => UnionWarDataCache.instance;

/** The allies before the battle, in three ranks. */
export class UnionWarRoomScene extends RoomScene<undefined, UnionWarFieldVo> {
  declare title: Label;
  declare lbltime: Label;
  declare board: Group;
  declare lblChat: Label;
  declare lblFriend: Label;
  declare btnInvite: Button;
  declare btnGenInfo: Button;
  declare btnNpcNext: Button;
  declare btnNpcChooser: Button;
  declare btnLeft: Button;
  readonly maxChat = 5;
  private chatArr: string[] = [];
  private _count = WAIT;
  private firstTap = false;

  protected override initView(): void {
    super.initView();
    this.btnInvite.on('tap', () => ask('NET_COMM_UNIONWAR_INVATE'));
    this.btnLeft.on('tap', () => ask('NET_COMM_PVE_LEAVE'));
    this.btnGenInfo.on('tap', () => WndUtils.openByEvent(E.OPEN_UNIONWAR, W.UnionWarGen_Wnd));
    this.btnNpcChooser.on('tap', () => WndUtils.openByEvent(E.OPEN_UNIONWAR, W.UnionWarNpcChoose_Wnd));
    this.btnNpcNext.on('tap', this.onNextNpc, this);
    this.btnStart.on('tap', this.startBattle, this);

    this.listen(E.MSG_REFRESH_ROOM, this.showRoom);
    this.listen(E.MSG_ROOM_CHAT, this.refreshChat);
    this.listen(E.MSG_IMAGE, () => this.refreshEntrance());
    this.listen(E.MSG_KUNXIANSHENG, () => this.refreshEntrance());
    this.listen(E.MSG_BUBING, ({ strName }) => this.entranceMap.get(strName)?.showSupplyEffect());
    this.listen(E.NET_COMM_PVE_BEGIN_REPLAY, () => this.startAutoBattle());
    whenStocksChange(this, this.showOrders);
    this.on('removed', () => {
      TimerManager.instance.clearAllTimer(this);
      this.chatArr = [];
    });
  }

  protected override updateWindow(): void {
    this.showOrders();
    this.showChat();
    this.showRoom();
    if (this.firstTap) return;
    this.firstTap = true;
    NpcTalkWnd.showMsg(sentence('unionWarRoom_11'), { title: sentence('unionWarRoom_10'), genId: GUIDE });
  }

  private showOrders(): void {
    this.lblFriend.text = UserInfoModel.objCity.nNpcCampaignTeam;
    this.lblFriend.element.classList.toggle('bad', UserInfoModel.objCity.nNpcCampaignTeam <= 0);
  }

  private showRoom(): void {
    this.title.text = UnionWarUtils.titleOf(cache().currLevel);
    for (const button of [this.btnNpcNext, this.btnNpcChooser]) button.included = cache().isOwner;
    this.btnStart.visible = cache().isOwner;
    this.refreshEntrance();
    this.startAutoBattle();
  }

  private refreshEntrance(): void {
    this.entranceMap.clear();
    this.fill(this.row('e', cache().maxPlayerNum), cache().unionArr, 0);
  }

  private get needed(): number {
    return UnionWarUtils.ruleOf(cache().currLevel)?.nPlayerNum ?? 0;
  }

  private couldStart(): boolean {
    const { unionArr } = cache();
    return unionArr.length >= this.needed && unionArr.every(({ nArms }) => nArms > 0);
  }

  /** Every change of the room begins the count anew. */
  private startAutoBattle(): void {
    this.stopAutoBattle();
    this.btnStart.enabled = true;
    this._count = WAIT;
    if (this.couldStart()) TimerManager.instance.doLoop(1000, this.countTime, this);
  }

  private stopAutoBattle(): void {
    TimerManager.instance.clearTimer(this.countTime, this);
    this.lbltime.text = sentence('unionWarRoom_1', this.needed);
  }

  private countTime(): void {
    if (--this._count > 0) this.lbltime.text = sentence('unionWarRoom_15', this._count);
    else if (cache().isOwner) this.startBattle();
    else this.stopAutoBattle();
  }

  private startBattle(): void {
    this.stopAutoBattle();
    if (!this.couldStart()) return hint('unionWarRoom_27', this.needed);
    this.btnStart.enabled = false;
    ask('NET_COMM_PVE_BEGIN');
  }

  private onNextNpc(): void {
    const { currLevel, npcData, maxLevel } = cache();
    if (currLevel >= npcData.length) hint('unionWarRoom_28');
    else if (currLevel >= maxLevel) hint('unionWarRoom_22');
    else moveRoom(currLevel + 1);
  }

  private refreshChat(line: string): void {
    this.chatArr = [...this.chatArr, line].slice(-this.maxChat);
    this.showChat();
  }

  private showChat(): void {
    this.board.visible = this.chatArr.length > 0;
    this.lblChat.textFlow = StringUtils.getTextFlow(this.chatArr.join('\n'));
  }
}
