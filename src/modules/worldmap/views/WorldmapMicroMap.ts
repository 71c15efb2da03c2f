import { Scene } from '../../../core/Scene';
import { StageManager } from '../../../core/StageManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { ask } from '../../../models/ask';
import type { Button, CheckBox } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Shape } from '../../../platform/controls/Shape';
import type { TouchPoint } from '../../../platform/display/events';
import { sentence } from '../../../rules/LangPack2';
import type { ComboBox } from '../../../ui/controls/ComboBox';
import { mapBounds } from '../cells';
import { cellToOverview, overviewToCell, OVERVIEW_HEIGHT as HEIGHT, OVERVIEW_WIDTH as WIDTH } from '../projection';
import { WorldmapEventType, type MapPoint } from '../WorldmapEventType';
import { MicroMapCity } from './MicroMapCity';

/** So many cells from the pointer a place still feels it. */
const REACH = 20;
const FIRST_NPC = 4;
const NPC_KINDS = [['npc16', 6], ['npc17', 5], ['npc18', 4], ['da_jun', 7], ['npc24', 8], ['da_ying', 9], ['npc31', 10], ['npc74', 12], ['npc75', 13]] as const;

/** The whole map at a glance. A touch leads there. */
export class WorldmapMicroMap extends Scene {
  declare _diomondGroup: Group;
  declare diamond: Shape;
  declare btnClose: Button;
  declare showCity: CheckBox;
  declare mainCity: CheckBox;
  declare secondCity: CheckBox;
  declare allyCity: CheckBox;
  declare enemyCity: CheckBox;
  declare chkNpcCity: CheckBox;
  declare hideCityName: CheckBox;
  declare iconTouch: CheckBox;
  declare _combo: ComboBox<{ label: string; type: number }>;
  private cities: MicroMapCity[] = [];
  private lit?: MicroMapCity;

  /** Each has a box of its own; all kinds of enemies share one, and only the chosen kind is shown. */
  private get boxes(): CheckBox[] {
    return [this.mainCity, this.secondCity, this.allyCity, this.enemyCity, this.chkNpcCity];
  }

  protected override initView(): void {
    this.diamond.fill(0, 0.01).moveTo(0, HEIGHT / 2).lineTo(WIDTH / 2, 0).lineTo(WIDTH, HEIGHT / 2).lineTo(WIDTH / 2, HEIGHT).close();
    this.diamond.touchEnabled = true;
    this.diamond.on('tap', this.jump, this).on('hover', this.onHover, this).on('out', () => this.light(undefined));
    this._combo.dataProvider = NPC_KINDS.map(([key, type]) => ({ label: sentence(key), type }));
    this._combo.selectedIndex = 1;

    for (const box of [this.showCity, this.hideCityName, this.iconTouch, ...this.boxes]) box.selected = true;
    this.showCity.on('change', () => {
      for (const box of this.boxes) box.selected = this.showCity.selected;
      this.filterPlaces();
    });
    for (const control of [...this.boxes, this.hideCityName, this._combo]) control.on('change', this.filterPlaces, this);
    this.iconTouch.on('change', () => this.light(undefined));
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
    this.listen(WorldmapEventType.NET_COMM_MICROMAPINFO_REPLAY, (points) => this.draw(points));
  }

  protected override updateWindow(): void {
    ask('NET_COMM_MICROMAPINFO');
  }

  protected override $onResize(): void {
    super.$onResize();
    this.width = StageManager.instance.stageWidth;
  }

  /** Only what lies on the map that the player is looking at. The player's own cities come last, on top. */
  private draw(points: readonly MapPoint[]): void {
    const { min, max } = mapBounds();
    for (const city of this.cities) city.removeFromParent();
    this.cities = points
      .filter(({ x, y }) => Math.min(x, y) >= min && Math.max(x, y) <= max)
      .sort((a, b) => b.type - a.type)
      .map((point) => this._diomondGroup.addChild(new MicroMapCity(point, cellToOverview(point))));
    this.filterPlaces();
  }

  private filterPlaces(): void {
    this.light(undefined);
    const npc = this._combo.selectedItem?.type;
    this.chkNpcCity.hint = this._combo.selectedItem?.label ?? '';
    for (const city of this.cities) {
      const { type } = city.place;
      city.visible = this.boxes[Math.min(type, FIRST_NPC)].selected && (type < FIRST_NPC || type === npc);
      city.named = city.visible && this.hideCityName.selected;
    }
    // The player's own cities come first.
    const seen = this.cities.filter((city) => city.visible).reverse();
    seen.forEach((city, i) => city.writeAmong(seen, i));
  }

  private onHover(e: TouchPoint): void {
    if (!this.iconTouch.selected) return;
    const { x, y } = overviewToCell(e.localX, e.localY);
    const away = ({ place }: MicroMapCity): number[] => [Math.abs(place.x - x), Math.abs(place.y - y)];
    const near = this.cities.filter((city) => city.visible && Math.max(...away(city)) <= REACH);
    const sum = (city: MicroMapCity): number => away(city)[0] + away(city)[1];
    this.light(near.length ? near.reduce((best, city) => (sum(city) < sum(best) ? city : best)) : undefined);
  }

  private light(city: MicroMapCity | undefined): void {
    if (this.lit) this.lit.lit = false;
    this.lit = city;
    if (city) city.lit = true;
  }

  private jump(e: TouchPoint): void {
    const { x, y } = this.lit?.place ?? overviewToCell(e.localX, e.localY);
    WndOpenUtils.showLastScene();
    ask('NET_COMM_MAPDATA', { xPos: x, yPos: y });
  }
}
