/** The game from source, reloading while one types, beside the small server; `PORT` chooses the port, the server takes the next three. */
import { createServer } from 'vite';
import { startServer } from '../server/main.ts';
import { buildAssets } from './assets.ts';

const port = Number(process.env.PORT ?? 4000);
await buildAssets();
const { address } = await startServer(port + 1);
const vite = await createServer({
  // While one works, styles come from scripts, which the page's policy forbids.
  plugins: [{ name: 'open-page', transformIndexHtml: (html) => html.replace(/<meta http-equiv="Content-Security-Policy".*?>/, '') }],
  server: { port, strictPort: true, host: '127.0.0.1', proxy: { '/resource/game.json': { target: address, changeOrigin: true } } },
});
await vite.listen();
console.log(`建安: http://127.0.0.1:${port}`);
