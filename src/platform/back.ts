/** So often in a row Back can be taken up without a touch between. */
const MOST = 8;

const depth = (): number => Number(history.state?.depth ?? 0);
let leaving = false;

/**
 * Gives a phone's Back to the game. The browser counts an entry of its history only if the page has been touched for it,
 * so each touch adds one, up to a few; those that Back has used up are written over.
 */
export function onBack(stepBack: () => void): void {
  let at = depth();
  addEventListener('click', ({ isTrusted }) => {
    if (isTrusted && at < MOST) history.pushState({ depth: ++at }, '');
  }, true);
  addEventListener('popstate', () => {
    const isBack = depth() < at && !leaving;
    at = depth();
    if (isBack) stepBack();
  });
}

/** To the page before this one. Where there is none, this one begins anew, and the next Back closes it. */
export function leavePage(): void {
  leaving = true;
  history.go(-depth() - 1);
  setTimeout(() => {
    const reload = (): void => location.reload();
    if (!depth()) return reload();
    addEventListener('popstate', reload);
    history.go(-depth());
  }, 500);
}
