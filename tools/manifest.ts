import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import type { ResourceList } from '../src/platform/resources.ts';
import { layOver, ownPage } from './own.ts';

/** In the order in which they come; the page has them the other way round, so that the start's small files win. */
const FONTS = ['resource/fonts/fonts.css', 'resource/fonts/more.css'];
/** The groups that the client asks for before anything else. */
const FIRST = ['preload', 'zip', 'lang_logic_music'];

/**
 * Makes the built page stand by itself: its first picture comes within it. Scripts and styles are taken out and named in
 * `manifest.json`, from which `load.js` fetches them, the fonts after the rest. The operator's own files are laid over
 * all, and whatever browsers may keep is asked for with a mark of its content.
 */
export function manifest(own: string): Plugin {
  return {
    name: 'manifest',
    apply: 'build',
    transformIndexHtml: {
      order: 'pre',
      handler: (html) => ownPage(own) ?? html,
    },
    writeBundle({ dir }) {
      const read = (file: string): string => readFileSync(join(dir!, file), 'utf8');
      layOver(own, dir!);
      const marks = markResources(join(dir!, 'resource'));
      const initial: string[] = [];
      const game: string[] = [];
      const picture = (file: string): string => embed(read(`resource/pictures/${file}`));
      const markStyles = (file: string): string => {
        const styles = read(file).replace(/(resource\/pictures\/(\w+)\/\w+\.svg)/g, (_all, drawing: string, folder: string) => `${drawing}?h=${marks[folder]}`);
        writeFileSync(join(dir!, file), styles);
        return withMark(file, styles);
      };
      const html = read('index.html')
        .replace(/<script type="module" crossorigin src="(.*?)">/, (_tag, file: string) => (game.push(file), '<script src="./load.js" defer>'))
        // They are fetched ahead all the same.
        .replace(/<link rel="(modulepreload|stylesheet)" crossorigin href="(.*?)">/g, (tag, kind: string, file: string) => {
          initial.push(kind === 'stylesheet' ? markStyles(file) : file);
          return kind === 'stylesheet' ? `<link rel="preload" as="style" href="${initial.at(-1)}">` : tag;
        })
        .replace(/<link rel="stylesheet" href="\.\/resource\/fonts.*?>/g, '')
        .replace('</head>', () => `${game.map((file) => `<link rel="modulepreload" crossorigin href="${file}">`).join('')}</head>`)
        .replace('./resource/pictures/ui/ui_seal.svg', () => picture('ui/ui_seal.svg'))
        .replace('</body>', () => `<img id="start" alt="" width="100%" height="100%" src="${picture('login/login_loading1.svg')}" /></body>`);
      const script = readFileSync('tools/load.js', 'utf8');
      const page = markOf(html, script);
      writeFileSync(join(dir!, 'index.html'), html.replace('./load.js', `./load.js?h=${page}`));
      writeFileSync(join(dir!, 'load.js'), script);
      writeFileSync(join(dir!, 'manifest.json'), JSON.stringify({ page, initial, game, ahead: firstFiles(dir!), fonts: FONTS.map((file) => withMark(`./${file}`, read(file))) }));
    },
  };
}

const markOf = (...contents: (string | Buffer)[]): string => {
  const hash = createHash('sha256');
  for (const content of contents) hash.update(content);
  return hash.digest('hex').slice(0, 8);
};

/** It ends like the file, by which a page knows styles from scripts. */
const withMark = (file: string, styles: string): string => `${file}?h=${markOf(styles)}.css`;

/** Enters the marks in the list of all that is fetched by name, one for each folder of pictures, and returns these. */
function markResources(folder: string): Record<string, string> {
  const read = (...path: string[]): Buffer => readFileSync(join(folder, ...path));
  const place = join(folder, 'resConfigs/allRes.json');
  const list = JSON.parse(readFileSync(place, 'utf8')) as ResourceList;
  for (const file of Object.values(list.files)) file.mark = markOf(read(file.url));
  list.marks = {};
  for (const family of Object.keys(list.pictures)) {
    list.marks[family] = markOf(...readdirSync(join(folder, 'pictures', family)).sort().map((file) => read('pictures', family, file)));
  }
  writeFileSync(place, JSON.stringify(list));
  return list.marks;
}

/** The texts and tables that the client asks for first. The page completes their addresses. */
function firstFiles(dir: string): string[] {
  const { files, groups } = JSON.parse(readFileSync(join(dir, 'resource/resConfigs/allRes.json'), 'utf8')) as ResourceList;
  return FIRST.flatMap((group) => groups[group] ?? []).filter((name) => name in files).map((name) => `resource/${files[name].url}?v=&h=${files[name].mark}`);
}

/** A drawing as an address, which fills whatever place it gets. */
const embed = (drawing: string): string =>
  `data:image/svg+xml,${drawing.replace('preserveAspectRatio="none"', 'preserveAspectRatio="xMidYMid slice"').replace(/[%#]/g, encodeURIComponent).replaceAll('&', '&amp;').replaceAll('"', '&quot;')}`;
