import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

/** Takes scripts and styles out of the built page and names them in `manifest.json`, from which `load.js` fetches them. */
export function manifest(): Plugin {
  return {
    name: 'manifest',
    apply: 'build',
    writeBundle({ dir }) {
      const page = join(dir!, 'index.html');
      const initial: string[] = [];
      const game: string[] = [];
      const html = readFileSync(page, 'utf8')
        .replace(/<script type="module" crossorigin src="(.*?)">/, (_tag, file: string) => (game.push(file), '<script src="./load.js" defer>'))
        // They are fetched ahead all the same.
        .replace(/<link rel="(modulepreload|stylesheet)" crossorigin href="(.*?)">/g, (tag, kind: string, file: string) => {
          initial.push(file);
          return kind === 'stylesheet' ? `<link rel="preload" as="style" href="${file}">` : tag;
        });
      writeFileSync(page, html);
      writeFileSync(join(dir!, 'manifest.json'), JSON.stringify({ initial, game }));
      copyFileSync('tools/load.js', join(dir!, 'load.js'));
    },
  };
}
