import { NormalWnd } from '../../../core/NormalWnd';
import { TimerManager } from '../../../core/TimerManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { ask } from '../../../models/ask';
import { Server } from '../../../net/Server';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import { PushmapDataCache } from '../PushmapDataCache';
import { PushmapEventType } from '../PushmapEventType';
import { STAGES } from '../stages';

const WAIT = 90;

/** After a stage: once more, on to the next, or away. Left alone, the same generals fight it again. */
export class PushmapIntroWnd extends NormalWnd {
  declare imgGen: Picture;
  declare _txtMsg: Label;
  declare _btnRepeat: Button;
  declare _btnNext: Button;
  declare _btnLeave: Button;
  private seconds = WAIT;
  private isLeave = true;

  protected override initView(): void {
    super.initView();
    this._btnRepeat.on('tap', () => this.fight(PushmapDataCache.instance.nLevel));
    this._btnNext.on('tap', () => {
      const { nLevel } = PushmapDataCache.instance;
      if (nLevel < STAGES) this.fight(nLevel + 1);
    });
    this._btnLeave.on('tap', () => this.close());
    this.on('removed', () => TimerManager.instance.clearAllTimer(this));
    this.listen(PushmapEventType.NET_COMM_PUSHMAP_BEGIN_REPLAY, () => {
      this.isLeave = false;
      this.close();
    });
    // Whoever may not fight on leaves the field, too.
    this.listen(PushmapEventType.PUSHMAP_REFUSED, () => this.close());
  }

  protected override updateWindow(): void {
    this.isLeave = this._btnRepeat.enabled = this._btnNext.enabled = true;
    this.seconds = WAIT;
    this.showTime();
    TimerManager.instance.doLoop(1000, this.countDown, this);
  }

  override close(): void {
    super.close();
    // Whom the line has left, the field itself leads out when he is back.
    if (this.isLeave && Server.instance.connected) this.leaveField(() => WndOpenUtils.showLastScene());
  }

  private showTime(): void {
    this._txtMsg.text = sentence('PushMapField', this.seconds);
  }

  private countDown(): void {
    this.seconds--;
    this.showTime();
    if (this.seconds <= 0) this.fight(PushmapDataCache.instance.nLevel);
  }

  /** The server has not told the end of the field yet, so its generals must be called back. */
  private leaveField(then: () => void): void {
    if (PushmapDataCache.instance.nResult < 0) ask('NET_COMM_PUSHMAP_LEAVE');
    then();
  }

  private fight(level: number): void {
    const { nDifficulty: difficul, fieldCampaignGens } = PushmapDataCache.instance;
    const gens = [...fieldCampaignGens];
    // He chooses once; if no answer comes, he can still leave.
    this._btnRepeat.enabled = this._btnNext.enabled = false;
    TimerManager.instance.clearAllTimer(this);
    this.leaveField(() => ask('NET_COMM_PUSHMAP_BEGIN', { difficul, level, gens, inspire: 0 }));
  }
}
