import { UserInfoModel } from '../../../models/UserInfoModel';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { resources } from '../../../platform/resources';
import { WorldmapDataCache } from '../WorldmapDataCache';

/** The ground of one cell: where its picture stands, and which it is. */
export interface Ground {
  readonly x: number;
  readonly y: number;
  source: string;
}

const SIZE = WorldmapDataCache.CELL_WIDTH;
const SILK = 'map_silk';
/** How much is painted beyond each edge of the view. */
const [BESIDE, ABOVE] = [500, 300];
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
  private readonly sprites = new Map<string, HTMLCanvasElement>();
  /** Pixels of the canvas for each unit. */
  private scale = 0;
  private viewX = 0;
  private viewY = 0;

  constructor() {
    super('canvas');
  }

  /** Cells are painted in the order in which they were added. */
  addCell(x: number, y: number): Ground {
    const cell = { x, y, source: '' };
    this.cells.push(cell);
    return cell;
  }

  /** The view now begins here. */
  follow(x: number, y: number): void {
    this.viewX = x;
    this.viewY = y;
    if (Math.abs(x - BESIDE - this.x) > BESIDE || Math.abs(y - ABOVE - this.y) > ABOVE) this.paint();
  }

  /** To be called once on a stage of another size. */
  fit(): void {
    const { stage, element } = this;
    if (!stage) return;
    this.width = stage.stageWidth + 2 * BESIDE;
    this.height = stage.stageHeight + 2 * ABOVE;
    const box = element.getBoundingClientRect();
    this.scale = Math.min((Math.max(box.width, box.height) / this.width) * devicePixelRatio, MAX_SCALE);
    element.width = Math.ceil(this.width * this.scale);
    element.height = Math.ceil(this.height * this.scale);
    this.sprites.clear();
    this.paint();
  }

  paint(): void {
    const { context, scale, width, height } = this;
    if (!scale) return;
    const x = (this.x = this.viewX - BESIDE);
    const y = (this.y = this.viewY - ABOVE);
    const missing = new Set<string>();
    this.paintSilk(missing);
    for (const cell of this.cells) {
      const [left, top] = [cell.x - x, cell.y - y];
      if (!cell.source || left <= -SIZE || left >= width || top <= -SIZE || top >= height) continue;
      const sprite = this.spriteOf(cell.source, SIZE, missing);
      if (sprite) context.drawImage(sprite, Math.round(left * scale), Math.round(top * scale));
    }
    if (missing.size) void this.load([...missing]);
  }

  /** The stains of the silk belong to the land, and move with it. */
  private paintSilk(missing: Set<string>): void {
    const { context, scale, element } = this;
    const size = resources.sizeOf(SILK)?.width ?? 0;
    const silk = size && this.spriteOf(SILK, size, missing);
    if (!silk) return;
    const { nXCenter, nYCenter } = UserInfoModel;
    const { CELL_WIDTH_HALF, CELL_HEIGHT_HALF } = WorldmapDataCache;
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
    sprite.getContext('2d')!.drawImage(image, 0, 0, sprite.width, sprite.height);
    this.sprites.set(name, sprite);
    return sprite;
  }

  private async load(names: string[]): Promise<void> {
    const loaded = await Promise.all(names.map((name) => resources.load(name)));
    if (loaded.some(Boolean)) this.paint();
  }
}
