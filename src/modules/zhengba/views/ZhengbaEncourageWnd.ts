import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { rewardText } from '../reward';
import { ZhengbaDataCache } from '../ZhengbaDataCache';

/** What a city gives every day to each member of the alliance that holds it. */
export class ZhengbaEncourageWnd extends NormalWnd<{ id: number }> {
  declare txtContent: Label;
  declare city: Picture;
  declare btnEncourage: Button;
  declare btnQuit: Button;

  protected override initView(): void {
    super.initView();
    this._title!.text = sentence('Force_encourage1');
    this.btnEncourage.on('tap', () => ask('NET_COMM_FORCEENCOURAGE', { level: this.data.id }));
    this.btnQuit.on('tap', () => this.close());
  }

  protected override updateWindow({ id }: { id: number }): void {
    this.city.source = ZhengbaDataCache.instance.getForceImageById(id);
    this.txtContent.text = rewardText(Ini_Rules.ruleTaskForceDict[id]);
  }
}
