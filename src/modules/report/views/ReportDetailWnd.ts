import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Scroller } from '../../../platform/controls/Scroller';
import { hint } from '../../../ui/alerts/hints';
import { FightingJson2Xml } from '../FightingJson2Xml';

interface WrittenReport {
  strContent: string;
  time?: string;
  /** Where it came from and where it happened. */
  src?: string;
  tar?: string;
  id?: number;
}

/** A touch that lasts as long copies the text, in milliseconds. */
const LONG = 500;

/** Blue names are red on this paper. */
export const reportMarkup = (content: string): string => FightingJson2Xml.GetDetailStr(content.replaceAll("'", '"')).replace('0000FF', 'FF0000');

/** A report in words. */
export class ReportDetailWnd extends NormalWnd<WrittenReport> {
  protected static override readonly css: string = 'd t c window unfolded';
  declare _scroller: Scroller;
  declare taContent: Label;
  declare lblTime: Label;
  declare lblSrc: Label;
  declare lblTar: Label;
  declare btnClose: Button;
  private touched = 0;

  protected override initView(): void {
    super.initView();
    this.btnClose.on('tap', () => this.close());
    this._scroller.on('begin', () => (this.touched = Date.now()));
    this._scroller.on('end', () => Date.now() - this.touched >= LONG && void this.copy());
  }

  protected override updateWindow({ strContent, time = '', src = '', tar = '' }: WrittenReport): void {
    this.taContent.markup = reportMarkup(strContent);
    this._scroller.scrollV = 0;
    Object.assign(this.lblTime, { text: time });
    Object.assign(this.lblSrc, { text: src });
    Object.assign(this.lblTar, { text: tar });
  }

  private async copy(): Promise<void> {
    await navigator.clipboard.writeText(this.taContent.text);
    hint('copy_text_success');
  }
}
