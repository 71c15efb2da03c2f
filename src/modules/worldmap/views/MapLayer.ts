import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import { CellData } from '../../../models/CellData';
import { MapModel } from '../../../models/MapModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { DisplayObject, type Point } from '../../../platform/display/DisplayObject';
import type { TouchPoint } from '../../../platform/display/events';
import { whenIdle } from '../../../platform/frames';
import { Tween } from '../../../platform/tween';
import { CellDictModel } from '../CellDictModel';
import { cellOn, isOnMap, isPlacing, mapBounds, readCell, touchCell, type CellRecord } from '../cells';
import { inFrontOf, matrixToRhombus, pointToRhombus, rhombusToTopleft } from '../projection';
import { WorldmapDataCache } from '../WorldmapDataCache';
import { WorldmapEventType } from '../WorldmapEventType';
import { AutowarLayer } from './AutowarLayer';
import { MapGround } from './MapGround';
import { MapLife } from './MapLife';
import { WorldmapArrowContainter } from './WorldmapArrowContainter';
import { WorldmapCell } from './WorldmapCell';
import { WorldMapEffContainer } from './WorldMapEffContainer';

/** A centre that a throw has asked for, and by how many cells it takes the map's way over. */
interface Asked {
  x: number;
  y: number;
  across: number;
  down: number;
}

type LordNews = { nXpos: number; nYpos: number; nLordsName: string }
  & Pick<CellRecord, 'nLordsUid' | 'nLordsFlagName' | 'nLordsFlagColor' | 'nLordsFlagPic'>;

const placeKey = (x: number, y: number): string => `${x},${y}`;
const { SCREEN_WIDTH, SCREEN_HEIGHT, CELL_WIDTH, CELL_HEIGHT, CELL_COL, CELL_ROW } = WorldmapDataCache;
/** The middle of the centre cell, and where it is shown. */
const [CENTRE_X, CENTRE_Y, MIDDLE_Y] = [576, 480, 290];
/** Milliseconds in which nobody drags the map yet. */
const WELCOME = 1500;
/** So many places are filled in one idle moment. */
const AT_ONCE = 40;
const MAX_THROW = 1300;
const FOLLOWED = ['move', 'end', 'cancel'] as const;

const clamp = (value: number, low: number, high: number): number => Math.min(high, Math.max(low, value));
/** The nearest whole number; between two, as exactly as many small steps lead there, the one nearer to 0. */
const nearest = (value: number): number => Math.sign(value) * Math.ceil(Math.abs(value) - 0.500001) || 0;

/** The map under the player's fingers: a fixed set of cells round a centre, which show what the server tells of them. */
export class MapLayer extends DisplayObject {
  protected static override readonly css: string = 'd map';

  /** Holds all that moves with the map; it is larger than the view on every side. */
  private readonly veil = this.addChild(new DisplayObject());
  readonly gridVeilLayer = this.veil.addChild(new MapGround());
  /** Below the cities, so that it hides no name. */
  private readonly widArrows = this.over(new WorldmapArrowContainter());
  private readonly life = this.veil.addChild(new MapLife(this.gridVeilLayer));
  readonly ringLayer = this.sheet('map-rings');
  /** What stands on the ground hides whatever stands behind it, so all of it shares one order by rows. */
  private readonly standing = this.sheet('map-standing');
  readonly uiKingCityLayer = this.sheet('', this.standing);
  readonly uiMarvelLayer = this.sheet('', this.standing);
  readonly cityVeilLayer = this.sheet('', this.standing);
  readonly uiBigPetLayer = this.sheet('', this.standing);
  readonly uiFlagLayer = this.sheet('map-flags');
  readonly uiFlagTxtLayer = this.sheet('map-letters');
  readonly txtLayer = this.sheet('map-names');
  readonly uiEffectLayer = this.sheet();
  private readonly autowarLayer = this.over(new AutowarLayer());
  private readonly widPassenger = this.over(new WorldMapEffContainer());
  private readonly cityArround = new Map<CellData, WorldmapCell>();

  private isFilled = false;
  /** What can wait. */
  private later: (() => void)[] = [];
  private isInRoll = false;
  /** How much of a throw is done, from 0 to 1, and all its way. */
  private _rolled = 0;
  private rollX = 0;
  private rollY = 0;
  /** The finger on the map, where it came down and where it was last. */
  private finger?: number;
  private downX = 0;
  private downY = 0;
  private lastX = 0;
  private lastY = 0;
  /** The way of the last touch. */
  private moveSetX = 0;
  private moveSetY = 0;
  private asked: Asked[] = [];
  /** The centre round which the cells stand. */
  private centre = '';
  /** What the replies since the last whole one told. */
  private readonly _arrLastMap = new Map<string, CellRecord>();

  constructor() {
    super();
    this.veil.look = 'map-veil';
    Object.assign(this.veil, { width: 3 * SCREEN_WIDTH, height: 3 * SCREEN_HEIGHT, x: -SCREEN_WIDTH, y: -SCREEN_HEIGHT, moving: true });
    this.veil.touchEnabled = true;
    this.veil.touchChildren = false;
    this.veil.on('begin', this.onFinger, this).on('tap', this.cellClick, this);
    this.buildGrid();
    for (const event of [WorldmapEventType.NET_COMM_MAPDATA_REQUEST, WorldmapEventType.NET_COMM_MAPMOVE_REQUEST]) listen(this, event, this.halt);
    const { NET_COMM_WAR_TASK_ARMTYPE_REPLAY, NET_COMM_EVENTWITHDRAW_REPLAY, MSG_CAMPAIGN_REFRESH, MSG_CAMPAIGN_END } = WorldmapEventType;
    for (const event of [NET_COMM_WAR_TASK_ARMTYPE_REPLAY, NET_COMM_EVENTWITHDRAW_REPLAY, MSG_CAMPAIGN_REFRESH, MSG_CAMPAIGN_END]) listen(this, event, () => this.updateMarches());
  }

  private sheet(look = '', parent = this.veil): DisplayObject {
    const layer = parent.addChild(new DisplayObject());
    if (look) layer.look = look;
    return layer;
  }

  /** A layer that counts from the corner of the view. */
  private over<T extends DisplayObject>(layer: T): T {
    layer.x = SCREEN_WIDTH;
    layer.y = SCREEN_HEIGHT;
    return this.veil.addChild(layer);
  }

  private buildGrid(): void {
    for (let row = -CELL_ROW; row < 2 * CELL_ROW; row++) {
      for (let column = -CELL_COL - 4; column <= 2 * CELL_COL + 2; column++) {
        const { x, y } = matrixToRhombus(row, column);
        const place = rhombusToTopleft(x, y);
        const cell = (CellDictModel.dictCell[`${x},${y}`] = new CellData(x, y));
        this.cityArround.set(cell, new WorldmapCell(this, place.x + SCREEN_WIDTH, place.y + SCREEN_HEIGHT - CELL_HEIGHT));
      }
    }
  }

  // --- touch

  private onFinger(e: TouchPoint): void {
    const stage = this.stage!;
    if (e.type === 'begin') {
      if (this.finger !== undefined) return;
      // A finger stops a map that rolls, which is no touch on a cell.
      if (this.isInRoll) {
        this.halt();
        this.stopMove();
      } else this.moveSetX = this.moveSetY = 0;
      this.finger = e.touchId;
      this.downX = this.lastX = e.stageX;
      this.downY = this.lastY = e.stageY;
      for (const type of FOLLOWED) stage.on(type, this.onFinger, this);
      return;
    }
    if (e.touchId !== this.finger) return;
    this.move(e.stageX - this.lastX, e.stageY - this.lastY);
    this.lastX = e.stageX;
    this.lastY = e.stageY;
    if (e.type === 'move') return;

    for (const type of FOLLOWED) stage.off(type, this.onFinger, this);
    this.finger = undefined;
    const [x, y] = [e.stageX - this.downX, e.stageY - this.downY];
    if (!Math.trunc(x) && !Math.trunc(y)) return;
    this.moveSetX = x;
    this.moveSetY = y;
    this.roll(clamp(2 * x, -MAX_THROW, MAX_THROW) - x, y);
  }

  private move(x: number, y: number): void {
    this.veil.x += x;
    this.veil.y += y;
    this.gridVeilLayer.follow(-this.veil.x - this.x, -this.veil.y - this.y);
  }

  /** After the finger has left it, the map goes on as far again. */
  private roll(x: number, y: number): void {
    this.isInRoll = true;
    this.rollX = x;
    this.rollY = y;
    this._rolled = 0;
    const seconds = 0.01 * Math.sqrt(Math.abs(x) + Math.abs(y));
    Tween.to(this as MapLayer, Math.min(seconds, 0.5), { rolled: 1 }, { onComplete: () => this.endMove() });
  }

  get rolled(): number {
    return this._rolled;
  }

  /** Step by step, since a reply may put the map back on its way. */
  set rolled(share: number) {
    this.move((share - this._rolled) * this.rollX, (share - this._rolled) * this.rollY);
    this._rolled = share;
  }

  private endMove(): void {
    this.isInRoll = false;
    this.stopMove();
  }

  /** Whoever goes elsewhere while the map still rolls stays there. */
  private halt(): void {
    Tween.kill(this);
    this.isInRoll = false;
  }

  /** Asks for the cells round the one that is now in the middle. */
  private stopMove(): void {
    const { across, down } = this.shifted;
    const { min, max } = mapBounds();
    const x = clamp(UserInfoModel.nXCenter - across - down, min, max);
    const y = clamp(UserInfoModel.nYCenter - across + down, min, max);
    this.asked.push({ x, y, across, down });
    ask('NET_COMM_MAPDATA', { xPos: x, yPos: y });
  }

  /** By how many whole cells the map has been moved from its place. */
  private get shifted(): { across: number; down: number } {
    return { across: nearest((this.veil.x + SCREEN_WIDTH) / CELL_WIDTH), down: nearest((this.veil.y + SCREEN_HEIGHT) / CELL_HEIGHT) };
  }

  /**
   * The cells stand round a new centre: the map goes back by as much as that centre has taken over, under a finger and
   * in a throw as well. Only the reply to a throw leaves the way of a later throw alone. What is told
   * anew of the same place moves nothing that is on its way, nor what waits for the reply to a throw.
   */
  private fallBack(): void {
    const { nXCenter, nYCenter } = UserInfoModel;
    const reply = this.asked.findIndex(({ x, y }) => x === nXCenter && y === nYCenter);
    const stays = this.centre === placeKey(nXCenter, nYCenter);
    this.centre = placeKey(nXCenter, nYCenter);
    if (reply < 0 && stays && (this.isInRoll || this.finger !== undefined || this.asked.length)) return;
    const { across, down } = this.asked[reply] ?? this.shifted;
    this.move(-across * CELL_WIDTH, -down * CELL_HEIGHT);
    this.asked = reply < 0 ? [] : this.asked.slice(reply + 1).map((a) => ({ ...a, across: a.across - across, down: a.down - down }));
  }

  private cellClick(e: TouchPoint): void {
    if (Math.trunc(this.moveSetX) || Math.trunc(this.moveSetY)) return;
    const { x, y } = this.globalToLocal(e.stageX, e.stageY);
    const cell = this.cellAt(x - this.veil.x - SCREEN_WIDTH, y - this.veil.y - SCREEN_HEIGHT);
    if (cell && isOnMap(cell)) touchCell(cell);
  }

  /** Whoever touches the roofs of a town means the town, not the field behind them; but a wonder is placed on the very field. */
  private cellAt(px: number, py: number): CellData | undefined {
    const known = ({ x, y }: Point): CellData | undefined => CellDictModel.dictCell[placeKey(x, y)];
    const cell = known(pointToRhombus(px, py));
    if (!cell || cell.rises || isPlacing()) return cell;
    return inFrontOf(px, py).map(known).find((town) => town?.rises) ?? cell;
  }

  // --- what the server tells

  /** The line was lost: what had been asked for gets no reply any more. */
  forgetThrows(): void {
    this.asked = [];
  }

  /** Forgets what earlier replies told: the next one tells of the whole view. */
  forgetMap(): void {
    this._arrLastMap.clear();
  }

  updateMap({ arrayCell }: { arrayCell: readonly CellRecord[] }): void {
    MapModel.instance.clearSites();
    for (const cell of this.cityArround.keys()) {
      cell.clear();
      cell.xPos = cell.x + UserInfoModel.nXCenter;
      cell.yPos = cell.y + UserInfoModel.nYCenter;
    }
    for (const record of arrayCell) this._arrLastMap.set(placeKey(record.xPos, record.yPos), record);
    for (const [place, record] of this._arrLastMap) {
      const cell = cellOn(record.xPos, record.yPos);
      if (cell) readCell(cell, record);
      else this._arrLastMap.delete(place);
    }
    this.fallBack();
    this.autowarLayer.follow();
    this.updateMarches();
    this.fillArround();
  }

  /** A map that is hidden behind another scene draws no marches: they would go on walking there. */
  private updateMarches(): void {
    if (!this.parent?.visible) return;
    this.widPassenger.updatePassengers();
    this.widArrows.updatePassengers();
  }

  fillArround(): void {
    this.later = [];
    for (const [cell, view] of this.cityArround) {
      if (!isOnMap(cell)) view.setOutSide();
      else if (this.isFilled || view.isInView) view.setData(cell);
      else {
        view.layGround(cell);
        this.later.push(() => view.build(cell));
      }
    }
    if (this.later.length) void this.fillLater();
    this.isFilled = true;
    this.gridVeilLayer.paint();
    this.life.refresh();
  }

  /** The player waits for the first view of the map; what stands beyond it comes while he is welcomed. */
  private async fillLater(): Promise<void> {
    await new Promise((done) => setTimeout(done, WELCOME));
    while (this.later.length) {
      await whenIdle();
      for (const build of this.later.splice(0, AT_ONCE)) build();
    }
  }

  /** The stage has another size: the centre cell, which lies low in the view that all is reckoned from, stays in the middle of what the bars leave free. */
  fit(): void {
    this.x = Math.round(this.stage!.stageWidth / 2 - CENTRE_X);
    this.y = MIDDLE_Y - CENTRE_Y;
    this.move(0, 0);
    this.gridVeilLayer.fit();
  }

  dispose(): void {
    this.later = [];
    for (const view of this.cityArround.values()) view.dispose();
    this.widPassenger.removeChildren();
    this.widArrows.clearAll();
  }

  /** Places change their lords, also for the next step of the map; an empty name means that nobody holds it any more. */
  updateLords(places: readonly LordNews[]): void {
    for (const { nXpos, nYpos, nLordsName, nLordsUid, nLordsFlagName, nLordsFlagColor, nLordsFlagPic } of places) {
      const record = this._arrLastMap.get(placeKey(nXpos, nYpos));
      const cell = cellOn(nXpos, nYpos);
      if (record && cell) readCell(cell, Object.assign(record, { nLordsName, nLordsUid, nLordsFlagName, nLordsFlagColor, nLordsFlagPic }));
    }
    this.fillArround();
  }
}
