import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

/** In the order in which they come; the page has them the other way round, so that the start's small files win. */
const FONTS = ['./resource/fonts/fonts.css', './resource/fonts/more.css'];

/**
 * Makes the built page stand by itself: its first picture comes within it. Scripts and styles are taken out and named in
 * `manifest.json`, from which `load.js` fetches them, the fonts after the rest.
 */
export function manifest(): Plugin {
  return {
    name: 'manifest',
    apply: 'build',
    writeBundle({ dir }) {
      const page = join(dir!, 'index.html');
      const initial: string[] = [];
      const game: string[] = [];
      const picture = (file: string): string => embed(readFileSync(join(dir!, 'resource/pictures', file), 'utf8'));
      const html = readFileSync(page, 'utf8')
        .replace(/<script type="module" crossorigin src="(.*?)">/, (_tag, file: string) => (game.push(file), '<script src="./load.js" defer>'))
        // They are fetched ahead all the same.
        .replace(/<link rel="(modulepreload|stylesheet)" crossorigin href="(.*?)">/g, (tag, kind: string, file: string) => {
          initial.push(file);
          return kind === 'stylesheet' ? `<link rel="preload" as="style" href="${file}">` : tag;
        })
        .replace(/<link rel="stylesheet" href="\.\/resource\/fonts.*?>/g, '')
        .replace('./resource/pictures/ui/ui_seal.svg', () => picture('ui/ui_seal.svg'))
        .replace('</body>', () => `<img id="start" alt="" width="100%" height="100%" src="${picture('login/login_loading1.svg')}" /></body>`);
      writeFileSync(page, html);
      writeFileSync(join(dir!, 'manifest.json'), JSON.stringify({ initial, game, later: FONTS }));
      copyFileSync('tools/load.js', join(dir!, 'load.js'));
    },
  };
}

/** A drawing as an address, which fills whatever place it gets. */
const embed = (drawing: string): string =>
  `data:image/svg+xml,${drawing.replace('preserveAspectRatio="none"', 'preserveAspectRatio="xMidYMid slice"').replace(/[%#]/g, encodeURIComponent).replaceAll('&', '&amp;').replaceAll('"', '&quot;')}`;
