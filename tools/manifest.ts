import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import type { ResourceList } from '../src/platform/resources.ts';
import { layOver, ownPage } from './own.ts';

/** In the order in which they come; the page has them the other way round, so that the start's small files win. */
const FONTS = ['./resource/fonts/fonts.css', './resource/fonts/more.css'];
/** The groups that the client asks for before anything else. */
const FIRST = ['preload', 'zip', 'lang_logic_music'];

/**
 * Makes the built page stand by itself: its first picture comes within it. Scripts and styles are taken out and named in
 * `manifest.json`, from which `load.js` fetches them, the fonts after the rest. The operator's own files are laid over
 * all, and whatever browsers may keep moves to an address that only ever has this one content.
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
      const [seal, first] = ['ui/ui_seal', 'login/login_loading1'].map((picture) => embed(read(`resource/pictures/${picture}.svg`)));
      const withPictures = markResources(join(dir!, 'resource'));
      const markStyles = (file: string): string => {
        const styles = withPictures(read(file));
        const marked = file.replace(/\.css$/, `-${markOf(styles)}.css`);
        writeFileSync(join(dir!, marked), styles);
        return marked;
      };
      const initial: string[] = [];
      const game: string[] = [];
      const html = withPictures(read('index.html').replace('./resource/pictures/ui/ui_seal.svg', () => seal))
        .replace(/<script type="module" crossorigin src="(.*?)">/, (_tag, file: string) => (game.push(file), '<script src="./load.js" defer>'))
        // They are fetched ahead all the same.
        .replace(/<link rel="(modulepreload|stylesheet)" crossorigin href="(.*?)">/g, (tag, kind: string, file: string) => {
          initial.push(kind === 'stylesheet' ? markStyles(file) : file);
          return kind === 'stylesheet' ? `<link rel="preload" as="style" href="${initial.at(-1)}">` : tag;
        })
        .replace(/<link rel="stylesheet" href="\.\/resource\/fonts.*?>/g, '')
        .replace('</head>', () => `${game.map((file) => `<link rel="modulepreload" crossorigin href="${file}">`).join('')}</head>`)
        .replace('</body>', () => `<img id="start" alt="" width="100%" height="100%" src="${first}" /></body>`);
      const script = readFileSync('tools/load.js', 'utf8');
      const page = markOf(html, script);
      writeFileSync(join(dir!, 'index.html'), html.replace('./load.js', `./load.js?h=${page}`));
      writeFileSync(join(dir!, 'load.js'), script);
      writeFileSync(join(dir!, 'manifest.json'), JSON.stringify({ page, initial, game, ahead: firstFiles(dir!), fonts: FONTS.map(markStyles) }));
    },
  };
}

const markOf = (...contents: (string | Buffer)[]): string => {
  const hash = createHash('sha256');
  for (const content of contents) hash.update(content);
  return hash.digest('hex').slice(0, 8);
};

/**
 * Moves all that is fetched by name into folders named after its content, and enters them in the list; a page that is
 * open when the next client comes still finds what it knows. Answers how a text gets the new addresses of its pictures.
 */
function markResources(folder: string): (text: string) => string {
  const read = (file: string): Buffer => readFileSync(join(folder, file));
  const move = (file: string, mark: string): string => {
    const marked = file.replace(/[^/]+$/, `${mark}/$&`);
    mkdirSync(join(folder, marked, '..'), { recursive: true });
    renameSync(join(folder, file), join(folder, marked));
    return marked;
  };
  const list = JSON.parse(String(read('resConfigs/allRes.json'))) as ResourceList;
  for (const file of Object.values(list.files)) file.url = move(file.url, markOf(read(file.url)));
  const marks: Record<string, string> = {};
  for (const family of Object.keys(list.pictures)) {
    const files = readdirSync(join(folder, 'pictures', family)).sort().map((file) => `pictures/${family}/${file}`);
    marks[family] = markOf(...files.map(read));
    for (const file of files) move(file, marks[family]);
  }
  list.pictures = Object.fromEntries(Object.entries(list.pictures).map(([family, pictures]) => [`${family}/${marks[family]}`, pictures]));
  writeFileSync(join(folder, 'resConfigs/allRes.json'), JSON.stringify(list));
  return (text) => text.replace(/resource\/pictures\/(\w+)\//g, (place, family: string) => (family in marks ? `${place}${marks[family]}/` : place));
}

/** The texts and tables that the client asks for first. The page adds the version to their addresses. */
function firstFiles(dir: string): string[] {
  const { files, groups } = JSON.parse(readFileSync(join(dir, 'resource/resConfigs/allRes.json'), 'utf8')) as ResourceList;
  return FIRST.flatMap((group) => groups[group] ?? []).filter((name) => name in files).map((name) => `resource/${files[name].url}`);
}

/** A drawing as an address, which fills whatever place it gets. */
const embed = (drawing: string): string =>
  `data:image/svg+xml,${drawing.replace('preserveAspectRatio="none"', 'preserveAspectRatio="xMidYMid slice"').replace(/[%#]/g, encodeURIComponent).replaceAll('&', '&amp;').replaceAll('"', '&quot;')}`;
