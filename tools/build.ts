/** Writes `dist/`: plain files that any web server can serve. What stands there stays until the new files are whole. */
import { cpSync, mkdirSync, readdirSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';
import { buildAssets } from './assets.ts';
import { doubtsIn } from './doubts.ts';
import { mistakesIn } from './own.ts';

const mode = process.argv[2] ?? 'production';
const own = mode === 'test' ? '' : 'own';

const mistakes = mistakesIn(own);
if (mistakes.length) {
  console.error(['Nothing was built, dist/ is as it was:', ...mistakes].join('\n'));
  process.exit(1);
}
await buildAssets();
await build({ mode, build: { outDir: 'build/client' } });
replace('dist', 'build/client');
for (const doubt of doubtsIn(own, 'build/public')) console.warn(doubt);

/** The folder itself stays, since a web server may hold it, and may lie on another disk. */
function replace(folder: string, next: string): void {
  mkdirSync(folder, { recursive: true });
  for (const file of readdirSync(folder)) rmSync(join(folder, file), { recursive: true });
  for (const file of readdirSync(next)) {
    try {
      renameSync(join(next, file), join(folder, file));
    } catch {
      cpSync(join(next, file), join(folder, file), { recursive: true });
    }
  }
}
