import type { DisplayObject } from '../platform/display/DisplayObject';

const SECONDS = 0.12;

/** Takes a view away. What can be seen of it fades for a moment; for everybody else it has gone at once. */
export function fadeOut(view: DisplayObject): void {
  const { element } = view;
  const [layer, next] = [element.parentElement, element.nextSibling];
  view.removeFromParent();
  if (!layer || !view.visible || view.parent) return;
  layer.insertBefore(element, next);
  element.inert = true;
  element.classList.add('leaving');
  const end = (): void => {
    clearTimeout(timer);
    view.off('added', end);
    element.inert = false;
    element.classList.remove('leaving');
    if (!view.parent) element.remove();
  };
  const timer = setTimeout(end, SECONDS * 1000);
  view.on('added', end, undefined, 2);
}
