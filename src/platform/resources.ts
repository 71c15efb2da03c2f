import { EventDispatcher } from './EventDispatcher';
import { whenIdle } from './frames';
import { Logger } from './Logger';

/** How a file is read. */
type ResourceKind = 'picture' | 'text' | 'json' | 'bytes' | 'blob';

export interface ResourceFile {
  url: string;
  kind: ResourceKind;
}

/** The list that the build writes of all that can be fetched by name. Where a file has changed, so has its address. */
export interface ResourceList {
  /** Pictures by their folder: width, height, the frames on a sheet (or 0), the file where it has another name. */
  pictures: Record<string, Record<string, readonly [width: number, height: number, frames?: Frames | 0, file?: string]>>;
  files: Record<string, ResourceFile>;
  /** What is loaded together. */
  groups: Record<string, string[]>;
}
export type Frames = readonly [width: number, height: number, count: number];

export interface Size {
  width: number;
  height: number;
  /** The frames of a sheet: they stand in rows as long as the sheet is wide. */
  frames?: Frames;
}

interface Entry extends ResourceFile {
  size?: Size;
}

export interface GroupProgress {
  group: string;
  loaded: number;
  total: number;
}

/**
 * Everything that the game fetches, by name. Groups report "groupProgress", "groupComplete" and "groupError"; an item
 * that does not come reports "itemError", is named in the log, and leaves the others alone.
 */
export class Resources extends EventDispatcher {
  /** How many loads run at once. */
  maxLoads = 5;
  private root = '';
  private query = '';
  private list: ResourceList = { pictures: {}, files: {}, groups: {} };
  /** What has been asked for, as it stands in the list: to file all of its thousands takes a phone long. */
  private entries = new Map<string, Entry | undefined>();
  private loaded = new Map<string, unknown>();
  private loading = new Map<string, Promise<unknown>>();
  private running = 0;
  private waiting: (() => void)[] = [];
  private missing = new Set<string>();
  private drawnSheets = new Map<string, string>();

  /** Goes into every address too: an operator who raises it has all files fetched anew. */
  set version(version: string) {
    this.query = `?v=${encodeURIComponent(version)}`;
  }

  configure(root: string, list: ResourceList): void {
    this.root = root;
    this.list = list;
    this.entries.clear();
  }

  private find(name: string): Entry | undefined {
    if (!this.entries.has(name)) this.entries.set(name, this.read(name));
    return this.entries.get(name);
  }

  private read(name: string): Entry | undefined {
    const { pictures, files } = this.list;
    if (Object.hasOwn(files, name)) return files[name];
    const folder = Object.keys(pictures).find((family) => Object.hasOwn(pictures[family], name));
    if (!folder) return undefined;
    const [width, height, frames, file] = pictures[folder][name];
    return { url: `pictures/${folder}/${file ?? `${name}.svg`}`, kind: 'picture', size: { width, height, frames: frames || undefined } };
  }

  /** The address of a file, or the empty text, which is reported, for a name that nobody knows. */
  urlOf(name: string): string {
    const drawn = this.drawnSheets.get(name);
    if (drawn) return drawn;
    const entry = this.find(name);
    if (!entry) this.reportMissing(name);
    return entry ? `${this.root}${entry.url}${this.query}` : '';
  }

  knows(name: string): boolean {
    return !!this.find(name);
  }

  /** The size at which a picture was drawn. */
  sizeOf(name: string): Size | undefined {
    return this.find(name)?.size;
  }

  /** Reports a file that is not to be had, once. */
  reportMissing(name: string): void {
    if (this.missing.has(name)) return;
    this.missing.add(name);
    Logger.error(`Missing resource: ${name}`);
    this.emit('itemError', name);
  }

  /** What has been loaded under a name, or nothing. */
  get<T>(name: string): T | undefined {
    return this.loaded.get(name) as T | undefined;
  }

  /** Loads one file; answers nothing if it does not come. */
  async load<T>(name: string): Promise<T | undefined> {
    if (this.loaded.has(name)) return this.get<T>(name);
    let load = this.loading.get(name);
    if (!load) {
      load = this.fetch(name).finally(() => this.loading.delete(name));
      this.loading.set(name, load);
    }
    return load as Promise<T | undefined>;
  }

  private async fetch(name: string): Promise<unknown> {
    const url = this.urlOf(name);
    if (!url) return undefined;
    if (this.running >= this.maxLoads) await new Promise<void>((start) => this.waiting.push(start));
    this.running++;
    try {
      let value = await readers[this.find(name)!.kind](url).finally(() => {
        this.running--;
        this.waiting.shift()?.();
      });
      if (this.sizeOf(name)?.frames) {
        const sheet = value as HTMLImageElement;
        const pixels = await drawOnce(sheet);
        this.drawnSheets.set(name, pixels ?? sheet.src);
        // The browser holds a whole document for a drawing, which nobody needs any more.
        if (pixels) value = pixels;
      }
      this.loaded.set(name, value);
      return value;
    } catch {
      Logger.fatal(`Url:${url} has failed to load`);
      this.emit('itemError', name);
      return undefined;
    }
  }

  getGroup(name: string): readonly string[] | undefined {
    return this.list.groups[name];
  }

  /** Loads a group. Its completion is reported each time it is asked for, since several may wait for the same one. */
  async loadGroup(name: string): Promise<boolean> {
    const items = this.getGroup(name);
    let loaded = 0;
    const report = async (item: string): Promise<boolean> => {
      const value = await this.load(item);
      this.emit('groupProgress', { group: name, loaded: ++loaded, total: items!.length } satisfies GroupProgress);
      // A picture that is missing leaves a gap, which keeps nobody from playing.
      return value !== undefined || !!this.sizeOf(item);
    };
    const whole = !!items && (await Promise.all(items.map(report))).every(Boolean);
    if (!whole) Logger.fatal(`Group:${name} has failed to load`);
    this.emit(whole ? 'groupComplete' : 'groupError', name);
    return whole;
  }

  /** Brings a group ahead of its time, a few files at once and in idle moments, so that what is waited for goes before it. */
  async loadAhead(name: string): Promise<void> {
    const items = [...(this.getGroup(name) ?? [])];
    const lane = async (): Promise<void> => {
      for (let item = items.shift(); item; item = items.shift()) {
        await whenIdle();
        await this.load(item);
      }
    };
    await Promise.all([lane(), lane(), lane()]);
  }

  isGroupLoaded(name: string): boolean {
    return !!this.getGroup(name)?.every((item) => this.loaded.has(item));
  }

  /** Forgets what a group has loaded. */
  release(group: string): void {
    for (const item of this.getGroup(group) ?? []) {
      this.loaded.delete(item);
      URL.revokeObjectURL(this.drawnSheets.get(item) ?? '');
      this.drawnSheets.delete(item);
    }
  }
}

/**
 * A frame sheet as pixels, twice as dense as the stage. A drawing is drawn anew wherever it is shown and whenever its
 * frame changes, which takes up to a millisecond for a soldier; his pixels take a hundredth of that. Where they are not to
 * be had, the drawing itself is shown.
 */
async function drawOnce(sheet: HTMLImageElement): Promise<string | undefined> {
  await whenIdle();
  if (!givesPixels()) return undefined;
  const canvas = document.createElement('canvas');
  canvas.width = sheet.naturalWidth * 2;
  canvas.height = sheet.naturalHeight * 2;
  canvas.getContext('2d')!.drawImage(sheet, 0, 0, canvas.width, canvas.height);
  const pixels = await new Promise<Blob | null>((done) => canvas.toBlob(done));
  // Safari keeps its memory until it is told.
  canvas.width = canvas.height = 0;
  return pixels ? URL.createObjectURL(pixels) : undefined;
}

/** Some browsers give noise for what was drawn, to hide their owner from trackers. He may allow it, or forbid it again, while he plays. */
function givesPixels(): boolean {
  const brush = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;
  brush.fillStyle = 'red';
  brush.fillRect(0, 0, 1, 1);
  const [red, green, blue] = brush.getImageData(0, 0, 1, 1).data;
  // Others change colours so little that nobody sees it.
  return red > 250 && green + blue < 10;
}

async function ask(url: string): Promise<Response> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${response.status}`);
  return response;
}

const bytes = async (url: string): Promise<ArrayBuffer> => (await ask(url)).arrayBuffer();

const readers: Record<ResourceKind, (url: string) => Promise<unknown>> = {
  picture: async (url) => {
    const image = new Image();
    image.src = url;
    await image.decode();
    return image;
  },
  text: async (url) => (await ask(url)).text(),
  json: async (url) => (await ask(url)).json(),
  bytes,
  // What only the browser itself will read costs the client nothing.
  blob: async (url) => (await ask(url)).blob(),
};

export const resources = new Resources();
