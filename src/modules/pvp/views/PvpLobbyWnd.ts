import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type TabBar } from '../../../platform/controls/List';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { LobbyWnd } from '../../../ui/room/LobbyWnd';
import { muster } from '../../worldmap/muster';
import { PvpDataCache } from '../PvpDataCache';
import { PvpEventType as E } from '../PvpEventType';
import type { PvpLobbyVo } from '../PvpLobbyVo';
import { PvpWinType } from '../PvpWinType';

/** The arena stands among the battles, but on no map. */
const ARENA = 1012;

/** The rooms of the arena, where Shu and Wei meet with one to four lords each. */
export class PvpLobbyWnd extends LobbyWnd<undefined, PvpLobbyVo> {
  declare _tab: TabBar;

  protected override initView(): void {
    super.initView();
    this._intro.text = Ini_Rules.ruleTaskBattleDict[ARENA]?.strDesc ?? '';
    this.btnCreate.on('tap', () => muster('NET_COMM_PVPROOMCREAT', this.order));
    this.btnQuickCreate.on('tap', () => ask('NET_COMM_PVPROOMCREATFAST', this.order));
    this.listen(E.NET_COMM_PVPLOBBYINFO_REPLAY, ({ pageNum, pageTotal }) => this.showPage(pageNum, pageTotal, PvpDataCache.instance.PvpLobbyArr));
    for (const event of [E.NET_COMM_PVPROOMCREAT_REPLAY, E.NET_COMM_PVPROOMCREATFAST_REPLAY, E.NET_COMM_PVPROOMJOIN_REPLAY]) {
      this.listen(event, (room) => {
        this.close();
        WndUtils.openByEvent(E.OPEN_PVP, PvpWinType.Pvp_RoomScene, room);
      });
    }
  }

  protected override updateWindow(): void {
    this.ask(1);
  }

  protected override ask(page: number): void {
    ask('NET_COMM_PVPLOBBYINFO', { page });
  }

  /** As many as the whole room takes. */
  private get order(): { image: number; count: number } {
    return { image: PvpDataCache.instance.getBattleImage(), count: 2 * (Math.max(this._tab.selectedIndex, 0) + 1) };
  }
}

export class PvpLobbyItem extends ItemRenderer<PvpLobbyVo> {
  declare createName: Label;
  declare team1Num: Label;
  declare team2Num: Label;
  declare btnEnterTeam1: Button;
  declare btnEnterTeam2: Button;

  protected override childrenCreated(): void {
    [this.btnEnterTeam1.label, this.btnEnterTeam2.label] = ['pvp_data_20', 'pvp_data_21'].map((side) => sentence('help_Battle_6') + sentence(side));
    this.btnEnterTeam1.on('tap', () => this.join(1, this.data.nTeam1));
    this.btnEnterTeam2.on('tap', () => this.join(2, this.data.nTeam2));
  }

  private join(team: number, members: number): void {
    if (members >= this.data.nLimit) return hint('pvp_data');
    muster('NET_COMM_PVPROOMJOIN', { index: this.data.nId, team });
  }

  protected override dataChanged(): void {
    const { strName, nTeam1, nTeam2, nLimit } = this.data;
    this.createName.text = strName;
    this.team1Num.text = `${nTeam1}/${nLimit}`;
    this.team2Num.text = `${nTeam2}/${nLimit}`;
  }
}
