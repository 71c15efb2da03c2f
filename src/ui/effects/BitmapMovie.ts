import { Label } from '../../platform/controls/Label';
import { DisplayObject } from '../../platform/display/DisplayObject';
import type { Stage } from '../../platform/display/Stage';
import { resources } from '../../platform/resources';
import { AnchorPointPosType } from './AnchorPointPosType';
import { BitmapMovieManager } from './BitmapMovieManager';

/** One picture of an animation: a whole picture, or a box on a sheet. */
export interface MovieFrame {
  source: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A whole sheet, moved behind a window as large as one picture. */
interface Reel {
  window: HTMLElement;
  movement: Animation;
}

/** A frame comes a little early rather than late: those of the screen are never spaced to the millisecond. */
const EARLY = 5;

/**
 * Shows one picture after the other, from a frame sheet or from a list of pictures. A sheet that plays for ever is moved
 * behind a window by the browser, which needs neither script nor paint for that.
 */
export class BitmapMovie extends DisplayObject {
  protected static override readonly css: string = 'd movie';

  /** Backwards; counted rounds never end then. */
  reverse = false;
  isRandom = false;
  private _frames: string | readonly string[] | null = null;
  private _datas: readonly MovieFrame[] | null = null;
  private _currentFrame = 0;
  private _anchorPointType: number;
  private _fps: number;
  private _playing = false;
  private _loopCount = 0;
  private _currRunNum = 0;
  private onEnd?: () => void;
  private lastStep = -Infinity;
  private shown?: MovieFrame;
  private reel?: Reel;
  private _label?: Label;
  private _bitmapOffx = 0;

  constructor(frames: string | readonly string[] | null = null, fps = 25, anchorPointType = AnchorPointPosType.TOP_LEFT) {
    super();
    this.touchChildren = false;
    this.x = this.y = 0;
    this._fps = fps;
    this._anchorPointType = anchorPointType;
    this.frames = frames;
  }

  /** The name of a frame sheet, which is loaded once the animation stands on the stage, or the names of single pictures. */
  get frames(): string | readonly string[] | null {
    return this._frames;
  }

  set frames(source: string | readonly string[] | null) {
    if (source === this._frames) return;
    this._frames = source;
    this._datas = typeof source === 'string' || !source?.length ? null : source.map(wholePicture);
    if (!this._datas) this._currentFrame = 0;
    this.refresh();
    if (this.stage) void this.load();
  }

  /** The pictures in order; none until the sheet is there. */
  get datas(): readonly MovieFrame[] | null {
    return this._datas;
  }

  get totalFrames(): number {
    return this._datas?.length ?? 0;
  }

  /** The number of the picture shown, from 1. */
  get currentFrame(): number {
    return this._currentFrame + 1;
  }

  /** Pictures a second. */
  get fps(): number {
    return this._fps;
  }

  set fps(value: number) {
    this._fps = value;
    this.configMotion();
  }

  /** Which point of the picture lies on the animation's position, of `AnchorPointPosType`. */
  get anchorPointType(): number {
    return this._anchorPointType;
  }

  set anchorPointType(type: number) {
    this._anchorPointType = type;
    this.setContentPos();
  }

  /** A text over the middle of the picture, made when it is first asked for. */
  get label(): Label {
    this._label ??= this.addChild(new Label());
    this.setContentPos();
    return this._label;
  }

  set bitmapOffx(value: number) {
    this._bitmapOffx = value;
    this.setContentPos();
  }

  /** Gives the text another width, if there is one. */
  setTxtScaleX(scale: number): void {
    if (this._label) this._label.scaleX = scale;
  }

  /** Without it enlarged pictures show their pixels. */
  get smoothing(): boolean {
    return !this.element.style.imageRendering;
  }

  set smoothing(on: boolean) {
    this.element.style.imageRendering = on ? '' : 'pixelated';
  }

  /** How often all pictures are shown; 0 for ever. At the end the last one stays and the callback is called. */
  setLoopCount(count: number, callback?: (...args: any[]) => void, params: readonly unknown[] = [], owner?: unknown): void {
    this._loopCount = count;
    this.onEnd = callback && (() => callback.apply(owner, [...params]));
    this.configMotion();
  }

  play(): void {
    this._playing = true;
    this._currRunNum = 1;
    this.configMotion();
  }

  stop(): void {
    this._playing = false;
    this.configMotion();
  }

  gotoAndPlay(frame: number): void {
    this.goto(frame - 1);
    this.play();
  }

  gotoAndStop(frame: number): void {
    this.goto(frame - 1);
    this.stop();
  }

  nextFrame(): void {
    this.goto(this._currentFrame + 1);
  }

  prevFrame(): void {
    this.goto(this._currentFrame - 1);
  }

  randomFrame(): void {
    this.goto(Math.floor(Math.random() * (this.totalFrames + 1)));
  }

  /** Stops it and forgets its pictures. */
  dispose(): void {
    this.stop();
    this.frames = null;
  }

  /** The moment of the next picture. */
  get nextStep(): number {
    return this.lastStep + 1000 / this._fps - EARLY;
  }

  onTicker(now: number): void {
    if (now < this.nextStep) return;
    // Animations of one pace change together: the browser has to paint anew only once for all of them.
    const interval = 1000 / this._fps;
    this.lastStep = Math.floor((now + EARLY) / interval) * interval;
    if (this.isRandom) this.randomFrame();
    else if (this.reverse) this.prevFrame();
    else this.nextFrame();
  }

  protected override enter(stage: Stage): void {
    super.enter(stage);
    void this.load();
    this.configMotion();
  }

  protected override leave(): void {
    super.leave();
    this.configMotion();
  }

  private async load(): Promise<void> {
    const source = this._frames;
    // Single pictures are shown as they come; fetched before their turn, they do not flicker.
    if (typeof source === 'object') source?.forEach((name) => void resources.load(name));
    if (typeof source !== 'string' || !source || this._datas) return;
    if (!resources.get(source) && !(await resources.load(source))) return;
    // Meanwhile it may have been given another sheet.
    if (source !== this._frames || this._datas) return;
    this._datas = framesOf(source);
    this.refresh();
  }

  private refresh(): void {
    this.goto(this._currentFrame);
    this.setContentPos();
    this.configMotion();
  }

  /** Off the stage only what will come to an end goes on, so that nobody waits in vain for it. */
  private configMotion(): void {
    const lives = this.stage || (this._loopCount > 0 && !this.reverse);
    const runs = !!(this._playing && this._fps && this._datas && lives);
    const isReel = runs && typeof this._frames === 'string' && !this._loopCount && !this.reverse && !this.isRandom;
    if (this.reel) this.unwind(this.reel);
    if (isReel) this.wind(this._frames as string);
    this.element.classList.toggle('playing', runs && !isReel);
    if (runs && !isReel) BitmapMovieManager.instance.registe(this);
    else BitmapMovieManager.instance.unRegiste(this);
  }

  private wind(sheet: string): void {
    this.show(undefined);
    const strip = document.createElement('div');
    const { width, height } = resources.sizeOf(sheet)!;
    Object.assign(strip.style, { width: `${width}px`, height: `${height}px`, backgroundImage: `url("${resources.urlOf(sheet)}")` });
    const steps = this._datas!.map(({ x, y }) => ({ transform: `translate(${-x}px,${-y}px)`, easing: 'steps(1)' }));
    // From the page's own beginning: those of one pace change together.
    const movement = strip.animate([...steps, steps[0]], { duration: (steps.length * 1000) / this._fps, iterations: Infinity });
    movement.startTime = 0;
    const window = document.createElement('div');
    window.className = 'film-strip';
    window.append(strip);
    this.element.insertBefore(window, this.element.firstChild);
    this.reel = { window, movement };
  }

  private unwind({ window, movement }: Reel): void {
    window.remove();
    movement.cancel();
    this.reel = undefined;
    this.show(this._datas?.[this._currentFrame]);
  }

  private goto(index: number): void {
    const total = this.totalFrames;
    this._currentFrame = index;
    if (total && index >= total) {
      this._currentFrame = 0;
      if (this._loopCount > 0 && this._currRunNum++ >= this._loopCount) {
        this.stop();
        if (this.onEnd) return this.onEnd();
      }
    } else if (total && index < 0) this._currentFrame = total - 1;
    this.show(this._datas?.[this._currentFrame]);
  }

  private show(frame: MovieFrame | undefined): void {
    if (frame === this.shown) return;
    const { style } = this.element;
    if (frame?.source !== this.shown?.source) {
      style.backgroundImage = frame ? `url("${resources.urlOf(frame.source)}")` : '';
      // A sheet has more pixels than units.
      style.backgroundSize = frame ? `${resources.sizeOf(frame.source)?.width ?? frame.width}px` : '';
    }
    if (frame) style.backgroundPosition = `${-frame.x}px ${-frame.y}px`;
    this.shown = frame;
  }

  private setContentPos(): void {
    const { width = 0, height = 0 } = this._datas?.[this._currentFrame] ?? {};
    const [x, y] = AnchorPointPosType.getAnchorPonumberByPosType(this._anchorPointType) ?? [0, 0];
    this.width = width;
    this.height = height;
    this.anchorOffsetX = width * x;
    this.anchorOffsetY = height * y;
    if (!this._label) return;
    this._label.x = this.anchorOffsetX;
    this._label.y = this.anchorOffsetY - height / 2 + this._bitmapOffx;
  }
}

function wholePicture(source: string): MovieFrame {
  const { width, height } = resources.sizeOf(source) ?? { width: 0, height: 0 };
  return { source, x: 0, y: 0, width, height };
}

function framesOf(sheet: string): MovieFrame[] {
  const size = resources.sizeOf(sheet);
  if (!size?.frames) return [wholePicture(sheet)];
  const [width, height, count] = size.frames;
  const row = Math.floor(size.width / width);
  return Array.from({ length: count }, (_, i) => ({ source: sheet, x: (i % row) * width, y: Math.floor(i / row) * height, width, height }));
}
