import { cssColor } from '../platform/controls/ink';
import { DisplayObject } from '../platform/display/DisplayObject';
import { hand } from '../platform/hand';
import { onPhone } from '../platform/host';
import { fadeOut } from './fadeOut';

const isField = (element: Element | null): boolean => !!element?.matches('input, textarea');

/** The veil over the whole stage beneath a modal view: what it covers can be reached neither by a touch nor by the keyboard. */
export class OverLayer extends DisplayObject {
  protected static override readonly css: string = 'd t veil';

  private view?: DisplayObject;
  private covered = new Set<HTMLElement>();
  /** The player goes from button to button by the keyboard. */
  private steps = false;
  /** What had the focus before a view came, and before what has it now. */
  private before = new Map<DisplayObject, Element | null>();
  private last: Element | null = null;
  /** The number of the player's last touch when he typed something. */
  private typedAfter = -1;

  constructor() {
    super();
    this.touchEnabled = true;
    this.left = this.top = this.right = this.bottom = 0;
    document.addEventListener('focusin', ({ relatedTarget }) => (this.last = relatedTarget as Element | null));
    document.addEventListener('input', () => (this.typedAfter = hand.touches));
    document.addEventListener('keydown', ({ key }) => {
      if (key !== 'Tab' || this.steps) return;
      this.steps = true;
      this.shut(this.view);
    }, true);
  }

  /** Gives the veil another colour than the theme's. */
  setColor(color: number, alpha: number): void {
    this.element.style.background = cssColor(color, alpha);
  }

  /**
   * Lies beneath the view, whose main button gets the focus, unless the view has given it to another part; without a view,
   * nowhere. What fills the screen needs no veil.
   */
  cover(view: DisplayObject | undefined, fills = false): void {
    if (!view) fadeOut(this);
    else if (!fills) this.lieBeneath(view);

    const { activeElement } = document;
    this.shut(view);
    if (view === this.view) return;
    const left = this.view?.stage ? undefined : this.view;
    const back = left && this.before.get(left);
    // Whoever comes again comes anew.
    for (const one of this.before.keys()) if (!one.stage) this.before.delete(one);
    this.view = view;
    // What has come beneath the one that left has not had the focus yet.
    if (left && (!view || this.before.has(view))) this.focus(back);
    else if (view?.element.contains(activeElement)) this.before.set(view, this.last);
    else if (view) {
      this.before.set(view, activeElement);
      (activeElement as HTMLElement | null)?.blur();
      // What comes by itself, as every battle does, would be answered by the next word of whoever is typing.
      const types = isField(activeElement) && (fills || this.typedAfter === hand.touches);
      if (!types) this.focus(view.element.querySelector('.b.main:enabled'));
    }
  }

  private lieBeneath(view: DisplayObject): void {
    if (this.parent !== view.parent) view.parent!.addChildAt(this, view.parent!.getChildIndex(view));
    else this.parent!.setChildIndex(this, this.parent!.children.filter((other) => other !== this).indexOf(view));
  }

  private focus(element: Element | null | undefined): void {
    // On a phone a field that gets the focus may bring a keyboard.
    if (element && !(onPhone() && isField(element))) (element as HTMLElement).focus({ preventScroll: true });
  }

  /** Closes off all that is drawn before the view, and nothing else. The browser reckons the looks of all of it anew, so it waits for the first step from button to button. */
  private shut(view: DisplayObject | undefined): void {
    if (!this.steps) return;
    const below = new Set<HTMLElement>();
    for (let o = view; o?.parent; o = o.parent) {
      for (const { element } of o.parent.children.slice(0, o.parent.getChildIndex(o))) if (element !== this.element) below.add(element);
    }
    for (const element of this.covered) if (!below.has(element)) element.inert = false;
    for (const element of below) element.inert = true;
    this.covered = below;
  }
}
