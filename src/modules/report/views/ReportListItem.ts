import { ask } from '../../../models/ask';
import type { Button, CheckBox } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { upright } from '../../../platform/markup';
import { TimeUtils } from '../../../models/TimeUtils';
import { cellAt } from '../../../rules/cells';
import { ReportDataCache } from '../ReportDataCache';

/** A report as both lists give it. */
export interface ReportEntry {
  nId: number;
  strName: string;
  strSrcPlayer: string;
  nSrcCityId: number;
  nTarCityId: number;
  nResult: number;
  time: number;
  nType: number;
  /** 1 once it was read. */
  nStatus?: number;
}

const WAR = 1;

/** A report on slips of bamboo: to be ticked, read, and watched if it tells of a battle. */
export class ReportListItem extends ItemRenderer<ReportEntry> {
  declare cover: Picture;
  declare kind: Picture;
  declare colName: Label;
  declare colSrc: Label;
  declare colTime: Label;
  declare btnBox: CheckBox;
  declare btnReport1: Button;
  declare btnReport2: Button;
  declare btnReport3: Button;

  protected override childrenCreated(): void {
    this.btnBox.on('change', this.tick, this);
    for (const part of [this.cover, this.btnReport1, this.btnReport2]) part.on('tap', this.read, this);
    this.btnReport3.on('tap', () => ask('NET_COMM_REPORTDETAIL3', { id: this.data.nId }));
  }

  protected override dataChanged(): void {
    const { nId, strName, strSrcPlayer, time, nType, nStatus, nResult } = this.data;
    const isRead = nStatus === 1;
    this.cover.source = isRead ? 'report_opened' : 'report_sealed';
    this.kind.source = `report_kind_${nType}`;
    this.colName.textFlow = upright(strName);
    this.btnBox.hint = strName;
    this.colName.textColor = { 1: 0xb61414, 3: 0x5bd4ff }[nResult] ?? 0xd7daca;
    this.colSrc.text = strSrcPlayer;
    this.colTime.text = TimeUtils.getTimeFormatShortBySecond(time);
    this.colName.bold = !isRead;
    this.btnReport1.included = nType !== WAR;
    this.btnReport2.included = this.btnReport3.included = nType === WAR;
    this.showTick(ReportDataCache.instance.selectedItems.includes(nId));
  }

  private showTick(ticked: boolean): void {
    this.btnBox.selected = ticked;
    this.element.classList.toggle('chosen', ticked);
  }

  private tick(): void {
    const cache = ReportDataCache.instance;
    cache.selectedItems = cache.selectedItems.filter((id) => id !== this.data.nId).concat(this.btnBox.selected ? this.data.nId : []);
    this.showTick(this.btnBox.selected);
  }

  private read(): void {
    const { nId, nSrcCityId, nTarCityId } = this.data;
    ReportDataCache.instance.tempSelectedData = { time: this.colTime.text, src: cellAt(nSrcCityId).join(), tar: cellAt(nTarCityId).join() };
    ask('NET_COMM_REPORTDETAIL', { id: nId });
  }
}
