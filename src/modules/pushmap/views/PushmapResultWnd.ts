import { NormalWnd } from '../../../core/NormalWnd';
import { TimerManager } from '../../../core/TimerManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { Server } from '../../../net/Server';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import type { Good } from '../../../ui/controls/goods';
import { PushmapDataCache } from '../PushmapDataCache';
import { PushmapEventType } from '../PushmapEventType';
import { PushmapWinType } from '../PushmapWinType';
import { spoilsGoods, spoilsText } from '../spoils';
import type { Drop } from './PushEnemyItem';

const STAY = 6000;

/** What a stage brought. It goes by itself. */
export class PushmapResultWnd extends NormalWnd<{ result: number; dropList: Drop[] }> {
  declare _txtDesc: Label;
  declare _btnJump: Button;
  declare rays: Picture;
  declare outcome: Picture;
  declare prizes: List<Good>;

  protected override initView(): void {
    super.initView();
    this._btnJump.on('tap', () => this.close());
  }

  protected override updateWindow({ result, dropList }: { result: number; dropList: Drop[] }): void {
    const won = result > 0;
    // Who leaves with men left has not been beaten.
    const lost = !won && PushmapDataCache.instance.nResult === 0;
    this._title!.text = won ? sentence('help_Battle_7') : '';
    this.rays.visible = won;
    this.outcome.source = won ? 'fight_shengli' : lost ? 'fight_zhanbai' : 'fight_pingju';
    this._txtDesc.text = won || dropList.length ? sentence(won ? 'PushMap_17' : 'PushMap_28') + spoilsText(dropList) : sentence(lost ? 'PushMap_lost' : 'PushMap_retreat');
    this.prizes.dataProvider = spoilsGoods(dropList);
    TimerManager.instance.doOnce(STAY, this.close, this);
  }

  override close(): void {
    TimerManager.instance.clearAllTimer(this);
    super.close();
    // A lost line closes it, too.
    if (!Server.instance.connected) return;
    const { isAllFail, nResult } = PushmapDataCache.instance;
    if (isAllFail || nResult > 0) return WndUtils.openByEvent(PushmapEventType.OPEN_PUSHMAP, PushmapWinType.Pushmap_IntroWnd);
    // A beaten army has nobody left to fight on.
    if (nResult < 0) ask('NET_COMM_PUSHMAP_LEAVE');
    WndOpenUtils.showLastScene();
  }
}
