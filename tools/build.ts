/** Writes `dist/`: plain files that any web server can serve. */
import { build } from 'vite';
import { buildAssets } from './assets.ts';

await buildAssets();
await build({ mode: process.argv[2] ?? 'production' });
