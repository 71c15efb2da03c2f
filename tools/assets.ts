/*
 * Fills the resource folder and writes the list by which its files are found. Each source of files
 * goes through the same helper, which writes the content and notes its address and kind under a
 * name. The groups are worked out last, because their patterns are matched against the names of
 * all pictures and files gathered before. A fault in the rule tables rejects the whole run before
 * the list is written.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { ResourceFile, ResourceList } from '../src/platform/resources.ts';
import { buildArchive } from './archive.ts';
import { buildFonts } from './fonts.ts';
import { gatherTexts } from './lang.ts';
import { loadMessages, schemaFiles } from './messages.ts';
import { buildPictures } from './pictures.ts';
import { gatherSounds } from './sound.ts';

/** Everything here is copied beside the page as it is; an operator may replace any file by one of the same name. */
const out = 'build/public/resource';

function write(file: string, content: string | Uint8Array): void {
  mkdirSync(dirname(join(out, file)), { recursive: true });
  writeFileSync(join(out, file), content);
}

/** Makes all that the client fetches by name, and the list that says where it stands. */
export async function buildAssets(): Promise<void> {
  await buildFonts(join(out, 'fonts'));
  const pictures: ResourceList['pictures'] = {};
  for (const [name, { file, width, height, frames }] of Object.entries(await buildPictures(join(out, 'pictures')))) {
    const [folder, drawing] = file.split('/');
    // The third and fourth values of the first frame stand for the whole sheet, together with the
    // number of frames; 0 means that there are no frames.
    const sheet = frames ? ([frames[0][2], frames[0][3], frames.length] as const) : 0;
    const other = drawing === `${name}.svg` ? undefined : drawing;
    // Trailing values are left out where they say nothing. A still picture of 40 by 30 is [40,
    // 30], but [40, 30, 0, 'b.png'] if its drawing is not called after it: the 0 keeps the fourth
    // place for the file.
    (pictures[folder] ??= {})[name] = other ? [width, height, sheet, other] : sheet ? [width, height, sheet] : [width, height];
  }
  const files: Record<string, ResourceFile> = {};
  // A name added twice leads to the later file, as the list holds one entry for each name.
  const add = (name: string, file: string, kind: ResourceFile['kind'], content: string | Uint8Array): void => {
    files[name] = { url: file, kind };
    write(file, content);
  };
  for (const [name, text] of Object.entries(gatherTexts())) add(name, `configs/${name}.txt`, 'text', text);
  for (const [name, schema] of Object.entries(schemaFiles(await loadMessages()))) add(name, `configs/${name}.xml`, 'text', schema);
  for (const file of existsSync('data/texts') ? readdirSync('data/texts') : []) {
    // The name loses its extension and the address keeps it: words.txt is listed as words.
    add(file.replace(/\.[^.]*$/, ''), `configs/${file}`, 'text', readFileSync(join('data/texts', file)));
  }
  add('music', 'configs/music.json', 'json', readFileSync('data/music.json'));
  for (const { name, url, file, isMusic } of gatherSounds()) add(name, url, isMusic ? 'blob' : 'bytes', readFileSync(file));
  add('configs', 'configs/configs.zip', 'bytes', buildArchive());
  // Written without an entry in the list, so no group can take it in.
  write('game.json', readFileSync('data/game.json'));
  const names = [...Object.values(pictures).flatMap((folder) => Object.keys(folder)), ...Object.keys(files)];
  write('resConfigs/allRes.json', JSON.stringify({ pictures, files, groups: readGroups(names) } satisfies ResourceList));
}

/** The groups that the modules name in their `resources.json`: lists of names, where a star stands for anything. */
function readGroups(names: string[]): Record<string, string[]> {
  const groups: Record<string, string[]> = {};
  const folders = ['src/session', ...readdirSync('src/modules').map((m) => `src/modules/${m}`)];
  for (const file of folders.map((f) => `${f}/resources.json`).filter(existsSync)) {
    for (const [group, patterns] of Object.entries(JSON.parse(readFileSync(file, 'utf8')) as Record<string, string[]>)) {
      // A group belongs to one file alone; a second one of the same name stops the build instead
      // of replacing or joining the first.
      if (groups[group]) throw new Error(`${file}: the group ${group} stands elsewhere too`);
      groups[group] = patterns.flatMap((pattern) => {
        // The text between the stars is taken literally and the whole name must fit: a.b* becomes
        // ^a\.b.*$ and does not match xa.b1.
        const matching = new RegExp(`^${pattern.split('*').map(escape).join('.*')}$`);
        const found = names.filter((name) => matching.test(name));
        if (!found.length) console.warn(`${file}: nothing is named ${pattern}`);
        return found;
      });
    }
  }
  return groups;
}

/**
 * The star is not among these signs, since the pattern is split at the stars before its parts come
 * here.
 */
const escape = (text: string): string => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&');
