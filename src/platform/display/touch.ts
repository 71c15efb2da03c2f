import { hand, MOMENT } from '../hand';
import { DisplayObject } from './DisplayObject';
import { TouchPoint } from './events';
import { NATIVE } from './keys';
import type { Stage } from './Stage';

/** So near the last touch another one is a slip of the finger, in pixels of the page. */
const NEAR = 24;

/** When a touch was made. Some Safaris count from another beginning: such a touch is made now. */
function momentOf({ timeStamp }: Event): number {
  const now = performance.now();
  return Math.abs(now - timeStamp) > 2000 ? now : timeStamp;
}

/**
 * The one place where the browser's pointer becomes touches on display objects. The browser finds the element; who is
 * touched is decided here, since an object may take touches for its children or let them through.
 */
export function followTouches(stage: Stage): void {
  const begun = new Map<number, DisplayObject>();
  let tapped: DisplayObject | undefined;
  let slips = false;
  let leavesFocus = false;
  let latest: { target: DisplayObject; x: number; y: number; time: number } | undefined;

  const announce = (type: string, target: DisplayObject | undefined, e: PointerEvent | MouseEvent, bubbles = true): void => {
    const { x, y } = stage.toStagePoint(e.clientX, e.clientY);
    (target ?? stage).dispatch(new TouchPoint(type, x, y, 'pointerId' in e ? e.pointerId : 0, bubbles));
  };

  const listen = <K extends 'pointerdown' | 'mousedown' | 'pointermove' | 'pointerover' | 'pointerout' | 'click' | 'keydown'>(type: K, handle: (e: HTMLElementEventMap[K]) => void): void =>
    stage.element.addEventListener(type, handle as EventListener);

  const press = (e: PointerEvent): void => {
    // Without this a touch screen sends every move to the element where the touch began.
    if (e.target instanceof Element && e.target.hasPointerCapture(e.pointerId)) e.target.releasePointerCapture(e.pointerId);
    const target = touched(stage, e);
    const moment = momentOf(e);
    tapped = undefined;
    slips = !!latest && moment - latest.time < MOMENT && Math.hypot(e.clientX - latest.x, e.clientY - latest.y) < NEAR;
    // What has come to lie there meanwhile is not meant.
    const isMeant = !hand.isLate(moment, e.clientX, e.clientY) && (!slips || target === latest!.target);
    leavesFocus = e.pointerType === 'mouse' && !(isMeant && (e.target as Element).closest(NATIVE));
    // The other buttons of a mouse are the browser's, whose menu may swallow their release.
    if (!isMeant || e.button) return;
    begun.set(e.pointerId, target);
    announce('begin', target, e);
  };
  listen('pointerdown', press);

  // Enter still answers a question after a double click, or a click beside it.
  listen('mousedown', (e) => {
    // What only keys can reach gets no focus from a finger either, which takes it from a field as ever.
    const isForKeys = !!(e.target as Element).closest(`[tabindex], ${NATIVE}`)?.matches(`:not(${NATIVE})`);
    if (isForKeys && !leavesFocus && !e.defaultPrevented) (document.activeElement as HTMLElement).blur();
    if (leavesFocus || isForKeys) e.preventDefault();
  });

  // A key that is held presses once: it must not answer the question that it has just opened.
  listen('keydown', (e) => (e.key === 'Enter' || e.key === ' ') && e.repeat && e.target instanceof HTMLButtonElement && e.preventDefault());

  /** Something has come to lie under the mouse. The player means it once he moves: he may only have closed a window. */
  let met = false;
  listen('pointermove', (e) => {
    if (begun.has(e.pointerId)) return;
    // Where the browser's menu has swallowed a release, Safari tells the next press as a move.
    if (e.button === 0 && e.buttons === 1) return press(e);
    const target = touched(stage, e);
    if (met) announce('over', target, e);
    met = false;
    announce('hover', target, e);
  });

  // A touch that has begun on the stage may go on and end beside it.
  addEventListener('pointermove', (e) => begun.has(e.pointerId) && announce('move', touched(stage, e), e));

  addEventListener('pointerup', (e) => {
    const from = begun.get(e.pointerId);
    if (!from) return;
    begun.delete(e.pointerId);
    const target = touched(stage, e);
    announce('end', target, e);
    if (from === target) tapped = target;
    else announce('releaseOutside', from, e);
  });

  addEventListener('pointercancel', (e) => {
    const from = begun.get(e.pointerId);
    begun.delete(e.pointerId);
    if (from) announce('cancel', from, e);
  });

  // A click without a touch before it comes from the keyboard or a screen reader.
  listen('click', (e) => {
    const isTouch = e.detail > 0;
    const target = isTouch ? tapped : DisplayObject.of(e.target as Element);
    tapped = undefined;
    // What he has had done is done once. All else, such as turning pages or typing, keeps up with any finger.
    if (!target?.stage || (isTouch ? slips && hand.did : comesLate(e))) return;
    latest = { target, x: e.clientX, y: e.clientY, time: momentOf(e) };
    hand.touch(() => announce('tap', target, e));
  });

  for (const type of ['pointerover', 'pointerout'] as const) {
    listen(type, (e) => {
      const inside = DisplayObject.of(e.target as Element) === DisplayObject.of(e.relatedTarget as Element | null);
      if (e.pointerType !== 'mouse' || begun.has(e.pointerId) || inside) return;
      met = type === 'pointerover';
      if (!met) announce('out', touched(stage, e), e);
    });
  }
}

/** Whether a key was pressed before what it presses came there, or came to mean something else. */
function comesLate(e: MouseEvent): boolean {
  const { x, y } = (e.target as Element).getBoundingClientRect();
  return hand.isLate(momentOf(e), x, y);
}

/** The object that takes a touch at the event's place: the stage itself when nobody else does. */
function touched(stage: Stage, e: PointerEvent): DisplayObject {
  const first = taker(e.target as Element);
  if (first) return first;
  for (const element of document.elementsFromPoint(e.clientX, e.clientY)) {
    const object = taker(element);
    if (object) return object;
  }
  return stage;
}

/** The object that takes the touches of an element, if any does. */
export function taker(element: Element): DisplayObject | undefined {
  let object = DisplayObject.of(element);
  for (let o = object?.parent; o; o = o.parent) if (!o.touchChildren) object = o;
  return object?.touchEnabled ? object : undefined;
}
