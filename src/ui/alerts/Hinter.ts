import { GlobalMessage } from '../../core/GlobalMessage';
import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import { StageManager } from '../../core/StageManager';
import { StringUtils } from '../../core/utils/StringUtils';
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { getTimer } from '../../platform/frames';
import { timeline, Tween, type Timeline } from '../../platform/tween';
import { GlobalConfig } from '../../rules/GlobalConfig';

export interface HintOptions {
  /** One of the colours of `Hinter`. */
  color?: number;
  /** A picture above the text. */
  picture?: string;
  /** Where the hint appears, and with which others it stacks; without it, in the middle of the view. */
  target?: DisplayObject;
  dx?: number;
  dy?: number;
  /** How far it rises, and in how many milliseconds. */
  rise?: number;
  duration?: number;
  /** Milliseconds that it stays. */
  stall?: number;
}

/** A window in which somebody speaks. */
interface Speaker {
  /** Where that begins, on the stage. */
  speechTop: number;
}

const FADE = 0.5;
const STALL = 1500;
const PICTURE_RISE = 70;
/** So many hints stand at one place; what comes beyond them joins the newest, which keeps so many lines. */
const MOST = 5;
const LINES = 10;
/** What is said again within a moment, as by ten draws at once, is counted. */
const MOMENT = 1000;
/** By these words a refusal is known that is the client's own: it stands on red ink, like those of the servers. */
const REFUSAL = new RegExp([
  '不足|不够|不能|不可|不符|不存在|不需要|容不下|无法|失败|错误|抱歉|没有|尚无|尚未|未能|已满|用尽|过期|上限|最高|最多|超过',
  '必[须需]|方可|才[能可会]|需要先|需要?一个|要消耗|请先|请(选择|输入|填写|正确)|再试|已经(使用|收藏|开启)',
].join('|'));
/** What begins with a success is none, whatever it goes on to say. */
const SUCCESS = /^恭喜|^爆出|^[^不没未，。！]*(成功|获得|得到)/;

/** A text, or a picture with one, that floats over the game for a moment. */
class HintLabel extends DisplayObject {
  protected static override readonly css: string = 'd hint';
  private born = 0;
  private said = '';
  private times = 1;
  private life?: Timeline;

  constructor(picture: string | undefined) {
    super();
    if (picture) this.addChild(new Picture()).source = picture;
  }

  write(text: string, color?: number): void {
    if (this.numChildren >= LINES) this.removeChildAt(0);
    const label = this.addChild(new Label());
    const refuses = GlobalMessage.getInstance().refuses || REFUSAL.test(text);
    if (color === Hinter.ERROR || color === Hinter.WARNING || (refuses && color !== Hinter.SUCCEE && !SUCCESS.test(text))) label.look = 'refusal';
    this.said = text;
    this.times = 1;
    this.born = getTimer();
    if (StringUtils.isTextFlow(text)) label.textFlow = StringUtils.getTextFlow(text);
    else label.text = text;
  }

  /** Whether this is what it has just said, and counts now. */
  repeats(text: string): boolean {
    if (text !== this.said || StringUtils.isTextFlow(text) || getTimer() - this.born > MOMENT) return false;
    (this.getChildAt(this.numChildren - 1) as Label).text = `${text} ×${++this.times}`;
    return true;
  }

  /** From now on it stays so many seconds, however long it has stood, and fades. */
  stay(seconds: number, gone: () => void): void {
    this.life?.kill();
    this.alpha = 1;
    this.life = timeline().wait(seconds).to(this as HintLabel, FADE, { alpha: 0 }).call(gone);
  }
}

/** Tells the player something in passing. Hints that follow each other at one place stack upwards. */
export class Hinter {
  static readonly SUCCEE = 0x00ff00;
  static readonly WARNING = 0xffff00;
  static readonly ERROR = 0xff0000;

  /** The hints on the screen by their target, the oldest first. */
  private static hints = new Map<DisplayObject | undefined, HintLabel[]>();

  static show(text: string, options: HintOptions = {}): void {
    if (!text) return;
    const { picture, dx = 0, dy = 0, duration = 200 } = options;
    const target = options.target?.stage ? options.target : undefined;
    const rise = picture ? PICTURE_RISE : (options.rise ?? 30);
    const stall = options.stall || Number(GlobalConfig.instance.getIniInfo('tipsTime')) || STALL;
    const others = this.hints.get(target) ?? [];
    const newest = others.at(-1);
    const repeated = !picture && newest?.repeats(text);
    const joins = repeated || (!picture && others.length >= MOST);
    const hint = joins ? newest! : new HintLabel(picture);
    if (!repeated) hint.write(text, options.color);
    hint.stay((duration + stall) / 1000, () => this.remove(hint, target));

    const layers = LayerManager.instance;
    if (!joins) {
      this.hints.set(target, [...others, hint]);
      const inReport = target === layers.getLayer(LayerType.FIGHT_REPORT) && !picture;
      layers.getLayer(inReport ? LayerType.FIGHT_REPORT : LayerType.EFFECT).addChild(hint);
    }
    const { stageWidth, gameViewSize } = StageManager.instance;
    // Nobody talks into a general's speech, or the chat: what is said meanwhile stands above it.
    const speaker = layers.getLayer(LayerType.WINDOW).children.findLast((view) => 'speechTop' in view) as Speaker | undefined;
    const anchor = target && !picture ? target.localToGlobal() : { x: stageWidth / 2, y: Math.min(speaker?.speechTop ?? Infinity, gameViewSize[1] / 2) };
    hint.x = Math.round(Math.min(Math.max(0, anchor.x + dx - hint.width / 2), stageWidth - hint.width));
    if (joins) return;
    // Above it they may lack room: no line leaves the screen.
    hint.y = Math.max(anchor.y + dy, rise + others.reduce((sum, { height }) => sum + height, 0));
    hint.moving = true;
    const seconds = duration / 1000;
    Tween.to(hint, seconds, { y: hint.y - rise });
    // The older ones make room: each comes to stand on the next newer one.
    let y = hint.y - rise;
    for (const other of others.toReversed()) Tween.to(other, seconds, { y: (y -= other.height) });
  }

  private static remove(hint: HintLabel, target: DisplayObject | undefined): void {
    hint.removeFromParent();
    const left = this.hints.get(target)!.filter((other) => other !== hint);
    if (left.length) this.hints.set(target, left);
    else this.hints.delete(target);
  }
}
