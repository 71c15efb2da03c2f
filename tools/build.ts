/** Writes `dist/`: plain files that any web server can serve. What stands there stays until the new files are whole. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';
import { isAlone } from './alone.ts';
import { buildAssets } from './assets.ts';
import { doubtsIn } from './doubts.ts';
import { mistakesIn } from './own.ts';
import { closedIn, NEXT, putBack, swap } from './swap.ts';
import { troubleOf } from './trouble.ts';

const mode = process.argv[2] ?? 'production';
const own = mode === 'test' ? '' : 'own';

/**
 * Ends the process, so nothing after a call to it runs; its type never tells the compiler the
 * same.
 */
function stop(...why: string[]): never {
  console.error(['Nothing was built, dist/ is as it was:', ...why].join('\n'));
  process.exit(1);
}

const closed = ['node_modules/.vite-temp', 'build', 'dist'].map(closedIn).find(Boolean);
if (closed) stop(closed);
// The socket for the next check lies in this folder, which must therefore exist first.
mkdirSync('build', { recursive: true });
if (!(await isAlone('build/.running'))) stop('another build is running');
// Comes only after the check for another build, whose half-moved files it would otherwise put
// back.
putBack('dist');
const mistakes = mistakesIn(own);
if (mistakes.length) stop(...mistakes);
try {
  await buildAssets();
  await build({ mode, build: { outDir: join('dist', NEXT) } });
  swap('dist');
} catch (error) {
  // Must come before stop, which exits and would leave the old files set aside.
  putBack('dist');
  stop(troubleOf(error));
}
// Doubts are only printed: the new files are already in place.
for (const doubt of doubtsIn(own, 'build/public')) console.warn(doubt);
