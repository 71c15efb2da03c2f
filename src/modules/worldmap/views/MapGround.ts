import { UserInfoModel } from '../../../models/UserInfoModel';
import { DisplayObject, type Point } from '../../../platform/display/DisplayObject';
import { resources } from '../../../platform/resources';
import { pointToRhombus } from '../projection';
import { cellKey } from '../shores';
import { WorldmapDataCache } from '../WorldmapDataCache';
import { covers, paintCover, paintRoads, WATER } from './landscape';

/** The ground of one cell: where its picture stands, and which it is. */
export interface Ground {
  readonly x: number;
  readonly y: number;
  /** Its cell, counted from the centre of the map. */
  readonly place: Point;
  source: string;
  /** The kind of ground, which it shares with its neighbours; 0 beyond the map. */
  kind: number;
  /** Roads lead there. */
  town: boolean;
}

const SIZE = WorldmapDataCache.CELL_WIDTH;
const { CELL_WIDTH_HALF, CELL_HEIGHT_HALF, SCREEN_WIDTH, SCREEN_HEIGHT } = WorldmapDataCache;
/** From a picture's corner to the middle of its cell. */
const [TO_MIDDLE_X, TO_MIDDLE_Y] = [CELL_WIDTH_HALF, CELL_WIDTH_HALF + CELL_HEIGHT_HALF];
const SILK = 'map_silk';
/** How much is painted beyond each edge of the view. */
const [BESIDE, ABOVE] = [320, 200];
const MAX_SCALE = 2;

/**
 * The ground of the whole map on one canvas, which is painted in a twentieth of the time that an element for each cell
 * takes. It covers the view and what lies around it, and follows when the map is moved further.
 */
export class MapGround extends DisplayObject {
  declare readonly element: HTMLCanvasElement;
  /** In plain memory it is painted into the map like any picture; otherwise it is copied for every frame in which the map moves. */
  private readonly context = this.element.getContext('2d', { alpha: false, willReadFrequently: true })!;
  private readonly cells: Ground[] = [];
  private readonly byPlace = new Map<number, Ground>();
  private readonly sprites = new Map<string, HTMLCanvasElement>();
  /** Pixels of the canvas for each unit. */
  private scale = 0;
  private viewX = 0;
  private viewY = 0;

  constructor() {
    super('canvas');
    this.x = this.y = 0;
    // Unpainted it would be a black sheet over the map.
    this.visible = false;
  }

  /** Cells are painted in the order in which they were added. */
  addCell(x: number, y: number): Ground {
    const place = pointToRhombus(x - SCREEN_WIDTH + TO_MIDDLE_X, y - SCREEN_HEIGHT + TO_MIDDLE_Y);
    const cell = { x, y, place, source: '', kind: 0, town: false };
    this.cells.push(cell);
    this.byPlace.set(cellKey(place.x, place.y), cell);
    return cell;
  }

  /** The cells so near to the centre. */
  near(x: number, y: number): Ground[] {
    const [middleX, middleY] = [SCREEN_WIDTH + 512, SCREEN_HEIGHT + 384];
    return this.cells.filter((cell) => Math.abs(cell.x - middleX) < x && Math.abs(cell.y - middleY) < y);
  }

  /** The kind of ground of a cell, counted from the centre. */
  kindAt(x: number, y: number): number {
    return this.byPlace.get(cellKey(x, y))?.kind ?? 0;
  }

  /** The view now begins here. */
  follow(x: number, y: number): void {
    this.viewX = x;
    this.viewY = y;
    if (Math.abs(x - BESIDE - this.x) > BESIDE || Math.abs(y - ABOVE - this.y) > ABOVE) this.paint();
  }

  /** The stage may have another size. */
  fit(): void {
    const { stage, element } = this;
    if (!stage) return;
    const [width, height] = [stage.stageWidth + 2 * BESIDE, stage.stageHeight + 2 * ABOVE];
    const scale = Math.min(stage.density, MAX_SCALE);
    if (scale === this.scale && width === this.width && height === this.height) return;
    Object.assign(this, { width, height, scale });
    element.width = Math.ceil(width * scale);
    element.height = Math.ceil(height * scale);
    this.sprites.clear();
    this.paint();
  }

  paint(): void {
    // Before the first reply there is nothing to paint.
    if (!this.scale || !this.cells.some(({ source }) => source)) return;
    const { context, scale } = this;
    const x = (this.x = this.viewX - BESIDE);
    const y = (this.y = this.viewY - ABOVE);
    const missing = new Set<string>();
    this.paintSilk(missing);
    this.paintCovers();
    for (const piece of this.pieces()) {
      const [left, top] = [piece.x - x, piece.y - y];
      const sprite = this.spriteOf(piece.source, SIZE, missing);
      if (sprite) context.drawImage(sprite, Math.round(left * scale), Math.round(top * scale));
    }
    if (!missing.has(SILK)) this.visible = true;
    if (missing.size) void this.load([...missing]);
  }

  /** The cells whose pictures reach into the canvas, or come so near to it. */
  private within(distance: number): Ground[] {
    const { x, y, width, height } = this;
    return this.cells.filter((cell) => cell.x > x - SIZE - distance && cell.x < x + width + distance && cell.y > y - SIZE - distance && cell.y < y + height + distance);
  }

  /** Waters, woods, deserts: each is one piece, however many cells it covers. */
  private paintCovers(): void {
    const { context, scale, x, y } = this;
    const { nXCenter, nYCenter } = UserInfoModel;
    context.setTransform(scale, 0, 0, scale, -x * scale, -y * scale);
    const middleOf = (cell: Point): Point => {
      const [dx, dy] = [cell.x - nXCenter, cell.y - nYCenter];
      return { x: SCREEN_WIDTH + 576 + CELL_WIDTH_HALF * (dx + dy), y: SCREEN_HEIGHT + 480 + CELL_HEIGHT_HALF * (dx - dy) };
    };
    const absolute = ({ place }: Ground): Point => ({ x: place.x + nXCenter, y: place.y + nYCenter });
    // Where a lake is cut off beyond the canvas, no shore may be seen.
    const ground = this.within(2 * SIZE);
    for (const [kinds, paint] of covers) {
      if (kinds.includes(WATER)) paintRoads(context, this.cells.filter(({ town }) => town).map(absolute), middleOf);
      const cells = ground.filter(({ kind }) => kinds.includes(kind)).map(({ place }) => cellKey(place.x + nXCenter, place.y + nYCenter));
      paintCover(context, new Set(cells), middleOf, paint);
    }
    context.resetTransform();
  }

  /** The pictures of all cells, and of what grows over the edge between two of one kind and over the corner where four of them meet, from the back to the front. */
  private pieces(): Pick<Ground, 'x' | 'y' | 'source'>[] {
    const cells = this.within(CELL_WIDTH_HALF).filter(({ source }) => source);
    const pieces: Pick<Ground, 'x' | 'y' | 'source'>[] = [...cells];
    for (const { x, y, kind, place, source } of cells) {
      const joint = `${source}_joint`;
      if (!resources.knows(joint)) continue;
      const joins = (across: number, up: number): boolean => {
        const neighbour = this.byPlace.get(cellKey(place.x + across, place.y + up));
        return neighbour?.kind === kind && resources.knows(`${neighbour.source}_joint`);
      };
      const [below, above] = [joins(1, 0), joins(0, 1)];
      if (below) pieces.push({ x: x + CELL_WIDTH_HALF / 2, y: y + CELL_HEIGHT_HALF / 2, source: joint });
      if (above) pieces.push({ x: x + CELL_WIDTH_HALF / 2, y: y - CELL_HEIGHT_HALF / 2, source: joint });
      if (below && above && joins(1, 1)) pieces.push({ x: x + CELL_WIDTH_HALF, y, source: joint });
    }
    return pieces.sort((a, b) => a.y - b.y);
  }

  /** The stains of the silk belong to the land, and move with it. */
  private paintSilk(missing: Set<string>): void {
    const { context, scale, element } = this;
    const size = resources.sizeOf(SILK)?.width ?? 0;
    const silk = size && this.spriteOf(SILK, size, missing);
    if (!silk) return;
    const { nXCenter, nYCenter } = UserInfoModel;
    const start = (place: number): number => -((((place % size) + size) % size) * scale);
    const fromX = start(this.x + CELL_WIDTH_HALF * (nXCenter + nYCenter));
    const fromY = start(this.y + CELL_HEIGHT_HALF * (nXCenter - nYCenter));
    for (let x = fromX; x < element.width; x += silk.width) for (let y = fromY; y < element.height; y += silk.height) context.drawImage(silk, Math.round(x), Math.round(y));
  }

  /** A picture as pixels of the right size: the browser would draw its lines anew for every cell. */
  private spriteOf(name: string, size: number, missing: Set<string>): HTMLCanvasElement | undefined {
    const known = this.sprites.get(name);
    const image = known ?? resources.get<HTMLImageElement>(name);
    if (known || !image) {
      if (!image) missing.add(name);
      return known;
    }
    const sprite = document.createElement('canvas');
    sprite.width = sprite.height = Math.round(size * this.scale);
    sprite.getContext('2d', { willReadFrequently: true })!.drawImage(image, 0, 0, sprite.width, sprite.height);
    this.sprites.set(name, sprite);
    return sprite;
  }

  private async load(names: string[]): Promise<void> {
    const loaded = await Promise.all(names.map((name) => resources.load(name)));
    if (loaded.some(Boolean)) this.paint();
    this.visible = true;
  }
}
