import { BaseTips } from '../../core/BaseTips';
import { StringUtils } from '../../core/utils/StringUtils';
import { Group } from '../../platform/controls/Group';
import { Label } from '../../platform/controls/Label';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { PictureFrame } from '../controls/PictureFrame';

/** What stands on top of a tip: a picture, a name, and what matters most. */
export interface TipHead {
  name: string;
  /** Behind the name, such as its level. */
  level?: string;
  /** The ink of the name. */
  ink?: string;
  picture?: string;
  /** Portraits are higher than wide. */
  portrait?: boolean;
  /** From 1, grey, to 5, gold: the colour of the tip's border. */
  quality?: number;
  lines?: TipLine[];
}

/** A line: what stands before its colon is the caption of what follows. */
export interface TipLine {
  /** Its name among the tip's parts. */
  part: string;
  text: string;
  /** For what the player must have: whether he does. Such a line has its value at the right edge. */
  met?: boolean;
  /** A passing addition to the value. */
  extra?: string;
  /** What stands at the right edge of a line that only tells. */
  more?: string;
  ink?: string;
  /** Sentences with markup, as long as they like. */
  prose?: boolean;
}

class TipRow extends DisplayObject {
  protected static override readonly css: string = 'd tip-fact';

  constructor({ part, text, met, extra, more, ink, prose }: TipLine) {
    super();
    this.element.dataset.part = part;
    const colon = prose ? 0 : text.indexOf('：') + 1;
    if (colon) this.write(text.slice(0, colon), 'cap');
    const label = this.write(text.slice(colon), `value ${ink ?? (met === undefined ? '' : met ? 'good' : 'lacking')}`.trim());
    if (prose) label.textFlow = StringUtils.getTextFlow(text);
    if (extra) this.write(extra, 'rare');
    if (more) this.write(more, colon === text.length ? 'more' : 'more cap');
    if (met !== undefined) this.look = 'demand';
    if (more || prose) this.look = 'whole-line';
  }

  private write(text: string, look: string): Label {
    const label = this.addChild(new Label());
    label.look = look;
    label.text = text;
    return label;
  }
}

/** The shape that most tips share: a head and blocks of lines, parted by hairlines. A tip only says which. */
export abstract class LinesTip<D> extends BaseTips<D> {
  protected static override readonly css: string = 'd c tip lines-tip';
  private grade = 0;

  /** A tip about something that is gone shows nothing. */
  override show(data: D): void {
    this.removeChildren();
    super.show(data);
    this.visible = this.numChildren > 0;
  }

  /** Shows these lines instead of the former; answers whether the player has all that they ask for. */
  protected fill(head: TipHead, ...blocks: (TipLine | DisplayObject)[][]): boolean {
    this.removeChildren();
    if (this.grade) this.element.classList.remove(`q${this.grade}`);
    this.grade = head.quality ?? 0;
    if (this.grade) this.look = `q${this.grade}`;
    this.addHead(head);
    for (const lines of blocks) {
      if (!lines.length) continue;
      const block = this.addChild(new Group());
      block.look = 'block';
      for (const line of lines) block.addChild(line instanceof DisplayObject ? line : new TipRow(line));
    }
    return blocks.flat().every((line) => line instanceof DisplayObject || line.met !== false);
  }

  private addHead({ name, level, ink = 'gold', picture, portrait, quality, lines = [] }: TipHead): void {
    const head = this.addChild(new Group());
    head.look = 'tip-head';
    if (picture) {
      const frame = head.addChild(new PictureFrame());
      if (portrait) frame.look = 'head';
      frame.quality = quality ?? 0;
      frame.source = picture;
    }
    const column = head.addChild(new Group());
    column.look = 'block';
    const title = column.addChild(new Label());
    title.look = `name ${ink}`;
    title.element.dataset.part = 'labName';
    title.textFlow = level ? [{ text: name }, { text: ` ${level}`, color: 0x99cc00 }] : [{ text: name }];
    for (const line of lines) column.addChild(new TipRow(line));
  }
}
