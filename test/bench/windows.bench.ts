/*
 * Compares a window made by the kit with the same window made from plain DOM calls, once for
 * building it and once for changing sixty texts in it. Both sides read one list of parts, so they
 * place the same elements at the same points. Each timed step ends by reading a height, which
 * makes the browser lay out the page within the measured time.
 */
import { Component } from '../../src/platform/display/Component';
import { registerSkin, type SkinNode } from '../../src/platform/display/skin';
import type { Label } from '../../src/platform/controls/Label';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import type { Bench } from './bench';

/**
 * Each kind fills a grid row by row: label 45 stands in column 5 of row 2, at x 240 and y 48. The
 * labels must stay first, because the countdowns change children 0 to 59 and take them for labels.
 */
const parts: SkinNode[] = [
  ...Array.from({ length: 300 }, (_, i): SkinNode => ['Label', { x: (i % 20) * 48, y: Math.floor(i / 20) * 24, width: 46, text: `名${i}`, style: 'defaulth5_4' }]),
  ...Array.from({ length: 60 }, (_, i): SkinNode => ['Button', { x: (i % 20) * 48, y: 380 + Math.floor(i / 20) * 40, width: 46, look: 'small', label: '招募' }]),
  ...Array.from({ length: 100 }, (_, i): SkinNode => ['Picture', { x: (i % 25) * 38, y: 510 + Math.floor(i / 25) * 22, width: 20, height: 20, source: `horse_${(i % 12) + 1}_1` }]),
];
registerSkin(['BenchWindow'], ['skin', {}, ...parts]);
export class BenchWindow extends Component {
  override skinName = 'BenchWindow';
}

/** The same elements, as somebody would make them without the kit. */
function byHand(): HTMLElement {
  const root = document.createElement('div');
  root.className = 'd c';
  for (const [kind, p] of parts as [string, Record<string, string | number>][]) {
    const element = document.createElement(kind === 'Label' ? 'div' : kind === 'Button' ? 'button' : 'img');
    element.className = kind === 'Label' ? 'd label wrap defaulth5_4' : kind === 'Button' ? 'd t b small' : 'd pic';
    element.style.left = `${p.x}px`;
    element.style.top = `${p.y}px`;
    element.style.width = `${p.width}px`;
    if (kind === 'Picture') {
      element.style.height = `${p.height}px`;
      // The kit gets a bare source name, while this side has to spell out the path.
      (element as HTMLImageElement).src = `resource/pictures/horses/${p.source}.svg`;
    } else if (kind === 'Button') element.append(Object.assign(document.createElement('span'), { textContent: p.label }));
    else element.textContent = String(p.text);
    root.append(element);
  }
  return root;
}

export default (stage: DisplayObject): Bench[] => [
  {
    name: 'window of 300 labels, 60 buttons, 100 pictures (ms)',
    limit: 1.5,
    ours: () => {
      const view = new BenchWindow();
      stage.addChild(view);
      // Without this read the browser could put the layout off until after the measurement.
      void view.element.offsetHeight;
      return () => view.removeFromParent();
    },
    byHand: () => {
      const view = byHand();
      stage.element.append(view);
      void view.offsetHeight;
      return () => view.remove();
    },
  },
  {
    name: '60 countdowns, one change each (ms)',
    limit: 2,
    ours: countdowns(
      () => {
        const view = new BenchWindow();
        stage.addChild(view);
        return view;
      },
      (view, text) => {
        for (let i = 0; i < 60; i++) (view.getChildAt(i) as Label).text = text;
        void view.element.offsetHeight;
      },
    ),
    byHand: countdowns(
      () => stage.element.appendChild(byHand()),
      (view, text) => {
        // `textContent` has left a single text node in each label, so its data can be changed
        // without replacing the node.
        for (let i = 0; i < 60; i++) (view.children[i].firstChild as Text).data = text;
        void view.offsetHeight;
      },
    ),
  },
];

/**
 * The first call makes the window, and later calls reuse it. The text runs from 07:42:10 to
 * 07:42:59 and starts over at the fifty-first call, so it differs from the one before at every
 * call.
 */
function countdowns<V>(make: () => V, change: (view: V, text: string) => void): () => void {
  let view: V | undefined;
  let n = 0;
  return () => change((view ??= make()), `07:42:${10 + (n++ % 50)}`);
}
