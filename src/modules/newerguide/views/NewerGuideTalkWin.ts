import { NormalWnd } from '../../../core/NormalWnd';
import type { Label } from '../../../platform/controls/Label';
import { Language } from '../../../rules/Language';
import type { NewerGuideBaseVO } from '../NewerGuideBaseVO';
import { NewerGuideDataCache } from '../NewerGuideDataCache';

interface Talk {
  base?: NewerGuideBaseVO;
  callBack?: () => void;
  thisObj?: unknown;
}

/** What the guide has to say. A tap anywhere on it closes it. */
export class NewerGuideTalkWin extends NormalWnd<Talk> {
  declare _txtInfo: Label;

  protected override initView(): void {
    super.initView();
    this.on('tap', () => this.close());
  }

  protected override updateWindow({ base }: Talk): void {
    this._txtInfo.markup = NewerGuideDataCache.instance.isDoingGuideStep(8, 2) ? (Language.aq('lang20028') ?? '') : (base?.strSpeak ?? '');
  }

  override close(): void {
    const { callBack, thisObj } = this._data;
    this._data.callBack = undefined;
    super.close();
    callBack?.call(thisObj);
  }
}
