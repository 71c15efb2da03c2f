/**
 * The whole screen, lying: browsers give it with a touch, and some never. Where it is lost, the next touch asks again.
 * A phone's Back leaves it before it reaches the page, so `left` is told.
 */
export function fillScreen(left: () => void): void {
  const page = document.documentElement;
  const turning = screen.orientation as (ScreenOrientation & { lock?(way: string): Promise<void> }) | undefined;
  if (!document.fullscreenEnabled || !turning?.lock) return;
  addEventListener('click', ({ isTrusted }) => {
    if (isTrusted && !document.fullscreenElement) page.requestFullscreen({ navigationUI: 'hide' }).then(() => turning.lock!('landscape')).catch(() => {});
  }, true);
  addEventListener('fullscreenchange', () => !document.fullscreenElement && !document.hidden && left());
}
