/** In the page: where a view has texts that lie on one another, are cut or reach under its foot, and what a finger hardly hits. */
export function measure(view: string): { texts: string[]; targets: string[] } {
  /** The least height and width of what is touched, in pixels of the page. */
  const FINGER = 35;
  // If the view stands in the page more than once, the last in document order is measured.
  const root = [...document.querySelectorAll<HTMLElement>(`[data-view="${view}"]`)].at(-1);
  if (!root) return { texts: [], targets: [] };
  const name = (element: Element): string => element.closest<HTMLElement>('[data-part]')?.dataset.part ?? element.className;
  const isSeen = (element: Element): boolean => element.checkVisibility({ visibilityProperty: true, opacityProperty: true });

  type Box = [left: number, top: number, right: number, bottom: number];
  // Boxes that do not meet give one whose left is not less than its right, or whose top is not
  // less than its bottom; callers test for that.
  const common = (a: Box, b: Box): Box => [Math.max(a[0], b[0]), Math.max(a[1], b[1]), Math.min(a[2], b[2]), Math.min(a[3], b[3])];
  const boxOf = ({ left, top, right, bottom }: DOMRect): Box => [left, top, right, bottom];
  /** What is left of a box within all that cuts it off, and whether the rest can be scrolled into view. */
  const screen: Box = [0, 0, innerWidth, innerHeight];
  const clip = (whole: Box, from: Element): { box: Box; scrolls: boolean } => {
    let box = common(whole, screen);
    let scrolls = false;
    for (let e: Element | null = from; e && e !== document.body; e = e.parentElement) {
      // An ancestor whose overflow is visible cuts nothing off.
      if (getComputedStyle(e).overflow === 'visible') continue;
      const rest = common(box, boxOf(e.getBoundingClientRect()));
      // Counts as scrollable only if such an ancestor really takes more than a pixel off an edge.
      scrolls ||= e.matches('.scroll, .clipped') && rest.some((edge, i) => Math.abs(edge - box[i]) > 1);
      box = rest;
    }
    return { box, scrolls };
  };

  // Everything can be found by its place for a moment, also what lets touches through.
  const all = new CSSStyleSheet();
  all.replaceSync('*, *::before, *::after { pointer-events: auto !important }');
  const isCovering = (element: Element): boolean => {
    const { backgroundColor, backgroundImage } = getComputedStyle(element);
    return element instanceof HTMLImageElement || backgroundImage !== 'none' || !/, 0(\.\d+)?\)|transparent/.test(backgroundColor);
  };

  const texts: string[] = [];
  const lines: { text: string; element: Element; box: Box }[] = [];
  const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const element = node.parentElement!;
    if (!node.textContent!.trim() || !isSeen(element)) continue;
    const range = document.createRange();
    range.selectNodeContents(node);
    // Font size as drawn, with any scaling: 20 px in an element laid out 40 high but drawn 30 high
    // gives 15. A height of zero falls back to a scale of 1.
    const size = parseFloat(getComputedStyle(element).fontSize) * (element.getBoundingClientRect().height / ((element as HTMLElement).offsetHeight || 1) || 1);
    for (const line of range.getClientRects()) {
      // Letters are lower than their line.
      const middle = (line.top + line.bottom) / 2;
      // For a line from 100 to 130 and a size of 20 the middle is 115, and the letters reach from
      // 106.6 to 123.4.
      const letters: Box = [line.left + 1, middle - size * 0.42, line.right - 1, middle + size * 0.42];
      // What lies wholly beyond the screen is on another page.
      const [left, top, right, bottom] = common(letters, screen);
      if (left >= right || top >= bottom) continue;
      const { box, scrolls } = clip(letters, element);
      const text = node.textContent!.trim().slice(0, 24);
      // Two pixels of loss are tolerated, and text that ends in an ellipsis is not counted as cut.
      const isCut = box.some((edge, i) => Math.abs(edge - letters[i]) > 2) && getComputedStyle(element).textOverflow !== 'ellipsis';
      if (isCut && !scrolls) texts.push(`"${text}" (${name(element)}) is cut`);
      if (box[2] - box[0] > 3 && box[3] - box[1] > 3) lines.push({ text, element, box });
    }
  }
  // Must be in force during the next two loops, as elementsFromPoint passes over elements without
  // pointer events.
  document.adoptedStyleSheets.push(all);
  for (const { text, element, box: [left, , right, bottom] } of lines) {
    const stack = document.elementsFromPoint((left + right) / 2, bottom - 1);
    // Looks only at what lies in front of the text. If its element is not at that point, the index
    // -1 becomes 0 and nothing is reported.
    if (stack.slice(0, Math.max(stack.indexOf(element), 0)).some((e) => e.matches('.counter') && root.contains(e))) texts.push(`"${text}" (${name(element)}) reaches under the foot`);
  }
  lines.forEach((a, i) => {
    for (const b of lines.slice(i + 1)) {
      // Lines of the same element are not compared with each other.
      if (a.element === b.element) continue;
      const [left, top, right, bottom] = common(a.box, b.box);
      if (right - left < 2 || bottom - top < 2) continue;
      const stack = document.elementsFromPoint((left + right) / 2, (top + bottom) / 2);
      // The places of both texts in the stack, front one first; -1 means that one of them is not
      // found there.
      const at = [a, b].map(({ element }) => stack.findIndex((e) => e === element || element.contains(e) || e.contains(element))).sort((x, y) => x - y);
      // Something opaque in front of the rear text, other than the front text itself, hides the
      // overlap, so it is not reported.
      if (at[0] < 0 || stack.slice(0, at[1]).some((e, place) => place !== at[0] && isCovering(e))) continue;
      texts.push(`"${a.text}" (${name(a.element)}) lies on "${b.text}" (${name(b.element)})`);
    }
  });
  // Taken away before the targets are tried, so that touches pass through elements as they do for
  // a finger.
  document.adoptedStyleSheets = document.adoptedStyleSheets.filter((sheet) => sheet !== all);

  const targets: string[] = [];
  for (const target of root.querySelectorAll<HTMLElement>(':is(.b, .ck, .rd, .tab, .in, .sl, .choice, .key):not(:disabled)')) {
    if (!isSeen(target)) continue;
    // Starts at the parent, since a target's own overflow does not cut its own box.
    const { box: [left, top, right, bottom], scrolls } = clip(boxOf(target.getBoundingClientRect()), target.parentElement!);
    if (scrolls) continue;
    const [x, y] = [(left + right) / 2, (top + bottom) / 2];
    const hits = (dx: number, dy: number): boolean => target.contains(document.elementFromPoint(x + dx, y + dy));
    const far = FINGER / 2 - 1;
    // Skips a target that is cut away or covered at its centre, and one that is hit 16.5 pixels
    // out on all four sides, which is wide enough.
    if (right <= left || bottom <= top || !hits(0, 0) || (hits(-far, 0) && hits(far, 0) && hits(0, -far) && hits(0, far))) continue;
    const reach = (dx: number, dy: number): number => {
      let far = 0;
      // Goes outward pixel by pixel until something else is hit, at most 35 steps.
      while (far < FINGER && hits(dx * (far + 1), dy * (far + 1))) far++;
      return far;
    };
    // The 1 is the centre: 10 to the left and 12 to the right make a width of 23, which is under
    // 35 and gets reported.
    const [width, height] = [reach(-1, 0) + reach(1, 0) + 1, reach(0, -1) + reach(0, 1) + 1];
    if (Math.min(width, height) < FINGER) targets.push(`${name(target)} "${target.textContent!.trim().slice(0, 12)}" ${width}×${height}`);
  }
  // Equal messages, such as those from repeated list items, are given once.
  return { texts: [...new Set(texts)], targets: [...new Set(targets)] };
}
