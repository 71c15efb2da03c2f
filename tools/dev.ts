/** The game from source, reloading while one types, beside the small server; `PORT` chooses the port, the server takes the next three. */
import { once } from 'node:events';
import { createServer as listenOn } from 'node:net';
import { createServer } from 'vite';
import { startServer } from '../server/main.ts';
import { buildAssets } from './assets.ts';
import { fail } from './trouble.ts';

const port = Number(process.env.PORT ?? 4000);
const { address } = await startServer(port + 1).catch(fail);
// Vite takes its port only after the assets are there.
const probe = listenOn().listen(port, '127.0.0.1');
await once(probe, 'listening').catch(fail);
probe.close();
await buildAssets().catch(fail);
const vite = await createServer({
  // While one works, styles come from scripts, which the page's policy forbids.
  plugins: [{ name: 'open-page', transformIndexHtml: (html) => html.replace(/<meta http-equiv="Content-Security-Policy".*?>/, '') }],
  server: { port, strictPort: true, host: '127.0.0.1', proxy: { '/resource/game.json': { target: address, changeOrigin: true } } },
});
await vite.listen();
console.log(`建安: http://127.0.0.1:${port}`);
