import type { Scroller } from '../../platform/controls/Scroller';
import { Component } from '../../platform/display/Component';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import type { TouchPoint } from '../../platform/display/events';

/** Scrolls by arrows, by a touch on its track, and by its thumb. A skin without arrows and track leaves the scroller's own bar. */
export class QuenlorVScrollBar extends Component {
  declare _upArrow?: DisplayObject;
  declare _downArrow?: DisplayObject;
  declare _track?: DisplayObject;
  declare thumb?: DisplayObject;
  /** How far a touch on an arrow scrolls. */
  arrowStep = 5;
  private scroller?: Scroller;
  /** Where the finger took hold of the thumb, and what was seen then. */
  private held = { y: 0, scrollV: 0 };

  /** The scroller that the bar moves. */
  set viewport(scroller: Scroller) {
    this.scroller?.off('scroll', this.draw, this);
    this.scroller = scroller.on('scroll', this.draw, this);
    if (this.created) this.draw();
  }

  protected override childrenCreated(): void {
    this._upArrow?.on('tap', () => this.scroll(-this.arrowStep));
    this._downArrow?.on('tap', () => this.scroll(this.arrowStep));
    this._track?.on('tap', ({ stageX, stageY }: TouchPoint) => {
      const { _track: track, thumb } = this;
      if (thumb) this.scroll((track!.globalToLocal(stageX, stageY).y - (thumb.y - track!.y)) * this.unitsPerStep);
    });
    this.thumb?.on('begin', this.onHold, this);
    if (this.thumb) this.thumb.visible = false;
    const resized = new ResizeObserver(() => this.draw());
    this.on('added', () => {
      for (const view of [this.scroller, this.scroller?.viewport]) if (view) resized.observe(view.element);
    });
    this.on('removed', () => {
      resized.disconnect();
      this.onRelease();
    });
  }

  private get isPlain(): boolean {
    return !this._upArrow && !this._downArrow && !this._track;
  }

  /** How much there is beyond what is seen. */
  private get rest(): number {
    return this.scroller ? Math.max(0, this.scroller.contentHeight - this.scroller.height) : 0;
  }

  /** How far the content moves while the thumb moves by one. */
  private get unitsPerStep(): number {
    return this.rest / ((this._track ?? this).height - this.thumb!.height);
  }

  private scroll(way: number): void {
    if (this.rest) this.scroller!.scrollV = Math.min(this.rest, Math.max(0, this.scroller!.scrollV + way));
  }

  private onHold({ stageX, stageY }: TouchPoint): void {
    if (!this.rest) return;
    this.held = { y: this.globalToLocal(stageX, stageY).y, scrollV: this.scroller!.scrollV };
    this.stage!.on('move', this.onDrag, this).on('end', this.onRelease, this).on('cancel', this.onRelease, this);
  }

  private onDrag({ stageX, stageY }: TouchPoint): void {
    const { y, scrollV } = this.held;
    this.scroll(scrollV + (this.globalToLocal(stageX, stageY).y - y) * this.unitsPerStep - this.scroller!.scrollV);
  }

  private onRelease(): void {
    this.stage?.off('move', this.onDrag, this).off('end', this.onRelease, this).off('cancel', this.onRelease, this);
  }

  private draw(): void {
    const { scroller, thumb, rest } = this;
    if (!scroller) return;
    scroller.element.style.scrollbarWidth = this.isPlain ? '' : 'none';
    if (!thumb) return;
    thumb.visible = !this.isPlain && rest > 0;
    if (!thumb.visible) return;
    const [above, below] = [this._upArrow, this._downArrow].map((arrow) => arrow?.height ?? 0);
    thumb.y = above + ((this.height - above - below - thumb.height) * scroller.scrollV) / rest;
  }
}
