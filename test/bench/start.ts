/*
 * Builds the client, then plays one desktop login in a browser and turns what it saw into rows for
 * the bench: bytes, stray files, time and main thread. Each response lands in one growing list,
 * and the figures are cut from it at fixed moments, so the order of the steps decides what a
 * figure means. The resource groups tell which files belong before the login and which are fetched
 * ahead.
 */
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { build } from 'vite';
import { openGame } from '../play.ts';
import type { Row } from './bench.ts';
import { costOfAPicture, costOfASecond } from './cost.ts';

/** Groups that load before the login, in `src/session/PreloadFiles.ts`. */
const GROUPS = ['loading_random', 'lang_logic_music', 'preload_them', 'zip', 'preload', 'login_res'];
/** The page with its looks and fonts, the client, the login, and the pictures that it fetches ahead. */
const PAGE = /^\/($|resource\/(fonts|pictures\/(ui|welcome)|resConfigs)\/|resource\/game\.json|load\.js|manifest\.json|assets\/(index|client|shared|login|rolldown-runtime)-)/;

/**
 * Strips the directories and the last extension: `/resource/a/horse_1.svg` becomes `horse_1`, the
 * form in which the groups list their files.
 */
const nameOf = (path: string): string => path.replace(/.*\/|\.\w+$/g, '');

/** What the player waits for: the start window, and the way from the login into the game. */
export async function startOfGame(): Promise<Row[]> {
  // Vite answers with one output or with a list of them; wrapping and flattening gives the first
  // in both cases. A watcher has no `output`, hence the check that follows.
  const built = [await build({ logLevel: 'warn' })].flat()[0];
  const scripts = 'output' in built ? built.output.filter((file) => file.type === 'chunk').map((chunk) => chunk.moduleIds) : [];
  const first = scripts.find((files) => files.some((file) => file.endsWith('/app/Main.ts')))!;
  const { groups } = JSON.parse(readFileSync('dist/resource/resConfigs/allRes.json', 'utf8')) as { groups: Record<string, string[]> };
  const named = GROUPS.flatMap((group) => groups[group]);

  const game = await openGame();
  const account = await game.prepare('刘备');
  const files: { path: string; size: number }[] = [];
  const player = await game.join('desktop', async (page) => {
    page.on('response', async (response) => {
      const path = new URL(response.url()).pathname;
      const body = await response.body();
      // Fonts, archives, PNG and MP3 are compressed already and count as they are. Other bodies
      // arrive unpacked, so they are packed here to estimate what travels.
      files.push({ path, size: /\.(woff2|zip|png|mp3)$/.test(path) ? body.length : gzipSync(body).length });
    });
  });
  await player.sees('LoginInitWnd.btnStart');
  // Counted as soon as the start button shows. After the network has gone idle, pictures fetched
  // ahead would be in the list as well and could not be told from early ones.
  const early = files.filter(({ path }) => groups.ahead.includes(nameOf(path))).length;
  await player.page.waitForLoadState('networkidle');
  // What the client brings ahead, while the player logs in, keeps nobody waiting.
  const awaited = files.filter(({ path }) => !groups.ahead.includes(nameOf(path)) && !/assets\/(worldmap|operator|build|collection|chat|jewel)|fonts\/more/i.test(path));
  const unneeded = awaited.filter(({ path }) => !PAGE.test(path) && !named.includes(nameOf(path)));
  if (unneeded.length) console.log('The start window does not need', unneeded.map(({ path }) => path));
  const size = awaited.reduce((sum, file) => sum + file.size, 0);

  await player.tap('LoginInitWnd.btnStart');
  await player.type('LoginWnd._txUserName', account);
  await player.type('LoginWnd._txPassword', 'secret');
  // Marks where the list stands at the login, so that `slice(before)` holds just the files that
  // came after it.
  const before = files.length;
  const from = performance.now();
  await player.tap('LoginWnd._btnLogin');
  await player.sees('WelcomeWnd');
  const entering = performance.now() - from;
  const pictures = files.slice(before).filter(({ path }) => path.endsWith('.svg') && !groups.ahead.includes(nameOf(path))).length;
  await player.tap('WelcomeWnd._btnAdopt');
  // The browser tidies up after the last picture for ten seconds.
  await player.page.waitForTimeout(12_000);
  const { thread } = await costOfASecond(player.page);
  const picture = await costOfAPicture(player.page);
  await game.close();
  return [
    { name: 'start window: kilobytes, compressed', ours: size / 1000, limit: 930 },
    { name: 'start window: files that it does not need', ours: unneeded.length, limit: 0 },
    { name: 'start window: pictures for later that come before it', ours: early, limit: 0 },
    { name: 'start window: views of modules in the first script', ours: first.filter((file) => /\/modules\/\w+\/views\//.test(file)).length, limit: 0 },
    { name: 'from "log in" to the game (ms)', ours: entering, limit: 3000 },
    { name: 'from "log in" to the game: pictures that nobody fetched ahead', ours: pictures, limit: 30 },
    { name: 'the map and the bars around it, at rest: main thread (ms a second)', ours: thread, byHand: picture, limit: 0.4 },
  ];
}
