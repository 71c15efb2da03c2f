import type { Label } from '../../../platform/controls/Label';
import { TextSheet } from '../../../ui/controls/TextSheet';
import { FightingJson2Xml } from '../../fight/FightingJson2Xml';

interface WrittenReport {
  strContent: string;
  time?: string;
  /** Where it came from and where it happened. */
  src?: string;
  tar?: string;
  id?: number;
}

/** Its first blue text is red on this paper. */
const reportMarkup = (content: string): string => FightingJson2Xml.GetDetailStr(content.replaceAll("'", '"')).replace('0000FF', 'FF0000');

/** A report in words. */
export class ReportDetailWnd extends TextSheet<WrittenReport> {
  declare lblTime: Label;
  declare lblSrc: Label;
  declare lblTar: Label;

  protected override updateWindow({ strContent, time = '', src = '', tar = '' }: WrittenReport): void {
    this.taContent.markup = reportMarkup(strContent);
    this._scroller.scrollV = 0;
    this.lblTime.text = time;
    this.lblSrc.text = src;
    this.lblTar.text = tar;
  }
}
