import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { offerTurns } from '../../../ui/utils/Pages';
import type { MapPoint } from '../../worldmap/WorldmapEventType';
import { pageOf } from '../pages';
import type { ChartPiece } from './ChartPiece';

/** Places of the map in pages, beside the chart of the realm, which shows where the chosen one lies. */
export abstract class PlacesWnd<T> extends NormalWnd {
  declare chart: ChartPiece;
  declare btnPageUp: Button;
  declare btnPageDown: Button;
  declare lblPage: Label;
  declare _list: List<T>;
  protected abstract readonly pageSize: number;
  private totalPage = 0;
  /** From 1, and kept while the window is closed. */
  private currentPage = 0;

  protected abstract places(): readonly T[];
  protected abstract pointOf(place: T): MapPoint;

  protected override initView(): void {
    super.initView();
    this.btnPageUp.on('tap', () => this.turn(-1));
    this.btnPageDown.on('tap', () => this.turn(1));
    this._list.on('change', this.showChosen, this);
  }

  protected refreshList(): void {
    const looked = this._list.selectedItem;
    const { page, total, shown } = pageOf(this.places(), this.currentPage, this.pageSize);
    this.currentPage = page;
    this.totalPage = total;
    this.lblPage.text = `${page}/${total}`;
    offerTurns(this.btnPageUp, this.btnPageDown, page, total);
    this._list.dataProvider = shown;
    this._list.selectedIndex = Math.max(shown.indexOf(looked!), 0);
    this.chart.places = shown.map((place) => this.pointOf(place));
    this.showChosen();
  }

  private showChosen(): void {
    const { selectedItem } = this._list;
    this.chart.lookAt(selectedItem && this.pointOf(selectedItem));
  }

  private turn(step: number): void {
    if (this.currentPage + step < 1 || this.currentPage + step > this.totalPage) return;
    this.currentPage += step;
    this.refreshList();
  }
}
