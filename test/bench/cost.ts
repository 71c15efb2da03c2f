import type { Page } from 'playwright-core';

/** What a second costs while nobody touches anything: milliseconds of script and of all that the page's main thread does, layouts, and how often styles are reckoned. */
export async function costOfASecond(page: Page): Promise<{ script: number; thread: number; layouts: number; styles: number }> {
  const client = await page.context().newCDPSession(page);
  await client.send('Performance.enable');
  const read = async (): Promise<Record<string, number>> =>
    Object.fromEntries((await client.send('Performance.getMetrics')).metrics.map((m) => [m.name, m.value]));
  // Else the engine does it at some moment of rest, and now and then that is a measured one.
  await page.requestGC();
  await page.waitForTimeout(500);
  const seconds = 4;
  const before = await read();
  await page.waitForTimeout(seconds * 1000);
  const after = await read();
  const each = (name: string): number => (after[name] - before[name]) / seconds;
  return { script: each('ScriptDuration') * 1000, thread: each('TaskDuration') * 1000, layouts: each('LayoutCount'), styles: each('RecalcStyleCount') };
}

/** The main thread's milliseconds of a plain page that moves one picture with every frame: what frames cost on this machine. */
export async function costOfAPicture(page: Page): Promise<number> {
  const plain = await page.context().newPage();
  await plain.setContent('<style>@keyframes sway { to { left: 9px } } div { position: absolute; left: 0; width: 96px; height: 96px; background: #c23a22; animation: sway 1s infinite alternate }</style><div></div>');
  const { thread } = await costOfASecond(plain);
  await plain.close();
  return thread;
}
