import { vi } from 'vitest';
import { DisplayObject } from '../display/DisplayObject';
import type { Stage } from '../display/Stage';

const nothing = (): void => {};

/** Elements that only keep what is written to them: enough for tests of what display objects do with time. */
export function pretendPage(): void {
  const createElement = (): object => ({
    style: { setProperty: nothing, removeProperty: nothing }, dataset: {}, classList: { add: nothing, remove: nothing, toggle: nothing }, offsetLeft: 0, offsetTop: 0, offsetWidth: 0, offsetHeight: 0,
    insertBefore: nothing, append: nothing, remove: nothing, setAttribute: nothing, removeAttribute: nothing, addEventListener: nothing,
    animate: () => ({ cancel: nothing }), getAnimations: () => [],
    querySelector: nothing, querySelectorAll: () => [], matches: () => false, closest: nothing, contains: () => false, getBoundingClientRect: () => ({ left: 0, top: 0, width: 0, height: 0 }),
  });
  vi.stubGlobal('document', { createElement, createElementNS: createElement, addEventListener: nothing });
  vi.stubGlobal('Text', class {});
}

/** Something that stands on a stage, for others to be put on. */
export class TestStage extends DisplayObject {
  constructor() {
    super();
    this.enter(this as unknown as Stage);
  }
}
