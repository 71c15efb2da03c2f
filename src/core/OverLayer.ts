import { cssColor } from '../platform/controls/ink';
import { DisplayObject } from '../platform/display/DisplayObject';
import { keys } from '../platform/display/keys';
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
  /** What could not get the focus back yet. */
  private owed?: Element | null;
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
    const back = this.forgetClosed() ?? this.owed;
    this.owed = undefined;
    if (view === this.view) {
      // A window without a veil has taken the focus with it.
      if (back && keys.lead && activeElement === document.body) this.focus(back, view);
      return;
    }
    const hasLeft = this.view ? !this.view.stage : !!back;
    this.view = view;
    // What has come beneath the one that left has not had the focus yet.
    if (hasLeft && (!view || this.before.has(view))) this.focus(back, view);
    // What comes by itself, as every battle does, would be answered by the next word of whoever is typing.
    else if (view) this.admit(view, activeElement, isField(activeElement) && (fills || this.typedAfter === hand.touches));
  }

  private lieBeneath(view: DisplayObject): void {
    if (this.parent !== view.parent) view.parent!.addChildAt(this, view.parent!.getChildIndex(view));
    else this.parent!.setChildIndex(this, this.parent!.children.filter((other) => other !== this).indexOf(view));
  }

  /** Gives the focus to a view that has come, unless the player types, and remembers where it was. By the keyboard he comes first to what he has to fill in. */
  admit(view: DisplayObject, from = document.activeElement, types = false): void {
    if (view.element.contains(from)) return void this.before.set(view, this.last);
    this.before.set(view, from);
    (from as HTMLElement | null)?.blur();
    if (types) return;
    const isEmpty = (field: HTMLInputElement): boolean => !field.value && field.checkVisibility({ visibilityProperty: true });
    const empty = keys.lead && !onPhone() && [...view.element.querySelectorAll<HTMLInputElement>('.in:is(input, textarea):enabled')].find(isEmpty);
    this.focus(empty || view.element.querySelector('.b.main:enabled'), view);
  }

  /** Whoever comes again comes anew. Answers where the focus was before those came that have gone. */
  private forgetClosed(): Element | null | undefined {
    let back: Element | null | undefined;
    for (const [gone, from] of this.before) {
      if (gone.stage) continue;
      this.before.delete(gone);
      // What one of them has opened itself leads back past it.
      for (const [other, element] of this.before) if (gone.element.contains(element)) this.before.set(other, from);
      back = from;
    }
    return back;
  }

  /** Where the keyboard leads, the view itself takes the focus as long as the element can't. */
  private focus(element: Element | null | undefined, view?: DisplayObject): void {
    const reach = (): boolean => {
      // On a phone a field that gets the focus may bring a keyboard.
      if (!element || element === document.body || (onPhone() && isField(element))) return false;
      (element as HTMLElement).focus({ preventScroll: true });
      return element === document.activeElement;
    };
    if (reach() || !keys.lead) return;
    // One scene has gone and the other is still to come.
    if (!view) return void (this.owed = element);
    if (!view.element.hasAttribute('tabindex')) view.element.tabIndex = -1;
    view.element.focus({ preventScroll: true });
    // The bars around a scene come a moment after it.
    setTimeout(() => document.activeElement === view.element && reach());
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
